import { session } from '../session.ts';
import type { Alarm, AlarmGroup, AlarmParticipant, AlarmType } from '../records/alarm.ts';

export type Participants = Pick<Alarm, 'type' | 'backupGroup' | 'backupContacts' | 'recipient'>;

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

export function getPeople({ type, backupGroup, backupContacts, recipient }: Participants): AlarmParticipant[] {
  return getAlarmParticipants(type, backupGroup, backupContacts, recipient);
}

/** The signed-in user's own entry among the alarm's participants. */
export function findOwnParticipant(alarm: Participants): AlarmParticipant | undefined {
  return getPeople(alarm).find(({ id }) => id === session.userId());
}
