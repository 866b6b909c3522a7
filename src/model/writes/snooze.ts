import { alarmFieldPath, participantFieldPath } from '../paths.ts';
import type { Alarm } from '../records/alarm.ts';
import { session } from '../session.ts';
import type { DatabaseUpdate } from './databaseUpdate.ts';
import { findOwnParticipantPlace } from './participantPlaces.ts';

function createCreatorSnoozeUpdate(alarmId: string, length: number | null, start: number | null): DatabaseUpdate {
  return {
    [alarmFieldPath(alarmId, 'lastSnoozeByCreatorOn')]: start,
    [alarmFieldPath(alarmId, 'lastSnoozeByCreatorFor')]: length,
    [alarmFieldPath(alarmId, 'lastUpdatedAt')]: session.sharedNow(),
  };
}

export function createFirebaseObjForSnoozingCreatorAlarm(
  alarmId: string,
  length: number,
  start: number,
): DatabaseUpdate {
  return createCreatorSnoozeUpdate(alarmId, length, start);
}

export function createFirebaseObjForStoppingSnoozeForCreatorAlarm(alarmId: string): DatabaseUpdate {
  return createCreatorSnoozeUpdate(alarmId, null, null);
}

function createParticipantSnoozeUpdate(alarm: Alarm, length: number | null, start: number | null): DatabaseUpdate {
  const own = findOwnParticipantPlace(alarm);
  return {
    ...(own && {
      [participantFieldPath(own, 'lastSnoozeOn')]: start,
      [participantFieldPath(own, 'lastSnoozeFor')]: length,
    }),
    [alarmFieldPath(alarm.id, 'lastUpdatedAt')]: session.sharedNow(),
  };
}

/** The signed-in user's snooze of somebody else's alarm. */
export function createFirebaseObjForSnoozingParticipantAlarm(
  alarm: Alarm,
  length: number,
  start: number,
): DatabaseUpdate {
  return createParticipantSnoozeUpdate(alarm, length, start);
}

export function createFirebaseObjForStoppingSnoozeForParticipantAlarm(alarm: Alarm): DatabaseUpdate {
  return createParticipantSnoozeUpdate(alarm, null, null);
}
