import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../../backend/clock';
import { moveAccount } from '../../../backend/handlers/account/moveAccount';
import { openCompanion } from '../../../backend/tests/companion';
import { seal } from '../../core/ciphers/cipher';
import { waitForTime } from '../../core/Utils';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { closeBackend, idOf, openUser, startBackend, type TestBackend, type TestPhone } from '../testing/phone';

let backend: TestBackend;
let phone: TestPhone;
let uid: string;
let opened = 0;

beforeAll(async () => {
  backend = await startBackend();
});
beforeEach(async () => {
  phone = await openUser(backend, 'Anna');
  uid = idOf(phone);
});
afterEach(() => {
  clock.turned = 0;
});
afterAll(() => closeBackend(backend));

const read = async (path: string): Promise<unknown> => (await backend.services.db.ref(path).get()).val();
const open = () => openCompanion(backend, `session-${(opened += 1)}`);
type Companion = ReturnType<typeof open>;

async function pair(): Promise<Companion> {
  const companion = open();
  await phone.store.dispatch(phone.sync.pairWebCompanion(companion.code));
  await companion.signIn();
  return companion;
}

/** It reads nothing any more, and its key gets no token. */
async function expectOut({ client, readAnswer }: Companion): Promise<void> {
  await vi.waitUntil(() => client.auth.currentUser === null);
  await expect(client.read(`userInfos/${uid}`)).rejects.toThrow(/permission.denied/i);
  await expect(client.signIn(...(await readAnswer()))).rejects.toThrow('Device Changed');
}

test('a browser signs in with a key of its own, and a second one takes its place', async () => {
  const seen: unknown[] = [];
  backend.services.db.ref(`userInfos/${uid}/activeSessionId`).on('value', (id) => seen.push(id.val()));
  const first = await pair();
  expect(await read('quorelOnWebHandshake')).toBeNull();
  const [, key] = await first.readAnswer();
  const { deviceUid, phoneId } = phone.storage.texts;
  expect([deviceUid, phoneId, undefined]).not.toContain(key);
  await first.client.signIn(uid, key); // as after a restart
  expect(await first.client.read(`users/${uid}/name`)).toBe('Anna');

  const second = await pair();
  await expectOut(first);
  expect(await second.client.read(`users/${uid}/name`)).toBe('Anna');
  expect(await phone.sync.loadWebSession()).toMatchObject({ browser: 'Browser session-2' });
  expect(seen).toEqual([null, 'session-1', 'session-2']);
  await vi.waitUntil(() => phone.auth.currentUser?.uid === uid && phone.sync.isAppDataLoaded());
  expect(phone.alerts).toEqual([]);
});

test('a phone that is put away while the next browser signs in goes on hearing of alarms', async () => {
  await pair();
  const next = open();
  await phone.store.dispatch(phone.sync.pairWebCompanion(next.code));
  await phone.store.dispatch(phone.sync.registerPushToken());
  phone.leaveHome();
  await next.signIn();

  const ben = await openUser(backend, 'Ben');
  const backupContacts = [createTestParticipant(uid, { order: 1, responseStatus: 'Accept' })];
  const date = Date.now() + 3_600_000;
  ben.store.dispatch(ben.sync.addAlarm(createTestAlarm({ id: '-new', creator: idOf(ben), date, backupContacts })));
  await vi.waitUntil(() => phone.alarmClock.rings.has('-new'));
});

test('a browser that does not describe itself can be logged out all the same', async () => {
  const companion = open();
  await phone.store.dispatch(phone.sync.pairWebCompanion(companion.code));
  await companion.client.signIn(...(await companion.readAnswer()));
  expect(await phone.sync.loadWebSession()).toEqual({});
});

test('a browser is logged out from either side', async () => {
  const first = await pair();
  await first.logOut();
  await expectOut(first);

  const second = await pair();
  expect(await phone.store.dispatch(phone.sync.endWebSession())).toBe(true);
  await expectOut(second);
  expect([await phone.sync.loadWebSession(), await read(`userInfos/${uid}/sessions`)]).toEqual([null, null]);
});

test('a browser that is logged out while it signs in does not stay', async () => {
  const companion = open();
  await phone.store.dispatch(phone.sync.pairWebCompanion(companion.code));
  const { services } = backend;
  const { customToken } = services;
  let ending: Promise<boolean> | undefined;
  vi.spyOn(services, 'customToken').mockImplementationOnce(async (id) => {
    ending = phone.store.dispatch(phone.sync.endWebSession());
    await Promise.race([ending, waitForTime(300)]);
    return customToken(id);
  });
  await companion.client.signIn(...(await companion.readAnswer())).catch(() => {}); // too late for its token
  expect(await ending).toBe(true);
  await expectOut(companion);
});

test('a browser does not come along when the account moves to another phone', async () => {
  const companion = await pair();
  await moveAccount(uid, { phoneId: 'new phone', deviceUid: 'new device', os: 'android' }, backend.services);
  await expectOut(companion);
  expect(await read(`userInfos/${uid}/activeSessionId`)).toBeNull();
});

test('a browser does not pass for the next phone', async () => {
  const { client } = await pair();
  const { appSecret } = backend.secrets;
  const claim = { uid, phoneId: 'its own', phoneSince: Date.now() + 1000, appSecret };
  expect(await client.call('generateAuthenticationToken', claim)).toMatchObject({ error: 'Device Changed' });
  expect(await read(`accounts/${uid}/phoneId`)).toBeNull();
  await client.auth.currentUser?.getIdToken(true);
  expect(await client.call('generateAuthenticationToken', claim)).toMatchObject({ error: 'Device Changed' });
});

test('without a line nothing ends, and the user is told', async () => {
  const companion = await pair();
  phone.setNetwork(false);
  expect(await phone.store.dispatch(phone.sync.endWebSession())).toBe(false);
  expect(phone.alerts).toEqual([expect.stringContaining('offline')]);
  expect(await companion.client.read(`userInfos/${uid}/activeSessionId`)).toMatch('session');
});

test('whoever asks for the browser on a dead line learns soon that there is none', async () => {
  phone.setLine(false);
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const outcome = phone.sync.loadWebSession().catch(String);
  await vi.advanceTimersByTimeAsync(16_000);
  vi.useRealTimers();
  expect(await outcome).toContain('offline');
});

test('an answer is there for a minute', async () => {
  const late = open();
  await phone.store.dispatch(phone.sync.pairWebCompanion(late.code));
  const [, key] = await late.readAnswer();
  const stranger = open().client;
  const [path] = Object.keys(Object(await read('quorelOnWebHandshake')));
  const readByStranger = () => stranger.read(`quorelOnWebHandshake/${path}`);
  await expect(stranger.read('quorelOnWebHandshake')).rejects.toThrow(/permission.denied/i);
  expect(await readByStranger()).toEqual(expect.any(String));
  clock.turned = 61_000;
  await expect(readByStranger()).rejects.toThrow(/permission.denied/i);
  await expect(late.client.signIn(uid, key)).rejects.toThrow('Device Changed');
  await pair();
  expect(await read('quorelOnWebHandshake')).toBeNull();
});

test.each<[string, (secret: string) => string]>([
  ['with another secret', () => seal('quorel-web-companion:id', 'another')],
  ['that is plain text', () => 'quorel-web-companion:id'],
  ['of something else', (secret) => seal('something:id', secret)],
  ['without a session', (secret) => seal('quorel-web-companion', secret)],
  ['with an empty session', (secret) => seal('quorel-web-companion:', secret)],
  ['that leads elsewhere', (secret) => seal('quorel-web-companion:a/b', secret)],
])('a code %s is not answered', async (_, create) => {
  await phone.store.dispatch(phone.sync.pairWebCompanion(create(backend.secrets.appSecret)));
  expect(phone.alerts).toEqual(['Invalid QR code scanned.']);
  expect(await read('quorelOnWebHandshake')).toBeNull();
});

test('what follows the session in a code is no part of it', async () => {
  const code = seal('quorel-web-companion:last:more', backend.secrets.appSecret);
  await phone.store.dispatch(phone.sync.pairWebCompanion(code));
  expect(Object.keys(Object(await read('quorelOnWebHandshake')))).toEqual(['last']);
});
