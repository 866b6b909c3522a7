import fs from 'node:fs';
import { expect, test, vi } from 'vitest';

const phone = vi.hoisted(() => ({ OS: 'ios', fields: '', contact: {} }));
vi.mock('react-native', () => ({ Platform: phone }));
vi.mock('expo-contacts', async () => ({
  ...(await import('../../../node_modules/expo-contacts/build/types/Contact.props.js')),
  Contact: {
    async getAllDetails(fields: string[]) {
      const unknown = fields.find((field) => !phone.fields.includes(`"${field}"`));
      if (unknown) throw new Error(`Couldn't convert '${unknown}' to ContactField`);
      return [phone.contact];
    },
  },
}));

const NATIVE = 'node_modules/expo-contacts';
const ben = { givenName: 'Ben', phones: [{ label: 'mobile', number: '1' }] };

test.each([
  ['ios', 'ios/next/records/fields/ContactField.swift', { birthday: { day: 1, month: 2 } }],
  [
    'android',
    'android/src/main/java/expo/modules/contacts/next/records/fields/ContactField.kt',
    { dates: [{ label: 'birthday' }] },
  ],
])('the phone book of %s is asked only for fields that it knows', async (OS, source, birthday) => {
  Object.assign(phone, {
    OS,
    fields: fs.readFileSync(`${NATIVE}/${source}`, 'utf8'),
    contact: { ...ben, ...birthday },
  });
  vi.resetModules();
  const { phoneBook } = await import('./phoneBook');
  const phoneNumbers = [{ label: 'mobile', number: '1' }];
  expect(await phoneBook.getAll()).toEqual([
    { givenName: 'Ben', middleName: '', familyName: '', phoneNumbers, hasBirthday: true },
  ]);
});
