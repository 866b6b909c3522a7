import {
  DAY_OF_WEEK_IN_MONTH_REPEAT_STRING,
  EVEN_NUMBERED_DAYS_REPEAT_STRING,
  LAST_DAY_OF_MONTH_REPEAT_STRING,
  LAST_DAY_OF_WEEK_IN_MONTH_REPEAT_STRING,
  ODD_NUMBERED_DAYS_REPEAT_STRING,
  RepeatAllDays,
  RepeatTypes,
} from '../../core/constants/alarm.ts';

/*
 * The texts in which alarms store how they repeat. Other phones and older versions write them too, so readers forgive
 * much: a number is whatever whole number a field begins with, and what cannot be read is NaN.
 */

export type RepeatDayKey = (typeof RepeatAllDays)[number];

export type DailyWindow = {
  startHours: number;
  startMins: number;
  endHours: number;
  endMins: number;
  selectedDays: string[];
};

export function readNumber(text: string | undefined): number {
  return Number.parseInt(text ?? '', 10);
}

export function readDayList(text: string | undefined): string[] {
  return (text ?? '').split(',').filter(Boolean);
}

/** The weekdays of a list, Sunday 0. What is no weekday's key counts for nothing. */
export function getWeekdays(dayList: readonly string[]): number[] {
  return RepeatAllDays.flatMap((key, weekday) => (dayList.includes(key) ? [weekday] : []));
}

/** Whether a rule rings several times on each of its days: every few hours, or every few minutes. */
export function isHourlyRepetition(repeatType: string): boolean {
  return repeatType === RepeatTypes.EVERY_N_HOURS || repeatType === RepeatTypes.HOURS_AND_MINUTES;
}

/** Both hourly forms: they share their layout, and the interval counts hours in one and minutes in the other. */
export function readHourlyRepetition(text: string): DailyWindow & { interval: number } {
  const [startHours, startMins, endHours, endMins, interval, days] = text.split(':');
  return {
    startHours: readNumber(startHours),
    startMins: readNumber(startMins),
    endHours: readNumber(endHours),
    endMins: readNumber(endMins),
    interval: readNumber(interval),
    selectedDays: readDayList(days),
  };
}

/** "9:0:19:0:2:every_mon,every_tue": every two hours from 9:00 to 19:00 on these days. */
export function getRepeatOptionsForHourlyRepetition(text: string): DailyWindow & { hours: number } {
  const { interval, ...window } = readHourlyRepetition(text);
  return { ...window, hours: interval };
}

/** As for hours, with the interval in minutes. */
export function getRepeatOptionsForHoursAndMinutesRepetition(text: string): DailyWindow & { minutes: number } {
  const { interval, ...window } = readHourlyRepetition(text);
  return { ...window, minutes: interval };
}

/** "1:30": every hour and a half, round the clock. */
export function getRepeatOptionsForEveryMHoursAndNMinutesRepetition(text: string): { hours: number; minutes: number } {
  const fields = text.split(':');
  if (fields.length > 2) {
    return { hours: 0, minutes: 0 };
  }
  const [hours, minutes] = fields;
  return { hours: hours ? readNumber(hours) : 0, minutes: minutes ? readNumber(minutes) : 0 };
}

export function isOddOrEvenDaysRepetition(text: string): boolean {
  return text.includes(ODD_NUMBERED_DAYS_REPEAT_STRING) || text.includes(EVEN_NUMBERED_DAYS_REPEAT_STRING);
}

/** "oddNumberedDays:every_sat": on Saturdays with an odd day of the month. */
export function getRepeatOptionsForOddAndEvenNumberedDaysRepetition(text: string): {
  isOdd: boolean;
  selectedDays: string[];
} {
  const [parity, days] = text.split(':');
  return { isOdd: parity === ODD_NUMBERED_DAYS_REPEAT_STRING, selectedDays: readDayList(days) };
}

/** How a "months" or "years" text says on which day of the month it rings. */
type MonthDayRule =
  | { kind: 'lastDay'; monthName: string }
  | { kind: 'nthWeekday'; n: number; dayName: string; monthName: string }
  | { kind: 'lastWeekday'; dayName: string; monthName: string }
  | { kind: 'sameDay'; interval: number };

/** Of the last day of the month, a "months" text holds nothing but the word; a "years" text adds the month. */
export function readMonthDayRule(repeatType: string, text: string): MonthDayRule {
  const [shape = '', ...fields] = text.split(':');
  const isLastDay =
    repeatType === RepeatTypes.YEARS
      ? text.startsWith(LAST_DAY_OF_MONTH_REPEAT_STRING)
      : text === LAST_DAY_OF_MONTH_REPEAT_STRING;
  if (isLastDay) {
    return { kind: 'lastDay', monthName: fields[0] ?? '' };
  }
  if (shape.startsWith(DAY_OF_WEEK_IN_MONTH_REPEAT_STRING)) {
    const [n, dayName = '', monthName = ''] = fields;
    return { kind: 'nthWeekday', n: readNumber(n), dayName, monthName };
  }
  if (shape.startsWith(LAST_DAY_OF_WEEK_IN_MONTH_REPEAT_STRING)) {
    const [dayName = '', monthName = ''] = fields;
    return { kind: 'lastWeekday', dayName, monthName };
  }
  return { kind: 'sameDay', interval: readNumber(text) };
}
