import { MSEC_IN_DAY } from '../../core/constants/alarm.ts';
import type { WallTime } from './zones.ts';

// Days are counted from 1 January 1970, months from January of the year 0. Neither has a time zone.

export function getDay(wallTime: WallTime): number {
  return Math.floor(wallTime / MSEC_IN_DAY);
}

export function getTimeOfDay(wallTime: WallTime): number {
  return wallTime - getDay(wallTime) * MSEC_IN_DAY;
}

/** Sunday is 0. */
export function getWeekday(day: number): number {
  return (((day + 4) % 7) + 7) % 7;
}

export function getMonth(day: number): number {
  const date = new Date(day * MSEC_IN_DAY);
  return date.getUTCFullYear() * 12 + date.getUTCMonth();
}

export function getDayOfMonth(day: number): number {
  return new Date(day * MSEC_IN_DAY).getUTCDate();
}

export function getFirstDayOfMonth(month: number): number {
  return Date.UTC(Math.floor(month / 12), month % 12) / MSEC_IN_DAY;
}

export function getLastDayOfMonth(month: number): number {
  return getFirstDayOfMonth(month + 1) - 1;
}

/** The last day with that weekday up to and including `day`. */
export function getLastWeekdayUpTo(day: number, weekday: number): number {
  return day - ((getWeekday(day) - weekday + 7) % 7);
}
