import { Contact, ContactField } from 'expo-contacts';
import { Platform } from 'react-native';
import type { PhoneBookService } from '../services';

const FIELDS = [
  ContactField.GIVEN_NAME,
  ContactField.MIDDLE_NAME,
  ContactField.FAMILY_NAME,
  ContactField.PHONES,
  // Android has birthdays among the dates, and gives nothing at all to whoever asks for a field that it does not know.
  Platform.OS === 'ios' ? ContactField.BIRTHDAY : ContactField.DATES,
] as const;

export const phoneBook: PhoneBookService = {
  async getAll() {
    const contacts = await Contact.getAllDetails(FIELDS);
    return contacts.map((contact) => ({
      givenName: contact.givenName ?? '',
      middleName: contact.middleName ?? '',
      familyName: contact.familyName ?? '',
      phoneNumbers: contact.phones.map((phone) => ({ label: phone.label ?? '', number: phone.number ?? '' })),
      hasBirthday: Boolean(contact.birthday ?? contact.dates?.some(({ label }) => label === 'birthday')),
    }));
  },
  async openNewContactForm({ givenName, familyName, number, label }) {
    await Contact.presentCreateForm({ givenName, familyName, phones: [{ label, number }] });
  },
};
