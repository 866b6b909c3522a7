import { findLatestAcknowledgement } from '../alarm/acknowledgements.ts';
import { alarmFieldPath, alarmStatusChangePath, occurrenceAnswersPath } from '../paths.ts';
import type { Alarm } from '../records/alarm.ts';
import type { AlarmAcknowledgements, AlarmStatusChange, OccurrenceKey } from '../records/alarmActions.ts';
import { getBuddyInterval } from '../rings/distances.ts';
import { session } from '../session.ts';
import { wasAhead } from '../time/sharedTime.ts';
import { getDateFromFormattedDateString } from '../time/texts.ts';
import type { AlarmUpdates, Change, DatabaseUpdate } from './databaseUpdate.ts';
import { fill } from './participantPlaces.ts';

export type AnswerPlace = { occurrenceKey: OccurrenceKey; uid: string };

/**
 * Whose answers, to which occurrences, were given in advance: an alarm that is switched on at `time` must not stay
 * silent for them. One given later is meant for the alarm as it is now.
 */
export function findAnswersAhead(
  alarm: Alarm,
  answers: AlarmAcknowledgements | undefined,
  time: number,
): AnswerPlace[] {
  const isAhead = (occurrenceKey: OccurrenceKey) => {
    const occurrence = getDateFromFormattedDateString(occurrenceKey, alarm.creatorTimezone);
    return occurrence !== undefined && wasAhead(occurrence - getBuddyInterval(alarm), time);
  };
  const isLater = (timestamp: number) => timestamp > time && timestamp <= session.sharedNow(); // or a wrong clock says so
  return Object.entries(answers ?? {})
    .filter(([occurrenceKey]) => isAhead(occurrenceKey))
    .flatMap(([occurrenceKey, byUser]) =>
      Object.entries(byUser)
        .filter(([, given]) => !isLater(findLatestAcknowledgement(given)?.timestamp ?? 0))
        .map(([uid]) => ({ occurrenceKey, uid })),
    );
}

/** What the signed-in user has declined in advance. Whoever accepts the alarm at `time` is to be woken again. */
export function findDeclinedAhead(
  alarm: Alarm,
  answers: AlarmAcknowledgements | undefined,
  time: number,
): AnswerPlace[] {
  return findAnswersAhead(alarm, answers, time).filter(
    ({ occurrenceKey, uid }) =>
      uid === session.userId() && findLatestAcknowledgement(answers?.[occurrenceKey]?.[uid])?.response === 'Decline',
  );
}

export const createUpdateForRemovingAnswers = ({ id }: Alarm, answers: AnswerPlace[]): DatabaseUpdate =>
  fill(
    answers.map(({ occurrenceKey, uid }) => occurrenceAnswersPath(id, occurrenceKey, uid)),
    null,
  );

/** Apart from the switch itself, which must come through in any case. */
export function createUpdatesForClearingAnswersAhead(
  alarm: Alarm,
  answers: AlarmAcknowledgements | undefined,
  time: number,
): DatabaseUpdate[] {
  const ahead = findAnswersAhead(alarm, answers, time);
  return ahead.length > 0 ? [createUpdateForRemovingAnswers(alarm, ahead)] : [];
}

/** Switches an alarm on or off. `statusChange` is the one that the store keeps, `answers` are all answers to the alarm. */
export function createFirebaseObjectForAlarmStatus(
  alarm: Alarm,
  { timestamp, status }: AlarmStatusChange,
  answers: AlarmAcknowledgements | undefined,
  key: Change['key'],
): AlarmUpdates {
  return {
    own: {
      [alarmFieldPath(alarm.id, 'status')]: status,
      [alarmFieldPath(alarm.id, 'lastUpdatedAt')]: session.sharedNow(),
      [alarmStatusChangePath(alarm.id, key)]: { timestamp, status },
    },
    others: status ? createUpdatesForClearingAnswersAhead(alarm, answers, timestamp) : [],
  };
}
