import { logError } from '../../core/LogUtils.ts';
import type { Alarm, AlarmParticipant } from '../records/alarm.ts';
import { session } from '../session.ts';
import { changeParticipants, getPeople } from './participants.ts';

/** The alarm with one participant's entry changed. */
export function updateAlarmParticipant(alarm: Alarm, participantId: string, changes: Partial<AlarmParticipant>): Alarm {
  if (!getPeople(alarm).some(({ id }) => id === participantId)) {
    logError(new Error('Participant not found while updating alarm participant'));
    return alarm;
  }
  const changed = changeParticipants(alarm, (participant) =>
    participant.id === participantId ? { ...participant, ...changes } : participant,
  );
  return { ...changed, lastUpdatedAt: session.sharedNow() };
}
