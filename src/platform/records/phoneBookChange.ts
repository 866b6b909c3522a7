import type { PhoneBookChange, PhoneBookEntry } from '../modules.ts';

const keyOf = (entry: PhoneBookEntry): string =>
  JSON.stringify([entry.givenName, entry.familyName, entry.middleName, entry.phoneNumber, entry.phoneNumberLabel]);

const without = (entries: PhoneBookEntry[], others: PhoneBookEntry[]): PhoneBookEntry[] => {
  const known = new Set(others.map(keyOf));
  return entries.filter((entry) => !known.has(keyOf(entry)));
};

/** For phones whose native layer does not compare. */
export const findPhoneBookChange = (before: PhoneBookEntry[], now: PhoneBookEntry[]): PhoneBookChange => ({
  newContacts: without(now, before),
  deletedContacts: without(before, now),
});
