/** The answer given to one occurrence. */
export type OccurrenceResponse =
  | 'Done'
  | 'Undone'
  | 'Skip'
  | 'PersonalAlarmUnskip'
  | 'PersonalParticipantAlarmUnskip'
  | 'RecipientAlarmUnskip'
  | 'RecipientAlarmCreatorUnskip'
  | 'Confirm'
  | 'Decline';

/** "YYYY-MM-DD HH:mm" of an occurrence in the creator's time zone: names one occurrence everywhere. */
export type OccurrenceKey = string;

export type AlarmAcknowledgement = {
  timestamp: number;
  response: OccurrenceResponse;
  /** False: an answer given in advance does not move the alarm to its next occurrence. */
  rescheduleAlarm: boolean;
};

/** An answer as the database keeps it. */
export type StoredAnswer = Omit<AlarmAcknowledgement, 'rescheduleAlarm'> & { rescheduleAlarm?: boolean };

/** An answer with its place, as read from the database or sent to the store. */
export type PlacedAcknowledgement = StoredAnswer & {
  occurrenceTimeString: OccurrenceKey;
  uid: string;
};

export type AlarmStatusChange = {
  timestamp: number;
  /** True: enabled. */
  status: boolean;
};

/** Answers of one alarm: occurrence key, then user id, in the order they were added. */
export type AlarmAcknowledgements = Record<OccurrenceKey, Record<string, AlarmAcknowledgement[]>>;

/** The answers and status changes of all alarms, by alarm id. */
export type AlarmActions = {
  alarmAcknowledgements: Record<string, AlarmAcknowledgements>;
  alarmStatusChanges: Record<string, AlarmStatusChange[]>;
};

/** Answers and status changes of one alarm as the database keeps them, each under a push key. */
export type StoredAlarmActions = {
  alarmAcknowledgements?: Record<OccurrenceKey, Record<string, Record<string, StoredAnswer>>>;
  alarmStatusChanges?: Record<string, AlarmStatusChange>;
};
