import { updateDatabase } from '../../cloud/database';
import type { PendingActionOf } from '../../model/records/pendingAction';
import { createFirebaseObjForOwnRinging, type OwnRinging } from '../../model/writes/ownRinging';
import type { Writer } from '../queue/writers';
import { readAlarm } from './read';

type Kind =
  | 'updateAlarmRingerSettings'
  | 'updateParticipantAlarmRingerSettings'
  | 'updateAlarmPreReminderDuration'
  | 'updateParticipantAlarmPreReminderDuration';

/** As the store has it by now: what an edit has changed since must not come back, not even until that is sent. */
const write =
  (field: keyof OwnRinging) =>
  ({ alarm: before }: PendingActionOf<Kind>): ReturnType<Writer<Kind>> =>
  async (_dispatch, getState) => {
    const { alarms, backupAlarms } = getState();
    const here = [...alarms.alarms, ...backupAlarms.alarms].find(({ id }) => id === before.id);
    const current = here && (await readAlarm(before.id));
    if (current) {
      await updateDatabase(createFirebaseObjForOwnRinging(field, here, before, current));
    }
  };

export const updateAlarmRingerSettings: Writer<'updateAlarmRingerSettings'> = write('ringerSettings');
export const updateParticipantAlarmRingerSettings: Writer<'updateParticipantAlarmRingerSettings'> =
  write('ringerSettings');
export const updateAlarmPreReminderDuration: Writer<'updateAlarmPreReminderDuration'> = write('preReminderDuration');
export const updateParticipantAlarmPreReminderDuration: Writer<'updateParticipantAlarmPreReminderDuration'> =
  write('preReminderDuration');
