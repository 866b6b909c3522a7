import { REJECT_ALARM } from '../../core/constants/alarm.ts';
import type { AlarmParticipant, ParticipantResponse } from '../records/alarm.ts';

/** Whom the alarm doesn't alert. To others, whoever has blocked its creator has declined: nobody is to count on them. */
export const isOut = ({ responseStatus, blocked }: AlarmParticipant): boolean =>
  responseStatus === REJECT_ALARM || blocked === true;

/** A participant's answer to the alarm as a whole, as others see it. */
export const getShownResponse = (participant: AlarmParticipant): ParticipantResponse | undefined =>
  isOut(participant) ? REJECT_ALARM : participant.responseStatus;

/**
 * In which places participants ring, by user id, from 1. Who declines, or has blocked the creator, goes behind all
 * others, in the order of declining; who comes back goes before those who still decline. Members whom the alarm does not
 * alert come last: nobody waits for them. Worked out again it is the same.
 */
export function getPlaces(people: AlarmParticipant[]): Map<string, number> {
  const isSilent = ({ state }: AlarmParticipant) => state === 'inactive';
  const inOrder = [...people].sort((a, b) => (a.order ?? 0) - (b.order ?? 0));
  const alerted = inOrder.filter((one) => !isSilent(one));
  const declined = alerted.filter(isOut).sort((a, b) => (a.seenOn ?? 0) - (b.seenOn ?? 0));
  const ringing = alerted.filter((one) => !isOut(one));
  return new Map([...ringing, ...declined, ...inOrder.filter(isSilent)].map(({ id }, index) => [id, index + 1]));
}
