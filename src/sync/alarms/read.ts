import { get } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { createAlarm } from '../../model/alarm/storedForm';
import { createAlarmAcknowledgementsFromAlarmActions, sortByOccurrenceAndUser } from '../../model/alarm/storedAnswers';
import { readAlarmActions } from '../../model/checks/alarmActions';
import { alarmActionsPath, alarmPath } from '../../model/paths';
import type { Alarm } from '../../model/records/alarm';
import type { AlarmAcknowledgements, AlarmStatusChange } from '../../model/records/alarmActions';
import { waitForAnswer } from '../line/line';

/**
 * What the backend holds now; null where there is nothing. Fails when the backend refuses, and waits as long as it does
 * not answer.
 */
export async function readNow(path: string): Promise<unknown> {
  await waitForAnswer(); // what is listened to is read from memory, which after a lost line is old until then
  return (await get(databaseRef(path))).val();
}

/** Nothing when it is gone. `known` stands in for a record that makes no sense. */
export async function readAlarm(alarmId: string, known?: Alarm): Promise<Alarm | undefined> {
  const record = await readNow(alarmPath(alarmId));
  return record === null ? undefined : (createAlarm(record) ?? known);
}

const readActions = async (alarmId: string) => readAlarmActions(await readNow(alarmActionsPath(alarmId)));

/** When its creator has switched the alarm on and off. */
export async function readStatusChanges(alarmId: string): Promise<AlarmStatusChange[]> {
  return Object.values((await readActions(alarmId)).alarmStatusChanges ?? {});
}

export async function readAnswers(alarmId: string): Promise<AlarmAcknowledgements> {
  return sortByOccurrenceAndUser(createAlarmAcknowledgementsFromAlarmActions(await readActions(alarmId)));
}
