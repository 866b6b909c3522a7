import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { deleteAccount } from '../../../backend/handlers/account/deleteAccount';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { CODE, newNumber, openAgain, receiveCode, openOwner } from '../testing/numbers';
import { closeBackend, idOf, openUser, startBackend, type TestBackend, type TestPhone } from '../testing/phone';
import type { PhoneNumber } from './numberRequest';

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
});
afterEach(() => vi.unstubAllGlobals());
afterAll(() => closeBackend(backend));

const readAt = async (path: string): Promise<unknown> => (await backend.services.db.ref(path).get()).val();
const alarmsOf = ({ store }: TestPhone) => store.getState().alarms.alarms.map(({ id }) => id);

const change = (phone: TestPhone, to: PhoneNumber, code = CODE) =>
  phone.store.dispatch(phone.sync.changeNumberWithCode(to, { requestId: 'request', code, username: '' }));

test('the account goes along to a new number, and the old one is free', async () => {
  const [old, next] = [newNumber(), newNumber()];
  const anna = await openOwner(backend, old, 'Anna');
  const [ben, cleo, dora] = [
    await openUser(backend, 'Ben'),
    await openUser(backend, 'Cleo'),
    await openUser(backend, 'Dora'),
  ];
  const uid = idOf(anna);
  const { phoneId } = anna.GlobalConfig;
  const alarm = createTestAlarm({ id: 'own', date: Date.now() + 3_600_000, creator: uid });
  anna.store.dispatch(anna.sync.addAlarm(alarm));
  const contactOf = (one: TestPhone, id: string) => ({
    [`userInfos/${idOf(one)}/contacts/${id}`]: { id, name: id, mobileNumber: old.mobileNumber, source: 'quorel' },
    [`contactOwners/${id}/${idOf(one)}`]: true,
  });
  const connectionOf = (one: TestPhone, id: string) => ({
    [`connections/${idOf(one)}/${id}`]: { name: 'Anna', mobileNumber: old.mobileNumber, countryCode: '1' },
    [`connections/${id}/${idOf(one)}`]: { name: '', mobileNumber: '', countryCode: '' },
  });
  await backend.services.db.ref().update({
    ...contactOf(ben, uid), // Anna does not know Ben
    ...contactOf(anna, idOf(cleo)),
    ...connectionOf(cleo, uid),
    ...connectionOf(dora, uid),
    [`userInfos/${uid}/blockedContacts/${idOf(dora)}`]: true,
  });
  await vi.waitUntil(() => cleo.store.getState().connections.connections.length === 1);

  await expect(change(anna, next)).rejects.toMatchObject({ errorCode: '17' });
  await receiveCode(backend, anna, next);
  await expect(change(anna, next, '4321')).rejects.toMatchObject({ errorCode: '16' });
  expect(await readAt(`numberOwners/1${next.mobileNumber}`)).toBe(null);

  const { fetch } = globalThis;
  vi.stubGlobal('fetch', async (...call: Parameters<typeof fetch>) => {
    const answer = await fetch(...call);
    if (String(call[0]).includes('UpdatingPhoneNumber')) {
      throw new TypeError('Failed to fetch');
    }
    return answer;
  });
  await expect(change(anna, next)).rejects.toThrow();
  vi.unstubAllGlobals();
  await change(anna, next);

  await vi.waitUntil(() => anna.store.getState().userInfo.mobileNumber === next.mobileNumber);
  const notices = ({ store }: TestPhone) => store.getState().userInfo.systemAlerts.map(({ message }) => message);
  const told = [expect.stringMatching(/^Anna has changed their phone number/)];
  await vi.waitFor(() => expect([ben, cleo].map(notices)).toEqual([told, told]));
  const [connection] = cleo.store.getState().connections.connections;
  expect(connection?.mobileNumber).toBe(next.mobileNumber);
  expect([notices(anna), notices(dora)]).toEqual([[], []]);

  const again = await openAgain(backend, anna);
  await vi.waitUntil(() => again.store.getState().appState.authenticatedWithFirebase);
  await again.store.dispatch(again.sync.signIn());
  expect([idOf(again), again.GlobalConfig.phoneId, alarmsOf(again), again.alerts]).toEqual([uid, phoneId, ['own'], []]);

  const eve = await openOwner(backend, old, 'Eve');
  expect([idOf(eve) === uid, alarmsOf(eve)]).toEqual([false, []]);
});

test('a number that has an account is refused to whoever proves it, one that was invited brings what waits', async () => {
  const [old, invited, taken] = [newNumber(), newNumber(), newNumber()];
  const [anna, ben] = [await openOwner(backend, old, 'Anna'), await openOwner(backend, taken, 'Ben')];
  await expect(change(anna, taken)).rejects.toMatchObject({ errorCode: '17' }); // as for any number without a code
  await receiveCode(backend, anna, taken);
  await expect(change(anna, taken)).rejects.toMatchObject({ errorCode: '31' });
  expect(await readAt(`numberOwners/1${taken.mobileNumber}`)).toBe(idOf(ben));

  await backend.services.db.ref().update({
    [`numberOwners/1${invited.mobileNumber}`]: 'future',
    [`inviters/future/${idOf(ben)}`]: true,
    [`userInfos/${idOf(ben)}/invitedContacts/future`]: { id: 'future', name: 'Annie', mobileNumber: '' },
  });
  const backupContacts = [createTestParticipant('future')];
  const alarm = createTestAlarm({ id: 'waits', date: Date.now() + 3_600_000, creator: idOf(ben), backupContacts });
  ben.store.dispatch(ben.sync.addAlarm(alarm));
  await vi.waitUntil(async () => (await readAt('userInfos/future/backupForAlarms/waits')) !== null);
  await receiveCode(backend, anna, invited);
  await change(anna, invited);
  await vi.waitUntil(() => anna.store.getState().backupAlarms.alarms.some(({ id }) => id === 'waits'));
  await vi.waitUntil(() => ben.store.getState().contacts.contacts.some(({ id }) => id === idOf(anna)));
  expect(await readAt(`numberOwners/1${old.mobileNumber}`)).toBe(null);
});

test('a change that breaks off leaves the new number to nobody', async () => {
  const [old, next] = [newNumber(), newNumber()];
  const anna = await openOwner(backend, old, 'Anna');
  await receiveCode(backend, anna, next);
  const { db } = backend.services;
  const ref = db.ref.bind(db);
  const broken = vi.spyOn(db, 'ref').mockImplementation((place) => {
    const found = ref(place);
    return place === undefined ? Object.assign(found, { update: () => Promise.reject(new Error('Killed')) }) : found;
  });
  await expect(change(anna, next)).rejects.toMatchObject({ errorCode: '5' });
  broken.mockRestore();
  expect(idOf(await openOwner(backend, next, 'Eve'))).not.toBe(idOf(anna));
  expect(await readAt(`numberOwners/1${old.mobileNumber}`)).toBe(idOf(anna));
});

test('an account that is deleted meanwhile leaves the new number to nobody, too', async () => {
  const [old, next] = [newNumber(), newNumber()];
  const anna = await openOwner(backend, old, 'Anna');
  await receiveCode(backend, anna, next);
  const caller = { uid: idOf(anna), deviceUid: '', address: null, locale: 'en' };
  await Promise.allSettled([change(anna, next), deleteAccount.run({}, caller, backend.services)]);
  await vi.waitUntil(async () => (await readAt('accountsInDeletion')) === null);
  expect(await readAt(`numberOwners/1${next.mobileNumber}`)).not.toBe(idOf(anna));
});

test('of two who prove the same number at once one gets it', async () => {
  const to = newNumber();
  const both = [await openOwner(backend, newNumber(), 'Anna'), await openOwner(backend, newNumber(), 'Ben')];
  for (const phone of both) {
    await receiveCode(backend, phone, to);
  }
  const outcomes = await Promise.allSettled(both.map((phone) => change(phone, to)));
  expect(outcomes.map(({ status }) => status).toSorted()).toEqual(['fulfilled', 'rejected']);
});
