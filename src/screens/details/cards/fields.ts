import { AlarmCreationModes, TIMEZONE_SETTINGS } from '../../../core/constants/alarm';
import { CascadingAlarmIntervals, RecipientAlarmIntervals } from '../../../core/constants/options';
import { I18n } from '../../../core/I18n';
import { limits } from '../../../core/limits';
import type { TextKey } from '../../../i18n/en';
import {
  computeRingerSettings,
  getAlarmParticipantPreReminderDuration,
  getAlarmParticipantRingerSettings,
  getRingerSettingsLabel,
} from '../../../model/alarm/ringerSettings';
import type { Alarm } from '../../../model/records/alarm';
import type { RingerSettings } from '../../../model/records/ringer';
import { createAlarmRepetitionString } from '../../../model/repeat/texts';
import { getBuddyInterval } from '../../../model/rings/distances';
import { isNeverReminded } from '../../../model/rings/rings';
import { createParticipantAlarmRepetitionString } from '../../../model/rings/texts';
import { getPreReminderDurationAsString } from '../../../model/texts/preReminder';
import {
  getLocalizedDayDateAsString,
  getLocalizedDayDateAsStringForTimezone,
  getLocalizedTimeAsString,
  getLocalizedTimeAsStringWithTimezone,
} from '../../../model/time/localeTexts';
import { getDateAsString } from '../../../model/time/texts';
import type { ShownAlarm } from '../useShownAlarm';

/** A row of the details: the key of its label, and what it says. */
export type Field = { label: TextKey; text: string };

type Shown = Pick<ShownAlarm, 'isOwn'> & {
  alarm: Alarm;
  standing: Pick<ShownAlarm['standing'], 'occurrence' | 'ring'>;
};

/** The user's own ring. Who made an alarm for a buddy wants to know when the buddy rings. */
export function getDateAndTime({ alarm, isOwn, standing }: Shown): [date: Field, time: Field] {
  const { type, timezoneSetting, creatorTimezone } = alarm;
  const moment = isOwn ? standing.occurrence - getBuddyInterval(alarm) : standing.ring;
  const timezone = isOwn && timezoneSetting === TIMEZONE_SETTINGS.EXPLICIT ? creatorTimezone : undefined;
  return [
    {
      label: 'date',
      text: timezone ? getLocalizedDayDateAsStringForTimezone(moment, timezone) : getLocalizedDayDateAsString(moment),
    },
    {
      label: isOwn && type === 'Recipient' ? 'timeForBuddy' : 'time',
      text: timezone ? getLocalizedTimeAsStringWithTimezone(moment, timezone) : getLocalizedTimeAsString(moment),
    },
  ];
}

function describeOwnReminder(alarm: Alarm, occurrence: number): string {
  if (isNeverReminded(alarm, alarm.creator)) {
    return I18n.t('dontRemindMe');
  }
  const interval = alarm.recipientAlarmInterval || limits.defaultRecipientAlarmInterval;
  return I18n.t('creatorTimeForBuddyAlarm', {
    timeString: getLocalizedTimeAsString(occurrence),
    remindMeAfter: RecipientAlarmIntervals[interval]?.alarmDetailsDisplayString ?? '',
  });
}

export function getSubject({ alarm, isOwn, standing }: Shown): Field[] {
  const reminder: Field = { label: 'timeForYou', text: describeOwnReminder(alarm, standing.occurrence) };
  return [...(isOwn && alarm.type === 'Recipient' ? [reminder] : []), { label: 'title', text: alarm.name }];
}

/** As the signed-in user's phone rings for the alarm. */
export const getRingerSettings = (alarm: Alarm, isOwn: boolean): RingerSettings =>
  isOwn ? computeRingerSettings(alarm.ringerSettings) : getAlarmParticipantRingerSettings(alarm);

/** How the alarm repeats and rings for the user. An instant alarm has rung already, and a deleted one does not ring. */
export function getRinging({ alarm, isOwn }: Omit<Shown, 'standing'>): Field[] {
  const { creationMode, repeatType, repeat, endDate, type, isDeleted } = alarm;
  if (isDeleted) {
    return [{ label: 'repeat', text: createAlarmRepetitionString(repeatType, repeat) }];
  }
  if (creationMode === AlarmCreationModes.INSTANT_ALARM) {
    return [];
  }
  const repetition = isOwn
    ? createAlarmRepetitionString(repeatType, repeat)
    : createParticipantAlarmRepetitionString(alarm);
  const preReminder = isOwn ? (alarm.preReminderDuration ?? 0) : getAlarmParticipantPreReminderDuration(alarm);
  const hasPreReminder = type !== (isOwn ? 'Recipient' : 'Personal');
  return [
    { label: 'repeat', text: repetition },
    ...(repeatType && endDate ? [{ label: 'endDate', text: getDateAsString(endDate) } as const] : []),
    { label: 'soundAndVibration', text: getRingerSettingsLabel(getRingerSettings(alarm, isOwn)) },
    ...(hasPreReminder ? [{ label: 'preReminder', text: getPreReminderDurationAsString(preReminder) } as const] : []),
  ];
}

/** Between one participant and the next. */
export const getIntervalLabel = ({ cascadingAlarmInterval }: Alarm): string =>
  CascadingAlarmIntervals[cascadingAlarmInterval || limits.defaultCascadingAlarmInterval]?.label ?? '';
