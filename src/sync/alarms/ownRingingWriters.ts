import { updateDatabase } from '../../cloud/database';
import type { PendingActionOf } from '../../model/records/pendingAction';
import { createFirebaseObjForOwnRinging, type OwnRinging } from '../../model/writes/ownRinging';
import type { Writer, Writers } from '../queue/writer';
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

export const ownRingingWriters: Writers<Kind> = {
  updateAlarmRingerSettings: write('ringerSettings'),
  updateParticipantAlarmRingerSettings: write('ringerSettings'),
  updateAlarmPreReminderDuration: write('preReminderDuration'),
  updateParticipantAlarmPreReminderDuration: write('preReminderDuration'),
};
