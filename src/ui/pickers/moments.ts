import { MSEC_IN_DAY } from '../../core/constants/alarm';
import { session } from '../../model/session';
import { getDay, getTimeOfDay } from '../../model/time/calendar';
import { getInstant, getWallTime } from '../../model/time/zones';

/** The moment itself, or its time of day on the first day allowed when it lies before that day. */
export function moveToAllowedDay(moment: number, minimumDate: number): number {
  const timezone = session.timezone();
  const wallTime = getWallTime(moment, timezone);
  const firstDay = getDay(getWallTime(minimumDate, timezone));
  return getDay(wallTime) < firstDay ? getInstant(firstDay * MSEC_IN_DAY + getTimeOfDay(wallTime), timezone) : moment;
}
