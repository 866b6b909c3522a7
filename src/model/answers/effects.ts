import { ACCEPT_ALARM, ALARM_RESPONSE_PENDING, REJECT_ALARM } from '../../core/constants/alarm.ts';
import {
  getUserAlarmAcknowledgementStatusForOccurrenceForAlarm,
  type Acknowledgements,
} from '../alarm/acknowledgements.ts';
import { getCurrentDateForAlarm } from '../alarm/currentOccurrence.ts';
import { findOwnParticipant } from '../alarm/participants.ts';
import { getAlarmStatusForOccurrence } from '../alarm/status.ts';
import type { Alarm, ParticipantResponse } from '../records/alarm.ts';
import type { AlarmStatusChange } from '../records/alarmActions.ts';
import type { OccurrenceAnswer, OccurrenceAnswerName } from '../records/pendingAction.ts';
import { getBuddyInterval } from '../rings/distances.ts';
import { previousAndNext } from '../rings/occurrences.ts';
import { session } from '../session.ts';
import { wasAhead } from '../time/sharedTime.ts';
import { occurrenceAnswers } from './occurrenceAnswers.ts';

export type NamedAnswer = { name: OccurrenceAnswerName } & OccurrenceAnswer;

/** Whether the signed-in user can answer the alarm in this way. */
export function mayAnswer(name: OccurrenceAnswerName, alarm: Alarm): boolean {
  const { type, by } = occurrenceAnswers[name];
  const isCreator = alarm.creator === session.userId();
  return alarm.type === type && (by === 'creator' ? isCreator : !isCreator && findOwnParticipant(alarm) !== undefined);
}

/**
 * The occurrence that is answered now. What is taken back is the last answer that the user gave, though an alarm that
 * repeats has moved on since.
 */
export function findOccurrenceToAnswer(
  name: OccurrenceAnswerName,
  alarm: Alarm,
  acknowledgements: Acknowledgements,
): number | undefined {
  const current = getCurrentDateForAlarm(alarm, acknowledgements);
  const { response } = occurrenceAnswers[name];
  if (!response || response === 'Done' || response === 'Skip') {
    return current;
  }
  const { prevDate } = previousAndNext(alarm, session.now() + getBuddyInterval(alarm));
  const userId = session.userId() ?? '';
  const isAnswered = (occurrence: number | undefined) => {
    const answer =
      occurrence !== undefined &&
      getUserAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, occurrence, userId, acknowledgements);
    return answer && (answer.response === 'Done' || answer.response === 'Skip');
  };
  return !isAnswered(current) && isAnswered(prevDate) ? prevDate : current;
}

type Answer = Omit<NamedAnswer, 'alarm'>;

/** The creator has switched the alarm on since: what was answered in advance does not count any more. */
export function isAnswerCleared(
  { occurrenceTime, timestamp }: Answer,
  alarm: Alarm,
  switches: AlarmStatusChange[],
): boolean {
  const begin = occurrenceTime - getBuddyInterval(alarm);
  return switches.some((change) => change.status && change.timestamp >= timestamp && wasAhead(begin, change.timestamp));
}

/** An answer may arrive late: an alarm that has another time by then, or was switched by its creator, stays as it is. */
function getStatusAfter(
  { name, occurrenceTime, timestamp, rescheduleAlarm }: Answer,
  { repeatType, date }: Alarm,
  switches: AlarmStatusChange[],
): boolean | undefined {
  const { status } = occurrenceAnswers[name];
  if (status === undefined || rescheduleAlarm === false || repeatType || date !== occurrenceTime) {
    return undefined;
  }
  const isSwitchedOff = !getAlarmStatusForOccurrence(switches, Infinity);
  const isSwitchedSince = switches.some((change) => change.timestamp >= timestamp);
  return isSwitchedSince || (status && isSwitchedOff) ? undefined : status;
}

/** Whoever takes part in one occurrence accepts the alarm; declining one of many says nothing about the others. */
function getResponseAfter({ name, response }: Answer, alarm: Alarm): ParticipantResponse | undefined {
  if (name === 'markRecipientAlarmDone') {
    return ACCEPT_ALARM;
  }
  if (name !== 'markParticipantResponseForGroupAlarm') {
    return undefined;
  }
  const { responseStatus = ALARM_RESPONSE_PENDING, hadAccepted } = findOwnParticipant(alarm) ?? {};
  const isFirstAnswer = responseStatus === ALARM_RESPONSE_PENDING && !hadAccepted;
  const isForAll = !alarm.repeatType || isFirstAnswer;
  return response === 'Confirm' ? ACCEPT_ALARM : isForAll ? REJECT_ALARM : undefined;
}

/** What an answer changes in the record of the alarm: whether it is on, and the user's own answer to it as a whole. */
export function getChangesByAnswer(
  answer: Answer,
  alarm: Alarm,
  switches: AlarmStatusChange[] = [],
): { status?: boolean | undefined; responseStatus?: ParticipantResponse | undefined } {
  return { status: getStatusAfter(answer, alarm, switches), responseStatus: getResponseAfter(answer, alarm) };
}
