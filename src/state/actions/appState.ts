import { ActionTypes } from '../ActionTypes.ts';
import { action } from './action.ts';
import type { AppState } from '../slices/appState.ts';

export const setConnectionStatus = (isConnected: boolean) => action(ActionTypes.SET_CONNECTION_STATUS, { isConnected });
export const setAuthenticatedWithFirebase = (authenticatedWithFirebase: boolean) =>
  action(ActionTypes.SET_AUTHENTICATED_WITH_FIREBASE, { authenticatedWithFirebase });
export const setNotificationsEnabled = (notificationsEnabled: boolean) =>
  action(ActionTypes.SET_NOTIFICATIONS_ENABLED, { notificationsEnabled });
export const setCriticalAlertsEnabled = (criticalAlertsEnabled: boolean) =>
  action(ActionTypes.SET_CRITICAL_ALERTS_ENABLED, { criticalAlertsEnabled });
export const setAlarmNotificationChannelPopupEnabled = (alarmNotificationChannelPopupEnabled: boolean) =>
  action(ActionTypes.SET_ALARM_NOTIFICATION_CHANNEL_ENABLED, { alarmNotificationChannelPopupEnabled });
export const setAlarmLockScreenNotificationEnabled = (alarmLockScreenNotificationEnabled: boolean) =>
  action(ActionTypes.SET_LOCK_SCREEN_NOTIFICATION_ENABLED, { alarmLockScreenNotificationEnabled });
export const setBackgroundAppRefreshEnabled = (backgroundAppRefreshEnabled: boolean) =>
  action(ActionTypes.SET_BACKGROUND_APP_REFRESH_ENABLED, { backgroundAppRefreshEnabled });
export const setContactsPermissionStatus = (contactsPermissionStatus: AppState['contactsPermissionStatus']) =>
  action(ActionTypes.SET_CONTACTS_PERMISSION_STATUS, { contactsPermissionStatus });
export const setLatestRelease = (latestRelease: string) => action(ActionTypes.SET_LATEST_RELEASE, { latestRelease });
export const setSeenSpecifyTimezoneAlert = () => ({ type: ActionTypes.SET_SEEN_SPECIFY_TIMEZONE_ALERT });
export const setIosNumNotificationsScheduled = (iosNumNotificationsScheduled: number) =>
  action(ActionTypes.SET_IOS_NUM_NOTIFICATIONS_SCHEDULED, { iosNumNotificationsScheduled });
export const setBatteryOptimizationDisabled = (batteryOptimizationDisabled: boolean) =>
  action(ActionTypes.SET_BATTERY_OPTIMIZATION_DISABLED, { batteryOptimizationDisabled });
export const setScheduleExactAlarmsEnabled = (scheduleExactAlarmsEnabled: boolean) =>
  action(ActionTypes.SET_SCHEDULE_EXACT_ALARMS_ENABLED, { scheduleExactAlarmsEnabled });
export const setAppUpdateAvailable = (appUpdateAvailable: boolean) =>
  action(ActionTypes.SET_APP_UPDATE_AVAILABLE, { appUpdateAvailable });
export const setChecklistsRead = (areChecklistsRead: boolean) =>
  action(ActionTypes.SET_CHECKLISTS_READ, { areChecklistsRead });
export const setStorageFull = (isStorageFull: boolean) => action(ActionTypes.SET_STORAGE_FULL, { isStorageFull });
export const setOnEarlierPhone = (isOnEarlierPhone: boolean) =>
  action(ActionTypes.SET_ON_EARLIER_PHONE, { isOnEarlierPhone });
export const setToday = (today: number) => action(ActionTypes.SET_TODAY, { today });
