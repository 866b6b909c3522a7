import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { logEvent } from '../../../cloud/FirebaseProxy';
import { addHttpsCloudTask } from '../../../cloud/TaskManager';
import {
  UserAnalyticsEventParameters,
  UserAnalyticsEvents,
  type AnalyticsEvent,
} from '../../../core/constants/analytics';
import { AlertDurations } from '../../../core/constants/options';
import { isListOf, isText } from '../../../core/guards';
import { I18n } from '../../../core/I18n';
import { logError } from '../../../core/LogUtils';
import { phone } from '../../../core/phone';
import { StorageManager } from '../../../platform/storage/StorageManager';
import { Touchable } from '../../../ui/controls/Touchable';
import { showTransientAlert } from '../../../ui/dialogs/toastList';
import { MyText } from '../../../ui/texts/MyText';
import { ParsedText } from '../../../ui/texts/ParsedText';
import { useColorTheme } from '../../../ui/theme';
import { getFormattedMobileNumber } from '../../../widgets/phoneNumber/enteredNumber';
import { ErrorCodes, getErrorCode } from './failures';
import type { CodeRequest } from './sendVerificationCode';
import { useCountdown } from './useCountdown';

const SECONDS_TO_WAIT = 30;

const isListOfTexts = isListOf(isText);

/** Calling codes of countries where no call can be made. */
async function loadCodesWithoutCalls(): Promise<string[]> {
  const reply = await addHttpsCloudTask('getBlacklistedCountryCodesForCodeOnCall', {});
  const codes: unknown = JSON.parse(reply.blacklistedCountryCodesForCodeOnCall);
  return isListOfTexts(codes) ? codes : [];
}

type LinkProps = { label: string; onPress: () => void; isUsed?: boolean };

function Link({ label, onPress, isUsed = false }: LinkProps) {
  const { primary, darkTint } = useColorTheme();
  return (
    <Touchable onPress={onPress} style={styles.link}>
      <MyText style={{ color: isUsed ? darkTint : primary }}>{label}</MyText>
    </Touchable>
  );
}

type CodeAgainProps = {
  request: CodeRequest;
  onNewRequest: (requestId: string) => void;
  isOnTop: () => boolean;
  helpText: string;
  /** Another way on for somebody who gets no code. */
  wayOut?: LinkProps;
};

/** Once the user has waited for a code long enough: one chance to get it again, and the way on without it. */
export function CodeAgain({ request, onNewRequest, isOnTop, helpText, wayOut }: CodeAgainProps) {
  const { countryCode, mobileNumber, cca2, requestId } = request;
  const [codesWithoutCalls, setCodesWithoutCalls] = useState<string[]>([]);
  const [retryDone, setRetryDone] = useState(false);
  // A later screen may be typed on by now.
  const timeLeftToRetry = useCountdown(SECONDS_TO_WAIT, () => isOnTop() && Keyboard.dismiss());

  useEffect(() => {
    loadCodesWithoutCalls().then(setCodesWithoutCalls, () => {}); // the call is offered, then
  }, []);

  const sendAgain = async (medium: 'call' | 'text', notice: string, send: () => Promise<void>): Promise<void> => {
    if (retryDone) {
      showTransientAlert({ message: I18n.t('alreadySentCodeAgain'), duration: AlertDurations.LONG });
      return;
    }
    const log = (event: AnalyticsEvent) =>
      void logEvent(event, {
        [UserAnalyticsEventParameters.MEDIUM]: medium,
        [UserAnalyticsEventParameters.COUNTRY_CODE]: countryCode,
      });
    setRetryDone(true);
    showTransientAlert({ message: notice });
    log(UserAnalyticsEvents.SEND_CODE_AGAIN);
    try {
      await send();
      log(UserAnalyticsEvents.SENT_CODE_AGAIN_SUCCESSFULLY);
    } catch (error) {
      if (medium === 'text' && getErrorCode(error) === ErrorCodes.CODE_UNDERWAY) {
        return;
      }
      logError(error, medium === 'call' ? 'Error sending code on call' : 'Error sending verification code');
      log(UserAnalyticsEvents.FAILED_TO_SEND_AGAIN);
    }
  };

  const sendCodeOnCall = () =>
    sendAgain('call', I18n.t('sendingCodeOnCall'), async () => {
      const parameters = { requestId, countryCode, mobileNumber, os: phone.os };
      const { result } = await addHttpsCloudTask('sendCodeOnCall', parameters);
      if (result.requestId) {
        onNewRequest(result.requestId);
      }
    });

  const sendCodeOnSmsAgain = () => {
    const formattedMobileNumber = getFormattedMobileNumber(countryCode, mobileNumber);
    return sendAgain('text', I18n.t('sendingVerificationCode', { formattedMobileNumber }), async () => {
      const parameters = { countryCode, mobileNumber, cca2, os: phone.os };
      const { result } = await addHttpsCloudTask('sendVerificationCode', parameters);
      if (result.requestId) {
        onNewRequest(result.requestId);
        await StorageManager.storeData({ userVerificationRequestId: result.requestId });
      }
    });
  };

  if (timeLeftToRetry > 0) {
    return (
      <ParsedText rules={[{ pattern: /\d+/, style: styles.bold }]} style={styles.text}>
        {I18n.t('haventReceivedCodeYet', { count: timeLeftToRetry })}
      </ParsedText>
    );
  }
  return (
    <View>
      <MyText style={styles.text}>{helpText}</MyText>
      {codesWithoutCalls.includes(countryCode) ? (
        <Link label={I18n.t('sendCodeOnSmsAgain')} onPress={() => void sendCodeOnSmsAgain()} isUsed={retryDone} />
      ) : (
        <Link label={I18n.t('sendCodeOnCall')} onPress={() => void sendCodeOnCall()} isUsed={retryDone} />
      )}
      {wayOut && <Link {...wayOut} />}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { margin: 15, lineHeight: 22 },
  bold: { fontWeight: 'bold' },
  link: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 48, paddingHorizontal: 15 },
});
