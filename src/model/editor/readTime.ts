import { RepeatTypes } from '../../core/constants/alarm.ts';
import type { Alarm } from '../records/alarm.ts';
import { addDayToWeeklyRepetitionString } from '../repeat/dayShifts.ts';
import { findBeginning, getEarliestBeginning, getFirstRing } from '../rings/beginning.ts';
import { getBuddyInterval } from '../rings/distances.ts';
import { session } from '../session.ts';
import { getDay } from '../time/calendar.ts';
import { getFormattedDateAsStringInTimezone } from '../time/texts.ts';
import { getTimezoneOffsetForTimezone } from '../time/timezones.ts';
import { getWallTime } from '../time/zones.ts';
import { hasAlarmPreviousOccurrencesChanged } from '../writes/mergeEdit.ts';
import { beginAnew } from '../writes/newTime.ts';
import { getTimezoneOfAlarm, getTimezoneOfForm, readClockTime, showClockTime } from './clockTime.ts';
import type { AlarmForm, EditedAlarm } from './form.ts';

/** All that says when an alarm rings. */
export type AlarmTime = Pick<
  Alarm,
  | 'date'
  | 'dateString'
  | 'repeatType'
  | 'repeat'
  | 'endDate'
  | 'firstAlarmDate'
  | 'creatorTimezone'
  | 'creatorTimezoneOffset'
  | 'timezoneSetting'
>;

/** An alarm that rings once has no end, though the form keeps that of an earlier rule. */
function readEnd({ endDate, repeatType }: AlarmForm, timezone: string): number {
  return endDate && repeatType ? readClockTime(endDate, timezone) : session.settings().defaultAlarmEndDate;
}

/** As the form says it, in the alarm's own zone and for its creator. */
export function readTime(form: AlarmForm): AlarmTime {
  const { type, recipientAlarmInterval, repeatType, timezoneSetting } = form;
  const timezone = getTimezoneOfForm(form);
  const ownDate = readClockTime(form.date, timezone);
  const chosenDate = ownDate + getBuddyInterval(form);
  const isDayAfter = getDay(getWallTime(chosenDate, timezone)) > getDay(getWallTime(ownDate, timezone));
  const repeat =
    isDayAfter && repeatType === RepeatTypes.DAYS_OF_WEEK ? addDayToWeeklyRepetitionString(form.repeat) : form.repeat;
  const rule = { type, recipientAlarmInterval, repeatType, repeat, creatorTimezone: timezone };
  // One that rings once stays in the past: the user is asked for another time.
  const date = repeatType ? findBeginning({ ...rule, date: chosenDate }, getEarliestBeginning()) : chosenDate;
  return {
    date,
    dateString: getFormattedDateAsStringInTimezone(date, timezone),
    repeatType,
    repeat,
    endDate: readEnd(form, timezone),
    firstAlarmDate: date,
    creatorTimezone: timezone,
    creatorTimezoneOffset: getTimezoneOffsetForTimezone(timezone),
    timezoneSetting,
  };
}

const CHOICES = [
  'date',
  'repeatType',
  'repeat',
  'creatorTimezone',
  'timezoneSetting',
  'recipientAlarmInterval',
] as const;

/** A one-time alarm that rang long ago is shown at a later time, and is to ring then. */
function isShownAtNewTime({ shown, stored }: EditedAlarm): boolean {
  const own = showClockTime(getFirstRing(stored), getTimezoneOfAlarm(stored));
  return stored.repeatType === '' && stored.date < session.now() && own !== shown.date;
}

/**
 * After an edit. A repeating alarm is shown from its next ring on, but goes on from its first one unless it was off or
 * the user gave it another time.
 */
export function readEditedTime(form: AlarmForm, edited: EditedAlarm): AlarmTime {
  const { shown, stored } = edited;
  if (CHOICES.some((name) => form[name] !== shown[name]) || isShownAtNewTime(edited)) {
    const time = readTime(form);
    const isHistoryKept = !hasAlarmPreviousOccurrencesChanged(stored, { ...stored, ...time }, session.now());
    return isHistoryKept ? { ...time, firstAlarmDate: stored.firstAlarmDate ?? stored.date } : time;
  }
  const alarm = stored.status || !stored.repeatType ? stored : beginAnew(stored);
  const { date, dateString, repeatType, repeat, firstAlarmDate } = alarm;
  const { creatorTimezone, creatorTimezoneOffset, timezoneSetting } = alarm;
  return {
    ...{ date, dateString, repeatType, repeat, firstAlarmDate },
    ...{ creatorTimezone, creatorTimezoneOffset, timezoneSetting },
    endDate: repeatType && form.endDate === shown.endDate ? stored.endDate : readEnd(form, getTimezoneOfAlarm(stored)),
  };
}
