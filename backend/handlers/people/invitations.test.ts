import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import * as D from 'firebase/database';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { clock } from '../../clock.ts';
import { startServer, type BackendServer } from '../../server.ts';
import { openClient, type Client, type Reply } from '../../tests/client.ts';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-invitations-'));
const nothing = (): void => {};
const nobodysNumber = '+4915100000000';

/** Each device has the number of the phone that was opened with it. */
const numbers = new Map<string, string>();
const messages: { number: string; text: string }[] = [];
const opened: Client[] = [];
let server: BackendServer;

beforeAll(async () => {
  server = await startServer({ folder, port: 0 }, () => ({
    front: { request: nothing, upgrade: nothing },
    wire: nothing,
    phones: {
      push: () => true,
      sms: (number, text) => messages.push({ number, text }) > 0,
      call: () => false,
      hasNumber: (number) => number !== nobodysNumber,
      numberOf: (device) => numbers.get(device),
    },
  }));
});

afterEach(() => {
  clock.turned = 0;
});

afterAll(async () => {
  await Promise.all(opened.map((client) => client.close()));
  await server.close();
  fs.rmSync(folder, { recursive: true });
});

const readAt = async (place: string): Promise<unknown> => (await server.services.db.ref(place).get()).val();

/** A phone whose number nobody has proven yet. */
function openPhone(name: string) {
  const client = openClient(server);
  opened.push(client);
  const mobileNumber = `151234567${opened.length + 10}`;
  const own = { countryCode: '49', mobileNumber, cca2: 'DE' };
  const phoneId = `phone ${name}`;
  numbers.set(client.deviceUid, `+49${mobileNumber}`);
  const register = (operation: string) =>
    client.call(operation, { ...own, name, phoneId, os: 'android', uid: client.auth.currentUser?.uid });
  return {
    client,
    own,
    register,
    async signUp(): Promise<string> {
      const uid = (await register('registerPreVerifiedUser')).result?.uid ?? '';
      await client.signIn(uid, phoneId);
      return uid;
    },
    /** As the app does it: leaves the task, then waits for its result. */
    async add(contact: object, changes: object = {}): Promise<Reply> {
      const taskId = D.push(client.at('')).key ?? '';
      const fromUid = client.auth.currentUser?.uid;
      await client.write(`tasks/addContact/${taskId}`, {
        ...contact,
        fromUid,
        deviceUid: client.deviceUid,
        ...changes,
      });
      return new Promise((resolve, reject) => {
        D.onValue(
          client.at(`taskResults/${taskId}`),
          (result) => void (result.exists() && resolve(result.val())),
          reject,
        );
      });
    },
  };
}

const outcomeOf = ({ status, errorCode, result }: Reply): unknown => errorCode ?? result ?? status;

test('who has the app becomes a contact; the task goes, and nobody else learns of it', async () => {
  const [anna, ben] = [openPhone('Anna'), openPhone('Ben')];
  const [annaId, benId] = [await anna.signUp(), await ben.signUp()];
  expect(await anna.add({ ...ben.own, mobileNumber: `0${ben.own.mobileNumber}`, name: 'Benny' })).toMatchObject({
    result: true,
  });
  const mobileNumber = expect.stringMatching(/^\+49 1512 /);
  const contact = { id: benId, name: 'Benny', mobileNumber, source: 'quorel' };
  expect(await readAt(`userInfos/${annaId}/contacts`)).toEqual({ [benId]: contact });
  await server.services.db.ref(`userInfos/${annaId}/blockedContacts/${benId}`).set(true);
  await anna.add({ ...ben.own, name: 'Ben' });
  expect(await readAt(`userInfos/${annaId}/contacts/${benId}/source`)).toBe('phoneAddressBook'); // can be unblocked
  await server.services.db.ref(`userInfos/${annaId}/blockedContacts/${benId}`).remove();
  await anna.add({ ...ben.own, name: 'Ben' });
  expect(await readAt(`userInfos/${annaId}/contacts/${benId}/source`)).toBe('phoneAddressBook'); // can be blocked again
  expect(await readAt('tasks')).toBe(null);
  const [taskId = ''] = Object.keys((await readAt('taskResults')) ?? {});
  await expect(ben.client.read(`taskResults/${taskId}`)).rejects.toThrow(/permission.denied/i);

  const refused = [
    await anna.add({ ...anna.own, name: 'Me' }),
    await anna.add({ ...ben.own, name: 'Ben', mobileNumber: '12' }),
    await anna.add({ ...ben.own, name: 'Ben', mobileNumber: '+49 151' }),
    await anna.add(ben.own),
    await anna.add({ countryCode: '49', mobileNumber: nobodysNumber.slice(3), cca2: 'DE', name: 'Nobody' }),
  ];
  expect(refused.map(outcomeOf)).toEqual(['31', '24', '24', '30', '27']);
  expect(await readAt(`userInfos/${annaId}/invitedContacts`)).toBe(null);
  await expect(ben.add({ ...anna.own, name: 'Anna' }, { fromUid: annaId })).rejects.toThrow(/permission.denied/i);
  expect(messages).toEqual([]);
});

test.each([
  ['signs up', false],
  ['gives the number to the account that is there', true],
])('alarms and groups wait for an invited friend who %s, and so do all who invited', async (_, isThere) => {
  const [anna, ben, cleo] = [openPhone('Anna'), openPhone('Ben'), openPhone('Cleo')];
  const [annaId, benId] = [await anna.signUp(), await ben.signUp()];
  const guestId = isThere ? await cleo.client.signUp() : '';
  expect(await anna.add({ ...cleo.own, name: 'Cleo M.' })).toMatchObject({ result: false });
  expect(await ben.add({ ...cleo.own, name: 'Sis' })).toMatchObject({ result: false });
  await vi.waitUntil(() => messages.length === 2);
  expect(messages.splice(0)[0]).toMatchObject({
    number: `+49${cleo.own.mobileNumber}`,
    text: expect.stringMatching(/^Anna invites you .*download$/),
  });
  const [invitedId = ''] = Object.keys((await readAt(`userInfos/${annaId}/invitedContacts`)) ?? {});
  const invited = { id: invitedId, name: 'Cleo M.', mobileNumber: '' };

  const alarm = { id: `alarm ${annaId}`, creator: annaId, creatorName: 'Anna', name: 'Tea', type: 'Personal' };
  const time = { date: 1, repeatType: 'days', repeat: '1', status: true, lastUpdatedAt: 1, creatorMobileNumber: '' };
  const backups = { contacts: { [invitedId]: { ...invited, order: 1 } } };
  await anna.client.update({
    [`alarms/${alarm.id}`]: { ...alarm, ...time, backups },
    [`userInfos/${annaId}/alarms/${alarm.id}`]: 1,
    [`userInfos/${invitedId}/backupForAlarms/${alarm.id}`]: 1,
  });
  const groupId = `group ${annaId}`;
  await anna.client.call('addGroup', { groupId, name: 'Us', members: [invited] });

  await server.services.db.ref(`userInfos/${annaId}/deviceInfo/deviceToken`).set('anna');
  const push = vi.spyOn(server.services, 'push');
  const cleoId = isThere ? guestId : await cleo.signUp();
  if (isThere) {
    expect(await cleo.register('registerPreVerifiedExistingUser')).toEqual({ status: 'success' });
    expect(JSON.stringify(server.database.root)).not.toContain(invitedId);
  } else {
    expect(cleoId).toBe(invitedId);
  }
  const message = 'Cleo M. now uses Quorel.';
  expect(push.mock.calls).toEqual([['anna', { type: 'invitedContactJoined', category: '', message }]]);
  push.mockRestore();
  expect(await readAt(`userInfos/${cleoId}`)).toMatchObject({
    backupForAlarms: { [alarm.id]: 1 },
    groups: { [groupId]: { members: { [annaId]: { order: 1 }, [cleoId]: { order: 2 } } } },
  });
  expect(await readAt(`alarms/${alarm.id}/backups/contacts/${cleoId}`)).toMatchObject({ id: cleoId });
  const known = [annaId, benId].map((id) => readAt(`userInfos/${id}`));
  expect(await Promise.all(known)).toEqual([
    expect.objectContaining({ contacts: { [cleoId]: expect.objectContaining({ name: 'Cleo M.', source: 'quorel' }) } }),
    expect.objectContaining({ contacts: { [cleoId]: expect.objectContaining({ id: cleoId, name: 'Sis' }) } }),
  ]);
  expect(await readAt(`userInfos/${annaId}/invitedContacts`)).toBe(null);
  expect(await readAt('inviters')).toBe(null);
});

test('who signs up while the invitation is on its way is a contact at once', async () => {
  const [anna, cleo] = [openPhone('Anna'), openPhone('Cleo')];
  await anna.signUp();
  vi.spyOn(server.services, 'sms').mockImplementationOnce(async () => (await cleo.signUp()) !== '');
  expect(await anna.add({ ...cleo.own, name: 'Cleo' })).toMatchObject({ result: true });
});

test('a number is invited three times a day, and nobody adds more than 30 contacts', async () => {
  const phones = [openPhone('Anna'), openPhone('Ben')];
  for (const phone of phones) await phone.signUp();
  const [anna, ben] = phones;
  const friend = { ...openPhone('Cleo').own, name: 'Cleo' };
  const said = [await anna?.add(friend), await anna?.add(friend), await ben?.add(friend), await ben?.add(friend)];
  expect(said.map((reply) => reply?.errorCode)).toEqual([undefined, undefined, undefined, '32']);
  clock.turned += 24 * 3600_000;
  expect(await ben?.add(friend)).toMatchObject({ result: false });

  const known = { ...anna?.own, name: 'Anna' };
  const others = await Promise.all(Array.from({ length: 30 }, async () => ben?.add(known)));
  expect(others.filter((reply) => reply?.errorCode === '32')).toHaveLength(1);
});

test('a group is made once, by the one who asks, with a copy for each', async () => {
  const [anna, ben] = [openPhone('Anna'), openPhone('Ben')];
  const [annaId, benId] = [await anna.signUp(), await ben.signUp()];
  const member = { id: benId, name: 'Ben', mobileNumber: '1', role: 'admin', order: 7 };
  const make = async (changes: object, { client } = anna) =>
    outcomeOf(await client.call('addGroup', { groupId: 'us', name: ' Us ', members: [member], ...changes }));
  expect(await make({ members: [{ ...member, id: annaId }, member] })).toBe('success');
  const copies = await Promise.all([annaId, benId].map((id) => readAt(`userInfos/${id}/groups/us`)));
  const common = { id: 'us', name: 'Us', creator: annaId, lastUpdatedAt: expect.any(Number) };
  const asAdmin = { id: annaId, name: 'Anna', mobileNumber: expect.stringMatching(/^\+49 1512/), role: 'admin' };
  const asMember = { id: benId, name: 'Ben', mobileNumber: '1' };
  expect(copies).toEqual([
    { ...common, members: { [benId]: { ...asMember, order: 1 }, [annaId]: { ...asAdmin, order: 2 } } },
    { ...common, members: { [annaId]: { ...asAdmin, order: 1 }, [benId]: { ...asMember, order: 2 } } },
  ]);

  const said = [
    await make({ name: 'Another' }),
    await make({ members: [{ ...member, id: annaId }] }, ben),
    await make({ groupId: 'a/b' }),
    await make({ groupId: 'new', name: '\u200b ' }),
    await make({ groupId: 'new', members: [] }),
    await make({ groupId: 'new', members: [{ ...member, id: 'nobody' }] }),
    await make({ groupId: 'new', members: [{ ...member, id: 'a/b' }] }),
  ];
  expect(said).toEqual(['success', '31', '30', '30', '30', '31', '30']);
  expect(await readAt(`userInfos/${annaId}/groups`)).toEqual({ us: copies[0] });

  const block = server.services.db.ref(`userInfos/${benId}/blockedContacts/${annaId}`);
  await block.set(true);
  expect(await make({ groupId: 'new' })).toBe('31');
  await block.remove();

  const others = await Promise.all(Array.from({ length: 50 }, (_, index) => make({ groupId: `g${index}` })));
  expect(others.toSorted().slice(0, 2)).toEqual(['33', 'success']);
  expect(await make({ groupId: 'another', members: [{ ...member, id: annaId }] }, ben)).toBe('success');
});
