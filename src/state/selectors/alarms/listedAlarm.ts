import { AlarmCategories } from '../../../core/constants/alarm.ts';
import type { Alarm, AlarmOwnership } from '../../../model/records/alarm.ts';
import { rememberForEach } from '../rememberForEach.ts';

/** An alarm in a list that mixes the user's own with those of others. */
export type ListedAlarm = Alarm & { alarmCategory: AlarmOwnership };

const mark = rememberForEach((alarm: Alarm, alarmCategory: AlarmOwnership): ListedAlarm => ({
  ...alarm,
  alarmCategory,
}));

export const listOwnAlarm = (alarm: Alarm) => mark(alarm, AlarmCategories.MY_ALARM);
export const listParticipantAlarm = (alarm: Alarm) => mark(alarm, AlarmCategories.PARTICIPANT_ALARM);

export const isOwnAlarm = ({ alarmCategory }: ListedAlarm) => alarmCategory === AlarmCategories.MY_ALARM;
