import type { Alarm } from '../../model/records/alarm.ts';
import type { Checklist } from '../../model/records/checklist.ts';
import { session } from '../../model/session.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { action } from './action.ts';

export const updateAlarm = (alarmId: string, alarm: Alarm) => action(ActionTypes.UPDATE_ALARM, { alarmId, alarm });
export const updateAlarms = (alarms: Alarm[]) => action(ActionTypes.UPDATE_ALARMS, { alarms });
export const addLocalAlarm = (alarm: Alarm) => action(ActionTypes.ADD_LOCAL_ALARM, { alarm });
export const updateLocalAlarm = (alarm: Alarm) => action(ActionTypes.UPDATE_LOCAL_ALARM, { alarm });
export const softUpdateLocalAlarm = (alarm: Alarm) => action(ActionTypes.SOFT_UPDATE_LOCAL_ALARM, { alarm });
export const removeLocalAlarm = (alarmId: string) => action(ActionTypes.REMOVE_LOCAL_ALARM, { alarmId });
export const removeLocalAlarms = (alarmIds: string[]) => action(ActionTypes.REMOVE_LOCAL_ALARMS, { alarmIds });
export const markAlarmsAsExpired = (alarmIds: string[], now = session.now()) =>
  action(ActionTypes.EXPIRE_ALARMS, { alarmIds, now });
export const updateAlarmsLocally = (alarmIds: string[], now = session.now()) =>
  action(ActionTypes.UPDATE_ALARMS_LOCALLY, { alarmIds, now });
export const unsnoozeAlarmsLocally = (alarmIds: string[]) => action(ActionTypes.UNSNOOZE_ALARMS_LOCALLY, { alarmIds });
export const setExistingAlarmsLoaded = () => ({ type: ActionTypes.SET_EXISTING_ALARMS_LOADED });
export const setRecentlyDeletedAlarms = (alarms: Alarm[]) =>
  action(ActionTypes.SET_RECENTLY_DELETED_ALARMS, { alarms });
/** Something has happened to these alarms elsewhere. */
export const addDueLooks = (alarmIds: string[]) => action(ActionTypes.ADD_DUE_LOOKS, { alarmIds });
export const removeDueLook = (alarmId: string) => action(ActionTypes.REMOVE_DUE_LOOK, { alarmId });

export const addLocalChecklist = (checklist: Checklist, persistedOnline = false) =>
  action(ActionTypes.ADD_LOCAL_CHECKLIST, { checklist, persistedOnline });
export const updateLocalChecklist = (checklist: Checklist) => action(ActionTypes.UPDATE_LOCAL_CHECKLIST, { checklist });
export const removeLocalChecklist = (checklistId: string) =>
  action(ActionTypes.REMOVE_LOCAL_CHECKLIST, { checklistId });
