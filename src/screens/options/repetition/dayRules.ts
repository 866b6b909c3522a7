import {
  DAY_OF_WEEK_IN_MONTH_REPEAT_STRING,
  DayRepetitionOptions,
  LAST_DAY_OF_MONTH_REPEAT_STRING,
  LAST_DAY_OF_WEEK_IN_MONTH_REPEAT_STRING,
  MonthRepetitionOptions,
  RepeatAllDays,
  RepeatTypes,
} from '../../../core/constants/alarm';
import {
  checkIfDayOfMonthIsLastDayOfWeekInMonth,
  computeDayOfWeekInMonthForDate,
} from '../../../model/repeat/monthDays';
import { getMonth, getWeekday } from '../../../model/time/calendar';
import { getPhoneDay } from '../../../model/time/days';

/** The weekdays as rules store them: from Sunday on, in whatever order they were tapped. */
export const sortDays = (days: readonly string[]): string[] => RepeatAllDays.filter((day) => days.includes(day));

/** What a tap on a weekday leaves chosen. */
export const toggleDay = (days: readonly string[], day: string): string[] =>
  days.includes(day) ? days.filter((other) => other !== day) : [...days, day];

/** The rules on which an alarm of this date can repeat, besides every few months or years. */
export function getDayRules(repeatType: 'months' | 'years', date: number): string[] {
  const day = getPhoneDay(date);
  const weekday = DayRepetitionOptions[getWeekday(day)];
  const month = repeatType === RepeatTypes.YEARS ? `:${MonthRepetitionOptions[getMonth(day) % 12]}` : '';
  const weekdays = [`${DAY_OF_WEEK_IN_MONTH_REPEAT_STRING}:${computeDayOfWeekInMonthForDate(date)}:${weekday}${month}`];
  if (checkIfDayOfMonthIsLastDayOfWeekInMonth(date)) {
    weekdays.push(`${LAST_DAY_OF_WEEK_IN_MONTH_REPEAT_STRING}:${weekday}${month}`);
  }
  const lastDay = `${LAST_DAY_OF_MONTH_REPEAT_STRING}${month}`;
  return month ? [...weekdays, lastDay] : [lastDay, ...weekdays];
}
