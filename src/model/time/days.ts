import { GMT_TIMEZONE_NAME, MSEC_IN_DAY, MSEC_IN_HOUR, MSEC_IN_MINUTE } from '../../core/constants/alarm.ts';
import { session } from '../session.ts';
import {
  getDay,
  getDayOfMonth,
  getFirstDayOfMonth,
  getLastDayOfMonth,
  getLastWeekdayUpTo,
  getMonth,
  getTimeOfDay,
  getWeekday,
} from './calendar.ts';
import { formatDate } from './texts.ts';
import { getUsableTimezone } from './timezones.ts';
import { getInstant, getOffset, getWallTime } from './zones.ts';

/* Questions about days and minutes as this phone's clock shows them. */

type Range = { start: number; end: number };

const SUNDAY = 0;

/** The phone's calendar day of an instant, counted from 1 January 1970. */
export function getPhoneDay(instant: number): number {
  return getDay(getWallTime(instant, session.timezone()));
}

export function getStartOfDay(day: number): number {
  return getInstant(day * MSEC_IN_DAY, session.timezone());
}

export function getTodayDate(): number {
  return getStartOfDay(getPhoneDay(session.now()));
}

export function getTomorrowDate(): number {
  return getStartOfDay(getPhoneDay(session.now()) + 1);
}

/** The same time of day so many days ago. */
export function getTimeDaysAgo(days: number): number {
  const timezone = session.timezone();
  return getInstant(getWallTime(session.now(), timezone) - days * MSEC_IN_DAY, timezone);
}

/** The same time on the same day of the month before, or on its last day if it is too short. */
export function getTimeAMonthAgo(): number {
  const timezone = session.timezone();
  const now = getWallTime(session.now(), timezone);
  const lastMonth = getMonth(getDay(now)) - 1;
  const sameDay = getFirstDayOfMonth(lastMonth) + getDayOfMonth(getDay(now)) - 1;
  return getInstant(Math.min(sameDay, getLastDayOfMonth(lastMonth)) * MSEC_IN_DAY + getTimeOfDay(now), timezone);
}

export function isDateToday(instant: number): boolean {
  return getPhoneDay(instant) === getPhoneDay(session.now());
}

export function isDateTomorrow(instant: number): boolean {
  return getPhoneDay(instant) === getPhoneDay(session.now()) + 1;
}

export function isDateBeforeToday(instant: number): boolean {
  return getPhoneDay(instant) < getPhoneDay(session.now());
}

/** From the Sunday before one day to the Sunday after another, both at 0:00. */
function getWeeks(firstDay: number, lastDay: number): Range {
  return {
    start: getStartOfDay(getLastWeekdayUpTo(firstDay, SUNDAY)),
    end: getStartOfDay(getLastWeekdayUpTo(lastDay, SUNDAY) + 7),
  };
}

/** The whole weeks that a month touches. */
export function getCalendarMonthRangeForADate(instant: number): Range {
  const month = getMonth(getPhoneDay(instant));
  return getWeeks(getFirstDayOfMonth(month), getLastDayOfMonth(month));
}

export function getCalendarWeekRangeForADate(instant: number): Range {
  const day = getPhoneDay(instant);
  return getWeeks(day, day);
}

/** Every day of a month as "Thu Jan 01 2026". January is 0. */
export function getDatesForMonth(year: number, month: number): string[] {
  const firstDay = getFirstDayOfMonth(year * 12 + month);
  const length = getLastDayOfMonth(year * 12 + month) - firstDay + 1;
  return Array.from({ length }, (_, index) =>
    formatDate('ddd MMM DD YYYY', (firstDay + index) * MSEC_IN_DAY, GMT_TIMEZONE_NAME),
  );
}

/** The times of a day from "12:00 AM" on. */
export function getTimeStepsForDay(step: number): string[] {
  const length = Math.ceil(MSEC_IN_DAY / step);
  return Array.from({ length }, (_, index) => formatDate('hh:mm A', index * step, GMT_TIMEZONE_NAME));
}

export function shaveSecondsFromDate(instant: number): number {
  return Math.floor(instant / MSEC_IN_MINUTE) * MSEC_IN_MINUTE;
}

/** An instant on a whole minute gives the next one. */
export function roundUpToNextMin(instant: number): number {
  return shaveSecondsFromDate(instant) + MSEC_IN_MINUTE;
}

function getTimeSinceStartOfHour(instant: number): number {
  const wallTime = getWallTime(instant, session.timezone());
  return wallTime - Math.floor(wallTime / MSEC_IN_HOUR) * MSEC_IN_HOUR;
}

export function roundToStartOfHour(instant: number): number {
  return instant - getTimeSinceStartOfHour(instant);
}

export function getMsecsToNextMinute(): number {
  return roundUpToNextMin(session.now()) - session.now();
}

/** With the milliseconds as a fraction. */
export function getSecondsInCurrentTime(): number {
  return (session.now() - shaveSecondsFromDate(session.now())) / 1000;
}

/**
 * Milliseconds since the latest point before now of those that lie `minutes` apart from the start of the hour. At
 * such a point a whole interval has passed; only the start of the hour itself gives 0.
 */
export function getSecondsSincePrevMinsInterval(minutes: number): number {
  const passed = getTimeSinceStartOfHour(session.now());
  return passed === 0 ? 0 : ((passed - 1) % (minutes * MSEC_IN_MINUTE)) + 1;
}

/** Whether the second date falls on another weekday: 1 when it is the later one, -1 when it is the earlier. */
export function differenceInDayForDates(a: number, b: number): -1 | 0 | 1 {
  if (getWeekday(getPhoneDay(a)) === getWeekday(getPhoneDay(b))) {
    return 0;
  }
  return b > a ? 1 : -1;
}

/** Between two neighbouring weekdays, also over the end of the week. */
export function differenceInDays(a: number, b: number): number {
  const difference = a - b;
  if (difference > 1) {
    return -1;
  }
  return difference < -1 ? 1 : difference;
}

/** 1 when this phone's day is one later than the zone's at that instant, -1 when it is one earlier. */
export function differenceInDayFromTimezone(instant: number, timezone: string): number {
  const zoneDay = getDay(getWallTime(instant, getUsableTimezone(timezone)));
  return differenceInDays(getWeekday(getPhoneDay(instant)), getWeekday(zoneDay));
}

/** What to add to this phone's weekday for the one in Greenwich. */
export function differenceInDayFromGmt(instant: number): -1 | 0 | 1 {
  if (getPhoneDay(instant) === getDay(instant)) {
    return 0;
  }
  return getOffset(instant, session.timezone()) < 0 ? 1 : -1;
}
