/**
 * Moves an account to another phone. Its rings need a while to get there, and more on a slow line: until they are set the
 * phone before goes on as if nothing had happened, and pushes reach both.
 */
import { userInfoFieldPath } from '../../../src/model/paths.ts';
import type { DatabaseUpdate } from '../../../src/model/writes/databaseUpdate.ts';
import type { Services } from '../../services.ts';
import {
  describePhone,
  describePhoneId,
  nextPhonePath,
  readNextPhone,
  type NextPhone,
  type Phone,
} from './accounts.ts';
import { changeAllInTurn } from '../people/groups.ts';
import { readDeviceToken, sayFarewell } from '../messages/pushes.ts';
import { forgetBrowser } from './webCompanion.ts';

/** The account will come to this phone. `more`: what is to be written with that, or not at all. */
export async function announcePhone(
  uid: string,
  phone: Phone,
  services: Services,
  more: DatabaseUpdate = {},
): Promise<void> {
  const { db } = services;
  await changeAllInTurn(db, [uid], async () => {
    const [earlier, deviceToken] = [await readNextPhone(db, uid), await readDeviceToken(db, uid)];
    const leftToken = earlier ? earlier.leftToken : deviceToken;
    await db.ref().update({ ...more, [nextPhonePath(uid)]: { ...phone, leftToken: leftToken ?? null } });
    if (deviceToken !== leftToken) await sayFarewell(services, deviceToken); // to one that was announced and is not any more
  });
}

/**
 * From now on the account is on this phone only: the old one is signed out and gets no more pushes. The new phone id is
 * written only once the old line is cut. Until then the device decides.
 */
export async function moveAccount(uid: string, next: NextPhone, services: Services): Promise<void> {
  const { db, endSignIns } = services;
  const { leftToken } = next;
  const phone = describePhone(uid, next);
  const isTokenLeft = (await readDeviceToken(db, uid)) === leftToken; // the new phone may have given its own
  await db.ref().update({
    ...phone,
    ...describePhoneId(uid, null),
    ...forgetBrowser(uid),
    ...(isTokenLeft && { [userInfoFieldPath(uid, 'deviceInfo')]: null }),
  });
  await endSignIns(uid);
  await db.ref().update({ ...phone, [nextPhonePath(uid)]: null });
  await sayFarewell(services, leftToken);
}
