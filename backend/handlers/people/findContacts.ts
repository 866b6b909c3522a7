/** Finds out who of the caller's phone book uses the app. */
import type { Database } from 'firebase-admin/database';
import { ContactSources } from '../../../src/core/constants/people.ts';
import { isNumber, isRecord } from '../../../src/core/guards.ts';
import { createContactName } from '../../../src/core/Utils.ts';
import {
  contactPath,
  invitedContactPath,
  userInfoFieldPath,
  userInfoPath,
  userPath,
} from '../../../src/model/paths.ts';
import { readPhoneBook, readWrittenNumber, type HomeCountry } from '../../../src/model/phoneBook.ts';
import type { PhoneBookEntry } from '../../../src/model/records/people.ts';
import { clock } from '../../clock.ts';
import { contactOwnersPath, numberOwnerPath } from '../account/accounts.ts';
import { textOf } from './addGroup.ts';
import { addForDay } from '../dailyLimit.ts';
import { failure, malformed, success, type Operation } from '../operation.ts';
import { change, inTurns, read } from '../read.ts';

/** Leaves room for a large phone book that is sent anew a few times, and none for trying out the numbers of a country. */
const NUMBERS_OF_A_SENDER_A_DAY = 50_000;

type Sent = { added: PhoneBookEntry[]; deleted: PhoneBookEntry[]; isAll: boolean; total: unknown };

function parse(text: unknown): unknown {
  try {
    return JSON.parse(String(text));
  } catch {
    return null;
  }
}

function readSent(type: unknown, contactsData: unknown): Sent | null {
  const data = parse(contactsData);
  if (type !== 'delta') {
    const added = readPhoneBook(data);
    return added && { added, deleted: [], isAll: true, total: added.length };
  }
  if (!isRecord(data)) return null;
  const [added, deleted] = [data.newContacts ?? [], data.deletedContacts ?? []].map(readPhoneBook);
  return added && deleted ? { added, deleted, isAll: false, total: data.totalNumberOfContacts } : null;
}

async function readHome(db: Database, uid: string): Promise<HomeCountry> {
  const user = await read(db, userPath(uid));
  const { cca2, countryCode } = isRecord(user) ? user : {};
  return { cca2: textOf(cca2), countryCode: textOf(countryCode) };
}

type Person = { id: string; name: string; mobileNumber: string };

/** Those whose number has been proven or invited, by their ids. Of two entries with the same number the first counts. */
async function findPeople(entries: PhoneBookEntry[], home: HomeCountry, db: Database): Promise<Map<string, Person>> {
  const people = new Map<string, Person>();
  await inTurns(entries, async (entry) => {
    const digits = readWrittenNumber(entry.phoneNumber, home);
    const id = digits && (await read(db, numberOwnerPath(digits)));
    if (typeof id !== 'string' || people.has(id)) return;
    const mobileNumber = textOf(entry.phoneNumber);
    people.set(id, { id, name: textOf(createContactName(entry)) || mobileNumber, mobileNumber });
  });
  return people;
}

type List = 'contacts' | 'invitedContacts' | 'blockedContacts';

async function readList(db: Database, uid: string, name: List): Promise<Record<string, unknown>> {
  const list = await read(db, userInfoFieldPath(uid, name));
  return isRecord(list) ? list : {};
}

const isSame = (one: object, other: object): boolean => JSON.stringify(one) === JSON.stringify(other);

const isFromPhoneBook = (contact: unknown): boolean =>
  isRecord(contact) && contact.source === ContactSources.PHONE_ADDRESS_BOOK;

/**
 * Whoever was added by hand keeps the name given there. The number is written as in the phone book in any case, or the app
 * would take the entry there for somebody else's.
 */
function describe(person: Person, before: unknown): Record<string, unknown> {
  if (!isRecord(before)) return { ...person, source: ContactSources.PHONE_ADDRESS_BOOK };
  return { ...before, ...(isFromPhoneBook(before) ? person : { mobileNumber: person.mobileNumber }) };
}

async function keepPeople(db: Database, uid: string, people: ReadonlyMap<string, Person>): Promise<void> {
  const [contacts, invited] = [await readList(db, uid, 'contacts'), await readList(db, uid, 'invitedContacts')];
  await inTurns([...people.values()], async (person) => {
    const { id } = person;
    const known = contacts[id] ?? invited[id];
    if (id === uid || (isRecord(known) && isSame(describe(person, known), known))) return;
    if (known === undefined && (await read(db, userPath(id))) === null) return; // invited by others
    const isInvited = contacts[id] === undefined && invited[id] !== undefined;
    const place = isInvited ? invitedContactPath(uid, id) : contactPath(uid, id);
    if (!isInvited) await db.ref(`${contactOwnersPath(id)}/${uid}`).set(true);
    // Who has signed up or was taken off the list meanwhile must not come back.
    await change(db, place, (before) => (before === null && known !== undefined ? null : describe(person, before)));
  });
}

/** Those who are blocked stay, or nobody could unblock them any more. */
async function removePeople(db: Database, uid: string, isGone: (id: string) => boolean): Promise<void> {
  const [contacts, blocked] = [await readList(db, uid, 'contacts'), await readList(db, uid, 'blockedContacts')];
  const gone = Object.keys(contacts).filter((id) => isFromPhoneBook(contacts[id]) && !blocked[id] && isGone(id));
  await inTurns(gone, (id) => change(db, contactPath(uid, id), (before) => (isFromPhoneBook(before) ? null : before)));
}

export const findContacts: Operation = {
  async run({ type, contactsData }, { uid }, { db }) {
    // Without them the phone book may not be read, which says nothing about who is in it.
    const isSent = contactsData !== undefined && contactsData !== null;
    const sent = isSent ? readSent(type, contactsData) : null;
    if (isSent && !sent) return malformed();
    if (sent) {
      const { added, deleted, isAll } = sent;
      const amount = added.length + deleted.length;
      if (!(await addForDay(db, `numbersLookedUpBy/${uid}`, amount, NUMBERS_OF_A_SENDER_A_DAY))) {
        return failure('TOO_MANY_CONTACTS', 'enoughForToday');
      }
      const home = await readHome(db, uid);
      const people = await findPeople(added, home, db);
      const formerPeople = await findPeople(deleted, home, db);
      await keepPeople(db, uid, people);
      await removePeople(db, uid, (id) => !people.has(id) && (isAll || formerPeople.has(id)));
    }
    await db.ref(userInfoPath(uid)).update({
      ...(isNumber(sent?.total) && { totalNumberOfContacts: sent.total }),
      contactsLastUpdatedAt: clock.now(), // the app waits for it, also when nobody was found
    });
    return success();
  },
};
