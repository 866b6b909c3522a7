import { I18n } from '../I18n.ts';

export const AlarmTypes = {
  /** Rings for its creator; participants are alerted one after another when the creator misses it. */
  CASCADING: 'Personal',
  /** Rings for everybody at once; each confirms or declines. */
  SIMULTANEOUS: 'Group',
  /** Rings for a buddy; its creator is alerted later. */
  RECIPIENT: 'Recipient',
} as const;

export const AlarmCreationModes = {
  NORMAL_ALARM: 'normalAlarm',
  QUICK_ALARM: 'quickAlarm',
  INSTANT_ALARM: 'instantAlarm',
} as const;

export const AlarmCreationSources = {
  CREATED_MANUALLY: 'createdManually',
  CREATED_BY_DEEP_LINK: 'createdByDeepLink',
  DUPLICATED: 'duplicated',
  CREATED_BY_ENTERPRISE_ALERT_API: 'createdByEnterpriseAlertApi',
  CREATED_BY_GOOGLE_ASSISTANT: 'createdFromGoogleAssistant',
} as const;

/** Counters in the user's record, kept for each alarm type. */
export const ALARMS_COUNT_TYPES = {
  NEW: 'new',
  EDIT: 'edit',
} as const;

/** Marks on alarms in mixed lists, never stored. */
export const AlarmCategories = {
  MY_ALARM: 'myAlarm',
  PARTICIPANT_ALARM: 'participantAlarm',
} as const;

/** Each value is also the key of its text. The last four are choices in menus and never stored as a repeat type. */
export const RepeatTypes = {
  DAYS: 'days',
  WEEKS: 'weeks',
  HOURS_AND_MINUTES: 'hoursAndMinutes',
  EVERY_M_HOURS_AND_N_MINUTES: 'everyMHoursNMinutes',
  EVERY_N_HOURS: 'everyNHours',
  DAYS_OF_WEEK: 'daysOfWeek',
  MONTHLY: 'monthly',
  YEARLY: 'yearly',
  MONTHS: 'months',
  YEARS: 'years',
  ODD_NUMBERED_DAYS: 'oddNumberedDays',
  EVEN_NUMBERED_DAYS: 'evenNumberedDays',
  NO_REPEAT: 'noRepeat',
  EVERY_DAY: 'everyDay',
} as const;

// Words inside repeat strings
export const LAST_DAY_OF_MONTH_REPEAT_STRING = 'lastDayOfMonth';
export const DAY_OF_WEEK_IN_MONTH_REPEAT_STRING = 'dayOfWeekInMonth';
export const LAST_DAY_OF_WEEK_IN_MONTH_REPEAT_STRING = 'lastDayOfWeekInMonth';
export const ODD_NUMBERED_DAYS_REPEAT_STRING = 'oddNumberedDays';
export const EVEN_NUMBERED_DAYS_REPEAT_STRING = 'evenNumberedDays';

export const RepeatAllDays = [
  'every_sun',
  'every_mon',
  'every_tue',
  'every_wed',
  'every_thu',
  'every_fri',
  'every_sat',
] as const;

export const RepeatDayToDayMapping = {
  every_sun: 'Sunday',
  every_mon: 'Monday',
  every_tue: 'Tuesday',
  every_wed: 'Wednesday',
  every_thu: 'Thursday',
  every_fri: 'Friday',
  every_sat: 'Saturday',
} as const;

export const RepeatDayToShortDayMapping = {
  every_sun: 'Sun',
  every_mon: 'Mon',
  every_tue: 'Tue',
  every_wed: 'Wed',
  every_thu: 'Thu',
  every_fri: 'Fri',
  every_sat: 'Sat',
} as const;

export const Weekdays = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri'] as const;
export const Weekends = ['Sat', 'Sun'] as const;

/** Text keys, in the order of the pickers. */
export const DayRepetitionOptions = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
] as const;

/** Text keys, in the order of the pickers. */
export const MonthRepetitionOptions = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
] as const;

export const ONE_TIME_ALARM_STRING = I18n.t('onceOnly');
export const WEEKDAYS_STRING = I18n.t('weekdays');
export const WEEKENDS_STRING = I18n.t('weekends');
export const EVERY_DAY_STRING = I18n.t('everyDayString');

export const ParticipantStates = {
  ACTIVE: 'active',
  INACTIVE: 'inactive',
} as const;

export const ParticipantTypes = {
  GROUP: 'group',
  CONTACT: 'contact',
} as const;

export const ADMIN_ROLE = 'admin';

// A participant's answer to the alarm as a whole
export const ALARM_RESPONSE_PENDING = 'Not Responded';
export const ACCEPT_ALARM = 'Accept';
export const REJECT_ALARM = 'Decline';

// Answers to one occurrence. Where two share a word, the alarm's type and the writer's role tell them apart.
export const PERSONAL_ALARM_DONE = 'Done';
export const PERSONAL_ALARM_UNDONE = 'Undone';
export const PERSONAL_ALARM_SKIP = 'Skip';
export const PERSONAL_ALARM_UNSKIP = 'PersonalAlarmUnskip';
export const PERSONAL_PARTICIPANT_ALARM_SKIP = 'Skip';
export const PERSONAL_PARTICIPANT_ALARM_UNSKIP = 'PersonalParticipantAlarmUnskip';
export const RECIPIENT_ALARM_DONE = 'Done';
export const RECIPIENT_ALARM_UNDONE = 'Undone';
export const RECIPIENT_ALARM_SKIP = 'Skip';
export const RECIPIENT_ALARM_UNSKIP = 'RecipientAlarmUnskip';
export const RECIPIENT_CREATOR_ALARM_SKIP = 'Skip';
export const RECIPIENT_CREATOR_ALARM_UNKSIP = 'RecipientAlarmCreatorUnskip';
export const GROUP_ALARM_YES = 'Confirm';
export const GROUP_ALARM_NO = 'Decline';

// Text keys of the answers
export const PersonalAlarmInstanceResponseNotificationTextMapping = { Done: 'done', Skip: 'skipped' } as const;
export const RecipientAlarmInstanceResponseNotificationTextMapping = { Done: 'done', Skip: 'skipped' } as const;
export const GroupAlarmInstanceResponseNotificationTextMapping = { Confirm: 'confirmed', Decline: 'declined' } as const;

const answeredByViewer = {
  Done: 'ownAlarmOccurrenceDone',
  Skip: 'ownAlarmOccurrenceSkipped',
  Undone: 'ownAlarmOccurrenceUnacknowledged',
  true: 'ownAlarmOccurrenceUnacknowledged',
  false: 'alarmOccurrenceDisabled',
} as const;

const answeredByOther = {
  Done: 'participantAlarmOccurrenceDone',
  Skip: 'participantAlarmOccurrenceSkipped',
  Undone: 'participantAlarmOccurrenceUnacknowledged',
  true: 'participantAlarmOccurrenceUnacknowledged',
  false: 'alarmOccurrenceDisabled',
} as const;

/**
 * Text key of a past occurrence's status line, by alarm type, viewer (`own` when the viewer created the alarm) and
 * status: an answer, or whether the alarm was enabled when nobody answered. A buddy alarm is answered by the buddy,
 * so its creator reads the texts about somebody else.
 */
export const AlarmOccurrenceStatusesSummaryStringKey = {
  Personal: { own: answeredByViewer, participant: answeredByOther },
  Recipient: { own: answeredByOther, participant: answeredByViewer },
  Group: {
    Confirm: 'groupAlarmOccurrenceConfirmed',
    Decline: 'groupAlarmOccurrenceDeclined',
    true: 'ownAlarmOccurrenceUnacknowledged',
    false: 'alarmOccurrenceDisabled',
  },
} as const;

export const TIMEZONE_SETTINGS = {
  /** The alarm follows the phone's time zone. */
  DEVICE: 'device',
  /** The alarm keeps the time zone that was chosen for it. */
  EXPLICIT: 'explicit',
} as const;

export const GMT_TIMEZONE_NAME = 'Etc/GMT';

export const GESTURES_TO_DISMISS_AN_ALARM = {
  TAP: 'tap',
  SLIDE: 'slide',
} as const;

export const NO_REMINDER_RECIPIENT_INTERVAL_KEY = 'noReminder';

export const ALARM_CATEGORY_SOURCES = {
  USER: 'user',
  SYSTEM: 'system',
} as const;

export const UNCATEGORIZED_ALARM_CATEGORY_ID = 'uncategorized';

/** Holds the alarms that are in no other category. */
export const UNCATEGORIZED_ALARM_CATEGORY = {
  id: UNCATEGORIZED_ALARM_CATEGORY_ID,
  name: I18n.t('uncategorizedCategoryName'),
  color: 'uncategorized',
  source: ALARM_CATEGORY_SOURCES.SYSTEM,
} as const;

/** A new category is suggested the first of them that no category uses yet. */
export const ALARM_CATEGORY_COLORS = [
  'pink',
  'blue',
  'deepPurple',
  'brown',
  'green',
  'orange',
  'cyan',
  'indigo',
  'lime',
  'teal',
] as const;

export const MSEC_IN_MINUTE = 60_000;
export const MSEC_IN_HOUR = 3_600_000;
export const MSEC_IN_DAY = 86_400_000;
