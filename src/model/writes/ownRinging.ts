import { alarmFieldPath, participantFieldPath } from '../paths.ts';
import type { Alarm } from '../records/alarm.ts';
import type { RingerSettings } from '../records/ringer.ts';
import { session } from '../session.ts';
import type { DatabaseUpdate } from './databaseUpdate.ts';
import { findOwnParticipantPlace } from './participantPlaces.ts';

/** How an alarm rings for one person. */
export type OwnRinging = { ringerSettings: RingerSettings; preReminderDuration: number };

/** The creator's ring is that of the alarm; everybody else has a place of their own in it. */
export function createFirebaseObjForOwnRinging<Field extends keyof OwnRinging>(
  alarm: Alarm,
  field: Field,
  value: OwnRinging[Field],
): DatabaseUpdate {
  const place = findOwnParticipantPlace(alarm);
  const ofParticipant = place && participantFieldPath(place, field);
  const path = alarm.creator === session.userId() ? alarmFieldPath(alarm.id, field) : ofParticipant;
  return path ? { [path]: value, [alarmFieldPath(alarm.id, 'lastUpdatedAt')]: session.sharedNow() } : {};
}
