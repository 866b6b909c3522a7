import { getPeople } from '../../../src/model/alarm/participants.ts';
import { createAlarm } from '../../../src/model/alarm/storedForm.ts';
import { getPlaces } from '../../../src/model/answers/places.ts';
import { isTime } from '../../../src/model/checks/times.ts';
import { alarmPath } from '../../../src/model/paths.ts';
import { clock } from '../../clock.ts';
import { isBranch } from '../../database/tree.ts';
import { readAlarmWith } from './alarms.ts';
import { idOf, success, takesNoPart, type Operation } from '../operation.ts';
import { change } from '../read.ts';

/** The lists of participants in an alarm's record: those picked one by one, or the members of its group. */
export function listsIn(backups: unknown): unknown[] {
  if (!isBranch(backups)) return [];
  const groups = isBranch(backups.group) ? Object.values(backups.group) : [];
  return [backups.contacts, ...groups.map((group) => isBranch(group) && group.members)];
}

/** When a record is changed that says when it was changed last, or should. Phones take it up only if it has another time. */
export const timeAfter = (last: unknown): number => Math.max(clock.now(), isTime(last) ? last + 1 : 0);

/** The same record when all ring in their places already. */
export function putInOrder(record: object): object {
  const alarm = createAlarm(record);
  const people = alarm ? getPeople(alarm) : [];
  const places = getPlaces(people);
  if (!alarm || people.every(({ id, order }) => order === places.get(id))) return record;

  const changed = { ...structuredClone(record), lastUpdatedAt: timeAfter(alarm.lastUpdatedAt) };
  const lists = 'backups' in changed ? listsIn(changed.backups).filter(isBranch) : [];
  for (const [id, participant] of lists.flatMap((list) => Object.entries(list))) {
    if (isBranch(participant)) participant.order = places.get(id) ?? null;
  }
  return changed;
}

/**
 * Closes the gap that somebody leaves who declines, and lets in who comes back. From the record as it is: two may decline
 * at once, and asked twice it changes nothing.
 */
export const orderParticipants: Operation = {
  async run({ alarmId }, { uid }, { db }) {
    if (!(await readAlarmWith(db, uid, alarmId))) return takesNoPart();
    await change(db, alarmPath(idOf(alarmId)), (record) => (isBranch(record) ? putInOrder(record) : record));
    return success();
  },
};
