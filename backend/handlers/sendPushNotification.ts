import { getPushText } from '../../src/core/pushText.ts';
import { blockedContactPath, userInfoFieldPath } from '../../src/model/paths.ts';
import { isBranch } from '../tree.ts';
import { failure, idOf, success, type Operation, type Parameters } from './operation.ts';
import { read, readLocale } from './read.ts';

/** In characters. Pushes wait together until a phone collects them: a few huge ones would hold up everybody's. */
const LONGEST = 16_384;

const notDelivered = (error: string) => failure('NOT_DELIVERED', error);

const record = (value: unknown): Parameters => (isBranch(value) ? value : {});

const textsIn = (value: unknown): Record<string, string> =>
  Object.fromEntries(
    Object.entries(record(value)).flatMap(([key, entry]) =>
      isBranch(entry) || entry === null ? [] : [[key, String(entry)]],
    ),
  );

/** Tells another user of something, in that user's language. */
export const sendPushNotification: Operation = {
  async run({ uid, notification }, caller, { db, push }) {
    const receiver = idOf(uid);
    if (!receiver) return notDelivered('Nobody has this id.');
    const [deviceToken, locale, isBlocked] = await Promise.all([
      read(db, `${userInfoFieldPath(receiver, 'deviceInfo')}/deviceToken`),
      readLocale(db, receiver),
      read(db, blockedContactPath(receiver, caller.uid)),
    ]);
    if (isBlocked) return notDelivered('This user takes no messages from you.');
    if (typeof deviceToken !== 'string') return notDelivered('This user has no phone that takes messages.');

    const { notificationKey, userInfo, category } = record(notification);
    const data = textsIn(userInfo);
    const message = getPushText(locale, String(notificationKey), data);
    if (message === undefined) return notDelivered(`No message has the key "${String(notificationKey)}".`);

    const sent = { ...data, message, category: category ? String(category) : '' };
    if (JSON.stringify(sent).length > LONGEST) return notDelivered('This message is too long.');
    const isSent = await push(deviceToken, sent);
    return isSent ? success() : notDelivered("This user's phone can no longer be reached.");
  },
};
