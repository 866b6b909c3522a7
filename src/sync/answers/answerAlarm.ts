import type { AnswerWord } from '../../model/answers/standing';
import type { Alarm } from '../../model/records/alarm';
import { session } from '../../model/session';
import type { AsyncAction } from '../../state/store';
import {
  markAlarmAsAcknowledged,
  markCreatorResponseForSimultaneousAlarm,
  markParticipantResponseForSimultaneousAlarm,
  markPersonalAlarmAsUndone,
  markPersonalAlarmAsUnskipped,
  markPersonalParticipantAlarmAsUnskipped,
  markRecipientAlarmAsDone,
  markRecipientAlarmAsUndone,
  markRecipientAlarmAsUnskipped,
  markRecipientCreatorAlarmAsUnskipped,
  skipPersonalAlarm,
  skipPersonalParticipantAlarm,
  skipRecipientAlarm,
  skipRecipientCreatorAlarm,
} from './occurrences';

// Each answer with what takes it back.

const byCreator = {
  Done: { give: markAlarmAsAcknowledged, takeBack: markPersonalAlarmAsUndone },
  Skip: {
    Personal: { give: skipPersonalAlarm, takeBack: markPersonalAlarmAsUnskipped },
    Recipient: { give: skipRecipientCreatorAlarm, takeBack: markRecipientCreatorAlarmAsUnskipped },
  },
};

const byParticipant = {
  Done: { give: markRecipientAlarmAsDone, takeBack: markRecipientAlarmAsUndone },
  Skip: {
    Personal: { give: skipPersonalParticipantAlarm, takeBack: markPersonalParticipantAlarmAsUnskipped },
    Recipient: { give: skipRecipientAlarm, takeBack: markRecipientAlarmAsUnskipped },
  },
};

const isOwn = ({ creator }: Alarm) => creator === session.userId();

function findAnswer(word: 'Done' | 'Skip', alarm: Alarm) {
  const answers = isOwn(alarm) ? byCreator : byParticipant;
  return word === 'Done' ? answers.Done : answers.Skip[alarm.type === 'Recipient' ? 'Recipient' : 'Personal'];
}

/** Gives the signed-in user's answer to an occurrence. `letItRing`: it is given in advance, and the phone rings all the same. */
export function answerAlarm(
  word: AnswerWord,
  alarm: Alarm,
  occurrence: number | undefined,
  letItRing = false,
): AsyncAction<Promise<void>> {
  if (word === 'Done' || word === 'Skip') {
    return findAnswer(word, alarm).give(alarm.id, occurrence, letItRing);
  }
  const respond = isOwn(alarm) ? markCreatorResponseForSimultaneousAlarm : markParticipantResponseForSimultaneousAlarm;
  return respond(alarm.id, word, !letItRing, occurrence);
}

export function takeAnswerBack(
  word: 'Done' | 'Skip',
  alarm: Alarm,
  occurrence: number | undefined,
): AsyncAction<Promise<void>> {
  return findAnswer(word, alarm).takeBack(alarm.id, occurrence);
}
