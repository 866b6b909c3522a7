import { MSEC_IN_DAY, MSEC_IN_MINUTE } from '../../core/constants/alarm.ts';
import type { Alarm } from '../records/alarm.ts';
import type { OccurrenceKey } from '../records/alarmActions.ts';
import { previousAndNext, type RepeatingAlarm } from '../rings/occurrences.ts';
import { session } from '../session.ts';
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
 * Where the occurrences begin whose answers still matter: with the last one that is four weeks old. Late in a cascade a
 * phone is still at the one before the latest. The zone in which it was named then leaves a day of doubt.
 */
export function getFirstKeyThatMatters(alarm: RepeatingAlarm & Pick<Alarm, 'creatorTimezoneOffset'>): OccurrenceKey {
  const fourWeeksAgo = session.now() - FOUR_WEEKS;
  const { prevDate = fourWeeksAgo } = previousAndNext(alarm, fourWeeksAgo);
  return getOccurrenceTimeString(prevDate - MSEC_IN_DAY, alarm.creatorTimezoneOffset, alarm.creatorTimezone);
}

/** Clocks that go back show an hour twice, so an alarm that rings every hour has two occurrences of one name. */
export function hasNameOfEarlierOccurrence(occurrence: number, creatorTimezone?: string): boolean {
  if (!creatorTimezone || !isTimezone(creatorTimezone)) {
    return false;
  }
  return getInstant(getWallTime(occurrence, creatorTimezone), creatorTimezone) < occurrence;
}
