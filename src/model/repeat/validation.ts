import { RepeatTypes } from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';
import {
  getRepeatOptionsForOddAndEvenNumberedDaysRepetition,
  isOddOrEvenDaysRepetition,
  readDayList,
  readHourlyRepetition,
  readMonthDayRule,
  readNumber,
} from './repeatStrings.ts';

type Refusal =
  | 'selectAtLeastOneDayForRepetition'
  | 'chooseNumberOfDaysForAlarmRepetition'
  | 'chooseNumberOfWeeksForAlarmRepetition'
  | 'chooseNumberOfMonthsForAlarmRepetition'
  | 'chooseNumberOfYearsForAlarmRepetition';

function checkDays(selectedDays: readonly string[]): Refusal | undefined {
  return selectedDays.length === 0 ? 'selectAtLeastOneDayForRepetition' : undefined;
}

function checkNumber(number: number, refusal: Refusal): Refusal | undefined {
  return number ? undefined : refusal;
}

function findRefusal(repeatType: string, repeat: string): Refusal | undefined {
  switch (repeatType) {
    case RepeatTypes.DAYS_OF_WEEK:
      return checkDays(readDayList(repeat));
    case RepeatTypes.EVERY_N_HOURS:
    case RepeatTypes.HOURS_AND_MINUTES:
      return checkDays(readHourlyRepetition(repeat).selectedDays);
    case RepeatTypes.DAYS:
      return isOddOrEvenDaysRepetition(repeat)
        ? checkDays(getRepeatOptionsForOddAndEvenNumberedDaysRepetition(repeat).selectedDays)
        : checkNumber(readNumber(repeat), 'chooseNumberOfDaysForAlarmRepetition');
    case RepeatTypes.WEEKS:
      return checkNumber(readNumber(repeat), 'chooseNumberOfWeeksForAlarmRepetition');
    case RepeatTypes.MONTHS:
    case RepeatTypes.YEARS: {
      const rule = readMonthDayRule(repeatType, repeat);
      const isMonths = repeatType === RepeatTypes.MONTHS;
      const refusal = isMonths ? 'chooseNumberOfMonthsForAlarmRepetition' : 'chooseNumberOfYearsForAlarmRepetition';
      return rule.kind === 'sameDay' ? checkNumber(rule.interval, refusal) : undefined;
    }
    default:
      return undefined;
  }
}

/** What to tell the user about a rule that cannot be saved; nothing to tell gives an empty text. */
export function validateRepetition(repeatType: string, repeat: string): string {
  const refusal = findRefusal(repeatType, repeat);
  return refusal ? I18n.t(refusal) : '';
}
