/** What a push, a ring or a local notification is about. */
export const NotificationTypes = {
  ALARM: 'alarm',
  BACKUP_ALARM: 'backupAlarm',
  ALARM_ADDED: 'alarmAdded',
  ALARM_DELETED: 'alarmDeleted',
  BACKUP_ALARM_ADDED: 'backupAlarmAdded',
  BACKUP_ALARM_REMOVED: 'backupAlarmRemoved',
  BACKUP_ALARM_NAME_CHANGED: 'backupAlarmNameChanged',
  BACKUP_ALARM_NOTES_CHANGED: 'backupAlarmNotesChanged',
  BACKUP_RESPONDED: 'backupResponded',
  ALARM_ACKNOWLEDGED: 'alarmAcknowledged',
  ALARM_UNACKNOWLEDGED: 'alarmUnacknowledged',
  ALARM_SKIPPED: 'alarmSkipped',
  ALARM_UNSKIPPED: 'alarmUnskipped',
  SIMULTANEOUS_ALARM_RESPONSE: 'simultaneousAlarmResponse',
  NEW_ALARM_MESSAGE: 'newAlarmMessage',
  PARTICIPANT_ALARM_ENABLED: 'participantAlarmEnabled',
  PARTICIPANT_ALARM_DISABLED: 'participantAlarmDisabled',
  PARTICIPANT_ALARM_DELETED: 'participantAlarmDeleted',
  SUBSCRIBED_ALARM_EDITED: 'subscribedAlarmEdited',
  SUBSCRIBED_ALARM_DELETED: 'subscribedAlarmDeleted',
  ALARM_SUBSCRIBED: 'alarmSubscribed',
  USER_INACTIVE: 'userInactive',
  INTERNAL_NOTIFICATION: 'internalNotification',
} as const;

/** Keys of push texts: the backend turns key and data into the text on the receiver's phone. */
export const NotificationKeys = {
  AddedAsBackupNotification: 'AddedAsBackupNotification',
  AddedAsParticipantNotification: 'AddedAsParticipantNotification',
  AddedAsRecipientNotification: 'AddedAsRecipientNotification',
  AlarmTimeChangedNotification: 'AlarmTimeChangedNotification',
  AlarmNameChangedNotification: 'AlarmNameChangedNotification',
  AlarmNotesChangedNotification: 'AlarmNotesChangedNotification',
  RemovedAsBackupNotification: 'RemovedAsBackupNotification',
  RemovedAsParticipantNotification: 'RemovedAsParticipantNotification',
  RemovedAsRecipientNotification: 'RemovedAsRecipientNotification',
  ParticipantAlarmAcceptedNotification: 'ParticipantAlarmAcceptedNotification',
  ParticipantAlarmDeclinedNotification: 'ParticipantAlarmDeclinedNotification',
  CascadingAlarmAcknowledgedNotification: 'CascadingAlarmAcknowledgedNotification',
  CascadingAlarmUnacknowledgedNotification: 'CascadingAlarmUnacknowledgedNotification',
  PersonalAlarmSkippedNotification: 'PersonalAlarmSkippedNotification',
  CascadingAlarmUnskippedNotification: 'CascadingAlarmUnskippedNotification',
  RecipientAlarmAcknowledgedNotification: 'RecipientAlarmAcknowledgedNotification',
  RecipientAlarmUnacknowledgedNotification: 'RecipientAlarmUnacknowledgedNotification',
  RecipientAlarmSkippedNotification: 'RecipientAlarmSkippedNotification',
  RecipientAlarmUnskippedNotification: 'RecipientAlarmUnskippedNotification',
  SimultaneousAlarmInstanceConfirmedNotification: 'SimultaneousAlarmInstanceConfirmedNotification',
  SimultaneousAlarmInstanceDeclinedNotification: 'SimultaneousAlarmInstanceDeclinedNotification',
  NewAlarmMessage: 'NewAlarmMessage',
  ParticipantAlarmEnabled: 'ParticipantAlarmEnabled',
  ParticipantAlarmDisabled: 'ParticipantAlarmDisabled',
  ParticipantAlarmDeleted: 'ParticipantAlarmDeleted',
  SubscribedAlarmEditedNotification: 'SubscribedAlarmEditedNotification',
  SubscribedAlarmDeletedNotification: 'SubscribedAlarmDeletedNotification',
  AlarmSubscribedNotification: 'AlarmSubscribedNotification',

  // Texts of the ringing alarm, looked up on the phone and never sent
  MyAlarmNotification: 'MyAlarmNotification',
  MyAlarmNotificationShort: 'MyAlarmNotificationShort',
  ParticipantCascadingAlarmNotification: 'ParticipantCascadingAlarmNotification',
  ParticipantCascadingAlarmNotificationShort: 'ParticipantCascadingAlarmNotificationShort',
  ParticipantSimultaneousAlarmNotification: 'ParticipantSimultaneousAlarmNotification',
  ParticipantSimultaneousAlarmNotificationShort: 'ParticipantSimultaneousAlarmNotificationShort',
  MyRecipientAlarmNotification: 'MyRecipientAlarmNotification',
  MyRecipientAlarmNotificationShort: 'MyRecipientAlarmNotificationShort',
  RecipientAlarmNotification: 'RecipientAlarmNotification',
  RecipientAlarmNotificationShort: 'RecipientAlarmNotificationShort',
  InstantAlarmNotification: 'InstantAlarmNotification',
  InstantAlarmNotificationShort: 'InstantAlarmNotificationShort',
} as const;

/** Notices that the backend, or the phone of a followed alarm's creator, leaves for a user. */
export const AlertTypes = {
  LEFT_GROUP: 'leftGroup',
  REMOVED_FROM_GROUP: 'removedFromGroup',
  MEMBER_LEFT_GROUP: 'memberLeftGroup',
  MEMBER_REMOVED_FROM_GROUP: 'memberRemovedFromGroup',
  MEMBER_ADDED_TO_GROUP: 'memberAddedToGroup',
  CREATOR_TIMEZONE_CHANGED: 'creatorTimezoneChanged',
  DST_CHANGED: 'dstChanged',
  MEMBER_DELETED_ACCOUNT: 'memberDeletedAccount',
  MEMBER_CHANGED_PHONE_NUMBER: 'memberChangedPhoneNumber',
  SUBSCRIBED_ALARM_EDITED: 'subscribedAlarmEdited',
  SUBSCRIBED_ALARM_DELETED: 'subscribedAlarmDeleted',
  RESPONDED_TO_USER_TICKET: 'respondedToUserTicket',
  NEW_TICKET_RECEIVED: 'newTicketReceived',
  SENT_ACCOUNT_BACKUP: 'sentAccountBackup',
  SLACK_VERIFICATION_CODE: 'slackVerificationCode',
  RINGTONE_DELETED: 'ringtoneDeleted',
} as const;

/** Buttons of iOS notifications; Android's are the alarm module's own. */
export const IOS_NOTIFICATION_ACTIONS_IDENTIFIERS = {
  DONE: 'i_am_up_action',
  SKIP: 'skip_action',
  SNOOZE: 'snooze_alarm',
  PPA_SKIP: 'personal_participant_alarm_skip_action',
  RA_DONE: 'recipient_alarm_done_action',
  RA_SKIP: 'recipient_alarm_skip_action',
  RCA_SKIP: 'recipient_creator_alarm_skip_action',
  CONFIRM: 'respond_yes_action',
  DECLINE: 'respond_no_action',
  ACCEPT: 'accept_action',
  REJECT: 'reject_action',
} as const;

/** Error texts that backend functions answer with. */
export const Errors = {
  DEVICE_CHANGED: 'Device Changed',
  INVALID_UID: 'Invalid UID',
  ACCOUNT_DELETED: 'Account Deleted',
  UNSUPPORTED_VERSION: 'Unsupported Version',
  INVITED_CONTACT_DOES_NOT_EXIST: "Invited contact doesn't exist",
} as const;

export const VibrationPatterns = {
  /** The wait before the first vibration, then lengths of vibration and pause in turn. */
  ALARM_ANDROID: [0, 500, 1500, 500, 1500, 500, 1500, 500, 1500, 500, 1500, 500, 1500, 500, 1500, 500],
  /** Pauses between vibrations of the platform's own length. */
  ALARM_IOS: [600, 600, 1200, 600, 600, 1200, 600, 600, 1200, 600, 600, 1200, 600, 600, 1200],
} as const;

export const AndroidRingerModes = {
  RINGER_MODE_SILENT: 0,
  RINGER_MODE_VIBRATE: 1,
  RINGER_MODE_NORMAL: 2,
} as const;

export const DEEP_LINK_COMMANDS = {
  NEW_ALARM: 'newAlarm',
  SUBSCRIBE_TO_ALARM: 'subscribeToAlarm',
  JOIN_ALARM: 'joinAlarm',
} as const;

export const APP_ICON_QUICK_ACTION_TYPES = {
  NEW_PERSONAL_ALARM: 'newPersonalAlarm',
  NEW_QUICK_REMINDER: 'newQuickReminder',
} as const;

// Metadata of uploaded pictures
export const FILE_METADATA_KEYS = {
  ENTITY_TYPE: 'entityType',
  UID: 'uid',
  UPDATED_ON: 'updatedOn',
  IMAGE_TYPE: 'imageType',
  CACHE_CONTROL: 'cacheControl',
} as const;

export const ENTITY_TYPES = {
  USER: 'user',
  GROUP: 'group',
  ALARM: 'alarm',
} as const;

export const IMAGE_TYPES = {
  FULL_IMAGE: 'fullImage',
  THUMBNAIL: 'thumbnail',
} as const;

export const TICKET_TYPES = {
  GENERAL_FEEDBACK: 'General feedback',
  PROBLEM_REPORT: 'Problem report',
  ACCOUNT_DELETION: 'Account deletion',
} as const;

export const USER_VERIFICATION_PURPOSES = {
  USER_REGISTRATION: 'userRegistration',
  UPDATE_PHONE_NUMBER: 'updatePhoneNumber',
} as const;

/** Calling codes of countries where verification codes come by a call. */
export const COUNTRY_CODES_VERIFIED_BY_CALL: readonly string[] = ['62', '880', '7'];

/** Counters in the user's record, kept for each alarm type. */
export const ALARMS_COUNT_TYPES = {
  NEW: 'new',
  EDIT: 'edit',
} as const;

export const ContactSources = {
  QUOREL: 'quorel',
  PHONE_ADDRESS_BOOK: 'phoneAddressBook',
} as const;

/** Marks the row that sums up the phone contacts who do not use the app. */
export const OTHER_CONTACTS_SUMMARY_SOURCE = 'otherContactSummary';
