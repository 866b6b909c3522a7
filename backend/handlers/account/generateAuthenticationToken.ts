import type { Database } from 'firebase-admin/database';
import { Errors } from '../../../src/core/constants/account.ts';
import { isNumber } from '../../../src/core/guards.ts';
import { userPath } from '../../../src/model/paths.ts';
import type { Services } from '../../services.ts';
import { isRelease, isSupported } from '../../releases.ts';
import { accountPath, deletedAtPath, hidePhoneId, phoneSincePath, readNextPhone, readPhoneId } from './accounts.ts';
import { moveAccount } from './moveAccount.ts';
import { failure, idOf, success, type AnyCaller, type Operation, type Parameters } from '../operation.ts';
import { read } from '../read.ts';
import { readPhone } from './verifyCode.ts';
import { admitBrowser } from './webCompanion.ts';

/**
 * What the phone that asks is to the account, which moves there if that is due. "next": its rings are not set yet.
 * "later": it came after the one that is known here, but cannot prove it.
 */
async function findPlace(
  uid: string,
  data: Parameters,
  caller: AnyCaller,
  services: Services,
): Promise<'own' | 'next' | 'later' | 'none'> {
  const { db } = services;
  const { phoneId, phoneSince } = data;
  const next = await readNextPhone(db, uid);
  if (next && next.phoneId === phoneId) {
    if (phoneSince === null) return 'next';
    await moveAccount(uid, next, services); // also for older apps, which never speak of their rings
    return 'own';
  }
  const recordedPhone = await readPhoneId(db, uid);
  const isOwn =
    recordedPhone === null
      ? (await read(db, `${accountPath(uid)}/deviceUid`)) === caller.deviceUid
      : recordedPhone === phoneId;
  if (isOwn) return 'own';

  // A backend that has gone back to an older copy of its data knows an earlier phone. The sign-in of today's still holds.
  const isLater = isNumber(phoneSince) && phoneSince > Number(await read(db, phoneSincePath(uid)));
  if (!isLater) return 'none';
  if (caller.uid !== uid || !idOf(phoneId)) return 'later';
  await moveAccount(uid, readPhone(idOf(phoneId), data, caller), services);
  return 'own';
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
    if (uid && (await read(db, deletedAtPath(uid))) !== null) return failure('ACCOUNT_DELETED', Errors.ACCOUNT_DELETED);
    if (!uid || (await read(db, userPath(uid))) === null) return failure('INVALID_UID', Errors.INVALID_UID);

    await hidePhoneId(db, uid); // first: the phone's other sign-in at this moment may be half-way there
    const place = await findPlace(uid, data, caller, services);
    if (place === 'own') {
      const phoneSince = await readPhoneSince(db, uid);
      return success({ authToken: await services.customToken(uid), phoneSince });
    }
    const authToken = place === 'next' ? await services.customToken(uid) : await admitBrowser(uid, phoneId, services);
    if (authToken !== null) return success({ authToken });
    return failure(place === 'later' ? 'EARLIER_PHONE' : 'DEVICE_CHANGED', Errors.DEVICE_CHANGED);
  },
};
