import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { phone } from '../src/core/phone.ts';
import { createRequestCipher } from '../src/core/ciphers/requestCipher.ts';
import { createAlarmObject } from '../src/model/alarm/storedForm.ts';
import { connectionPath } from '../src/model/paths.ts';
import { createTestAlarm, createTestParticipant } from '../src/model/testing/alarms.ts';
import { startServer, type BackendServer } from './server.ts';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-deploy-'));
const projectPackages = ['app', 'database', 'messaging', 'storage'].map((name) => `firebase-admin/${name}`);
const sent: { token: string; apns: object }[] = [];

/** The service for pushes, where a token can be the code of its refusal. */
async function send(push: (typeof sent)[number]): Promise<void> {
  if (push.token.startsWith('messaging/')) throw Object.assign(new Error('Refused'), { code: push.token });
  sent.push(push);
}

const picture = await sharp({ create: { width: 9, height: 9, channels: 3, background: 'red' } })
  .jpeg()
  .toBuffer();

let server: BackendServer;
let functions: object;
const { website } = phone.build;

/** A real project's functions, on the local database. */
beforeAll(async () => {
  server = await startServer({ folder, port: 0 });
  vi.stubEnv('QUOREL_CIPHER_KEY', 'key');
  vi.stubEnv('EXPO_PUBLIC_WEBSITE', 'https://ours.example');
  vi.stubEnv('FIREBASE_CONFIG', JSON.stringify({ databaseURL: 'https://one.firebaseio.com', storageBucket: 'one' }));
  vi.doMock('firebase-admin/app', () => ({ initializeApp: () => ({ options: {} }) }));
  vi.doMock('firebase-admin/database', () => ({ getDatabase: () => server.services.db }));
  vi.doMock('firebase-admin/messaging', () => ({ getMessaging: () => ({ send }) }));
  const file = { exists: async () => [true], download: async () => [picture], save: async () => {} };
  vi.doMock('firebase-admin/storage', () => ({
    getStorage: () => ({ bucket: () => ({ file: () => file }) }),
    getDownloadURL: async () => 'address',
  }));
  functions = (await import('./deploy.ts')).default;
});

afterAll(async () => {
  projectPackages.forEach((name) => vi.doUnmock(name));
  vi.unstubAllEnvs();
  phone.build.website = website;
  await server.close();
  fs.rmSync(folder, { recursive: true });
});

/** As the app asks: Anna is signed in. */
const ask = (name: string, data: object, auth: object = { uid: 'anna', token: {} }) =>
  Reflect.get(functions, `${name}Https`).run({
    data: { ...data, cipher: createRequestCipher('device', 'key', Date.now()) },
    auth,
    rawRequest: { header: () => '192.0.2.1, 192.0.2.2' },
  });

test('all whose phones can be reached are told, whatever is wrong with the others', async () => {
  const phones = {
    ben: 'messaging/invalid-argument', // as that of a played phone after an import
    cleo: 'messaging/registration-token-not-registered',
    dora: 'messaging/internal-error',
    emil: 'phone of Emil',
  };
  const people = Object.keys(phones);
  const alarm = createTestAlarm({ backupContacts: people.map((id) => createTestParticipant(id)) });
  const tokens = Object.entries(phones).map(([id, token]) => [`userInfos/${id}/deviceInfo/deviceToken`, token]);
  await server.services.db.ref().update({
    [`alarms/${alarm.id}`]: JSON.parse(JSON.stringify(createAlarmObject(alarm))),
    [`userInfos/anna/alarms/${alarm.id}`]: alarm.date,
    ...Object.fromEntries(tokens),
  });
  const log = vi.spyOn(console, 'log');
  const logError = vi.spyOn(console, 'error').mockReturnValue();
  const call = () => ask('notifyParticipantsOfTimezoneChange', { participantIds: JSON.stringify(people) });
  expect(await call()).toEqual({ status: 'success' });
  expect(await call()).toEqual({ status: 'success' });
  expect(sent.splice(0).map(({ token }) => token)).toEqual(['phone of Emil', 'phone of Emil']);
  expect(logError.mock.calls.map(([text]) => text).toSorted()).toEqual([
    'Somebody was not told of a new time zone.',
    'Somebody was not told of a new time zone.',
    'The service does not take a push for this phone.',
    'The service does not take a push for this phone.',
  ]);
  expect(log).toHaveBeenCalledExactlyOnceWith('"x-forwarded-for" has 2 entries. Number 1 from the end is taken.');
  vi.restoreAllMocks();
});

test('an iPhone shows what has a text, with its buttons, and is woken in any case', async () => {
  await server.services.db.ref().update({
    [connectionPath('fay', 'anna')]: true,
    'userInfos/fay/deviceInfo/deviceToken': 'phone of Fay',
    'userSettings/fay/notificationSettings/alarmChatNotifictions': false,
  });
  const shown = { 'apns-push-type': 'alert', 'apns-priority': '10' };
  const alert = { alert: expect.stringContaining('Tea'), sound: 'default', contentAvailable: true };
  const pushes = [
    ['AddedAsBackupNotification', 'normalAlarm', 'accept_reject', shown, { ...alert, category: 'accept_reject' }],
    ['AddedAsParticipantNotification', 'instantAlarm', '', shown, { ...alert, 'interruption-level': 'time-sensitive' }],
    ['AlarmNameChangedNotification', undefined, '', shown, alert],
    // Fay wants to hear nothing of chats.
    [
      'NewAlarmMessage',
      undefined,
      '',
      { 'apns-push-type': 'background', 'apns-priority': '5' },
      { contentAvailable: true },
    ],
  ] as const;
  for (const [notificationKey, alarmCreationMode, category, headers, aps] of pushes) {
    const userInfo = { alarmName: 'Tea', prevAlarmName: 'Tea', newAlarmName: 'Tea', alarmCreationMode };
    await ask('sendPushNotification', { uid: 'fay', notification: { notificationKey, userInfo, category } });
    const push = { token: 'phone of Fay', apns: { headers, payload: { aps } } };
    expect(sent.splice(0), notificationKey).toEqual([expect.objectContaining(push)]);
  }
});

test('advice on a phone leads to the website of the project, and a phone that names no maker is asked to say more', async () => {
  const device = { os: 'android', model: 'Redmi', apiLevel: 30, locale: 'en' };
  const found = await ask('getAdditionalSetupInstructions', { ...device, manufacturer: 'xiaomi' });
  expect(found.additionalSetupInstructions.instructions).toMatch(/https:\/\/ours\.example\/setup-mi$/);
  expect(await ask('getAdditionalSetupInstructions', device)).toMatchObject({ status: 'failure' });
});

test('a browser that was logged out is let in no more, though its token runs on', async () => {
  const since = server.services.db.ref('accounts/anna/signInsSince');
  await since.set(100);
  const call = (time: number) => ask('addConnections', { uids: 'anna' }, { uid: 'anna', token: { auth_time: time } });
  expect([await call(99), await call(100)]).toMatchObject([{ status: 'failure' }, { status: 'success' }]);
  await since.remove();
});

test("only members change what lists show of a group's picture, and users their own", async () => {
  server.database.write([], { 'users/anna/name': 'Anna', 'userInfos/anna/groups/-us/id': '-us' }, 'backend');
  const findShown = async (owner: string, uploadedBy: string | undefined, place: string) => {
    const data = { name: `images/${owner}/avatarFullImage.jpg`, metadata: { uploadedBy } };
    await Reflect.get(functions, 'storeThumbnail').run({ data });
    return server.database.read([...place.split('/'), 'images', 'avatarThumbnailUrl'], 'backend');
  };
  expect(await findShown('-us', 'eve', 'groups/-us')).toBe(null);
  expect(await findShown('-us', 'anna', 'groups/-us')).toBe('address');
  expect(await findShown('anna', undefined, 'userInfos/anna')).toBe('address'); // as earlier releases store it
});

test('keys that stop phones go from all pages of the database, once', async () => {
  const keyOf = (id: number) => ([7, 449].includes(id) ? 'hasOwnProperty' : 'a');
  const lists = Object.fromEntries(Array.from({ length: 450 }, (_, id) => [`u${id}`, { alarms: { [keyOf(id)]: 1 } }]));
  server.database.write([], { userInfos: lists }, 'backend');
  const pages: string[] = [];
  vi.stubGlobal('fetch', async (address: string) => {
    const { pathname, searchParams } = new URL(address);
    const place = pathname.slice(1).replace('.json', '');
    const query = { i: '.key', l: Number(searchParams.get('limitToFirst')), vf: 'l' } as const;
    const start = searchParams.get('startAt');
    pages.push(place);
    return Response.json(
      server.database.read([place], 'backend', { ...query, ...(start && { sp: JSON.parse(start) }) }),
    );
  });
  const clean = () => Reflect.get(functions, 'removeDeletedAlarms').run({});
  await clean();
  expect(JSON.stringify(server.database.root)).not.toContain('hasOwnProperty');
  expect(pages.filter((place) => place === 'userInfos')).toHaveLength(3);
  const { length } = pages;
  await clean();
  vi.unstubAllGlobals();
  expect(pages).toHaveLength(length);
});

test('without a provider of mails an export fails, and whoever leaves may write why', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  expect(await ask('sendAccountBackup', { email: 'anna@example.com' })).toMatchObject({
    status: 'failure',
    error: 'The mail could not be sent.',
  });
  expect(await ask('sendFeedbackEmail', { type: 'Account deletion', feedback: '' })).toEqual({ status: 'success' });
  vi.restoreAllMocks();
});
