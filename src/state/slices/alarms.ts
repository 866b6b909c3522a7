import { AlarmCreationModes } from '../../core/constants/alarm.ts';
import type { Alarm } from '../../model/records/alarm.ts';
import type { Checklist } from '../../model/records/checklist.ts';
import type { Stay } from '../../model/records/pendingAction.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { createReducer } from './createReducer.ts';
import { changeAll, removeAll, replace, upsert, upsertAll, withChanges, without } from './records.ts';
import { flipMark } from './redrawMarks.ts';
import { keepSnoozedRing } from './snoozedRing.ts';

/** What the user made: alarms, checklists, and deleted alarms that can still be restored. */
export type AlarmsState = {
  alarms: Alarm[];
  checklists: Checklist[];
  recentlyDeletedAlarms: Alarm[];
  /** The first complete load of the user's alarms has happened. */
  existingAlarmsLoaded: boolean;
  /** Alarms, also of others, that the phone has yet to look at: how often it has heard of each. */
  dueLooks: Record<string, number>;
  /** Where the phone has been in the last days. */
  stays: Stay[];
};

const initialState: AlarmsState = {
  alarms: [],
  checklists: [],
  recentlyDeletedAlarms: [],
  existingAlarmsLoaded: false,
  dueLooks: {},
  stays: [],
};

const missingAlarm = 'Trying to edit a non-existent alarm';
const missingChecklist = 'Trying to edit a non-existent checklist';

const withAlarms = (state: AlarmsState, alarms: Alarm[]) => withChanges(state, { alarms });
const withChecklists = (state: AlarmsState, checklists: Checklist[]) => withChanges(state, { checklists });

const unsnoozed = (alarm: Alarm) => withChanges(alarm, { lastSnoozeByCreatorOn: null, lastSnoozeByCreatorFor: null });

export const alarms = createReducer(initialState, {
  [ActionTypes.UPDATE_ALARM]: (state, { payload }) =>
    withAlarms(state, upsertAll(state.alarms, [payload.alarm], keepSnoozedRing)),
  [ActionTypes.UPDATE_ALARMS]: (state, { payload }) =>
    withAlarms(state, upsertAll(state.alarms, payload.alarms, keepSnoozedRing)),
  [ActionTypes.ADD_LOCAL_ALARM]: (state, { payload }) =>
    withAlarms(state, upsert(state.alarms, { ...payload.alarm, persistedOnline: false })),
  [ActionTypes.UPDATE_LOCAL_ALARM]: (state, { payload }) =>
    withAlarms(state, replace(state.alarms, { ...payload.alarm, persistedOnline: false }, missingAlarm)),
  [ActionTypes.SOFT_UPDATE_LOCAL_ALARM]: (state, { payload }) =>
    withAlarms(state, replace(state.alarms, payload.alarm, missingAlarm)),
  [ActionTypes.REMOVE_LOCAL_ALARM]: (state, { payload }) =>
    withAlarms(state, removeAll(state.alarms, [payload.alarmId])),
  [ActionTypes.REMOVE_LOCAL_ALARMS]: (state, { payload }) =>
    withAlarms(state, removeAll(state.alarms, payload.alarmIds)),
  [ActionTypes.EXPIRE_ALARMS]: (state, { payload: { alarmIds, now } }) =>
    withAlarms(state, changeAll(state.alarms, alarmIds, flipMark('lastExpiredAt', now))),
  [ActionTypes.UPDATE_ALARMS_LOCALLY]: (state, { payload: { alarmIds, now } }) =>
    withAlarms(state, changeAll(state.alarms, alarmIds, flipMark('lastSeenAt', now))),
  [ActionTypes.UNSNOOZE_ALARMS_LOCALLY]: (state, { payload }) =>
    withAlarms(state, changeAll(state.alarms, payload.alarmIds, unsnoozed)),
  [ActionTypes.SET_EXISTING_ALARMS_LOADED]: (state) => withChanges(state, { existingAlarmsLoaded: true }),
  [ActionTypes.SET_RECENTLY_DELETED_ALARMS]: (state, { payload }) =>
    withChanges(state, { recentlyDeletedAlarms: payload.alarms }),
  // It can be restored before the backend knows that it was deleted. Quick reminders go for good.
  [ActionTypes.ADD_DELETE_ALARM_PENDING_ACTION]: (state, { payload: { alarm, time } }) => {
    const deleted = { ...alarm, isDeleted: true, alarmDeletedTimestamp: time };
    return alarm.creationMode === AlarmCreationModes.QUICK_ALARM
      ? state
      : withChanges(state, { recentlyDeletedAlarms: upsert(state.recentlyDeletedAlarms, deleted) });
  },
  [ActionTypes.ADD_DUE_LOOKS]: (state, { payload }) => {
    const heard = payload.alarmIds.map((id) => [id, (state.dueLooks[id] ?? 0) + 1]);
    return heard.length > 0 ? { ...state, dueLooks: { ...state.dueLooks, ...Object.fromEntries(heard) } } : state;
  },
  [ActionTypes.REMOVE_DUE_LOOK]: (state, { payload }) =>
    withChanges(state, { dueLooks: without(state.dueLooks, payload.alarmId) }),
  [ActionTypes.ADD_CHANGE_TIMEZONE_PENDING_ACTION]: (state, { payload: { stays = [] } }) =>
    withChanges(state, { stays }),

  [ActionTypes.ADD_LOCAL_CHECKLIST]: (state, { payload: { checklist, persistedOnline } }) =>
    withChecklists(state, upsert(state.checklists, { ...checklist, persistedOnline })),
  [ActionTypes.UPDATE_LOCAL_CHECKLIST]: (state, { payload }) =>
    withChecklists(
      state,
      replace(state.checklists, { ...payload.checklist, persistedOnline: false }, missingChecklist),
    ),
  [ActionTypes.REMOVE_LOCAL_CHECKLIST]: (state, { payload }) =>
    withChecklists(state, removeAll(state.checklists, [payload.checklistId])),
});

/** Alarms stored by older releases may lack an id, which makes them useless, or the pre-reminder. */
export function repairRestoredAlarms(restored: AlarmsState): AlarmsState {
  const withPreReminder = (alarm: Alarm) => withChanges(alarm, { preReminderDuration: alarm.preReminderDuration || 0 });
  return { ...restored, alarms: restored.alarms.filter(({ id }) => id).map(withPreReminder) };
}
