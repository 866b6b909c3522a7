import {
  ACCEPT_ALARM,
  ALARM_RESPONSE_PENDING,
  AlarmCreationModes,
  AlarmCreationSources,
  ParticipantStates,
  REJECT_ALARM,
} from '../../core/constants/alarm.ts';
import {
  getCurrentDateForAlarm,
  hasAlarmExpired,
  hasParticipantAlarmExpired,
  isCurrentAlarmOccurrenceAcknowledged,
} from '../../model/alarm/currentOccurrence.ts';
import { findOwnParticipant, getAlarmParticipants } from '../../model/alarm/participants.ts';
import type { Alarm } from '../../model/records/alarm.ts';
import { getParticipantAlarmDate } from '../../model/rings/distances.ts';
import { session } from '../../model/session.ts';
import type { RootState } from '../rootReducer.ts';
import { createSelector } from './createSelector.ts';
import { isOver, isOwnAlarm, listOwnAlarm, listParticipantAlarm, type ListedAlarm } from './listedAlarm.ts';
import { clockSelector, momentSelector, rememberForNow } from './moment.ts';

const getCurrentDate = rememberForNow(getCurrentDateForAlarm);
const isAnswered = rememberForNow(isCurrentAlarmOccurrenceAcknowledged);
const hasOwnExpired = rememberForNow(hasAlarmExpired);
const hasParticipantExpired = rememberForNow(hasParticipantAlarmExpired);

export const ownAlarmsSelector = (state: RootState) => state.alarms.alarms;
export const participantAlarmsSelector = (state: RootState) => state.backupAlarms.alarms;

/** The alarms that the user sees, latest current occurrence first. */
export const allAlarmsSelector = createSelector(
  [ownAlarmsSelector, participantAlarmsSelector, momentSelector],
  (ownAlarms, participantAlarms, moment) => {
    const isShown = (alarm: Alarm) =>
      alarm.state !== ParticipantStates.INACTIVE &&
      (alarm.status !== false || isAnswered(alarm, moment)) &&
      !isOver(alarm, moment);
    const alarms = [...ownAlarms.map(listOwnAlarm), ...participantAlarms.map(listParticipantAlarm).filter(isShown)];
    const withDates = alarms.map((alarm) => ({ alarm, date: getCurrentDate(alarm, moment) ?? 0 }));
    return withDates.sort((a, b) => b.date - a.date).map(({ alarm }) => alarm);
  },
);

const ringsUnanswered = (state: RootState) => state.userSettings.ringParticipantAlarmsByDefault;

/** Alarms that are on; of others' alarms those that ring for the user. */
export const enabledAlarmsSelector = createSelector(
  [allAlarmsSelector, ringsUnanswered],
  (alarms, ringParticipantAlarmsByDefault) => {
    const isWanted = ({ responseStatus }: Alarm) =>
      ringParticipantAlarmsByDefault === false ? responseStatus === ACCEPT_ALARM : responseStatus !== REJECT_ALARM;
    return alarms.filter((alarm) => alarm.status === true && (isOwnAlarm(alarm) || isWanted(alarm)));
  },
);

/** Alarms that passed without an answer. */
export const missedAlarmsSelector = createSelector([allAlarmsSelector, momentSelector], (alarms, moment) => {
  const isMissed = (alarm: ListedAlarm) =>
    isOwnAlarm(alarm)
      ? alarm.creationMode !== AlarmCreationModes.INSTANT_ALARM && hasOwnExpired(alarm, moment)
      : alarm.responseStatus !== REJECT_ALARM && hasParticipantExpired(alarm, moment);
  return alarms.filter((alarm) => isMissed(alarm) && !isAnswered(alarm, moment));
});

/** Whether a participant's ring for the alarm's first occurrence has come. */
const hasRung = (alarm: Alarm, order: number | undefined) => getParticipantAlarmDate(alarm, order) < session.now();

/** Others' alarms that the user has neither accepted nor declined. */
export const alarmsNotRespondedSelector = createSelector([participantAlarmsSelector, clockSelector], (alarms) => {
  const isWaiting = (alarm: Alarm) =>
    alarm.responseStatus === ALARM_RESPONSE_PENDING &&
    alarm.status !== false &&
    !(alarm.repeatType === '' && hasRung(alarm, alarm.order));
  return alarms.filter(isWaiting).map(listParticipantAlarm);
});

/** Others' alarms that the user has not even seen yet. */
export const pendingAlarmSelector = createSelector([participantAlarmsSelector, clockSelector], (alarms) => {
  const isUnseen = (alarm: Alarm) => {
    const participant = findOwnParticipant(alarm);
    return (
      participant !== undefined &&
      !participant.seenOn &&
      participant.responseStatus === ALARM_RESPONSE_PENDING &&
      alarm.status !== false &&
      !hasRung(alarm, participant.order)
    );
  };
  return alarms.filter(isUnseen).map(listParticipantAlarm);
});

export const alarmsWithUnreadMessagesSelector = createSelector(
  [allAlarmsSelector, (state) => state.conversations.alarms],
  (alarms, conversations) =>
    alarms.filter(
      ({ id, type, backupGroup, backupContacts, recipient }) =>
        (conversations[id]?.unseenMessages ?? 0) > 0 &&
        getAlarmParticipants(type, backupGroup, backupContacts, recipient).length > 0,
    ),
);

/** Alarms that stand for incidents of an enterprise alert, newest first. */
export const alertIncidentsSelector = createSelector([participantAlarmsSelector], (alarms) =>
  alarms
    .filter(
      ({ source, state }) =>
        source === AlarmCreationSources.CREATED_BY_ENTERPRISE_ALERT_API && state !== ParticipantStates.INACTIVE,
    )
    .map(listParticipantAlarm)
    .sort((a, b) => b.date - a.date),
);
