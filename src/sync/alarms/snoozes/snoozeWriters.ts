import { updateDatabase } from '../../../cloud/database';
import { findOwnParticipant } from '../../../model/alarm/participants';
import {
  createFirebaseObjForSnoozingCreatorAlarm,
  createFirebaseObjForSnoozingParticipantAlarm,
  createFirebaseObjForStoppingSnoozeForCreatorAlarm,
  createFirebaseObjForStoppingSnoozeForParticipantAlarm,
} from '../../../model/writes/snooze';
import { findOwnAlarm, findParticipantAlarm } from '../../../state/selectors/alarms/oneAlarm';
import type { Writer } from '../../queue/writer';
import { readAlarm } from '../loading/read';

/** A snooze that the creator's own edit of the alarm has ended since it was made must not come back. */
const startSnoozeForCreator: Writer<'startSnoozeForCreator'> =
  ({ alarmId, snoozeInterval, snoozeDate }) =>
  async (_dispatch, getState) => {
    const alarm = findOwnAlarm(getState(), alarmId);
    if (alarm?.lastSnoozeByCreatorOn === snoozeDate) {
      await updateDatabase(createFirebaseObjForSnoozingCreatorAlarm(alarmId, snoozeInterval, snoozeDate));
    }
  };

const stopSnoozeForCreator: Writer<'stopSnoozeForCreator'> =
  ({ alarmId }) =>
  () =>
    updateDatabase(createFirebaseObjForStoppingSnoozeForCreatorAlarm(alarmId));

const startSnoozeForParticipant: Writer<'startSnoozeForParticipant'> =
  ({ alarm: { id: alarmId }, snoozeInterval, snoozeDate }) =>
  async (_dispatch, getState) => {
    // Its creator may have moved its people elsewhere.
    const alarm = findParticipantAlarm(getState(), alarmId) && (await readAlarm(alarmId));
    if (alarm && findOwnParticipant(alarm)) {
      await updateDatabase(createFirebaseObjForSnoozingParticipantAlarm(alarm, snoozeInterval, snoozeDate));
    }
  };

const stopSnoozeForParticipant: Writer<'stopSnoozeForParticipant'> =
  ({ alarm: { id: alarmId } }) =>
  async () => {
    const alarm = await readAlarm(alarmId);
    if (alarm && findOwnParticipant(alarm)) {
      await updateDatabase(createFirebaseObjForStoppingSnoozeForParticipantAlarm(alarm));
    }
  };

export const snoozeWriters = {
  startSnoozeForCreator,
  stopSnoozeForCreator,
  startSnoozeForParticipant,
  stopSnoozeForParticipant,
};
