import { ALARM_RESPONSE_PENDING, AlarmCreationSources, ParticipantStates } from '../../../core/constants/alarm.ts';
import { findOwnParticipant } from '../../../model/alarm/participants.ts';
import type { Alarm } from '../../../model/records/alarm.ts';
import { getParticipantAlarmDate } from '../../../model/rings/distances.ts';
import { session } from '../../../model/session.ts';
import { createSelector } from '../createSelector.ts';
import { listParticipantAlarm } from './listedAlarm.ts';
import { momentSelector } from './moment.ts';
import { participantAlarmsSelector } from './storedAlarms.ts';

/** Whether the alarm has rung for a participant at least once. */
const hasRung = (alarm: Alarm, order: number | undefined) => getParticipantAlarmDate(alarm, order) < session.now();

/** Alarms that the user has neither accepted nor declined. */
export const alarmsNotRespondedSelector = createSelector([participantAlarmsSelector, momentSelector], (alarms) => {
  const isWaiting = (alarm: Alarm) =>
    alarm.responseStatus === ALARM_RESPONSE_PENDING &&
    alarm.status !== false &&
    !(alarm.repeatType === '' && hasRung(alarm, alarm.order));
  return alarms.filter(isWaiting).map(listParticipantAlarm);
});

/** Alarms still to come that the user has not even seen. */
export const pendingAlarmSelector = createSelector([participantAlarmsSelector, momentSelector], (alarms) => {
  const isUnseen = (alarm: Alarm) => {
    const participant = findOwnParticipant(alarm);
    return (
      participant?.responseStatus === ALARM_RESPONSE_PENDING &&
      !participant.seenOn &&
      alarm.status !== false &&
      !hasRung(alarm, participant.order)
    );
  };
  return alarms.filter(isUnseen).map(listParticipantAlarm);
});

/** Alarms that stand for incidents of an enterprise alert, newest first. */
export const alertIncidentsSelector = createSelector([participantAlarmsSelector], (alarms) => {
  const isIncident = ({ source, state }: Alarm) =>
    source === AlarmCreationSources.CREATED_BY_ENTERPRISE_ALERT_API && state !== ParticipantStates.INACTIVE;
  return alarms
    .filter(isIncident)
    .map(listParticipantAlarm)
    .sort((a, b) => b.date - a.date);
});
