import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { getActivePeople } from '../../model/alarm/participants';
import { isAlarmDeleted } from '../../model/alarm/status';
import { getTimezoneOffsetForTimezone } from '../../model/time/timezones';
import {
  createFirebaseObjectForNewTimezone,
  describeMoves,
  moveAlarmToTimezone,
  type Move,
} from '../../model/writes/timezone';
import { getUserId } from '../line/currentUser';
import type { Writer } from '../queue/writers';
import { readAlarm, readAnswers } from './read';
import { tolerateRefusal, writeAlarm } from './write';

/** Moves the alarm that the backend holds: others may have changed it since. What an earlier attempt has moved stays. */
async function move(alarmId: string, timezone: string, zoneBefore: string, time: number): Promise<Move | undefined> {
  const current = await readAlarm(alarmId);
  if (!current || isAlarmDeleted(current)) {
    return undefined;
  }
  const there = moveAlarmToTimezone(current, timezone, time);
  if (there) {
    const request = writeAlarm(createFirebaseObjectForNewTimezone(there, await readAnswers(current), time));
    await tolerateRefusal(request, 'Unable to move an alarm to another time zone');
    return there;
  }
  const back = moveAlarmToTimezone(current, zoneBefore);
  return back && { before: back.after, after: current };
}

/** Everybody who rings for an alarm in another zone is told, or a closed phone would not know of it. */
export const changeTimezone: Writer<'changeTimezone'> =
  ({ timezone, zonesBefore, time }) =>
  async () => {
    const zones = Object.entries(zonesBefore);
    const moves = await Promise.all(zones.map(([alarmId, before]) => move(alarmId, timezone, before, time)));
    const done = moves.filter((one) => one !== undefined);
    const participantIds = [...new Set(done.flatMap(({ after }) => getActivePeople(after).map(({ id }) => id)))];
    if (participantIds.length > 0) {
      const { movedAlarmIds, ...change } = describeMoves(done);
      const request = addHttpsCloudTask('notifyParticipantsOfTimezoneChange', {
        uid: getUserId(),
        currentTimezoneOffset: getTimezoneOffsetForTimezone(timezone),
        participantIds: JSON.stringify(participantIds),
        movedAlarmIds: JSON.stringify(movedAlarmIds),
        ...change,
      });
      await tolerateRefusal(request, 'Unable to tell others of another time zone');
    }
  };
