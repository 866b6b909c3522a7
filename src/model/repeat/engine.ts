import { MSEC_IN_HOUR, MSEC_IN_MINUTE, RepeatTypes } from '../../core/constants/alarm.ts';
import { getDay } from '../time/calendar.ts';
import { getWallTime, isTimezone } from '../time/zones.ts';
import { createDayRule, type DayRule } from './dayRings.ts';
import { getRepeatOptionsForEveryMHoursAndNMinutesRepetition } from './repeatStrings.ts';
import { findFirstRingDay, findRingDayAfter, findRingDayUpTo, LAST_DAY } from './ringDays.ts';

/** The occurrences on both sides of a time. One at that very time is the previous one. */
export type PrevAndNextDates = { readonly prevDate?: number; readonly nextDate?: number };

const NONE: PrevAndNextDates = {};

/** Far enough for every alarm, and well within what the platform can turn into a date. */
const LATEST_TIME = 8e15;

function isTime(value: unknown): value is number {
  return typeof value === 'number' && Math.abs(value) < LATEST_TIME;
}

function findAroundInSteps(time: number, date: number, interval: number): PrevAndNextDates {
  if (!(interval > 0)) {
    return NONE;
  }
  if (time < date) {
    return { nextDate: date };
  }
  const prevDate = date + Math.floor((time - date) / interval) * Math.min(interval, LATEST_TIME);
  const nextDate = prevDate + interval;
  return { prevDate, nextDate: getDay(nextDate) <= LAST_DAY ? nextDate : undefined };
}

function findAroundInDays(time: number, { ringDays, getRings }: DayRule, timezone: string): PrevAndNextDates {
  let day = findRingDayUpTo(getDay(getWallTime(time, timezone)), ringDays);
  // Today's ring may still come, and so may yesterday's when the clocks skip the hour around midnight.
  while (day !== undefined && getRings(day).first > time) {
    day = findRingDayUpTo(day - 1, ringDays);
  }
  let prevDate: number | undefined;
  if (day !== undefined) {
    const { first, last, interval } = getRings(day);
    if (time < last) {
      return findAroundInSteps(time, first, interval);
    }
    prevDate = last;
  }
  const nextDay = day === undefined ? findFirstRingDay(ringDays) : findRingDayAfter(day, ringDays);
  return { prevDate, nextDate: nextDay === undefined ? undefined : getRings(nextDay).first };
}

function findAround(
  time: number,
  date: number,
  repeatType: string,
  repeat: string,
  timezone: string,
): PrevAndNextDates {
  if (repeatType === RepeatTypes.EVERY_M_HOURS_AND_N_MINUTES) {
    const { hours, minutes } = getRepeatOptionsForEveryMHoursAndNMinutesRepetition(repeat);
    return findAroundInSteps(time, date, hours * MSEC_IN_HOUR + minutes * MSEC_IN_MINUTE);
  }
  const rule = createDayRule(date, repeatType, repeat, timezone);
  return rule ? findAroundInDays(time, rule, timezone) : NONE;
}

/**
 * The engine without its memory. `referenceMinute` counts minutes since the epoch. Whatever cannot be used, be it a
 * date, a rule or a zone, has no occurrence.
 */
export function getPrevAndNextDatesForAnAlarmWrtDateCore(
  referenceMinute: number,
  date: number,
  endDate: number,
  repeatType: string,
  repeat: string,
  timezone: string,
): PrevAndNextDates {
  const time = referenceMinute * MSEC_IN_MINUTE;
  if (!isTime(time) || !isTime(date)) {
    return NONE;
  }
  if (repeatType === '') {
    return time >= date ? { prevDate: date } : { nextDate: date };
  }
  if (typeof repeatType !== 'string' || typeof repeat !== 'string' || !isTimezone(timezone)) {
    return NONE;
  }
  if (!endDate) {
    return findAround(time, date, repeatType, repeat, timezone);
  }
  if (!isTime(endDate)) {
    return NONE;
  }
  const { prevDate, nextDate } = findAround(Math.min(time, endDate), date, repeatType, repeat, timezone);
  return { prevDate, nextDate: nextDate !== undefined && nextDate <= endDate ? nextDate : undefined };
}

/** For a walk through many occurrences: what lists ask again would have to make room for it. */
export const findPrevAndNextDatesOnce: typeof findPrevAndNextDates = (reference, ...rule) =>
  getPrevAndNextDatesForAnAlarmWrtDateCore(Math.floor(reference / MSEC_IN_MINUTE), ...rule);

const answers = new Map<string, PrevAndNextDates>();
const MOST_ANSWERS = 5000;

/** Lists and calendars ask the same again with every drawing, so answers are kept. */
export function findPrevAndNextDates(
  reference: number,
  date: number,
  endDate: number,
  repeatType: string,
  repeat: string,
  timezone: string,
): PrevAndNextDates {
  const minute = Math.floor(reference / MSEC_IN_MINUTE);
  const key = `${minute} ${date} ${endDate} ${repeatType} ${repeat} ${timezone}`;
  let answer = answers.get(key);
  if (!answer) {
    answer = getPrevAndNextDatesForAnAlarmWrtDateCore(minute, date, endDate, repeatType, repeat, timezone);
    if (answers.size >= MOST_ANSWERS) {
      answers.clear();
    }
    answers.set(key, answer);
  }
  return answer;
}
