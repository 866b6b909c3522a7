import { ActionTypes } from '../ActionTypes.ts';
import { createReducer } from './createReducer.ts';
import { withChanges } from './records.ts';

/** What the app learns of its phone and its line in one run; nothing of it is stored. */
export type AppState = {
  /** The backend can be reached. Unknown until it has been, or is given up. */
  isConnected: boolean | undefined;
  /** Signed in to the backend. */
  authenticatedWithFirebase: boolean;
  notificationsEnabled: boolean;
  /** iOS: allowed to sound while the phone is muted. */
  criticalAlertsEnabled: boolean;
  /** Android: the alarm channel may pop up on the screen. */
  alarmNotificationChannelPopupEnabled: boolean;
  alarmLockScreenNotificationEnabled: boolean;
  backgroundAppRefreshEnabled: boolean;
  batteryOptimizationDisabled: boolean;
  scheduleExactAlarmsEnabled: boolean;
  /** Of the phone book, as the permission service says it: "granted" or a reason why not. */
  contactsPermissionStatus: string;
  /** The newest release that the backend knows of. */
  latestRelease?: string;
  seenSpecifyTimezoneAlert: boolean;
  /** iOS: notifications that wait for their time. */
  iosNumNotificationsScheduled: number;
  /** An update is on the phone and waits to be installed. */
  appUpdateAvailable: boolean;
  /** The backend has told of all task lists that the user has. */
  areChecklistsRead: boolean;
  /** What has changed last is not on the phone: it is lost if the app ends before the backend has it. */
  isStorageFull: boolean;
  /** The account has yet to leave the phone before this one: until it does, that one rings. Unknown at first. */
  isOnEarlierPhone?: boolean;
  /** The phone's day, once the home screen stands: with a new one all lists ask anew where their alarms stand. */
  today?: number;
};

const initialState: AppState = {
  isConnected: undefined,
  authenticatedWithFirebase: false,
  notificationsEnabled: true,
  criticalAlertsEnabled: true,
  alarmNotificationChannelPopupEnabled: true,
  alarmLockScreenNotificationEnabled: true,
  backgroundAppRefreshEnabled: true,
  batteryOptimizationDisabled: true,
  scheduleExactAlarmsEnabled: true,
  contactsPermissionStatus: 'granted',
  seenSpecifyTimezoneAlert: false,
  iosNumNotificationsScheduled: 0,
  appUpdateAvailable: false,
  areChecklistsRead: false,
  isStorageFull: false,
};

const setFields = (state: AppState, { payload }: { payload: Partial<AppState> }) => withChanges(state, payload);

export const appState = createReducer(initialState, {
  [ActionTypes.SET_CONNECTION_STATUS]: setFields,
  [ActionTypes.SET_AUTHENTICATED_WITH_FIREBASE]: setFields,
  [ActionTypes.SET_NOTIFICATIONS_ENABLED]: setFields,
  [ActionTypes.SET_CRITICAL_ALERTS_ENABLED]: setFields,
  [ActionTypes.SET_ALARM_NOTIFICATION_CHANNEL_ENABLED]: setFields,
  [ActionTypes.SET_LOCK_SCREEN_NOTIFICATION_ENABLED]: setFields,
  [ActionTypes.SET_BACKGROUND_APP_REFRESH_ENABLED]: setFields,
  [ActionTypes.SET_CONTACTS_PERMISSION_STATUS]: setFields,
  [ActionTypes.SET_LATEST_RELEASE]: setFields,
  [ActionTypes.SET_SEEN_SPECIFY_TIMEZONE_ALERT]: (state) => withChanges(state, { seenSpecifyTimezoneAlert: true }),
  [ActionTypes.SET_IOS_NUM_NOTIFICATIONS_SCHEDULED]: setFields,
  [ActionTypes.SET_BATTERY_OPTIMIZATION_DISABLED]: setFields,
  [ActionTypes.SET_SCHEDULE_EXACT_ALARMS_ENABLED]: setFields,
  [ActionTypes.SET_APP_UPDATE_AVAILABLE]: setFields,
  [ActionTypes.SET_CHECKLISTS_READ]: setFields,
  [ActionTypes.SET_TODAY]: setFields,
  [ActionTypes.SET_STORAGE_FULL]: setFields,
  [ActionTypes.SET_ON_EARLIER_PHONE]: setFields,
});
