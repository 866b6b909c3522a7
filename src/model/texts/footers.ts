import { I18n } from '../../core/I18n.ts';
import type { AlarmCreationMode, AlarmParticipant, AlarmType, ParticipantResponse } from '../records/alarm.ts';
import type { AlarmAcknowledgement } from '../records/alarmActions.ts';
import { getShortDurationTillDateAsString } from '../time/durations.ts';
import { toPhoneTime } from '../time/sharedTime.ts';
import { getAnswerWord, getCreatorSummaryForInstantAlarm } from './answers.ts';

// Text keys: for an occurrence that has passed without an answer, and for each answer, where "other" stands for any
// further one. An answer without an entry has nothing to say.

const creatorFooters = {
  Personal: {
    expired: 'expiredPersonalAlarmForCreator',
    expiredAndAnswered: { Skip: 'skippedPersonalAlarmForCreator', other: 'donePersonalAlarmForCreator' },
    answered: { Skip: 'skippedPersonalAlarm', other: 'acknowledgedPersonalAlarm' },
  },
  Group: {
    expired: 'expiredGroupAlarm',
    expiredAndAnswered: { other: 'acknowledgedExpiredGroupAlarm' },
    answered: { other: 'acknowledgedGroupAlarm' },
  },
  Recipient: {
    expired: 'expiredRecipientAlarmForCreator',
    expiredAndAnswered: { Done: 'acknowledgedExpiredRecipientAlarmForCreator' },
    answered: { Done: 'acknowledgedRecipientAlarmForCreator' },
  },
} as const;

const participantFooters = {
  Personal: {
    expired: 'expiredPersonalAlarmForParticipant',
    expiredAndAnswered: { Done: 'acknowledgedExpiredPersonalAlarmForParticipant' },
    answered: { Done: 'acknowledgedPersonalAlarmForParticipant' },
  },
  Group: creatorFooters.Group,
  Recipient: {
    expired: 'expiredRecipientAlarm',
    expiredAndAnswered: { Skip: 'skippedExpiredRecipientAlarm', other: 'acknowledgedExpiredRecipientAlarm' },
    answered: { Skip: 'skippedRecipientAlarm', other: 'acknowledgedRecipientAlarm' },
  },
} as const;

type Footers = {
  expired: string;
  expiredAndAnswered: Readonly<Record<string, string>>;
  answered: Readonly<Record<string, string>>;
};

type OccurrenceFacts = {
  alarmType: AlarmType;
  /** The latest ring has passed without an answer that counts. */
  alarmExpired: boolean;
  /** The answer that counts for the current occurrence. */
  alarmAcknowledgement?: AlarmAcknowledgement;
};

function describeOccurrence(
  footers: Footers | undefined,
  { alarmType, alarmExpired, alarmAcknowledgement: answer }: OccurrenceFacts,
  ringDate: number,
  values: Record<string, string | number>,
): string {
  if (!footers || (!answer && !alarmExpired)) {
    return '';
  }
  if (!answer) {
    return I18n.lookUp(footers.expired, { ...values, durationString: getShortDurationTillDateAsString(ringDate) });
  }
  const answers = alarmExpired ? footers.expiredAndAnswered : footers.answered;
  const key = answers[answer.response] ?? answers.other;
  if (!key) {
    return '';
  }
  return I18n.lookUp(key, {
    ...values,
    durationString: getShortDurationTillDateAsString(alarmExpired ? ringDate : toPhoneTime(answer.timestamp)),
    acknowledgedAsString: getAnswerWord(alarmType, answer),
  });
}

type CreatorFacts = OccurrenceFacts & {
  /** The alarm is enabled. */
  alarmStatus: boolean;
  creationMode?: AlarmCreationMode;
  myAlarmDate: number;
  /** Without the inactive ones. */
  participants: Pick<AlarmParticipant, 'id'>[];
  recipient?: Pick<AlarmParticipant, 'name'> | null;
  /** Instant alarms: every answer to the occurrence, by user id. */
  alarmAcknowledgements?: Record<string, AlarmAcknowledgement[]>;
};

/** Where the current occurrence stands, for the alarm's creator; empty when there is nothing to say. */
export function getAlarmDetailsFooterText(facts: CreatorFacts): string {
  if (!facts.alarmStatus) {
    return '';
  }
  if (facts.creationMode === 'instantAlarm') {
    return getCreatorSummaryForInstantAlarm(facts.alarmAcknowledgements ?? {}, facts.participants);
  }
  return describeOccurrence(creatorFooters[facts.alarmType], facts, facts.myAlarmDate, {
    count: facts.participants.length,
    recipientName: facts.recipient?.name ?? '',
  });
}

type ParticipantFacts = OccurrenceFacts & {
  /** The participant's answer to the alarm as a whole. */
  responseStatus?: ParticipantResponse;
  /** When the participant's own phone rings or rang. */
  backupAlarmEffectiveDate: number;
  creator: { name: string };
};

/** The same for a participant. */
export function getBackupAlarmDetailsFooterText(facts: ParticipantFacts): string {
  if (facts.responseStatus === 'Decline') {
    return '';
  }
  return describeOccurrence(participantFooters[facts.alarmType], facts, facts.backupAlarmEffectiveDate, {
    creatorName: facts.creator.name,
  });
}
