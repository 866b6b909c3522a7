/** Gives a phone number to a user who began without one. */
import { picturePath, userFieldPath, userPath } from '../../../src/model/paths.ts';
import type { DatabaseUpdate } from '../../../src/model/writes/databaseUpdate.ts';
import type { Services } from '../../services.ts';
import { isBranch } from '../../database/tree.ts';
import { describePhone, isPhoneOf, numberOwnerPath, type Phone } from './accounts.ts';
import { createContactsOfInviters, tellInviters } from '../people/invitations.ts';
import { createMerge } from './mergeAccounts.ts';
import { announcePhone } from './moveAccount.ts';
import { failure, idOf, success, type Operation, type Reply } from '../operation.ts';
import { findOwner, invalidNumber, readPhoneNumber, type PhoneNumber } from './phoneNumber.ts';
import { read } from '../read.ts';
import { describeToOthers } from '../people/updateConnections.ts';
import { claimNumber, proveByCode, proveByDevice, readPhone, type Proof } from './verifyCode.ts';

export const AVATAR_FILES = ['avatarFullImage', 'avatarThumbnail'] as const;

/** The account of the number, if that is another one. */
const answer = (owner: string, uid: string | null): Reply =>
  success(undefined, owner === uid ? {} : { existingUserId: owner });

/** Nothing, or why this user gets no number. */
async function refuse(uid: string, fromUid: unknown, { db }: Services): Promise<Reply | null> {
  if (typeof fromUid === 'string' && fromUid !== uid) return failure('OTHER_USER', 'otherUserSignedIn');
  const user = await read(db, userPath(uid));
  return isBranch(user) && !user.mobileNumber ? null : failure('NOT_ALLOWED', 'accountHasNumber');
}

/** The account that the number has had so far takes in all that the user has. */
async function mergeInto(owner: string, uid: string, phone: Phone, services: Services): Promise<void> {
  await announcePhone(owner, phone, services, await createMerge(services.db, { from: uid, to: owner }));
  await Promise.all(AVATAR_FILES.map((file) => services.removePicture(picturePath(uid, file))));
}

/**
 * The number is the user's from now on. `claimed`: the id under which alarms and groups have waited for whoever has it.
 * `more`: what is to be written with that, or not at all.
 */
export async function attachNumber(
  uid: string,
  claimed: string,
  { digits, countryCode, mobileNumber, cca2 }: PhoneNumber,
  more: DatabaseUpdate,
  services: Services,
): Promise<void> {
  const { db } = services;
  const same = { from: claimed, to: uid };
  const waiting = claimed === uid ? {} : await createMerge(db, same);
  const { update, inviters } = await createContactsOfInviters(db, same);
  await db.ref().update({
    ...waiting,
    ...update,
    ...more,
    [numberOwnerPath(digits)]: uid,
    [userFieldPath(uid, 'countryCode')]: countryCode,
    [userFieldPath(uid, 'mobileNumber')]: mobileNumber,
    [userFieldPath(uid, 'cca2')]: cca2,
  });
  await tellInviters(services, inviters);
}

const addNumberWith = (prove: Proof): Operation => ({
  openToAll: true, // whoever asks once more may be nobody any more
  async run(data, caller, services) {
    const { db } = services;
    const number = readPhoneNumber(data);
    const phoneId = idOf(data.phoneId);
    if (!number) return invalidNumber();
    if (!phoneId) return failure('INVALID_PHONE_ID', 'requestNotValid');
    // All is done, only the answer was lost. Nobody but that phone knows the id.
    const known = await findOwner(number, db);
    if (known !== null && (await isPhoneOf(db, known, phoneId))) return answer(known, caller.uid);

    const { uid } = caller;
    if (uid === null) return failure('NOT_SIGNED_IN', 'nobodySignedIn');
    const refusal = (await refuse(uid, data.fromUid, services)) ?? (await prove(number, data, caller, services));
    if (refusal) return refusal;
    const claimed = await claimNumber(number, uid, services);
    // An invitation, or a sign-up that broke off, has left the number to nobody.
    const owner = (await read(db, userPath(claimed))) === null ? uid : claimed;
    const phone = readPhone(phoneId, data, caller);
    await (owner === uid
      ? attachNumber(uid, claimed, number, describePhone(uid, phone), services)
      : mergeInto(owner, uid, phone, services));
    await describeToOthers(db, owner);
    return answer(owner, uid);
  },
});

export const verifyCodeForExistingUser = addNumberWith(proveByCode);
export const registerPreVerifiedExistingUser = addNumberWith(proveByDevice);
