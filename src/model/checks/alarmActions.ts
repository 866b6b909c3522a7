import { isNameIn, isOptional, isYesNo, readEntries, readForm } from '../../core/guards.ts';
import type {
  AlarmStatusChange,
  OccurrenceResponse,
  StoredAlarmActions,
  StoredAnswer,
} from '../records/alarmActions.ts';
import { isTime } from './times.ts';

/** One line for each answer there is: a missing or an unknown one fails the compile. */
const responses: Record<OccurrenceResponse, true> = {
  Done: true,
  Undone: true,
  Skip: true,
  PersonalAlarmUnskip: true,
  PersonalParticipantAlarmUnskip: true,
  RecipientAlarmUnskip: true,
  RecipientAlarmCreatorUnskip: true,
  Confirm: true,
  Decline: true,
};

const readAnswer = readForm<StoredAnswer>({
  timestamp: isTime,
  response: isNameIn(responses),
  rescheduleAlarm: isOptional(isYesNo),
});
const readStatusChange = readForm<AlarmStatusChange>({ timestamp: isTime, status: isYesNo });

const readActions = readForm<StoredAlarmActions>({
  alarmAcknowledgements: { read: readEntries(readEntries(readEntries(readAnswer))) },
  alarmStatusChanges: { read: readEntries(readStatusChange) },
});

/** The answers and status changes of one alarm. Where nobody has answered yet, the database has nothing. */
export function readAlarmActions(value: unknown): StoredAlarmActions {
  return readActions(value) ?? {};
}
