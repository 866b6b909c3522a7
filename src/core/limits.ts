import { MSEC_IN_DAY, MSEC_IN_HOUR, MSEC_IN_MINUTE } from './constants/alarm.ts';
import { MAX_FONT_SCALE, phone } from './phone.ts';

/** How much and how long, in one place. Durations are milliseconds. */
export const limits = {
  /** Keys of the tables of alert intervals. */
  defaultCascadingAlarmInterval: '15mins' as const,
  defaultRecipientAlarmInterval: '15mins' as const,

  defaultSnoozeInterval: 10 * MSEC_IN_MINUTE,
  /** Event length offered when an alarm is first saved to a calendar of the phone. */
  defaultCalendarDuration: 30 * MSEC_IN_MINUTE,
  /** 0 means no end. */
  defaultAlarmEndDate: 0,
  /** 0 means no pre-reminder. */
  defaultPreReminderDuration: 0,

  /** How long a past occurrence still counts as the current one. */
  alarmPreviousOccurrenceThreshold: 12 * MSEC_IN_HOUR,
  /** Alarms due after this are listed as later. */
  upcomingAlarmInterval: MSEC_IN_DAY,
  /** Past alarms shown at first, and added by each tap on "show more". */
  numPastAlarmsToShow: 5,
  maxAllowedAlarms: 500,
  /** Letters, with all that gives them their form. The backend takes no more. */
  maxNotesLength: 100_000,
  /** Letters of a task, or of the title of a task list. The backend refuses a list with more, and all later changes of it. */
  maxTaskLength: 10_000,
  ageOutInactiveAlarmsInterval: 28 * MSEC_IN_DAY,
  /** Stands in every ring handed to the phone's own alarm clock. */
  alarmVersion: 8,
  /** Larger letters leave room for fewer of them. */
  maxAlarmNameLengthForScreenTitle: Math.ceil(18 / Math.min(phone.fontScale, MAX_FONT_SCALE)),
  /** With more participants than this, one name fewer is shown and the rest counted. */
  maxParticipantsToShowInAlarmSummary: 5,
  /** Above this, answers and chat messages of participants are pushed to the creator only. */
  maxNumParticipantsForFullNotifications: 20,

  /** Each request reads one message more, to learn whether older ones exist. */
  numConversationMessagesToLoadInOneRequest: 20,
  /** Letters. The backend takes no more. */
  maxMessageLength: 10_000,
  resetUserIsTypingInterval: 5_000,
  maxResetUserIsTypingInterval: 60_000,

  contactRefreshDebounceInterval: 60_000,
  maxIntervalBetweenTwoFullContactsSync: 7 * MSEC_IN_DAY,
  /** Larger phone books are only synchronised by hand. */
  maxNumberOfContactsToAllowAutoSync: 5_000,

  maxIntervalBetweenRemindMeLater: 7 * MSEC_IN_DAY,
  minIntervalBetweenConsecutiveRateTheAppRequests: 7 * MSEC_IN_DAY,
  minIntervalBetweenUserTips: 1_000,
  /** An iPhone keeps so many waiting notifications. */
  iosPendingNotificationsRequests: 64,
  /** With more the app warns of missed alarms: what is not needed for the next ring of each alarm stays below. */
  iosPendingNotificationsRequestsThreshold: 54,

  maxProfileImageSize: 10 * 1024 * 1024,
  listWindowSize: 7,
  listUpdateCellsBatchingPeriod: 100,

  expiredAlarmThresholdForIos: 30 * MSEC_IN_MINUTE,
  syncContactsInterval: 300_000,
  periodicFetchIntervalForAndroid: 600_000,
  imageAgeOutInterval: 60_000,
  intervalBetweenWelcomeAlarm: 300_000,
};
