import type {
  ACCEPT_ALARM,
  ALARM_RESPONSE_PENDING,
  AlarmCategories,
  AlarmCreationModes,
  AlarmCreationSources,
  AlarmTypes,
  REJECT_ALARM,
  RepeatTypes,
  TIMEZONE_SETTINGS,
} from '../../core/constants/alarm.ts';
import type { CascadingAlarmIntervals, RecipientAlarmIntervals } from '../../core/constants/options.ts';
import type { ParticipantState } from './group.ts';
import type { AvatarImages } from './images.ts';
import type { ContactSource } from './people.ts';
import type { RingerSettings } from './ringer.ts';
import type { ValueOf } from './valueOf.ts';

export type AlarmType = ValueOf<typeof AlarmTypes>;
export type AlarmCreationMode = ValueOf<typeof AlarmCreationModes>;
/** The web companion makes alarms, too. */
export type AlarmCreationSource = ValueOf<typeof AlarmCreationSources> | 'createdManuallyFromWeb' | 'duplicatedFromWeb';
export type TimezoneSetting = ValueOf<typeof TIMEZONE_SETTINGS>;

/** The repeat types that alarms store; a one-time alarm stores the empty text. The others are choices in menus. */
export type StoredRepeatType =
  | ''
  | Exclude<ValueOf<typeof RepeatTypes>, 'oddNumberedDays' | 'evenNumberedDays' | 'noRepeat' | 'everyDay'>;

export type AlarmRepetition = {
  repeatType: StoredRepeatType;
  repeat: string;
};

export type CascadingAlarmInterval = keyof typeof CascadingAlarmIntervals;
export type RecipientAlarmInterval = keyof typeof RecipientAlarmIntervals;

/** A participant's answer to the alarm as a whole. */
export type ParticipantResponse = typeof ACCEPT_ALARM | typeof REJECT_ALARM | typeof ALARM_RESPONSE_PENDING;

/** One person taking part in an alarm: a copy of the contact or group member it was picked from, and more. */
export type AlarmParticipant = {
  id: string;
  name: string;
  mobileNumber: string;
  /** Place in the cascade of a personal alarm, from 1; a buddy has none. */
  order?: number;
  responseStatus?: ParticipantResponse;
  /** Had accepted before the alarm got another time, after which everybody is asked again. */
  hadAccepted?: boolean;
  seenOn?: number | null;
  deliveredOn?: number | null;
  /** Group members only; absent counts as active. */
  state?: ParticipantState;
  /** The participant has blocked the alarm's creator. */
  blocked?: boolean;
  lastSnoozeOn?: number | null;
  lastSnoozeFor?: number | null;
  ringerSettings?: Partial<RingerSettings>;
  preReminderDuration?: number;
  role?: 'admin';
  source?: ContactSource;
  images?: AvatarImages;
};

/** The group whose members take part in an alarm. A group just picked brings its other fields along. */
export type AlarmGroup = {
  id: string;
  name: string;
  members: AlarmParticipant[];
  creator?: string;
  state?: string;
  lastUpdatedAt?: number;
  isRemovedGroup?: boolean;
  images?: AvatarImages;
};

/** Sharing link of an alarm. */
export type AlarmLink = {
  url: string;
  /** Followers get the same wall time in their own zone. */
  relativeTimezone?: boolean;
  /** Follower's user id to the id of the follower's own alarm. */
  subscribers?: Record<string, string>;
  deletedByCreator?: boolean;
};

/** On a follower's alarm: the shared alarm it was made from. */
export type AlarmParentLink = {
  url: string;
  alarmId: string;
  creatorName: string;
  creatorId: string;
};

export type EnterpriseAlertIncident = {
  enterpriseAccountId: string;
  alertId: string;
  incidentId: string;
};

/** What the stored and the client form of an alarm have in common. Times are epoch ms, durations ms. */
type AlarmCore = AlarmRepetition & {
  id: string;
  name: string;
  /** Starts the repetition. For a buddy alarm the creator's reminder time: the buddy's time plus the interval. */
  date: number;
  /** Wall time of `date`, "YYYY-MM-DD HH:mm". */
  dateString?: string;
  status: boolean;
  creator: string;
  creatorName: string;
  creatorMobileNumber: string;
  /** Minutes, positive west of UTC. */
  creatorTimezoneOffset?: number;
  /** The zone the repetition is evaluated in; the phone's zone where absent. */
  creatorTimezone?: string;
  timezoneSetting?: TimezoneSetting;
  notes?: string;
  alarmPhotoUrl?: string | null;
  type: AlarmType;
  /** Personal alarms only. */
  cascadingAlarmInterval?: CascadingAlarmInterval | null;
  /** Buddy alarms only. */
  recipientAlarmInterval?: RecipientAlarmInterval | null;
  lastUpdatedAt: number;
  /** Occurrences at or before this time are not part of the history. */
  historyStartDate?: number;
  release?: string;
  /** How the creator's alarm rings. */
  ringerSettings?: RingerSettings;
  /** Absent behaves as "normalAlarm". */
  creationMode?: AlarmCreationMode;
  /** No occurrence after this time; 0 means no end. */
  endDate?: number;
  source?: AlarmCreationSource;
  link?: AlarmLink | null;
  /** First occurrence under the present rule; `date` where absent. */
  firstAlarmDate?: number;
  /** 0 is none. */
  preReminderDuration?: number;
  parentLink?: AlarmParentLink | null;
  /** Present on a group alarm that others may join through a link. */
  joinLink?: unknown;
  isDeleted?: boolean | null;
  alarmDeletedTimestamp?: number | null;
  lastSnoozeByCreatorOn?: number | null;
  lastSnoozeByCreatorFor?: number | null;
  enterpriseAlertIncident?: EnterpriseAlertIncident;
};

/** The signed-in user's own participant entry, copied to the alarm. Absent when the user is no participant. */
export type OwnParticipation = {
  responseStatus?: ParticipantResponse;
  order?: number;
  state?: ParticipantState;
  blocked?: boolean;
};

/** "myAlarm" for the user's own alarms, "participantAlarm" for those of others, in lists that mix both. */
export type AlarmOwnership = ValueOf<typeof AlarmCategories>;

/** What this phone alone knows of the signed-in user's last snooze. */
export type SnoozedRing = {
  /** Of the snooze. */
  start: number;
  /** The creator's time of the ring that was snoozed, and where that was: a journey may have followed. */
  occurrence: number;
  timezone?: string | undefined;
  /** Nobody was there: the phone snoozed by itself, and goes on until the alarm rings for the next occurrence. */
  isAutomatic?: boolean | undefined;
  /** The backend has refused the snooze: only this phone knows of it. */
  isRefused?: boolean | undefined;
};

/** An alarm as the store and the screens hold it. */
export type Alarm = AlarmCore &
  OwnParticipation & {
    backupGroup: AlarmGroup | null;
    backupContacts: AlarmParticipant[];
    recipient: AlarmParticipant | null;
    alarmCategory?: AlarmOwnership;
    /** Own alarms: false from a change on this phone until the database's copy replaces the record. */
    persistedOnline?: boolean;
    /** This phone's marks that make the alarm's row draw again as occurrences pass and come. */
    lastExpiredAt?: number | null;
    lastSeenAt?: number | null;
    snoozed?: SnoozedRing;
  };

export type StoredAlarmGroup = {
  name: string;
  members?: Record<string, AlarmParticipant>;
};

/** Participants by user id: of one group, or picked one by one. */
export type AlarmBackups = {
  group?: Record<string, StoredAlarmGroup>;
  contacts?: Record<string, AlarmParticipant>;
};

/** An alarm as the database keeps it. */
export type StoredAlarm = AlarmCore & {
  backups?: AlarmBackups;
  /** The group in `backups`, here for the rules of the database, which can't look it up there. */
  groupId?: string;
  recipient?: AlarmParticipant | null;
};
