import { AlarmCreationModes, AlarmCreationSources, REJECT_ALARM } from '../../core/constants/alarm.ts';
import {
  getAlarmAcknowledgementsForOccurrenceForAlarm,
  getAlarmAcknowledgementStatusForOccurrenceForAlarm,
  type Acknowledgements,
} from '../alarm/acknowledgements.ts';
import { findCountingAnswerIn, hasOccurrenceExpired } from '../alarm/currentOccurrence.ts';
import type { Alarm, AlarmType } from '../records/alarm.ts';
import type { AlarmAcknowledgement } from '../records/alarmActions.ts';
import { getOwnRingDate, isNeverReminded, isRingAnswered } from '../rings/rings.ts';
import { findRunningSnooze } from '../rings/runningSnooze.ts';
import { session } from '../session.ts';

/** What a person can say to one occurrence. */
export type AnswerWord = 'Done' | 'Skip' | 'Confirm' | 'Decline';

/** The key of a button's text: an answer, or something else to do with the alarm. */
export type AnswerButton = AnswerWord | 'snooze' | 'enableAlarm' | 'acceptAlarm' | 'dismiss';

type Answers = Readonly<Record<AlarmType, readonly AnswerWord[]>>;

const creatorAnswers: Answers = { Personal: ['Done', 'Skip'], Group: ['Confirm', 'Decline'], Recipient: ['Skip'] };
const participantAnswers: Answers = {
  Personal: ['Skip'],
  Group: ['Confirm', 'Decline'],
  Recipient: ['Done', 'Skip'],
};

export const getAnswerWords = ({ type, creator }: Pick<Alarm, 'type' | 'creator'>): readonly AnswerWord[] =>
  (creator === session.userId() ? creatorAnswers : participantAnswers)[type];

/** Where one occurrence of an alarm stands for the signed-in user. */
export type Standing = {
  /** The creator's time, to which answers belong. */
  occurrence: number;
  /** When the user's own phone rings for it, or rang. */
  ring: number;
  isAhead: boolean;
  hasExpired: boolean;
  /** The answer that counts, and the id of who gave it. */
  answer: AlarmAcknowledgement | undefined;
  answeredBy: string | undefined;
  /** The answer leaves the user's phone nothing to ring for. */
  isSettled: boolean;
  snoozedUntil: number | undefined;
  buttons: AnswerButton[];
  /** The line about the answer offers to take it back. */
  canUndo: boolean;
};

type Shown = {
  alarm: Alarm;
  occurrence: number;
  acknowledgements: Acknowledgements;
  /** Shown because it rings here, or rang: when that was. */
  rangAt?: number | undefined;
};

type Found = Pick<Standing, 'hasExpired' | 'answer'>;

function getDetailsButtons(alarm: Alarm, isOwn: boolean, { hasExpired }: Found): AnswerButton[] {
  if (isOwn && !alarm.status) {
    return ['enableAlarm'];
  }
  if (!isOwn && alarm.responseStatus === REJECT_ALARM) {
    return ['acceptAlarm'];
  }
  const canRingAgain = hasExpired && !isNeverReminded(alarm, session.userId());
  return [...getAnswerWords(alarm), ...(canRingAgain ? ['snooze' as const] : [])];
}

/** Whoever is woken can neither skip a buddy alarm that rings only once, nor decline an alert of a company. */
function isOfferedToWoken(word: AnswerWord, { type, repeatType, source }: Alarm): boolean {
  if (word === 'Skip') {
    return type !== 'Recipient' || repeatType !== '';
  }
  return word !== 'Decline' || source !== AlarmCreationSources.CREATED_BY_ENTERPRISE_ALERT_API;
}

function getRingButtons(alarm: Alarm, isOwn: boolean, { answer }: Found): AnswerButton[] {
  if (answer && alarm.creationMode !== AlarmCreationModes.QUICK_ALARM) {
    return ['dismiss'];
  }
  return [...getAnswerWords(alarm).filter((word) => isOwn || isOfferedToWoken(word, alarm)), 'snooze'];
}

/** All that the details of an alarm and its ringing page say about an occurrence follows from this. */
export function getStanding({ alarm, occurrence, acknowledgements, rangAt }: Shown): Standing {
  const userId = session.userId();
  const isOwn = alarm.creator === userId;
  const isRinging = rangAt !== undefined;
  const ring = getOwnRingDate(alarm, occurrence, rangAt);
  const isAhead = !isRinging && ring > session.now(); // the creator's clock may be ahead
  const answer = getAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, occurrence, acknowledgements);
  const given = Object.entries(getAlarmAcknowledgementsForOccurrenceForAlarm(alarm, occurrence, acknowledgements));
  const answeredBy = answer && given.find(([, answers]) => answers.includes(answer))?.[0];
  const hasExpired = hasOccurrenceExpired(alarm, occurrence, acknowledgements);
  const getButtons = isRinging ? getRingButtons : getDetailsButtons;
  return {
    occurrence,
    ring,
    isAhead,
    hasExpired,
    answer,
    answeredBy,
    isSettled: isRingAnswered(findCountingAnswerIn(alarm, acknowledgements), { date: ring, occurrence }),
    snoozedUntil: findRunningSnooze(alarm)?.end,
    buttons: getButtons(alarm, isOwn, { hasExpired, answer }),
    canUndo:
      alarm.type === (isOwn ? 'Personal' : 'Recipient') && isAhead && answer !== undefined && answeredBy === userId,
  };
}

/**
 * What comes before an answer: an offer to take the same one back, the news that somebody else has given it, or that it
 * stands already; for one given in advance, whether it is meant, or whether the phone shall ring all the same.
 */
type StepBefore = 'takeBack' | 'tellWho' | 'isGiven' | 'askIfEarly' | 'askIfStillRings' | 'nothing';

export function getStepBefore(
  word: AnswerWord,
  { type, creator }: Pick<Alarm, 'type' | 'creator'>,
  { answer, answeredBy, isAhead }: Pick<Standing, 'answer' | 'answeredBy' | 'isAhead'>,
): StepBefore {
  const userId = session.userId();
  if (type === 'Group') {
    if (answer?.response === word) {
      return 'isGiven';
    }
    return word === 'Confirm' && isAhead && !answer ? 'askIfStillRings' : 'nothing';
  }
  if (answer?.response === word) {
    return answeredBy === userId ? 'takeBack' : 'tellWho';
  }
  // A participant of a personal alarm only stops being a reminder for its creator.
  return isAhead && (type !== 'Personal' || creator === userId) ? 'askIfEarly' : 'nothing';
}
