import {
  findResponsibleUser,
  getAlarmAcknowledgementStatusForOccurrenceForAlarm,
  getUserAlarmAcknowledgementStatusForOccurrenceForAlarm,
  type Acknowledgements,
} from '../../model/alarm/acknowledgements';
import { getOccurrenceTimeString } from '../../model/alarm/occurrenceKey';
import { getAlarmStatusForOccurrence } from '../../model/alarm/status';
import { getAnswerWords, type AnswerWord } from '../../model/answers/standing';
import type { Alarm } from '../../model/records/alarm';
import type { AlarmAcknowledgement, AlarmStatusChange, OccurrenceKey } from '../../model/records/alarmActions';
import { session } from '../../model/session';
import { getOccurrenceStatusSummaryString } from '../../model/texts/answers';

/** What the page knows of the past of its alarm. */
export type KnownPast = {
  acknowledgements: Acknowledgements;
  /** The first occurrence whose answers are known. */
  since: OccurrenceKey;
  statusChanges: AlarmStatusChange[];
};

/** The answer that counts; without one, whether the alarm was on. Undefined until the answers have been read. */
export type OccurrenceStatus = AlarmAcknowledgement | boolean | undefined;

export const getKey = ({ creatorTimezoneOffset, creatorTimezone }: Alarm, occurrence: number): OccurrenceKey =>
  getOccurrenceTimeString(occurrence, creatorTimezoneOffset, creatorTimezone);

export function getOccurrenceStatus(
  alarm: Alarm,
  occurrence: number,
  { acknowledgements, since, statusChanges }: KnownPast,
): OccurrenceStatus {
  const answer = getAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, occurrence, acknowledgements);
  const isKnown = getKey(alarm, occurrence) >= since;
  return answer ?? (isKnown ? getAlarmStatusForOccurrence(statusChanges, occurrence) : undefined);
}

export function describeOccurrence(alarm: Alarm, occurrence: number, past: KnownPast): string | undefined {
  const status = getOccurrenceStatus(alarm, occurrence, past);
  const own = getUserAlarmAcknowledgementStatusForOccurrenceForAlarm(
    alarm,
    occurrence,
    session.userId() ?? '',
    past.acknowledgements,
  );
  return status === undefined
    ? undefined
    : getOccurrenceStatusSummaryString({
        alarm,
        occurrenceStatus: status,
        occurrenceTime: occurrence,
        isOwnAnswer: status === own,
      });
}

/** Only whose answer decides can say later what became of an occurrence. */
export const canAnswerPast = (alarm: Alarm): boolean => findResponsibleUser(alarm) === session.userId();

/** The answers that would change something. */
export function getAnswersToPast(alarm: Alarm, status: OccurrenceStatus): AnswerWord[] {
  const given = typeof status === 'object' && status.response;
  return canAnswerPast(alarm) ? getAnswerWords(alarm).filter((word) => word !== given) : [];
}
