import type { PhoneBookEntry } from '../model/records/people';
import { phoneBook } from '../platform/phoneBook';

/** Every number of the phone book, in its order. */
export async function readPhoneBookEntries(): Promise<PhoneBookEntry[]> {
  const contacts = await phoneBook.getAll();
  return contacts.flatMap(({ givenName, middleName, familyName, phoneNumbers }) =>
    phoneNumbers
      .filter(({ number }) => number !== '')
      .map(({ number, label }) => ({
        givenName,
        middleName,
        familyName,
        phoneNumber: number,
        phoneNumberLabel: label,
      })),
  );
}
