import { I18n } from '../I18n.ts';
import { phone } from '../phone.ts';
import { MSEC_IN_DAY, MSEC_IN_HOUR, MSEC_IN_MINUTE } from './alarm.ts';

/**
 * Time between one participant of a personal alarm and the next. Editors hide "2hr" and "3hr", here and for buddy
 * alarms; alarms that carry them keep them.
 */
export const CascadingAlarmIntervals = {
  '5mins': { label: I18n.t('minutes', { count: 5 }), value: 5 * MSEC_IN_MINUTE },
  '10mins': { label: I18n.t('minutes', { count: 10 }), value: 10 * MSEC_IN_MINUTE },
  '15mins': { label: I18n.t('minutes', { count: 15 }), value: 15 * MSEC_IN_MINUTE },
  '30mins': { label: I18n.t('minutes', { count: 30 }), value: 30 * MSEC_IN_MINUTE },
  '1hr': { label: I18n.t('hours', { count: 1 }), value: MSEC_IN_HOUR },
  '2hr': { label: I18n.t('hours', { count: 2 }), value: 2 * MSEC_IN_HOUR },
  '3hr': { label: I18n.t('hours', { count: 3 }), value: 3 * MSEC_IN_HOUR },
} as const;

function minutesAfterBuddy(count: number) {
  return {
    label: I18n.t('minutesAfter', { count }),
    value: count * MSEC_IN_MINUTE,
    alarmDetailsDisplayString: I18n.t('minutesAfterBuddy', { count }),
  } as const;
}

function hoursAfterBuddy(count: number) {
  return {
    label: I18n.t('hoursAfter', { count }),
    value: count * MSEC_IN_HOUR,
    alarmDetailsDisplayString: I18n.t('hoursAfterBuddy', { count }),
  } as const;
}

/** Time between a buddy's ring and its creator's. "noReminder" never rings for the creator. */
export const RecipientAlarmIntervals = {
  '0mins': { label: I18n.t('atTheSameTime'), value: 0, alarmDetailsDisplayString: I18n.t('sameTimeAsBuddy') },
  '5mins': minutesAfterBuddy(5),
  '10mins': minutesAfterBuddy(10),
  '15mins': minutesAfterBuddy(15),
  '30mins': minutesAfterBuddy(30),
  '1hr': hoursAfterBuddy(1),
  '2hr': hoursAfterBuddy(2),
  '3hr': hoursAfterBuddy(3),
  noReminder: { label: I18n.t('dontRemindMe'), value: 0, alarmDetailsDisplayString: I18n.t('dontRemindMe') },
} as const;

export const RingtoneDurations = [
  { label: I18n.t('seconds', { count: 2 }), value: 2000 },
  { label: I18n.t('seconds', { count: 5 }), value: 5000 },
  { label: I18n.t('seconds', { count: 15 }), value: 15_000 },
  { label: I18n.t('seconds', { count: 30 }), value: 30_000 },
  { label: I18n.t('minutes', { count: 1 }), value: MSEC_IN_MINUTE },
  { label: I18n.t('minutes', { count: 2 }), value: 2 * MSEC_IN_MINUTE },
  { label: I18n.t('minutes', { count: 5 }), value: 5 * MSEC_IN_MINUTE },
  { label: I18n.t('minutes', { count: 10 }), value: 10 * MSEC_IN_MINUTE },
  { label: I18n.t('minutes', { count: 30 }), value: 30 * MSEC_IN_MINUTE },
] as const;

export const AutoSnoozeDurations = [
  { label: I18n.t('minutes', { count: 1 }), value: MSEC_IN_MINUTE },
  { label: I18n.t('minutes', { count: 5 }), value: 5 * MSEC_IN_MINUTE },
  { label: I18n.t('minutes', { count: 10 }), value: 10 * MSEC_IN_MINUTE },
  { label: I18n.t('minutes', { count: 15 }), value: 15 * MSEC_IN_MINUTE },
  { label: I18n.t('minutes', { count: 30 }), value: 30 * MSEC_IN_MINUTE },
  { label: I18n.t('hours', { count: 1 }), value: MSEC_IN_HOUR },
] as const;

/** -1 is without end. */
export const AutoSnoozeCounts = [
  { label: I18n.t('nTimes', { count: 2 }), value: 2 },
  { label: I18n.t('nTimes', { count: 3 }), value: 3 },
  { label: I18n.t('nTimes', { count: 5 }), value: 5 },
  { label: I18n.t('forever'), value: -1 },
] as const;

/** Buttons that add to the duration of a pre-reminder, by column. */
export const PRE_REMINDER_INTERVALS = [
  [
    { label: I18n.t('minsInterval', { count: 1 }), value: MSEC_IN_MINUTE },
    { label: I18n.t('hoursInterval', { count: 1 }), value: MSEC_IN_HOUR },
  ],
  [
    { label: I18n.t('minsInterval', { count: 10 }), value: 10 * MSEC_IN_MINUTE },
    { label: I18n.t('hoursInterval', { count: 4 }), value: 4 * MSEC_IN_HOUR },
  ],
  [
    { label: I18n.t('minsInterval', { count: 30 }), value: 30 * MSEC_IN_MINUTE },
    { label: I18n.t('daysInterval', { count: 1 }), value: MSEC_IN_DAY },
  ],
] as const;

/** Seconds that a passing notice stays. */
export const AlertDurations = {
  SHORT: 3,
  LONG: 5,
  VERY_LONG: 10,
  EXTREMELY_LONG: 15,
} as const;

export const AlertPositions = {
  BOTTOM: 'bottom',
  TOP: 'top',
} as const;

export const ProgressStates = {
  IN_PROGRESS: 'inProgress',
  ERROR: 'error',
  COMPLETE: 'complete',
} as const;

/** Whether a quick action has a button of its own or stands in the list of further actions. */
export const SHOW_AS_ACTION = {
  ALWAYS: 'always',
  NEVER: 'never',
} as const;

/** Events that a selection screen sends to the list that it holds. */
export const ScreenEvents = {
  SELECT_LIST_DONE: 'selectListDone',
} as const;

export const TimeFormats = {
  TWELVE_HOUR_FORMAT: '12Hour',
  TWENTY_FOUR_HOUR_FORMAT: '24Hour',
} as const;

/** The automatic ones follow the phone and say what it shows at present. */
export const COLOR_SCHEMES = {
  LIGHT: 'light',
  DARK: 'dark',
  AUTO_LIGHT: 'autoLight',
  AUTO_DARK: 'autoDark',
} as const;

export type ColorScheme = (typeof COLOR_SCHEMES)[keyof typeof COLOR_SCHEMES];

export const COLOR_SCHEME_DISPLAY_NAMES = {
  light: I18n.t('light'),
  dark: I18n.t('dark'),
  autoLight: I18n.t('systemDefault'),
  autoDark: I18n.t('systemDefault'),
} as const;

export const LANGUAGES = [
  { code: 'en', name: I18n.t('english') },
  { code: 'ru', name: I18n.t('russian') },
  { code: 'de', name: I18n.t('german') },
  { code: 'fr', name: I18n.t('french') },
  { code: 'es', name: I18n.t('spanish') },
  { code: 'it', name: I18n.t('italian') },
  { code: 'pt', name: I18n.t('portuguese') },
  { code: 'ja', name: I18n.t('japanese') },
  { code: 'ko', name: I18n.t('korean') },
  { code: 'id', name: I18n.t('indonesian') },
] as const;

// Sections of lists: the title is also the section's key
export const AlarmTimeCategories = {
  MISSED: I18n.t('expired'),
  UPCOMING: I18n.t('upcoming'),
  LATER: I18n.t('later'),
  OLD: I18n.t('inactive'),
} as const;

export const TodayAlarmCategories = {
  PENDING: I18n.t('pending'),
  DONE: I18n.t('doneForToday'),
} as const;

// In place of nobody: participants, a buddy, other members of a group
export const NO_BACKUPS = I18n.t('none');
export const NO_RECIPIENT = I18n.t('none');
export const NO_MEMBERS = I18n.t('you');

export const CHANGE_APP_LANGUAGE_INSTRUCTIONS =
  phone.os === 'ios'
    ? [
        I18n.t('iosChangeAppLanguageInstruction1'),
        I18n.t('iosChangeAppLanguageInstruction2'),
        I18n.t('iosChangeAppLanguageInstruction3'),
      ]
    : [
        I18n.t('androidChangeAppLanguageInstruction1'),
        I18n.t('androidChangeAppLanguageInstruction2'),
        I18n.t('androidChangeAppLanguageInstruction3'),
      ];

export const SETTING_FOCUS_INSTRUCTIONS = [
  I18n.t('settingFocusInstruction1'),
  I18n.t('settingFocusInstruction2'),
  I18n.t('settingFocusInstruction3'),
  I18n.t('settingFocusInstruction4'),
] as const;

export const ENABLING_FOCUS_INSTRUCTIONS = [
  I18n.t('enablingFocusInstruction1'),
  I18n.t('enablingFocusInstruction2'),
  I18n.t('enablingFocusInstruction3'),
  I18n.t('enablingFocusInstruction4'),
] as const;

export type AndroidPermission =
  | 'READ_CONTACTS'
  | 'CAMERA'
  | 'READ_EXTERNAL_STORAGE'
  | 'READ_MEDIA_IMAGES'
  | 'READ_MEDIA_AUDIO'
  | 'RECEIVE_SMS'
  | 'READ_CALENDAR'
  | 'WRITE_CALENDAR';

export type IosPermission = 'contacts' | 'camera' | 'photoLibrary' | 'mediaLibrary' | 'calendars';

export type DevicePermission = AndroidPermission | IosPermission;

type PermissionNames = {
  readonly CONTACTS: DevicePermission;
  readonly CAMERA: DevicePermission;
  readonly PHOTOS: DevicePermission;
  readonly STORAGE: DevicePermission;
  readonly IMAGES?: DevicePermission;
  readonly AUDIO?: DevicePermission;
  /** Empty where the system has no such permission to ask for. */
  readonly RECEIVE_SMS: DevicePermission | '';
  readonly READ_CALENDAR?: DevicePermission;
  readonly WRITE_CALENDAR?: DevicePermission;
  readonly CALENDAR?: DevicePermission;
};

export const Permissions: PermissionNames =
  phone.os === 'ios'
    ? {
        CONTACTS: 'contacts',
        CAMERA: 'camera',
        PHOTOS: 'photoLibrary',
        STORAGE: 'mediaLibrary',
        RECEIVE_SMS: '',
        CALENDAR: 'calendars',
      }
    : {
        CONTACTS: 'READ_CONTACTS',
        CAMERA: 'CAMERA',
        PHOTOS: 'READ_EXTERNAL_STORAGE',
        STORAGE: 'READ_EXTERNAL_STORAGE',
        IMAGES: 'READ_MEDIA_IMAGES',
        AUDIO: 'READ_MEDIA_AUDIO',
        RECEIVE_SMS: 'RECEIVE_SMS',
        READ_CALENDAR: 'READ_CALENDAR',
        WRITE_CALENDAR: 'WRITE_CALENDAR',
      };

export const APP_NAME = 'Quorel';
export const BULLET_UNICODE = '•';

// Pages of the web site; it passes the store links on to the stores
export const APP_WEBSITE_LINK = phone.build.website;
export const DOWNLOAD_LINK = `${APP_WEBSITE_LINK}/download`;
export const ANDROID_APP_LINK = `${APP_WEBSITE_LINK}/android`;
export const IOS_APP_LINK = `${APP_WEBSITE_LINK}/ios`;
export const FAQ_LINK = `${APP_WEBSITE_LINK}/faq`;
export const TERMS_OF_SERVICE_LINK = `${APP_WEBSITE_LINK}/termsofservice`;
export const PRIVACY_POLICY_LINK = `${APP_WEBSITE_LINK}/privacypolicy`;
export const LICENSES_LINK = `${APP_WEBSITE_LINK}/thirdpartylicensing`;
/** The maker's page on each site. */
export const SOCIAL_MEDIA_LINKS = {
  facebook: `${APP_WEBSITE_LINK}/facebook`,
  twitter: `${APP_WEBSITE_LINK}/twitter`,
  instagram: `${APP_WEBSITE_LINK}/instagram`,
  youtube: `${APP_WEBSITE_LINK}/youtube`,
  medium: `${APP_WEBSITE_LINK}/medium`,
} as const;
export const QUOREL_WEB_ADDRESS = `${APP_WEBSITE_LINK}/web`;
