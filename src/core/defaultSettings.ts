import { ALARM_CATEGORY_SOURCES, GESTURES_TO_DISMISS_AN_ALARM } from './constants/alarm.ts';
import { COLOR_SCHEMES, TimeFormats, type ColorScheme } from './constants/options.ts';
import { I18n } from './I18n.ts';
import { phone } from './phone.ts';
import { defaultAlarmRingtone } from './sounds.ts';

export type TimeFormat = (typeof TimeFormats)[keyof typeof TimeFormats];
type Gesture = (typeof GESTURES_TO_DISMISS_AN_ALARM)[keyof typeof GESTURES_TO_DISMISS_AN_ALARM];

const isAndroid = phone.os === 'android';

/** What holds until the user chooses otherwise. */
export const defaultSettings = {
  defaultAlarmRingtone,
  defaultRingtoneDuration: 60_000,
  defaultVibrate: true,
  defaultVolume: 80,
  defaultRingOnVibrate: isAndroid,
  defaultRingOnEarphoneOnly: false,
  defaultGraduallyIncreaseVolume: true,
  defaultAutoSnooze: true,
  defaultAutoSnoozeDuration: 600_000,
  defaultAutoSnoozeCount: isAndroid ? 3 : 2,
  defaultAnnounceAlarmName: false,
  defaultCriticalAlerts: true,
  defaultCriticalAlertsVolume: 80,
  defaultGestureToDismissAlarm: GESTURES_TO_DISMISS_AN_ALARM.TAP as Gesture,

  defaultValueForRingParticipantAlarmsByDefault: true,
  defaultSpecifyTimezoneForAlarm: false,
  defaultTimeFormat: TimeFormats.TWELVE_HOUR_FORMAT as TimeFormat,
  defaultColorScheme: (phone.dark ? COLOR_SCHEMES.AUTO_DARK : COLOR_SCHEMES.AUTO_LIGHT) as ColorScheme,

  /** The names are stored: two of them are misspelt for good. */
  defaultNotificationSettings: {
    alarmsfromOthersNotifications: true,
    alarmAcknowledgementNotifications: true,
    alarmChatNotifictions: true,
    groupNotifications: true,
    sharedAlarmNotifications: true,
    quorelWebNotifications: true,
    systemNotifications: true,
  },

  /** Laid under the settings that the backend holds. */
  updatedDefaultUserSettings: { graduallyIncreaseVolume: true },
};

/** Made, in this order, for a user who has no categories yet. */
export const systemAlarmCategories = [
  { name: I18n.t('workAlarmCategory'), color: 'orange', source: ALARM_CATEGORY_SOURCES.SYSTEM },
  { name: I18n.t('homeAlarmCategory'), color: 'blue', source: ALARM_CATEGORY_SOURCES.SYSTEM },
  { name: I18n.t('birthdaysAlarmCategory'), color: 'pink', source: ALARM_CATEGORY_SOURCES.SYSTEM },
] as const;
