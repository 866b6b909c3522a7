import {
  AlarmCreationModes,
  AlarmCreationSources,
  AlarmTypes,
  RepeatTypes,
  TIMEZONE_SETTINGS,
  UNCATEGORIZED_ALARM_CATEGORY_ID,
} from '../../core/constants/alarm.ts';
import { computeRingerSettings } from '../alarm/ringerSettings.ts';
import type { Alarm } from '../records/alarm.ts';
import { subtractDayFromWeeklyRepetitionString } from '../repeat/dayShifts.ts';
import { getFirstRing, getNextDayOf, getStartOfRule } from '../rings/beginning.ts';
import { getOccurrenceAfter } from '../rings/occurrences.ts';
import { session } from '../session.ts';
import { getDay } from '../time/calendar.ts';
import { getWallTime } from '../time/zones.ts';
import { getTimezoneOfAlarm, showClockTime } from './clockTime.ts';
import type { AlarmForm } from './form.ts';

/** An hourly rule is edited as a whole, from the start of its day; all others from their next ring on. */
function getShownDate(alarm: Alarm): number {
  const now = session.now();
  const ring = getFirstRing(alarm);
  const isLongPast = ring + session.settings().alarmPreviousOccurrenceThreshold < now;
  const next = alarm.repeatType ? getOccurrenceAfter(alarm, now) : isLongPast && getNextDayOf(alarm, now);
  return showClockTime(getStartOfRule({ ...alarm, date: next || alarm.date }), getTimezoneOfAlarm(alarm));
}

/** The list of weekdays is stored for the creator, who may be reminded only after midnight. */
function getShownRepeat(alarm: Alarm): string {
  const timezone = getTimezoneOfAlarm(alarm);
  const isDayBefore =
    alarm.repeatType === RepeatTypes.DAYS_OF_WEEK &&
    getDay(getWallTime(getFirstRing(alarm), timezone)) < getDay(getWallTime(alarm.date, timezone));
  return isDayBefore ? subtractDayFromWeeklyRepetitionString(alarm.repeat) : alarm.repeat;
}

/** The form of an own alarm as it is opened for editing. */
export function fillForm(alarm: Alarm, alarmCategoryId: string = UNCATEGORIZED_ALARM_CATEGORY_ID): AlarmForm {
  const { id, name, type, repeatType, endDate, backupGroup, backupContacts, recipient } = alarm;
  const { defaultCascadingAlarmInterval, defaultRecipientAlarmInterval, ...defaults } = session.settings();
  return {
    ...{ id, name, type, repeatType, backupGroup, recipient, alarmCategoryId },
    date: getShownDate(alarm),
    repeat: getShownRepeat(alarm),
    endDate: endDate && repeatType ? showClockTime(endDate, getTimezoneOfAlarm(alarm)) : defaults.defaultAlarmEndDate,
    creationMode: AlarmCreationModes.NORMAL_ALARM,
    source: alarm.source ?? AlarmCreationSources.CREATED_MANUALLY,
    backupContacts: [...backupContacts].sort((a, b) => (a.order ?? 0) - (b.order ?? 0)),
    cascadingAlarmInterval:
      alarm.cascadingAlarmInterval ?? (type === AlarmTypes.CASCADING ? defaultCascadingAlarmInterval : null),
    recipientAlarmInterval:
      alarm.recipientAlarmInterval ?? (type === AlarmTypes.RECIPIENT ? defaultRecipientAlarmInterval : null),
    preReminderDuration: alarm.preReminderDuration ?? defaults.defaultPreReminderDuration,
    ringerSettings: computeRingerSettings(alarm.ringerSettings),
    creatorTimezone: getTimezoneOfAlarm(alarm),
    timezoneSetting: alarm.timezoneSetting ?? TIMEZONE_SETTINGS.DEVICE,
    notes: alarm.notes ?? '',
    alarmPhotoUrl: alarm.alarmPhotoUrl ?? '',
  };
}
