import {
  ACCEPT_ALARM,
  ALARM_RESPONSE_PENDING,
  AlarmCreationModes,
  TIMEZONE_SETTINGS,
} from '../../core/constants/alarm.ts';
import { createAlarmObject } from '../alarm/storedForm.ts';
import { alarmFieldPath, alarmPath } from '../paths.ts';
import type { Alarm } from '../records/alarm.ts';
import type { AlarmAcknowledgements } from '../records/alarmActions.ts';
import { getBuddyInterval } from '../rings/distances.ts';
import { getOccurrenceAfter } from '../rings/occurrences.ts';
import { session } from '../session.ts';
import { getDateFromFormattedDateString, getFormattedDateAsStringInTimezone } from '../time/texts.ts';
import { getTimezoneOffsetForTimezone, getUsableTimezone } from '../time/timezones.ts';
import { getOffset, keepClockTime } from '../time/zones.ts';
import { createUpdateForRemovingAnswers, findAnswersAhead, type AnswerPlace } from './alarmStatus.ts';
import { changeParticipants } from './answers.ts';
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
      ? { ...participant, responseStatus: ALARM_RESPONSE_PENDING, hadAccepted: true }
      : participant,
  );
  return { before: alarm, after };
}

/**
 * What was said of an occurrence was said of its clock time: the same one, where the alarm is now. Only an edit takes a
 * pinned alarm to another zone, and that is another occurrence.
 */
export function findOccurrenceThere(occurrence: number, { before, after }: Move): number {
  const [from, to] = [before.creatorTimezone, after.creatorTimezone];
  const hasKeptItsMoment = !after.repeatType && after.date === occurrence;
  return from && to && after.timezoneSetting !== TIMEZONE_SETTINGS.EXPLICIT && !hasKeptItsMoment
    ? keepClockTime(occurrence, getUsableTimezone(from), getUsableTimezone(to))
    : occurrence;
}

/** The same for a ring whose times were reckoned in that zone, perhaps before a journey. */
export const findOccurrenceNow = (alarm: Alarm, occurrence: number, timezone: string | undefined): number =>
  timezone
    ? findOccurrenceThere(occurrence, { before: { ...alarm, creatorTimezone: timezone }, after: alarm })
    : occurrence;

/**
 * After a journey westwards the clock time of a ring that has passed may be ahead once more, and the answers to the one
 * settle the other. These must not: it comes after more than half of the usual pause, and a medicine of every eight hours
 * would be due after fourteen.
 */
export function findAnswersLeftBehind(
  { before, after }: Move,
  answers: AlarmAcknowledgements | undefined,
  time: number,
): AnswerPlace[] {
  return findAnswersAhead(after, answers, time).filter(({ occurrenceKey }) => {
    const [here = Infinity, there = 0] = [before, after].map(({ creatorTimezone }) =>
      getDateFromFormattedDateString(occurrenceKey, creatorTimezone),
    );
    const next = here - getBuddyInterval(before) <= time && getOccurrenceAfter(before, here);
    return next && there - here > (next - here) / 2;
  });
}

export function createFirebaseObjectForNewTimezone(
  { before, after }: Move,
  answers?: AlarmAcknowledgements,
  time = session.now(),
): AlarmUpdates {
  const index = createIndexUpdates(after);
  const leftBehind = findAnswersLeftBehind({ before, after }, answers, time);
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
