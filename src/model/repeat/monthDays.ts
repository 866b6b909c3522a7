import { getDayOfMonth, getLastDayOfMonth, getLastWeekdayUpTo, getMonth, getWeekday } from '../time/calendar.ts';
import { getPhoneDay } from '../time/days.ts';

/* Where a date lies in its month, by this phone's calendar. */

/** 1 for the first Monday of a month, up to 5. */
export function computeDayOfWeekInMonthForDate(date: number): number {
  return Math.ceil(getDayOfMonth(getPhoneDay(date)) / 7);
}

/** The day of the month on which the date's month has a weekday for the last time. Sunday is 0. */
export function computeDateForLastDayOfWeekInMonth(date: number, weekday: number): number {
  const lastDay = getLastDayOfMonth(getMonth(getPhoneDay(date)));
  return getDayOfMonth(getLastWeekdayUpTo(lastDay, weekday));
}

export function checkIfDayOfMonthIsLastDayOfWeekInMonth(date: number): boolean {
  const day = getPhoneDay(date);
  return getDayOfMonth(day) === computeDateForLastDayOfWeekInMonth(date, getWeekday(day));
}
