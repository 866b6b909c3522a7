import { logError } from '../../core/LogUtils.ts';
import type { Alarm } from '../records/alarm.ts';
import { getBuddyInterval } from '../rings/distances.ts';
import { previousAndNext } from '../rings/occurrences.ts';
import { getOpenOccurrenceAfter, ringsAround } from '../rings/rings.ts';
import { session } from '../session.ts';
import {
  findResponsibleUser,
  getAlarmAcknowledgementsForOccurrenceForAlarm,
  getAlarmAcknowledgementStatusForOccurrenceForAlarm,
  type Acknowledgements,
} from './acknowledgements.ts';

/** All that decides the current occurrence but the answers, which are looked at each time. */
function createCacheKey(alarm: Alarm): string {
  const { id, date, endDate, repeatType, repeat, type, recipientAlarmInterval } = alarm;
  const timezone = alarm.creatorTimezone || session.timezone();
  return [id, date, endDate, repeatType, repeat, timezone, type, recipientAlarmInterval, session.userId()].join(' ');
}

/** A group alarm stays on an occurrence for a while, so that all can see who comes. */
function isHeld(alarm: Alarm, occurrence: number, nextDate: number | undefined, now: number): boolean {
  const longest = session.settings().alarmPreviousOccurrenceThreshold;
  const hold = nextDate === undefined ? longest : Math.min(longest, (nextDate - occurrence) / 2);
  return alarm.type === 'Group' && now - occurrence < hold;
}

/**
 * The occurrence that matters now: the latest one until it is answered, then the next. That of a buddy alarm begins
 * when the buddy rings.
 */
export function getCurrentDateForAlarm(alarm: Alarm, acknowledgements: Acknowledgements): number | undefined {
  const now = session.now();
  const buddyInterval = getBuddyInterval(alarm);
  const hasBegun = (occurrence: number) => occurrence - buddyInterval <= now;
  const isAnswered = (occurrence: number) =>
    getAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, occurrence, acknowledgements) !== undefined;

  const cache = session.settings().alarmDatesMap;
  const cacheKey = createCacheKey(alarm);
  const { currentDate: known, nextDate: knownNext } = cache.get(cacheKey) ?? {};
  const isKnown = known !== undefined && (knownNext === undefined || !hasBegun(knownNext));
  if (isKnown && (!hasBegun(known) || !isAnswered(known))) {
    return known;
  }

  const { prevDate, nextDate } = previousAndNext(alarm, now + buddyInterval);
  const isOver =
    prevDate === undefined ||
    (nextDate !== undefined && isAnswered(prevDate) && !isHeld(alarm, prevDate, nextDate, now));
  const currentDate = isOver ? nextDate : prevDate;
  cache.set(cacheKey, { currentDate, nextDate });
  return currentDate;
}

/** Forgets what was worked out for an alarm. */
export function removeAlarmIdFromAlarmDatesMap(alarmId: string): void {
  const cache = session.settings().alarmDatesMap;
  for (const key of cache.keys()) {
    if (key.startsWith(`${alarmId} `)) {
      cache.delete(key);
    }
  }
}

/** Whether the responsible user gave any answer to the current occurrence, also one that was taken back. */
export function isCurrentAlarmOccurrenceAcknowledged(alarm: Alarm, acknowledgements: Acknowledgements): boolean {
  const responsibleId = findResponsibleUser(alarm);
  if (responsibleId === null) {
    logError(`Unknown alarm type while finding the acknowledgement status of an alarm ${alarm.type}`);
    return false;
  }
  const occurrence = getCurrentDateForAlarm(alarm, acknowledgements);
  if (occurrence === undefined || responsibleId === undefined) {
    return false;
  }
  const answers = getAlarmAcknowledgementsForOccurrenceForAlarm(alarm, occurrence, acknowledgements);
  return (answers[responsibleId] ?? []).length > 0;
}

/**
 * The next occurrence for which the alarm rings, in its creator's time, also when the creator wants no reminder.
 * When a person's phone rings for it is told by `ringToSet`.
 */
export function getNextRingDateForAlarm(alarm: Alarm, acknowledgements: Acknowledgements): number | undefined {
  const findCountingAnswer = (occurrence: number) =>
    getAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, occurrence, acknowledgements);
  return getOpenOccurrenceAfter(alarm, findCountingAnswer, session.now());
}

function isUnanswered(alarm: Alarm, occurrence: number | undefined, acknowledgements: Acknowledgements): boolean {
  return (
    occurrence !== undefined && !getAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, occurrence, acknowledgements)
  );
}

/** An own alarm is on and its latest occurrence has passed without an answer that counts. */
export function hasAlarmExpired(alarm: Alarm, acknowledgements: Acknowledgements): boolean {
  return alarm.status && isUnanswered(alarm, previousAndNext(alarm, session.now()).prevDate, acknowledgements);
}

/** The same for somebody else's alarm, from the signed-in user's own ring on. */
export function hasParticipantAlarmExpired(alarm: Alarm, acknowledgements: Acknowledgements): boolean {
  const { last } = ringsAround(alarm, session.userId(), session.now());
  return alarm.status && isUnanswered(alarm, last?.occurrence, acknowledgements);
}
