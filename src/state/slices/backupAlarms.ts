import type { Alarm, AlarmParticipant } from '../../model/records/alarm.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { rememberForEach } from '../selectors/rememberForEach.ts';
import { createReducer } from './createReducer.ts';
import { changeAll, removeAll, replace, upsertAll, withChanges } from './records.ts';
import { flipMark } from './redrawMarks.ts';
import { keepSnoozedRing } from './snoozedRing.ts';

/** Alarms of others in which the user takes part. */
export type BackupAlarmsState = {
  alarms: Alarm[];
};

const initialState: BackupAlarmsState = { alarms: [] };

const withAlarms = (state: BackupAlarmsState, alarms: Alarm[]) => withChanges(state, { alarms });

function changeParticipant(alarm: Alarm, uid: string, changes: Partial<AlarmParticipant>): Alarm {
  const { backupGroup, backupContacts, recipient } = alarm;
  const isUser = ({ id }: AlarmParticipant) => id === uid;
  const change = (participants: AlarmParticipant[]) =>
    changeAll(participants, [uid], (participant) => withChanges(participant, changes));

  if (backupGroup?.members?.some(isUser)) {
    return withChanges(alarm, { backupGroup: withChanges(backupGroup, { members: change(backupGroup.members) }) });
  }
  if (backupContacts?.some(isUser)) {
    return withChanges(alarm, { backupContacts: change(backupContacts) });
  }
  if (recipient && isUser(recipient)) {
    return withChanges(alarm, { recipient: withChanges(recipient, changes) });
  }
  return alarm;
}

export const backupAlarms = createReducer(initialState, {
  [ActionTypes.ADD_BACKUP_ALARM]: (state, { payload }) =>
    withAlarms(state, upsertAll(state.alarms, [payload.alarm], keepSnoozedRing)),
  [ActionTypes.REMOVE_BACKUP_ALARM]: (state, { payload }) =>
    withAlarms(state, removeAll(state.alarms, [payload.alarmId], 'Trying to delete a non-existing backup alarm')),
  [ActionTypes.REMOVE_PARTICIPANT_ALARMS]: (state, { payload }) =>
    withAlarms(state, removeAll(state.alarms, payload.alarmIds)),
  [ActionTypes.SOFT_UPDATE_LOCAL_PARTICIPANT_ALARM]: (state, { payload }) =>
    withAlarms(state, replace(state.alarms, payload.alarm, 'Trying to edit a non-existent alarm')),
  [ActionTypes.EXPIRE_PARTICIPANT_ALARMS]: (state, { payload: { alarmIds, now } }) =>
    withAlarms(state, changeAll(state.alarms, alarmIds, flipMark('lastExpiredAt', now))),
  [ActionTypes.UPDATE_PARTICIPANT_ALARMS_LOCALLY]: (state, { payload: { alarmIds, now } }) =>
    withAlarms(state, changeAll(state.alarms, alarmIds, flipMark('lastSeenAt', now))),
  [ActionTypes.UNSNOOZE_PARTICIPANT_ALARMS_LOCALLY]: (state, { payload: { alarmIds, uid } }) => {
    const unsnooze = (alarm: Alarm) => changeParticipant(alarm, uid, { lastSnoozeOn: null, lastSnoozeFor: null });
    return withAlarms(state, changeAll(state.alarms, alarmIds, unsnooze));
  },
});

/** Letters of all their notes together. */
const NOTES_STORED = 300_000;

const withoutNotes = rememberForEach((alarm: Alarm): Alarm => ({ ...alarm, notes: '' }));

/** What the phone stores of them. Notes longer than their share are left to the backend: others could fill the phone. */
export const shortenNotes = ({ alarms }: BackupAlarmsState): BackupAlarmsState => ({
  alarms: alarms.map((alarm) =>
    (alarm.notes?.length ?? 0) > NOTES_STORED / alarms.length ? withoutNotes(alarm) : alarm,
  ),
});
