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

/** Those whom the alarm alerts. It may leave out members of its group, who then do not even see it. */
export function getActivePeople(alarm: Participants): AlarmParticipant[] {
  return getPeople(alarm).filter(({ state }) => state !== 'inactive');
}

/** The signed-in user's own entry among the alarm's participants. */
export function findOwnParticipant(alarm: Participants): AlarmParticipant | undefined {
  return getPeople(alarm).find(({ id }) => id === session.userId());
}

export function changeParticipants(alarm: Alarm, change: (participant: AlarmParticipant) => AlarmParticipant): Alarm {
  const { backupGroup, backupContacts, recipient } = alarm;
  return {
    ...alarm,
    backupGroup: backupGroup && { ...backupGroup, members: backupGroup.members.map(change) },
    backupContacts: backupContacts.map(change),
    recipient: recipient && change(recipient),
  };
}

/** The alarm as it was before these people took part. */
export function withoutPeople<Item extends Participants>(alarm: Item, ids: readonly string[]): Item {
  const isOther = ({ id }: AlarmParticipant) => !ids.includes(id);
  const { backupGroup, backupContacts, recipient } = alarm;
  return {
    ...alarm,
    backupGroup: backupGroup && { ...backupGroup, members: backupGroup.members.filter(isOther) },
    backupContacts: backupContacts.filter(isOther),
    recipient: recipient && isOther(recipient) ? recipient : null,
  };
}
