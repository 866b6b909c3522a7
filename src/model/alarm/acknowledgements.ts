import { MSEC_IN_DAY, MSEC_IN_MINUTE } from '../../core/constants/alarm.ts';
import { logError } from '../../core/LogUtils.ts';
import type { Alarm } from '../records/alarm.ts';
import type { AlarmAcknowledgement, AlarmActions } from '../records/alarmActions.ts';
import { getBuddyInterval } from '../rings/distances.ts';
import { session } from '../session.ts';
import { toPhoneTime } from '../time/sharedTime.ts';
import { getOccurrenceTimeString, hasNameOfEarlierOccurrence } from './occurrenceKey.ts';

/** The answers to all alarms, as the store holds them. */
export type Acknowledgements = AlarmActions['alarmAcknowledgements'];

const NONE: Record<string, AlarmAcknowledgement[]> = {};

/**
 * Whether it was said of a ring that a wrong clock had brought early, and that is still to come. Others count on it unless
 * days lie between: that clock may stay as it is.
 */
function isOfEarlyRing(
  { type }: Alarm,
  begin: number,
  userId: string,
  { timestamp, rescheduleAlarm }: AlarmAcknowledgement,
): boolean {
  const answeredAt = toPhoneTime(timestamp);
  const now = session.now();
  if (type !== 'Group' && rescheduleAlarm === false) {
    return userId === session.userId() ? begin > now || answeredAt < begin : answeredAt < begin - MSEC_IN_DAY;
  }
  // Stamped in the future: the clock was put right since, and there was no line yet.
  const earliest = Math.min(timestamp, answeredAt);
  return begin > now && earliest >= begin && earliest > now + MSEC_IN_MINUTE;
}

/** Every user's answers to one occurrence, by user id. */
export function getAlarmAcknowledgementsForOccurrenceForAlarm(
  alarm: Alarm,
  occurrence: number,
  acknowledgements: Acknowledgements,
): Record<string, AlarmAcknowledgement[]> {
  const key = getOccurrenceTimeString(occurrence, alarm.creatorTimezoneOffset, alarm.creatorTimezone);
  const answers = acknowledgements[alarm.id]?.[key] ?? NONE;
  if (answers === NONE) {
    return answers;
  }
  const begin = occurrence - getBuddyInterval(alarm);
  // What was answered before this one began was said of the earlier one, and must not silence it.
  const isNamedTwice = hasNameOfEarlierOccurrence(occurrence, alarm.creatorTimezone);
  const counts = (userId: string, answer: AlarmAcknowledgement): boolean =>
    !(isNamedTwice && toPhoneTime(answer.timestamp) < begin) && !isOfEarlyRing(alarm, begin, userId, answer);
  const isWhole = Object.entries(answers).every(([userId, given]) => given.every((answer) => counts(userId, answer)));
  return isWhole
    ? answers
    : Object.fromEntries(
        Object.entries(answers).map(([userId, given]) => [userId, given.filter((answer) => counts(userId, answer))]),
      );
}

/** Of two answers given at the same time the one added later counts. */
export function findLatestAcknowledgement(answers: AlarmAcknowledgement[] = []): AlarmAcknowledgement | undefined {
  return answers.reduce<AlarmAcknowledgement | undefined>(
    (latest, answer) => (latest && latest.timestamp > answer.timestamp ? latest : answer),
    undefined,
  );
}

/** A user's last word on an occurrence. An answer taken back counts as none: it hides nobody else's. */
export function findStandingAnswer(
  { type }: Alarm,
  answers?: AlarmAcknowledgement[],
): AlarmAcknowledgement | undefined {
  const latest = findLatestAcknowledgement(answers);
  const counts = type === 'Group' || latest?.response === 'Done' || latest?.response === 'Skip';
  return counts ? latest : undefined;
}

export function getUserAlarmAcknowledgementStatusForOccurrenceForAlarm(
  alarm: Alarm,
  occurrence: number,
  userId: string,
  acknowledgements: Acknowledgements,
): AlarmAcknowledgement | undefined {
  const answers = getAlarmAcknowledgementsForOccurrenceForAlarm(alarm, occurrence, acknowledgements);
  return findLatestAcknowledgement(answers[userId]);
}

/**
 * The user whose answer decides an occurrence: the creator of a personal alarm, the buddy of a buddy alarm, and for a
 * group alarm whoever is signed in. `null` means an alarm of an unknown type.
 */
export function findResponsibleUser(alarm: Alarm): string | undefined | null {
  switch (alarm.type) {
    case 'Personal':
      return alarm.creator;
    case 'Group':
      return session.userId();
    case 'Recipient':
      return alarm.recipient?.id;
    default:
      return null;
  }
}

/** The answer that decides an occurrence for the signed-in user, if there is one. */
export function getAlarmAcknowledgementStatusForOccurrenceForAlarm(
  alarm: Alarm,
  occurrence: number,
  acknowledgements: Acknowledgements,
): AlarmAcknowledgement | undefined {
  const userId = session.userId();
  if (!userId) {
    logError('GlobalConfig.uid not initialized while finding the acknowledgement status of an alarm');
    return undefined;
  }
  const responsibleId = findResponsibleUser(alarm);
  if (responsibleId === null) {
    logError(`Unknown alarm type while finding the acknowledgement status of an alarm ${alarm.type}`);
    return undefined;
  }
  const answers = getAlarmAcknowledgementsForOccurrenceForAlarm(alarm, occurrence, acknowledgements);
  return findStandingAnswer(alarm, answers[responsibleId ?? userId]) ?? findStandingAnswer(alarm, answers[userId]);
}
