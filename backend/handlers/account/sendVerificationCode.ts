/** Sends the codes that prove a phone number. */
import { COUNTRY_CODES_VERIFIED_BY_CALL, USER_VERIFICATION_PURPOSES } from '../../../src/core/constants/account.ts';
import { getText } from '../../../src/core/I18n.ts';
import { userPath } from '../../../src/model/paths.ts';
import type { Services } from '../../services.ts';
import { isBranch } from '../../database/tree.ts';
import { accountPath, hasProfile, readNextPhone, readPhoneId } from './accounts.ts';
import { askForCode, forgetCode } from './codes.ts';
import { failure, success, type AnyCaller, type Operation, type Reply } from '../operation.ts';
import { findOwner, invalidNumber, readPhoneNumber, type PhoneNumber } from './phoneNumber.ts';
import { read, readLocale } from '../read.ts';

/** Calling codes of satellite networks, where a call costs more than anybody would pay for a code. */
const COUNTRY_CODES_WITHOUT_CALLS = ['870', '881', '882', '883'];

async function sendCode(
  by: 'sms' | 'call',
  number: PhoneNumber,
  caller: AnyCaller,
  services: Services,
): Promise<Reply> {
  const { db } = services;
  const code = await askForCode(db, number.digits, caller);
  if (code === 'underway') return failure('CODE_UNDERWAY', 'codeUnderway');
  if (code === 'too many') return failure('TOO_MANY_CODES', 'tooManyCodes');
  const receiver = (await findOwner(number, db)) ?? caller.uid;
  const locale = receiver ? await readLocale(db, receiver) : caller.locale;
  const text = (key: string, values: Record<string, string>): string => getText(locale, key, values);

  const isSent =
    by === 'sms'
      ? await services.sms(`+${number.digits}`, text('verificationTextMessage', { code: code.digits }))
      : await services.call(`+${number.digits}`, text('verificationCall', { spokenCode: [...code.digits].join(', ') }));
  if (isSent) return success({ requestId: code.requestId });
  await forgetCode(db, number.digits, caller.deviceUid);
  return failure('CODE_NOT_SENT', 'numberNotReached');
}

/** The account of a number that this very device has proven before. */
async function findVerified(number: PhoneNumber, deviceUid: string, { db }: Services): Promise<Reply | null> {
  const uid = await findOwner(number, db);
  if (uid === null) return null;
  const next = await readNextPhone(db, uid);
  const isNext = next?.deviceUid === deviceUid;
  if (!isNext && (await read(db, `${accountPath(uid)}/deviceUid`)) !== deviceUid) return null;
  const user = await read(db, userPath(uid));
  if (!isBranch(user) || !hasProfile(user)) return null;
  const phoneId = isNext ? next.phoneId : await readPhoneId(db, uid);
  return typeof phoneId === 'string' ? success({ preVerified: true, uid, phoneId }) : null;
}

export const sendVerificationCode: Operation = {
  openToAll: true,
  async run(data, caller, services) {
    const number = readPhoneNumber(data);
    if (!number) return invalidNumber();
    // Who asks for a code again, or has an account that is to get the number, waits for nothing but a code.
    const isSigningUp = caller.uid === null && data.purpose === USER_VERIFICATION_PURPOSES.USER_REGISTRATION;
    const verified = isSigningUp ? await findVerified(number, caller.deviceUid, services) : null;
    if (verified) return verified;
    const by = COUNTRY_CODES_VERIFIED_BY_CALL.includes(number.countryCode) ? 'call' : 'sms';
    return sendCode(by, number, caller, services);
  },
};

export const sendCodeOnCall: Operation = {
  openToAll: true,
  async run(data, caller, services) {
    const number = readPhoneNumber(data);
    return number ? sendCode('call', number, caller, services) : invalidNumber();
  },
};

export const getBlacklistedCountryCodesForCodeOnCall: Operation = {
  openToAll: true,
  async run() {
    const blacklistedCountryCodesForCodeOnCall = JSON.stringify(COUNTRY_CODES_WITHOUT_CALLS);
    return success(undefined, { blacklistedCountryCodesForCodeOnCall });
  },
};
