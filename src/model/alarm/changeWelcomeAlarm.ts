import { MSEC_IN_DAY, MSEC_IN_HOUR, MSEC_IN_MINUTE, RepeatTypes } from '../../core/constants/alarm.ts';
import { createWindow } from '../editor/changeDate.ts';
import type { Alarm } from '../records/alarm.ts';
import { readHourlyRepetition } from '../repeat/repeatStrings.ts';
import { findBeginning } from '../rings/beginning.ts';
import { session } from '../session.ts';
import { getDay, getTimeOfDay } from '../time/calendar.ts';
import { getPhoneDay, shaveSecondsFromDate } from '../time/days.ts';
import { getFormattedDateAsStringInTimezone } from '../time/texts.ts';
import { getInstant, getWallTime } from '../time/zones.ts';

/* Nobody has a suggested alarm yet: at another time it begins anew, with its next ring from now on. */

/** Their rules count from the day on which they begin. */
const COUNTED_FROM_THEIR_DAY: readonly string[] = [
  RepeatTypes.WEEKS,
  RepeatTypes.MONTHLY,
  RepeatTypes.MONTHS,
  RepeatTypes.YEARLY,
  RepeatTypes.YEARS,
];

const getTime = (day: number, timeOfDay: number): number =>
  getInstant(day * MSEC_IN_DAY + shaveSecondsFromDate(timeOfDay), session.timezone());

const getPickedTimeOfDay = (picked: number): number => getTimeOfDay(getWallTime(picked, session.timezone()));

function begin(alarm: Alarm, start: number): Alarm {
  const date = findBeginning({ ...alarm, date: start }, session.now());
  return {
    ...alarm,
    date,
    firstAlarmDate: date,
    dateString: getFormattedDateAsStringInTimezone(date, session.timezone()),
  };
}

/** `picked`: on whatever day. */
export function changeTime(alarm: Alarm, picked: number): Alarm {
  const day = COUNTED_FROM_THEIR_DAY.includes(alarm.repeatType)
    ? getDay(getWallTime(alarm.date, session.timezone()))
    : getPhoneDay(session.now());
  return begin(alarm, getTime(day, getPickedTimeOfDay(picked)));
}

/** When an alarm that rings every few hours begins and ends today. */
export function getWindow({ repeat }: Alarm): { start: number; end: number } {
  const { startHours, startMins, endHours, endMins } = readHourlyRepetition(repeat);
  const getTimeToday = (hours: number, minutes: number) =>
    getTime(getPhoneDay(session.now()), hours * MSEC_IN_HOUR + minutes * MSEC_IN_MINUTE);
  return { start: getTimeToday(startHours, startMins), end: getTimeToday(endHours, endMins) };
}

/** The window ends with its last ring. */
export function changeWindow(alarm: Alarm, picked: { start?: number; end?: number }): Alarm {
  const { start, end } = { ...getWindow(alarm), ...picked };
  const write = (time: number) => {
    const minutes = Math.floor(getPickedTimeOfDay(time) / MSEC_IN_MINUTE);
    return `${Math.floor(minutes / 60)}:${minutes % 60}`;
  };
  const changed = { ...alarm, repeat: createWindow(alarm, write(start), write(end)) };
  return begin(changed, getWindow(changed).start);
}

/** The suggestions may have been on the screen for hours. */
export const beginNow = (alarm: Alarm): Alarm => (alarm.date > session.now() ? alarm : begin(alarm, alarm.date));
