import type { Push } from '../pushes/push.ts';
import type { Alarm } from './alarm.ts';
import type { OccurrenceResponse } from './alarmActions.ts';
import type { AlarmCategory, AlarmCategoryChanges } from './category.ts';
import type { Checklist, ChecklistBefore } from './checklist.ts';
import type { RingerSettings } from './ringer.ts';
import type { GestureToDismissAnAlarm, NotificationSettings, UserSettings } from './user.ts';

/** An answer to one occurrence: the alarm as it was, the occurrence, and when the user answered. */
export type OccurrenceAnswer = {
  alarm: Alarm;
  occurrenceTime: number;
  timestamp: number;
  response: OccurrenceResponse;
  /** False: the alarm rings all the same, as somebody in a group chose, or because a wrong clock had brought the ring. */
  rescheduleAlarm?: boolean;
};

/** What each of them brings about stands in `occurrenceAnswers`. */
export type OccurrenceAnswerName =
  | 'markPersonalAlarmDone'
  | 'skipPersonalAlarm'
  | 'skipPersonalParticipantAlarm'
  | 'markRecipientAlarmDone'
  | 'skipRecipientAlarm'
  | 'skipRecipientCreatorAlarm'
  | 'markPersonalAlarmAsUndone'
  | 'markPersonalAlarmAsUnskipped'
  | 'markPersonalParticipantAlarmAsUnskipped'
  | 'markRecipientAlarmAsUndone'
  | 'markRecipientAlarmAsUnskipped'
  | 'markRecipientCreatorAlarmAsUnskipped'
  | 'markCreatorResponseForGroupAlarm'
  | 'markParticipantResponseForGroupAlarm'
  | 'setPastAlarmOccurrenceResponse';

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

export type News = {
  /** Who may not know each other yet: only those who are connected can send each other pushes. */
  connect: string[];
  pushes: Push[];
};

/** A time zone by which the own alarms went, and until when. */
export type Stay = { timezone: string; until: number };

export type TimezoneChange = {
  timezone: string;
  /** Those of the last days. Older releases left them out. */
  stays?: Stay[];
  /** The alarms that came along, by id, each with the zone in which others know it. */
  zonesBefore: Record<string, string>;
};

/** Changes of alarms and checklists on their way to the backend, by kind. */
export type HardPendingActionFields = {
  addAlarm: { alarm: Alarm };
  editAlarm: {
    editedAlarm: Alarm;
    prevAlarm: Alarm;
    removeSubscription: boolean;
    /** Members who hear of the alarm as of a new one, though it may have listed them before. */
    invited?: string[];
  };
  deleteAlarm: { alarm: Alarm };
  enableDisableAlarm: { alarm: Alarm; timestamp: number; alarmStatus: boolean };
  /** The deleted alarm as it is to come back. */
  restoreAlarm: { alarm: Alarm };
  /** The phone has come to another time zone, and the alarms that follow it come along. */
  changeTimezone: TimezoneChange;
  /** What is left of a change once it is written: others hear of it. */
  tellOthers: News;
  addChecklist: { checklist: Checklist };
  /** The store has the list. `before`: as the backend knows it. Absent in an edit that an older release has left. */
  editChecklist: { checklistId: string; before?: ChecklistBefore };
  removeChecklist: { checklistId: string };
};

/** Answers, snoozes, settings and categories on their way to the backend, by kind. */
export type SoftPendingActionFields = Record<OccurrenceAnswerName, OccurrenceAnswer> & {
  startSnoozeForCreator: { alarmId: string } & Snooze;
  stopSnoozeForCreator: { alarmId: string };
  startSnoozeForParticipant: { alarm: Alarm } & Snooze;
  stopSnoozeForParticipant: { alarm: Alarm };
  markAlarmAsDelivered: { alarm: Alarm };
  markAlarmAsSeen: { alarm: Alarm };
  setParticipantAlarmResponse: AlarmAnswer;
  setRecipientAlarmResponse: AlarmAnswer;
  /** Of this and the next three kinds the alarm as the backend knows it: what is written is how it rings by then. */
  updateParticipantAlarmRingerSettings: { alarm: Alarm };
  updateAlarmRingerSettings: { alarm: Alarm };
  updateAlarmPreReminderDuration: { alarm: Alarm };
  updateParticipantAlarmPreReminderDuration: { alarm: Alarm };
  /** Of this and the next kind the settings that were changed. Older releases put in all. */
  updateGlobalAlarmRingerSetings: { ringerSettings: Partial<RingerSettings> };
  updateRingOnEarphoneOnly: { ringOnEarphoneOnly: boolean };
  updateGestureToDismissAnAlarm: { gestureToDismissAnAlarm: GestureToDismissAnAlarm };
  updateNotificationSettings: { notificationSettings: Partial<NotificationSettings> };
  updateRingParticipantAlarmsByDefaultSetting: { ringParticipantAlarmsByDefault: boolean };
  addUpdateSpecifyTimezoneForAlarm: { specifyTimezoneForAlarm: boolean };
  updateGraduallyIncreaseVolume: { graduallyIncreaseVolume: boolean };
  /** Those that have no kind of their own. */
  updateSettings: { settings: Partial<UserSettings> };
  createAlarmCategory: { alarmCategoryId: string; alarmCategory: AlarmCategory };
  updateAlarmCategory: { alarmCategoryId: string; alarmCategory: AlarmCategoryChanges };
  deleteAlarmCategory: { alarmCategoryId: string };
  addAlarmToAlarmCategory: { alarmCategoryId: string; alarmId: string };
  removeAlarmFromAlarmCategory: { alarmCategoryId: string; alarmId: string };
  /** A message to the alarm's chat. The entry's `key` and `time` are the message's `id` and `createdAt`. */
  addMessage: { alarmId: string; text: string };
};

export type HardPendingActionName = keyof HardPendingActionFields;
export type SoftPendingActionName = keyof SoftPendingActionFields;

type Entry = {
  /** A random UUID. */
  id: string;
  /** When the user made the change. */
  time: number;
  /** By how much the backend's clock was taken to be ahead, where these times rest on a guess. */
  guessedDifference?: number | undefined;
  /** Begins the keys of whatever the change adds to the database: made again, it meets what it has written. */
  key: string;
  /** It may have arrived: nothing can be merged with it or taken back. */
  isSent?: true;
  /** Made at once with others, which must not hold up what the user does next. */
  isOneOfMany?: boolean;
};

type Entries = {
  [Name in HardPendingActionName]: { name: Name } & Entry & HardPendingActionFields[Name];
} & {
  [Name in SoftPendingActionName]: { name: Name } & Entry & SoftPendingActionFields[Name];
};

export type PendingActionName = keyof Entries;

/** The entry of one kind: `PendingActionOf<'addAlarm'>`. */
export type PendingActionOf<Name extends PendingActionName> = Entries[Name];

export type HardPendingAction = Entries[HardPendingActionName];
export type SoftPendingAction = Entries[SoftPendingActionName];

/** One change that the backend has not answered yet. `name` is its kind. */
export type PendingAction = HardPendingAction | SoftPendingAction;

/** Both queues, oldest entry first. */
export type PendingActions = {
  pendingActions: HardPendingAction[];
  softPendingActions: SoftPendingAction[];
};
