import { AlarmCreationModes } from '../../core/constants/alarm.ts';
import { getPeople } from '../alarm/participants.ts';
import type { Alarm } from '../records/alarm.ts';
import { findBeginning, getEarliestBeginning, getFirstRing } from '../rings/beginning.ts';
import { ringsAround } from '../rings/rings.ts';
import { session } from '../session.ts';
import { getPassedTime } from '../time/sharedTime.ts';
import { getFormattedDateAsStringInTimezone } from '../time/texts.ts';
import { getUsableTimezone } from '../time/timezones.ts';

/**
 * The alarm as it is switched on or restored now: the same, if all of its first occurrence is still to come. An end
 * before it is dropped.
 */
export function beginAnew(alarm: Alarm): Alarm {
  const { repeatType, firstAlarmDate, creatorTimezone, endDate = 0 } = alarm;
  const date = findBeginning(alarm, repeatType ? getEarliestBeginning() : session.now());
  return date === alarm.date
    ? alarm
    : {
        ...alarm,
        date,
        dateString: getFormattedDateAsStringInTimezone(date, getUsableTimezone(creatorTimezone)),
        firstAlarmDate: repeatType ? firstAlarmDate || alarm.date : date,
        endDate:
          repeatType && endDate >= getFirstRing({ ...alarm, date }) ? endDate : session.settings().defaultAlarmEndDate,
      };
}

/** Somebody, be it the last participant, is still to hear the alarm after `time`. */
export function hasRingAfter(alarm: Alarm, time: number): boolean {
  const people = [alarm.creator, ...getPeople(alarm).map(({ id }) => id)];
  return people.some((id) => ringsAround(alarm, id, time).next);
}

/**
 * The alarm as it is to be written and told: switched off if its last ring has passed since `time`, while the change
 * was waiting. An instant alarm rings when it arrives.
 */
export function disableAlarmIfOver(alarm: Alarm, time: number): Alarm {
  const isOver =
    alarm.creationMode !== AlarmCreationModes.INSTANT_ALARM &&
    hasRingAfter(alarm, time) &&
    !hasRingAfter(alarm, getPassedTime());
  return isOver ? { ...alarm, status: false } : alarm;
}
