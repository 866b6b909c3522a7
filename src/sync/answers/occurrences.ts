import { UserAnalyticsEvents as Events } from '../../core/constants/analytics';
import { occurrenceAnswers, type FixedAnswerName } from '../../model/answers/occurrenceAnswers';
import type { ValueOf } from '../../model/records/valueOf';
import { answerOccurrence } from './answerOccurrence';

const answer =
  (name: FixedAnswerName, event: ValueOf<typeof Events>, source: string = name) =>
  (alarmId: string, occurrenceTime?: number, letItRing = false) => {
    const given = { response: occurrenceAnswers[name].response, occurrenceTime };
    return answerOccurrence(name, alarmId, letItRing ? { ...given, rescheduleAlarm: false } : given, { source, event });
  };

// Each answers an occurrence of an alarm, the current one if none is given, or takes the last answer back.

export const markAlarmAsAcknowledged = answer(
  'markPersonalAlarmDone',
  Events.MARK_PERSONAL_ALARM_DONE,
  'markAlarmAsAcknowledged',
);
export const markPersonalAlarmAsUndone = answer('markPersonalAlarmAsUndone', Events.MARK_PERSONAL_ALARM_UNDONE);
export const skipPersonalAlarm = answer('skipPersonalAlarm', Events.SKIP_PERSONAL_ALARM);
export const markPersonalAlarmAsUnskipped = answer(
  'markPersonalAlarmAsUnskipped',
  Events.MARK_PERSONAL_ALARM_UNSKIPPED,
);

export const skipPersonalParticipantAlarm = answer(
  'skipPersonalParticipantAlarm',
  Events.SKIP_PERSONAL_PARTICIPANT_ALARM,
);
export const markPersonalParticipantAlarmAsUnskipped = answer(
  'markPersonalParticipantAlarmAsUnskipped',
  Events.MARK_PERSONAL_PARTICIPANT_ALARM_UNSKIPPED,
);

export const markRecipientAlarmAsDone = answer(
  'markRecipientAlarmDone',
  Events.MARK_BUDDY_ALARM_DONE,
  'markRecipientAlarmAsDone',
);
export const markRecipientAlarmAsUndone = answer('markRecipientAlarmAsUndone', Events.MARK_BUDDY_ALARM_UNDONE);
export const skipRecipientAlarm = answer('skipRecipientAlarm', Events.SKIP_RECIPIENT_ALARM);
export const markRecipientAlarmAsUnskipped = answer(
  'markRecipientAlarmAsUnskipped',
  Events.MARK_RECIPIENT_ALARM_UNSKIPPED,
);

export const skipRecipientCreatorAlarm = answer('skipRecipientCreatorAlarm', Events.SKIP_RECIPIENT_CREATOR_ALARM);
export const markRecipientCreatorAlarmAsUnskipped = answer(
  'markRecipientCreatorAlarmAsUnskipped',
  Events.MARK_RECIPIENT_CREATOR_ALARM_UNSKIPPED,
);

const answerInGroup =
  (name: 'markCreatorResponseForGroupAlarm' | 'markParticipantResponseForGroupAlarm', source: string) =>
  /** `rescheduleAlarm`: an answer given in advance takes away the ring. */
  (alarmId: string, response: 'Confirm' | 'Decline', rescheduleAlarm: boolean, occurrenceTime?: number) => {
    const event = response === 'Confirm' ? Events.CONFIRM_GROUP_ALARM : Events.DECLINE_GROUP_ALARM;
    return answerOccurrence(name, alarmId, { response, rescheduleAlarm, occurrenceTime }, { source, event });
  };

export const markCreatorResponseForSimultaneousAlarm = answerInGroup(
  'markCreatorResponseForGroupAlarm',
  'markCreatorResponseForSimultaneousAlarm',
);
export const markParticipantResponseForSimultaneousAlarm = answerInGroup(
  'markParticipantResponseForGroupAlarm',
  'markParticipantResponseForSimultaneousAlarm',
);
