import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { getActivePeople } from '../../model/alarm/participants';
import { isAlarmDeleted } from '../../model/alarm/status';
import type { PendingActionOf } from '../../model/records/pendingAction';
import { getTimezoneOffsetForTimezone } from '../../model/time/timezones';
import {
  createFirebaseObjectForNewTimezone,
  describeMoves,
  findAnswersLeftBehind,
  moveAlarmToTimezone,
  type Move,
} from '../../model/writes/timezone';
import { getUserId } from '../line/currentUser';
import type { Writer } from '../queue/writer';
import { readAlarm, readAnswers } from './loading/read';
import { tolerateRefusal, writeAlarm } from './write';

/** Moves the alarm that the backend holds: others may have changed it since. What an earlier attempt has moved stays. */
async function move(
  alarmId: string,
  { timezone, zonesBefore, stays = [], time }: PendingActionOf<'changeTimezone'>,
): Promise<Move | undefined> {
  const current = await readAlarm(alarmId);
  if (!current || isAlarmDeleted(current)) {
    return undefined;
  }
  const there = moveAlarmToTimezone(current, timezone, time);
  if (there) {
    const leftBehind = findAnswersLeftBehind(there, await readAnswers(current), stays, time);
    const request = writeAlarm(createFirebaseObjectForNewTimezone(there, leftBehind));
    await tolerateRefusal(request, 'Unable to move an alarm to another time zone');
    return there;
  }
  const back = moveAlarmToTimezone(current, zonesBefore[alarmId] ?? timezone);
  return back && { before: back.after, after: current };
}

/** Everybody who rings for an alarm in another zone is told, or a closed phone would not know of it. */
export const changeTimezone: Writer<'changeTimezone'> = (entry) => async () => {
  const { timezone, zonesBefore } = entry;
  const moves = await Promise.all(Object.keys(zonesBefore).map((alarmId) => move(alarmId, entry)));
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
