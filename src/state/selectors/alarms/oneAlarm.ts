import { getObjectWithId } from '../../../core/Utils.ts';
import type { Alarm } from '../../../model/records/alarm.ts';
import type { RootState } from '../../rootReducer.ts';
import { alarmIdSelector } from './alarmId.ts';
import { createSelector } from '../createSelector.ts';
import { NO_RECORD, type NoRecord } from '../noRecord.ts';
import { deletedAlarmsSelector, ownAlarmsSelector, participantAlarmsSelector } from './storedAlarms.ts';

export const findOwnAlarm = (state: RootState, alarmId: string): Alarm | undefined =>
  getObjectWithId(ownAlarmsSelector(state), alarmId);

/** One of others in which the user takes part. */
export const findParticipantAlarm = (state: RootState, alarmId: string): Alarm | undefined =>
  getObjectWithId(participantAlarmsSelector(state), alarmId);

export const findStoredAlarm = (state: RootState, alarmId: string): Alarm | undefined =>
  findOwnAlarm(state, alarmId) ?? findParticipantAlarm(state, alarmId);

const findAlarm = (alarms: Alarm[], alarmId: string): Alarm | NoRecord => getObjectWithId(alarms, alarmId) ?? NO_RECORD;

export const makeOwnAlarmSelector = () => createSelector([ownAlarmsSelector, alarmIdSelector], findAlarm);

export const makeParticipantAlarmSelector = () =>
  createSelector([participantAlarmsSelector, alarmIdSelector], findAlarm);

export const makeRecentlyDeletedAlarmSelector = () =>
  createSelector([deletedAlarmsSelector, alarmIdSelector], findAlarm);

/** An own alarm comes before somebody else's with the same id. */
export const makeAlarmSelector = () =>
  createSelector([makeOwnAlarmSelector(), makeParticipantAlarmSelector()], (ownAlarm, participantAlarm) =>
    ownAlarm.id ? ownAlarm : participantAlarm,
  );
