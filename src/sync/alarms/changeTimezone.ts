import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { isAlarmDeleted } from '../../model/alarm/status';
import type { Alarm } from '../../model/records/alarm';
import { moveAlarmToTimezone } from '../../model/writes/timezone';
import { getUserId } from '../line/currentUser';
import type { Writer } from '../queue/writers';
import { readAlarm } from './read';
import { tolerateRefusal, writeAlarm } from './write';

/** Alarms that an earlier attempt has moved are passed over; all participants are told in any case. */
export const changeTimezone: Writer<'changeTimezone'> =
  ({ timezone, offset, isDstChange, dstStart, participantIds }) =>
  async (_dispatch, getState) => {
    const move = async (stored: Alarm): Promise<void> => {
      const alarm = moveAlarmToTimezone(stored, timezone) && (await readAlarm(stored.id, stored));
      const updates = alarm && !isAlarmDeleted(alarm) && moveAlarmToTimezone(alarm, timezone)?.updates;
      if (updates) {
        await tolerateRefusal(writeAlarm(updates), 'Unable to move an alarm to another time zone');
      }
    };
    await Promise.all(getState().alarms.alarms.map(move));
    if (participantIds.length > 0) {
      const request = addHttpsCloudTask('notifyParticipantsOfTimezoneChange', {
        uid: getUserId(),
        currentTimezoneOffset: offset,
        participantIds: JSON.stringify(participantIds),
        isDstChange,
        dstStart,
      });
      await tolerateRefusal(request, 'Unable to tell others of another time zone');
    }
  };
