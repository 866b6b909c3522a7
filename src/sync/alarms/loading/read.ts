import { get, type Query } from 'firebase/database';
import { childrenFrom, databaseRef, lastChild } from '../../../cloud/database';
import { expectAnswer } from '../../../cloud/keepTrying';
import { addHttpsCloudTask } from '../../../cloud/TaskManager';
import { getFirstKeyThatMatters } from '../../../model/alarm/occurrenceKey';
import { createAlarm } from '../../../model/alarm/storedForm';
import {
  createAlarmAcknowledgementsFromAlarmActions,
  sortByOccurrenceAndUser,
} from '../../../model/alarm/storedAnswers';
import { readAlarmActions } from '../../../model/checks/alarmActions';
import { alarmAcknowledgementsPath, alarmPath, alarmStatusChangesPath } from '../../../model/paths';
import type { Alarm } from '../../../model/records/alarm';
import type { AlarmAcknowledgements, AlarmStatusChange, OccurrenceKey } from '../../../model/records/alarmActions';
import { getUserId } from '../../line/currentUser';
import { waitForAnswer } from '../../line/line';
import { isRefusal } from '../../line/refusal';

/**
 * What the backend holds now; null where there is nothing. Fails when the backend refuses, and waits as long as it does
 * not answer. If the phone has another user by then it fails, too: what follows would be done in that one's name.
 * `hasAnswered`: just now, so that nobody has to wait for that.
 */
export async function readNow(place: string | Query, hasAnswered = false): Promise<unknown> {
  const uid = getUserId();
  if (!hasAnswered) {
    await waitForAnswer(); // what is listened to is read from memory, which after a lost line is old until then
  }
  const reading = get(typeof place === 'string' ? databaseRef(place) : place);
  expectAnswer(reading);
  const value: unknown = (await reading).val();
  checkUser(uid);
  return value;
}

function checkUser(uid: string): void {
  if (getUserId() !== uid) {
    throw new Error('The phone has another user by now');
  }
}

/** What the backend tells of an alarm to those who take no part in it: all but telephone numbers. */
async function readOpenPart(alarmId: string): Promise<unknown> {
  const uid = getUserId();
  const { result } = await addHttpsCloudTask('readSharedAlarm', { alarmId });
  checkUser(uid);
  return result.alarm;
}

/** The database closes the record to somebody who was taken out, and the phone has to see that it no longer rings. */
export const readRecord = (alarmId: string): Promise<unknown> =>
  readNow(alarmPath(alarmId)).catch(async (error: unknown) => {
    if (await isRefusal(error)) {
      return readOpenPart(alarmId);
    }
    throw error;
  });

/** Nothing when it is gone. `known` stands in for a record that makes no sense. */
const toAlarm = (record: unknown, known?: Alarm): Alarm | undefined =>
  record === null ? undefined : (createAlarm(record) ?? known);

export const readAlarm = async (alarmId: string, known?: Alarm): Promise<Alarm | undefined> =>
  toAlarm(await readRecord(alarmId), known);

/** One that the user knows by a link. */
export const readAsStranger = async (alarmId: string): Promise<Alarm | undefined> =>
  toAlarm(await readOpenPart(alarmId));

/** When an alarm was switched on and off, from the database's record. */
export const toStatusChanges = (alarmStatusChanges: unknown): AlarmStatusChange[] =>
  Object.values(readAlarmActions({ alarmStatusChanges }).alarmStatusChanges ?? {});

/** For the history alone. */
export const readAllStatusChanges = async (alarmId: string): Promise<AlarmStatusChange[]> =>
  toStatusChanges(await readNow(alarmStatusChangesPath(alarmId)));

/** The last one says all that matters of an alarm's future. */
export const latestStatusChange = (alarmId: string): Query => lastChild(alarmStatusChangesPath(alarmId), 'timestamp');

export const readLatestStatusChange = async (alarmId: string): Promise<AlarmStatusChange[]> =>
  toStatusChanges(await readNow(latestStatusChange(alarmId)));

/** An alarm that rings each day has some hundred answers after a year: only the latest are read and followed. */
export const latestAnswers = (alarmId: string, since: OccurrenceKey): Query =>
  childrenFrom(alarmAcknowledgementsPath(alarmId), since);

export const toAnswers = (alarmAcknowledgements: unknown): AlarmAcknowledgements =>
  sortByOccurrenceAndUser(createAlarmAcknowledgementsFromAlarmActions(readAlarmActions({ alarmAcknowledgements })));

/** The answers that still matter. */
export const readAnswers = async (alarm: Alarm): Promise<AlarmAcknowledgements> =>
  toAnswers(await readNow(latestAnswers(alarm.id, getFirstKeyThatMatters(alarm))));

/** To the occurrences from `since` up to, but not including, `until`: for the history, which goes further back. */
export const readOlderAnswers = async (
  alarmId: string,
  since: OccurrenceKey,
  until: OccurrenceKey,
): Promise<AlarmAcknowledgements> =>
  toAnswers(await readNow(childrenFrom(alarmAcknowledgementsPath(alarmId), since, until)));
