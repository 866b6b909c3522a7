import { GlobalConfig } from '../../core/GlobalConfig.ts';
import { initialUserSettings } from '../../core/userSettings.ts';
import type { UserSettings } from '../../model/records/user.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { createReducer } from './createReducer.ts';
import { upsert, withChanges } from './records.ts';

const initialState: UserSettings = {
  ...initialUserSettings,
  alarmRingtone: GlobalConfig.defaultAlarmRingtone,
  vibrate: GlobalConfig.defaultVibrate,
  volume: GlobalConfig.defaultVolume,
  ringtoneDuration: GlobalConfig.defaultRingtoneDuration,
  autoSnooze: GlobalConfig.defaultAutoSnooze,
  autoSnoozeDuration: GlobalConfig.defaultAutoSnoozeDuration,
  autoSnoozeCount: GlobalConfig.defaultAutoSnoozeCount,
  ringOnVibrate: GlobalConfig.defaultRingOnVibrate,
  announceAlarmName: GlobalConfig.defaultAnnounceAlarmName,
  criticalAlerts: GlobalConfig.defaultCriticalAlerts,
  criticalAlertsVolume: GlobalConfig.defaultCriticalAlertsVolume,
  additionalSetupInstructions: {},
  removedSystemMessages: [],
  hiddenSystemMessages: [],
  colorScheme: GlobalConfig.defaultColorScheme,
  categorizedAlarmView: true,
};

const setFields = (state: UserSettings, { payload }: { payload: Partial<UserSettings> }) => withChanges(state, payload);

export const userSettings = createReducer(initialState, {
  [ActionTypes.SET_USER_SETTINGS]: (state, { payload }) => withChanges(state, payload.userSettings),
  [ActionTypes.SET_GLOBAL_ALARM_RINGER_SETTINGS]: (state, { payload }) =>
    withChanges<UserSettings>(state, payload.ringerSettings),
  [ActionTypes.SET_RING_PARTICIPANT_ALARMS_BY_DEFAULT]: setFields,
  [ActionTypes.SET_TIME_FORMAT]: setFields,
  [ActionTypes.SET_COLOR_SCHEME]: setFields,
  [ActionTypes.SET_WEB_COLOR_SCHEME]: setFields,
  [ActionTypes.SET_ADDITIONAL_SETUP_INSTRUCTIONS]: setFields,
  [ActionTypes.SET_RING_ON_EARPHONE_ONLY]: setFields,
  [ActionTypes.SET_GESTURE_TO_DISMISS_ALARM]: setFields,
  [ActionTypes.SET_SPECIFY_TIMEZONE_FOR_ALARM]: setFields,
  [ActionTypes.SET_GRADUALLY_INCREASE_VOLUME]: setFields,
  [ActionTypes.SET_NOTIFICATION_SETTINGS]: setFields,
  [ActionTypes.SET_MUTE_ALARMS]: setFields,
  [ActionTypes.TOGGLE_CATEGORIZED_ALARM_VIEW]: (state) =>
    withChanges(state, { categorizedAlarmView: !state.categorizedAlarmView }),
  [ActionTypes.REMOVE_SYSTEM_MESSAGE]: (state, { payload }) =>
    withChanges(state, { removedSystemMessages: [...state.removedSystemMessages, payload.id] }),
  [ActionTypes.ADD_HIDDEN_SYSTEM_MESSAGE]: (state, { payload: { id, now } }) =>
    withChanges(state, { hiddenSystemMessages: upsert(state.hiddenSystemMessages, { id, remindMeLaterTime: now }) }),
});
