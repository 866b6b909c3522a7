import type { Database } from 'firebase-admin/database';
import { ParticipantStates } from '../../src/core/constants/alarm.ts';
import { alerts, findImpactedAlarms } from '../../src/model/groups/impactedAlarms.ts';
import { alarmPath, groupAlarmsIndexPath } from '../../src/model/paths.ts';
import type { Alarm } from '../../src/model/records/alarm.ts';
import { clock } from '../clock.ts';
import { isBranch, type Branch } from '../tree.ts';
import { readAlarms } from './alarms.ts';
import { listsIn, putInOrder } from './orderParticipants.ts';
import { change, inTurns, readKeys } from './read.ts';

/** The same record with these members silent, and the others in the places of those who ring no more. */
function silence(before: Branch, isSilenced: (id: string) => boolean): object {
  const record = structuredClone(before);
  const members = listsIn(record.backups).filter(isBranch).flatMap(Object.entries);
  for (const [id, member] of members) {
    if (isSilenced(id) && isBranch(member)) member.state = ParticipantStates.INACTIVE;
  }
  record.lastUpdatedAt = Math.max(clock.now(), Number(before.lastUpdatedAt) + 1);
  return putInOrder(record);
}

/**
 * Who goes rings for nobody's alarms of the group any more, and nobody for theirs. Gives the alarms that this changes, by
 * their creators.
 */
export async function leaveAlarmsOfGroup(
  db: Database,
  groupId: string,
  member: string,
): Promise<Map<string, { name: string }[]>> {
  const stored = await readAlarms(db, await readKeys(db, groupAlarmsIndexPath(groupId)));
  const isChanged = (alarm: Alarm): boolean => alarm.creator === member || alerts(alarm, member);
  const changed = stored.filter((alarm) => alarm.backupGroup?.id === groupId && isChanged(alarm));
  await inTurns(changed, ({ id, creator }) =>
    change(db, alarmPath(id), (record) =>
      isBranch(record) ? silence(record, (one) => creator === member || one === member) : record,
    ),
  );
  const impacted = new Map<string, { name: string }[]>();
  for (const { creator, name } of findImpactedAlarms(changed, groupId, clock.now())) {
    impacted.set(creator, [...(impacted.get(creator) ?? []), { name }]);
  }
  return impacted;
}
