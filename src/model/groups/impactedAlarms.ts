import { ALARM_RESPONSE_PENDING, ParticipantStates } from '../../core/constants/alarm.ts';
import { getPeople } from '../alarm/participants.ts';
import type { Alarm, AlarmParticipant } from '../records/alarm.ts';
import { numberMembers } from '../writes/answers.ts';
import { isActive } from './memberOrder.ts';

/** The user's own alarms for a group that still ring: what changes about the group changes them. */
export function findImpactedAlarms(ownAlarms: readonly Alarm[], groupId: string, now: number): Alarm[] {
  return ownAlarms.filter(
    ({ status, date, repeatType, backupGroup }) =>
      status && (date > now || repeatType !== '') && backupGroup?.id === groupId,
  );
}

export const alerts = (alarm: Alarm, memberId: string): boolean =>
  getPeople(alarm).some((member) => member.id === memberId && isActive(member));

export const listNames = (alarms: readonly Alarm[]): string => alarms.map(({ name }) => name).join('\n');

/** The alarm with the members behind all whom it alerts already. They have not answered it yet. */
export function takeIn(
  alarm: Alarm,
  members: readonly Pick<AlarmParticipant, 'id' | 'name' | 'mobileNumber'>[],
): Alarm {
  const { backupGroup } = alarm;
  if (!backupGroup) {
    return alarm;
  }
  const ids = members.map(({ id }) => id);
  const others = backupGroup.members.filter(({ id }) => !ids.includes(id));
  const taken = members.map(({ id, name, mobileNumber }, index): AlarmParticipant => ({
    ...backupGroup.members.find((member) => member.id === id),
    ...{ id, name, mobileNumber },
    ...{ state: ParticipantStates.ACTIVE, responseStatus: ALARM_RESPONSE_PENDING },
    order: backupGroup.members.length + index + 1,
  }));
  return { ...alarm, backupGroup: { ...backupGroup, members: numberMembers([...others, ...taken]) } };
}
