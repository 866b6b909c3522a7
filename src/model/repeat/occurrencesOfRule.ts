import { session } from '../session.ts';
import { findPrevAndNextDates, type PrevAndNextDates } from './engine.ts';

/**
 * The latest occurrence up to the minute of `reference` and the first one after it, of one rule taken by itself: what
 * an alarm's people live by is in `rings/`. An `endDate` of 0 means no end; without a zone the phone's counts.
 */
export function getPrevAndNextDatesForAnAlarmWrtDate(
  reference: number | undefined,
  date: number,
  endDate: number | undefined,
  repeatType: string,
  repeat: string,
  timezone?: string,
): PrevAndNextDates {
  if (!reference) {
    return {};
  }
  return findPrevAndNextDates(reference, date, endDate ?? 0, repeatType, repeat, timezone || session.timezone());
}

export function getNextDateForAlarm(
  date: number,
  endDate: number | undefined,
  repeatType: string,
  repeat: string,
  timezone?: string,
): number | undefined {
  return getPrevAndNextDatesForAnAlarmWrtDate(session.now(), date, endDate, repeatType, repeat, timezone).nextDate;
}

export function getPrevDateForAlarm(
  date: number,
  endDate: number | undefined,
  repeatType: string,
  repeat: string,
  timezone?: string,
): number | undefined {
  return getPrevAndNextDatesForAnAlarmWrtDate(session.now(), date, endDate, repeatType, repeat, timezone).prevDate;
}
