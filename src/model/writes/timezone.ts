import { ACCEPT_ALARM, ALARM_RESPONSE_PENDING, TIMEZONE_SETTINGS } from '../../core/constants/alarm.ts';
import { createAlarmObject } from '../alarm/storedForm.ts';
import { alarmFieldPath, alarmPath } from '../paths.ts';
import type { Alarm } from '../records/alarm.ts';
import { getOccurrenceAfter } from '../rings/occurrences.ts';
import { session } from '../session.ts';
import { getDateFromFormattedDateString, getFormattedDateAsStringInTimezone } from '../time/texts.ts';
import { getTimezoneOffsetForTimezone, getUsableTimezone } from '../time/timezones.ts';
import { getOffset, keepClockTime } from '../time/zones.ts';
import { changeParticipants } from './answers.ts';
import type { AlarmUpdates } from './databaseUpdate.ts';
import { createDifference } from './difference.ts';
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
 * The own alarm after its creator's phone came to `timezone`; nothing if it stays as it is. The zone's name decides: two
 * zones with one offset today may have different ones when the alarm rings.
 */
export function moveAlarmToTimezone(alarm: Alarm, timezone: string): Move | undefined {
  const staysInZone = alarm.timezoneSetting === TIMEZONE_SETTINGS.EXPLICIT || alarm.creatorTimezone === timezone;
  const times = staysInZone ? undefined : moveTimes(alarm, timezone);
  if (!times) {
    return undefined;
  }
  const there: Alarm = { ...alarm, ...times };
  const isMoved = isOtherTime({ before: alarm, after: there });
  const after = changeParticipants(there, (participant) =>
    isMoved && participant.responseStatus === ACCEPT_ALARM && participant.state !== 'inactive'
      ? { ...participant, responseStatus: ALARM_RESPONSE_PENDING }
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
  return from && to && after.timezoneSetting !== TIMEZONE_SETTINGS.EXPLICIT
    ? keepClockTime(occurrence, getUsableTimezone(from), getUsableTimezone(to))
    : occurrence;
}

export function createFirebaseObjectForNewTimezone({ before, after }: Move): AlarmUpdates {
  const index = createIndexUpdates(after);
  return {
    own: {
      ...createDifference(alarmPath(after.id), createAlarmObject(before), createAlarmObject(after)),
      [alarmFieldPath(after.id, 'lastUpdatedAt')]: session.now(),
      ...index.own,
    },
    others: index.others,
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
