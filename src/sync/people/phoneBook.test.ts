import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { PhoneBookContact } from '../../platform/services';
import { closeBackend, idOf, openUser, startBackend, type TestBackend, type TestPhone } from '../testing/phone';

const DAY = 24 * 3600_000;

let backend: TestBackend;
let anna: TestPhone;
let ben: TestPhone;
let cleo: TestPhone;

/** The number under which others have somebody in their phone books. */
async function giveNumber(phone: TestPhone, mobileNumber: string): Promise<void> {
  const uid = idOf(phone);
  await backend.services.db.ref().update({
    [`users/${uid}/countryCode`]: '49',
    [`users/${uid}/cca2`]: 'DE',
    [`users/${uid}/mobileNumber`]: mobileNumber,
    [`numberOwners/49${mobileNumber}`]: uid,
  });
  await vi.waitUntil(() => phone.store.getState().userInfo.mobileNumber === mobileNumber);
}

beforeAll(async () => {
  backend = await startBackend();
  anna = await openUser(backend, 'Anna');
  ben = await openUser(backend, 'Ben');
  cleo = await openUser(backend, 'Cleo');
  await giveNumber(anna, '15123456780');
  await giveNumber(ben, '15123456781');
  await giveNumber(cleo, '15123456782');
});
afterAll(() => closeBackend(backend));

const inBook = (givenName: string, ...numbers: string[]): PhoneBookContact => ({
  givenName,
  familyName: '',
  middleName: '',
  phoneNumbers: numbers.map((number) => ({ label: 'mobile', number })),
  hasBirthday: false,
});
const crowd = (count: number) => Array.from({ length: count }, () => inBook('x', '1'));

const bens = inBook('Benny', '0151 23456781');
const cleos = inBook('Cleo', '+49 151 23456782', '');

const sync = (isForced?: boolean) => anna.store.dispatch(anna.sync.syncPhoneBook(isForced));
const namesOf = (phone: TestPhone) =>
  phone.store
    .getState()
    .contacts.contacts.map(({ name }) => name)
    .sort();
const expectContacts = (...names: string[]) => vi.waitFor(() => expect(namesOf(anna)).toEqual(names));

/** What the last sync has sent, as the backend and the phone keep it. */
async function readTraces() {
  const stamp = await backend.services.db.ref(`userInfos/${idOf(anna)}/contactsLastUpdatedAt`).get();
  const { lastFullContactsSyncPerformedAt: fullAt, contactsDataV2, numberOfContacts } = anna.storage.texts;
  return { sentAt: stamp.val(), fullAt, isKept: contactsDataV2 !== undefined, numberOfContacts };
}

const forget = () =>
  Object.assign(anna.storage.texts, {
    contactsDataV2: undefined,
    lastFullContactsSyncPerformedAt: undefined,
    numberOfContacts: undefined,
  });

beforeEach(async () => {
  anna.phoneBook.contacts = [bens];
  forget();
  await sync();
});

test('who is in the phone book is found, renamed and lost with the entry, and both stay for others', async () => {
  await expectContacts('Benny');
  anna.phoneBook.contacts = [inBook('Ben', '0151 23456781'), cleos];
  await sync();
  await expectContacts('Ben', 'Cleo');
  expect(anna.store.getState().contacts.phoneContacts).toHaveLength(2);

  // Somebody who stands there twice leaves with the last entry only, however the numbers are written.
  anna.phoneBook.contacts = [inBook('Ben', '0151 23456781'), cleos, inBook('Cleo M.', '0151/23456782')];
  await sync();
  await expectContacts('Ben', 'Cleo M.');
  anna.phoneBook.contacts = [inBook('Ben', '0151 23456781'), inBook('Cleo M.', '0151/23456782')];
  await sync();
  await expectContacts('Ben', 'Cleo M.');
  anna.phoneBook.contacts = [inBook('Ben', '0151 23456781')];
  await sync();
  await expectContacts('Ben');
  expect(namesOf(ben)).toEqual([]);
});

type Extent = 'all' | 'change' | 'nothing';

test.each<[what: string, prepare: () => unknown, sent: Extent, isForced?: boolean]>([
  ['nothing new', () => {}, 'nothing'],
  ['one more', () => anna.phoneBook.contacts.push(cleos), 'change'],
  ['a week ago', () => sentAllAgo(8 * DAY), 'all'],
  ['six days ago, and one less', () => [sentAllAgo(6 * DAY), anna.phoneBook.contacts.pop()], 'change'],
  ['sent by a clock that was wrong', () => sentAllAgo(-400 * DAY), 'all'],
  ['what was sent cannot be read', () => Object.assign(anna.storage.texts, { contactsDataV2: '[{' }), 'all'],
  ['too many for a change', () => anna.phoneBook.contacts.push(...crowd(5000)), 'all'],
  ['too many to go on unasked', () => Object.assign(anna.storage.texts, { numberOfContacts: '5001' }), 'nothing'],
  ['too many, but asked for', () => Object.assign(anna.storage.texts, { numberOfContacts: '5001' }), 'nothing', true],
])('%s', async (_, prepare, sent, isForced) => {
  await prepare();
  const before = await readTraces();
  await sync(isForced);
  const after = await readTraces();
  const isSent = after.sentAt !== before.sentAt;
  expect(isSent ? (after.fullAt === before.fullAt ? 'change' : 'all') : 'nothing').toBe(sent);
});

const sentAllAgo = (time: number) =>
  Object.assign(anna.storage.texts, { lastFullContactsSyncPerformedAt: String(Date.now() - time) });

test('of a very large phone book no copy is kept, and it is sent again only when asked for', async () => {
  anna.phoneBook.contacts = [bens, ...crowd(5000)];
  await sync();
  const first = await readTraces();
  expect(first).toMatchObject({ isKept: false, numberOfContacts: '5001' });
  expect(anna.store.getState().contacts.phoneContacts).toHaveLength(200);
  await sync();
  expect(await readTraces()).toEqual(first);
  await sync(true);
  expect(Number((await readTraces()).fullAt)).toBeGreaterThan(Number(first.fullAt));
});

test('what was sent in the name of another account does not count for the one that is there now', async () => {
  const uid = idOf(anna);
  const readSum = async () => (await backend.services.db.ref(`numbersLookedUpBy/${uid}/amount`).get()).val();
  forget();
  anna.phoneBook.contacts = [bens, ...crowd(4000)];
  const before = await readSum();
  const synced = sync();
  await vi.waitUntil(async () => (await readSum()) !== before, { interval: 1 });
  anna.GlobalConfig.uid = 'somebody';
  await synced;
  anna.GlobalConfig.uid = uid;
  expect(await readTraces()).toMatchObject({ isKept: false, fullAt: undefined });
});

test('without the phone book nobody is found or lost, but the search is over', async () => {
  const before = await readTraces();
  await anna.sync.syncManualContacts();
  expect((await readTraces()).sentAt).toBeGreaterThan(before.sentAt);
  expect(namesOf(anna)).toEqual(['Benny']);
});
