/** Pushes to the phones of users, in their languages. */
import type { Database } from 'firebase-admin/database';
import { AlertTypes, NotificationTypes } from '../../../src/core/constants/notification.ts';
import { getText } from '../../../src/core/I18n.ts';
import { isText } from '../../../src/core/guards.ts';
import { cut } from '../../../src/core/texts/StringUtils.ts';
import { blockedContactPath, contactPath, userInfoFieldPath, userSettingPath } from '../../../src/model/paths.ts';
import type { PushType } from '../../../src/model/pushes/push.ts';
import type { RemoteNotificationInfo } from '../../../src/model/records/push.ts';
import type { GroupAlert } from '../../../src/model/texts/systemAlerts.ts';
import type { NotificationSettings } from '../../../src/model/records/user.ts';
import type { Services } from '../../services.ts';
import { readNextPhone } from '../account/accounts.ts';
import { countForDay } from '../dailyLimit.ts';
import { failure, success, type Reason, type Reply } from '../operation.ts';
import { read, readLocale } from '../read.ts';

/** The switch with which receivers silence each kind. */
const kinds: Record<
  | PushType
  | typeof AlertTypes.CREATOR_TIMEZONE_CHANGED
  | typeof AlertTypes.MEMBER_DELETED_ACCOUNT
  | 'invitedContactJoined'
  | GroupAlert['type'],
  keyof NotificationSettings
> = {
  backupAlarmAdded: 'alarmsfromOthersNotifications',
  backupAlarmRemoved: 'alarmsfromOthersNotifications',
  backupAlarmNameChanged: 'alarmsfromOthersNotifications',
  backupAlarmNotesChanged: 'alarmsfromOthersNotifications',
  participantAlarmEnabled: 'alarmsfromOthersNotifications',
  participantAlarmDisabled: 'alarmsfromOthersNotifications',
  participantAlarmDeleted: 'alarmsfromOthersNotifications',
  backupResponded: 'alarmAcknowledgementNotifications',
  alarmAcknowledged: 'alarmAcknowledgementNotifications',
  alarmUnacknowledged: 'alarmAcknowledgementNotifications',
  alarmSkipped: 'alarmAcknowledgementNotifications',
  alarmUnskipped: 'alarmAcknowledgementNotifications',
  simultaneousAlarmResponse: 'alarmAcknowledgementNotifications',
  newAlarmMessage: 'alarmChatNotifictions',
  subscribedAlarmEdited: 'sharedAlarmNotifications',
  subscribedAlarmDeleted: 'sharedAlarmNotifications',
  alarmSubscribed: 'sharedAlarmNotifications',
  creatorTimezoneChanged: 'systemNotifications',
  memberDeletedAccount: 'systemNotifications',
  invitedContactJoined: 'systemNotifications',
  memberAddedToGroup: 'groupNotifications',
  memberRemovedFromGroup: 'groupNotifications',
  memberLeftGroup: 'groupNotifications',
  removedFromGroup: 'groupNotifications',
  leftGroup: 'groupNotifications',
};

/** In characters. A push has room for 4 KB, and an iPhone gets its text twice: one that is too large never arrives. */
const LONGEST_MESSAGE = 600;
/** In bytes. The rest is for what the services add. */
const LARGEST_PUSH = 3800;

export const shorten = (text: string, longest: number): string =>
  text.length > longest ? `${cut(text, longest)}…` : text;

/** Each: somebody who is not among the receiver's contacts. */
const TEXTS_OF_A_STRANGER_A_DAY = 50;

export const notDelivered = (error: Reason): Reply => failure('NOT_DELIVERED', error);

export const hasBlocked = async ({ db }: Services, uid: string, sender: string): Promise<boolean> =>
  Boolean(await read(db, blockedContactPath(uid, sender)));

/** Counts one more text to the receiver. Of very many at once some cannot be counted: they must arrive all the same. */
export const maySpeak = async (db: Database, receiver: string, sender: string): Promise<boolean> =>
  (await read(db, contactPath(receiver, sender))) !== null ||
  countForDay(db, `textsTo/${receiver}/${sender}`, TEXTS_OF_A_STRANGER_A_DAY).catch(() => false);

/**
 * Phones set their rings by pushes: one of a kind that the receiver has silenced still goes out, without a text, and so does
 * one whose sender may not speak.
 * `getMessage`: in the language of a locale. `records`: of the alarm, the first for which there is room goes along.
 */
export async function pushTo(
  { db, push }: Services,
  receiver: string,
  data: RemoteNotificationInfo & { type: keyof typeof kinds; category: string },
  getMessage: (locale: string) => string,
  records: string[] = [],
): Promise<Reply> {
  const [deviceTokens, locale, isWanted] = await Promise.all([
    readDeviceTokens(db, receiver),
    readLocale(db, receiver),
    read(db, `${userSettingPath(receiver, 'notificationSettings')}/${kinds[data.type]}`),
  ]);
  if (deviceTokens.length === 0) return notDelivered('This user has no phone that takes messages.');
  const message = isWanted === false ? '' : shorten(getMessage(locale), LONGEST_MESSAGE);
  const fits = (alarm: string): boolean =>
    Buffer.byteLength(JSON.stringify([{ ...data, message, alarm }, message])) <= LARGEST_PUSH;
  const alarm = records.find(fits);
  const content = { ...data, message, ...(alarm && { alarm }) };
  const sent = await Promise.all(deviceTokens.map((token) => push(token, content)));
  return sent.includes(true) ? success() : notDelivered("This user's phone can no longer be reached.");
}

export const reportUntold = (error: unknown): void =>
  console.error('A phone does not know yet that an account was deleted.', error);

/** To somebody whose alarms are not as they were, now that the member is gone. */
export async function tellOfDeletion(services: Services, receiver: string, memberName: string): Promise<void> {
  const data = { type: AlertTypes.MEMBER_DELETED_ACCOUNT, category: '' };
  const getMessage = (locale: string) => getText(locale, 'memberDeletedAccount', { memberName });
  await pushTo(services, receiver, data, getMessage).catch(reportUntold);
}

export const readDeviceToken = (db: Database, uid: string): Promise<unknown> =>
  read(db, `${userInfoFieldPath(uid, 'deviceInfo')}/deviceToken`);

/** Two while an account moves: only one of the phones may be there. */
export async function readDeviceTokens(db: Database, uid: string): Promise<string[]> {
  const next = await readNextPhone(db, uid);
  return [...new Set([await readDeviceToken(db, uid), next?.leftToken])].filter(isText);
}

/** To a phone that has lost its account, if pushes reached it: it looks whose it is by now, and rings no more. */
export async function sayFarewell({ push }: Services, deviceToken: unknown): Promise<void> {
  if (typeof deviceToken !== 'string') return;
  await push(deviceToken, { type: NotificationTypes.ACCOUNT_LOST, message: '', category: '' }).catch((error: unknown) =>
    console.error('A phone does not know yet that its account has left it.', error),
  );
}
