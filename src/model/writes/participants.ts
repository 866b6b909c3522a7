import { ACCEPT_ALARM, ParticipantStates } from '../../core/constants/alarm.ts';
import {
  alarmFieldPath,
  occurrenceAnswerPath,
  participantAlarmIndexPath,
  participantFieldPath,
  participantPath,
} from '../paths.ts';
import { getOccurrenceTimeString } from '../alarm/occurrenceKey.ts';
import type { Alarm, AlarmParticipant } from '../records/alarm.ts';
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
    [alarmFieldPath(alarm.id, 'lastUpdatedAt')]: session.sharedNow(),
  };
}

/** The signed-in user joins a group alarm through its link, and has accepted it by that. */
export function createUpdateForJoining(alarm: Alarm, user: Pick<AlarmParticipant, 'id' | 'name' | 'mobileNumber'>) {
  const { id: uid, name, mobileNumber } = user;
  const groupId = alarm.backupGroup?.id;
  const entry: AlarmParticipant = { id: uid, name, mobileNumber, order: 1, responseStatus: ACCEPT_ALARM };
  const update: DatabaseUpdate = {
    [participantAlarmIndexPath(uid, alarm.id)]: alarm.date,
    [alarmFieldPath(alarm.id, 'lastUpdatedAt')]: session.sharedNow(),
    [participantPath({ alarmId: alarm.id, uid, ...(groupId ? { kind: 'group', groupId } : { kind: 'contact' }) })]:
      groupId ? { ...entry, state: ParticipantStates.ACTIVE } : entry,
  };
  return update;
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
