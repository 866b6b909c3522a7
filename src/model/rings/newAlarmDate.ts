import { MSEC_IN_DAY, MSEC_IN_HOUR, MSEC_IN_MINUTE } from '../../core/constants/alarm.ts';
import { session } from '../session.ts';
import { getTimeOfDay } from '../time/calendar.ts';
import { getPhoneDay } from '../time/days.ts';
import { getInstant, getWallTime } from '../time/zones.ts';

const HALF_AN_HOUR = 30 * MSEC_IN_MINUTE;

/** What a new alarm for a day of the calendar starts from: the next half hour but one, today if the day has passed. */
export function getNewAlarmDate(day: number): number {
  const now = session.now();
  const timezone = session.timezone();
  const timeOfDay = getTimeOfDay(getWallTime(now, timezone));
  const minutes = timeOfDay % MSEC_IN_HOUR < HALF_AN_HOUR ? 0 : HALF_AN_HOUR;
  const slot = (Math.floor(timeOfDay / MSEC_IN_HOUR) + 1) * MSEC_IN_HOUR + minutes;
  return getInstant(Math.max(day, getPhoneDay(now)) * MSEC_IN_DAY + slot, timezone);
}
