import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters as Names, UserAnalyticsEvents } from '../../core/constants/analytics';
import { getPeople } from '../../model/alarm/participants';
import type { Alarm } from '../../model/records/alarm';

const yesNo = (value: unknown) => String(Boolean(value));

/** What an alarm is like, without what it says or whom it concerns. */
export const describeRepetition = ({ type, repeatType }: Alarm) => ({
  [Names.ALARM_TYPE]: type,
  [Names.REPEAT_TYPE]: repeatType || 'noRepeat',
});

const describe = (alarm: Alarm) => ({
  ...describeRepetition(alarm),
  [Names.HAS_PARTICIPANTS]: yesNo(getPeople(alarm).length),
  [Names.TIME_BETWEEN_PARTICIPANT_ALERTS]: alarm.cascadingAlarmInterval || 0,
  [Names.REMIND_ME_AFTER]: alarm.recipientAlarmInterval || 0,
  [Names.DAY_OF_MONTH]: String(new Date(alarm.date).getDate()),
  [Names.HAS_PRE_REMINDER]: yesNo(alarm.preReminderDuration),
});

export function reportNewAlarm(alarm: Alarm): void {
  const { length } = getPeople(alarm);
  void logEvent(UserAnalyticsEvents.NEW_ALARM, {
    ...describe(alarm),
    [Names.HAS_END_DATE]: yesNo(alarm.endDate),
    [Names.ALARM_CREATION_SOURCE]: alarm.source,
  });
  if (length > 0) {
    void logEvent(UserAnalyticsEvents.NEW_ALARM_WITH_PARTICIPANTS, { [Names.NUM_PARTICIPANTS]: length });
  }
}

export function reportEdit(alarm: Alarm): void {
  void logEvent(UserAnalyticsEvents.EDIT_ALARM, describe(alarm));
}

export function reportMissingAlarm(source: string): void {
  void logEvent(UserAnalyticsEvents.ALARM_NOT_FOUND, { [Names.SOURCE]: source });
}
