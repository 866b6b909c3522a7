/** What the app asks about the phone, and the settings it opens. */
import { AndroidRingerModes } from '../src/core/constants/ringing.ts';
import type { DeviceState, PhoneBookEntry } from '../src/platform/modules.ts';
import type { AlarmClock } from './alarmClock.ts';
import type { App } from './app.ts';
import type { PermissionName } from './permissionNames.ts';
import { askToAllow } from './permissions.ts';
import type { SettingsStore } from './settings.ts';
import type { Shade } from './shade.ts';

type Parts = {
  app: Pick<App, 'close'>;
  settings: SettingsStore;
  alarms: AlarmClock;
  shade: Shade;
  openSettings(): void;
  /** Of all permissions of the app where none is named. */
  openPermissions(name?: PermissionName): void;
  sendSms(number: string, text: string): void;
};

const MODES = {
  silent: AndroidRingerModes.RINGER_MODE_SILENT,
  vibrate: AndroidRingerModes.RINGER_MODE_VIBRATE,
  normal: AndroidRingerModes.RINGER_MODE_NORMAL,
};

/** Other makers' phones have settings of their own; this one has only the system's. */
const OWN_SETTINGS = 'com.android.settings';

const keyOf = (entry: PhoneBookEntry): string =>
  JSON.stringify([entry.givenName, entry.familyName, entry.middleName, entry.phoneNumber, entry.phoneNumberLabel]);

const without = (entries: PhoneBookEntry[], others: PhoneBookEntry[]): PhoneBookEntry[] => {
  const known = new Set(others.map(keyOf));
  return entries.filter((entry) => !known.has(keyOf(entry)));
};

export function makeDeviceState(parts: Parts): DeviceState {
  const { app, settings, alarms, shade, openSettings, openPermissions, sendSms } = parts;
  const isAllowed = (name: PermissionName) => async () => settings.now.permissions[name] === 'granted';
  const open = async (): Promise<boolean> => {
    openSettings();
    return true;
  };
  const openPage = (name?: PermissionName) => async (): Promise<boolean> => {
    openPermissions(name);
    return true;
  };
  const allow =
    (name: PermissionName) =>
    async (askAtOnce: boolean): Promise<boolean> => {
      if (!askAtOnce || settings.now.permissions[name] === 'granted') openPermissions(name);
      else if (await askToAllow(name)) settings.set({ permissions: { [name]: 'granted' } });
      return true;
    };
  const isOwn = (packageName: string, fallbacks: { packageName: string }[]): boolean =>
    [packageName, ...fallbacks.map((fallback) => fallback.packageName)].includes(OWN_SETTINGS);

  return {
    endApp: app.close,
    openAppSettings: openPage(),
    openNotificationSettings: openPage('POST_NOTIFICATIONS'),
    openNotificationChannelSettings: openPage('POST_NOTIFICATIONS'),
    openBatteryOptimizationSettings: allow('NO_BATTERY_OPTIMIZATION'),
    openFullScreenIntentSetting: allow('FULL_SCREEN'),
    openDrawOverOtherAppsSettings: allow('DRAW_OVER_APPS'),
    openDndSettings: openPage('DO_NOT_DISTURB'),
    requestPermissionToScheduleExactAlarm: allow('EXACT_ALARMS'),
    startIntentWithAction: open,
    startIntentWithComponent: async (packageName, _className, fallbacks) => isOwn(packageName, fallbacks) && open(),
    isValidAction: async (packageName, _className, fallbacks) => isOwn(packageName, fallbacks),

    isScreenLocked: async () => false,
    areNotificationsEnabled: isAllowed('POST_NOTIFICATIONS'),
    isAlarmNotificationChannelPopupEnabled: isAllowed('POST_NOTIFICATIONS'),
    isLockScreenNotificationEnabled: isAllowed('POST_NOTIFICATIONS'),
    isIgnoringBatteryOptimizations: isAllowed('NO_BATTERY_OPTIMIZATION'),
    canScheduleExactAlarm: isAllowed('EXACT_ALARMS'),
    canShowFullScreenIntents: isAllowed('FULL_SCREEN'),
    is24HourFormat: async () => settings.now.hours24,
    getRingerMode: async () => MODES[settings.now.ringerMode],
    getTimezone: async () => settings.now.timezone,

    clearAllNotifications: async () => shade.clear(),
    async stopAlarmRingerService() {
      // The app asks for it whenever it opens. An alarm that nobody has answered must ring on all the same.
    },
    async emitPendingAppEvents() {
      // Nothing to do: whoever listens to an event gets what was held for it.
    },
    async getSnoozingAlarms() {
      const snoozes = alarms.rings
        .all()
        .flatMap(({ ring, snoozedAt }) =>
          snoozedAt === undefined ? [] : [[ring.alarmId, `${snoozedAt}:${ring.fireDate - snoozedAt}`] as const],
        );
      return Object.fromEntries(snoozes);
    },
    getAcknowledgedAlarms: async () => alarms.ringing.takeAnswers(),
    getContactsDelta: async (before, now) => ({
      newContacts: without(now, before),
      deletedContacts: without(before, now),
    }),
    sendSms,
  };
}
