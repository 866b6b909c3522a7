import { AlarmTypes, MSEC_IN_HOUR, MSEC_IN_MINUTE, RepeatTypes } from '../../core/constants/alarm.ts';
import type { TextKey } from '../../i18n/en.ts';
import { getPeople } from '../alarm/participants.ts';
import type { Alarm } from '../records/alarm.ts';
import { isHourlyRepetition, readHourlyRepetition } from '../repeat/repeatStrings.ts';
import { getBuddyInterval, getCascadingInterval } from '../rings/distances.ts';
import { getOccurrenceAfter } from '../rings/occurrences.ts';
import { session } from '../session.ts';

function findRefusalOfTime(alarm: Alarm): TextKey | undefined {
  const { repeatType, date, endDate } = alarm;
  if (repeatType === '' && date - getBuddyInterval(alarm) < session.now()) {
    return 'specifyTimeInFutureForAlarm';
  }
  const isOver = endDate && getOccurrenceAfter(alarm, session.now()) === undefined;
  return isOver ? 'noOccurrenceForThisAlarmAsPerEndDate' : undefined;
}

/** Of an alarm that keeps its time, a pre-reminder that has been is no reason. */
function findRefusalOfPreReminder(alarm: Alarm, stored: Alarm | undefined): TextKey | undefined {
  const { repeatType, date, preReminderDuration } = alarm;
  const isPast =
    preReminderDuration && date - getBuddyInterval(alarm) - preReminderDuration < session.now() && repeatType === '';
  return isPast && date !== stored?.date ? 'specifyTimeInFutureForPreReminder' : undefined;
}

/** Whoever is alerted about one ring must have been so before the next. */
function findRefusalOfInterval(alarm: Alarm): TextKey | undefined {
  const { type, repeatType, repeat } = alarm;
  if (!isHourlyRepetition(repeatType)) {
    return undefined;
  }
  const unit = repeatType === RepeatTypes.EVERY_N_HOURS ? MSEC_IN_HOUR : MSEC_IN_MINUTE;
  const repetition = readHourlyRepetition(repeat).interval * unit;
  if (type === AlarmTypes.CASCADING && repetition <= getCascadingInterval(alarm) && getPeople(alarm).length > 0) {
    return 'cascadingAlarmIntervalGreaterThanRepetitionInterval';
  }
  const buddyInterval = getBuddyInterval(alarm);
  return buddyInterval && repetition <= buddyInterval
    ? 'recipientAlarmIntervalGreaterThanRepetitionInterval'
    : undefined;
}

/** Why a made alarm can't be saved, each reason by the key of its text. `stored`: the alarm before the edit. */
export function findRefusals(alarm: Alarm, stored?: Alarm): TextKey[] {
  const { type, recipient, backupGroup, backupContacts } = alarm;
  const hasNoBuddy = type === AlarmTypes.RECIPIENT && !recipient;
  const isAlone = type === AlarmTypes.SIMULTANEOUS && !backupGroup && backupContacts.length === 0;
  const refusals = [
    findRefusalOfTime(alarm),
    findRefusalOfPreReminder(alarm, stored),
    hasNoBuddy && 'selectRecipientForRecipientAlarm',
    findRefusalOfInterval(alarm),
    isAlone && 'selectAtLeastOneParticipantForGroupAlarm',
  ] as const;
  return refusals.flatMap((refusal) => refusal || []);
}
