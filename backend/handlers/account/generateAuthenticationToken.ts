import type { Database } from 'firebase-admin/database';
import { Errors } from '../../../src/core/constants/account.ts';
import { isNumber } from '../../../src/core/guards.ts';
import { userPath } from '../../../src/model/paths.ts';
import type { Services } from '../../services.ts';
import { isRelease, isSupported } from '../../releases.ts';
import {
  accountPath,
  deletedAtPath,
  hidePhoneId,
  phoneSincePath,
  readNextPhone,
  readPhoneId,
  type NextPhone,
} from './accounts.ts';
import { changeAllInTurn } from '../people/groups.ts';
import { moveAccount } from './moveAccount.ts';
import { failure, idOf, success, type AnyCaller, type Operation, type Parameters } from '../operation.ts';
import { read } from '../read.ts';
import { readPhone } from './verifyCode.ts';
import { admitBrowser } from './webCompanion.ts';

/**
 * What the phone that asks is to the account. "next": its rings are not set yet. "later": it came after the one that is
 * known here, but cannot prove it.
 */
type Place = 'own' | 'next' | 'later' | 'none' | 'deleted' | 'unknown';

/** Gives a phone if the account is to move there now. */
async function findPlace(
  uid: string,
  data: Parameters,
  caller: AnyCaller,
  { db }: Services,
): Promise<Place | NextPhone> {
  if ((await read(db, deletedAtPath(uid))) !== null) return 'deleted';
  if ((await read(db, userPath(uid))) === null) return 'unknown';
  const { phoneId, phoneSince } = data;
  const next = await readNextPhone(db, uid);
  if (next && next.phoneId === phoneId) return phoneSince === null ? 'next' : next; // older apps never speak of their rings
  const recordedPhone = await readPhoneId(db, uid);
  const isOwn =
    recordedPhone === null
      ? (await read(db, `${accountPath(uid)}/deviceUid`)) === caller.deviceUid
      : recordedPhone === phoneId;
  if (isOwn) return 'own';

  // A backend that has gone back to an older copy of its data knows an earlier phone. The sign-in of today's still holds.
  const isLater = isNumber(phoneSince) && phoneSince > Number(await read(db, phoneSincePath(uid)));
  if (!isLater) return 'none';
  return caller.uid === uid && !caller.isBrowser && idOf(phoneId) ? readPhone(idOf(phoneId), data, caller) : 'later';
}

/**
 * The same, once the account has moved if that is due. In turn: of two calls the second would end the sign-in that came of
 * the first, and meanwhile the account may be deleted or announced to another phone.
 */
async function settle(uid: string, data: Parameters, caller: AnyCaller, services: Services): Promise<Place> {
  const place = await findPlace(uid, data, caller, services);
  if (typeof place === 'string') return place;
  return changeAllInTurn(services.db, [uid], async () => {
    const now = await findPlace(uid, data, caller, services);
    if (typeof now === 'string') return now;
    await moveAccount(uid, now, services);
    return 'own';
  });
}

async function readPhoneSince(db: Database, uid: string): Promise<number> {
  const known = await read(db, phoneSincePath(uid));
  if (isNumber(known)) return known;
  const now = Date.now(); // the account is on its phone since before anybody noted that
  await db.ref(phoneSincePath(uid)).set(now);
  return now;
}

/**
 * Signs a user in on the one phone that is theirs. Every contact knows a user's id, so it proves nothing: the phone id
 * made at registration does, and before a registration the device on which the account was made. A browser beside the
 * phone sends a key of its own in place of the phone id.
 */
export const generateAuthenticationToken: Operation = {
  openToAll: true,
  async run(data, caller, services) {
    const { db } = services;
    const { phoneId, appSecret, version } = data;
    const isKnownBuild = appSecret === undefined ? typeof version === 'string' : appSecret === services.appSecret;
    if (!isKnownBuild) return failure('UNKNOWN_BUILD', 'unknownRelease');
    if (isRelease(version) && !isSupported(version)) return failure('UNSUPPORTED_VERSION', Errors.UNSUPPORTED_VERSION);

    const uid = idOf(data.uid);
    if (!uid) return failure('INVALID_UID', Errors.INVALID_UID);
    await hidePhoneId(db, uid); // first: the phone's other sign-in at this moment may be half-way there
    const place = await settle(uid, data, caller, services);
    if (place === 'deleted') return failure('ACCOUNT_DELETED', Errors.ACCOUNT_DELETED);
    if (place === 'unknown') return failure('INVALID_UID', Errors.INVALID_UID);
    if (place === 'own') {
      const phoneSince = await readPhoneSince(db, uid);
      return success({ authToken: await services.customToken(uid), phoneSince });
    }
    const authToken = place === 'next' ? await services.customToken(uid) : await admitBrowser(uid, phoneId, services);
    if (authToken !== null) return success({ authToken });
    return failure(place === 'later' ? 'EARLIER_PHONE' : 'DEVICE_CHANGED', Errors.DEVICE_CHANGED);
  },
};
