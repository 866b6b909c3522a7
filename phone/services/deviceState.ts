/** What the app asks about the phone, and the settings it opens. */
import { AndroidRingerModes } from '../../src/core/constants/ringing.ts';
import type { DeviceState, SettingsComponent } from '../../src/platform/modules.ts';
import { findPhoneBookChange } from '../../src/platform/records/phoneBookChange.ts';
import type { AlarmClock } from '../alarms/alarmClock.ts';
import type { App } from '../app/app.ts';
import { findMakerScreen } from './makers.ts';
import type { PermissionName } from './permissionNames.ts';
import { askToAllow } from './permissions.ts';
import type { SettingsStore } from '../settings.ts';
import type { Shade } from '../screens/shade.ts';

type Parts = {
  app: Pick<App, 'close' | 'leaveFor'>;
  settings: SettingsStore;
  alarms: AlarmClock;
  shade: Shade;
  openSettings(): void;
  /** The app's own page where none is named. */
  openPermissions(...names: PermissionName[]): void;
  openMakerSettings(screen: SettingsComponent): void;
  sendSms(number: string, text: string): void;
};

const MODES = {
  silent: AndroidRingerModes.RINGER_MODE_SILENT,
  vibrate: AndroidRingerModes.RINGER_MODE_VIBRATE,
  normal: AndroidRingerModes.RINGER_MODE_NORMAL,
};

const APP_DETAILS = 'android.settings.APPLICATION_DETAILS_SETTINGS';

export function makeDeviceState(parts: Parts): DeviceState {
  const { app, settings, alarms, shade, openSettings, openPermissions, openMakerSettings, sendSms } = parts;
  const isAllowed = (name: PermissionName) => async () => settings.now.permissions[name] === 'granted';
  const openPage =
    (...names: PermissionName[]) =>
    async (): Promise<boolean> => {
      openPermissions(...names);
      return true;
    };
  const allow =
    (name: PermissionName) =>
    async (askAtOnce: boolean): Promise<boolean> => {
      if (!askAtOnce || settings.now.permissions[name] === 'granted') openPermissions(name);
      else if (await askToAllow(app, name)) settings.set({ permissions: { [name]: 'granted' } });
      return true;
    };
  const findScreen = (packageName: string, className: string, fallbacks: SettingsComponent[]) =>
    findMakerScreen(settings.now.maker, [{ packageName, className }, ...fallbacks]);

  return {
    endApp: app.close,
    openAppSettings: openPage(),
    openNotificationSettings: openPage('POST_NOTIFICATIONS', 'CRITICAL_ALERTS'),
    openNotificationChannelSettings: openPage('POP_UPS', 'LOCK_SCREEN'),
    openBatteryOptimizationSettings: allow('NO_BATTERY_OPTIMIZATION'),
    openFullScreenIntentSetting: allow('FULL_SCREEN'),
    openDrawOverOtherAppsSettings: allow('DRAW_OVER_APPS'),
    openDndSettings: openPage('DO_NOT_DISTURB'),
    requestPermissionToScheduleExactAlarm: allow('EXACT_ALARMS'),
    async startIntentWithAction(actionName) {
      if (actionName === APP_DETAILS) openPermissions();
      else openSettings();
      return true;
    },
    async startIntentWithComponent(...names) {
      const screen = findScreen(...names);
      if (screen) openMakerSettings(screen);
      return screen !== undefined;
    },
    isValidAction: async (...names) => findScreen(...names) !== undefined,

    isScreenLocked: async () => false,
    areNotificationsEnabled: isAllowed('POST_NOTIFICATIONS'),
    isAlarmNotificationChannelPopupEnabled: isAllowed('POP_UPS'),
    isLockScreenNotificationEnabled: isAllowed('LOCK_SCREEN'),
    isIgnoringBatteryOptimizations: isAllowed('NO_BATTERY_OPTIMIZATION'),
    canScheduleExactAlarm: isAllowed('EXACT_ALARMS'),
    canShowFullScreenIntents: isAllowed('FULL_SCREEN'),
    isBackgroundRefreshEnabled: isAllowed('BACKGROUND_REFRESH'),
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
    getContactsDelta: async (before, now) => findPhoneBookChange(before, now),
    sendSms,
  };
}
