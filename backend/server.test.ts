import { once } from 'node:events';
import * as fs from 'node:fs';
import * as net from 'node:net';
import * as os from 'node:os';
import * as path from 'node:path';
import { signInWithCustomToken } from 'firebase/auth';
import * as D from 'firebase/database';
import { doc, getDoc } from 'firebase/firestore/lite';
import * as S from 'firebase/storage';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import WebSocket from 'ws';
import { hashPhoneId } from '../src/core/ciphers/phoneIdHash.ts';
import { createRequestCipher } from '../src/core/ciphers/requestCipher.ts';
import { createAlarmObject } from '../src/model/alarm/storedForm.ts';
import { createTestAlarm } from '../src/model/testing/alarms.ts';
import { generateAuthenticationToken } from './handlers/account/generateAuthenticationToken.ts';
import { DailyShares, Full } from './database/room.ts';
import { startServer, type BackendServer } from './server.ts';
import { openClient, type Client } from './tests/client.ts';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-server-'));
const pushed: { deviceToken: string; data: Record<string, string> }[] = [];
const nothing = (): void => {};

let server: BackendServer;
let anna: Client;
let ben: Client;
let annaId: string;
let benId: string;

beforeAll(async () => {
  server = await startServer({ folder, port: 0 }, () => ({
    front: { request: (_, res) => void res.end('front'), upgrade: (_, socket) => void socket.destroy() },
    wire: nothing,
    phones: {
      push: (deviceToken, data) => pushed.push({ deviceToken, data }) > 0,
      sms: () => false,
      call: () => false,
      hasNumber: () => false,
      numberOf: () => undefined,
    },
  }));
  anna = openClient(server);
  ben = openClient(server);
  [annaId, benId] = await Promise.all([anna.signUp(), ben.signUp()]);
});

afterAll(async () => {
  await Promise.all([anna.close(), ben.close()]);
  await server.close();
  fs.rmSync(folder, { recursive: true });
});

const denied = (attempt: Promise<unknown>) => expect(attempt).rejects.toThrow(/permission.denied/i);
const newId = (client: Client): string => D.push(client.at('')).key ?? '';

test('signs in only the phone to which an account belongs', async () => {
  const { appSecret, cipherKey } = server.secrets;
  const ask = (data: object, client = anna) => client.call('generateAuthenticationToken', { appSecret, ...data });

  await ask({ uid: annaId }, ben).then((reply) => expect(reply.error).toBe('Device Changed'));
  await server.services.db.ref(`users/${benId}/phoneId`).set('phone of ben');
  const refused = [
    ['Device Changed', await ask({ uid: benId, phoneId: 'another' }, ben)],
    ['Device Changed', await ask({ uid: benId }, ben)],
    ['Invalid UID', await ask({ uid: 'nobody' })],
    ['Invalid UID', await ask({ uid: `${annaId}/name` })],
    ['The backend does not know this release of the app.', await ask({ uid: annaId, appSecret: 'x' })],
    ['The request is not valid, or no longer valid.', await ask({ uid: annaId, cipher: 'x' })],
    [
      'The request is not valid, or no longer valid.',
      await ask({ uid: annaId, cipher: createRequestCipher(anna.deviceUid, cipherKey, Date.now() - 301_000) }),
    ],
    [
      'The request is not valid, or no longer valid.',
      await ask({ uid: annaId, cipher: createRequestCipher('', cipherKey, Date.now()) }),
    ],
  ] as const;
  expect(refused.map(([, reply]) => reply.error)).toEqual(refused.map(([error]) => error));
  const mayBen = async (phoneId: unknown) => (await ask({ uid: benId, phoneId }, openClient(server))).status;
  expect(await mayBen('phone of ben')).toBe('success');
  const hash = await ben.read(`users/${benId}/phoneId`);
  expect([hash, await mayBen(hash), await mayBen('phone of ben')]).toEqual([
    hashPhoneId('phone of ben'),
    'failure',
    'success',
  ]);
  await server.services.db.ref(`users/${benId}/phoneId`).set('phone of ben'); // as if it had ended half-way
  expect(await mayBen('phone of ben')).toBe('success');
  expect(await ben.read(`users/${benId}/phoneId`)).toBe(hash);

  await expect(signInWithCustomToken(ben.auth, 'x.y.z')).rejects.toThrow(/invalid-custom-token/);
  await expect(anna.auth.currentUser?.getIdToken(true)).resolves.toBeTruthy();
});

test('signs a phone in twice at once while its id is being hidden', async () => {
  const { services, secrets } = server;
  const { db } = services;
  const uid = await openClient(server).signUp();
  await db.ref(`users/${uid}/phoneId`).set('phone');
  const signIn = (through: object) =>
    generateAuthenticationToken.run(
      { uid, phoneId: 'phone', appSecret: secrets.appSecret },
      { uid, deviceUid: 'device', address: null, locale: 'en' },
      { ...services, db: through as typeof db },
    );
  let other: ReturnType<typeof signIn> | undefined;
  const slow = {
    ref(path: string) {
      const place = db.ref(path);
      const get = async () => {
        if (path === `users/${uid}/phoneId`) await (other ??= signIn(db));
        return place.get();
      };
      return new Proxy(place, {
        get: (_, name) => (name === 'get' ? get : Reflect.get(place, name).bind(place)),
      });
    },
  };
  expect([(await signIn(slow)).status, (await other)?.status]).toEqual(['success', 'success']);
});

test('answers what it does not know with a failure that names it', async () => {
  expect(await anna.call('makeCoffee', {})).toMatchObject({
    status: 'failure',
    error: expect.stringContaining('"makeCoffee"'),
  });
  expect(await anna.call('constructor', {})).toMatchObject({ status: 'failure' });
});

test('ends the sign-ins of a user who is on another phone now', async () => {
  const phone = openClient(server);
  const uid = await phone.signUp();
  await server.services.db.ref(`accounts/${uid}/signInsSince`).set(Date.now() / 1000 + 1);
  await expect(phone.auth.currentUser?.getIdToken(true)).rejects.toThrow(/token-expired/);
  await phone.close();
});

test('tells a listener of one write once, its server values worked out', async () => {
  const id = newId(anna);
  const recipient = { id: benId };
  const seen: unknown[] = [];
  D.onValue(ben.at(`alarms/${id}`), (snapshot) => void seen.push(snapshot.val()));
  await vi.waitUntil(() => seen.length === 1);
  await anna.update({
    [`alarms/${id}`]: { id, creator: annaId, recipient, name: 'Tea', date: D.serverTimestamp(), notes: null },
    [`userInfos/${benId}/backupForAlarms/${id}`]: 1,
  });
  await anna.update({ [`alarms/${id}/name`]: 'Coffee', [`alarms/${id}/lastUpdatedAt`]: 5 });
  await anna.write(`alarms/${id}`, null);
  await vi.waitUntil(() => seen.at(-1) === null && seen.length > 1);
  const date = expect.any(Number);
  expect(seen).toEqual([
    null,
    { id, creator: annaId, recipient, name: 'Tea', date },
    { id, creator: annaId, recipient, name: 'Coffee', date, lastUpdatedAt: 5 },
    null,
  ]);
});

test('gives a chat in pages and live, and counts unseen messages', async () => {
  const id = newId(anna);
  const chat = `conversations/alarms/${id}`;
  const backups = { contacts: { [benId]: { id: benId, order: 1 } } };
  await anna.write(`alarms/${id}`, { id, creator: annaId, backups });
  const keys = Array.from({ length: 50 }, () => newId(anna));
  const say = (client: Client, uid: string, key: string) =>
    client.write(`${chat}/${key}`, { id: key, text: key, createdAt: 1, userId: uid });
  await Promise.all(keys.map((key) => say(anna, annaId, key)));

  const page = async (...constraints: D.QueryConstraint[]): Promise<string[]> => {
    const found = await D.get(D.query(ben.at(chat), D.orderByKey(), ...constraints));
    return Object.keys(found.val());
  };
  expect(await page(D.limitToLast(21))).toEqual(keys.slice(-21));
  expect(await page(D.endAt(keys[29] ?? ''), D.limitToLast(21))).toEqual(keys.slice(9, 30));
  expect(await page(D.startAfter(keys[47] ?? ''))).toEqual(keys.slice(48));

  const latest = D.query(ben.at(chat), D.orderByKey(), D.limitToLast(2));
  const live: string[] = [];
  D.onChildAdded(latest, (message) => void live.push(`+${message.key}`));
  D.onChildRemoved(latest, (message) => void live.push(`-${message.key}`));
  await vi.waitUntil(() => live.length === 2);
  const answer = newId(ben);
  await say(ben, benId, answer);
  expect(live.toSorted()).toEqual([`+${keys[48]}`, `+${keys[49]}`, `+${answer}`, `-${keys[48]}`].toSorted());

  const counter = `conversations/unseenMessages/${id}/${benId}`;
  const countUp = (client: Client) => D.runTransaction(client.at(counter), (count: number | null) => (count ?? 0) + 1);
  await Promise.all(Array.from({ length: 40 }, (_, turn) => countUp(turn % 2 ? anna : ben)));
  expect(await ben.read(counter)).toBe(40);
});

test('writes what a phone left for its end before that phone is back, also when its line died unnoticed', async () => {
  const near: net.Socket[] = [];
  const relay = net.createServer((socket) => {
    near.push(socket);
    const far = net.connect(server.port, '127.0.0.1');
    socket.pipe(far, { end: false });
    far.pipe(socket);
    for (const side of [socket, far]) side.on('error', nothing);
  });
  await new Promise<void>((done) => relay.listen(0, done));
  const address = relay.address();
  const phone = openClient(server, { databasePort: typeof address === 'object' ? address?.port : undefined });
  const uid = await phone.signUp();
  const alarm = newId(phone);
  const backups = { contacts: { [annaId]: { id: annaId, order: 1 } } };
  await phone.write(`alarms/${alarm}`, { id: alarm, creator: uid, backups });
  const typing = `conversations/currentlyTyping/${alarm}/${uid}`;
  await phone.write(typing, true);
  await D.onDisconnect(phone.at(`conversations/currentlyTyping/${alarm}`)).update({ [uid]: null });
  await D.onDisconnect(phone.at(`userSettings/${uid}`)).update({ volume: 1 });
  await D.onDisconnect(phone.at(`userSettings/${uid}`)).update({ vibrate: true, timeFormat: '24' });
  await D.onDisconnect(phone.at(`userSettings/${uid}/timeFormat`)).cancel();
  await denied(D.onDisconnect(phone.at(`users/${annaId}/name`)).set('x'));
  const seen: unknown[] = [];
  D.onValue(anna.at(typing), (snapshot) => void seen.push(snapshot.val()));
  await vi.waitUntil(() => seen.length === 1);

  near.at(-1)?.destroy();
  await phone.write(typing, 'back');
  await vi.waitUntil(() => seen.at(-1) === 'back');
  expect(seen).toEqual([true, null, 'back']);
  expect(await phone.read(`userSettings/${uid}`)).toEqual({ volume: 1, vibrate: true });
  await phone.close();
  relay.close();
});

test('tells whoever is back on a new line only what has changed meanwhile', async () => {
  const own = `userSettings/${annaId}`;
  await anna.write(own, { same: 'before', other: 'before' });
  const seen: unknown[] = [];
  for (const name of ['same', 'other'])
    D.onValue(anna.at(`${own}/${name}`), (snapshot) => void seen.push(snapshot.val()));
  await vi.waitUntil(() => seen.length === 2);
  const told = vi.spyOn(WebSocket.prototype, 'send');
  anna.goOffline();
  await server.services.db.ref(`${own}/other`).set('after');
  anna.goOnline();
  await vi.waitUntil(() => seen.at(-1) === 'after');
  expect(told.mock.calls.filter(([text]) => String(text).includes('before'))).toEqual([]);
  told.mockRestore();
});

test('stops telling whoever may no longer read, a query too', async () => {
  const group = newId(anna);
  const own = server.services.db.ref(`userInfos/${benId}/groups/${group}`);
  await own.set({ id: group });
  const seen: unknown[] = [];
  const refused: string[] = [];
  const list = D.query(ben.at(`groupInfos/${group}/backupForAlarms`), D.orderByKey(), D.startAt('a'));
  D.onValue(
    list,
    (snapshot) => void seen.push(snapshot.val()),
    (error) => void refused.push(error.message),
  );
  await vi.waitUntil(() => seen.length === 1);
  await own.remove();
  await server.services.db.ref(`groupInfos/${group}/backupForAlarms/alarm`).set(1);
  await vi.waitUntil(() => refused.length === 1);
  expect(seen).toEqual([null]);
});

test('takes messages of many frames and keys of every kind', async () => {
  const big = Object.fromEntries(Array.from({ length: 100 }, (_, index) => [`k${index}`, 'ü'.repeat(2000)]));
  const value = { big, __proto__x: 1, constructor: 2, '2020-01-01 10:00': true };
  await anna.write(`userSettings/${annaId}`, value);
  await expect(anna.write(`userSettings/${annaId}`, { big: 'x'.repeat(1 << 20) })).rejects.toThrow(/too.big/i);
  expect(await anna.read(`userSettings/${annaId}`)).toEqual(value);
});

test('keeps pictures of those who may change them', async () => {
  const picture = S.ref(anna.storage, `/images/${annaId}/avatarFullImage.jpg`);
  const bytes = new Uint8Array(600_000).map((_, index) => index * 7);
  const metadata = {
    contentType: 'image/jpeg',
    cacheControl: 'public,max-age=31536000',
    customMetadata: { uid: annaId },
  };
  await S.uploadBytes(picture, bytes.slice(0, 1000), metadata);
  const address = await S.getDownloadURL(picture);
  const shown = await fetch(address);
  expect(new Uint8Array(await shown.arrayBuffer())).toEqual(bytes.slice(0, 1000));
  expect(shown.headers.get('cache-control')).toBe('public,max-age=31536000');
  expect((await S.getMetadata(picture)).customMetadata).toEqual({ uid: annaId });

  await S.uploadBytesResumable(picture, bytes, metadata);
  expect(new Uint8Array(await S.getBytes(picture))).toEqual(bytes);
  expect((await fetch(address)).status).toBe(403); // it went with the old picture

  const foreign = S.ref(ben.storage, `/images/${annaId}/avatarFullImage.jpg`);
  await expect(S.uploadBytes(foreign, bytes, metadata)).rejects.toThrow(/unauthorized/);
  await expect(S.uploadBytes(picture, bytes, { contentType: 'text/html' })).rejects.toThrow(/unauthorized/);
  await expect(S.uploadBytes(picture, bytes, { ...metadata, cacheControl: 'a\nb' })).rejects.toThrow();
  await expect(S.uploadBytes(picture, new Uint8Array(11 << 20), metadata)).rejects.toThrow();
  await S.deleteObject(picture);
  await expect(S.getDownloadURL(picture)).rejects.toThrow(/object-not-found/);
});

test('a user who fills the disk with pictures is told so at once', async () => {
  const picture = S.ref(anna.storage, `/images/${annaId}/avatarFullImage.jpg`);
  const take = vi.spyOn(DailyShares.prototype, 'take').mockImplementation(() => {
    throw new Full('Too much');
  });
  await expect(S.uploadBytes(picture, new Uint8Array(9), { contentType: 'image/jpeg' })).rejects.toThrow(/quota/i);
  expect(take.mock.calls).toEqual([[annaId, 9]]);
  take.mockRestore();
});

test('takes each piece of a picture once, and keeps no heap of pictures that were given up', async () => {
  const authorization = `Firebase ${await anna.auth.currentUser?.getIdToken()}`;
  const send = (address: string, command: string, body: string) => {
    const headers = { authorization, 'x-goog-upload-command': command, 'x-goog-upload-offset': '0' };
    return fetch(address, { method: 'POST', headers, body });
  };
  const start = async (): Promise<string> => {
    const address = `http://localhost:${server.port}/v0/b/x/o?name=images/${annaId}/avatarFullImage.jpg`;
    const started = await send(address, 'start', '{"contentType":"image/jpeg"}');
    return started.headers.get('x-goog-upload-url') ?? '';
  };
  const givenUp = await start();
  const status = async (address: string) => (await send(address, 'upload', 'abc')).status;
  expect([await status(givenUp), await status(givenUp)]).toEqual([200, 503]);
  for (let others = 0; others < 5; others++) await start();
  expect(await status(givenUp)).toBe(404);
});

test('lets go of a client that asks and does not read', async () => {
  const own = `userSettings/${annaId}`;
  await server.services.db.ref(own).set({ large: 'x'.repeat(4 << 20) });
  const socket = new WebSocket(`ws://localhost:${server.port}/.ws?v=5&ns=x`);
  const ask = (a: string, b: object) => socket.send(JSON.stringify({ t: 'd', d: { r: 1, a, b } }));
  await once(socket, 'message');
  ask('auth', { cred: await anna.auth.currentUser?.getIdToken() });
  ask('o', { p: `${own}/large`, d: 'gone' });
  socket.pause();
  for (let turn = 0; turn < 40; turn++) ask('g', { p: own });
  await vi.waitUntil(() => server.database.read([...own.split('/'), 'large'], 'backend') === 'gone');
  socket.terminate();
});

const hasIp6 = Object.values(os.networkInterfaces()).some((all) => all?.some(({ address }) => address === '::1'));

test.runIf(hasIp6)('reaches its own database wherever it listens', async () => {
  const elsewhere = await startServer({ folder: path.join(folder, 'elsewhere'), port: 0, host: '::1' });
  expect((await elsewhere.services.db.ref('users').get()).exists()).toBe(false);
  await elsewhere.close();
});

test('reads single documents', async () => {
  server.database.write(['documents', 'enterpriseAccounts'], { acme: { name: 'Acme', seats: 3, on: true } }, 'backend');
  expect((await getDoc(doc(anna.documents, 'enterpriseAccounts/acme'))).data()).toEqual({
    name: 'Acme',
    seats: 3,
    on: true,
  });
  expect((await getDoc(doc(anna.documents, 'enterpriseAccounts/none'))).exists()).toBe(false);
});

test('pushes a text to the phone of another user, unless that user has blocked the sender', async () => {
  const userInfo = {
    type: 'newAlarmMessage',
    alarmName: 'Tea',
    participantName: 'Anna',
    messageText: 'Hi {{alarmName}}',
  };
  const send = (client: Client, data: object = {}) =>
    client.call('sendPushNotification', {
      uid: benId,
      notification: { notificationKey: 'NewAlarmMessage', userInfo, category: '' },
      ...data,
    });
  await server.services.db.ref(`connections/${benId}/${annaId}`).set({ name: 'Anna' });
  expect(await send(anna)).toMatchObject({ status: 'failure' });
  await ben.update({ [`userInfos/${benId}/deviceInfo`]: { deviceToken: 'token of ben', os: 'android' } });
  expect(await send(anna)).toEqual({ status: 'success' });
  const data = { ...userInfo, category: '', message: 'Anna (Tea): Hi {{alarmName}}' };
  expect(pushed).toEqual([{ deviceToken: 'token of ben', data }]);

  expect(await send(anna, { fromUid: benId })).toMatchObject({ error: 'Another user is signed in.' });
  expect(await send(openClient(server))).toMatchObject({ error: 'Nobody is signed in.' });
  await ben.write(`userInfos/${benId}/blockedContacts/${annaId}`, true);
  const tea = createAlarmObject(createTestAlarm({ id: 'tea', creator: benId }));
  await server.services.db.ref('alarms/tea').set(JSON.parse(JSON.stringify(tea)));
  for (const alarmId of ['', 'tea']) {
    const notification = { notificationKey: 'NewAlarmMessage', userInfo: { ...userInfo, alarmId }, category: '' };
    expect(await send(anna, { notification })).toMatchObject({ status: 'failure' });
  }
  expect(pushed).toHaveLength(1);
});

test('refuses other pages and hands on what it does not know', async () => {
  const ask = async (address: string, init?: RequestInit) => {
    const answer = await fetch(`http://localhost:${server.port}${address}`, init);
    return [answer.status, await answer.text()];
  };
  const call = (headers: Record<string, string>) =>
    ask('/demo-quorel/us-central1/createUserWithoutMobileNumberHttps', { method: 'POST', headers, body: '{}' });
  expect((await call({ 'content-type': 'text/plain' }))[0]).toBe(400);
  expect((await call({ 'content-type': 'application/json', origin: 'http://elsewhere.com' }))[0]).toBe(403);
  expect((await call({ 'content-type': 'application/json', authorization: 'Bearer x.y.z' }))[0]).toBe(401);
  expect(await ask('/ip')).toEqual([200, '{"ip":"127.0.0.1"}']);
  expect(await ask('/app/')).toEqual([200, 'front']);
});
