import { MSEC_IN_MINUTE } from '../../core/constants/alarm.ts';
import type { OccurrenceKey } from '../records/alarmActions.ts';
import { getInstant, getWallTime, isTimezone } from '../time/zones.ts';

/**
 * The name of an occurrence, the same on every phone. Old alarms know only the offset of their creator's zone, in
 * minutes west of UTC.
 */
export function getOccurrenceTimeString(
  occurrence: number,
  creatorTimezoneOffset = 0,
  creatorTimezone?: string,
): OccurrenceKey {
  const wallTime =
    creatorTimezone && isTimezone(creatorTimezone)
      ? getWallTime(occurrence, creatorTimezone)
      : occurrence - creatorTimezoneOffset * MSEC_IN_MINUTE;
  return new Date(wallTime).toISOString().slice(0, 16).replace('T', ' ');
}

/** Clocks that go back show an hour twice, so an alarm that rings every hour has two occurrences of one name. */
export function hasNameOfEarlierOccurrence(occurrence: number, creatorTimezone?: string): boolean {
  if (!creatorTimezone || !isTimezone(creatorTimezone)) {
    return false;
  }
  return getInstant(getWallTime(occurrence, creatorTimezone), creatorTimezone) < occurrence;
}
