import {
  ACCEPT_ALARM,
  AlarmCreationModes,
  MSEC_IN_DAY,
  MSEC_IN_MINUTE,
  RepeatTypes,
  TIMEZONE_SETTINGS,
} from '../../core/constants/alarm.ts';
import { phone } from '../../core/phone.ts';
import { findLatestAcknowledgement, type Acknowledgements } from '../alarm/acknowledgements.ts';
import { findCountingAnswerIn } from '../alarm/currentOccurrence.ts';
import { changeParticipants } from '../alarm/participants.ts';
import { createAlarmObject } from '../alarm/storedForm.ts';
import { alarmFieldPath, alarmPath } from '../paths.ts';
import type { Alarm } from '../records/alarm.ts';
import type { AlarmAcknowledgements } from '../records/alarmActions.ts';
import type { Stay } from '../records/pendingAction.ts';
import { getBuddyInterval } from '../rings/distances.ts';
import { getOccurrenceAfter, previousAndNext } from '../rings/occurrences.ts';
import { isSettled } from '../rings/rings.ts';
import { session } from '../session.ts';
import { getDateFromFormattedDateString, getFormattedDateAsStringInTimezone } from '../time/texts.ts';
import { getTimezoneOffsetForTimezone, getUsableTimezone } from '../time/timezones.ts';
import { getOffset, keepClockTime } from '../time/zones.ts';
import { createUpdateForRemovingAnswers, findAnswersAhead, type AnswerPlace } from './alarmStatus.ts';
import { withdrawAnswer } from './answers.ts';
import type { AlarmUpdates } from './databaseUpdate.ts';
import { createDifference } from './difference.ts';
import { createFollowerAlerts } from './followers.ts';
import { createIndexUpdates } from './participantPlaces.ts';

/** An own alarm before and after its creator's phone came to another time zone. */
export type Move = { before: Alarm; after: Alarm };

/** It rings at other moments than before; else only its zone has another name. */
export function isOtherTime({ before, after }: Move): boolean {
  const now = session.now();
  return getOccurrenceAfter(before, now) !== getOccurrenceAfter(after, now);
}

/** Where an alarm starts that shows this clock time in another zone. */
function findDate(alarm: Alarm, dateString: string, timezone: string): number | undefined {
  const date = getDateFromFormattedDateString(dateString, timezone);
  if (date === undefined || date > session.now() || getFormattedDateAsStringInTimezone(date, timezone) === dateString) {
    return date;
  }
  // On that day the clocks there left this time out. Started then, the alarm would ring an hour late for ever.
  const next = getOccurrenceAfter(alarm, alarm.date);
  return next === undefined ? date : keepClockTime(next, getUsableTimezone(alarm.creatorTimezone), timezone);
}

/** When an alarm rings whose clock times are those of another zone; nothing if it does not say what its own one is. */
export function moveTimes(alarm: Alarm, timezone: string) {
  const { dateString, creatorTimezone, firstAlarmDate, endDate } = alarm;
  const date = dateString ? findDate(alarm, dateString, timezone) : undefined;
  if (date === undefined) {
    return undefined;
  }
  const carry = (time: number) => keepClockTime(time, getUsableTimezone(creatorTimezone), timezone);
  return {
    date,
    firstAlarmDate: firstAlarmDate ? carry(firstAlarmDate) : date,
    endDate: endDate ? carry(endDate) : session.settings().defaultAlarmEndDate,
    creatorTimezone: timezone,
    creatorTimezoneOffset: getTimezoneOffsetForTimezone(timezone),
  };
}

/**
 * The own alarm after its creator's phone came to `timezone` at `time`; nothing if it stays as it is. The zone's name
 * decides: two zones with one offset today may have different ones when the alarm rings.
 */
export function moveAlarmToTimezone(alarm: Alarm, timezone: string, time = session.now()): Move | undefined {
  const staysInZone = alarm.timezoneSetting === TIMEZONE_SETTINGS.EXPLICIT || alarm.creatorTimezone === timezone;
  const times = staysInZone ? undefined : moveTimes(alarm, timezone);
  if (!times) {
    return undefined;
  }
  // "In 20 minutes" is no clock time. And an alarm that rings once would never do so if the journey leaves its time out.
  const isReminder = alarm.creationMode === AlarmCreationModes.QUICK_ALARM;
  const keepsMoment = !alarm.repeatType && (isReminder || (times.date <= time && alarm.date > time));
  const there: Alarm = { ...alarm, ...times, ...(keepsMoment && { date: alarm.date, firstAlarmDate: alarm.date }) };
  const isMoved = isOtherTime({ before: alarm, after: there });
  const after = changeParticipants(there, (participant) =>
    isMoved && participant.responseStatus === ACCEPT_ALARM && participant.state !== 'inactive'
      ? withdrawAnswer(participant)
      : participant,
  );
  return { before: alarm, after };
}

/** "Every eight hours" says how long to pause: its clock times only name the rings. */
const ringsByPause = ({ repeatType }: Alarm): boolean => repeatType === RepeatTypes.EVERY_M_HOURS_AND_N_MINUTES;

/**
 * The journey leaves out the next ring: a daily medicine would pause for almost two days, one of every eight hours for
 * fifteen. Such an alarm comes along after that ring, unless the one after it is near: nobody is woken at 2:00 who has come
 * over the date line. An iPhone rings daily ones by the clock that it shows, and may have done so already.
 */
export function isTooEarly(move: Move, answers: Acknowledgements, time: number): boolean {
  const { before, after } = move;
  const next = getOccurrenceAfter(before, time);
  if (next === undefined) {
    return false;
  }
  const following = getOccurrenceAfter({ ...before, endDate: 0 }, next) ?? next;
  const isToRing = phone.os === 'android' && before.status && !isSettled(findCountingAnswerIn(before, answers), next);
  // Else it would wait for the following one, too: what rings every few hours by day would go on all night.
  const comesAlong = (getOccurrenceAfter({ ...after, endDate: 0 }, next) ?? next) <= following;
  const mayBeLeftOut = ringsByPause(before) || (isToRing && comesAlong && findOccurrenceThere(next, move) <= time);
  return mayBeLeftOut && (getOccurrenceAfter(after, time) ?? Infinity) - next > (following - next) / 2;
}

const findFollowing = (alarm: Alarm, occurrence: number): number => getOccurrenceAfter(alarm, occurrence) ?? Infinity;

/** Where a journey has an alarm begin later than it did, the one that would come before. */
const findPrevious = (alarm: Alarm, occurrence: number): number =>
  previousAndNext(alarm, occurrence - MSEC_IN_MINUTE).prevDate ?? 2 * occurrence - findFollowing(alarm, occurrence);

/** Between this occurrence and the nearest other one. */
const findPause = (alarm: Alarm, occurrence: number): number =>
  Math.min(occurrence - findPrevious(alarm, occurrence), findFollowing(alarm, occurrence) - occurrence);

/**
 * What was said of an occurrence was said of its clock time: the same one, where the alarm is now. Only an edit takes a
 * pinned alarm to another zone, and that is another occurrence.
 */
export function findOccurrenceThere(occurrence: number, { before, after }: Move): number {
  const [from, to] = [before.creatorTimezone, after.creatorTimezone];
  const hasKeptItsMoment = !after.repeatType && after.date === occurrence;
  if (!from || !to || from === to || after.timezoneSetting === TIMEZONE_SETTINGS.EXPLICIT || hasKeptItsMoment) {
    return occurrence;
  }
  if (ringsByPause(after)) {
    const { prevDate, nextDate } = previousAndNext(after, occurrence);
    if (nextDate === undefined) {
      return prevDate ?? occurrence;
    }
    const last = prevDate ?? findPrevious(after, nextDate);
    return nextDate - occurrence < occurrence - last ? nextDate : last;
  }
  return keepClockTime(occurrence, getUsableTimezone(from), getUsableTimezone(to));
}

/**
 * The same for a ring that has come, and whose times were reckoned in that zone, perhaps before a journey. A clock time that
 * comes back more than half a pause from now is another ring.
 */
export function findOccurrenceNow(alarm: Alarm, occurrence: number, timezone: string | undefined): number {
  if (!timezone) {
    return occurrence;
  }
  const there = findOccurrenceThere(occurrence, { before: { ...alarm, creatorTimezone: timezone }, after: alarm });
  return there - session.now() > findPause(alarm, there) / 2 ? findPrevious(alarm, there) : there;
}

/** The same where the phone names only the time: by it the alarm may have rung in a zone that its creator has left since. */
export function findRungOccurrence(alarm: Alarm, occurrence: number, stays: Stay[]): number {
  const isOwnTime = (time: number): boolean => getOccurrenceAfter(alarm, time - 1) === time;
  const places = alarm.creator === session.userId() ? stays.toReversed() : [session.ringUnderWay(alarm.id)];
  const times = places.map((place) => findOccurrenceNow(alarm, occurrence, place?.timezone));
  return [occurrence, ...times].find(isOwnTime) ?? occurrence;
}

/** No clock time comes back for longer than this, wherever the journey leads. */
const LONGEST_REPEAT = 2 * MSEC_IN_DAY;

/** Where the phone has been until `time`, when it came here from the zones that the moved alarms had. */
export function addStays(stays: Stay[], moves: Move[], time: number): Stay[] {
  const left = new Set(moves.flatMap(({ before: { creatorTimezone } }) => creatorTimezone ?? []));
  return [
    ...stays.filter(({ until }) => until > time - LONGEST_REPEAT),
    ...[...left].map((timezone) => ({ timezone, until: time })),
  ];
}

/**
 * After a journey westwards the clock time of a ring that has passed may be ahead once more, and the answers to the one
 * settle the other. Not those given more than half a pause before it, or a medicine of every eight hours would be due
 * after fourteen. `stays`: on a journey with several each of them may bring the ring back.
 */
export function findAnswersLeftBehind(
  { before, after }: Move,
  answers: AlarmAcknowledgements | undefined,
  stays: Stay[],
  time: number,
): AnswerPlace[] {
  const zones = [...stays, { timezone: before.creatorTimezone ?? session.timezone(), until: time }];
  return findAnswersAhead(after, answers, time).filter(({ occurrenceKey, uid }) => {
    const getMoment = (timezone?: string) => getDateFromFormattedDateString(occurrenceKey, timezone) ?? Infinity;
    const answeredAt = findLatestAcknowledgement(answers?.[occurrenceKey]?.[uid])?.timestamp ?? 0;
    const passed = zones
      .filter(({ timezone, until }) => until >= answeredAt && getMoment(timezone) - getBuddyInterval(after) <= until)
      .map(({ timezone }) => getMoment(timezone));
    const there = getMoment(after.creatorTimezone);
    // What was said in advance counts from its ring on: whoever skips tomorrow's is not woken an hour after it.
    return there - Math.max(answeredAt, Math.min(...passed)) > findPause(after, there) / 2;
  });
}

export function createFirebaseObjectForNewTimezone(
  { before, after }: Move,
  leftBehind: AnswerPlace[] = [],
): AlarmUpdates {
  const index = createIndexUpdates(after);
  return {
    own: {
      ...createDifference(alarmPath(after.id), createAlarmObject(before), createAlarmObject(after)),
      [alarmFieldPath(after.id, 'lastUpdatedAt')]: session.sharedNow(),
      ...index.own,
      ...createUpdateForRemovingAnswers(after, leftBehind),
    },
    others: [
      ...index.others,
      ...(isOtherTime({ before, after }) && !after.link?.relativeTimezone
        ? createFollowerAlerts('subscribedAlarmEdited', after)
        : []),
    ],
  };
}

function hasMoreSummerTime({ before, after }: Move): boolean {
  const next = getOccurrenceAfter(before, session.now()) ?? session.now();
  return (
    getOffset(next, getUsableTimezone(after.creatorTimezone)) >
    getOffset(next, getUsableTimezone(before.creatorTimezone))
  );
}

/** What others are told: of the alarms that ring at other times, and whether only summer time makes the difference. */
export function describeMoves(moves: Move[]): { movedAlarmIds: string[]; isDstChange: boolean; dstStart: boolean } {
  const moved = moves.filter((move) => move.after.status && isOtherTime(move));
  return {
    movedAlarmIds: moved.map(({ after }) => after.id),
    isDstChange: moved.every(({ before, after }) => before.date === after.date),
    dstStart: moved.some(hasMoreSummerTime),
  };
}
