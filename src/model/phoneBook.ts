import parsePhoneNumber, { isSupportedCountry } from 'libphonenumber-js/min';
import { isText, orElse, readForm } from '../core/guards.ts';
import { limits } from '../core/limits.ts';
import type { PhoneBookEntry } from './records/people.ts';

/** Where somebody lives who writes numbers without a country. */
export type HomeCountry = { cca2?: string | undefined; countryCode: string };

/** Digits in international form: the same for one number however it was written. Null when nobody can have it. */
export function readWrittenNumber(text: string, { cca2 = '', countryCode }: HomeCountry): string | null {
  // Only the country knows with what its people dial abroad.
  const home = isSupportedCountry(cca2) ? { defaultCountry: cca2 } : { defaultCallingCode: countryCode };
  const number = parsePhoneNumber(text, home);
  return number?.isPossible() ? number.number.slice(1) : null;
}

const name = orElse(isText, '');
const readEntry = readForm<PhoneBookEntry>({
  givenName: name,
  middleName: name,
  familyName: name,
  phoneNumber: isText,
  phoneNumberLabel: name,
});

/** What came as a list of entries. Null when it is none. */
export function readPhoneBook(value: unknown): PhoneBookEntry[] | null {
  return Array.isArray(value) ? value.flatMap((entry) => readEntry(entry) ?? []) : null;
}

const endOf = ({ phoneNumber }: PhoneBookEntry): string => phoneNumber.replace(/\D/g, '').slice(-4);

/** Of the deleted entries those whose number stands in no other entry: somebody may be in the phone book twice. */
export function findGoneNumbers(
  deleted: readonly PhoneBookEntry[],
  entries: readonly PhoneBookEntry[],
  home: HomeCountry,
): PhoneBookEntry[] {
  const numberOf = ({ phoneNumber }: PhoneBookEntry) => readWrittenNumber(phoneNumber, home) ?? phoneNumber;
  const ends = new Set(deleted.map(endOf)); // reading a whole phone book would take a phone a second
  const present = new Set(entries.filter((entry) => ends.has(endOf(entry))).map(numberOf));
  return deleted.filter((entry) => !present.has(numberOf(entry)));
}

type Sync = {
  /** Numbers in the phone book. */
  count: number;
  /** Whether it is known what was sent so far. That is not kept of a large phone book. */
  hasSnapshot: boolean;
  /** When all of it was sent last; 0 for never. */
  fullAt: number;
  now: number;
};

/** How much of the phone book is to be sent. "renewal": all of it, as the last time was long ago. */
export function chooseSync({ count, hasSnapshot, fullAt, now }: Sync): 'full' | 'renewal' | 'delta' {
  if (!hasSnapshot || fullAt === 0 || count > limits.maxNumberOfContactsToAllowAutoSync) {
    return 'full';
  }
  return Math.abs(now - fullAt) < limits.maxIntervalBetweenTwoFullContactsSync ? 'delta' : 'renewal';
}
