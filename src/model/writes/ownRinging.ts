import { findOwnParticipant } from '../alarm/participants.ts';
import { mergeRingerSettings } from '../alarm/ringerSettings.ts';
import { alarmFieldPath, participantFieldPath } from '../paths.ts';
import type { Alarm, AlarmParticipant } from '../records/alarm.ts';
import type { RingerSettings } from '../records/ringer.ts';
import { session } from '../session.ts';
import type { DatabaseUpdate } from './databaseUpdate.ts';
import { createDifference } from './difference.ts';
import { findOwnParticipantPlace } from './participantPlaces.ts';

/** How an alarm rings for one person. */
export type OwnRinging = { ringerSettings: RingerSettings; preReminderDuration: number };

/** The creator's ring is that of the alarm; everybody else has a place of their own in it. */
export const findOwnRinging = (alarm: Alarm): Pick<AlarmParticipant, keyof OwnRinging> | undefined =>
  alarm.creator === session.userId() ? alarm : findOwnParticipant(alarm);

/**
 * Writes how the alarm rings `here` into the one that the backend holds as `current`: what was changed since `before`, as
 * the user's other client may have changed the rest.
 */
export function createFirebaseObjForOwnRinging(
  field: keyof OwnRinging,
  here: Alarm,
  before: Alarm,
  current: Alarm,
): DatabaseUpdate {
  const [mine, earlier, there] = [here, before, current].map(findOwnRinging);
  const place = findOwnParticipantPlace(current);
  const ofParticipant = place && participantFieldPath(place, field);
  const path = current.creator === session.userId() ? alarmFieldPath(current.id, field) : ofParticipant;
  if (!path || !there || mine?.[field] === undefined) {
    return {};
  }
  const value =
    field === 'ringerSettings' && mine.ringerSettings
      ? mergeRingerSettings(mine.ringerSettings, earlier?.ringerSettings, there.ringerSettings)
      : mine[field];
  return {
    ...createDifference(path, there[field], value),
    [alarmFieldPath(current.id, 'lastUpdatedAt')]: session.sharedNow(),
  };
}
