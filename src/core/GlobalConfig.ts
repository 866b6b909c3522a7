import type { ColorScheme } from './constants/options.ts';
import { defaultSettings, systemAlarmCategories } from './defaultSettings.ts';
import { EventEmitter } from './EventEmitter.ts';
import { limits } from './limits.ts';
import { phone } from './phone.ts';
import { defaultNotificationSound, ringtones } from './sounds.ts';
import type { UserSettingValues } from './userSettings.ts';

type Sound = (typeof ringtones)[number];

/** Events between screens that lie far apart, with what they carry. */
export type AppEvents = {
  changeTheme: [colorScheme: ColorScheme];
  /** By a button of an iPhone's notification. Without an occurrence it was an invitation. */
  notificationAnswered: [answered: { alarmId: string; occurrence?: number | undefined; confirmation: string }];
  saveRepetition: [];
  toggleAlarmListSearchBar: [];
  showAlarmListMoreOptions: [];
  showCalendarView: [];
  toggleContactListSearchBar: [];
  refreshContactList: [];
  createNewChecklist: [];
  showChecklistMoreOptions: [];
};

/** The user's choices as last loaded or changed; absent until then. */
type MirroredSettings = {
  alarmRingtone?: Sound;
  vibrate?: boolean;
  volume?: number;
  ringtoneDuration?: number;
  autoSnooze?: boolean;
  autoSnoozeDuration?: number;
  autoSnoozeCount?: number;
  ringOnVibrate?: boolean;
  announceAlarmName?: boolean;
  criticalAlerts?: boolean;
  criticalAlertsVolume?: number;
} & Partial<UserSettingValues>;

type Identity = {
  /** The signed-in user. */
  uid?: string;
  username?: string;
  /** This installation, as registered with the backend. */
  phoneId?: string;
  /** This phone. Every call to the backend waits for it. */
  deviceUid?: string;
  /** The phone's public address, once looked up. */
  ip?: string;
};

/**
 * Handles to what the core does not know. Whoever makes one adds its type here:
 * `declare module './GlobalConfig' { interface Handles { store: Store } }`
 */
export interface Handles {}

const build = {
  appSecret: phone.build.appSecret,
  dynamicLinkDomain: phone.build.dynamicLinkDomain,
  GCM_SENDER_ID: phone.build.gcmSenderId,
  appHashDebug: phone.build.appHashDebug,
  appHashRelease: phone.build.appHashRelease,
  /** A build for people never starts as the test account. */
  test: phone.build.test && !phone.production,
  testUser: phone.build.testUser,
  release: '8.4.0',
  releaseDate: '2024-07-03',
  /** Another version on the phone means that its stored data cannot be read any more. */
  reducerVersion: '4.0',
};

const runTime = {
  eventEmitter: new EventEmitter<AppEvents>(),
  displayingOverlays: 0,
  colorScheme: defaultSettings.defaultColorScheme,
  // What opened the app is handled once for each start.
  initialNotificationHandled: false,
  initialQuickActionHandled: false,
  initialDeepLinkHandled: false,
};

type Configuration = typeof limits &
  typeof defaultSettings &
  typeof build &
  typeof runTime &
  Identity &
  MirroredSettings &
  Partial<Handles> & {
    ringtones: Sound[];
    notificationSounds: Sound[];
    defaultNotificationSound: Sound;
    systemAlarmCategories: typeof systemAlarmCategories;
  };

/** What the whole app knows about itself, this phone and its user. Filled anew at every start, never stored. */
export const GlobalConfig: Configuration = {
  ...limits,
  ...defaultSettings,
  ...build,
  ...runTime,
  ringtones,
  notificationSounds: [defaultNotificationSound],
  defaultNotificationSound,
  systemAlarmCategories,
};
