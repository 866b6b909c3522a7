import { getOccurrenceTimeString } from '../../model/alarm/occurrenceKey.ts';
import type { Alarm } from '../../model/records/alarm.ts';
import type {
  AlarmStatusChange,
  OccurrenceKey,
  OccurrenceResponse,
  PlacedAcknowledgement,
} from '../../model/records/alarmActions.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { action } from './action.ts';

export function addAlarmAcknowledgementAction(
  alarm: Alarm,
  occurrenceTime: number,
  uid: string,
  timestamp: number,
  response: OccurrenceResponse,
  rescheduleAlarm = true,
) {
  const { id: alarmId, creatorTimezoneOffset, creatorTimezone } = alarm;
  const occurrenceTimeString = getOccurrenceTimeString(occurrenceTime, creatorTimezoneOffset, creatorTimezone);
  const answer = { alarmId, occurrenceTimeString, uid, timestamp, response, rescheduleAlarm };
  return action(ActionTypes.ADD_ALARM_ACKNOWLEDGEMENT, answer);
}

export const addAlarmAcknowledgements = (alarmId: string, alarmAcknowledgements: PlacedAcknowledgement[]) =>
  action(ActionTypes.ADD_ALARM_ACKNOWLEDGEMENTS, { alarmId, alarmAcknowledgements });
export const updateAlarmsAcknowledgements = (alarmsAcknowledgements: Record<string, PlacedAcknowledgement[]>) =>
  action(ActionTypes.UPDATE_ALARMS_ACKNOWLEDGEMENTS, { alarmsAcknowledgements });
export const removeAlarmAcknowledgementActions = (alarmId: string) =>
  action(ActionTypes.REMOVE_ALARM_ACKNOWLEDGEMENTS, { alarmId });
/** Of one user. */
export const removeAnswersTo = (alarmId: string, occurrenceTimeString: OccurrenceKey, uid: string) =>
  action(ActionTypes.REMOVE_ANSWERS_TO_OCCURRENCE, { alarmId, occurrenceTimeString, uid });
export const addAlarmStatusChangeAction = (alarmId: string, timestamp: number, status: boolean) =>
  action(ActionTypes.ADD_ALARM_STATUS_CHANGE, { alarmId, timestamp, status });
export const addAlarmStatusChanges = (alarmId: string, alarmStatusChanges: AlarmStatusChange[]) =>
  action(ActionTypes.ADD_ALARM_STATUS_CHANGES, { alarmId, alarmStatusChanges });
export const updateAlarmsStatusChanges = (alarmsStatusChanges: Record<string, AlarmStatusChange[]>) =>
  action(ActionTypes.UPDATE_ALARMS_STATUS_CHANGES, { alarmsStatusChanges });
export const removeAlarmStatusChangeActions = (alarmId: string) =>
  action(ActionTypes.REMOVE_ALARM_STATUS_CHANGES, { alarmId });
