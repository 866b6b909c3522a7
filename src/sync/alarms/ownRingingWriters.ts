import { updateDatabase } from '../../cloud/database';
import type { PendingActionOf } from '../../model/records/pendingAction';
import { createFirebaseObjForOwnRinging, type OwnRinging } from '../../model/writes/ownRinging';
import { findStoredAlarm } from '../../state/selectors/alarms/oneAlarm';
import type { Writer, Writers } from '../queue/writer';
import { readAlarm } from './loading/read';

type Kind =
  | 'updateAlarmRingerSettings'
  | 'updateParticipantAlarmRingerSettings'
  | 'updateAlarmPreReminderDuration'
  | 'updateParticipantAlarmPreReminderDuration';

/** As the store has it by now: what an edit has changed since must not come back, not even until that is sent. */
const write =
  (field: keyof OwnRinging) =>
  (entry: PendingActionOf<Kind>): ReturnType<Writer<Kind>> =>
  async (_dispatch, getState) => {
    const { id } = entry.alarm;
    const here = findStoredAlarm(getState(), id);
    const current = here && (await readAlarm(id));
    // An older release kept only the last change, with the alarm as the changes before it had left it.
    const before = 'ringerSettings' in entry ? undefined : entry.alarm;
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
