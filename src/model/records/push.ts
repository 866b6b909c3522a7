/** What a push tells, besides its text. Ids and times travel as texts, like all the rest. */
export type RemoteNotificationInfo = {
  /** Mostly one of `NotificationTypes`; an older app may get one that it does not know. */
  type: string;
  alarmId?: string;
  alarmType?: string;
  alarmName?: string;
  alarmCreatorName?: string;
  /** When the alarm rings for the receiver. */
  alarmDate?: string;
  alarmCreationMode?: string;
  previousAlarmDate?: string;
  newAlarmDate?: string;
  prevAlarmName?: string;
  newAlarmName?: string;
  /** Whose alarms have moved, as their creator is in another time zone. */
  creatorId?: string;
  /** A group that has changed, and its alarms with it. */
  groupId?: string;
  /** The receiver's own copy of a followed alarm. */
  subscriberAlarmId?: string;
  alarmRecipientName?: string;
  /** The sender. */
  participantName?: string;
  subscriberName?: string;
  messageText?: string;
  /** Of a message to somebody who has not used the app for long. */
  alertTitle?: string;
  alertMessage?: string;
  /** JSON list of the answers that the notification offers as buttons. */
  actionKeys?: string;
  /** The alarm's record as JSON: what the backend holds as it sends the push, so that a closed phone need not ask first. */
  alarm?: string;
};

/** A push as it reaches the phone. */
export type ReceivedPush = RemoteNotificationInfo & {
  /** Empty for one that only makes the phone look at an alarm. */
  message: string;
  /** It came while the app was shown. */
  foreground?: boolean;
};
