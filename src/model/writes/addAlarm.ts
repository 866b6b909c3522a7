import { createAlarmObject } from '../alarm/storedForm.ts';
import { alarmPath } from '../paths.ts';
import type { Alarm } from '../records/alarm.ts';
import type { AlarmUpdates } from './databaseUpdate.ts';
import { createUpdatesForParentAlarm } from './followers.ts';
import { createIndexUpdates } from './participantPlaces.ts';

/**
 * `isThere`: the backend has the alarm already, from an earlier attempt whose answer was lost. Others may have answered
 * it since, so its record stays.
 */
export function createFirebaseObjectForAddAlarm(alarm: Alarm, isThere = false): AlarmUpdates {
  const index = createIndexUpdates(alarm);
  return {
    own: { ...(!isThere && { [alarmPath(alarm.id)]: createAlarmObject(alarm) }), ...index.own },
    others: [...index.others, ...createUpdatesForParentAlarm(alarm, true)],
  };
}
