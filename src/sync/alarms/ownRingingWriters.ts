import isEqual from 'react-fast-compare';
import { updateDatabase } from '../../cloud/database';
import { findOwnParticipant } from '../../model/alarm/participants';
import type { PendingActionOf } from '../../model/records/pendingAction';
import { session } from '../../model/session';
import { createFirebaseObjForOwnRinging, type OwnRinging } from '../../model/writes/ownRinging';
import type { AsyncAction } from '../../state/store';
import type { Writers } from '../queue/writer';
import { readAlarm } from './read';

/** What an edit has changed since must not come back, not even until that is sent. */
const write =
  <Field extends keyof OwnRinging>(
    alarmId: string,
    field: Field,
    value: OwnRinging[Field],
  ): AsyncAction<Promise<void>> =>
  async (_dispatch, getState) => {
    const { alarms, backupAlarms } = getState();
    const alarm = [...alarms.alarms, ...backupAlarms.alarms].find(({ id }) => id === alarmId);
    const holder = alarm?.creator === session.userId() ? alarm : alarm && findOwnParticipant(alarm);
    const current = alarm && isEqual(holder?.[field], value) ? await readAlarm(alarmId) : undefined;
    if (current && (current.creator === session.userId() || findOwnParticipant(current))) {
      await updateDatabase(createFirebaseObjForOwnRinging(current, field, value));
    }
  };

const writeRingerSettings = ({
  alarm,
  ringerSettings,
}: PendingActionOf<'updateAlarmRingerSettings' | 'updateParticipantAlarmRingerSettings'>) =>
  write(alarm.id, 'ringerSettings', ringerSettings);

const writePreReminder = ({
  alarm,
  preReminderDuration,
}: PendingActionOf<'updateAlarmPreReminderDuration' | 'updateParticipantAlarmPreReminderDuration'>) =>
  write(alarm.id, 'preReminderDuration', preReminderDuration);

export const ownRingingWriters: Writers<
  | 'updateAlarmRingerSettings'
  | 'updateParticipantAlarmRingerSettings'
  | 'updateAlarmPreReminderDuration'
  | 'updateParticipantAlarmPreReminderDuration'
> = {
  updateAlarmRingerSettings: writeRingerSettings,
  updateParticipantAlarmRingerSettings: writeRingerSettings,
  updateAlarmPreReminderDuration: writePreReminder,
  updateParticipantAlarmPreReminderDuration: writePreReminder,
};
