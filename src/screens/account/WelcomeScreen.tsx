import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { colors } from '../../core/colorThemes';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { PRIVACY_POLICY_LINK, TERMS_OF_SERVICE_LINK } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import { checkRequiredPermissions, requestRequiredPermissions } from '../../device/PermissionManager';
import type { Dispatch } from '../../state/store';
import { ActionButton } from '../../ui/controls/ActionButton';
import { Icon } from '../../ui/icons/Icon';
import { navigate, type NavigationHandle, type ScreenProps } from '../../ui/navigation/stack';
import { BigText } from '../../ui/texts/MyText';
import { ParsedText, type TextRule } from '../../ui/texts/ParsedText';
import { useColorTheme } from '../../ui/theme';
import { goOnIfConnected, startWithoutNumber } from './number/newUser';
import { TilePage } from '../../ui/frames/TilePage';
import { openUrl } from '../../ui/navigation/links';
import { WideButton } from './WideButton';
import { useNoWayBack } from './useNoWayBack';

async function askForMissingPermissions(navigation: NavigationHandle): Promise<void> {
  const allowed = await checkRequiredPermissions();
  if (!Object.values(allowed).every(Boolean)) {
    await requestRequiredPermissions(navigation);
  }
}

/** Makes the words a link wherever the text holds them as they are. */
function linkTo(page: string, words: string): TextRule {
  const pattern = new RegExp(words.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  return { pattern, onPress: () => void openUrl(page) };
}

/** The first screen on a phone where nobody has signed up yet. */
export function WelcomeScreen({ navigation, route }: ScreenProps<'WelcomeScreen'>) {
  const { onSuccessfulRegistration } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const { primary } = useColorTheme();
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  useNoWayBack(navigation);

  useEffect(() => {
    if (phone.os === 'android') {
      askForMissingPermissions(navigation).catch((error: unknown) => logError(error, 'Unable to check permissions'));
    }
  }, [navigation]);

  const onContinueWithoutRegistration = () => {
    void logEvent(UserAnalyticsEvents.CLICK_CONTINUE_WITHOUT_PHONE_NUMBER);
    const start = () => {
      void startWithoutNumber(dispatch, navigation, onSuccessfulRegistration);
      void logEvent(UserAnalyticsEvents.CONTINUE_WITHOUT_PHONE_NUMBER);
    };
    goOnIfConnected(start, UserAnalyticsEvents.ERROR_REGISTERING_LATER_DUE_TO_NO_CONNECTION);
  };

  const onRegister = () => {
    navigate(navigation, 'EnterNewUserInfoScreen', { onSuccessfulRegistration });
    void logEvent(UserAnalyticsEvents.CLICK_CONTINUE_TO_REGISTER);
  };

  return (
    <TilePage style={{ paddingTop: top, paddingHorizontal: 10 }}>
      <View style={styles.greeting}>
        <BigText role="heading" style={styles.title}>
          {I18n.t('welcomeToQuorel')}
        </BigText>
        <Icon name="quorel_logo" size={width / 2} />
        <BigText style={styles.tagline}>{I18n.t('appTagline')}</BigText>
      </View>
      <ParsedText
        rules={[
          linkTo(TERMS_OF_SERVICE_LINK, I18n.t('termsOfService')),
          linkTo(PRIVACY_POLICY_LINK, I18n.t('privacyPolicy')),
        ]}
        style={styles.consent}
      >
        {I18n.t('agreeToTermsOfServiceAndPrivacyPolicy')}
      </ParsedText>
      <WideButton label={I18n.t('continue')} onPress={onContinueWithoutRegistration} />
      <ActionButton
        label={I18n.t('usePreviousBackup')}
        outline={false}
        color={colors.transparent}
        labelStyle={{ color: primary, fontSize: 18, fontWeight: 500 }}
        onPress={onRegister}
      />
    </TilePage>
  );
}

const styles = StyleSheet.create({
  greeting: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 50, padding: 20 },
  title: { fontWeight: 'bold', textAlign: 'center' },
  tagline: { textAlign: 'center' },
  consent: { fontSize: 14, lineHeight: 21, textAlign: 'center', marginHorizontal: 30, marginBottom: 10 },
});
