import parsePhoneNumber from 'libphonenumber-js/min';
import type { Database } from 'firebase-admin/database';
import { userPath } from '../../../src/model/paths.ts';
import { numberOwnerPath } from './accounts.ts';
import { failure, type Parameters } from '../operation.ts';
import { read } from '../read.ts';

export interface PhoneNumber {
  /** In international form without "+": the same for one number however it was typed. */
  digits: string;
  countryCode: string;
  mobileNumber: string;
  cca2: string;
}

const hasOnlyDigits = (value: unknown): value is string => typeof value === 'string' && /^\d+$/.test(value);

/** The number that came with a request; null when nobody can have it. */
export function readPhoneNumber({ countryCode, mobileNumber, cca2 }: Parameters): PhoneNumber | null {
  if (!hasOnlyDigits(countryCode) || !hasOnlyDigits(mobileNumber)) return null;
  const parsed = parsePhoneNumber(`+${countryCode}${mobileNumber}`);
  if (!parsed?.isPossible()) return null;
  const digits = parsed.number.slice(1);
  return {
    digits,
    countryCode,
    // Without the zero that many people dial in front of it at home.
    mobileNumber: digits.startsWith(countryCode) ? digits.slice(countryCode.length) : mobileNumber,
    cca2: typeof cca2 === 'string' && /^[A-Z]{2}$/.test(cca2) ? cca2 : '',
  };
}

export const invalidNumber = () => failure('INVALID_NUMBER', 'numberNotValid');

/** As people read it: "+1 201 555 0101". */
export function formatNumber(digits: string): string {
  return parsePhoneNumber(`+${digits}`)?.formatInternational() ?? `+${digits}`;
}

/** All that lead to the user's account. */
export async function readNumbersOf(db: Database, uid: string): Promise<string[]> {
  const owned = await db.ref('numberOwners').orderByValue().equalTo(uid).get();
  return Object.keys(owned.val() ?? {});
}

/** The user who has proven the number. One that was only invited belongs to nobody yet. */
export async function findOwner({ digits }: PhoneNumber, db: Database): Promise<string | null> {
  const owner = await read(db, numberOwnerPath(digits));
  return typeof owner === 'string' && (await read(db, userPath(owner))) !== null ? owner : null;
}
