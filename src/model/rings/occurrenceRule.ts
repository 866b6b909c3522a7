import { MSEC_IN_MINUTE, RepeatTypes } from '../../core/constants/alarm.ts';
import { subtractDayFromWeeklyRepetitionString } from '../repeat/dayShifts.ts';
import { findPrevAndNextDates, type PrevAndNextDates } from '../repeat/engine.ts';
import { getDay } from '../time/calendar.ts';
import { getWallTime, isTimezone } from '../time/zones.ts';

/** All that decides when an alarm occurs. Plain enough to travel with a ring to the phone's own alarm clock. */
export type OccurrenceRule = {
  date: number;
  /** 0 means no end. */
  endDate: number;
  repeatType: string;
  repeat: string;
  timezone: string;
  /** How long before the creator a buddy rings; 0 on all other alarms. */
  buddyInterval: number;
};

function shift(time: number | undefined, distance: number): number | undefined {
  return time === undefined ? undefined : time + distance;
}

/**
 * Occurrences are the creator's times. A buddy alarm repeats by its buddy's time, and its creator follows; only its
 * list of weekdays is written for the creator's.
 */
export function findOccurrences(rule: OccurrenceRule, time: number, find = findPrevAndNextDates): PrevAndNextDates {
  const { date, endDate, repeatType, repeat, timezone, buddyInterval } = rule;
  if (!buddyInterval) {
    return find(time, date, endDate, repeatType, repeat, timezone);
  }
  const buddyDate = date - buddyInterval;
  const isDayBefore =
    repeatType === RepeatTypes.DAYS_OF_WEEK &&
    isTimezone(timezone) &&
    getDay(getWallTime(buddyDate, timezone)) < getDay(getWallTime(date, timezone));
  const buddyRepeat = isDayBefore ? subtractDayFromWeeklyRepetitionString(repeat) : repeat;
  const buddyTimes = find(time - buddyInterval, buddyDate, endDate, repeatType, buddyRepeat, timezone);
  return { prevDate: shift(buddyTimes.prevDate, buddyInterval), nextDate: shift(buddyTimes.nextDate, buddyInterval) };
}

/** The first occurrence after `time` to the millisecond; the engine itself rounds a time down to its minute. */
export function findNextOccurrence(
  rule: OccurrenceRule,
  time: number,
  find = findPrevAndNextDates,
): number | undefined {
  const { nextDate } = findOccurrences(rule, time, find);
  const isPast = nextDate !== undefined && nextDate <= time;
  return isPast ? findOccurrences(rule, nextDate + MSEC_IN_MINUTE, find).nextDate : nextDate;
}
