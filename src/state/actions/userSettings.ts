import type { RingerSettings } from '../../model/records/ringer.ts';
import type {
  ColorScheme,
  GestureToDismissAnAlarm,
  NotificationSettings,
  SetupInstructions,
  TimeFormat,
  UserSettings,
} from '../../model/records/user.ts';
import { session } from '../../model/session.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { action } from './action.ts';

export const setUserSettings = (userSettings: Partial<UserSettings>) =>
  action(ActionTypes.SET_USER_SETTINGS, { userSettings });
export const setGlobalAlarmRingerSettings = (ringerSettings: Partial<RingerSettings>) =>
  action(ActionTypes.SET_GLOBAL_ALARM_RINGER_SETTINGS, { ringerSettings });
export const setRingParticipantAlarmsByDefault = (ringParticipantAlarmsByDefault: boolean) =>
  action(ActionTypes.SET_RING_PARTICIPANT_ALARMS_BY_DEFAULT, { ringParticipantAlarmsByDefault });
export const setRingOnEarphoneOnly = (ringOnEarphoneOnly: boolean) =>
  action(ActionTypes.SET_RING_ON_EARPHONE_ONLY, { ringOnEarphoneOnly });
export const setGestureToDismissAnAlarm = (gestureToDismissAnAlarm: GestureToDismissAnAlarm) =>
  action(ActionTypes.SET_GESTURE_TO_DISMISS_ALARM, { gestureToDismissAnAlarm });
export const setNotificationSettingsUserSettings = (notificationSettings: NotificationSettings) =>
  action(ActionTypes.SET_NOTIFICATION_SETTINGS, { notificationSettings });
export const setTimeFormat = (timeFormat: TimeFormat) => action(ActionTypes.SET_TIME_FORMAT, { timeFormat });
export const setSpecifyTimezoneForAlarm = (specifyTimezoneForAlarm: boolean) =>
  action(ActionTypes.SET_SPECIFY_TIMEZONE_FOR_ALARM, { specifyTimezoneForAlarm });
export const setGraduallyIncreaseVolume = (graduallyIncreaseVolume: boolean) =>
  action(ActionTypes.SET_GRADUALLY_INCREASE_VOLUME, { graduallyIncreaseVolume });
export const setMuteAlarms = (muteAlarms: boolean) => action(ActionTypes.SET_MUTE_ALARMS, { muteAlarms });
export const setColorScheme = (colorScheme: ColorScheme) => action(ActionTypes.SET_COLOR_SCHEME, { colorScheme });
export const setWebColorScheme = (webColorScheme: ColorScheme) =>
  action(ActionTypes.SET_WEB_COLOR_SCHEME, { webColorScheme });
export const toggleCategorizedAlarmView = () => ({ type: ActionTypes.TOGGLE_CATEGORIZED_ALARM_VIEW });
export const setAdditionalSetupInstructions = (additionalSetupInstructions: Partial<SetupInstructions>) =>
  action(ActionTypes.SET_ADDITIONAL_SETUP_INSTRUCTIONS, { additionalSetupInstructions });
export const removeSystemMessage = (id: string) => action(ActionTypes.REMOVE_SYSTEM_MESSAGE, { id });
export const addHiddenSystemMessage = (id: string, now = session.now()) =>
  action(ActionTypes.ADD_HIDDEN_SYSTEM_MESSAGE, { id, now });
