import { hasForm, isListOf, isNameIn, isOptional, isRecord, isText, isYesNo, type Guard } from '../../core/guards.ts';
import { isKey } from '../paths.ts';
import type { ServerAlert, ServerAlertData } from '../records/systemAlert.ts';

const names = isOptional(isListOf(isText));
const groupChange = { name: isText, impactedAlarms: isOptional(isListOf(hasForm({ name: isText }))) };
const isGroupChange = hasForm<ServerAlertData['leftGroup']>(groupChange);
const isChangeByMember = hasForm<ServerAlertData['memberLeftGroup']>({ ...groupChange, memberName: isText });
const isTimezoneChange = hasForm<ServerAlertData['dstChanged']>({ creatorName: isText, impactedAlarmNames: names });
const isTicket = hasForm<ServerAlertData['newTicketReceived']>({ ticketId: isText, email: isText });
const isFollowedAlarmChange = hasForm<ServerAlertData['subscribedAlarmEdited']>({
  subscriberAlarmId: isKey,
  alarmName: isText,
  alarmCreatorName: isText,
});

const dataChecks: { [Type in keyof ServerAlertData]: Guard<ServerAlertData[Type]> } = {
  memberAddedToGroup: hasForm({ ...groupChange, members: isListOf(isText) }),
  memberRemovedFromGroup: isChangeByMember,
  memberLeftGroup: isChangeByMember,
  removedFromGroup: isGroupChange,
  leftGroup: isGroupChange,
  creatorTimezoneChanged: isTimezoneChange,
  dstChanged: isTimezoneChange,
  memberDeletedAccount: hasForm({ memberName: isText, impactedAlarmNames: names, impactedGroupNames: names }),
  memberChangedPhoneNumber: hasForm({ memberName: isText }),
  subscribedAlarmEdited: isFollowedAlarmChange,
  subscribedAlarmDeleted: isFollowedAlarmChange,
  respondedToUserTicket: isTicket,
  newTicketReceived: isTicket,
  sentAccountBackup: hasForm({ email: isText }),
  slackVerificationCode: hasForm({ verificationCode: isText }),
};

const isType = isNameIn(dataChecks);
const isYesNoOrAbsent = isOptional(isYesNo);

function isServerAlert(value: unknown): value is ServerAlert {
  return isRecord(value) && isType(value.type) && dataChecks[value.type](value.data) && isYesNoOrAbsent(value.dstStart);
}

/** One notice; null when it is of a kind that this release does not know, or incomplete. */
export function readSystemAlert(value: unknown): ServerAlert | null {
  return isServerAlert(value) ? value : null;
}

/** What one text left for a user holds, a single notice or a list of them, for `readSystemAlert`. Null: neither. */
export function parseSystemAlerts(text: unknown): unknown[] | null {
  try {
    const content: unknown = JSON.parse(isText(text) ? text : '');
    return isRecord(content) ? [content].flat() : null;
  } catch {
    return null;
  }
}
