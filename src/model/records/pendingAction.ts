import type { Alarm } from './alarm.ts';
import type { OccurrenceResponse } from './alarmActions.ts';
import type { AlarmCategory, AlarmCategoryChanges } from './category.ts';
import type { Checklist } from './checklist.ts';
import type { RingerSettings } from './ringer.ts';
import type { GestureToDismissAnAlarm, NotificationSettings } from './user.ts';

/** An answer to one occurrence: the alarm as it was, the occurrence, and when the user answered. */
type OccurrenceAnswer = {
  alarm: Alarm;
  occurrenceTime: number;
  timestamp: number;
};

type AlarmAnswer = {
  /** The alarm before the answer. */
  alarm: Alarm;
  participantResponse: 'Accept' | 'Decline';
};

type Snooze = {
  snoozeInterval: number;
  /** Start of the snooze, seconds cut off. */
  snoozeDate: number;
  /** The backend knows of an earlier snooze, which was running when this one began. */
  snoozedBefore?: boolean;
};

/** Writes of alarms and checklists left undone while offline, by kind. */
export type HardPendingActionFields = {
  addAlarm: { alarm: Alarm };
  editAlarm: { editedAlarm: Alarm; prevAlarm: Alarm; removeSubscription: boolean };
  deleteAlarm: { alarm: Alarm };
  enableDisableAlarm: { alarm: Alarm; timestamp: number; alarmStatus: boolean };
  addChecklist: { checklist: Checklist };
  editChecklist: { checklist: Checklist };
  removeChecklist: { checklistId: string };
};

/** Answers, snoozes, settings and categories left unwritten while offline, by kind. */
export type SoftPendingActionFields = {
  startSnoozeForCreator: { alarmId: string } & Snooze;
  stopSnoozeForCreator: { alarmId: string };
  startSnoozeForParticipant: { alarm: Alarm } & Snooze;
  stopSnoozeForParticipant: { alarm: Alarm };
  markPersonalAlarmDone: OccurrenceAnswer;
  skipPersonalAlarm: OccurrenceAnswer;
  skipPersonalParticipantAlarm: OccurrenceAnswer;
  skipRecipientAlarm: OccurrenceAnswer;
  skipRecipientCreatorAlarm: OccurrenceAnswer;
  markRecipientAlarmDone: OccurrenceAnswer;
  setParticipantAlarmResponse: AlarmAnswer;
  setRecipientAlarmResponse: AlarmAnswer;
  setPastAlarmOccurrenceResponse: OccurrenceAnswer & { response: OccurrenceResponse };
  markParticipantResponseForGroupAlarm: OccurrenceAnswer & {
    response: 'Confirm' | 'Decline';
    rescheduleAlarm: boolean;
    /** Also change the participant's answer to the alarm as a whole. */
    updateAlarmResponseStatus: boolean;
  };
  markCreatorResponseForGroupAlarm: OccurrenceAnswer & {
    response: 'Confirm' | 'Decline';
    rescheduleAlarm: boolean;
  };
  updateParticipantAlarmRingerSettings: { alarm: Alarm; ringerSettings: RingerSettings };
  updateAlarmRingerSettings: { alarm: Alarm; ringerSettings: RingerSettings };
  updateAlarmPreReminderDuration: { alarm: Alarm; preReminderDuration: number };
  updateParticipantAlarmPreReminderDuration: { alarm: Alarm; preReminderDuration: number };
  updateGlobalAlarmRingerSetings: { ringerSettings: RingerSettings };
  updateRingOnEarphoneOnly: { ringOnEarphoneOnly: boolean };
  updateGestureToDismissAnAlarm: { gestureToDismissAnAlarm: GestureToDismissAnAlarm };
  updateNotificationSettings: { notificationSettings: NotificationSettings };
  updateRingParticipantAlarmsByDefaultSetting: { ringParticipantAlarmsByDefault: boolean };
  addUpdateSpecifyTimezoneForAlarm: { specifyTimezoneForAlarm: boolean };
  updateGraduallyIncreaseVolume: { graduallyIncreaseVolume: boolean };
  createAlarmCategory: { alarmCategoryId: string; alarmCategory: AlarmCategory };
  updateAlarmCategory: { alarmCategoryId: string; alarmCategory: AlarmCategoryChanges };
  deleteAlarmCategory: { alarmCategoryId: string };
  addAlarmToAlarmCategory: { alarmCategoryId: string; alarmId: string };
  removeAlarmFromAlarmCategory: { alarmCategoryId: string; alarmId: string };
};

export type HardPendingActionName = keyof HardPendingActionFields;
export type SoftPendingActionName = keyof SoftPendingActionFields;

type Entries<Fields> = {
  [Name in keyof Fields]: { name: Name; id: string } & Fields[Name];
};

export type HardPendingAction = Entries<HardPendingActionFields>[HardPendingActionName];
export type SoftPendingAction = Entries<SoftPendingActionFields>[SoftPendingActionName];

/** One write left undone while offline. `name` is its kind, `id` a random UUID. */
export type PendingAction = HardPendingAction | SoftPendingAction;

/** The entry of one kind: `PendingActionOf<'addAlarm'>`. */
export type PendingActionOf<Name extends PendingAction['name']> = Extract<PendingAction, { name: Name }>;

/** Both queues, oldest entry first. */
export type PendingActions = {
  pendingActions: HardPendingAction[];
  softPendingActions: SoftPendingAction[];
};
