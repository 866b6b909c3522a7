import { NotificationTypes } from '../../core/constants/notification.ts';
import type { pushTexts } from '../../i18n/en/push.ts';
import type { RemoteNotificationInfo } from '../records/push.ts';
import type { ValueOf } from '../records/valueOf.ts';

export type PushKey = keyof typeof pushTexts;

const { BACKUP_ALARM_ADDED, BACKUP_ALARM_REMOVED, BACKUP_RESPONDED, SIMULTANEOUS_ALARM_RESPONSE } = NotificationTypes;
const { ALARM_ACKNOWLEDGED, ALARM_UNACKNOWLEDGED, ALARM_SKIPPED, ALARM_UNSKIPPED } = NotificationTypes;

/** What a push is about follows from its key, and the receiving phone acts on it. */
export const pushTypes = {
  AddedAsBackupNotification: BACKUP_ALARM_ADDED,
  AddedAsParticipantNotification: BACKUP_ALARM_ADDED,
  AddedAsRecipientNotification: BACKUP_ALARM_ADDED,
  AlarmTimeChangedNotification: BACKUP_ALARM_ADDED,
  AlarmRingsChangedNotification: BACKUP_ALARM_ADDED,
  AlarmNameChangedNotification: NotificationTypes.BACKUP_ALARM_NAME_CHANGED,
  AlarmNotesChangedNotification: NotificationTypes.BACKUP_ALARM_NOTES_CHANGED,
  RemovedAsBackupNotification: BACKUP_ALARM_REMOVED,
  RemovedAsParticipantNotification: BACKUP_ALARM_REMOVED,
  RemovedAsRecipientNotification: BACKUP_ALARM_REMOVED,
  ParticipantAlarmAcceptedNotification: BACKUP_RESPONDED,
  ParticipantAlarmDeclinedNotification: BACKUP_RESPONDED,
  CascadingAlarmAcknowledgedNotification: ALARM_ACKNOWLEDGED,
  CascadingAlarmUnacknowledgedNotification: ALARM_UNACKNOWLEDGED,
  PersonalAlarmSkippedNotification: ALARM_SKIPPED,
  CascadingAlarmUnskippedNotification: ALARM_UNSKIPPED,
  RecipientAlarmAcknowledgedNotification: ALARM_ACKNOWLEDGED,
  RecipientAlarmUnacknowledgedNotification: ALARM_UNACKNOWLEDGED,
  RecipientAlarmSkippedNotification: ALARM_SKIPPED,
  RecipientAlarmUnskippedNotification: ALARM_UNSKIPPED,
  SimultaneousAlarmInstanceConfirmedNotification: SIMULTANEOUS_ALARM_RESPONSE,
  SimultaneousAlarmInstanceDeclinedNotification: SIMULTANEOUS_ALARM_RESPONSE,
  NewAlarmMessage: NotificationTypes.NEW_ALARM_MESSAGE,
  ParticipantAlarmEnabled: NotificationTypes.PARTICIPANT_ALARM_ENABLED,
  ParticipantAlarmDisabled: NotificationTypes.PARTICIPANT_ALARM_DISABLED,
  ParticipantAlarmDeleted: NotificationTypes.PARTICIPANT_ALARM_DELETED,
  SubscribedAlarmEditedNotification: NotificationTypes.SUBSCRIBED_ALARM_EDITED,
  SubscribedAlarmDeletedNotification: NotificationTypes.SUBSCRIBED_ALARM_DELETED,
  AlarmSubscribedNotification: NotificationTypes.ALARM_SUBSCRIBED,
} as const satisfies Record<PushKey, ValueOf<typeof NotificationTypes>>;

export type PushType = ValueOf<typeof pushTypes>;

/** A message to the phone of another user. */
export type Push = {
  uid: string;
  notificationKey: PushKey;
  userInfo: RemoteNotificationInfo & { type: PushType };
};
