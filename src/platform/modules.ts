/**
 * The app's own native modules, by the names and arguments that the native layer and the browser's phone share.
 *
 * On both kinds of phones the native layer has to bring `ReportModules`: without them no failure of a real phone ever
 * becomes known.
 *
 * Of an Android phone it has to bring all of `Modules` but `CriticalAlertModule`, and
 * - the tasks of `index.ts` but `BackgroundFetchHandler` and `IphoneButtonHandler`: it starts them by their names, also
 *   while the app is closed. `TimezoneChangeHandler` follows each change of the phone's clock, too;
 * - after each ring of a repeating alarm the next one: where nobody answers, the app is not started, and sets none.
 *   `getNextRingFromPayload` says when it comes. Or the phone starts `TimezoneChangeHandler`, which sets all anew, but
 *   cannot before the phone was first unlocked;
 * - all rings anew after the phone was started or its clock turned, after the app was updated, and once exact alarms are
 *   allowed again. Phones start anew at night, for an update, and nobody unlocks them before the alarm: the rings are kept
 *   where they can be read by then. `app.json` declares what the app asks its user for; what the native layer needs for
 *   itself (to start with the phone, to ring as a service in the foreground, to wake the screen) it declares beside it;
 * - the soonest rings first: Android lets an app hold 500 alarms at a time, and refuses all others;
 * - the `message` of each push as a notification while the app is not in front;
 * - the app's own sounds, as resources in `raw`.
 *
 * `phone/` plays such a phone in the browser, and shows what each task is told and what each event carries.
 *
 * Of an iPhone Expo knows most of this (`iphone.ts`, `iphoneModules.ts`). Its native layer has to bring
 * - `CriticalAlertModule` and `ShortcutModule`, of `DeviceState` `endApp` and `isBackgroundRefreshEnabled`, of
 *   `AudioManager` `speak` and the media volume;
 * - the app's own sounds, as `.caf` files of at most 30 s in the bundle;
 * - the start in the background. For a push, the background fetch or the button of a notification iOS may start the app
 *   without a scene, and Expo starts the script with the first scene: the native layer starts it sooner. A button also
 *   needs 30 s of background time, for which Expo does not ask.
 */
import type { AlarmRingtone } from '../model/records/ringer';
import type { PlannedNotification } from './services';

type YesNoText = 'true' | 'false';

/** Everything the phone needs to ring one alarm. Yes and no travel as texts. */
export type NotificationInfo = {
  alarmId: string;
  alarmName: string;
  alarmCreationMode: string;
  /** "alarm" for an own alarm, "backupAlarm" for one in which the user takes part. */
  type: string;
  alarmType: string;
  /**
   * When this person's phone rings for the occurrence, and the distance from `occurrenceDate` that all later rings keep.
   * `scheduleAlarm` may have told the phone another `fireDate` for this one: then it came at that.
   */
  alarmDate: number;
  /** The alarm's own date, from which its repetition counts. */
  date: number;
  /** The creator's time of this occurrence: answers are filed under it. */
  occurrenceDate: number;
  /** Only of an own alarm that goes by the phone's clock: the zone in which these times were reckoned. */
  timezone?: string | undefined;
  alarmAlert?: string;
  shortAlarmAlert?: string;
  cascadingAlarmInterval: number;
  recipientAlarmInterval: number | 'noReminder';
  /** The user's own choice for all alarms where absent. */
  alarmRingtone?: AlarmRingtone;
  vibrate: YesNoText;
  volume: number;
  version: number;
  preReminderDuration: number;
  ringtoneDuration: number;
  alarmEndDate: number;
  autoSnooze: YesNoText;
  autoSnoozeDuration: number;
  autoSnoozeCount: number;
  ringOnVibrate: YesNoText;
  announceAlarmName: YesNoText;
  creatorName?: string;
  criticalAlerts: YesNoText;
  criticalAlertsVolume: number;
};

export type RingRequest = NotificationInfo & {
  fireDate: number;
  repeat: string;
  repeatType: string;
  creatorTimezone: string;
  uid: string;
  username: string;
  ringtonePath: string;
};

export type AlarmManagerModule = {
  /**
   * In place of the one that the phone holds for this alarm; so does a snooze. If the one held is due by now, it comes all
   * the same: the app takes it for past already.
   */
  scheduleAlarm(ring: RingRequest): void;
  scheduleSnoozeAlarm(ring: RingRequest): void;
  ringInstantAlarm(ring: RingRequest): void;
  /**
   * The user has answered, snoozed or closed the ring on the app's own page. Until then the phone keeps a ring that it
   * has told the open app of: the app sounds, and as soon as it is not in front the phone does, and tells the app so.
   * Without an answer the ring ends as on the phone's own alarm screen, and the next alarm that waits is told.
   */
  endRing(alarmId: string): void;
  /** Both rings of the alarm go, and if it sounds at present it stops. */
  cancelAlarm(alarmId: string): void;
  /** The next ring goes. What sounds or waits for its turn goes on, and a snooze stays. */
  cancelOnlyAlarm(alarmId: string): void;
  cancelSnoozeAlarm(alarmId: string): void;
  cancelAllAlarms(): void;
  /**
   * The app has ended a snooze. The phone snoozes by itself as often as a ring says, anew for each occurrence, whose first
   * ring ends those of the one before.
   */
  removeAlarmSnoozeCounts(alarmId: string): void;
  getScheduledAlarmIds(): Promise<string[]>;
  areExistingAlarmsScheduled(): Promise<boolean>;
  scheduleExistingAlarms(): void;
  updateAlarmListWidget(): void;
  muteAlarms(): void;
  unmuteAlarms(): void;
  updateRingOnVibratePreferences(ringOnVibrate: boolean): void;
  updateRingtonePreferences(ringtonePath: string): void;
  updateTimeFormatPreferences(format: '12Hour' | '24Hour'): void;
  updateVolumePreferences(percent: number): void;
  updateVibratePreferences(vibrate: boolean): void;
  updateRingtoneDurationPreferences(duration: number): void;
  updateAutoSnoozePreferences(on: boolean, duration: number, count: number): void;
  updateAnnounceAlarmNamePreferences(announce: boolean): void;
  updateRingOnEarphoneOnlyPreferences(earphoneOnly: boolean): void;
  updateGestureToDismissAnAlarmPreferences(gesture: 'tap' | 'slide'): void;
  updateGraduallyIncreaseVolumePreferences(gradually: boolean): void;
};

export type PhoneBookEntry = {
  givenName: string;
  familyName: string;
  middleName: string;
  phoneNumber: string;
  phoneNumberLabel: string;
};

export type PhoneBookChange = { newContacts?: PhoneBookEntry[]; deletedContacts?: PhoneBookEntry[] };

/** A screen of the phone's settings, as phone makers name them. */
export type SettingsComponent = { packageName: string; className: string };

export type DeviceState = {
  /** Ends the app's process. Nothing of it goes on, and only the user or a new event starts it again. */
  endApp(): void;
  openAppSettings(): Promise<boolean>;
  openNotificationSettings(): Promise<boolean>;
  openNotificationChannelSettings(): Promise<boolean>;
  openBatteryOptimizationSettings(askAtOnce: boolean): Promise<boolean>;
  openFullScreenIntentSetting(askAtOnce: boolean): Promise<boolean>;
  openDrawOverOtherAppsSettings(askAtOnce: boolean): Promise<boolean>;
  openDndSettings(): Promise<boolean>;
  requestPermissionToScheduleExactAlarm(askAtOnce: boolean): Promise<boolean>;
  isScreenLocked(): Promise<boolean>;
  clearAllNotifications(): Promise<void>;
  /** The app has come to the front. A ring that nobody has answered goes on all the same. */
  stopAlarmRingerService(): Promise<void>;
  /** The app listens from now on. Until then the phone rings by itself, and holds back what else it has to tell. */
  emitPendingAppEvents(): Promise<void>;
  areNotificationsEnabled(): Promise<boolean>;
  isAlarmNotificationChannelPopupEnabled(): Promise<boolean>;
  isLockScreenNotificationEnabled(): Promise<boolean>;
  isIgnoringBatteryOptimizations(): Promise<boolean>;
  canScheduleExactAlarm(): Promise<boolean>;
  canShowFullScreenIntents(): Promise<boolean>;
  /** iPhones only: whether the phone may start the app from time to time. */
  isBackgroundRefreshEnabled(): Promise<boolean>;
  is24HourFormat(): Promise<boolean>;
  /** 0 silent, 1 vibrate, 2 normal. */
  getRingerMode(): Promise<number>;
  /** Alarm id to the start of its snooze, or to "start:length". */
  getSnoozingAlarms(): Promise<Record<string, number | string>>;
  /** "alarm id:occurrence" to the time of the answer. */
  getAcknowledgedAlarms(): Promise<Record<string, number>>;
  getTimezone(): Promise<string>;
  getContactsDelta(before: PhoneBookEntry[], now: PhoneBookEntry[]): Promise<PhoneBookChange>;
  /** Opens the message, filled in: the user sends it. */
  sendSms(number: string, text: string): void;
  startIntentWithAction(actionName: string): Promise<boolean>;
  startIntentWithComponent(packageName: string, className: string, fallbacks: SettingsComponent[]): Promise<boolean>;
  isValidAction(packageName: string, className: string, fallbacks: SettingsComponent[]): Promise<boolean>;
};

export type AudioManager = {
  /** The label of each music file to its duration and path. */
  getAudioFiles(): Promise<Record<string, [duration: number, path: string]>>;
  checkIfFileExists(path: string): Promise<boolean>;
  speak(text: string): Promise<void>;
  /** Fractions from 0 to 1. */
  getMediaVolume(): Promise<number>;
  setMediaVolume(volume: number): Promise<void>;
};

export type UserVerificationModule = {
  /** The number that the user picked, in international form; fails when nobody picked one. */
  requestPhoneNumbers(): Promise<string>;
  /** With the system's own reader of codes: Google's store refuses apps that declare `RECEIVE_SMS` for that. */
  startListeningForOtp(): void;
  stopListeningForOtp(): void;
};

export type ShortcutItem = { type: string; title: string; icon?: string; userInfo?: { url: string } };

export type ShortcutModule = {
  popInitialAction(): Promise<ShortcutItem | null>;
  setShortcutItems(items: ShortcutItem[]): void;
};

export type AppUpdate = {
  isNeeded: boolean;
  /** It may be loaded while the app is used. */
  isFlexible: boolean;
  /** The build number of the release in the store. */
  versionCode: number;
};

/** The app store's own way to update the app. What it has loaded it tells by the event "appUpdateDownloaded". */
export type AppUpdateModule = {
  checkForUpdate(release: string): Promise<AppUpdate>;
  startFlexibleUpdate(): Promise<void>;
  /** Installs what was loaded. The app ends and starts anew. */
  installUpdate(): Promise<void>;
};

/** iPhones only. */
export type CriticalAlertModule = {
  /**
   * A notification whose sound the phone plays at `criticalVolume`, muted or not. One with a `clockTime` gets a calendar
   * trigger. Its calendar is that of ISO 8601: an iPhone in Thailand counts other years, and would wait for this one for
   * ever. Its time zone is `autoupdatingCurrent`, which follows the phone. It is listed and removed like the others:
   * `request` in its `userInfo` is its JSON text.
   */
  addCriticalRequest(notification: PlannedNotification): Promise<void>;
};

export type Modules = {
  AlarmManagerModule: AlarmManagerModule;
  DeviceState: DeviceState;
  AudioManager: AudioManager;
  UserVerificationModule: UserVerificationModule;
  ShortcutModule: ShortcutModule;
  AppUpdateModule: AppUpdateModule;
  CriticalAlertModule: CriticalAlertModule;
};

/** How the makers learn of failures and of what is used: Firebase's Crashlytics and Analytics, where the project has them. */
export type ReportModules = {
  CrashRecorderModule: {
    /** As a failure that did not end the app. */
    recordError(message: string, stack: string): void;
    /** Travels along with the next failure. */
    log(text: string): void;
  };
  AnalyticsModule: { logEvent(name: string, parameters: object): void };
};
