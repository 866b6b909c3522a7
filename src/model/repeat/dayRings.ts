import { MSEC_IN_DAY, MSEC_IN_HOUR, MSEC_IN_MINUTE, RepeatTypes } from '../../core/constants/alarm.ts';
import { getDay, getTimeOfDay } from '../time/calendar.ts';
import { getInstant, getNextOffsetChange, getOffset, getWallTime, type WallTime } from '../time/zones.ts';
import { getWeekdays, isHourlyRepetition, readHourlyRepetition } from './repeatStrings.ts';
import { everyMatchingDay, findRingDays, type RingDays } from './ringDays.ts';

/** The rings of one day: from `first` to `last`, `interval` apart. */
type DayRings = { first: number; last: number; interval: number };

/** A rule that rings on days of the calendar, once or several times on each. */
export type DayRule = {
  ringDays: RingDays;
  getRings(day: number): DayRings;
};

/** The alarm's first day starts with its own date, which may be the second of two equal wall times. */
function createDayStarter(date: number, timeOfDay: number, timezone: string): (day: number) => number {
  const firstDay = getDay(getWallTime(date, timezone));
  return (day) => (day === firstDay ? date : getInstant(day * MSEC_IN_DAY + timeOfDay, timezone));
}

/**
 * Steps add absolute time, so a clock change within the day moves the wall times after it. The first step that the
 * clocks show at or after `closing` ends the day.
 */
function findLastStep(first: number, interval: number, closing: WallTime, timezone: string): number {
  let from = first + 1;
  for (;;) {
    const closed = Math.max(from, closing - getOffset(from, timezone));
    const step = first + Math.ceil((closed - first) / interval) * interval;
    const offsetChange = getNextOffsetChange(from, timezone);
    if (step < offsetChange) {
      return step - interval;
    }
    from = offsetChange;
  }
}

function createHourlyDayRule(date: number, repeatType: string, repeat: string, timezone: string): DayRule | undefined {
  const { startHours, startMins, endHours, endMins, selectedDays, ...rule } = readHourlyRepetition(repeat);
  const isInHours = repeatType === RepeatTypes.EVERY_N_HOURS;
  // From a day on any interval leaves the first ring alone. The next step must lie where there still is a calendar.
  const interval = Math.min(rule.interval * (isInHours ? MSEC_IN_HOUR : MSEC_IN_MINUTE), 2 * MSEC_IN_DAY);
  const opening = startHours * MSEC_IN_HOUR + startMins * MSEC_IN_MINUTE;
  // Hours ring until their last hour is over, minutes until their last minute is.
  const closing = isInHours ? (endHours + 1) * MSEC_IN_HOUR : endHours * MSEC_IN_HOUR + (endMins + 1) * MSEC_IN_MINUTE;

  const ringDays = everyMatchingDay(getWeekdays(selectedDays), getDay(getWallTime(date, timezone)));
  if (!ringDays || !(interval > 0) || !(opening >= 0 && opening <= MSEC_IN_DAY) || Number.isNaN(closing)) {
    return undefined;
  }
  const getStart = createDayStarter(date, opening, timezone);
  return {
    ringDays,
    getRings(day) {
      const first = getStart(day);
      const end = day * MSEC_IN_DAY + Math.min(closing, MSEC_IN_DAY);
      return { first, last: findLastStep(first, interval, end, timezone), interval };
    },
  };
}

/** Nothing for rules that do not go by days and for those that cannot be used. */
export function createDayRule(date: number, repeatType: string, repeat: string, timezone: string): DayRule | undefined {
  if (isHourlyRepetition(repeatType)) {
    return createHourlyDayRule(date, repeatType, repeat, timezone);
  }
  const wallTime = getWallTime(date, timezone);
  const ringDays = findRingDays(repeatType, repeat, getDay(wallTime));
  if (!ringDays) {
    return undefined;
  }
  // Rules with weekdays ring on the whole minute from the second day on; all others keep the seconds of their date.
  const seconds = repeatType === RepeatTypes.DAYS_OF_WEEK ? wallTime % MSEC_IN_MINUTE : 0;
  const getStart = createDayStarter(date, getTimeOfDay(wallTime - seconds), timezone);
  return {
    ringDays,
    getRings(day) {
      const ring = getStart(day);
      return { first: ring, last: ring, interval: 0 };
    },
  };
}
