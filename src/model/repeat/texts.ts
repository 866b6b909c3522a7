import {
  GMT_TIMEZONE_NAME,
  MSEC_IN_HOUR,
  MSEC_IN_MINUTE,
  RepeatDayToShortDayMapping,
  RepeatTypes,
  Weekdays,
  Weekends,
} from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';
import { getDayOfWeekInMonthOrdinal } from '../time/names.ts';
import { getTimeAsStringForTimezone } from '../time/texts.ts';
import { createSelectedDaysString, getEveryDayName, joinShortDayNames } from './dayNames.ts';
import {
  getRepeatOptionsForEveryMHoursAndNMinutesRepetition,
  getRepeatOptionsForOddAndEvenNumberedDaysRepetition,
  isHourlyRepetition,
  isOddOrEvenDaysRepetition,
  readDayList,
  readHourlyRepetition,
  readMonthDayRule,
  readNumber,
} from './repeatStrings.ts';

/* How an alarm repeats, in words. */

/** "2 hours 30 minutes" */
export function computeHoursAndMinutesStringFromMinutes(allMinutes: number): string {
  const hours = Math.floor(allMinutes / 60);
  const minutes = allMinutes % 60;
  return [hours && I18n.t('hours', { count: hours }), minutes && I18n.t('minutes', { count: minutes })]
    .filter(Boolean)
    .join(' ');
}

/** What passes midnight goes on with the next day. */
export function createTimeString(hours: number, minutes: number): string {
  return getTimeAsStringForTimezone(hours * MSEC_IN_HOUR + minutes * MSEC_IN_MINUTE, GMT_TIMEZONE_NAME);
}

function areAllIn(shortNames: readonly string[], days: readonly string[]): boolean {
  const namesByKey: Readonly<Record<string, string>> = RepeatDayToShortDayMapping;
  return days.length === shortNames.length && days.every((day) => shortNames.includes(namesByKey[day] ?? ''));
}

function describeDaysOfWeek(days: readonly string[]): string {
  if (days.length === 7) {
    return I18n.t('everyDayString');
  }
  if (areAllIn(Weekdays, days)) {
    return I18n.t('weekdays');
  }
  if (areAllIn(Weekends, days)) {
    return I18n.t('weekends');
  }
  const [onlyDay = ''] = days;
  return days.length === 1 ? getEveryDayName(onlyDay) : `${I18n.t('every')} ${joinShortDayNames(days)}`;
}

/** Texts show 0 for a number that cannot be read. */
function readCount(text: string): number {
  return readNumber(text) || 0;
}

function describeDays(repeat: string): string {
  if (!isOddOrEvenDaysRepetition(repeat)) {
    return I18n.t('everyNDays', { count: readCount(repeat) });
  }
  const { isOdd, selectedDays } = getRepeatOptionsForOddAndEvenNumberedDaysRepetition(repeat);
  return I18n.t(isOdd ? 'daysRepetitionOddString' : 'daysRepetitionEvenString', {
    daysString: createSelectedDaysString(selectedDays),
    count: selectedDays.length < 7 ? 1 : selectedDays.length,
  });
}

function describeMonths(repeat: string): string {
  const rule = readMonthDayRule(RepeatTypes.MONTHS, repeat);
  switch (rule.kind) {
    case 'lastDay':
      return I18n.t('lastDayOfMonth');
    case 'nthWeekday': {
      const weekNumberOfDayInMonth = getDayOfWeekInMonthOrdinal(rule.n);
      return I18n.t('dayOfWeekInMonth', { weekNumberOfDayInMonth, dayName: I18n.lookUp(rule.dayName) });
    }
    case 'lastWeekday':
      return I18n.t('lastDayOfWeekInMonth', { dayName: I18n.lookUp(rule.dayName) });
    case 'sameDay':
      return I18n.t('everyNMonths', { count: readCount(repeat) });
  }
}

/** Summaries leave out "every year". */
function describeYears(repeat: string, ending: '' | 'Summary'): string {
  const rule = readMonthDayRule(RepeatTypes.YEARS, repeat);
  if (rule.kind === 'sameDay') {
    return I18n.t('everyNYears', { count: readCount(repeat) });
  }
  const monthName = I18n.lookUp(rule.monthName);
  if (rule.kind === 'lastDay') {
    return I18n.t(`lastDayOfMonthInYear${ending}`, { monthName });
  }
  const dayName = I18n.lookUp(rule.dayName);
  if (rule.kind === 'lastWeekday') {
    return I18n.t(`lastDayOfWeekInMonthInYear${ending}`, { dayName, monthName });
  }
  const weekNumberOfDayInMonth = getDayOfWeekInMonthOrdinal(rule.n);
  return I18n.t(`dayOfWeekInMonthInYear${ending}`, { weekNumberOfDayInMonth, dayName, monthName });
}

function describeStepsRoundTheClock(repeat: string): string {
  const { hours, minutes } = getRepeatOptionsForEveryMHoursAndNMinutesRepetition(repeat);
  const texts = [I18n.t('hoursString', { count: hours || 0 }), I18n.t('minutesString', { count: minutes || 0 })];
  return I18n.t('everyMHoursAndNMinutesRepetitionString', { repeatString: texts.join(' ').trim() });
}

/** What the texts of an alarm that rings several times a day are made of. */
export type HourlyTextParts = {
  startTimeString: string;
  endTimeString: string;
  daysString: string;
  /** In hours or in minutes, as the rule counts. */
  interval: number;
};

/** The days belong to the full text only, the start also to that of the calendar. */
type HourlyTextForm = '' | 'ForCalendar' | 'ForAlarmSummary';

export function describeHourlyRepetition(repeatType: string, parts: HourlyTextParts, form: HourlyTextForm): string {
  const { interval: given, ...values } = parts;
  const interval = given || 0;
  if (repeatType === RepeatTypes.EVERY_N_HOURS) {
    return I18n.t(`everyNHoursRepetitionString${form}`, { ...values, count: interval });
  }
  const hoursAndMinutes = computeHoursAndMinutesStringFromMinutes(interval);
  return I18n.t(`everyNHoursAndMinutesRepetitionString${form}`, { ...values, hoursAndMinutes, minutes: interval });
}

function createHourlyTextParts(repeat: string): HourlyTextParts {
  const { startHours, startMins, endHours, endMins, interval, selectedDays } = readHourlyRepetition(repeat);
  return {
    startTimeString: createTimeString(startHours, startMins),
    endTimeString: createTimeString(endHours, endMins),
    daysString: createSelectedDaysString(selectedDays),
    interval,
  };
}

export function createAlarmRepetitionString(repeatType: string | undefined, repeat: string): string {
  switch (repeatType) {
    case RepeatTypes.MONTHLY:
      return I18n.t('monthly');
    case RepeatTypes.YEARLY:
      return I18n.t('yearly');
    case undefined:
    case '':
      return I18n.t('onceOnly');
    case RepeatTypes.DAYS_OF_WEEK:
      return describeDaysOfWeek(readDayList(repeat));
    case RepeatTypes.EVERY_N_HOURS:
    case RepeatTypes.HOURS_AND_MINUTES:
      return describeHourlyRepetition(repeatType, createHourlyTextParts(repeat), '');
    case RepeatTypes.EVERY_M_HOURS_AND_N_MINUTES:
      return describeStepsRoundTheClock(repeat);
    case RepeatTypes.DAYS:
      return describeDays(repeat);
    case RepeatTypes.WEEKS:
      return I18n.t('everyNWeeks', { count: readCount(repeat) });
    case RepeatTypes.MONTHS:
      return describeMonths(repeat);
    case RepeatTypes.YEARS:
      return describeYears(repeat, '');
    default:
      return '';
  }
}

/** For the one line of an alarm in a list. */
export function createAlarmRepetitionStringForAlarmSummary(repeatType: string | undefined, repeat: string): string {
  if (repeatType === RepeatTypes.YEARS) {
    return describeYears(repeat, 'Summary');
  }
  if (repeatType && isHourlyRepetition(repeatType)) {
    return describeHourlyRepetition(repeatType, createHourlyTextParts(repeat), 'ForAlarmSummary');
  }
  return createAlarmRepetitionString(repeatType, repeat);
}

/** For a day of the calendar, which needs no weekdays. */
export function createEventSummaryForAlarmRepeatingMultipleTimesADay(
  repeatType: string | undefined,
  repeat: string,
): string {
  return repeatType && isHourlyRepetition(repeatType)
    ? describeHourlyRepetition(repeatType, createHourlyTextParts(repeat), 'ForCalendar')
    : createAlarmRepetitionString(repeatType, repeat);
}
