import { MSEC_IN_DAY, MSEC_IN_HOUR, MSEC_IN_MINUTE, RepeatTypes } from '../../core/constants/alarm.ts';
import { isHourlyRepetition, readHourlyRepetition } from '../repeat/repeatStrings.ts';
import { session } from '../session.ts';
import { getDay, getTimeOfDay } from '../time/calendar.ts';
import { shaveSecondsFromDate } from '../time/days.ts';
import { getUsableTimezone } from '../time/timezones.ts';
import { getInstant, getWallTime } from '../time/zones.ts';
import { getBuddyInterval } from './distances.ts';
import { getOccurrenceAfter, type RepeatingAlarm } from './occurrences.ts';

/*
 * An alarm that is made, moved, switched on or restored begins with the first occurrence for which nobody's ring has
 * passed. Else those who ring later would be woken for a ring that the others never had.
 */

/** When the first person rings for the occurrence at `date`. Only a buddy rings before the creator. */
export const getFirstRing = (alarm: RepeatingAlarm): number => alarm.date - getBuddyInterval(alarm);

/** The first occurrence that is still to come for everybody. */
export function getWholeOccurrenceAfter(alarm: RepeatingAlarm, time: number): number | undefined {
  return getOccurrenceAfter(alarm, time + getBuddyInterval(alarm));
}

/** The first ring by the rule on the day of `date`: an hourly alarm may begin in the middle of its day. */
export function getStartOfRule(alarm: RepeatingAlarm): number {
  const ring = getFirstRing(alarm);
  if (!isHourlyRepetition(alarm.repeatType)) {
    return ring;
  }
  const timezone = getUsableTimezone(alarm.creatorTimezone);
  const { startHours, startMins } = readHourlyRepetition(alarm.repeat);
  const start = startHours * MSEC_IN_HOUR + startMins * MSEC_IN_MINUTE;
  const isTimeOfDay = Math.abs(start) <= MSEC_IN_DAY;
  return isTimeOfDay ? getInstant(getDay(getWallTime(ring, timezone)) * MSEC_IN_DAY + start, timezone) : ring;
}

/** The time of day at which the first person rings, to the minute. */
export function getClockTime(alarm: RepeatingAlarm): number {
  const wallTime = getWallTime(getStartOfRule(alarm), getUsableTimezone(alarm.creatorTimezone));
  return shaveSecondsFromDate(getTimeOfDay(wallTime));
}

/** When the clocks next show what they show as the first person rings. */
export function getNextDayOf(alarm: RepeatingAlarm, time: number): number | undefined {
  const date = shaveSecondsFromDate(alarm.date);
  return getWholeOccurrenceAfter({ ...alarm, date, repeatType: RepeatTypes.DAYS, repeat: '1', endDate: 0 }, time);
}

/**
 * Where a repeating alarm may begin. What has passed on the user's clock must not ring for the others, but a clock that is
 * ahead by a month must not silence them for so long.
 */
export const getEarliestBeginning = (): number => Math.min(session.now(), session.sharedNow() + MSEC_IN_DAY);

/** The date of an alarm that begins anew at `time`. It may lie after the end of the alarm. */
export function findBeginning(alarm: RepeatingAlarm, time: number): number {
  const { date, repeatType } = alarm;
  const first = getWholeOccurrenceAfter({ ...alarm, endDate: 0 }, time);
  if (repeatType === '') {
    return first ?? getNextDayOf(alarm, time) ?? date;
  }
  // Clocks that skip an hour may move a ring. Written as the first one, it would move all that follow.
  const isMovedByClocks =
    first !== undefined &&
    repeatType !== RepeatTypes.EVERY_M_HOURS_AND_N_MINUTES &&
    getClockTime({ ...alarm, date: first }) !== getClockTime(alarm);
  return first === undefined || isMovedByClocks ? date : first;
}
