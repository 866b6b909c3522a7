/** Whoever was let in and is shut out by now tries again, with all that their client still has. */
import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { createRequestCipher } from '../src/core/ciphers/requestCipher.ts';
import { createTestAlarm, createTestParticipant } from '../src/model/testing/alarms.ts';
import { createFirebaseObjectForAddAlarm } from '../src/model/writes/addAlarm.ts';
import { describePhoneId } from './handlers/account/accounts.ts';
import { startServer, type BackendServer } from './server.ts';
import { openClient, type Client } from './tests/client.ts';
import { openCompanion } from './tests/companion.ts';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-doors-'));
let server: BackendServer;

beforeAll(async () => {
  server = await startServer({ folder, port: 0 });
});
afterAll(async () => {
  await server.close();
  fs.rmSync(folder, { recursive: true });
});

/** The client as it is, a fresh token, a call with the one before, and a new sign-in: which of them still work. */
async function tryAll(client: Client, uid: string, key: string, token: string): Promise<string[]> {
  const call = async () => {
    const cipher = createRequestCipher(client.deviceUid, server.secrets.cipherKey, Date.now());
    const headers = { 'content-type': 'application/json', authorization: `Bearer ${token}` };
    const request = { method: 'POST', headers, body: JSON.stringify({ data: { cipher, uids: uid } }) };
    const answer = await fetch(`http://localhost:${server.port}/project/region/addConnectionsHttps`, request);
    if (!(await answer.text()).includes('success')) throw new Error('Refused');
  };
  const ways = {
    read: () => client.read(`userInfos/${uid}`),
    write: () => client.write(`userSettings/${uid}/volume`, 1),
    call,
    async refresh() {
      if (!(await client.auth.currentUser?.getIdToken(true))) throw new Error('Nobody');
    },
    async signIn() {
      await client.auth.signOut(); // a call with a void token would be refused
      await client.signIn(uid, key);
    },
  };
  const open: string[] = [];
  for (const [way, go] of Object.entries(ways)) {
    await go().then(
      () => open.push(way),
      () => {},
    );
  }
  return open;
}
const ALL = ['read', 'write', 'call', 'refresh', 'signIn'];

test('a browser that was thrown out does not come back, nor does the phone that an account has left', async () => {
  const phone = openClient(server);
  const uid = await phone.signUp();
  const companion = openCompanion(server, 'session');
  await phone.call('pairWebCompanion', { sessionId: 'session' });
  const [, key] = await companion.readAnswer();
  await companion.signIn();
  const { client } = companion;
  const token = (await client.auth.currentUser?.getIdToken()) ?? '';
  expect(await tryAll(client, uid, key, token)).toEqual(ALL);
  await phone.call('endWebSession', {});
  expect(await tryAll(client, uid, key, token)).toEqual([]);

  await server.services.db.ref().update(describePhoneId(uid, 'old'));
  await phone.auth.signOut();
  await phone.signIn(uid, 'old');
  const own = (await phone.auth.currentUser?.getIdToken()) ?? '';
  expect(await tryAll(phone, uid, 'old', own)).toEqual(ALL);
  await server.services.db.ref().update(describePhoneId(uid, 'new'));
  await server.services.endSignIns(uid);
  expect(await tryAll(phone, uid, 'old', own)).toEqual([]);
  await Promise.all([phone.close(), client.close()]);
});

test('no time that somebody makes up wins an account: neither for its earlier phone, still signed in, nor for a stranger', async () => {
  const [earlier, stranger] = [openClient(server), openClient(server)];
  const uid = await earlier.signUp();
  await stranger.signUp(); // its own sign-in names a later time, of another account
  await server.services.db.ref().update(describePhoneId(uid, 'new'));
  const claim = { uid, phoneId: 'old', phoneSince: Number.MAX_SAFE_INTEGER, appSecret: server.secrets.appSecret };
  for (const thief of [earlier, stranger]) {
    expect(await thief.call('generateAuthenticationToken', claim)).toMatchObject({ status: 'failure' });
  }
  await stranger.signIn(uid, 'new'); // the rightful phone
  await Promise.all([earlier.close(), stranger.close()]);
});

test('a member who was removed finds the alarms of the group neither by its list, nor by their ids, nor by a link', async () => {
  const [anna, ben] = [openClient(server), openClient(server)];
  const [annaId, benId] = [await anna.signUp(), await ben.signUp()];
  const members = [createTestParticipant(benId, { name: 'Ben' })];
  await anna.call('addGroup', { groupId: 'us', name: 'Us', members });
  const backupGroup = { id: 'us', name: 'Us', members };
  const alarm = createTestAlarm({ id: 'tea', type: 'Group', creator: annaId, joinLink: 'x', backupGroup });
  const { own, others } = createFirebaseObjectForAddAlarm(alarm, false);
  for (const update of [own, ...others]) await anna.update(JSON.parse(JSON.stringify(update)));

  const ways = {
    list: () => ben.read('groupInfos/us/backupForAlarms'),
    record: () => ben.read('alarms/tea'),
    chat: () => ben.read('conversations/alarms/tea'),
    answer: () =>
      ben.write(`alarmActions/tea/alarmAcknowledgements/now/${benId}/a`, { timestamp: 1, response: 'Skip' }),
    wake: () =>
      ben.update({
        'alarms/bens': {
          id: 'bens',
          creator: benId,
          groupId: 'us',
          backups: { group: { us: { name: 'Us', members: { [annaId]: { id: annaId } } } } },
        },
        'groupInfos/us/backupForAlarms/bens': 1,
      }),
    link: async () => {
      const { status } = await ben.call('addGroupMembers', { id: 'us', newMembers: members });
      if (status !== 'success') throw new Error('Refused');
    },
  };
  const tryEach = async () => {
    const outcomes = await Promise.allSettled(Object.values(ways).map((go) => go()));
    return Object.keys(ways).filter((_, index) => outcomes[index]?.status === 'fulfilled');
  };
  expect(await tryEach()).toEqual(Object.keys(ways));
  await anna.call('removeGroupMember', { id: 'us', removedMemberId: benId });
  expect(await tryEach()).toEqual([]);
  await Promise.all([anna.close(), ben.close()]);
});
