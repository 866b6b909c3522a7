import { MSEC_IN_DAY, MSEC_IN_HOUR, RepeatAllDays } from '../../core/constants/alarm.ts';
import { hasForm, isListOf, isNullable, isNumber, isText, isYesNo } from '../../core/guards.ts';
import { I18n } from '../../core/I18n.ts';
import { isStoredRepeatType } from '../checks/alarm.ts';
import { createPushKey } from '../pushKey.ts';
import type { Alarm } from '../records/alarm.ts';
import { getNextDateForAlarm } from '../repeat/occurrencesOfRule.ts';
import { session } from '../session.ts';
import { getFirstDayOfMonth, getLastWeekdayUpTo, getMonth } from '../time/calendar.ts';
import { getPhoneDay } from '../time/days.ts';
import { getFormattedDateAsStringInTimezone } from '../time/texts.ts';
import { getTimezoneOffsetForTimezone } from '../time/timezones.ts';
import { getInstant } from '../time/zones.ts';
import { getDefaultRingerSettings } from './ringerSettings.ts';

/** An alarm suggested to a new user. */
export type WelcomeAlarmTemplate = Pick<Alarm, 'name' | 'repeatType' | 'repeat'> & {
  /** Starts the repetition. */
  date: number;
  /** Ticked from the start. */
  selected: boolean;
  notes?: string | null;
};

export type WelcomeAlarm = { alarm: Alarm; selected: boolean };

const everyDay = RepeatAllDays.join(',');
const SUNDAY = 0;

function createTemplates(): WelcomeAlarmTemplate[] {
  const timezone = session.timezone();
  const today = getPhoneDay(session.now());
  const at = (day: number, hours: number) => getInstant(day * MSEC_IN_DAY + hours * MSEC_IN_HOUR, timezone);
  const firstWeekOfNextMonth = getFirstDayOfMonth(getMonth(today - 1) + 1);
  return [
    {
      name: I18n.t('wakeupAlarmName'),
      date: at(today, 7),
      repeatType: 'daysOfWeek',
      repeat: 'every_mon,every_tue,every_wed,every_thu,every_fri',
      selected: true,
    },
    {
      name: I18n.t('exerciseAlarmName'),
      date: at(today, 18),
      repeatType: 'daysOfWeek',
      repeat: everyDay,
      selected: false,
    },
    {
      name: I18n.t('drinkWaterAlarmName'),
      date: at(today, 9),
      repeatType: 'everyNHours',
      repeat: `9:0:19:0:2:${everyDay}`,
      selected: true,
    },
    {
      name: I18n.t('payUtilityBills'),
      date: at(getLastWeekdayUpTo(firstWeekOfNextMonth + 6, SUNDAY), 11),
      repeatType: 'months',
      repeat: 'dayOfWeekInMonth:1:sunday',
      selected: false,
    },
  ];
}

function createWelcomeAlarm(
  template: WelcomeAlarmTemplate,
  creatorName: string,
  creatorMobileNumber: string,
): WelcomeAlarm[] {
  const now = session.now();
  const timezone = session.timezone();
  const settings = session.settings();
  const { name, notes, repeatType, repeat, selected } = template;
  const date = getNextDateForAlarm(template.date, settings.defaultAlarmEndDate, repeatType, repeat, timezone);
  if (date === undefined) {
    return [];
  }
  const alarm: Alarm = {
    id: createPushKey(),
    name,
    date,
    firstAlarmDate: date,
    backupGroup: null,
    backupContacts: [],
    notes: notes ?? '',
    status: true,
    repeatType,
    repeat,
    type: 'Personal',
    cascadingAlarmInterval: settings.defaultCascadingAlarmInterval,
    creator: session.userId() ?? '',
    creatorName,
    creatorMobileNumber,
    lastUpdatedAt: now,
    recipient: null,
    creatorTimezoneOffset: getTimezoneOffsetForTimezone(timezone),
    timezoneSetting: 'device',
    preReminderDuration: settings.defaultPreReminderDuration,
    creatorTimezone: timezone,
    dateString: getFormattedDateAsStringInTimezone(date, timezone),
    historyStartDate: now,
    ringerSettings: getDefaultRingerSettings(),
    endDate: settings.defaultAlarmEndDate,
    release: settings.release,
    source: 'createdManually',
  };
  return [{ alarm, selected }];
}

/** Complete alarms, each due at its next occurrence. A template that never rings is left out. */
export function configureWelcomeAlarms(
  templates: WelcomeAlarmTemplate[],
  creatorName: string,
  creatorMobileNumber: string,
): WelcomeAlarm[] {
  return templates.flatMap((template) => createWelcomeAlarm(template, creatorName, creatorMobileNumber));
}

const isTemplateList = isListOf(
  hasForm<WelcomeAlarmTemplate>({
    name: isText,
    date: isNumber,
    repeatType: isStoredRepeatType,
    repeat: isText,
    selected: isYesNo,
    notes: isNullable(isText),
  }),
);

function readTemplates(text: string | null): WelcomeAlarmTemplate[] | undefined {
  try {
    const templates: unknown = JSON.parse(text ?? '');
    return isTemplateList(templates) ? templates : undefined;
  } catch {
    return undefined;
  }
}

export function getWelcomeAlarmsFromClient(creatorName: string, creatorMobileNumber: string): WelcomeAlarm[] {
  return configureWelcomeAlarms(createTemplates(), creatorName, creatorMobileNumber);
}

/** What to suggest to a new user. The list that this phone may have stored goes first, when it can be read. */
export function getWelcomeAlarms(
  storedTemplates: string | null,
  creatorName: string,
  creatorMobileNumber: string,
): WelcomeAlarm[] {
  const templates = readTemplates(storedTemplates);
  return templates
    ? configureWelcomeAlarms(templates, creatorName, creatorMobileNumber)
    : getWelcomeAlarmsFromClient(creatorName, creatorMobileNumber);
}
