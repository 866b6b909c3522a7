import {
  AlarmCreationModes,
  AlarmCreationSources,
  AlarmTypes,
  MSEC_IN_DAY,
  MSEC_IN_HOUR,
  MSEC_IN_MINUTE,
  RepeatTypes,
  TIMEZONE_SETTINGS,
  UNCATEGORIZED_ALARM_CATEGORY_ID,
} from '../../core/constants/alarm.ts';
import { computeRingerSettings } from '../alarm/ringerSettings.ts';
import type { Alarm } from '../records/alarm.ts';
import { subtractDayFromWeeklyRepetitionString } from '../repeat/dayShifts.ts';
import { isHourlyRepetition, readHourlyRepetition } from '../repeat/repeatStrings.ts';
import { getBuddyInterval } from '../rings/distances.ts';
import { getOccurrenceAfter } from '../rings/occurrences.ts';
import { session } from '../session.ts';
import { getDay } from '../time/calendar.ts';
import { shaveSecondsFromDate } from '../time/days.ts';
import { getInstant, getWallTime } from '../time/zones.ts';
import { getTimezoneOfAlarm, showClockTime } from './clockTime.ts';
import type { AlarmForm } from './form.ts';

/** An hourly rule is edited as a whole, from the start of its day; all others from their next ring on. */
function getStartOfRule({ repeatType, repeat }: Alarm, ring: number, timezone: string): number {
  if (!isHourlyRepetition(repeatType)) {
    return ring;
  }
  const { startHours, startMins } = readHourlyRepetition(repeat);
  const start = startHours * MSEC_IN_HOUR + startMins * MSEC_IN_MINUTE;
  const isTimeOfDay = Math.abs(start) <= MSEC_IN_DAY;
  return isTimeOfDay ? getInstant(getDay(getWallTime(ring, timezone)) * MSEC_IN_DAY + start, timezone) : ring;
}

/** The next time at which the clocks of the zone show the same as at `date`. */
function findNextDayAt(date: number, creatorTimezone: string): number | undefined {
  const daily = { date: shaveSecondsFromDate(date), repeatType: RepeatTypes.DAYS, repeat: '1', creatorTimezone };
  return getOccurrenceAfter(daily, session.now());
}

function getShownDate(alarm: Alarm): number {
  const timezone = getTimezoneOfAlarm(alarm);
  const interval = getBuddyInterval(alarm);
  if (alarm.repeatType) {
    const occurrence = getOccurrenceAfter(alarm, session.now()) ?? alarm.date;
    return showClockTime(getStartOfRule(alarm, occurrence - interval, timezone), timezone);
  }
  const date = alarm.date - interval;
  const isLongPast = date + session.settings().alarmPreviousOccurrenceThreshold < session.now();
  return showClockTime((isLongPast && findNextDayAt(date, timezone)) || date, timezone);
}

/** The list of weekdays is stored for the creator, who may be reminded only after midnight. */
function getShownRepeat(alarm: Alarm): string {
  const timezone = getTimezoneOfAlarm(alarm);
  const isDayBefore =
    alarm.repeatType === RepeatTypes.DAYS_OF_WEEK &&
    getDay(getWallTime(alarm.date - getBuddyInterval(alarm), timezone)) < getDay(getWallTime(alarm.date, timezone));
  return isDayBefore ? subtractDayFromWeeklyRepetitionString(alarm.repeat) : alarm.repeat;
}

/** The form of an own alarm as it is opened for editing. */
export function openAlarm(alarm: Alarm, alarmCategoryId: string = UNCATEGORIZED_ALARM_CATEGORY_ID): AlarmForm {
  const { id, name, type, repeatType, endDate, backupGroup, backupContacts, recipient } = alarm;
  const { defaultCascadingAlarmInterval, defaultRecipientAlarmInterval, ...defaults } = session.settings();
  return {
    ...{ id, name, type, repeatType, backupGroup, recipient, alarmCategoryId },
    date: getShownDate(alarm),
    repeat: getShownRepeat(alarm),
    endDate: endDate ? showClockTime(endDate, getTimezoneOfAlarm(alarm)) : defaults.defaultAlarmEndDate,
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
