/** Puts right what was stored before the rules of the database refused it, or before they asked for it. */
import { alarmFieldPath, isKey } from '../../src/model/paths.ts';
import type { DatabaseUpdate } from '../../src/model/writes/databaseUpdate.ts';
import type { Services } from '../services.ts';
import { isBranch } from '../database/tree.ts';
import { isTooLong } from './read.ts';

/** Where users write, or the backend for them. */
const LISTS = [
  ...['userInfos', 'userSettings', 'alarms', 'alarmActions', 'recentlyDeletedAlarms', 'groupInfos', 'groups'],
  ...['conversations', 'checklists', 'links', 'tasks'],
];

/** At this key the official client fails, and hears of nothing else in that place. */
const HARMFUL = 'hasOwnProperty';

function* findHarmful(value: unknown, path: string): Generator<string> {
  if (!isBranch(value)) return;
  for (const [key, child] of Object.entries(value)) {
    const place = `${path}/${key}`;
    if (key !== HARMFUL) yield* findHarmful(child, place);
    else if (!isTooLong(place, null)) yield place; // or the client would refuse it, and the backend not start
  }
}

/** Rules can't look a group up among an alarm's people: without this its id alone opens the record. */
function nameGroup(alarmId: string, record: unknown): DatabaseUpdate {
  const backups = isBranch(record) && record.groupId === undefined && isBranch(record.backups) ? record.backups : {};
  const groupId = isBranch(backups.group) && !backups.contacts && Object.keys(backups.group).findLast(isKey);
  return groupId ? { [alarmFieldPath(alarmId, 'groupId')]: groupId } : {};
}

export async function mendRecords({ db, readRaw }: Pick<Services, 'db' | 'readRaw'>): Promise<void> {
  for (const list of LISTS) {
    for await (const [id, record] of readRaw(list)) {
      const found = id === HARMFUL ? [`${list}/${id}`] : [...findHarmful(record, `${list}/${id}`)];
      const update: DatabaseUpdate = {
        ...Object.fromEntries(found.map((path) => [path, null])),
        ...(list === 'alarms' && isKey(id) && nameGroup(id, record)),
      };
      if (Object.keys(update).length > 0) await db.ref().update(update);
    }
  }
}
