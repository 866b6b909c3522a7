/*
 * Turns a repeat rule and the alarm's first day into a `RingDays`, and searches it for the ringing
 * day at or before a day, or after it. Days and months are plain running numbers, so periods come
 * from a division. `findRingDays` picks the builder for a rule, and the search functions then need
 * only `getPeriod` and `getDayIn`, whatever the rule was.
 */
import { RepeatTypes } from '../../core/constants/alarm.ts';
import {
  getDayOfMonth,
  getFirstDayOfMonth,
  getLastDayOfMonth,
  getLastWeekdayUpTo,
  getMonth,
  getWeekday,
} from '../time/calendar.ts';
import {
  getRepeatOptionsForOddAndEvenNumberedDaysRepetition,
  getWeekdays,
  isOddOrEvenDaysRepetition,
  readDayList,
  readMonthDayRule,
  readNumber,
} from './repeatStrings.ts';

/**
 * The days on which a rule rings. They lie in periods of equal length in days or months, each with one ringing day or
 * none, so the days around any date are found without visiting those before it. The alarm's first day is in period 0.
 */
export type RingDays = {
  /**
   * Negative for days in periods before the alarm's first.
   */
  getPeriod(day: number): number;
  /**
   * Days must rise with the period, as the searches stop at the first one that fits.
   */
  getDayIn(period: number): number | undefined;
};

/** 31 December 9999. */
export const LAST_DAY = 2_932_896;

/** The fifth Friday of February is the rarest day that a rule can name: once in 28 years, or 40 around 2100. */
const LONGEST_SEARCH = 500;

/**
 * With first day 100 and interval 3, day 107 is in period floor(7 / 3) = 2, which rings on day
 * 106. The interval must be at least 1, which callers check.
 */
function everyNDays(interval: number, firstDay: number): RingDays {
  return {
    getPeriod: (day) => Math.floor((day - firstDay) / interval),
    getDayIn: (period) => firstDay + period * interval,
  };
}

/**
 * Each day is a period of its own, and the first day rings only if it matches too. Without `isOdd`
 * the day of the month does not matter.
 */
export function everyMatchingDay(weekdays: readonly number[], firstDay: number, isOdd?: boolean): RingDays | undefined {
  if (weekdays.length === 0) {
    return undefined;
  }
  const matches = (day: number) =>
    weekdays.includes(getWeekday(day)) && (isOdd === undefined || (getDayOfMonth(day) % 2 === 1) === isOdd);
  return {
    getPeriod: (day) => day - firstDay,
    getDayIn: (period) => (matches(firstDay + period) ? firstDay + period : undefined),
  };
}

/**
 * Period 0 gives `firstDay` without asking the `getDayIn` passed in, so an alarm's own date rings
 * even if the rule would choose another day of that month.
 */
function everyNMonths(interval: number, firstDay: number, getDayIn: (month: number) => number | undefined): RingDays {
  const firstMonth = getMonth(firstDay);
  return {
    getPeriod: (day) => Math.floor((getMonth(day) - firstMonth) / interval),
    getDayIn: (period) => (period === 0 ? firstDay : getDayIn(firstMonth + period * interval)),
  };
}

/** Months that are too short for the day are left out. */
function everyNMonthsOnSameDay(interval: number, firstDay: number): RingDays {
  const dayOfMonth = getDayOfMonth(firstDay);
  return everyNMonths(interval, firstDay, (month) => {
    // For the 31st, February's first day plus 30 lands in March, past February's last day, so that
    // month has no ring.
    const day = getFirstDayOfMonth(month) + dayOfMonth - 1;
    return day <= getLastDayOfMonth(month) ? day : undefined;
  });
}

function everyNthWeekday(n: number, interval: number, firstDay: number): RingDays {
  // The weekday comes from the alarm's date; the day name in the rule's text is not used.
  const weekday = getWeekday(firstDay);
  return everyNMonths(interval, firstDay, (month) => {
    // The last such weekday up to the 7th is the month's first. If the 1st is a Wednesday, the
    // first Friday is the 3rd and the second is 3 + 7 = 10. A fifth one may fall outside the
    // month.
    const day = getLastWeekdayUpTo(getFirstDayOfMonth(month) + 6, weekday) + (n - 1) * 7;
    return day <= getLastDayOfMonth(month) ? day : undefined;
  });
}

function findMonthOrYearDays(repeatType: string, repeat: string, firstDay: number): RingDays | undefined {
  const months = repeatType === RepeatTypes.YEARS ? 12 : 1;
  const rule = readMonthDayRule(repeatType, repeat);
  switch (rule.kind) {
    case 'lastDay':
      // The first day moves to the end of its month, since period 0 would otherwise ring on the
      // alarm's own date.
      return everyNMonths(months, getLastDayOfMonth(getMonth(firstDay)), getLastDayOfMonth);
    case 'nthWeekday':
      // An unreadable n is NaN, fails both comparisons and so gives no days.
      return rule.n >= 1 && rule.n <= 5 ? everyNthWeekday(rule.n, months, firstDay) : undefined;
    case 'lastWeekday': {
      const weekday = getWeekday(firstDay);
      return everyNMonths(months, firstDay, (month) => getLastWeekdayUpTo(getLastDayOfMonth(month), weekday));
    }
    case 'sameDay':
      // Years are counted in months: every 2 years is an interval of 24.
      return rule.interval >= 1 ? everyNMonthsOnSameDay(rule.interval * months, firstDay) : undefined;
  }
}

/** The ringing days of the rules that ring once a day. Nothing for all others and for rules that cannot be used. */
export function findRingDays(repeatType: string, repeat: string, firstDay: number): RingDays | undefined {
  switch (repeatType) {
    case RepeatTypes.DAYS_OF_WEEK:
      return everyMatchingDay(getWeekdays(readDayList(repeat)), firstDay);
    case RepeatTypes.DAYS: {
      // Must come before the number is read, as these texts begin with a word and would give NaN.
      if (isOddOrEvenDaysRepetition(repeat)) {
        const { isOdd, selectedDays } = getRepeatOptionsForOddAndEvenNumberedDaysRepetition(repeat);
        return everyMatchingDay(getWeekdays(selectedDays), firstDay, isOdd);
      }
      const days = readNumber(repeat);
      return days >= 1 ? everyNDays(days, firstDay) : undefined;
    }
    case RepeatTypes.WEEKS: {
      const weeks = readNumber(repeat);
      return weeks >= 1 ? everyNDays(weeks * 7, firstDay) : undefined;
    }
    case RepeatTypes.MONTHLY:
      return everyNMonthsOnSameDay(1, firstDay);
    case RepeatTypes.YEARLY:
      return everyNMonthsOnSameDay(12, firstDay);
    case RepeatTypes.MONTHS:
    case RepeatTypes.YEARS:
      return findMonthOrYearDays(repeatType, repeat, firstDay);
    default:
      return undefined;
  }
}

export function findRingDayUpTo(day: number, ringDays: RingDays): number | undefined {
  // The day's own period may ring only after it, so the search steps back, but not past period 0,
  // where the alarm begins.
  for (let period = ringDays.getPeriod(day); period >= 0; period -= 1) {
    const found = ringDays.getDayIn(period);
    if (found !== undefined && found <= day) {
      return found;
    }
  }
  return undefined;
}

export function findFirstRingDay(ringDays: RingDays): number | undefined {
  // The explicit start keeps the default from calling `getPeriod` with -Infinity.
  return findRingDayAfter(-Infinity, ringDays, 0);
}

export function findRingDayAfter(
  day: number,
  ringDays: RingDays,
  start = Math.max(0, ringDays.getPeriod(day)),
): number | undefined {
  // Starts in the day's own period, which may still hold a later ring. The limit ends the search
  // if no period yields a day.
  for (let period = start; period < start + LONGEST_SEARCH; period += 1) {
    const found = ringDays.getDayIn(period);
    if (found !== undefined && found > day) {
      // Later periods only give later days, so a day past the limit ends the search.
      return found <= LAST_DAY ? found : undefined;
    }
  }
  return undefined;
}
