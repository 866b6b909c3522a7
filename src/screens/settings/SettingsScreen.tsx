import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { COLOR_SCHEME_DISPLAY_NAMES, DOWNLOAD_LINK, LANGUAGES } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { phone } from '../../core/phone';
import { shorten } from '../../core/texts/StringUtils';
import { device } from '../../platform/device';
import type { Dispatch } from '../../state/store';
import { SettingsRow, SettingsTile } from '../../ui/frames/SettingsTile';
import { TilePage } from '../../ui/frames/TilePage';
import { push, type OwnNavigation } from '../../ui/navigation/stack';
import { showRateThisAppOnStore } from '../../ui/phone/appStore';
import { showShareSheet } from '../../ui/phone/sharing';
import { useColorScheme } from '../../ui/theme';
import { changeSound } from './changeSound';
import { chooseTheme } from './chooseTheme';
import { openWebCompanion } from './openWebCompanion';
import { ProfileTile } from './ProfileTile';
import { SleepMusicRow } from './SleepMusicRow';

/** Android 13 was the first to let each app have a language of its own. */
const FIRST_WITH_APP_LANGUAGE = 33;

const getLanguageName = (): string =>
  LANGUAGES.find(({ code }) => code === I18n.currentLocale().slice(0, 2))?.name ?? I18n.t('english');

function rateTheApp(): void {
  void showRateThisAppOnStore();
  void logEvent(UserAnalyticsEvents.RATE_THE_APP_FROM_SETTINGS);
}

const shareTheApp = () => void showShareSheet(I18n.t('shareAppMessage', { downloadLink: DOWNLOAD_LINK }));

/** The fifth tab: the user's profile, what holds for the whole app, and the way to help. */
export function SettingsScreen() {
  const tab = useNavigation();
  const stack: OwnNavigation = tab.getParent() ?? tab;
  const dispatch = useDispatch<Dispatch>();
  const colorScheme = useColorScheme();

  const hasLanguage = phone.os === 'ios' || device.getSystemVersion() >= FIRST_WITH_APP_LANGUAGE;

  const openSocialMedia = () => {
    push(stack, 'SocialMediaLinksScreen');
    void logEvent(UserAnalyticsEvents.TAP_QUOREL_ON_SOCIAL_MEDIA);
  };

  return (
    <TilePage>
      <ProfileTile stack={stack} />
      <SettingsTile>
        <SettingsRow
          icon="ic_volume"
          label="soundAndVibration"
          opensPage
          onPress={() => dispatch(changeSound(stack))}
        />
        <SettingsRow
          icon="ic_tune"
          label="advancedSettings"
          opensPage
          onPress={() => push(stack, 'SelectAdvancedSettingsScreen')}
        />
        <SettingsRow
          icon="ic_theme"
          label="theme"
          value={shorten(COLOR_SCHEME_DISPLAY_NAMES[colorScheme], 20)}
          onPress={() => dispatch(chooseTheme())}
        />
        {hasLanguage && (
          <SettingsRow
            icon="ic_language"
            label="appLanguage"
            value={getLanguageName()}
            opensPage
            onPress={() => push(stack, 'ChangeAppLanguageInstructionsScreen')}
          />
        )}
      </SettingsTile>
      <SettingsTile>
        <SettingsRow icon="ic_web" label="quorelWeb" opensPage onPress={() => void dispatch(openWebCompanion(stack))} />
      </SettingsTile>
      <SettingsTile>
        <SettingsRow icon="ic_about" label="about" opensPage onPress={() => push(stack, 'AboutScreen')} />
        <SettingsRow icon="ic_rate" label="rateTheAppSettings" onPress={rateTheApp} />
        <SettingsRow icon="ic_share" label="inviteFriends" onPress={shareTheApp} />
        <SettingsRow icon="ic_social" label="quorelOnSocialMedia" opensPage onPress={openSocialMedia} />
        <SettingsRow
          icon="ic_feedback"
          label="sendFeedback"
          opensPage
          onPress={() => push(stack, 'SendFeedbackScreen')}
        />
      </SettingsTile>
      {phone.os === 'ios' && (
        <SettingsTile>
          <SleepMusicRow stack={stack} />
        </SettingsTile>
      )}
    </TilePage>
  );
}
