import { getObjectWithId } from '../../../core/Utils.ts';
import type { Alarm } from '../../../model/records/alarm.ts';
import { alarmIdSelector } from './alarmId.ts';
import { createSelector } from '../createSelector.ts';
import { NO_RECORD, type NoRecord } from '../noRecord.ts';
import { deletedAlarmsSelector, ownAlarmsSelector, participantAlarmsSelector } from './storedAlarms.ts';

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
