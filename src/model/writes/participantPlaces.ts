import { groupAlarmIndexPath, ownAlarmIndexPath, participantAlarmIndexPath, type ParticipantPlace } from '../paths.ts';
import type { Alarm } from '../records/alarm.ts';
import { session } from '../session.ts';
import type { AlarmUpdates, DatabaseUpdate } from './databaseUpdate.ts';

/** The entries through which participants' phones find the alarm. */
export function getParticipantIndexPaths(alarm: Alarm): string[] {
  if (alarm.type === 'Recipient') {
    return alarm.recipient ? [participantAlarmIndexPath(alarm.recipient.id, alarm.id)] : [];
  }
  return alarm.backupGroup
    ? [groupAlarmIndexPath(alarm.backupGroup.id, alarm.id)]
    : alarm.backupContacts.map(({ id }) => participantAlarmIndexPath(id, alarm.id));
}

export function fill(paths: string[], value: number | null): DatabaseUpdate {
  return Object.fromEntries(paths.map((path) => [path, value]));
}

/** Makes the alarm known to its creator's phones and to those of all who take part. */
export function createIndexUpdates(alarm: Alarm): AlarmUpdates {
  const own = { [ownAlarmIndexPath(alarm.creator, alarm.id)]: alarm.date };
  const participants = fill(getParticipantIndexPaths(alarm), alarm.date);
  // Only members write there, and the creator may have been taken out of the group meanwhile.
  return alarm.backupGroup ? { own, others: [participants] } : { own: { ...own, ...participants }, others: [] };
}

/** Where the signed-in user is stored as a participant; nothing when the alarm has no such place. */
export function findOwnParticipantPlace(alarm: Alarm): ParticipantPlace | undefined {
  const uid = session.userId();
  if (!uid) {
    return undefined;
  }
  if (alarm.backupGroup) {
    return { alarmId: alarm.id, kind: 'group', groupId: alarm.backupGroup.id, uid };
  }
  if (alarm.backupContacts.length > 0) {
    return { alarmId: alarm.id, kind: 'contact', uid };
  }
  return alarm.recipient ? { alarmId: alarm.id, kind: 'recipient' } : undefined;
}
