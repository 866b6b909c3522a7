import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { colors } from '../../core/colorThemes';
import { UserAnalyticsEvents, type AnalyticsEvent } from '../../core/constants/analytics';
import { FAQ_LINK, PRIVACY_POLICY_LINK, SOCIAL_MEDIA_LINKS, TERMS_OF_SERVICE_LINK } from '../../core/constants/options';
import { GlobalConfig } from '../../core/GlobalConfig';
import { I18n } from '../../core/I18n';
import { isNewerRelease } from '../../core/isNewerRelease';
import { phone } from '../../core/phone';
import { device } from '../../platform/device';
import type { RootState } from '../../state/rootReducer';
import type { Dispatch } from '../../state/store';
import { refreshAlarms } from '../../sync/alarms/loading/refresh';
import { InfoButton } from '../../ui/controls/InfoButton';
import { showAlert } from '../../ui/dialogs/alerts';
import { showTooltip } from '../../ui/dialogs/tooltip';
import { ScreenContainer } from '../../ui/frames/ScreenContainer';
import { SettingsRow, SettingsTile } from '../../ui/frames/SettingsTile';
import { TilePage } from '../../ui/frames/TilePage';
import { Icon } from '../../ui/icons/Icon';
import { openUrl, restartApp } from '../../ui/navigation/links';
import { push, type ScreenProps } from '../../ui/navigation/stack';
import { updateApp } from '../../ui/phone/appStore';
import { SecondaryText } from '../../ui/texts/MyText';
import { exportAlarms } from './exportAlarms';

type Navigation = ScreenProps<'AboutScreen'>['navigation'];

const openLogged = (event: AnalyticsEvent, address: string): void => {
  void logEvent(event);
  void openUrl(address);
};

function VersionRows({ navigation }: { navigation: Navigation }) {
  const hasUpdate = useSelector(({ appState }: RootState) => isNewerRelease(appState.latestRelease));
  return (
    <SettingsTile textStart={15}>
      <SettingsRow label="version" value={`${GlobalConfig.release} (${device.getBuildNumber()})`} />
      <SettingsRow label="releaseNotes" opensPage onPress={() => push(navigation, 'ReleaseNotesScreen')} />
      {hasUpdate && (
        <SettingsRow label="updateAvailable" opensPage onPress={() => void updateApp()}>
          <Icon name="ic_attention" size={20} color={colors.red} />
        </SettingsRow>
      )}
    </SettingsTile>
  );
}

/** For whoever was not woken, or is woken for nothing. */
function RingingRows({ navigation }: { navigation: Navigation }) {
  const dispatch = useDispatch<Dispatch>();

  const openTroubleshooting = () => {
    push(navigation, 'TroubleshootingScreen');
    void logEvent(UserAnalyticsEvents.FIX_ALARM_DID_NOT_RING);
  };
  const refresh = async () => {
    await dispatch(refreshAlarms());
    showAlert('', I18n.t('resetAlarmsAlert'));
  };
  const explainRefresh = () => showTooltip(navigation, I18n.t('resetAlarms'), I18n.t('resetAlarmsTooltipMessage'));
  const openFocus = () => push(navigation, 'IosFocusModeInstructionsScreen', { screenName: I18n.t('usingIosFocus') });

  return (
    <SettingsTile textStart={15}>
      {phone.os === 'android' && <SettingsRow label="alarmDidntRingHelp" opensPage onPress={openTroubleshooting} />}
      {phone.os === 'android' && (
        <SettingsRow label="resetAlarms" onPress={() => void refresh()}>
          <InfoButton label={I18n.t('resetAlarms')} onPress={explainRefresh} />
        </SettingsRow>
      )}
      {phone.os === 'ios' && <SettingsRow label="usingIosFocus" opensPage onPress={openFocus} />}
      <SettingsRow label="restartApp" onPress={() => void restartApp()} />
    </SettingsTile>
  );
}

function HelpRows({ navigation }: { navigation: Navigation }) {
  const showSuggestions = () => push(navigation, 'WelcomeAlarmsListScreen', { viewFromSettingsScreen: true });
  return (
    <SettingsTile textStart={15}>
      <SettingsRow label="onboardingAlarms" opensPage onPress={showSuggestions} />
      <SettingsRow label="faq" opensPage onPress={() => openLogged(UserAnalyticsEvents.VIEW_FAQ, FAQ_LINK)} />
      <SettingsRow
        label="howtoVideos"
        opensPage
        onPress={() => openLogged(UserAnalyticsEvents.VIEW_HOWTO_VIDEOS, SOCIAL_MEDIA_LINKS.youtube)}
      />
      <SettingsRow label="reportAProblem" opensPage onPress={() => push(navigation, 'ReportProblemScreen')} />
    </SettingsTile>
  );
}

function AccountRows({ navigation }: { navigation: Navigation }) {
  const dispatch = useDispatch<Dispatch>();
  const { getState } = useStore<RootState>();
  const hasNumber = useSelector(({ userInfo }: RootState) => Boolean(userInfo.mobileNumber));
  const [email, setEmail] = useState(() => getState().userInfo.email);
  return (
    <SettingsTile textStart={15}>
      {hasNumber && (
        <SettingsRow label="updatePhoneNumber" opensPage onPress={() => push(navigation, 'UpdatePhoneNumberScreen')} />
      )}
      <SettingsRow label="getAccountData" opensPage onPress={() => dispatch(exportAlarms(email, setEmail))} />
      <SettingsRow
        label="deleteAccount"
        opensPage
        onPress={() => push(navigation, 'DeleteAccountConfirmationScreen')}
      />
    </SettingsTile>
  );
}

/** The running release, the way to help, and what the user may do with the account. */
export function AboutScreen({ navigation }: ScreenProps<'AboutScreen'>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScreenContainer>
      <TilePage>
        <VersionRows navigation={navigation} />
        <RingingRows navigation={navigation} />
        <HelpRows navigation={navigation} />
        <AccountRows navigation={navigation} />
        <SettingsTile textStart={15}>
          <SettingsRow label="termsOfService" opensPage onPress={() => void openUrl(TERMS_OF_SERVICE_LINK)} />
          <SettingsRow label="privacyPolicy" opensPage onPress={() => void openUrl(PRIVACY_POLICY_LINK)} />
          <SettingsRow label="licenses" opensPage onPress={() => push(navigation, 'ViewLicensesScreen')} />
        </SettingsTile>
      </TilePage>
      <View style={[styles.footer, { paddingBottom: Math.max(bottom, 5) }]}>
        <SecondaryText style={styles.notice}>{I18n.t('tervaniTrademark')}</SecondaryText>
      </View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  footer: { paddingTop: 5, paddingHorizontal: 10 },
  notice: { textAlign: 'center' },
});
