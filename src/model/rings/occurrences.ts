import type { Alarm } from '../records/alarm.ts';
import { findPrevAndNextDatesOnce, type PrevAndNextDates } from '../repeat/engine.ts';
import { session } from '../session.ts';
import { getBuddyInterval, type Intervals } from './distances.ts';
import { findNextOccurrence, findOccurrences, type OccurrenceRule } from './occurrenceRule.ts';

export type RepeatingAlarm = Pick<Alarm, 'date' | 'repeatType' | 'repeat'> &
  Partial<Pick<Alarm, 'endDate' | 'creatorTimezone'>> &
  Intervals;

function getOccurrenceRule(alarm: RepeatingAlarm): OccurrenceRule {
  const { date, endDate, repeatType, repeat, creatorTimezone } = alarm;
  return {
    date,
    endDate: endDate ?? 0,
    repeatType,
    repeat,
    timezone: creatorTimezone || session.timezone(),
    buddyInterval: getBuddyInterval(alarm),
  };
}

/**
 * The latest occurrence up to the minute of `time` and the first one after it. Occurrences are the creator's times,
 * whoever asks, computed in the creator's zone.
 */
export function previousAndNext(alarm: RepeatingAlarm, time: number): PrevAndNextDates {
  return findOccurrences(getOccurrenceRule(alarm), time);
}

export function getOccurrenceAfter(alarm: RepeatingAlarm, time: number): number | undefined {
  return findNextOccurrence(getOccurrenceRule(alarm), time);
}

/** All occurrences from `start` up to, but not including, `end`, earliest first. */
export function getOccurrencesBetween(alarm: RepeatingAlarm, start: number, end: number): number[] {
  const rule = getOccurrenceRule(alarm);
  const occurrences: number[] = [];
  let occurrence = findNextOccurrence(rule, start - 1, findPrevAndNextDatesOnce);
  while (occurrence !== undefined && occurrence < end) {
    occurrences.push(occurrence);
    occurrence = findNextOccurrence(rule, occurrence, findPrevAndNextDatesOnce);
  }
  return occurrences;
}
