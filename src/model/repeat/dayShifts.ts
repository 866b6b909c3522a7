import { RepeatAllDays, RepeatTypes } from '../../core/constants/alarm.ts';
import { getWeekdays, readDayList, readHourlyRepetition } from './repeatStrings.ts';

function shiftWeekday(weekday: number, days: number): number {
  return (((weekday + days) % 7) + 7) % 7;
}

function shiftKey(key: string, days: number): string {
  const weekday = RepeatAllDays.findIndex((known) => known === key);
  return weekday < 0 ? key : (RepeatAllDays[shiftWeekday(weekday, days)] ?? key);
}

function shiftDayList(dayList: readonly string[], days: number): string {
  const weekdays = getWeekdays(dayList).map((weekday) => shiftWeekday(weekday, days));
  return RepeatAllDays.filter((_, weekday) => weekdays.includes(weekday)).join(',');
}

function shiftHourlyText(text: string, days: number): string {
  const { startHours, startMins, endHours, endMins, interval, selectedDays } = readHourlyRepetition(text);
  return [startHours, startMins, endHours, endMins, interval, shiftDayList(selectedDays, days)].join(':');
}

/** Moves the weekdays that a rule names; rules without weekdays stay as they are. */
export function shiftWeekdays(repeatType: string, repeat: string, days: number): string {
  switch (repeatType) {
    case RepeatTypes.DAYS_OF_WEEK:
      return shiftDayList(readDayList(repeat), days);
    case RepeatTypes.EVERY_N_HOURS:
    case RepeatTypes.HOURS_AND_MINUTES:
      return shiftHourlyText(repeat, days);
    default:
      return repeat;
  }
}

export function addDayToRepetition(key: string): string {
  return shiftKey(key, 1);
}

export function subtractDayFromRepetition(key: string): string {
  return shiftKey(key, -1);
}

export function addDayToWeeklyRepetitionString(dayList: string): string {
  return shiftDayList(readDayList(dayList), 1);
}

export function subtractDayFromWeeklyRepetitionString(dayList: string): string {
  return shiftDayList(readDayList(dayList), -1);
}

export function addDayToHourlyRepetitionString(text: string): string {
  return shiftHourlyText(text, 1);
}

export function subtractDayFromHourlyRepetitionString(text: string): string {
  return shiftHourlyText(text, -1);
}
