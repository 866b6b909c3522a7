import { MSEC_IN_DAY } from '../../core/constants/alarm.ts';
import type { Alarm } from '../records/alarm.ts';
import { shiftWeekdays } from '../repeat/dayShifts.ts';
import { getWeekdays, readDayList } from '../repeat/repeatStrings.ts';
import { session } from '../session.ts';
import { getDay, getWeekday } from '../time/calendar.ts';
import { getPhoneDay } from '../time/days.ts';
import { getUsableTimezone } from '../time/timezones.ts';
import { getInstant, getWallTime } from '../time/zones.ts';

/* An alarm in the words of the phone's calendar, which knows fewer rules than alarms do. */

type Recurrence = { frequency: 'daily' | 'weekly' | 'monthly' | 'yearly'; interval?: number };

/** When an event begins for the first time, and how it repeats. */
export type ExportedEvent = { start: number; recurrence?: Recurrence & { endDate?: string } };

type Rule = Pick<Alarm, 'date' | 'repeatType' | 'repeat'> & Partial<Pick<Alarm, 'endDate' | 'creatorTimezone'>>;

const simple: Readonly<Record<string, Recurrence>> = {
  monthly: { frequency: 'monthly' },
  yearly: { frequency: 'yearly' },
};

/** These repeat every so many of them, if their text is a number. */
const counted: Readonly<Record<string, Recurrence['frequency']>> = {
  days: 'daily',
  weeks: 'weekly',
  months: 'monthly',
  years: 'yearly',
};

function findRecurrence({ repeatType, repeat }: Rule): Recurrence | undefined {
  const frequency = counted[repeatType];
  if (!frequency) {
    return simple[repeatType];
  }
  return /^[1-9]\d*$/.test(repeat) ? { frequency, interval: Number(repeat) } : undefined;
}

/** One event for each weekday on which the alarm comes here, in the week of its date. */
function getWeeklyEvents({ date, repeatType, repeat, creatorTimezone }: Rule): ExportedEvent[] {
  const timezone = session.timezone();
  const day = getPhoneDay(date);
  const creatorsDay = getDay(getWallTime(date, getUsableTimezone(creatorTimezone)));
  const weekdays = getWeekdays(readDayList(shiftWeekdays(repeatType, repeat, day - creatorsDay)));
  if (weekdays.length === 7) {
    return [{ start: date, recurrence: { frequency: 'daily' } }];
  }
  return weekdays.map((weekday) => ({
    start: getInstant(getWallTime(date, timezone) + (weekday - getWeekday(day)) * MSEC_IN_DAY, timezone),
    recurrence: { frequency: 'weekly' },
  }));
}

function getEvents(rule: Rule): ExportedEvent[] {
  if (rule.repeatType === '') {
    return [{ start: rule.date }];
  }
  if (rule.repeatType === 'daysOfWeek') {
    return getWeeklyEvents(rule);
  }
  const recurrence = findRecurrence(rule);
  return recurrence ? [{ start: rule.date, recurrence }] : [];
}

/** The events that say in a calendar when the alarm comes; none if a calendar has no words for its rule. */
export function getExportedEvents(rule: Rule): ExportedEvent[] {
  const endDate = rule.endDate ? new Date(rule.endDate).toISOString() : undefined;
  return getEvents(rule).map(({ start, recurrence }) => ({
    start,
    ...(recurrence && { recurrence: { ...recurrence, ...(endDate && { endDate }) } }),
  }));
}
