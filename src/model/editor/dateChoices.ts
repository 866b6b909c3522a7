import { MSEC_IN_DAY, RepeatTypes } from '../../core/constants/alarm.ts';
import type { AlarmRepetition } from '../records/alarm.ts';
import { session } from '../session.ts';
import { getDayOfMonth, getFirstDayOfMonth, getLastDayOfMonth, getMonth } from '../time/calendar.ts';
import { getPhoneDay } from '../time/days.ts';
import { getInstant } from '../time/zones.ts';

const distances = {
  next7Days: { days: 7 },
  next30Days: { days: 30 },
  next12Months: { months: 12 },
  next10Years: { months: 120 },
} as const;

/** Each is the key of its text. */
type EndDateChoice = 'noEndDate' | keyof typeof distances | 'chooseDate';

/** The ends that a menu offers; none for an alarm that rings once. */
export function getEndDateChoices(repeatType: AlarmRepetition['repeatType']): EndDateChoice[] {
  switch (repeatType) {
    case RepeatTypes.DAYS:
    case RepeatTypes.DAYS_OF_WEEK:
    case RepeatTypes.WEEKS:
      return ['noEndDate', 'next30Days', 'next12Months', 'chooseDate'];
    case RepeatTypes.EVERY_N_HOURS:
    case RepeatTypes.HOURS_AND_MINUTES:
    case RepeatTypes.EVERY_M_HOURS_AND_N_MINUTES:
      return ['noEndDate', 'next7Days', 'next30Days', 'chooseDate'];
    case RepeatTypes.MONTHLY:
    case RepeatTypes.MONTHS:
      return ['noEndDate', 'next12Months', 'chooseDate'];
    case RepeatTypes.YEARLY:
    case RepeatTypes.YEARS:
      return ['noEndDate', 'next10Years', 'chooseDate'];
    case '':
      return [];
  }
}

/** The last second of a day on this phone. */
function getEndOfDay(day: number): number {
  return getInstant((day + 1) * MSEC_IN_DAY - 1000, session.timezone());
}

/** The end that stands for the day of `date`. */
export function getEndDate(date: number): number {
  return getEndOfDay(getPhoneDay(date));
}

/** So far from today. 29 February becomes 28 February where there is none. */
export function getEndDateOfChoice(choice: Exclude<EndDateChoice, 'chooseDate'>): number {
  if (choice === 'noEndDate') {
    return session.settings().defaultAlarmEndDate;
  }
  const today = getPhoneDay(session.now());
  const distance = distances[choice];
  if ('days' in distance) {
    return getEndOfDay(today + distance.days);
  }
  const month = getMonth(today) + distance.months;
  return getEndOfDay(Math.min(getFirstDayOfMonth(month) + getDayOfMonth(today) - 1, getLastDayOfMonth(month)));
}

/** Yesterday: pickers offer no earlier day. */
export function getEarliestDate(): number {
  return getInstant((getPhoneDay(session.now()) - 1) * MSEC_IN_DAY, session.timezone());
}
