import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startServer, type BackendServer } from '../server.ts';
import { openClient, type Client } from '../tests/client.ts';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-strangers-'));
const strangers = Array.from({ length: 199 }, (_, index) => `stranger${index}`);
const numbers = Array.from({ length: 5000 }, (_, index) => `49151${index + 10_000_000}`);
const phoneBook = JSON.stringify(numbers.map((digits) => ({ phoneNumber: `+${digits}` })));
let server: BackendServer;
let anna: Client;
let eve: Client;
let annaId: string;
let eveId: string;

beforeAll(async () => {
  server = await startServer({ folder, port: 0 });
  [anna, eve] = [openClient(server), openClient(server)];
  [eveId, annaId] = await Promise.all([eve.signUp(), anna.signUp()]);
  const contacts = strangers.map((id) => [id, { id, name: 'x', mobileNumber: '1', source: 'quorel' }]);
  const users = strangers.map((id) => [`users/${id}`, { name: 'x', mobileNumber: '1', countryCode: '49' }]);
  const owners = strangers.map((id, index) => [`numberOwners/${numbers[index]}`, id]);
  const all = Object.fromEntries([...users, ...owners]);
  const values = { [`userInfos/${eveId}/contacts`]: Object.fromEntries(contacts), ...all };
  server.database.write([], values, 'backend');
});

afterAll(async () => {
  await Promise.all([anna.close(), eve.close()]);
  await server.close();
  fs.rmSync(folder, { recursive: true });
});

const members = strangers.map((id) => ({ id, name: 'x'.repeat(50), mobileNumber: '1' }));

test.each<[what: string, work: () => Promise<unknown>]>([
  ['makes a large group', () => eve.call('addGroup', { groupId: 'large', name: 'x', members })],
  [
    'brings one more into it',
    () => eve.call('addGroupMembers', { id: 'large', newMembers: [{ ...members[0], id: annaId }] }),
  ],
  ['makes many people known', () => eve.call('addConnections', { uids: [eveId, ...strangers].join() })],
  ['looks for a whole phone book', () => eve.call('findContacts', { type: 'full', contactsData: phoneBook })],
])('others are answered while somebody %s', async (_, work) => {
  let isDone = false;
  const began = performance.now();
  const done = work().finally(() => (isDone = true));
  let longest = 0;
  while (!isDone) {
    const asked = performance.now();
    await anna.call('findDeletedAlarms', { alarmIds: '["a"]' });
    longest = Math.max(longest, performance.now() - asked);
  }
  await done;
  // A share of the whole, which does not depend on how busy the machine is.
  expect(longest / (performance.now() - began)).toBeLessThan(0.5);
});

test('others are answered while somebody asks for very much at once', async () => {
  const alarmIds = JSON.stringify(strangers.slice(0, 20));
  let answered = 0;
  const asked = Array.from({ length: 200 }, () => eve.call('findDeletedAlarms', { alarmIds }).then(() => answered++));
  await Promise.race(asked);
  for (let turn = 0; turn < 5; turn++) await anna.call('findDeletedAlarms', { alarmIds: '["a"]' });
  expect(answered).toBeLessThan(asked.length / 2);
  await Promise.all(asked);
});

test('others are answered while somebody leaves very many tasks', async () => {
  const task = { fromUid: eveId, name: 'x', countryCode: '49', mobileNumber: '15110000000', cca2: 'DE' };
  await eve.update(Object.fromEntries(strangers.map((id) => [`tasks/addContact/${id}`, task])));
  await anna.call('addGroup', { groupId: 'small', name: 'x', members: members.slice(0, 1) });
  const left = await server.services.db.ref('tasks/addContact').get();
  expect(left.numChildren()).toBeGreaterThan(strangers.length / 2);
});
