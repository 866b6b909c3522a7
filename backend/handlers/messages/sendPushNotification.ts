import { getPushText } from '../../../src/core/texts/pushText.ts';
import { NotificationTypes } from '../../../src/core/constants/notification.ts';
import { getPeople } from '../../../src/model/alarm/participants.ts';
import { readPush } from '../../../src/model/checks/push.ts';
import { createAlarmObject } from '../../../src/model/alarm/storedForm.ts';
import { connectionPath } from '../../../src/model/paths.ts';
import { pushTypes, type PushKey } from '../../../src/model/pushes/push.ts';
import type { Alarm, AlarmParticipant } from '../../../src/model/records/alarm.ts';
import type { RemoteNotificationInfo } from '../../../src/model/records/push.ts';
import type { Services } from '../../services.ts';
import { isBranch } from '../../database/tree.ts';
import { peopleOf, readAlarm } from '../alarms/alarms.ts';
import { markAsBlocked } from '../people/blocking.ts';
import { idOf, type Operation, type Parameters } from '../operation.ts';
import { hasBlocked, maySpeak, notDelivered, pushTo, shorten } from './pushes.ts';
import { read } from '../read.ts';

/** In characters. Whoever wants to read more opens the app. */
const LONGEST_TEXT = 200;

const record = (value: unknown): Parameters => (isBranch(value) ? value : {});

const textsIn = (userInfo: unknown): Record<string, string> =>
  Object.fromEntries(
    Object.entries(record(userInfo)).map(([key, value]) => [key, shorten(String(value ?? ''), LONGEST_TEXT)]),
  );

const isPushKey = (key: unknown): key is PushKey => typeof key === 'string' && Object.hasOwn(pushTypes, key);

const isBetween = (alarm: Alarm, one: string, other: string): boolean =>
  [one, other].every((id) => peopleOf(alarm).includes(id));

/** After a removal from an alarm only the connection is left. */
async function mayTell(
  { db }: Services,
  sender: string,
  receiver: string,
  { alarmId, subscriberAlarmId }: RemoteNotificationInfo,
): Promise<boolean> {
  if (sender === receiver) return true; // the account's other phone; of a quick reminder nothing is left by now
  if ((await read(db, connectionPath(receiver, sender))) !== null) return true;

  const alarm = alarmId && (await readAlarm(db, alarmId));
  if (alarm) {
    const isFollowing = alarm.creator === receiver && alarm.link?.subscribers?.[sender] !== undefined;
    if (isFollowing || isBetween(alarm, sender, receiver)) return true;
  }
  const copy = subscriberAlarmId && (await readAlarm(db, subscriberAlarmId));
  if (!copy || copy.creator !== receiver || !copy.parentLink) return false;
  return (await readAlarm(db, copy.parentLink.alarmId))?.creator === sender;
}

/**
 * Whoever has blocked the sender hears nothing of the sender's own alarms, and no chat messages. Answers to others' alarms
 * in which both take part arrive: a closed phone would ring for what is done.
 */
async function isHeldBack(services: Services, sender: string, receiver: string, data: RemoteNotificationInfo) {
  const isBlocked = await hasBlocked(services, receiver, sender);
  const alarm = data.alarmId ? await readAlarm(services.db, data.alarmId) : undefined;
  const isOwn = alarm?.creator === sender;
  const entry = isOwn && getPeople(alarm).find(({ id }) => id === receiver);
  // A new alarm does not say so yet, and one that was deleted or left meanwhile may still say what is over.
  if (entry && Boolean(entry.blocked) !== isBlocked) await markAsBlocked(services, alarm, receiver, isBlocked);
  if (!isBlocked) return false;
  return data.type === NotificationTypes.NEW_ALARM_MESSAGE || !alarm || isOwn || !isBetween(alarm, sender, receiver);
}

/** By these an alarm rings from now on, or at another time. No phone falls silent before it has asked. */
const RINGING: string[] = [NotificationTypes.BACKUP_ALARM_ADDED, NotificationTypes.PARTICIPANT_ALARM_ENABLED];

/**
 * The sender's alarm, new or changed, as the receiver's phone has to know it to ring before it could ask. Where there is no
 * room for all, the other people are left out, of whom it hears when it looks.
 */
async function describeRecord(
  { db }: Services,
  sender: string,
  receiver: string,
  { type, alarmId }: RemoteNotificationInfo,
): Promise<string[]> {
  const alarm = RINGING.includes(type) && alarmId ? await readAlarm(db, alarmId) : undefined;
  if (alarm?.creator !== sender || sender === receiver || !peopleOf(alarm).includes(receiver)) return [];
  const isReceiver = ({ id }: AlarmParticipant): boolean => id === receiver;
  const { backupGroup: group, backupContacts } = alarm;
  const small = {
    ...alarm,
    notes: '',
    backupGroup: group && { ...group, members: group.members.filter(isReceiver) },
    backupContacts: backupContacts.filter(isReceiver),
  };
  return [alarm, small].map((each) => JSON.stringify(createAlarmObject(each)));
}

/** Tells another user of something, in that user's language. */
export const sendPushNotification: Operation = {
  async run({ uid, notification }, caller, services) {
    const receiver = idOf(uid);
    if (!receiver) return notDelivered('Nobody has this id.');
    const { notificationKey, userInfo, category } = record(notification);
    if (!isPushKey(notificationKey)) return notDelivered(`No message has the key "${String(notificationKey)}".`);

    const texts = textsIn(userInfo);
    // Phones act on the type and the record, so that neither is for the sender to choose.
    const data = { ...readPush({ ...texts, type: '', alarm: undefined }), type: pushTypes[notificationKey] };
    if (!(await mayTell(services, caller.uid, receiver, data))) return notDelivered('This user does not know you.');
    if (await isHeldBack(services, caller.uid, receiver, data))
      return notDelivered('This user takes no messages from you.');

    const records = await describeRecord(services, caller.uid, receiver, data);
    const sent = { ...data, category: category === 'accept_reject' ? category : '' };
    const hasText = await maySpeak(services.db, receiver, caller.uid);
    const getMessage = (locale: string) => (hasText && getPushText(locale, notificationKey, texts)) || '';
    return pushTo(services, receiver, sent, getMessage, records);
  },
};
