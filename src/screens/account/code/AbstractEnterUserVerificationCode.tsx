import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { logEvent } from '../../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../../core/constants/analytics';
import { I18n } from '../../../core/I18n';
import { logMessage } from '../../../core/LogUtils';
import { phone } from '../../../core/phone';
import { modules, on } from '../../../platform/phone';
import { ActionButton } from '../../../ui/controls/ActionButton';
import { Touchable } from '../../../ui/controls/Touchable';
import { pop, type NavigationHandle } from '../../../ui/navigation/stack';
import { MyText } from '../../../ui/texts/MyText';
import { ParsedText } from '../../../ui/texts/ParsedText';
import { useColorTheme } from '../../../ui/theme';
import { CodeAgain } from './CodeAgain';
import { CodeBoxes } from './CodeBoxes';
import { getFormattedMobileNumber } from '../../../widgets/phoneNumber/enteredNumber';
import { CODES_OF_A_USELESS_CODE, getErrorCode } from './failures';
import type { CodeRequest } from './sendVerificationCode';
import { Tile, TilePage } from '../../../ui/frames/TilePage';
import { useCodeCheck, type CodeCheck } from './useCodeCheck';
import { useNoWayBack } from '../useNoWayBack';
import { codeFilled, createCode, findCode, NO_DIGITS, spreadCode } from './verificationCode';

type Navigation = NavigationHandle & {
  isFocused(): boolean;
  setOptions(options: { gestureEnabled: boolean }): void;
};

type EnterUserVerificationCodeProps = {
  navigation: Navigation;
  request: CodeRequest;
  check: CodeCheck;
  /** For somebody who gets no code. */
  helpText: string;
  wayOut?: { label: string; onPress: () => void };
};

/** Takes the code that proves a phone number, from the user or out of the text message. */
export function AbstractEnterUserVerificationCode({
  navigation,
  request,
  check,
  helpText,
  wayOut,
}: EnterUserVerificationCodeProps) {
  const { primary } = useColorTheme();
  const [digits, setDigits] = useState(NO_DIGITS);
  const [errorCode, setErrorCode] = useState<string | undefined>('0');
  const [requestId, setRequestId] = useState(request.requestId);
  const formattedMobileNumber = getFormattedMobileNumber(request.countryCode, request.mobileNumber);
  useNoWayBack(navigation);

  const checkCode = useCodeCheck(check, (error) => {
    setErrorCode(getErrorCode(error));
    setDigits(NO_DIGITS);
  });
  const enterCode = (code: string) => checkCode(code, requestId);

  const handleSms = useEffectEvent((message: string) => {
    const code = findCode(message ?? '');
    if (code && navigation.isFocused()) {
      setDigits(spreadCode(code));
      enterCode(code);
      void logEvent(UserAnalyticsEvents.VERIFICATION_CODE_DETECTED_AUTOMATICALLY);
    } else if (code === null) {
      logMessage('Received SMS in invalid format'); // what it says is the user's own business
    }
  });
  useEffect(() => {
    const stopReading = on('smsReceived', (message) => handleSms(message));
    return () => {
      stopReading();
      if (phone.os === 'android') {
        modules.UserVerificationModule.stopListeningForOtp();
      }
    };
  }, []);

  const onResendCode = () => pop(navigation);
  const onIncorrectNumber = () => {
    void logEvent(UserAnalyticsEvents.USER_ENTERED_INCORRECT_NUMBER);
    pop(navigation);
  };

  return (
    <TilePage>
      <Tile>
        <ParsedText rules={[{ pattern: /\+.*/s, style: styles.bold }]} style={styles.text}>
          {I18n.t('verificationCodeSent', { formattedMobileNumber })}
        </ParsedText>
        <Touchable onPress={onIncorrectNumber} style={styles.link}>
          <MyText style={{ color: primary }}>{I18n.t('incorrectNumber')}</MyText>
        </Touchable>
        <MyText style={styles.text}>{I18n.t('enterVerificationCode')}</MyText>
        <CodeBoxes digits={digits} onChange={setDigits} />
      </Tile>
      {CODES_OF_A_USELESS_CODE.includes(errorCode ?? '') ? (
        <ActionButton label={I18n.t('resendCode')} onPress={onResendCode} containerStyle={styles.button} />
      ) : (
        <ActionButton
          label={I18n.t('continue')}
          disabled={!codeFilled(digits)}
          onPress={() => enterCode(createCode(digits))}
          containerStyle={styles.button}
        />
      )}
      <CodeAgain
        request={{ ...request, requestId }}
        onNewRequest={setRequestId}
        isOnTop={() => navigation.isFocused()}
        helpText={helpText}
        wayOut={wayOut}
      />
    </TilePage>
  );
}

const styles = StyleSheet.create({
  text: { padding: 5, lineHeight: 22 },
  bold: { fontWeight: 'bold' },
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 48, paddingHorizontal: 5 },
  button: { margin: 10 },
});
