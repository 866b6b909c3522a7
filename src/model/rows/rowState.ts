import {
  ACCEPT_ALARM,
  ALARM_RESPONSE_PENDING,
  AlarmCategories,
  AlarmCreationModes,
  AlarmCreationSources,
  NO_REMINDER_RECIPIENT_INTERVAL_KEY,
} from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';
import {
  getAlarmAcknowledgementsForOccurrenceForAlarm,
  getAlarmAcknowledgementStatusForOccurrenceForAlarm,
  type Acknowledgements,
} from '../alarm/acknowledgements.ts';
import { getActivePeople, getPeople } from '../alarm/participants.ts';
import type { Alarm } from '../records/alarm.ts';
import { createAlarmRepetitionStringForAlarmSummary } from '../repeat/texts.ts';
import { findRunningSnooze } from '../rings/runningSnooze.ts';
import { createParticipantAlarmRepetitionStringForAlarmSummary } from '../rings/texts.ts';
import { getAlarmAcknowledString, getCreatorSummaryForInstantAlarm } from '../texts/answers.ts';
import { isDateToday } from '../time/days.ts';
import {
  getLocalizedDateTimeWoYearAsString,
  getLocalizedDayDateWithYearForLaterDatesAsString,
  getLocalizedTimeAsString,
} from '../time/localeTexts.ts';
import { getShownPeople, type ShownPeople } from './people.ts';
import { getShownRing, isActiveForUser, type ShownAlarm } from './sections.ts';

/** Everything that the row of an alarm shows. It is drawn anew when one of these has changed, and only then. */
export type RowState = {
  name: string;
  time: string;
  date: string;
  /** Of all lines of text: rung without an answer, or off. */
  tone: 'usual' | 'expired' | 'off';
  isActive: boolean;
  repetition?: string;
  note?: string;
  people?: ShownPeople;
  /** What the switch says. An alarm of somebody else that waits for the user's answer has none yet. */
  control?: 'on' | 'off' | 'question';
  hasChat: boolean;
  snoozedUntil?: string;
  answer?: string;
};

type Situation = ShownAlarm & {
  /** The shown occurrence has rung for the user and waits for an answer. */
  hasExpired: boolean;
  acknowledgements: Acknowledgements;
  creatorName: string;
};

const isOwn = ({ alarmCategory }: Alarm) => alarmCategory === AlarmCategories.MY_ALARM;
const isInstant = ({ creationMode }: Alarm) => creationMode === AlarmCreationModes.INSTANT_ALARM;

function findSnoozeEnd(alarm: Alarm): string | undefined {
  const end = findRunningSnooze(alarm)?.end;
  if (end === undefined) {
    return undefined;
  }
  return isDateToday(end) ? getLocalizedTimeAsString(end) : getLocalizedDateTimeWoYearAsString(end);
}

function findAnswer({ alarm, occurrence, acknowledgements }: Situation): string | undefined {
  const answer =
    occurrence === undefined
      ? undefined
      : getAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, occurrence, acknowledgements);
  return answer && getAlarmAcknowledString(alarm.type, answer);
}

/** Who sent an instant alarm wants to know who comes. */
function summarizeAnswers({ alarm, occurrence, acknowledgements }: Situation): string {
  const answers =
    occurrence === undefined ? {} : getAlarmAcknowledgementsForOccurrenceForAlarm(alarm, occurrence, acknowledgements);
  return getCreatorSummaryForInstantAlarm(answers, getActivePeople(alarm));
}

type Part = Omit<RowState, 'name' | 'time' | 'date' | 'tone' | 'isActive'>;

function describeOwn(situation: Situation): Part {
  const { alarm, creatorName } = situation;
  if (isInstant(alarm)) {
    return { note: summarizeAnswers(situation), hasChat: true };
  }
  const { type, recipientAlarmInterval, repeatType, repeat } = alarm;
  const isNeverAlerted = type === 'Recipient' && recipientAlarmInterval === NO_REMINDER_RECIPIENT_INTERVAL_KEY;
  const hasPeople = getPeople(alarm).length > 0;
  return {
    repetition: createAlarmRepetitionStringForAlarmSummary(repeatType, repeat),
    note: isNeverAlerted ? I18n.t('noAlertForBuddyAlarm') : undefined,
    people: hasPeople ? getShownPeople(alarm, creatorName) : undefined,
    control: alarm.status ? 'on' : 'off',
    hasChat: hasPeople,
  };
}

function describeResponse({ responseStatus = ALARM_RESPONSE_PENDING }: Alarm): RowState['control'] {
  if (responseStatus === ALARM_RESPONSE_PENDING) {
    return 'question';
  }
  return responseStatus === ACCEPT_ALARM ? 'on' : 'off';
}

function describeParticipants({ alarm, creatorName }: Situation): Part {
  if (isInstant(alarm)) {
    return { hasChat: alarm.source !== AlarmCreationSources.CREATED_BY_ENTERPRISE_ALERT_API };
  }
  return {
    repetition: createParticipantAlarmRepetitionStringForAlarmSummary(alarm),
    people: getShownPeople(alarm, creatorName),
    control: describeResponse(alarm),
    hasChat: true,
  };
}

function getTone({ alarm, hasExpired }: Situation, isActive: boolean): RowState['tone'] {
  if (isOwn(alarm) && isInstant(alarm)) {
    return 'usual';
  }
  if (!isActive) {
    return 'off';
  }
  return hasExpired ? 'expired' : 'usual';
}

export function getRowState(situation: Situation): RowState {
  const { alarm } = situation;
  const ring = getShownRing(situation) ?? NaN;
  const isActive = isActiveForUser(alarm);
  const tone = getTone(situation, isActive);
  const snoozedUntil = tone === 'expired' ? findSnoozeEnd(alarm) : undefined;
  const isSent = isOwn(alarm) && isInstant(alarm);
  return {
    name: alarm.name,
    time: getLocalizedTimeAsString(ring),
    date: getLocalizedDayDateWithYearForLaterDatesAsString(ring),
    tone,
    isActive,
    snoozedUntil,
    answer: snoozedUntil || isSent ? undefined : findAnswer(situation),
    ...(isOwn(alarm) ? describeOwn(situation) : describeParticipants(situation)),
  };
}
