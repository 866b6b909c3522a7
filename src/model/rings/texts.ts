import { MSEC_IN_MINUTE } from '../../core/constants/alarm.ts';
import { createSelectedDaysString } from '../repeat/dayNames.ts';
import { isHourlyRepetition, readHourlyRepetition } from '../repeat/repeatStrings.ts';
import {
  createAlarmRepetitionString,
  createTimeString,
  describeHourlyRepetition,
  type HourlyTextParts,
} from '../repeat/texts.ts';
import { getTimeOfDay } from '../time/calendar.ts';
import { getWallTime } from '../time/zones.ts';
import { getStartOfRule } from './beginning.ts';
import { getBuddyInterval } from './distances.ts';
import { adjustRepetitionStringIfParticipant, getReader, type Reader } from './ownWeekdays.ts';
import { getRingDistance, type AlarmWithPeople } from './rings.ts';

/* How another user's alarm repeats for the reader: at the own times, on the own weekdays. */

/** The window keeps its length and begins with the own ring. */
function createOwnHourlyTextParts(alarm: AlarmWithPeople, reader: Reader): HourlyTextParts {
  const window = readHourlyRepetition(adjustRepetitionStringIfParticipant(alarm, reader));
  const ring = getStartOfRule(alarm) + getBuddyInterval(alarm) + getRingDistance(alarm, reader.userId);
  const start = Math.floor(getTimeOfDay(getWallTime(ring, reader.timezone)) / MSEC_IN_MINUTE);
  const length = (window.endHours - window.startHours) * 60 + window.endMins - window.startMins;
  return {
    startTimeString: createTimeString(0, start),
    endTimeString: createTimeString(0, start + length),
    daysString: createSelectedDaysString(window.selectedDays),
    interval: window.interval,
  };
}

export function createParticipantAlarmRepetitionString(alarm: AlarmWithPeople, reader = getReader()): string {
  return isHourlyRepetition(alarm.repeatType)
    ? describeHourlyRepetition(alarm.repeatType, createOwnHourlyTextParts(alarm, reader), '')
    : createAlarmRepetitionString(alarm.repeatType, adjustRepetitionStringIfParticipant(alarm, reader));
}

/** For the one line of an alarm in a list. */
export function createParticipantAlarmRepetitionStringForAlarmSummary(alarm: AlarmWithPeople): string {
  return isHourlyRepetition(alarm.repeatType)
    ? describeHourlyRepetition(alarm.repeatType, createOwnHourlyTextParts(alarm, getReader()), 'ForAlarmSummary')
    : createParticipantAlarmRepetitionString(alarm);
}
