/** Moves an account to another phone number. */
import type { Database } from 'firebase-admin/database';
import { Errors } from '../../../src/core/constants/account.ts';
import { newUuid } from '../../../src/core/ciphers/uuid.ts';
import {
  blockedContactPath,
  connectionPath,
  connectionsPath,
  contactPath,
  userAlertPath,
  userFieldPath,
  userPath,
} from '../../../src/model/paths.ts';
import type { ServerAlert } from '../../../src/model/records/systemAlert.ts';
import type { DatabaseUpdate } from '../../../src/model/writes/databaseUpdate.ts';
import type { Services } from '../../services.ts';
import { isBranch } from '../../database/tree.ts';
import { contactOwnersPath, numberOwnerPath } from './accounts.ts';
import { attachNumber } from './addNumber.ts';
import { changeAllInTurn } from '../people/groups.ts';
import { failure, success, type Caller, type Operation, type Parameters, type Reply } from '../operation.ts';
import { invalidNumber, readNumbersOf, readPhoneNumber, type PhoneNumber } from './phoneNumber.ts';
import { inTurns, read, readKeys } from '../read.ts';
import { describeToOthers } from '../people/updateConnections.ts';
import { claimNumber, proveByCode } from './verifyCode.ts';

/** A notice for everybody who has the user as contact or connection, unless one of the two has blocked the other. */
async function createNotices(db: Database, uid: string): Promise<DatabaseUpdate> {
  const isThere = async (path: string): Promise<boolean> => (await read(db, path)) !== null;
  const memberName = String((await read(db, userFieldPath(uid, 'name'))) ?? '');
  const alert: ServerAlert = { type: 'memberChangedPhoneNumber', data: { memberName } };
  const known = [connectionsPath(uid), contactOwnersPath(uid)].map((list) => readKeys(db, list));
  const people = [...new Set((await Promise.all(known)).flat())];
  const notices = await inTurns(people, async (person): Promise<DatabaseUpdate> => {
    const isKept = (await isThere(contactPath(person, uid))) || (await isThere(connectionPath(person, uid)));
    const isBlocked =
      (await isThere(blockedContactPath(uid, person))) || (await isThere(blockedContactPath(person, uid)));
    return isKept && !isBlocked ? { [userAlertPath(person, newUuid())]: JSON.stringify(alert) } : {};
  });
  return Object.assign({}, ...notices);
}

/** Nothing, or why the account keeps its number. */
async function moveTo(
  number: PhoneNumber,
  data: Parameters,
  caller: Caller,
  services: Services,
): Promise<Reply | null> {
  const { db } = services;
  const { uid } = caller;
  const user = await read(db, userPath(uid));
  if (!isBranch(user)) return failure('INVALID_UID', Errors.INVALID_UID); // deleted a moment ago
  // The number is the user's already where only the answer was lost. The code is used up by then.
  if (readPhoneNumber(user)?.digits === number.digits) return null;
  const refusal = await proveByCode(number, data, caller, services);
  if (refusal) return refusal;
  const nobody = newUuid(); // if all breaks off here, the number must not lead to this account
  const claimed = await claimNumber(number, nobody, services);
  if (claimed !== uid && (await read(db, userPath(claimed))) !== null) return failure('NOT_ALLOWED', 'numberTaken');
  const before = (await readNumbersOf(db, uid)).map((digits) => [numberOwnerPath(digits), null]);
  const more = { ...Object.fromEntries(before), ...(await createNotices(db, uid)) };
  await attachNumber(uid, claimed === nobody ? uid : claimed, number, more, services);
  return null;
}

/** The phone keeps the id with which it signs in: the one in the request is kept by nobody. */
export const verifyCodeForUpdatingPhoneNumber: Operation = {
  async run(data, caller, services) {
    const { db } = services;
    const { uid } = caller;
    const number = readPhoneNumber(data);
    if (!number) return invalidNumber();
    // Two may want the same number, and the account may be deleted meanwhile.
    return await changeAllInTurn(db, [uid, number.digits], async () => {
      const refusal = await moveTo(number, data, caller, services);
      if (refusal) return refusal;
      await describeToOthers(db, uid);
      return success();
    });
  },
};
