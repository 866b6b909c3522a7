import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { createNewGroup } from '../../model/groups/newGroup';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { addBackupAlarm } from '../../state/actions/participantAlarms';
import { closeBackend, startBackend, type TestBackend, type TestPhone, openUser, idOf } from '../testing/phone';
import { openAgain } from '../testing/numbers';

let backend: TestBackend;
let anna: TestPhone;
let ben: TestPhone;

beforeAll(async () => {
  backend = await startBackend();
  anna = await openUser(backend, 'Anna');
  ben = await openUser(backend, 'Ben');
});
afterAll(() => closeBackend(backend));

const until = (isSo: () => boolean) => vi.waitUntil(isSo);
const groupsOf = ({ store }: TestPhone) => store.getState().groups.groups;
const inTurn = (phone: TestPhone) =>
  [...(groupsOf(phone)[0]?.members ?? [])].sort((a, b) => a.order - b.order).map(({ name }) => name);

test('an alarm with hundreds whom nobody knows asks for them in a few calls', async () => {
  const calls = vi.spyOn(globalThis, 'fetch');
  const countAsked = () =>
    calls.mock.calls
      .filter(([address]) => String(address).includes('addConnections'))
      .map(([, options]) => JSON.parse(String(options?.body)).data.uids.split(',').length);
  const backupContacts = Array.from({ length: 450 }, (_, index) =>
    createTestParticipant(`nobody${index}`, { order: index + 1 }),
  );
  anna.store.dispatch(addBackupAlarm('-crowd', createTestAlarm({ id: '-crowd', creator: 'nobody0', backupContacts })));
  await until(() => countAsked().length === 3);
  expect(countAsked()).toEqual([200, 200, 53]);
  calls.mockRestore();
});

test('a new contact arrives by itself, or the reason why there is none', async () => {
  const bensNumber = { countryCode: '49', mobileNumber: '15123456789', cca2: 'DE' };
  await backend.services.db.ref('numberOwners/4915123456789').set(idOf(ben));
  const add = (contact: object) =>
    anna.store.dispatch(anna.sync.addNewContact({ name: 'Benny', ...bensNumber, ...contact }));
  expect(await add({})).toEqual({ status: 'added' });
  await until(() => anna.store.getState().contacts.contacts.some(({ name }) => name === 'Benny'));
  // No phone here can be reached.
  expect(await add({ mobileNumber: '15123456780' })).toEqual({
    status: 'failed',
    reason: expect.stringMatching(/reached/),
  });
  expect(await add({ name: 'x'.repeat(2000) })).toEqual({ status: 'failed', reason: "Can't Add New Contact" });
});

test('a new group reaches everybody, knows them, and keeps the order that its user gives it', async () => {
  const cleo = await openUser(backend, 'Cleo');
  const members = [ben, cleo].map((phone) => ({
    id: idOf(phone),
    name: phone.store.getState().userInfo.name,
    mobileNumber: '',
  }));
  const group = createNewGroup('Us', members);
  await anna.store.dispatch(anna.sync.addNewGroup(group));
  await anna.store.dispatch(anna.sync.addNewGroup(group));
  await until(() => [anna, ben, cleo].every((phone) => groupsOf(phone).length === 1));
  expect([inTurn(anna), inTurn(cleo)]).toEqual([
    ['Ben', 'Cleo', 'Anna'],
    ['Anna', 'Ben', 'Cleo'],
  ]);
  await until(() => ben.store.getState().connections.connections.some(({ id }) => id === idOf(cleo)));

  const turns = [idOf(cleo), 'left', idOf(ben)].map((id, index) => ({ id, order: index + 1 }));
  anna.store.dispatch(anna.sync.updateMembersConfig(group.groupId, turns));
  await until(() => inTurn(anna)[0] === 'Cleo');
  expect(inTurn(anna)).toEqual(['Cleo', 'Ben', 'Anna']);
});

test('the only contact, gone while the app was closed, is no contact any more', async () => {
  const dan = await openUser(backend, 'Dan');
  const contacts = backend.services.db.ref(`userInfos/${idOf(dan)}/contacts`);
  await contacts.set({ [idOf(ben)]: { id: idOf(ben), name: 'Ben', mobileNumber: '1', source: 'quorel' } });
  const getNames = ({ store }: TestPhone) => store.getState().contacts.contacts.map(({ name }) => name);
  await vi.waitFor(() => expect(getNames(dan)).toEqual(['Ben']));

  await dan.persistor.written();
  dan.leaveHome();
  await contacts.remove();
  Object.assign(dan.storage.texts, { uid: idOf(dan) });
  const again = await openAgain(backend, dan);
  await vi.waitFor(() => expect(getNames(again)).toEqual([]));
});
