import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../clock.ts';
import { startServer } from '../../server.ts';
import { openClient } from '../../tests/client.ts';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-contacts-'));
const server = await startServer({ folder, port: 0 });
const anna = openClient(server);
const annaId = await anna.signUp();
const own = `userInfos/${annaId}`;

afterAll(async () => {
  clock.turned = 0;
  await anna.close();
  await server.close();
  fs.rmSync(folder, { recursive: true });
});

const users = { ben: '4915123456781', cleo: '4915123456782', dora: '12015550104', [annaId]: '4915123456780' };
const invited = { emil: '4915123456785', finn: '4915123456786' };
const readAt = (place: string): unknown => server.database.read(place.split('/'), 'backend');
const write = (values: object) => server.database.write([], { ...values }, 'backend');

const contact = (id: string, mobileNumber: string, source = 'phoneAddressBook', name = id) => ({
  [id]: { id, name, mobileNumber, source },
});
const entry = (givenName: string, phoneNumber: string, familyName = '') => ({
  givenName,
  familyName,
  middleName: '',
  phoneNumber,
  phoneNumberLabel: 'mobile',
});

beforeEach(() => {
  const owners = Object.entries({ ...users, ...invited }).map(([id, digits]) => [`numberOwners/${digits}`, id]);
  const records = Object.keys(users).map((id) => [`users/${id}`, { name: id, countryCode: '49', cca2: 'DE' }]);
  write({ ...Object.fromEntries([...owners, ...records]), [own]: { joinDate: 1 } });
  clock.turned += 48 * 3600_000; // the daily limit starts anew
});

const sendBook = (entries: object[]) =>
  anna.call('findContacts', { type: 'full', contactTypeToSync: 'all', contactsData: JSON.stringify(entries) });
const sendDelta = (newContacts: object[], deletedContacts: object[] = []) =>
  anna.call('findContacts', {
    type: 'delta',
    contactsData: JSON.stringify({ newContacts, deletedContacts, totalNumberOfContacts: 7 }),
  });
const withoutBook = () => anna.call('findContacts', { type: 'full', contactTypeToSync: 'manual' });

const ben = contact('ben', '0151 23456781');

test.each<[what: string, before: object, send: () => Promise<unknown>, after: unknown]>([
  [
    'people are found however their numbers are written, oneself is not',
    {},
    () =>
      sendBook([
        entry('Ben', '(0151) 234 56 781', 'Okoro'),
        entry('', '+49 151 23456782'),
        entry('Dora', '001 201-555-0104'),
        entry('Me', '0151 23456780'),
        entry('Finn', '0151 23456786'),
        entry('Nobody', '0151 23456789'),
        entry('Police', '110'),
      ]),
    {
      ...contact('ben', '(0151) 234 56 781', undefined, 'Ben Okoro'),
      ...contact('cleo', '+49 151 23456782', undefined, '+49 151 23456782'),
      ...contact('dora', '001 201-555-0104', undefined, 'Dora'),
    },
  ],
  [
    'of two entries the first counts',
    {},
    () => sendBook([entry('Ben', '0151 23456781'), entry('Benny', '+4915123456781')]),
    contact('ben', '0151 23456781', undefined, 'Ben'),
  ],
  [
    'who was added by hand keeps the name, with the number as in the phone book',
    contact('ben', '+49 1512 3456781', 'quorel', 'Benny'),
    () => sendBook([entry('Ben', '0151 23456781')]),
    contact('ben', '0151 23456781', 'quorel', 'Benny'),
  ],
  [
    'who left the phone book goes, but for those added by hand',
    { ...ben, ...contact('cleo', '1', 'quorel') },
    () => sendBook([]),
    contact('cleo', '1', 'quorel'),
  ],
  [
    'a change removes whom it names',
    { ...ben, ...contact('cleo', '1') },
    () => sendDelta([], [entry('x', '015123456781')]),
    contact('cleo', '1'),
  ],
  [
    'a new name arrives with a change, which also names the old entry',
    ben,
    () => sendDelta([entry('Benny', '0151 23456781')], [entry('Ben', '0151 23456781')]),
    contact('ben', '0151 23456781', undefined, 'Benny'),
  ],
  ['without the phone book nobody goes', ben, withoutBook, ben],
])('%s', async (_, before, send, after) => {
  write({ [`${own}/contacts`]: before });
  expect(await send()).toEqual({ status: 'success' });
  expect(readAt(`${own}/contacts`)).toEqual(after);
  expect(readAt(`${own}/contactsLastUpdatedAt`)).toBeGreaterThan(Date.now());
});

test('who is blocked stays when the phone book no longer has them, or nobody could unblock them', async () => {
  write({ [`${own}/contacts`]: ben, [`${own}/blockedContacts/ben`]: true });
  await sendDelta([], [entry('Ben', '0151 23456781')]);
  await sendBook([]);
  expect(readAt(`${own}/contacts`)).toEqual(ben);
  write({ [`${own}/blockedContacts`]: null });
  await sendBook([]);
  expect(readAt(`${own}/contacts`)).toBe(null);
});

test('an invited number is written as in the phone book, and nothing else of that is kept', async () => {
  const emil = { id: 'emil', name: 'Emil', mobileNumber: '+49 1512 3456785' };
  write({ [`${own}/invitedContacts/emil`]: emil });
  await sendBook([entry('E.', '0151 23456785'), entry('Secret', '0151 99999999')]);
  expect(readAt(`${own}/invitedContacts`)).toEqual({ emil: { ...emil, mobileNumber: '0151 23456785' } });
  expect(JSON.stringify(server.database.root)).not.toMatch(/Secret|99999999/);
});

test('whoever is removed while the search runs does not come back', async () => {
  const crowd = Array.from({ length: 200 }, (_, index) => ({
    id: `one-${index}`,
    number: `0151 2${1_000_000 + index}`,
  }));
  const owners = crowd.map(({ id, number }) => [`numberOwners/49${number.slice(1).replace(' ', '')}`, id]);
  const contacts = Object.assign({}, ...crowd.map(({ id, number }) => contact(id, number)));
  write({ ...Object.fromEntries(owners), [`${own}/contacts`]: contacts });
  const found = sendBook(crowd.map(({ number }) => entry('New name', number)));
  await vi.waitUntil(() => readAt(`${own}/contacts/one-0/name`) === 'New name', { interval: 0 });
  expect(readAt(`${own}/contacts/one-199/name`)).toBe('one-199');
  write({ [`${own}/contacts/one-199`]: null });
  await found;
  expect(readAt(`${own}/contacts/one-198/name`)).toBe('New name');
  expect(readAt(`${own}/contacts/one-199`)).toBe(null);
});

test('the daily limit counts numbers, not calls', async () => {
  const entries = Array.from({ length: 20_000 }, () => entry('', '1'));
  for (let calls = 0; calls < 40; calls++) await sendDelta([]);
  const replies = [await sendBook(entries), await sendBook(entries), await sendBook(entries), await sendBook([])];
  expect(replies.map(({ errorCode = 'taken' }) => errorCode)).toEqual(['taken', 'taken', '32', 'taken']);
});

test.each([
  ['no list', { type: 'full', contactsData: '{"a":1}' }],
  ['no JSON', { type: 'full', contactsData: '[' }],
  ['no change', { type: 'delta', contactsData: '7' }],
])('a phone book that is %s removes nobody', async (_, data) => {
  write({ [`${own}/contacts`]: ben });
  expect(await anna.call('findContacts', data)).toMatchObject({ errorCode: '30' });
  expect(readAt(`${own}/contacts`)).toEqual(ben);
});

test('contacts added by hand and invitations are renamed and removed, and no others', async () => {
  const emil = { id: 'emil', name: 'Emil', mobileNumber: '1' };
  const contacts = { ...ben, ...contact('cleo', '1', 'quorel') };
  write({ [`${own}/contacts`]: contacts, [`${own}/invitedContacts/emil`]: emil, [`inviters/emil/${annaId}`]: true });
  const ask = async (name: string, contactId: string, newName = 'New') =>
    (await anna.call(name, { contactId, name: newName })).error ?? 'done';

  expect(await ask('editQuorelContactName', 'cleo', ' Cleo M. ')).toBe('done');
  expect(await ask('editInvitedContactName', 'emil')).toBe('done');
  expect(readAt(`${own}/contacts`)).toEqual({ ...ben, ...contact('cleo', '1', 'quorel', 'Cleo M.') });
  expect(readAt(`${own}/invitedContacts/emil`)).toEqual({ ...emil, name: 'New' });
  for (const name of ['editQuorelContactName', 'editInvitedContactName']) {
    expect(await ask(name, name === 'editQuorelContactName' ? 'cleo' : 'emil', ' \u200b')).toBe(
      'Contact name is required',
    );
    expect(await ask(name, 'nobody')).toMatch(/none of the contacts|Invited contact doesn't exist/);
    expect(await ask(name, '../..')).toMatch(/not valid/);
  }
  expect(await ask('editQuorelContactName', 'ben')).toMatch(/none of the contacts/);
  expect(await ask('deleteQuorelContact', 'ben')).toMatch(/none of the contacts/);

  expect(await ask('deleteQuorelContact', 'cleo')).toBe('done');
  expect(await ask('deleteInvitedContact', 'emil')).toBe('done');
  expect(await ask('deleteInvitedContact', 'emil')).toBe("Invited contact doesn't exist");
  expect([readAt(`${own}/contacts`), readAt(`${own}/invitedContacts`)]).toEqual([ben, null]);
  // Alarms, groups and other people's invitations wait under that id.
  expect([readAt(`numberOwners/${invited.emil}`), readAt('inviters/emil')]).toEqual(['emil', { [annaId]: true }]);
});
