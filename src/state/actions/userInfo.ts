import type { AlarmCategory } from '../../model/records/category.ts';
import type { AvatarImages } from '../../model/records/images.ts';
import type { SystemAlert } from '../../model/records/systemAlert.ts';
import type { AlarmsCount, RateTheAppInfo, UserRecord } from '../../model/records/user.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { action } from './action.ts';

export const setUserInfo = (fields: UserRecord) => action(ActionTypes.SET_USER_INFO, { ...fields });
export const setUserName = (name: string) => action(ActionTypes.SET_USER_NAME, { name });
export const setUserMobileNumber = (mobileNumber: string, countryCode: string) =>
  action(ActionTypes.SET_USER_MOBILE_NUMBER, { mobileNumber, countryCode });
export const setUserEmail = (email: string) => action(ActionTypes.SET_USER_EMAIL, { email });
export const setUserAvatarImages = (images: AvatarImages) => action(ActionTypes.SET_USER_AVATAR_IMAGES, { images });
export const deleteUserAvatarImages = () => ({ type: ActionTypes.DELETE_USER_AVATAR_IMAGES });
export const addBlockedContacts = (blockedContacts: string[]) =>
  action(ActionTypes.ADD_BLOCKED_CONTACTS, { blockedContacts });
export const setRateTheAppUserInfo = (rateTheAppInfo: RateTheAppInfo) =>
  action(ActionTypes.SET_RATE_THE_APP_USER_INFO, { rateTheAppInfo });
export const addSystemAlerts = (systemAlerts: SystemAlert[]) => action(ActionTypes.ADD_SYSTEM_ALERTS, { systemAlerts });
export const addSystemAlert = (alert: SystemAlert) => action(ActionTypes.ADD_SYSTEM_ALERT, { alert });
export const removeSystemAlert = (id: string) => action(ActionTypes.REMOVE_SYSTEM_ALERT, { id });
export const setAlarmsCount = (alarmsCount: AlarmsCount) => action(ActionTypes.SET_ALARMS_COUNT, { alarmsCount });
export const setDeviceManufacturer = (deviceManufacturer: string) =>
  action(ActionTypes.SET_DEVICE_MANUFACTURER, { deviceManufacturer });
export const setJoinDate = (joinDate: number) => action(ActionTypes.SET_JOIN_DATE, { joinDate });
export const setDeviceOs = (deviceOs: string) => action(ActionTypes.SET_DEVICE_OS, { deviceOs });

export const setAlarmCategories = (alarmCategories: Record<string, AlarmCategory>) =>
  action(ActionTypes.SET_ALARM_CATEGORIES, { alarmCategories });
export const createAlarmCategoryLocally = (id: string, alarmCategory: AlarmCategory) =>
  action(ActionTypes.CREATE_ALARM_CATEGORY, { id, alarmCategory });
export const updateAlarmCategoryLocally = (id: string, alarmCategory: Partial<AlarmCategory>) =>
  action(ActionTypes.UPDATE_ALARM_CATEGORY, { id, alarmCategory });
export const deleteAlarmCategoryLocally = (id: string) => action(ActionTypes.DELETE_ALARM_CATEGORY, { id });
export const addAlarmToAlarmCategoryLocally = (id: string, alarmId: string) =>
  action(ActionTypes.ADD_ALARM_TO_ALARM_CATEGORY, { id, alarmId });
export const removeAlarmFromAlarmCategoryLocally = (id: string, alarmId: string) =>
  action(ActionTypes.REMOVE_ALARM_FROM_ALARM_CATEGORY, { id, alarmId });
export const hideAlarmCategoryLocally = (id: string) => action(ActionTypes.HIDE_ALARM_CATEGORY, { id });
export const unhideAlarmCategoryLocally = (id: string) => action(ActionTypes.UNHIDE_ALARM_CATEGORY, { id });
