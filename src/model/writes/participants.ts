import {
  alarmFieldPath,
  occurrenceAnswerPath,
  participantAlarmIndexPath,
  participantFieldPath,
  participantPath,
} from '../paths.ts';
import { getOccurrenceTimeString } from '../alarm/occurrenceKey.ts';
import type { Alarm } from '../records/alarm.ts';
import type { OccurrenceResponse } from '../records/alarmActions.ts';
import { session } from '../session.ts';
import type { DatabaseUpdate } from './databaseUpdate.ts';
import { findOwnParticipantPlace } from './participantPlaces.ts';

/** The signed-in user's own pre-reminder of somebody else's alarm. */
export function createFirebaseObjForUpdatingParticipantAlarmPreReminderDuration(
  alarm: Alarm,
  preReminderDuration: number,
): DatabaseUpdate {
  const own = findOwnParticipantPlace(alarm);
  return {
    ...(own && { [participantFieldPath(own, 'preReminderDuration')]: preReminderDuration }),
    [alarmFieldPath(alarm.id, 'lastUpdatedAt')]: session.now(),
  };
}

/** The signed-in user joins a group alarm through its link. */
export function createFirebaseObjectForAddingUserAsContactParticipantToGroupAlarm(
  alarm: Alarm,
  user: { name: string; mobileNumber: string },
): DatabaseUpdate {
  const uid = session.userId();
  if (!uid) {
    return {};
  }
  return {
    [participantAlarmIndexPath(uid, alarm.id)]: alarm.date,
    [alarmFieldPath(alarm.id, 'lastUpdatedAt')]: session.now(),
    [participantPath({ alarmId: alarm.id, kind: 'contact', uid })]: {
      id: uid,
      mobileNumber: user.mobileNumber,
      name: user.name,
      order: 1,
      responseStatus: 'Accept',
    },
  };
}

export function createFirebaseObjectForMakingMemberActive(
  groupId: string,
  memberId: string,
  alarmId: string,
): DatabaseUpdate {
  return {
    [participantFieldPath({ alarmId, kind: 'group', groupId, uid: memberId }, 'state')]: 'active',
    [alarmFieldPath(alarmId, 'lastUpdatedAt')]: session.now(),
  };
}

/** A user's answer to an occurrence. Under the same key it is there once, however often it is sent. */
export function createFirebaseObjectForPastOccurrenceResponse(
  alarm: Alarm,
  occurrence: number,
  timestamp: number,
  response: OccurrenceResponse,
  userId: string,
  key: string,
  rescheduleAlarm?: boolean,
): DatabaseUpdate {
  const occurrenceKey = getOccurrenceTimeString(occurrence, alarm.creatorTimezoneOffset, alarm.creatorTimezone);
  const answer = occurrenceAnswerPath(alarm.id, occurrenceKey, userId, key);
  return {
    [`${answer}/timestamp`]: timestamp,
    [`${answer}/response`]: response,
    ...(rescheduleAlarm !== undefined && { [`${answer}/rescheduleAlarm`]: rescheduleAlarm }),
  };
}
