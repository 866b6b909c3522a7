import type { Connection, Contact } from '../../model/records/people.ts';
import { formatMobileNumber } from '../formatMobileNumber.ts';
import type { RootState } from '../rootReducer.ts';
import { createSelector } from './createSelector.ts';
import { userIdSelector } from './alarms/moment.ts';
import { rememberForEach } from './rememberForEach.ts';

export const storedContactsSelector = (state: RootState) => state.contacts.contacts;
const connectionsSelector = (state: RootState) => state.connections.connections;

/** Everybody who can be called by a name of the user's own or by the name they gave themselves. */
export type People = {
  user: Omit<Person, 'id'> & { id: string | undefined };
  contacts: Map<string, Contact>;
  connections: Map<string, Connection>;
};

type Person = { id: string; name: string; mobileNumber: string };

/** `known`: the user or one of the user's contacts. Screens show the names of others with a "~". */
export type Named<Entry> = Entry & { known: boolean };

const mapById = <Item extends { id: string }>(items: Item[]) => new Map(items.map((item) => [item.id, item]));

const formatNumber = rememberForEach(({ countryCode, mobileNumber }: Connection) =>
  formatMobileNumber(countryCode, mobileNumber),
);

/** The number stands as in the user's phone book, unless its owner has another one by now. */
const renumber = rememberForEach((contact: Contact, connection: Connection | undefined): Contact => {
  const digits = contact.mobileNumber.replace(/\D/g, '');
  return !connection || digits.endsWith(connection.mobileNumber)
    ? contact
    : { ...contact, mobileNumber: formatNumber(connection) };
});

export const contactsSelector = createSelector(
  [storedContactsSelector, connectionsSelector],
  (contacts, connections) => {
    const told = mapById(connections);
    return contacts.map((contact) => renumber(contact, told.get(contact.id)));
  },
);

export const peopleSelector = createSelector(
  [
    userIdSelector,
    (state) => state.userInfo.name,
    (state) => state.userInfo.mobileNumber ?? '',
    contactsSelector,
    connectionsSelector,
  ],
  (id, name, mobileNumber, contacts, connections): People => ({
    user: { id, name, mobileNumber },
    contacts: mapById(contacts),
    connections: mapById(connections),
  }),
);

const rename = rememberForEach(
  <Entry extends Person>(entry: Entry, name: string, mobileNumber: string, known: boolean): Named<Entry> => ({
    ...entry,
    name,
    mobileNumber,
    known,
  }),
);

/**
 * The one rule for what a person is called: me, a contact, a connection, else the name stored with the entry. Connections
 * whom the user knows without their number keep the one stored there.
 */
export function resolveContactName<Entry extends Person>(entry: Entry, people: People): Named<Entry> {
  const known = entry.id === people.user.id ? people.user : people.contacts.get(entry.id);
  if (known) {
    return rename(entry, known.name, known.mobileNumber, true);
  }
  const connection = people.connections.get(entry.id);
  if (connection) {
    return rename(entry, connection.name, formatNumber(connection) || entry.mobileNumber, false);
  }
  return rename(entry, entry.name, entry.mobileNumber, false);
}

/** Nobody has told the user's phone what this person is called. */
export function isStranger(id: string, { user, contacts, connections }: People): boolean {
  return id !== user.id && !contacts.has(id) && !connections.has(id);
}
