import type { Alarm } from '../../model/records/alarm.ts';
import { session } from '../../model/session.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { action } from './action.ts';

export const addBackupAlarm = (alarmId: string, alarm: Alarm) =>
  action(ActionTypes.ADD_BACKUP_ALARM, { alarmId, alarm });
export const softUpdateLocalParticipantAlarm = (alarm: Alarm) =>
  action(ActionTypes.SOFT_UPDATE_LOCAL_PARTICIPANT_ALARM, { alarm });
export const removeBackupAlarm = (alarmId: string) => action(ActionTypes.REMOVE_BACKUP_ALARM, { alarmId });
export const removeParticipantAlarms = (alarmIds: string[]) =>
  action(ActionTypes.REMOVE_PARTICIPANT_ALARMS, { alarmIds });
export const markParticipantAlarmsAsExpired = (alarmIds: string[], now = session.now()) =>
  action(ActionTypes.EXPIRE_PARTICIPANT_ALARMS, { alarmIds, now });
export const updateParticipantsAlarmsLocally = (alarmIds: string[], now = session.now()) =>
  action(ActionTypes.UPDATE_PARTICIPANT_ALARMS_LOCALLY, { alarmIds, now });
export const unsnoozeParticipantAlarmsLocally = (alarmIds: string[], uid: string) =>
  action(ActionTypes.UNSNOOZE_PARTICIPANT_ALARMS_LOCALLY, { alarmIds, uid });
