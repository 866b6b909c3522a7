import { groupAlarmIndexPath, participantAlarmIndexPath, type ParticipantPlace } from '../paths.ts';
import type { Alarm } from '../records/alarm.ts';
import { session } from '../session.ts';
import type { DatabaseUpdate } from './databaseUpdate.ts';

/**
 * The entries through which participants' phones find the alarm, all set to one value: the alarm's `date`, or null
 * when the alarm is gone for them.
 */
export function createParticipantIndexUpdate(alarm: Alarm, value: number | null): DatabaseUpdate {
  if (alarm.type === 'Recipient') {
    return alarm.recipient ? { [participantAlarmIndexPath(alarm.recipient.id, alarm.id)]: value } : {};
  }
  if (alarm.backupGroup) {
    return { [groupAlarmIndexPath(alarm.backupGroup.id, alarm.id)]: value };
  }
  return Object.fromEntries(alarm.backupContacts.map(({ id }) => [participantAlarmIndexPath(id, alarm.id), value]));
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
