/** Named scenarios: people who have accounts, know each other and own the phones of their names. */
import * as fs from 'node:fs';
import * as path from 'node:path';
import { ContactSources } from '../../src/core/constants/people.ts';
import { GlobalConfig } from '../../src/core/GlobalConfig.ts';
import { hashPhoneId } from '../../src/core/ciphers/phoneIdHash.ts';
import { copyGroupFor, type GroupPerson } from '../../src/model/groups/groupCopy.ts';
import { Advice } from '../advice.ts';
import type { PhoneDescription } from './phones.ts';

type Person = {
  name: string;
  mobileNumber: string;
  countryCode: string;
  cca2: string;
  knows: string[];
  /** Whom of them the phone book holds. The others were added by hand. */
  phoneBook: string[];
};
type Group = { name: string; members: string[] };
type Scenario = { people: Record<string, Person>; groups?: Record<string, Group> };

const folder = path.join(import.meta.dirname, '../../scenarios');

const numberOf = (person: Person): string => `+${person.countryCode}${person.mobileNumber}`;
const uidOf = (name: string): string => `user-${name}`;
const deviceIdOf = (name: string): string => `device-${name}`;
const phoneIdOf = (name: string): string => `phone-${name}`;
const pushTokenOf = (name: string): string => `push-${name}`;

export function readScenario(name: string): Scenario {
  const file = path.join(folder, `${name}.json`);
  if (!fs.existsSync(file)) {
    const known = fs.readdirSync(folder).map((found) => path.basename(found, '.json'));
    throw new Advice(`There is no scenario "${name}". There are: ${known.join(', ')}.`);
  }
  return JSON.parse(fs.readFileSync(file, 'utf8'));
}

/** What the phone of each person holds when it is first opened. */
export const phonesOf = ({ people }: Scenario): Record<string, PhoneDescription> =>
  Object.fromEntries(
    Object.entries(people).map(([name, person]) => [
      name,
      {
        number: numberOf(person),
        deviceId: deviceIdOf(name),
        pushToken: pushTokenOf(name),
        phoneBook: Object.fromEntries(
          person.phoneBook.flatMap((friend) => {
            const known = people[friend];
            return known ? [[numberOf(known), known.name]] : [];
          }),
        ),
        storage: {
          uid: uidOf(name),
          username: person.name,
          phoneId: phoneIdOf(name),
          askedContactsPermission: 'true',
          seenCriticalAlertsMessage: 'true',
          groupsMovedToContactsScreenAlertShown: 'true',
          reducerVersion: GlobalConfig.reducerVersion, // or the first start would take the app for one of an older layout
        },
      },
    ]),
  );

/** The copy of a group that one of its members has. The first member made it. */
function copyGroup(owner: string, id: string, { name, members }: Group, people: Scenario['people'], now: number) {
  const describe = (key: string, index: number): GroupPerson[] => {
    const person = people[key];
    if (!person) return [];
    const member = { id: uidOf(key), name: person.name, mobileNumber: numberOf(person) };
    return [index === 0 ? { ...member, role: 'admin' } : member];
  };
  const group = { id, name, creator: uidOf(members[0] ?? ''), lastUpdatedAt: now };
  return copyGroupFor(uidOf(owner), group, members.flatMap(describe));
}

/** The database as it is when everybody has signed up and found the others. */
export function databaseOf({ people, groups = {} }: Scenario, now: number): Record<string, unknown> {
  const forEach = (describe: (person: Person, name: string) => unknown): Record<string, unknown> =>
    Object.fromEntries(Object.entries(people).map(([name, person]) => [uidOf(name), describe(person, name)]));
  const forEachKnown = ({ knows }: Person, describe: (person: Person, uid: string, key: string) => unknown): unknown =>
    Object.fromEntries(
      knows.flatMap((name) => {
        const person = people[name];
        return person ? [[uidOf(name), describe(person, uidOf(name), name)]] : [];
      }),
    );

  return {
    users: forEach(({ name, mobileNumber, countryCode, cca2 }, key) => ({
      name,
      mobileNumber,
      countryCode,
      cca2,
      phoneId: hashPhoneId(phoneIdOf(key)),
    })),
    userInfos: forEach((person, key) => ({
      joinDate: now,
      deviceInfo: { deviceToken: pushTokenOf(key), os: 'android' },
      groups: Object.fromEntries(
        Object.entries(groups)
          .filter(([, { members }]) => members.includes(key))
          .map(([id, group]) => [id, copyGroup(key, id, group, people, now)]),
      ),
      contactsLastUpdatedAt: now,
      totalNumberOfContacts: person.knows.length,
      contacts: forEachKnown(person, (known, id, key) => ({
        id,
        name: known.name,
        mobileNumber: numberOf(known),
        source: person.phoneBook.includes(key) ? ContactSources.PHONE_ADDRESS_BOOK : ContactSources.QUOREL,
      })),
    })),
    connections: forEach((person) =>
      forEachKnown(person, ({ name, mobileNumber, countryCode }) => ({ name, mobileNumber, countryCode })),
    ),
    contactOwners: forEach((_, name) =>
      Object.fromEntries(
        Object.entries(people)
          .filter(([, { knows }]) => knows.includes(name))
          .map(([owner]) => [uidOf(owner), true]),
      ),
    ),
    groupCreators: Object.fromEntries(Object.entries(groups).map(([id, { members }]) => [id, uidOf(members[0] ?? '')])),
    accounts: forEach((_, name) => ({ deviceUid: deviceIdOf(name), phoneId: phoneIdOf(name) })),
    numberOwners: Object.fromEntries(
      Object.entries(people).map(([name, person]) => [numberOf(person).slice(1), uidOf(name)]),
    ),
  };
}
