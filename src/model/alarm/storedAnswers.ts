import type {
  AlarmAcknowledgement,
  AlarmAcknowledgements,
  OccurrenceKey,
  PlacedAcknowledgement,
  StoredAnswer,
} from '../records/alarmActions.ts';

/** All answers to an alarm in one list, from the database's record or the store's. */
export function createAlarmAcknowledgementsFromAlarmActions({
  alarmAcknowledgements = {},
}: {
  alarmAcknowledgements?: Record<OccurrenceKey, Record<string, Record<string, StoredAnswer> | StoredAnswer[]>>;
}): PlacedAcknowledgement[] {
  return Object.entries(alarmAcknowledgements).flatMap(([occurrenceTimeString, byUser]) =>
    Object.entries(byUser).flatMap(([uid, answers]) =>
      Object.values(answers).map((answer) => ({ occurrenceTimeString, uid, ...answer })),
    ),
  );
}

/** An answer that does not say otherwise moves the alarm to its next occurrence. */
export const toAcknowledgement = ({
  timestamp,
  response,
  rescheduleAlarm,
}: PlacedAcknowledgement): AlarmAcknowledgement => ({ timestamp, response, rescheduleAlarm: rescheduleAlarm ?? true });

export function sortByOccurrenceAndUser(answers: PlacedAcknowledgement[]): AlarmAcknowledgements {
  const sorted: AlarmAcknowledgements = {};
  for (const answer of answers) {
    const ofOccurrence = (sorted[answer.occurrenceTimeString] ??= {});
    (ofOccurrence[answer.uid] ??= []).push(toAcknowledgement(answer));
  }
  return sorted;
}

/** Each may hold answers that the other does not. */
export const joinAnswers = (...parts: AlarmAcknowledgements[]): AlarmAcknowledgements =>
  sortByOccurrenceAndUser(
    parts.flatMap((alarmAcknowledgements) => createAlarmAcknowledgementsFromAlarmActions({ alarmAcknowledgements })),
  );
