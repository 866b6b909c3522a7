import { MSEC_IN_MINUTE } from '../../../core/constants/alarm';
import { readHourlyRepetition } from '../../../model/repeat/repeatStrings';
import { session } from '../../../model/session';
import { getTimeOfDay } from '../../../model/time/calendar';
import { getInstant, getWallTime } from '../../../model/time/zones';
import { sortDays } from './dayRules';

/** The rings of a day: from start to end, both in minutes since midnight. */
export type HourlyWindow = {
  start: number;
  end: number;
  /** In minutes. */
  interval: number;
  /** In the order in which they were tapped. */
  days: readonly string[];
};

export type IntervalUnit = 'minutes' | 'hours';

const MINUTES_OF = { minutes: 1, hours: 60 };
/** Every 150 minutes from 8:00 to 20:00. */
const USUAL_WINDOW = '8:0:20:0:150:';
const USUAL_INTERVAL = { minutes: 150, hours: 120 };

/** What cannot be read counts as midnight, and an interval of nothing as the usual one. */
export function readWindow(repeat: string | undefined, unit: IntervalUnit): HourlyWindow {
  const { startHours, startMins, endHours, endMins, interval, selectedDays } = readHourlyRepetition(
    repeat || USUAL_WINDOW,
  );
  return {
    start: startHours * 60 + startMins || 0,
    end: endHours * 60 + endMins || 0,
    interval: interval > 0 ? interval * MINUTES_OF[unit] : USUAL_INTERVAL[unit],
    days: selectedDays,
  };
}

export function writeWindow({ start, end, interval, days }: HourlyWindow, unit: IntervalUnit): string {
  const times = [start, end].flatMap((time) => [Math.floor(time / 60), time % 60]);
  return [...times, interval / MINUTES_OF[unit], sortDays(days).join(',')].join(':');
}

/** A day on which no clock was changed: by today's date, some times might be an hour off or missing. */
const PLAIN_DAY = Date.UTC(2024, 0, 15);

/** The pickers and texts take an instant. */
export const toInstant = (timeOfDay: number): number =>
  getInstant(PLAIN_DAY + timeOfDay * MSEC_IN_MINUTE, session.timezone());

export const toTimeOfDay = (instant: number): number =>
  Math.floor(getTimeOfDay(getWallTime(instant, session.timezone())) / MSEC_IN_MINUTE);
