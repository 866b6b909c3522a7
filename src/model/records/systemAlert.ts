import type { AlertTypes } from '../../core/constants/notification.ts';
import type { ValueOf } from './valueOf.ts';

export type AlertType = ValueOf<typeof AlertTypes>;

/** A notice of the notification centre. */
export type SystemAlert = {
  id: string;
  type: AlertType;
  /** In the language of the moment the notice was read. */
  message: string;
  /** Names of alarms. */
  impactedAlarms?: string[];
  /** Names of groups. */
  impactedGroups?: string[];
  /** The user's own alarm that follows the shared alarm which was changed or deleted. */
  subscriberAlarmId?: string;
};

type Named = { name: string };
type GroupChange = { name: string; impactedAlarms?: Named[] };
type ChangeByMember = GroupChange & { memberName: string };
type TimezoneChange = { creatorName: string; impactedAlarmNames?: string[] };
type FollowedAlarmChange = { subscriberAlarmId: string; alarmName: string; alarmCreatorName: string };
type Ticket = { ticketId: string; email: string };

/** What is told of each kind of event that others leave a notice of. */
export type ServerAlertData = {
  memberAddedToGroup: GroupChange & { members: string[] };
  memberRemovedFromGroup: ChangeByMember;
  memberLeftGroup: ChangeByMember;
  removedFromGroup: GroupChange;
  leftGroup: GroupChange;
  creatorTimezoneChanged: TimezoneChange;
  dstChanged: TimezoneChange;
  memberDeletedAccount: { memberName: string; impactedAlarmNames?: string[]; impactedGroupNames?: string[] };
  memberChangedPhoneNumber: { memberName: string };
  subscribedAlarmEdited: FollowedAlarmChange;
  subscribedAlarmDeleted: FollowedAlarmChange;
  respondedToUserTicket: Ticket;
  newTicketReceived: Ticket;
  sentAccountBackup: { email: string };
  slackVerificationCode: { verificationCode: string };
};

/** A notice as the backend, or the phone of a followed alarm's creator, leaves it for a user. */
export type ServerAlert = {
  [Type in keyof ServerAlertData]: {
    type: Type;
    data: ServerAlertData[Type];
    /** Of "dstChanged": summer time has begun. */
    dstStart?: boolean;
  };
}[keyof ServerAlertData];
