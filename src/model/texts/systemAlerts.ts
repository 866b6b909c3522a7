import { getText, I18n } from '../../core/I18n.ts';
import { phone } from '../../core/phone.ts';
import type { TextKey } from '../../i18n/en.ts';
import type { ServerAlert, SystemAlert } from '../records/systemAlert.ts';

const namesOf = (records: { name: string }[] = []) => records.map(({ name }) => name);

const groupTexts = {
  memberAddedToGroup: 'membersAddedToGroup',
  memberRemovedFromGroup: 'memberRemovedFromGroup',
  memberLeftGroup: 'memberLeftGroup',
  removedFromGroup: 'youRemovedFromGroup',
  leftGroup: 'youLeftGroup',
} as const satisfies Partial<Record<ServerAlert['type'], TextKey>>;

export type GroupAlert = Extract<ServerAlert, { type: keyof typeof groupTexts }>;

/** The same words in the notice and in the push. */
export function describeGroupChange({ type, data }: GroupAlert, locale: string): string {
  const members = 'members' in data ? data.members : [];
  const memberName = 'memberName' in data ? data.memberName : '';
  const values = { memberName, memberNames: members.join(', '), count: members.length, groupName: data.name };
  return getText(locale, groupTexts[type], values);
}

/** What the notification centre shows of a notice that others left for the user, in the language of this moment. */
export function createSystemAlert(id: string, alert: ServerAlert): SystemAlert {
  const { helpDeskEmail, mailServiceEmail } = phone.build;
  const { type, data } = alert;
  switch (type) {
    case 'memberAddedToGroup':
    case 'memberRemovedFromGroup':
    case 'memberLeftGroup':
    case 'removedFromGroup':
    case 'leftGroup': {
      const message = describeGroupChange(alert, I18n.currentLocale());
      return { id, type, message, impactedAlarms: namesOf(data.impactedAlarms) };
    }
    case 'creatorTimezoneChanged': {
      const message = I18n.t('memberMovedToADifferentTimezone', { memberName: data.creatorName });
      return { id, type, message, impactedAlarms: data.impactedAlarmNames ?? [] };
    }
    case 'dstChanged': {
      const values = { memberName: data.creatorName, count: alert.dstStart ? 1 : 0 };
      return { id, type, message: I18n.t('memberDstChanged', values), impactedAlarms: data.impactedAlarmNames ?? [] };
    }
    case 'memberDeletedAccount': {
      const { memberName, impactedAlarmNames = [], impactedGroupNames = [] } = data;
      const message = I18n.t(type, { memberName });
      return { id, type, message, impactedAlarms: impactedAlarmNames, impactedGroups: impactedGroupNames };
    }
    case 'subscribedAlarmEdited':
    case 'subscribedAlarmDeleted':
      return { id, type, message: I18n.t(type, data), subscriberAlarmId: data.subscriberAlarmId };
    case 'respondedToUserTicket':
      return { id, type, message: I18n.t('responseReceivedForTicket', { ...data, helpDeskEmail }) };
    case 'newTicketReceived':
      return { id, type, message: I18n.t(type, { ...data, helpDeskEmail }) };
    case 'sentAccountBackup':
      return { id, type, message: I18n.t(type, { ...data, mailServiceEmail }) };
    case 'slackVerificationCode':
      return { id, type, message: I18n.t(type, data) };
    case 'memberChangedPhoneNumber':
      return { id, type, message: I18n.t(type, data) };
  }
}
