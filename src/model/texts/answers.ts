import {
  AlarmOccurrenceStatusesSummaryStringKey,
  GroupAlarmInstanceResponseNotificationTextMapping,
  PersonalAlarmInstanceResponseNotificationTextMapping,
  RecipientAlarmInstanceResponseNotificationTextMapping,
} from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';
import { findLatestAcknowledgement } from '../alarm/acknowledgements.ts';
import type { Alarm, AlarmParticipant, AlarmType } from '../records/alarm.ts';
import type { AlarmAcknowledgement, OccurrenceResponse } from '../records/alarmActions.ts';
import { session } from '../session.ts';
import { toPhoneTime } from '../time/sharedTime.ts';
import { getDateAsString, getTimeAsString } from '../time/texts.ts';

const answerWords: Record<AlarmType, Readonly<Record<string, string>>> = {
  Personal: PersonalAlarmInstanceResponseNotificationTextMapping,
  Group: GroupAlarmInstanceResponseNotificationTextMapping,
  Recipient: RecipientAlarmInstanceResponseNotificationTextMapping,
};

/** The answer in one word, within a sentence; empty for an answer that only takes another one back. */
export function getAnswerWord(type: AlarmType, { response }: AlarmAcknowledgement): string {
  const key = answerWords[type][response];
  return key ? I18n.lookUp(key) : '';
}

/** The answer in one word, standing alone. */
export function getAlarmAcknowledString(type: AlarmType, acknowledgement: AlarmAcknowledgement): string | undefined {
  if (!Object.hasOwn(answerWords, type)) {
    return undefined;
  }
  const word = getAnswerWord(type, acknowledgement);
  return word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();
}

type OccurrenceStatus = {
  alarm: Alarm;
  /** The answer that counts; without one, whether the alarm was enabled. */
  occurrenceStatus: AlarmAcknowledgement | boolean | null | undefined;
  occurrenceTime: number;
  /** Also whose answer does not decide can skip the own ring. */
  isOwnAnswer?: boolean;
};

function getStatusKeys({ alarm, isOwnAnswer }: OccurrenceStatus): Readonly<Record<string, string>> | undefined {
  const { type, creator } = alarm;
  if (type === 'Group') {
    return AlarmOccurrenceStatusesSummaryStringKey.Group;
  }
  if (isOwnAnswer) {
    return AlarmOccurrenceStatusesSummaryStringKey.Personal.own;
  }
  return AlarmOccurrenceStatusesSummaryStringKey[type]?.[creator === session.userId() ? 'own' : 'participant'];
}

/** What became of one occurrence, in a line. */
export function getOccurrenceStatusSummaryString(occurrence: OccurrenceStatus): string | undefined {
  const { alarm, occurrenceStatus, occurrenceTime } = occurrence;
  const keys = getStatusKeys(occurrence);
  if (!keys) {
    return undefined;
  }
  const participantName = alarm.type === 'Personal' ? alarm.creatorName : (alarm.recipient?.name ?? '');
  if (!occurrenceStatus || occurrenceStatus === true) {
    return I18n.lookUp(keys[String(occurrenceStatus !== false)] ?? '', { participantName });
  }
  const answeredAt = toPhoneTime(occurrenceStatus.timestamp);
  const dateString = getDateAsString(answeredAt);
  return I18n.lookUp(keys[occurrenceStatus.response] ?? keys.true ?? '', {
    participantName,
    timeString: getTimeAsString(answeredAt),
    dateString,
    count: dateString === getDateAsString(occurrenceTime) ? 0 : 1,
  });
}

/** How the participants of an instant alarm answered, for its creator, whose own answer does not count. */
export function getCreatorSummaryForInstantAlarm(
  acknowledgements: Record<string, AlarmAcknowledgement[]>,
  participants: Pick<AlarmParticipant, 'id'>[],
): string {
  const responses = participants.map(({ id }) => findLatestAcknowledgement(acknowledgements[id])?.response);
  const count = (response?: OccurrenceResponse) => responses.filter((given) => given === response).length;
  const [confirmed, declined, pending] = [count('Confirm'), count('Decline'), count()];
  if (confirmed > 0 && confirmed === responses.length) {
    return I18n.t('everyoneConfirmed');
  }
  if (declined > 0 && declined === responses.length) {
    return I18n.t('everyoneDeclined');
  }
  return [
    confirmed && I18n.t('nConfirmed', { count: confirmed }),
    declined && I18n.t('nDeclined', { count: declined }),
    pending && I18n.t('nPending', { count: pending }),
  ]
    .filter(Boolean)
    .join(', ');
}
