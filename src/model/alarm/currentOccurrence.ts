import { logError } from '../../core/LogUtils.ts';
import type { Alarm } from '../records/alarm.ts';
import { getBuddyInterval } from '../rings/distances.ts';
import { previousAndNext } from '../rings/occurrences.ts';
import {
  getOpenOccurrenceAfter,
  getOwnRingDate,
  ringsAround,
  ringToSet,
  type FindCountingAnswer,
  type Ring,
} from '../rings/rings.ts';
import { session } from '../session.ts';
import {
  findResponsibleUser,
  findStandingAnswer,
  getAlarmAcknowledgementsForOccurrenceForAlarm,
  getAlarmAcknowledgementStatusForOccurrenceForAlarm,
  type Acknowledgements,
} from './acknowledgements.ts';

/** A group alarm stays on an occurrence for a while, so that all can see who comes. */
function isHeld(alarm: Alarm, occurrence: number, nextDate: number, now: number): boolean {
  const hold = Math.min(session.settings().alarmPreviousOccurrenceThreshold, (nextDate - occurrence) / 2);
  return alarm.type === 'Group' && now - occurrence < hold;
}

/**
 * The occurrence that matters now: the latest one until it is answered, then the next. That of a buddy alarm begins
 * when the buddy rings.
 */
export function getCurrentDateForAlarm(alarm: Alarm, acknowledgements: Acknowledgements): number | undefined {
  const now = session.now();
  const { prevDate, nextDate } = previousAndNext(alarm, now + getBuddyInterval(alarm));
  if (prevDate === undefined || nextDate === undefined) {
    return prevDate ?? nextDate;
  }
  const answer = getAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, prevDate, acknowledgements);
  return answer && !isHeld(alarm, prevDate, nextDate, now) ? nextDate : prevDate;
}

/** Whether the responsible user has answered the current occurrence. */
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
  return findStandingAnswer(alarm, answers[responsibleId]) !== undefined;
}

export function findCountingAnswerIn(alarm: Alarm, acknowledgements: Acknowledgements): FindCountingAnswer {
  return (occurrence) => {
    const answer = getAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, occurrence, acknowledgements);
    return alarm.type === 'Group' ? answer : answer && { timestamp: answer.timestamp };
  };
}

/**
 * The next occurrence for which the alarm rings, in its creator's time, also when the creator wants no reminder.
 * When the signed-in user's phone rings is told by `getOwnNextRing`.
 */
export function getNextRingDateForAlarm(alarm: Alarm, acknowledgements: Acknowledgements): number | undefined {
  return getOpenOccurrenceAfter(alarm, findCountingAnswerIn(alarm, acknowledgements), session.now());
}

/** One under way comes first, and whoever has rung for an occurrence is not woken for it again. */
function findAhead({ id }: Alarm, findAfter: (time: number) => Ring | undefined): Ring | undefined {
  const now = session.now();
  const underWay = session.ringUnderWay(id);
  if (underWay && underWay.date > now) {
    return underWay;
  }
  const next = findAfter(now);
  return next && next.occurrence === underWay?.occurrence ? findAfter(next.date) : next;
}

/** The ring that the signed-in user's phone should hold for an alarm that rings for the user. */
export function getOwnNextRing(alarm: Alarm, acknowledgements: Acknowledgements): Ring | undefined {
  const findCountingAnswer = findCountingAnswerIn(alarm, acknowledgements);
  return findAhead(alarm, (time) => ringToSet(alarm, session.userId(), findCountingAnswer, time));
}

/** The signed-in user's next ring, answered or not. */
export function getComingRing(alarm: Alarm): Ring | undefined {
  return findAhead(alarm, (time) => ringsAround(alarm, session.userId(), time).next);
}

/** The alarm is on, the signed-in user's ring for the occurrence has come, and no answer to that counts. */
export function hasOccurrenceExpired(alarm: Alarm, occurrence: number, acknowledgements: Acknowledgements): boolean {
  return (
    alarm.status &&
    getOwnRingDate(alarm, occurrence) <= session.now() &&
    !getAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, occurrence, acknowledgements)
  );
}

export function hasAlarmExpired(alarm: Alarm, acknowledgements: Acknowledgements): boolean {
  const occurrence = getCurrentDateForAlarm(alarm, acknowledgements);
  return occurrence !== undefined && hasOccurrenceExpired(alarm, occurrence, acknowledgements);
}
