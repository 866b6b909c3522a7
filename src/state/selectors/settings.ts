import { GlobalConfig } from '../../core/GlobalConfig.ts';
import { phone } from '../../core/phone.ts';
import type { RingerSettings } from '../../model/records/ringer.ts';
import { createSelector } from './createSelector.ts';

/** What new alarms start from. */
export const ringerSettingsSelector = createSelector([(state) => state.userSettings], (settings): RingerSettings => ({
  alarmRingtone: settings.alarmRingtone,
  vibrate: settings.vibrate,
  volume: settings.volume,
  ringtoneDuration: settings.ringtoneDuration,
  autoSnooze: settings.autoSnooze,
  autoSnoozeDuration: settings.autoSnoozeDuration,
  autoSnoozeCount: settings.autoSnoozeCount,
  ringOnVibrate: settings.ringOnVibrate,
  announceAlarmName: settings.announceAlarmName,
  criticalAlerts: settings.criticalAlerts,
  criticalAlertsVolume: settings.criticalAlertsVolume,
}));

/** One entry for each kind of notices that the user has turned off. */
export const mutedNotificationsSelector = createSelector(
  [(state) => state.userSettings.notificationSettings],
  (settings) => Object.values(settings ?? GlobalConfig.defaultNotificationSettings).filter((isOn) => !isOn),
);

/** Whether the phone lets alarms ring. */
export const requiredPermissionsEnabledSelector = createSelector(
  [(state) => state.appState, ringerSettingsSelector],
  (appState, { criticalAlerts }) =>
    phone.os === 'android'
      ? appState.notificationsEnabled && appState.batteryOptimizationDisabled && appState.scheduleExactAlarmsEnabled
      : appState.notificationsEnabled && (appState.criticalAlertsEnabled || !criticalAlerts),
);
