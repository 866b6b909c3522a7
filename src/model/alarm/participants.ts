import { session } from '../session.ts';
import type { Alarm, AlarmGroup, AlarmParticipant, AlarmType } from '../records/alarm.ts';

type Participants = Pick<Alarm, 'type' | 'backupGroup' | 'backupContacts' | 'recipient'>;

export function getAlarmParticipants(
  type: AlarmType,
  backupGroup: AlarmGroup | null | undefined,
  backupContacts: AlarmParticipant[] | null | undefined,
  recipient: AlarmParticipant | null | undefined,
): AlarmParticipant[] {
  if (type === 'Recipient') {
    return recipient ? [recipient] : [];
  }
  if (backupGroup) {
    return backupGroup.members ?? [];
  }
  return backupContacts ?? [];
}

/** The signed-in user's own entry among the alarm's participants. */
export function findOwnParticipant(alarm: Participants): AlarmParticipant | undefined {
  const { type, backupGroup, backupContacts, recipient } = alarm;
  return getAlarmParticipants(type, backupGroup, backupContacts, recipient).find(({ id }) => id === session.userId());
}
