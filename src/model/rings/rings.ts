import { AlarmCreationModes, AlarmTypes, NO_REMINDER_RECIPIENT_INTERVAL_KEY } from '../../core/constants/alarm.ts';
import type { Alarm, AlarmParticipant } from '../records/alarm.ts';
import { session } from '../session.ts';
import { toPhoneTime } from '../time/sharedTime.ts';
import { getParticipantDistance } from './distances.ts';
import { getOccurrenceAfter, previousAndNext, type RepeatingAlarm } from './occurrences.ts';

/*
 * Who rings when. An alarm occurs at its creator's times, and everybody else keeps a fixed distance from them. Every
 * caller asks here, so that no two of them disagree.
 */

export type AlarmWithPeople = RepeatingAlarm &
  Pick<Alarm, 'creator'> &
  Partial<Pick<Alarm, 'backupGroup' | 'backupContacts' | 'creationMode'>>;

/** A person's ring, and the occurrence that it belongs to. */
export type Ring = { date: number; occurrence: number };

function findParticipant(alarm: AlarmWithPeople, userId: string | undefined): AlarmParticipant | undefined {
  const participants = alarm.backupGroup?.members ?? alarm.backupContacts ?? [];
  return participants.find(({ id }) => id === userId);
}

/** How long after the creator's time a person rings; a buddy rings before it. */
export function getRingDistance(alarm: AlarmWithPeople, userId: string | undefined): number {
  if (userId === alarm.creator) {
    return 0;
  }
  return getParticipantDistance(alarm, findParticipant(alarm, userId)?.order ?? 0);
}

/** When the signed-in user rings, or rang, for an occurrence. `planned`: as it was told, or follows from the alarm. */
export function getOwnRingDate(
  alarm: AlarmWithPeople & Pick<Alarm, 'id'>,
  occurrence: number,
  planned = occurrence + getRingDistance(alarm, session.userId()),
): number {
  const underWay = session.ringUnderWay(alarm.id);
  return underWay?.occurrence === occurrence ? underWay.date : planned;
}

function createRing(occurrence: number | undefined, distance: number): Ring | undefined {
  return occurrence === undefined ? undefined : { date: occurrence + distance, occurrence };
}

/** A person's last and next ring around a time. */
export function ringsAround(
  alarm: AlarmWithPeople,
  userId: string | undefined,
  time: number,
): { last?: Ring; next?: Ring } {
  const distance = getRingDistance(alarm, userId);
  const { prevDate, nextDate } = previousAndNext(alarm, time - distance);
  return { last: createRing(prevDate, distance), next: createRing(nextDate, distance) };
}

/** The answer that counts for an occurrence, if there is one. */
export type FindCountingAnswer = (occurrence: number) => { rescheduleAlarm?: boolean; timestamp?: number } | undefined;

/** Nobody needs to be reminded of the occurrence any more. */
export function isSettled(findCountingAnswer: FindCountingAnswer, occurrence: number): boolean {
  const answer = findCountingAnswer(occurrence);
  return answer !== undefined && answer.rescheduleAlarm !== false;
}

/** Of a ring that has come: an answer given in advance may have let it ring all the same. */
export function isRingAnswered(findCountingAnswer: FindCountingAnswer, { date, occurrence }: Ring): boolean {
  const answer = findCountingAnswer(occurrence);
  return answer !== undefined && (answer.rescheduleAlarm !== false || toPhoneTime(answer.timestamp ?? 0) >= date);
}

/** The first occurrence after a time that no answer given in advance has settled. */
export function getOpenOccurrenceAfter(
  alarm: RepeatingAlarm,
  findCountingAnswer: FindCountingAnswer,
  time: number,
): number | undefined {
  let occurrence = getOccurrenceAfter(alarm, time);
  while (occurrence !== undefined && isSettled(findCountingAnswer, occurrence)) {
    occurrence = getOccurrenceAfter(alarm, occurrence);
  }
  return occurrence;
}

/** The creator of a buddy alarm may choose not to be reminded at all. */
export function isNeverReminded(alarm: AlarmWithPeople, userId: string | undefined): boolean {
  const { type, recipientAlarmInterval, creator } = alarm;
  return (
    type === AlarmTypes.RECIPIENT && recipientAlarmInterval === NO_REMINDER_RECIPIENT_INTERVAL_KEY && userId === creator
  );
}

/**
 * The ring that a person's phone should hold. Whether the alarm is enabled and the person takes part in it is for the
 * caller to know. An instant alarm rings when it arrives, and has none.
 */
export function ringToSet(
  alarm: AlarmWithPeople,
  userId: string | undefined,
  findCountingAnswer: FindCountingAnswer,
  time: number,
): Ring | undefined {
  if (alarm.creationMode === AlarmCreationModes.INSTANT_ALARM || isNeverReminded(alarm, userId)) {
    return undefined;
  }
  const distance = getRingDistance(alarm, userId);
  return createRing(getOpenOccurrenceAfter(alarm, findCountingAnswer, time - distance), distance);
}
