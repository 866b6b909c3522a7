import type { PhoneBookContact, PhoneBookService } from '../../src/platform/services.ts';
import { ask } from '../screens/dialogs.ts';
import type { Memory } from '../memory.ts';

/** `known`: numbers of the other phones, by their names. `names`: what their owners are called here, by those numbers. */
export function makePhoneBook(
  memory: Memory,
  known: Record<string, string>,
  names: Record<string, string>,
): PhoneBookService & { set(contacts: PhoneBookContact[]): void } {
  const friends = Object.entries(known).map(([name, number]) =>
    newContact({ givenName: names[number] ?? name, number, label: 'mobile' }),
  );
  let contacts = memory.read<PhoneBookContact[]>('phoneBook', friends);
  const set = (changed: PhoneBookContact[]): void => {
    contacts = changed;
    memory.write('phoneBook', contacts);
  };
  return {
    set,
    getAll: async () => contacts,
    async openNewContactForm(contact) {
      const text = [contact.displayName, contact.number].join('\n');
      const answer = await ask({ title: 'New contact', text, buttons: ['Cancel', 'Save'] });
      if (answer === 'Save') set([...contacts, newContact(contact)]);
    },
  };
}

const newContact = (contact: {
  givenName: string;
  familyName?: string;
  number: string;
  label: string;
}): PhoneBookContact => ({
  givenName: contact.givenName,
  familyName: contact.familyName ?? '',
  middleName: '',
  phoneNumbers: [{ label: contact.label, number: contact.number }],
  hasBirthday: false,
});
