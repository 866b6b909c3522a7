import { alarmFieldPath, participantFieldPath } from '../paths.ts';
import type { Alarm } from '../records/alarm.ts';
import type { RingerSettings } from '../records/ringer.ts';
import { session } from '../session.ts';
import type { DatabaseUpdate } from './databaseUpdate.ts';
import { findOwnParticipantPlace } from './participantPlaces.ts';

/** How an alarm rings for one person: its creator, or one who takes part in it. */
export type OwnRinging = { ringerSettings: RingerSettings } | { preReminderDuration: number };

type Field = 'ringerSettings' | 'preReminderDuration';

/** The signed-in user's own way of ringing, wherever the alarm keeps it. It is replaced as a whole. */
export function createFirebaseObjForUpdatingOwnRinging(alarm: Alarm, changes: OwnRinging): DatabaseUpdate {
  const isOwn = alarm.creator === session.userId();
  const place = isOwn ? undefined : findOwnParticipantPlace(alarm);
  if (!isOwn && !place) {
    return {};
  }
  const getPath = (field: Field) =>
    place ? participantFieldPath(place, field) : alarmFieldPath(alarm.id, field);
  const fields = Object.entries(changes).map(([field, value]) => [getPath(field as Field), value]);
  return { ...Object.fromEntries(fields), [alarmFieldPath(alarm.id, 'lastUpdatedAt')]: session.now() };
}
