import { MSEC_IN_MINUTE } from '../../core/constants/alarm.ts';
import type { OccurrenceKey } from '../records/alarmActions.ts';
import { getWallTime, isTimezone } from '../time/zones.ts';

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
