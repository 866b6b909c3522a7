/** Signs up, or back in, whoever has shown that a phone number is theirs. */
import { cut } from '../../../src/core/texts/StringUtils.ts';
import { newUuid } from '../../../src/core/ciphers/uuid.ts';
import { userFieldPath, userInfoFieldPath, userPath } from '../../../src/model/paths.ts';
import { clock } from '../../clock.ts';
import type { Services } from '../../services.ts';
import { isBranch } from '../../database/tree.ts';
import { describePhone, hasProfile, isPhoneOf, numberOwnerPath, type Phone } from './accounts.ts';
import { tryCode } from './codes.ts';
import { createContactsOfInviters, tellInviters } from '../people/invitations.ts';
import { announcePhone } from './moveAccount.ts';
import { failure, idOf, success, type AnyCaller, type Operation, type Parameters, type Reply } from '../operation.ts';
import { findOwner, invalidNumber, readPhoneNumber, type PhoneNumber } from './phoneNumber.ts';
import { change, read } from '../read.ts';

/** The rules of the database take no longer one. */
const LONGEST_NAME = 1000;

/** Nothing, or why the number is not shown to be the caller's. */
export type Proof = (
  number: PhoneNumber,
  data: Parameters,
  caller: AnyCaller,
  services: Services,
) => Promise<Reply | null>;

const signUpWith = (prove: Proof): Operation => ({
  openToAll: true,
  async run(data, caller, services) {
    const number = readPhoneNumber(data);
    const phoneId = idOf(data.phoneId);
    if (!number) return invalidNumber();
    if (!phoneId) return failure('INVALID_PHONE_ID', 'requestNotValid');
    // All is done, only the answer was lost. Nobody but that phone knows the id.
    const owner = await findOwner(number, services.db);
    const isDone = owner !== null && (await isPhoneOf(services.db, owner, phoneId));
    const refusal = isDone ? null : await prove(number, data, caller, services);
    if (refusal) return refusal;

    const uid = await claimNumber(number, newUuid(), services);
    const phone = readPhone(phoneId, data, caller);
    const user = await read(services.db, userPath(uid));
    if (!isBranch(user)) return createAccount(uid, number, data.name, phone, services);
    if (!isDone) await announcePhone(uid, phone, services);
    const alarms = await read(services.db, userInfoFieldPath(uid, 'alarms'));
    return success({ uid, existingUser: hasProfile(user) || alarms !== null, alarms: alarms ?? {} });
  },
});

/** The phone that asks. */
export const readPhone = (phoneId: string, { os }: Parameters, { deviceUid }: AnyCaller): Phone => ({
  phoneId,
  deviceUid,
  os: os === 'ios' ? 'ios' : 'android',
});

/** The user to whom the number belongs, from now on `uid` if it was nobody's: two phones at once get the same answer. */
export async function claimNumber({ digits }: PhoneNumber, uid: string, { db }: Services): Promise<string> {
  const { snapshot } = await change(db, numberOwnerPath(digits), (owner) => owner ?? uid);
  return String(snapshot.val());
}

async function createAccount(
  uid: string,
  { countryCode, mobileNumber, cca2 }: PhoneNumber,
  name: unknown,
  phone: Phone,
  services: Services,
): Promise<Reply> {
  const { db } = services;
  const { update, inviters } = await createContactsOfInviters(db, { from: uid, to: uid });
  await db.ref().update({
    ...describePhone(uid, phone),
    ...update,
    [userFieldPath(uid, 'name')]: typeof name === 'string' ? cut(name, LONGEST_NAME) : '',
    [userFieldPath(uid, 'countryCode')]: countryCode,
    [userFieldPath(uid, 'mobileNumber')]: mobileNumber,
    [userFieldPath(uid, 'cca2')]: cca2,
    [userFieldPath(uid, 'shownWelcomeAlarms')]: false,
    [userInfoFieldPath(uid, 'joinDate')]: clock.now(),
  });
  await tellInviters(services, inviters);
  return success({ uid, existingUser: false });
}

export const proveByCode: Proof = async ({ digits }, { code }, { deviceUid }, { db }) => {
  const outcome = await tryCode(db, digits, deviceUid, code);
  if (outcome === 'right') return null;
  return outcome === 'wrong' ? failure('WRONG_CODE', 'codeWrong') : failure('CODE_GONE', 'codeGone');
};

/** For a number that the phone itself offered. That it did is only a claim: the device must be known to have it. */
export const proveByDevice: Proof = async ({ digits }, _data, { deviceUid }, { numberOf }) => {
  const isProven = (await numberOf(deviceUid))?.replace(/\D/g, '') === digits;
  return isProven ? null : failure('NUMBER_NOT_PROVEN', 'numberNotProven');
};

export const verifyCode = signUpWith(proveByCode);
export const registerPreVerifiedUser = signUpWith(proveByDevice);
