import type { Database } from 'firebase-admin/database';
import { hasForm, isOptional, isText } from '../../../src/core/guards.ts';
import { hashPhoneId } from '../../../src/core/ciphers/phoneIdHash.ts';
import { userFieldPath, userInfoFieldPath } from '../../../src/model/paths.ts';
import type { DatabaseUpdate } from '../../../src/model/writes/databaseUpdate.ts';
import type { Branch } from '../../database/tree.ts';
import { change, read } from '../read.ts';

/** What only the backend knows of a user. No rule opens this place. */
export const accountPath = (uid: string): string => `accounts/${uid}`;

const phoneIdPath = (uid: string): string => `${accountPath(uid)}/phoneId`;

/** The phone id signs its user in. By its hash a phone sees that the account has moved to another one. */
export const describePhoneId = (uid: string, phoneId: string | null): DatabaseUpdate => ({
  [phoneIdPath(uid)]: phoneId,
  [userFieldPath(uid, 'phoneId')]: phoneId === null ? null : hashPhoneId(phoneId),
});

/** Accounts that have not signed in for long still keep the id itself where its hash belongs. */
export const readPhoneId = async (db: Database, uid: string): Promise<unknown> =>
  (await read(db, phoneIdPath(uid))) ?? (await read(db, userFieldPath(uid, 'phoneId')));

/** Leaves alone what another phone has written meanwhile, and ends what broke off half-way. */
export async function hidePhoneId(db: Database, uid: string): Promise<void> {
  const phoneId = await read(db, userFieldPath(uid, 'phoneId'));
  const known = await read(db, phoneIdPath(uid));
  if (typeof phoneId !== 'string' || (known !== null && known !== phoneId)) return;
  await change(db, phoneIdPath(uid), (hidden) => hidden ?? phoneId);
  await change(db, userFieldPath(uid, 'phoneId'), (open) => (open === phoneId ? hashPhoneId(phoneId) : open));
}

export interface Phone {
  phoneId: string;
  /** The device that its calls come from. */
  deviceUid: string;
  os: string;
}

/** Since when the account is on its phone. The later phone is right, also against an older copy of the data. */
export const phoneSincePath = (uid: string): string => `${accountPath(uid)}/phoneSince`;

/** What ties an account to a phone. */
export const describePhone = (uid: string, { phoneId, deviceUid, os }: Phone): DatabaseUpdate => ({
  ...describePhoneId(uid, phoneId),
  [`${accountPath(uid)}/deviceUid`]: deviceUid,
  [phoneSincePath(uid)]: Date.now(), // a turned clock is put back with the next start
  [userInfoFieldPath(uid, 'deviceOs')]: os,
});

/** A phone to which the account comes once its rings are set. `leftToken`: where pushes reach the one before. */
export type NextPhone = Phone & { leftToken?: string | undefined };

export const nextPhonePath = (uid: string): string => `${accountPath(uid)}/nextPhone`;

const isNextPhone = hasForm({ phoneId: isText, deviceUid: isText, os: isText, leftToken: isOptional(isText) });

export async function readNextPhone(db: Database, uid: string): Promise<NextPhone | null> {
  const next = await read(db, nextPhonePath(uid));
  return isNextPhone(next) ? next : null;
}

/** Whether the account is on this phone, or comes to it. */
export const isPhoneOf = async (db: Database, uid: string, phoneId: string): Promise<boolean> =>
  (await readPhoneId(db, uid)) === phoneId || (await readNextPhone(db, uid))?.phoneId === phoneId;

/**
 * Until there is a name the number stands for it, as it was typed, perhaps with a zero in front: then the sign-up has broken
 * off before the profile.
 */
export const hasProfile = ({ name, mobileNumber }: Branch): boolean =>
  !/^\d+$/.test(String(name)) || !String(name).endsWith(String(mobileNumber));

/** Since when the account is deleted. This stays for ever, so that its phones hear of it. */
export const deletedAtPath = (uid: string): string => `${accountPath(uid)}/deletedAt`;

/** Set where an admin has taken the user out of a group: no link leads back into it, only its members do. */
export const thrownOutPath = (uid: string, groupId: string): string => `${accountPath(uid)}/thrownOutOf/${groupId}`;

/** Whose account a phone number is. `digits`: the number in international form, without "+". */
export const numberOwnerPath = (digits: string): string => `numberOwners/${digits}`;

/**
 * Who invited the number that will be this user's. Until it is proven there is no such user, but alarms and groups wait
 * under the id.
 */
export const invitersPath = (uid: string): string => `inviters/${uid}`;

/** Who has this user as a contact, or once had: it stays when the contact goes. */
export const contactOwnersPath = (uid: string): string => `contactOwners/${uid}`;

/** Who made a group. Its members' copies may all be gone, but its id is never free again. */
export const groupCreatorPath = (groupId: string): string => `groupCreators/${groupId}`;
