/** The alarms that operations ask about, and who takes part in them. */
import type { Database } from 'firebase-admin/database';
import { getPeople } from '../../../src/model/alarm/participants.ts';
import { createAlarm } from '../../../src/model/alarm/storedForm.ts';
import { alarmPath, groupAlarmsIndexPath, userInfoFieldPath } from '../../../src/model/paths.ts';
import type { Alarm } from '../../../src/model/records/alarm.ts';
import { idOf } from '../operation.ts';
import { inTurns, read, readKeys } from '../read.ts';

/** Nothing when there is none, or none that can be used. */
export async function readAlarm(db: Database, alarmId: string): Promise<Alarm | undefined> {
  const record = await read(db, alarmPath(alarmId));
  return record === null ? undefined : createAlarm(record);
}

export async function readAlarms(db: Database, alarmIds: string[]): Promise<Alarm[]> {
  const alarms = await inTurns(alarmIds, (alarmId) => readAlarm(db, alarmId));
  return alarms.filter((alarm) => alarm !== undefined);
}

/** All that the user made, but for the deleted ones. */
export async function readOwnAlarms(db: Database, uid: string): Promise<Alarm[]> {
  const alarms = await readAlarms(db, await readKeys(db, userInfoFieldPath(uid, 'alarms')));
  return alarms.filter(({ creator }) => creator === uid);
}

/** All that the user made or is in. */
export async function readAlarmsWith(db: Database, uid: string): Promise<Alarm[]> {
  const groups = await readKeys(db, userInfoFieldPath(uid, 'groups'));
  const alarmIds = await Promise.all([
    readKeys(db, userInfoFieldPath(uid, 'alarms')),
    readKeys(db, userInfoFieldPath(uid, 'backupForAlarms')),
    ...groups.map((group) => readKeys(db, groupAlarmsIndexPath(group))),
  ]);
  const alarms = await readAlarms(db, [...new Set(alarmIds.flat())]);
  return alarms.filter((alarm) => peopleOf(alarm).includes(uid));
}

/** The alarm that a request names; nothing unless the user takes part in it. */
export async function readAlarmWith(db: Database, uid: string, alarmId: unknown): Promise<Alarm | undefined> {
  const id = idOf(alarmId);
  const alarm = id ? await readAlarm(db, id) : undefined;
  return alarm && peopleOf(alarm).includes(uid) ? alarm : undefined;
}

/** The creator, too. */
export const peopleOf = (alarm: Alarm): string[] => [alarm.creator, ...getPeople(alarm).map(({ id }) => id)];
