/** Named scenarios: people who have accounts, know each other and own the phones of their names. */
import fs from 'node:fs';
import path from 'node:path';
import type { PhoneDescription } from './phones.ts';

type Person = { name: string; mobileNumber: string; countryCode: string; cca2: string; knows: string[] };
type Scenario = { people: Record<string, Person> };

const folder = path.join(path.dirname(import.meta.dirname), 'scenarios');

const numberOf = (person: Person): string => `+${person.countryCode}${person.mobileNumber}`;
const uidOf = (name: string): string => `user-${name}`;
const deviceIdOf = (name: string): string => `device-${name}`;
const phoneIdOf = (name: string): string => `phone-${name}`;

export function readScenario(name: string): Scenario {
  const file = path.join(folder, `${name}.json`);
  if (!fs.existsSync(file)) {
    const known = fs.readdirSync(folder).map((found) => path.basename(found, '.json'));
    throw new Error(`There is no scenario "${name}". There are: ${known.join(', ')}.`);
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
        storage: { uid: uidOf(name), username: person.name, phoneId: phoneIdOf(name) },
      },
    ]),
  );

/** The database as it is when everybody has signed up and found the others. */
export function databaseOf({ people }: Scenario, now: number): Record<string, unknown> {
  const tree: Record<string, Record<string, unknown>> = {
    users: {},
    userInfos: {},
    connections: {},
    accounts: {},
    numberOwners: {},
  };
  for (const [name, person] of Object.entries(people)) {
    const { knows, ...account } = person;
    const known = knows.map((other) => [uidOf(other), people[other]] as const);
    tree.users![uidOf(name)] = { ...account, phoneId: phoneIdOf(name), shownWelcomeAlarms: false };
    tree.accounts![uidOf(name)] = { deviceUid: deviceIdOf(name) };
    tree.numberOwners![numberOf(person).slice(1)] = uidOf(name);
    tree.userInfos![uidOf(name)] = {
      joinDate: now,
      contactsLastUpdatedAt: now,
      totalNumberOfContacts: known.length,
      contacts: Object.fromEntries(
        known.map(([id, other]) => [
          id,
          { id, name: other?.name, mobileNumber: other && numberOf(other), source: 'quorel' },
        ]),
      ),
    };
    tree.connections![uidOf(name)] = Object.fromEntries(
      known.map(([id, other]) => [
        id,
        { name: other?.name, mobileNumber: other?.mobileNumber, countryCode: other?.countryCode },
      ]),
    );
  }
  return tree;
}
