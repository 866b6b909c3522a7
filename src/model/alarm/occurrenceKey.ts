import { MSEC_IN_DAY, MSEC_IN_MINUTE } from '../../core/constants/alarm.ts';
import type { Alarm } from '../records/alarm.ts';
import type { OccurrenceKey } from '../records/alarmActions.ts';
import { previousAndNext, type RepeatingAlarm } from '../rings/occurrences.ts';
import { getPassedTime } from '../time/sharedTime.ts';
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

const FOUR_WEEKS = 28 * MSEC_IN_DAY;

/**
 * Where the occurrences begin whose answers still matter: four weeks ago, or with the last one if that is earlier. That
 * one was named in the zone that the alarm had then, which leaves a day of doubt.
 */
export function getFirstKeyThatMatters(alarm: RepeatingAlarm & Pick<Alarm, 'creatorTimezoneOffset'>): OccurrenceKey {
  const now = getPassedTime(); // while the app is open, the clock may be put right
  const { prevDate = now } = previousAndNext(alarm, now);
  const begin = Math.min(prevDate - MSEC_IN_DAY, now - FOUR_WEEKS);
  return getOccurrenceTimeString(begin, alarm.creatorTimezoneOffset, alarm.creatorTimezone);
}

/** Clocks that go back show an hour twice, so an alarm that rings every hour has two occurrences of one name. */
export function hasNameOfEarlierOccurrence(occurrence: number, creatorTimezone?: string): boolean {
  if (!creatorTimezone || !isTimezone(creatorTimezone)) {
    return false;
  }
  return getInstant(getWallTime(occurrence, creatorTimezone), creatorTimezone) < occurrence;
}
