import { newUuid } from '../../core/ciphers/uuid.ts';
import type { Alarm } from '../../model/records/alarm.ts';
import type { AlarmCategory, AlarmCategoryChanges } from '../../model/records/category.ts';
import type { Checklist } from '../../model/records/checklist.ts';
import type {
  News,
  OccurrenceAnswer,
  OccurrenceAnswerName,
  PendingActions,
  TimezoneChange,
} from '../../model/records/pendingAction.ts';
import type { RingerSettings } from '../../model/records/ringer.ts';
import type { GestureToDismissAnAlarm, NotificationSettings, UserSettings } from '../../model/records/user.ts';
import { createPushKey } from '../../model/pushKey.ts';
import { session } from '../../model/session.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { action } from './action.ts';

/** Each entry of the queues gets an id of its own, also one that takes another's place. */
const enqueue = <Type extends string, Fields>(type: Type, fields: Fields) =>
  action(type, {
    id: newUuid(),
    time: session.sharedNow(),
    guessedDifference: session.isClockDifferenceKnown() ? undefined : session.clockDifference(),
    key: createPushKey(),
    ...fields,
  });

export const addAddAlarmPendingAction = (alarm: Alarm) => enqueue(ActionTypes.ADD_ADD_ALARM_PENDING_ACTION, { alarm });
export const addEditAlarmPendingAction = (
  editedAlarm: Alarm,
  prevAlarm: Alarm,
  removeSubscription: boolean,
  invited: string[] = [],
) =>
  enqueue(ActionTypes.ADD_EDIT_ALARM_PENDING_ACTION, {
    editedAlarm,
    prevAlarm,
    removeSubscription,
    ...(invited.length > 0 && { invited }),
  });
export const addDeleteAlarmPendingAction = (alarm: Alarm) =>
  enqueue(ActionTypes.ADD_DELETE_ALARM_PENDING_ACTION, { alarm });
export const addRestoreAlarmPendingAction = (alarm: Alarm) =>
  enqueue(ActionTypes.ADD_RESTORE_ALARM_PENDING_ACTION, { alarm });
export const addChangeTimezonePendingAction = (change: TimezoneChange) =>
  enqueue(ActionTypes.ADD_CHANGE_TIMEZONE_PENDING_ACTION, change);
export const addTellOthersPendingAction = (news: News) => enqueue(ActionTypes.ADD_TELL_OTHERS_PENDING_ACTION, news);
export const addEnableDisableAlarmPendingAction = (alarm: Alarm, timestamp: number, alarmStatus: boolean) =>
  enqueue(ActionTypes.ADD_ENABLE_DISABLE_ALARM_PENDING_ACTION, { alarm, timestamp, alarmStatus });
export const addAddChecklistPendingAction = (checklist: Checklist) =>
  enqueue(ActionTypes.ADD_ADD_CHECKLIST_PENDING_ACTION, { checklist });
export const addEditChecklistPendingAction = (checklist: Checklist, prevChecklist: Checklist) =>
  enqueue(ActionTypes.ADD_EDIT_CHECKLIST_PENDING_ACTION, { checklist, prevChecklist });
export const addRemoveChecklistPendingAction = (checklistId: string) =>
  enqueue(ActionTypes.ADD_REMOVE_CHECKLIST_PENDING_ACTION, { checklistId });

// `snoozedBefore`: another snooze of the alarm was running already, and the backend knows of it.
export const addStartSnoozeForCreatorSoftPendingAction = (
  alarmId: string,
  snoozeInterval: number,
  snoozeDate: number,
  snoozedBefore: boolean,
) =>
  enqueue(ActionTypes.ADD_START_SNOOZE_FOR_CREATOR_SOFT_PENDING_ACTION, {
    alarmId,
    snoozeInterval,
    snoozeDate,
    snoozedBefore,
  });
export const addStopSnoozeForCreatorSoftPendingAction = (alarmId: string) =>
  enqueue(ActionTypes.ADD_STOP_SNOOZE_FOR_CREATOR_SOFT_PENDING_ACTION, { alarmId });
export const addStartSnoozeForParticipantSoftPendingAction = (
  alarm: Alarm,
  snoozeInterval: number,
  snoozeDate: number,
  snoozedBefore: boolean,
) =>
  enqueue(ActionTypes.ADD_START_SNOOZE_FOR_PARTICIPANT_SOFT_PENDING_ACTION, {
    alarm,
    snoozeInterval,
    snoozeDate,
    snoozedBefore,
  });
export const addStopSnoozeForParticipantSoftPendingAction = (alarm: Alarm) =>
  enqueue(ActionTypes.ADD_STOP_SNOOZE_FOR_PARTICIPANT_SOFT_PENDING_ACTION, { alarm });

export const addOccurrenceAnswerSoftPendingAction = (name: OccurrenceAnswerName, answer: OccurrenceAnswer) =>
  enqueue(ActionTypes.ADD_OCCURRENCE_ANSWER_SOFT_PENDING_ACTION, { name, ...answer });
export const addMarkAlarmAsDeliveredSoftPendingAction = (alarm: Alarm) =>
  enqueue(ActionTypes.ADD_MARK_ALARM_AS_DELIVERED_SOFT_PENDING_ACTION, { alarm });
export const addMarkAlarmAsSeenSoftPendingAction = (alarm: Alarm) =>
  enqueue(ActionTypes.ADD_MARK_ALARM_AS_SEEN_SOFT_PENDING_ACTION, { alarm });
export const addSetParticipantAlarmResponseSoftPendingAction = (
  alarm: Alarm,
  participantResponse: 'Accept' | 'Decline',
) => enqueue(ActionTypes.ADD_SET_PARTICIPANT_ALARM_RESPONSE_SOFT_PENDING_ACTION, { alarm, participantResponse });
export const addSetRecipientAlarmResponseSoftPendingAction = (
  alarm: Alarm,
  participantResponse: 'Accept' | 'Decline',
) => enqueue(ActionTypes.ADD_SET_RECIPIENT_ALARM_RESPONSE_SOFT_PENDING_ACTION, { alarm, participantResponse });

export const addUpdateParticipantAlarmRingerSettingsSoftPendingAction = (alarm: Alarm) =>
  enqueue(ActionTypes.ADD_UPDATE_PARTICIPANT_ALARM_RINGER_SETTINGS_SOFT_PENDING_ACTION, { alarm });
export const addUpdateParticipantPreReminderDurationSoftPendingAction = (alarm: Alarm) =>
  enqueue(ActionTypes.ADD_UPDATE_PARTICIPANT_ALARM_PRE_REMINDER_DURATION_SOFT_PENDING_ACTION, { alarm });
export const addUpdateAlarmRingerSettingsSoftPendingAction = (alarm: Alarm) =>
  enqueue(ActionTypes.ADD_UPDATE_ALARM_RINGER_SETTINGS_SOFT_PENDING_ACTION, { alarm });
export const addUpdateAlarmPreReminderSoftPendingAction = (alarm: Alarm) =>
  enqueue(ActionTypes.ADD_UPDATE_ALARM_PRE_REMINDER_SOFT_PENDING_ACTION, { alarm });

export const addUpdateGlobalAlarmRingerSettingsSoftPendingAction = (ringerSettings: Partial<RingerSettings>) =>
  enqueue(ActionTypes.ADD_UPDATE_GLOBAL_ALARM_RINGER_SETTINGS_SOFT_PENDING_ACTION, { ringerSettings });
export const addUpdateRingParticipantAlarmsByDefaultSettingSoftPendingAction = (
  ringParticipantAlarmsByDefault: boolean,
) =>
  enqueue(ActionTypes.ADD_UPDATE_RING_PARTICIPANT_ALARMS_BY_DEFAULT_SETTING_SOFT_PENDING_ACTION, {
    ringParticipantAlarmsByDefault,
  });
export const addUpdateRingOnEarphoneOnlySoftPendingAction = (ringOnEarphoneOnly: boolean) =>
  enqueue(ActionTypes.ADD_UPDATE_RING_ON_EARPHONE_ONLY_SOFT_PENDING_ACTION, { ringOnEarphoneOnly });
export const addUpdateGestureToDimissAnAlarmSoftPendingAction = (gestureToDismissAnAlarm: GestureToDismissAnAlarm) =>
  enqueue(ActionTypes.ADD_UPDATE_GESTURE_TO_DISMISS_ALARM_SOFT_PENDING_ACTION, { gestureToDismissAnAlarm });
export const addUpdateNotificationSettingsSoftPendingAction = (notificationSettings: Partial<NotificationSettings>) =>
  enqueue(ActionTypes.ADD_UPDATE_NOTIFICATION_SETTINGS_SOFT_PENDING_ACTION, { notificationSettings });
export const addUpdateSpecifyTimezoneForAlarmSoftPendingAction = (specifyTimezoneForAlarm: boolean) =>
  enqueue(ActionTypes.ADD_UPDATE_SPECIFY_TIMEZONE_FOR_ALARM_SOFT_PENDING_ACTION, { specifyTimezoneForAlarm });
export const addUpdateGraduallyIncreaseVolumeSoftPendingAction = (graduallyIncreaseVolume: boolean) =>
  enqueue(ActionTypes.ADD_UPDATE_GRADUALLY_INCREASE_VOLUME_SOFT_PENDING_ACTION, { graduallyIncreaseVolume });
export const addUpdateSettingsSoftPendingAction = (settings: Partial<UserSettings>) =>
  enqueue(ActionTypes.ADD_UPDATE_SETTINGS_SOFT_PENDING_ACTION, { settings });

export const addCreateAlarmCategorySoftPendingAction = (alarmCategoryId: string, alarmCategory: AlarmCategory) =>
  enqueue(ActionTypes.ADD_CREATE_ALARM_CATEGORY_SOFT_PENDING_ACTION, { alarmCategoryId, alarmCategory });
export const addUpdateAlarmCategorySoftPendingAction = (alarmCategoryId: string, alarmCategory: AlarmCategoryChanges) =>
  enqueue(ActionTypes.ADD_UPDATE_ALARM_CATEGORY_SOFT_PENDING_ACTION, { alarmCategoryId, alarmCategory });
export const addDeleteAlarmCategorySoftPendingAction = (alarmCategoryId: string) =>
  enqueue(ActionTypes.ADD_DELETE_ALARM_CATEGORY_SOFT_PENDING_ACTION, { alarmCategoryId });
export const addAddAlarmToAlarmCategorySoftPendingAction = (alarmCategoryId: string, alarmId: string) =>
  enqueue(ActionTypes.ADD_ADD_ALARM_TO_ALARM_CATEGORY_SOFT_PENDING_ACTION, { alarmCategoryId, alarmId });
export const addRemoveAlarmFromAlarmCategorySoftPendingAction = (alarmCategoryId: string, alarmId: string) =>
  enqueue(ActionTypes.ADD_REMOVE_ALARM_FROM_ALARM_CATEGORY_SOFT_PENDING_ACTION, { alarmCategoryId, alarmId });

export const addAddMessageSoftPendingAction = (alarmId: string, text: string) =>
  enqueue(ActionTypes.ADD_ADD_MESSAGE_SOFT_PENDING_ACTION, { alarmId, text });

export const removePendingAction = (id: string) => action(ActionTypes.REMOVE_PENDING_ACTION, { id });
export const removeSoftPendingAction = (id: string) => action(ActionTypes.REMOVE_SOFT_PENDING_ACTION, { id });
/** From now on the change may have arrived. */
export const markPendingActionAsSent = (id: string) => action(ActionTypes.MARK_PENDING_ACTION_AS_SENT, { id });
/** Both queues, as they come along from another account of the user. */
export const setPendingActions = (queues: PendingActions) => action(ActionTypes.SET_PENDING_ACTIONS, queues);
