import { ALARM_CATEGORY_SOURCES } from './constants/alarm.ts';
import { I18n } from './I18n.ts';
import { phone } from './phone.ts';
import { defaultAlarmRingtone } from './sounds.ts';
import { initialUserSettings } from './userSettings.ts';

const isAndroid = phone.os === 'android';

/** What holds until the user chooses otherwise. */
export const defaultSettings = {
  defaultAlarmRingtone,
  defaultRingtoneDuration: 60_000,
  defaultVibrate: true,
  defaultVolume: 80,
  defaultRingOnVibrate: isAndroid,
  defaultRingOnEarphoneOnly: initialUserSettings.ringOnEarphoneOnly,
  defaultGraduallyIncreaseVolume: initialUserSettings.graduallyIncreaseVolume,
  defaultAutoSnooze: true,
  defaultAutoSnoozeDuration: 600_000,
  defaultAutoSnoozeCount: isAndroid ? 3 : 2,
  defaultAnnounceAlarmName: false,
  defaultCriticalAlerts: true,
  defaultCriticalAlertsVolume: 80,
  defaultGestureToDismissAlarm: initialUserSettings.gestureToDismissAnAlarm,

  defaultValueForRingParticipantAlarmsByDefault: initialUserSettings.ringParticipantAlarmsByDefault,
  defaultSpecifyTimezoneForAlarm: initialUserSettings.specifyTimezoneForAlarm,
  defaultTimeFormat: initialUserSettings.timeFormat,
  defaultColorScheme: initialUserSettings.webColorScheme,
  defaultNotificationSettings: initialUserSettings.notificationSettings,

  /** Laid under the settings that the backend holds. */
  updatedDefaultUserSettings: { graduallyIncreaseVolume: true },
};

/** Made, in this order, for a user who has no categories yet. */
export const systemAlarmCategories = [
  { name: I18n.t('workAlarmCategory'), color: 'orange', source: ALARM_CATEGORY_SOURCES.SYSTEM },
  { name: I18n.t('homeAlarmCategory'), color: 'blue', source: ALARM_CATEGORY_SOURCES.SYSTEM },
  { name: I18n.t('birthdaysAlarmCategory'), color: 'pink', source: ALARM_CATEGORY_SOURCES.SYSTEM },
] as const;
