import { Errors } from '../../src/core/constants/account.ts';
import { userPath } from '../../src/model/paths.ts';
import type { Services } from '../services.ts';
import { isRelease, isSupported } from '../releases.ts';
import { accountPath, deletedAtPath, hidePhoneId, leftPhonePath, readPhoneId } from './accounts.ts';
import { failure, idOf, success, type Operation } from './operation.ts';
import { sayFarewell } from './pushes.ts';
import { read } from './read.ts';
import { admitBrowser } from './webCompanion.ts';

/** The phone before this one rings no more once its user stands on this one, however long that took. */
async function silenceLeftPhone(uid: string, services: Services): Promise<void> {
  const place = services.db.ref(leftPhonePath(uid));
  const deviceToken: unknown = (await place.get()).val();
  if (deviceToken === null) return;
  await place.remove();
  await sayFarewell(services, deviceToken);
}

/**
 * Signs a user in on the one phone that is theirs. Every contact knows a user's id, so it proves nothing: the phone id
 * made at registration does, and before a registration the device on which the account was made. A browser beside the
 * phone sends a key of its own in place of the phone id.
 */
export const generateAuthenticationToken: Operation = {
  openToAll: true,
  async run({ uid: asked, phoneId, appSecret, version }, { deviceUid }, services) {
    const { db } = services;
    const isKnownBuild = appSecret === undefined ? typeof version === 'string' : appSecret === services.appSecret;
    if (!isKnownBuild) return failure('UNKNOWN_BUILD', 'unknownRelease');
    if (isRelease(version) && !isSupported(version)) return failure('UNSUPPORTED_VERSION', Errors.UNSUPPORTED_VERSION);

    const uid = idOf(asked);
    if (uid && (await read(db, deletedAtPath(uid))) !== null) return failure('ACCOUNT_DELETED', Errors.ACCOUNT_DELETED);
    if (!uid || (await read(db, userPath(uid))) === null) return failure('INVALID_UID', Errors.INVALID_UID);

    await hidePhoneId(db, uid); // first: the phone's other sign-in at this moment may be half-way there
    const recordedPhone = await readPhoneId(db, uid);
    const isSamePhone =
      recordedPhone === null
        ? (await read(db, `${accountPath(uid)}/deviceUid`)) === deviceUid
        : recordedPhone === phoneId;
    if (isSamePhone) await silenceLeftPhone(uid, services);
    const authToken = isSamePhone ? await services.customToken(uid) : await admitBrowser(uid, phoneId, services);
    if (authToken !== null) return success({ authToken });
    const isNextThere = (await read(db, leftPhonePath(uid))) === null;
    return failure(isNextThere ? 'DEVICE_CHANGED' : 'DEVICE_CHANGING', Errors.DEVICE_CHANGED);
  },
};
