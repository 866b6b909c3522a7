import {
  REPEAT_EVERY_N_DAYS_REPEAT_STRING,
  REPEAT_EVERY_N_MONTHS_REPEAT_STRING,
  REPEAT_EVERY_N_YEARS_REPEAT_STRING,
  UserAnalyticsEvents,
  type AnalyticsEvent,
} from '../../../core/constants/analytics';
import { RepeatAllDays } from '../../../core/constants/alarm';
import type { TextKey } from '../../../i18n/en';
import type { AlarmRepetition } from '../../../model/records/alarm';
import {
  getRepeatOptionsForEveryMHoursAndNMinutesRepetition,
  getRepeatOptionsForOddAndEvenNumberedDaysRepetition,
  isOddOrEvenDaysRepetition,
  readMonthDayRule,
  readNumber,
} from '../../../model/repeat/repeatStrings';

/** The custom repetitions are named like their repeat types. */
export type Frequency = 'everyMHoursNMinutes' | 'days' | 'weeks' | 'months' | 'years';

type FrequencyRules = {
  /** What its panel starts from. An alarm without such a rule gives an empty text. */
  read: (repeat: string) => string;
  /** What is stored of the panel's text. */
  write: (draft: string) => string;
  /** Why the panel's text cannot be saved. */
  refuse: (draft: string) => TextKey | undefined;
  /** What is logged, and the word for a plain number in it. */
  event?: { name: AnalyticsEvent; everyN: string };
};

/** What a number field keeps of what is typed: up to five digits, without zeros before them. */
export function readDigits(text: string): string {
  const digits = /^\d{1,5}/.exec(text.trim())?.[0];
  return digits ? String(Number(digits)) : '';
}

/** The same for a number of at least 1. */
export function readCount(text: string): string {
  const digits = readDigits(text);
  return digits === '0' ? '' : digits;
}

const asItIs = (repeat: string) => repeat;

/** A field left empty counts as 0. */
function completeSteps(repeat: string): string {
  const { hours, minutes } = getRepeatOptionsForEveryMHoursAndNMinutesRepetition(repeat);
  return `${hours || 0}:${minutes || 0}`;
}

/** Older alarms may name no day: they show all of them, and are stored with what they show. */
function completeDays(repeat: string): string {
  const [parity] = repeat.split(':');
  return isOddOrEvenDaysRepetition(repeat) &&
    getRepeatOptionsForOddAndEvenNumberedDaysRepetition(repeat).selectedDays.length === 0
    ? `${parity}:${RepeatAllDays.join(',')}`
    : repeat;
}

function refuseDays(repeat: string): TextKey | undefined {
  if (isOddOrEvenDaysRepetition(repeat)) {
    const { selectedDays } = getRepeatOptionsForOddAndEvenNumberedDaysRepetition(repeat);
    return selectedDays.length === 0 ? 'selectAtleastOneDay' : undefined;
  }
  return readNumber(repeat) > 0 ? undefined : 'chooseADaysConfiguration';
}

/** A rule that the date does not offer may stay; every 0 months never rings. */
function isDayRule(repeatType: 'months' | 'years', repeat: string): boolean {
  const rule = readMonthDayRule(repeatType, repeat);
  return rule.kind !== 'sameDay' || rule.interval > 0;
}

/** In the order of their list. */
export const frequencies: Record<Frequency, FrequencyRules> = {
  everyMHoursNMinutes: {
    read: (repeat) => (repeat ? completeSteps(repeat) : ''),
    write: completeSteps,
    refuse: (draft) => (completeSteps(draft) === '0:0' ? 'selectAtLeastOneHourOrMinute' : undefined),
  },
  days: {
    read: completeDays,
    write: asItIs,
    refuse: refuseDays,
    event: { name: UserAnalyticsEvents.CHOOSE_DAY_REPEAT_TYPE, everyN: REPEAT_EVERY_N_DAYS_REPEAT_STRING },
  },
  weeks: {
    read: readCount,
    write: asItIs,
    refuse: (draft) => (readNumber(draft) > 0 ? undefined : 'numberOfWeeksShouldBeAtLeastOne'),
  },
  months: {
    read: asItIs,
    write: asItIs,
    refuse: (draft) => (isDayRule('months', draft) ? undefined : 'chooseAMonthsConfiguration'),
    event: { name: UserAnalyticsEvents.CHOOSE_MONTHLY_REPEAT_TYPE, everyN: REPEAT_EVERY_N_MONTHS_REPEAT_STRING },
  },
  years: {
    read: asItIs,
    write: asItIs,
    refuse: (draft) => (isDayRule('years', draft) ? undefined : 'chooseAYearsConfiguration'),
    event: { name: UserAnalyticsEvents.CHOOSE_YEARLY_REPEAT_TYPE, everyN: REPEAT_EVERY_N_YEARS_REPEAT_STRING },
  },
};

export const isFrequency = (repeatType: string): repeatType is Frequency => Object.hasOwn(frequencies, repeatType);

/** The text from which a panel starts: the alarm's own, if it is of this frequency. */
export const startPanel = (frequency: Frequency, { repeatType, repeat }: AlarmRepetition): string =>
  frequencies[frequency].read(repeatType === frequency ? repeat : '');
