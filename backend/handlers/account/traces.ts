/** Where a user stands in what others have. */
import type { Database } from 'firebase-admin/database';
import { isRecord } from '../../../src/core/guards.ts';
import { createAlarmObject } from '../../../src/model/alarm/storedForm.ts';
import {
  alarmPath,
  connectionsPath,
  groupAlarmsIndexPath,
  isKey,
  userInfoFieldPath,
  type UserInfoField,
} from '../../../src/model/paths.ts';
import type { Alarm } from '../../../src/model/records/alarm.ts';
import type { DatabaseUpdate } from '../../../src/model/writes/databaseUpdate.ts';
import { createDifference } from '../../../src/model/writes/difference.ts';
import { clock } from '../../clock.ts';
import { contactOwnersPath } from './accounts.ts';
import { peopleOf, readAlarms } from '../alarms/alarms.ts';
import { inTurns, read, readKeys } from '../read.ts';

export type Tree = Record<string, unknown>;
export const treeOf = (value: unknown): Tree => (isRecord(value) ? value : {});
const unique = (ids: string[]): string[] => [...new Set(ids)].filter(isKey);

const ALARM_LISTS: readonly UserInfoField[] = ['alarms', 'backupForAlarms', 'recentlyDeletedAlarms'];

export const readLists = async (db: Database, uid: string, lists: readonly UserInfoField[]): Promise<string[]> =>
  (await Promise.all(lists.map((list) => readKeys(db, userInfoFieldPath(uid, list))))).flat();

/**
 * Those who share anything with the user, and all alarms in which the user may stand: also left and deleted ones.
 * `others`: are looked at in any case.
 */
export async function findTraces(
  db: Database,
  uid: string,
  others: string[] = [],
): Promise<{ people: string[]; alarms: Alarm[] }> {
  const groups = Object.entries(treeOf(await read(db, userInfoFieldPath(uid, 'groups'))));
  const ofGroups = await Promise.all(groups.map(([group]) => readKeys(db, groupAlarmsIndexPath(group))));
  const known = await readAlarms(db, unique([...(await readLists(db, uid, ALARM_LISTS)), ...ofGroups.flat()]));
  const people = unique([
    ...others,
    ...(await readKeys(db, connectionsPath(uid))),
    ...(await readLists(db, uid, ['contacts'])),
    ...(await readKeys(db, contactOwnersPath(uid))),
    ...groups.flatMap(([, group]) => Object.keys(treeOf(treeOf(group).members))),
    ...known.flatMap((alarm) => [
      ...peopleOf(alarm),
      ...Object.keys(alarm.link?.subscribers ?? {}),
      ...(alarm.parentLink ? [alarm.parentLink.creatorId] : []),
    ]),
  ]).filter((person) => person !== uid);
  const ofPeople = await inTurns(people, (person) => readLists(db, person, ['alarms', 'recentlyDeletedAlarms']));
  const parents = known.flatMap(({ parentLink }) => (parentLink ? [parentLink.alarmId] : []));
  const isKnown = new Set(known.map(({ id }) => id));
  const more = unique([...ofPeople.flat(), ...parents]).filter((alarmId) => !isKnown.has(alarmId));
  return { people, alarms: [...known, ...(await readAlarms(db, more))] };
}

/** What makes `after` of the alarm's record. */
export function describeChange(alarm: Alarm, after: unknown): DatabaseUpdate {
  const path = alarmPath(alarm.id);
  const changes = createDifference(path, createAlarmObject(alarm), after);
  // Without a new time phones would keep the copy that they have.
  return Object.keys(changes).length > 0 ? { ...changes, [`${path}/lastUpdatedAt`]: clock.now() } : {};
}
