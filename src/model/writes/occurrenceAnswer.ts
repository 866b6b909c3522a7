import { getChangesByAnswer, type NamedAnswer } from '../answers/effects.ts';
import { occurrenceAnswers } from '../answers/occurrenceAnswers.ts';
import { alarmFieldPath, participantFieldPath } from '../paths.ts';
import type { Alarm } from '../records/alarm.ts';
import type { AlarmStatusChange } from '../records/alarmActions.ts';
import { session } from '../session.ts';
import type { Change, DatabaseUpdate } from './databaseUpdate.ts';
import { findOwnParticipantPlace } from './participantPlaces.ts';
import { createFirebaseObjectForPastOccurrenceResponse } from './participants.ts';

/** The signed-in user's answer to one occurrence. `alarm` and the switches set by its creator: as they are now. */
export function createFirebaseObjectForOccurrenceAnswer(
  answer: NamedAnswer & Pick<Change, 'key'>,
  alarm: Alarm,
  switches: AlarmStatusChange[],
  userId: string,
): DatabaseUpdate {
  const { name, occurrenceTime, timestamp, response, rescheduleAlarm, key } = answer;
  const { status, responseStatus } = getChangesByAnswer(answer, alarm, switches);
  const own = responseStatus && findOwnParticipantPlace(alarm);
  return {
    ...createFirebaseObjectForPastOccurrenceResponse(
      alarm,
      occurrenceTime,
      timestamp,
      response,
      userId,
      key,
      rescheduleAlarm,
    ),
    ...(status !== undefined && { [alarmFieldPath(alarm.id, 'status')]: status }),
    ...(own && { [participantFieldPath(own, 'responseStatus')]: responseStatus }),
    ...(occurrenceAnswers[name].push && { [alarmFieldPath(alarm.id, 'lastUpdatedAt')]: session.sharedNow() }),
  };
}
