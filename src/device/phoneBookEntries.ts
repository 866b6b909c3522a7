import type { PhoneBookEntry } from '../model/records/people';
import { phoneBook } from '../platform/records/phoneBook';
import type { PhoneBookContact } from '../platform/services';

export const listEntries = (contacts: readonly PhoneBookContact[]): PhoneBookEntry[] =>
  contacts.flatMap(({ givenName, middleName, familyName, phoneNumbers }) =>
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

/** Every number of the phone book, in its order. */
export const readPhoneBookEntries = async (): Promise<PhoneBookEntry[]> => listEntries(await phoneBook.getAll());
