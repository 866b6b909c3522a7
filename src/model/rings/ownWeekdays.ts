import { RepeatTypes } from '../../core/constants/alarm.ts';
import { shiftWeekdays } from '../repeat/dayShifts.ts';
import { session } from '../session.ts';
import { getDay } from '../time/calendar.ts';
import { getUsableTimezone } from '../time/timezones.ts';
import { getWallTime } from '../time/zones.ts';
import { getStartOfRule } from './beginning.ts';
import { getBuddyInterval } from './distances.ts';
import { getRingDistance, type AlarmWithPeople } from './rings.ts';

/** For whom a rule is told, and by which clock: the user of this phone, unless the backend tells somebody. */
export type Reader = { userId: string | undefined; timezone: string };
export const getReader = (): Reader => ({ userId: session.userId(), timezone: session.timezone() });

/**
 * Another user's rule with the weekdays on which the reader's phone rings: its zone may be a day ahead, and a late place
 * in the cascade may lie beyond midnight.
 */
export function adjustRepetitionStringIfParticipant(
  alarm: AlarmWithPeople,
  { userId, timezone } = getReader(),
): string {
  const { repeatType, repeat, creator, creatorTimezone } = alarm;
  if (!repeat || creator === userId) {
    return repeat;
  }
  const start = getStartOfRule(alarm);
  const date = start + getBuddyInterval(alarm);
  const ownDay = getDay(getWallTime(date + getRingDistance(alarm, userId), timezone));
  // A list of weekdays is written for the creator of a buddy alarm, an hourly rule for the buddy.
  const writtenDate = repeatType === RepeatTypes.DAYS_OF_WEEK ? date : start;
  const writtenDay = getDay(getWallTime(writtenDate, getUsableTimezone(creatorTimezone)));
  return ownDay === writtenDay ? repeat : shiftWeekdays(repeatType, repeat, ownDay - writtenDay);
}
