import { AlarmTypes, RepeatTypes } from '../../core/constants/alarm.ts';
import { shiftWeekdays } from '../repeat/dayShifts.ts';
import { session } from '../session.ts';
import { getDay } from '../time/calendar.ts';
import { getPhoneDay } from '../time/days.ts';
import { getUsableTimezone } from '../time/timezones.ts';
import { getWallTime } from '../time/zones.ts';
import { getBuddyInterval } from './distances.ts';
import { getRingDistance, type AlarmWithPeople } from './rings.ts';

/** The date whose weekday the creator meant: hourly rules of a buddy alarm are written for the buddy. */
function getWrittenDate(alarm: AlarmWithPeople): number {
  const isForBuddy = alarm.type === AlarmTypes.RECIPIENT && alarm.repeatType !== RepeatTypes.DAYS_OF_WEEK;
  return isForBuddy ? alarm.date - getBuddyInterval(alarm) : alarm.date;
}

/**
 * Another user's rule with the weekdays on which the signed-in user's phone rings: its zone may be a day ahead, and a
 * late place in the cascade may lie beyond midnight.
 */
export function adjustRepetitionStringIfParticipant(alarm: AlarmWithPeople): string {
  const { repeatType, repeat, creator, creatorTimezone, date } = alarm;
  const userId = session.userId();
  if (!repeat || creator === userId) {
    return repeat;
  }
  const ownDay = getPhoneDay(date + getRingDistance(alarm, userId));
  const writtenDay = getDay(getWallTime(getWrittenDate(alarm), getUsableTimezone(creatorTimezone)));
  return ownDay === writtenDay ? repeat : shiftWeekdays(repeatType, repeat, ownDay - writtenDay);
}
