import { RepeatTypes } from '../../core/constants/alarm.ts';
import { UserAnalyticsEvents, type AnalyticsEvent } from '../../core/constants/analytics.ts';
import { I18n } from '../../core/I18n.ts';
import { getPeople } from '../alarm/participants.ts';
import { readMonthDayRule } from '../repeat/repeatStrings.ts';
import { getDayOfMonth, getMonth } from '../time/calendar.ts';
import { getPhoneDay } from '../time/days.ts';
import type { AlarmForm } from './form.ts';

/** An alarm that would leave out some months or years is saved only after a "Yes". */
export type Question = {
  message: string;
  /** Names of the events that tell of the question, and of a "Yes". */
  asked: AnalyticsEvent;
  saved: AnalyticsEvent;
  parameters?: { dayOfMonth: string; hasParticipants: string };
};

const FEBRUARY = 1;

function askAboutDay(form: AlarmForm, dayOfMonth: number, message: string): Question {
  return {
    message,
    asked: UserAnalyticsEvents.USER_TRIED_TO_SAVE_ALARM_ON_END_DATES_OF_MONTH,
    saved: UserAnalyticsEvents.USER_SAVED_ALARM_ON_END_DATES_OF_MONTH,
    parameters: { dayOfMonth: String(dayOfMonth), hasParticipants: String(getPeople(form).length > 0) },
  };
}

function askAboutFifthWeekday(dayName: string): Question {
  return {
    message: I18n.t('alarmRingMessageForSpecificDayOfWeekInMonth', {
      weekNumberOfDayInMonth: '5',
      dayName: I18n.lookUp(dayName),
    }),
    asked: UserAnalyticsEvents.USER_TRIED_TO_SAVE_ALARM_ON_FIFTH_DAY_OF_WEEK_IN_MONTH,
    saved: UserAnalyticsEvents.USER_SAVED_ALARM_ON_FIFTH_DAY_OF_WEEK_IN_MONTH,
  };
}

/** What to ask before the form is saved, if anything. */
export function findQuestion(form: AlarmForm): Question | undefined {
  const { repeatType, repeat, date } = form;
  const rule = readMonthDayRule(repeatType, repeat);
  const day = getPhoneDay(date);
  const dayOfMonth = getDayOfMonth(day);
  switch (repeatType) {
    case RepeatTypes.MONTHLY:
    case RepeatTypes.MONTHS:
      if (rule.kind === 'nthWeekday') {
        return rule.n === 5 ? askAboutFifthWeekday(rule.dayName) : undefined;
      }
      return rule.kind === 'sameDay' && dayOfMonth > 28
        ? askAboutDay(form, dayOfMonth, I18n.t('alarmRingMessageForSpecificDates', { dayOfMonth }))
        : undefined;
    case RepeatTypes.YEARLY:
    case RepeatTypes.YEARS:
      return rule.kind === 'sameDay' && dayOfMonth === 29 && getMonth(day) % 12 === FEBRUARY
        ? askAboutDay(form, dayOfMonth, I18n.t('alarmRingMessageForSpecificYear'))
        : undefined;
    default:
      return undefined;
  }
}
