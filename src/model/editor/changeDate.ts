import {
  DAY_OF_WEEK_IN_MONTH_REPEAT_STRING,
  DayRepetitionOptions,
  LAST_DAY_OF_MONTH_REPEAT_STRING,
  LAST_DAY_OF_WEEK_IN_MONTH_REPEAT_STRING,
  MonthRepetitionOptions,
  MSEC_IN_DAY,
  MSEC_IN_HOUR,
  MSEC_IN_MINUTE,
  RepeatTypes,
} from '../../core/constants/alarm.ts';
import { AlertDurations } from '../../core/constants/options.ts';
import type { AlarmRepetition } from '../records/alarm.ts';
import { checkIfDayOfMonthIsLastDayOfWeekInMonth, computeDayOfWeekInMonthForDate } from '../repeat/monthDays.ts';
import { getLastOccurrenceOfHourAndMinutesAlarm, getLastOccurrenceOfHourlyAlarm } from '../repeat/previews.ts';
import { isHourlyRepetition, readHourlyRepetition, readMonthDayRule } from '../repeat/repeatStrings.ts';
import { session } from '../session.ts';
import { getDay, getLastDayOfMonth, getMonth, getTimeOfDay, getWeekday } from '../time/calendar.ts';
import { getPhoneDay, shaveSecondsFromDate } from '../time/days.ts';
import { getInstant, getWallTime } from '../time/zones.ts';
import type { AlarmForm } from './form.ts';

/* Date and repetition of a form belong together: whichever changes takes the other along. */

type Change = AlarmRepetition & {
  /** How many seconds to tell the user that the repetition has changed, too. */
  noticeDuration?: number;
};

/** The window ends with its last ring: the last step up to `end`. */
export function createWindow({ repeatType, repeat }: AlarmRepetition, start: string, end: string): string {
  const { interval, selectedDays } = readHourlyRepetition(repeat);
  const days = selectedDays.join(',');
  const window = `${start}:${end}:${interval}:${days}`;
  const { endHours, endMins } =
    repeatType === RepeatTypes.EVERY_N_HOURS
      ? getLastOccurrenceOfHourlyAlarm(window)
      : getLastOccurrenceOfHourAndMinutesAlarm(window);
  return `${start}:${endHours}:${endMins}:${interval}:${days}`;
}

/** A new time of day starts the window anew; another day alone leaves it. */
function moveWindow({ repeatType, repeat }: AlarmRepetition, date: number): Change {
  const { startHours, startMins, interval } = readHourlyRepetition(repeat);
  const minutes = Math.floor(getTimeOfDay(getWallTime(date, session.timezone())) / MSEC_IN_MINUTE);
  if (minutes === startHours * 60 + startMins || !(interval > 0)) {
    return { repeatType, repeat };
  }
  const start = `${Math.floor(minutes / 60)}:${minutes % 60}`;
  return { repeatType, repeat: createWindow({ repeatType, repeat }, start, '23:59') };
}

/** A rule that names a day of the month names that of the new date. */
function renameDay({ repeatType, repeat }: AlarmRepetition, date: number): Change {
  const isYearly = repeatType === RepeatTypes.YEARS;
  const day = getPhoneDay(date);
  const month = getMonth(day);
  const dayName = DayRepetitionOptions[getWeekday(day)] ?? '';
  const ending = isYearly ? `:${MonthRepetitionOptions[month % 12]}` : '';

  const change = (renamed: string, noticeDuration: number): Change =>
    renamed === repeat ? { repeatType, repeat } : { repeatType, repeat: renamed, noticeDuration };
  const nameNthWeekday = () => {
    const rank = computeDayOfWeekInMonthForDate(date);
    return change(`${DAY_OF_WEEK_IN_MONTH_REPEAT_STRING}:${rank}:${dayName}${ending}`, AlertDurations.LONG);
  };
  switch (readMonthDayRule(repeatType, repeat).kind) {
    case 'lastDay':
      return day === getLastDayOfMonth(month)
        ? change(`${LAST_DAY_OF_MONTH_REPEAT_STRING}${ending}`, AlertDurations.SHORT)
        : { repeatType: isYearly ? 'yearly' : 'monthly', repeat: '', noticeDuration: AlertDurations.LONG };
    case 'nthWeekday':
      return nameNthWeekday();
    case 'lastWeekday':
      return checkIfDayOfMonthIsLastDayOfWeekInMonth(date)
        ? change(`${LAST_DAY_OF_WEEK_IN_MONTH_REPEAT_STRING}:${dayName}${ending}`, AlertDurations.SHORT)
        : nameNthWeekday();
    case 'sameDay':
      return { repeatType, repeat };
  }
}

const isMonthDayRepetition = (repeatType: string) =>
  repeatType === RepeatTypes.MONTHS || repeatType === RepeatTypes.YEARS;

const isLastDayOfMonth = ({ repeatType, repeat }: AlarmRepetition) =>
  isMonthDayRepetition(repeatType) && readMonthDayRule(repeatType, repeat).kind === 'lastDay';

function moveRepetition({ repeatType, repeat }: AlarmForm, date: number): Change {
  if (isHourlyRepetition(repeatType)) {
    return moveWindow({ repeatType, repeat }, date);
  }
  return isMonthDayRepetition(repeatType) ? renameDay({ repeatType, repeat }, date) : { repeatType, repeat };
}

/** The user picked another day or time of day. */
export function changeDate(form: AlarmForm, date: number): { form: AlarmForm; noticeDuration?: number } {
  const { noticeDuration, ...repetition } = moveRepetition(form, date);
  const changed = { ...form, ...repetition, date: isLastDayOfMonth(repetition) ? shaveSecondsFromDate(date) : date };
  return { form: changed, noticeDuration };
}

/** The user picked another repetition. The end stays, also when the alarm no longer repeats. */
export function changeRepetition(form: AlarmForm, repetition: AlarmRepetition): AlarmForm {
  const { repeatType, repeat } = repetition;
  const timezone = session.timezone();
  const wallTime = getWallTime(form.date, timezone);
  if (isHourlyRepetition(repeatType)) {
    const { startHours, startMins, endHours, endMins } = readHourlyRepetition(repeat);
    const start = startHours * MSEC_IN_HOUR + startMins * MSEC_IN_MINUTE + (wallTime % MSEC_IN_MINUTE);
    return {
      ...form,
      repeatType,
      repeat: createWindow(repetition, `${startHours}:${startMins}`, `${endHours}:${endMins}`),
      date: getInstant(getDay(wallTime) * MSEC_IN_DAY + start, timezone),
    };
  }
  if (isLastDayOfMonth(repetition)) {
    const lastDay = getLastDayOfMonth(getMonth(getDay(wallTime)));
    const date = getInstant(lastDay * MSEC_IN_DAY + getTimeOfDay(wallTime), timezone);
    return { ...form, repeatType, repeat, date: shaveSecondsFromDate(date) };
  }
  return { ...form, repeatType, repeat };
}
