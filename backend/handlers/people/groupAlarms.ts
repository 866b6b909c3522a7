import type { Database } from 'firebase-admin/database';
import { ALARM_RESPONSE_PENDING, ParticipantStates } from '../../../src/core/constants/alarm.ts';
import { isAlarmDeleted } from '../../../src/model/alarm/status.ts';
import { alerts, findImpactedAlarms } from '../../../src/model/groups/impactedAlarms.ts';
import { alarmPath, groupAlarmsIndexPath, userInfoFieldPath } from '../../../src/model/paths.ts';
import type { Alarm } from '../../../src/model/records/alarm.ts';
import { clock } from '../../clock.ts';
import { isBranch, type Branch } from '../../database/tree.ts';
import { readAlarms } from '../alarms/alarms.ts';
import { listsIn, putInOrder, timeAfter } from '../alarms/orderParticipants.ts';
import { change, inTurns, readKeys } from '../read.ts';

type Names = Map<string, { name: string }[]>;

/** Those that still ring, by their creators. */
function listImpacted(alarms: Alarm[], groupId: string): Names {
  const names: Names = new Map();
  const present = alarms.filter((alarm) => !isAlarmDeleted(alarm));
  for (const { creator, name } of findImpactedAlarms(present, groupId, clock.now())) {
    names.set(creator, [...(names.get(creator) ?? []), { name }]);
  }
  return names;
}

const readIndex = (db: Database, groupId: string): Promise<string[]> => readKeys(db, groupAlarmsIndexPath(groupId));

export const readImpactedAlarms = async (db: Database, groupId: string): Promise<Names> =>
  listImpacted(await readAlarms(db, await readIndex(db, groupId)), groupId);

/** Who has made an alarm for the group that others may join through a link. */
export async function readHosts(db: Database, groupId: string): Promise<string[]> {
  const alarms = await readAlarms(db, await readIndex(db, groupId));
  const open = alarms.filter((alarm) => alarm.joinLink && alarm.backupGroup?.id === groupId && !isAlarmDeleted(alarm));
  return [...new Set(open.map(({ creator }) => creator))];
}

const isForGroup = ({ backups }: Branch, groupId: string): boolean =>
  isBranch(backups) && isBranch(backups.group) && backups.group[groupId] !== undefined;

/** The same record with whoever goes silent, or all others in an own alarm, and the rest in the places that are free. */
function silence(before: Branch, goes: string): object {
  const record = structuredClone(before);
  const members = listsIn(record.backups).filter(isBranch).flatMap(Object.entries);
  for (const [id, member] of members) {
    if (!isBranch(member)) continue;
    if (id === goes || record.creator === goes) member.state = ParticipantStates.INACTIVE;
    if (id === goes) member.responseStatus = ALARM_RESPONSE_PENDING; // whoever comes back is asked anew
  }
  record.lastUpdatedAt = timeAfter(before.lastUpdatedAt);
  return putInOrder(record);
}

/**
 * Who goes rings for nobody's alarms of the group any more, and nobody for theirs: not even for deleted ones, which may
 * be restored. Gives the alarms that this changes, by their creators.
 */
export async function leaveAlarmsOfGroup(
  db: Database,
  groupId: string,
  member: string,
  others: string[],
): Promise<Names> {
  const deleted = await inTurns([member, ...others], (one) =>
    readKeys(db, userInfoFieldPath(one, 'recentlyDeletedAlarms')),
  );
  const ids = [...new Set([...(await readIndex(db, groupId)), ...deleted.flat()])];
  const stored = await readAlarms(db, ids);
  const isChanged = (alarm: Alarm): boolean => alarm.creator === member || alerts(alarm, member);
  const changed = stored.filter((alarm) => alarm.backupGroup?.id === groupId && isChanged(alarm));
  // What rings for nobody as it is, its creator could complete later.
  const incomplete = ids.filter((id) => stored.every((alarm) => alarm.id !== id));
  await inTurns([...changed.map(({ id }) => id), ...incomplete], (id) =>
    change(db, alarmPath(id), (record) =>
      isBranch(record) && isForGroup(record, groupId) ? silence(record, member) : record,
    ),
  );
  return listImpacted(changed, groupId);
}
