import { AlarmCreationModes, TIMEZONE_SETTINGS } from '../../core/constants/alarm.ts';
import { getPeople } from '../alarm/participants.ts';
import type { Alarm } from '../records/alarm.ts';
import { ringsAround } from '../rings/rings.ts';
import { session } from '../session.ts';
import { getFormattedDateAsStringInTimezone } from '../time/texts.ts';
import { askAgain, changeParticipants } from './answers.ts';

/** The wall time by which an alarm finds its date again when its creator travels. */
function getDateString(alarm: Alarm, date: number): string {
  const isPinned = alarm.timezoneSetting === TIMEZONE_SETTINGS.EXPLICIT && alarm.creatorTimezone;
  return getFormattedDateAsStringInTimezone(date, isPinned || session.timezone());
}

/** The alarm at a new date that the user picked on this phone, now. An end before that date is dropped. */
export function moveAlarmToDate(alarm: Alarm, date: number): Alarm {
  const { endDate = 0 } = alarm;
  return {
    ...alarm,
    date,
    dateString: getDateString(alarm, date),
    endDate: endDate > date ? endDate : session.settings().defaultAlarmEndDate,
    lastUpdatedAt: session.now(),
  };
}

/** The alarm switched on at a new date: everybody is asked again, also who had declined. */
export function enableAlarmAtDate(alarm: Alarm, date: number): Alarm {
  return changeParticipants({ ...moveAlarmToDate(alarm, date), status: true }, askAgain);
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
    !hasRingAfter(alarm, session.now());
  return isOver ? { ...alarm, status: false } : alarm;
}
