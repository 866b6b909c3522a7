import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import * as D from 'firebase/database';
import { getBytes, ref as storageRef, uploadBytes } from 'firebase/storage';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { addTranslation } from '../../../src/core/I18n.ts';
import { hashPhoneId } from '../../../src/core/ciphers/phoneIdHash.ts';
import { createRequestCipher } from '../../../src/core/ciphers/requestCipher.ts';
import { clock } from '../../clock.ts';
import { newsBetween } from '../../releases.ts';
import { startServer, type BackendServer } from '../../server.ts';
import { openClient, type Client, type Reply } from '../../tests/client.ts';
import { answerCall } from '../answerCall.ts';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-sign-up-'));
const nothing = (): void => {};

/** By device. */
const numbers = new Map<string, string>();
const received: { by: 'sms' | 'call'; number: string; text: string }[] = [];
const opened: Client[] = [];
let server: BackendServer;

beforeAll(async () => {
  server = await startServer({ folder, port: 0 }, () => ({
    front: { request: nothing, upgrade: nothing },
    wire: nothing,
    phones: {
      push: () => true,
      sms: (number, text) => received.push({ by: 'sms', number, text }) > 0,
      call: (number, text) => received.push({ by: 'call', number, text }) > 0,
      hasNumber: (number) => [...numbers.values()].includes(number),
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

let phones = 0;

/** A phone with a number of its own. What it asks for concerns that number, unless told otherwise. */
function openPhone(countryCode = '49') {
  const mobileNumber = `151234567${String(++phones).padStart(2, '0')}`;
  const client = openClient(server);
  opened.push(client);
  numbers.set(client.deviceUid, `+${countryCode}${mobileNumber}`);
  const own = { countryCode, mobileNumber, cca2: 'DE', os: 'android', name: mobileNumber, phoneId: `phone ${phones}` };
  const ask = (name: string, data: object = {}): Promise<Reply> => client.call(name, { ...own, ...data });
  return {
    client,
    own,
    ask,
    send: (data: object = {}) => ask('sendVerificationCode', { purpose: 'userRegistration', ...data }),
    verify: (code: string, data: object = {}) => ask('verifyCode', { requestId: 'another', code, ...data }),
  };
}
type Phone = ReturnType<typeof openPhone>;

/** The next message to that phone. */
async function messageTo({ client }: Phone): Promise<(typeof received)[number]> {
  const next = await vi.waitUntil(() => received.find(({ number }) => number === numbers.get(client.deviceUid)));
  received.splice(received.indexOf(next), 1);
  return next;
}

/** Its code, read as the app does it. */
async function codeOn(phone: Phone): Promise<string> {
  const next = await messageTo(phone);
  expect(next.text).toContain('Quorel');
  return /\d{4}/.exec(next.text.replaceAll(', ', ''))?.[0] ?? '';
}

const wrong = (code: string): string => (code === '1111' ? '2222' : '1111');
const outcomeOf = ({ status, errorCode }: Pick<Reply, 'status' | 'errorCode'>): string => errorCode ?? status;

test('a number gets an account, which moves to the phone that proves the number next', async () => {
  const first = openPhone();
  const { db } = server.services;
  expect(outcomeOf(await first.send())).toBe('success');
  expect(received).toEqual([]); // the app listens only once it has the reply
  const signedUp = await first.verify(await codeOn(first));
  const uid = signedUp.result?.uid ?? '';
  expect(signedUp.result).toEqual({ uid: expect.any(String), existingUser: false });
  const { mobileNumber, name, phoneId } = first.own;
  const user = {
    name,
    mobileNumber,
    countryCode: '49',
    cca2: 'DE',
    phoneId: hashPhoneId(phoneId),
    shownWelcomeAlarms: false,
  };
  expect((await db.ref(`users/${uid}`).get()).val()).toEqual(user);
  expect((await db.ref(`userInfos/${uid}`).get()).val()).toEqual({ joinDate: expect.any(Number), deviceOs: 'android' });

  await first.client.signIn(uid, phoneId);
  await first.client.update({
    [`users/${uid}/name`]: 'Anna',
    [`userInfos/${uid}/deviceInfo`]: { deviceToken: 'token' },
    [`userInfos/${uid}/alarms/a`]: 1,
    [`userInfos/${uid}/alarms/b`]: 2,
  });
  const seen: unknown[] = [];
  D.onValue(first.client.at(`userSettings/${uid}`), (settings) => void seen.push(settings.val()), nothing);
  await vi.waitUntil(() => seen.length === 1);

  const second = openPhone();
  const sameNumber = { mobileNumber: `0${mobileNumber}` };
  await second.send(sameNumber);
  const restored = await second.verify(await codeOn(first), sameNumber);
  expect(restored.result).toEqual({ uid, existingUser: true, alarms: { a: 1, b: 2 } });
  await second.client.signIn(uid, second.own.phoneId);
  expect(await second.client.read(`userInfos/${uid}/deviceInfo`)).toBe(null);
  await second.client.write(`userSettings/${uid}`, { volume: 1 });

  await vi.waitUntil(() => first.client.auth.currentUser === null);
  await expect(first.client.read(`users/${uid}`)).rejects.toThrow(/permission.denied/i);
  await expect(first.client.signIn(uid, phoneId)).rejects.toThrow('Device Changed');
  expect(seen).toEqual([null]);

  expect((await second.send(sameNumber)).result).toEqual({ requestId: expect.any(String) });
  await second.client.auth.signOut();
  expect((await second.send(sameNumber)).result).toEqual({ preVerified: true, uid, phoneId: second.own.phoneId });
  expect((await first.send()).result).toEqual({ requestId: expect.any(String) });
});

test('a code is for one number and one phone, for a few tries and a short time', async () => {
  const phone = openPhone();
  const other = openPhone();
  const said: [string, string][] = [];
  const note = async (what: string, reply: Promise<Reply>): Promise<void> =>
    void said.push([what, outcomeOf(await reply)]);

  await note('no code yet', phone.verify('1234'));
  await note('sent', phone.send());
  await note('sent again at once', phone.send());
  await note('to another number', phone.send(other.own));
  await note('from another phone', other.send(phone.own));
  const [code] = [await codeOn(phone), await codeOn(phone), await codeOn(other)];
  await note('wrong', phone.verify(wrong(code)));
  await note('wrong again', phone.verify(wrong(code)));
  await note('wrong a last time', phone.verify(wrong(code)));
  await note('right, but used up', phone.verify(code));
  await note('a new one', phone.send());
  clock.turned += 30_000;
  await note('the same once more', phone.send());
  await note('by a call', phone.ask('sendCodeOnCall'));
  clock.turned += 30_000;
  await note('by a call, later', phone.ask('sendCodeOnCall'));
  const second = await codeOn(phone);
  expect([await codeOn(phone), await codeOn(phone)]).toEqual([second, second]);
  clock.turned += 300_000;
  await note('right, but too late', phone.verify(second));
  await note('sent after that', phone.send());
  const last = await codeOn(phone);
  await note('without a phone id', phone.verify(last, { phoneId: null }));
  const cipher = createRequestCipher('constructor', server.secrets.cipherKey, clock.now());
  await note('without a code, by a device named like a part of every object', phone.ask('verifyCode', { cipher }));
  const both = await Promise.all([phone.verify(last), phone.verify(last, { phoneId: 'another' })]);
  expect(both.map(outcomeOf).toSorted()).toEqual(['17', 'success']);

  await note('several calling codes', phone.send({ countryCode: '1809,1829' }));
  await note('a path', phone.send({ mobileNumber: '1/2' }));
  await note('a number without a phone', phone.send({ mobileNumber: '15199999999' }));
  await note('that number again', phone.send({ mobileNumber: '15199999999' }));
  clock.turned += 3 * 24 * 3600_000;
  await note('days later', other.send());
  clock.turned = 0;
  await note('after a restart, which sets the clock back', other.send());
  expect(said).toEqual([
    ['no code yet', '17'],
    ['sent', 'success'],
    ['sent again at once', '10'],
    ['to another number', 'success'],
    ['from another phone', 'success'],
    ['wrong', '16'],
    ['wrong again', '16'],
    ['wrong a last time', '17'],
    ['right, but used up', '17'],
    ['a new one', 'success'],
    ['the same once more', 'success'],
    ['by a call', '10'],
    ['by a call, later', 'success'],
    ['right, but too late', '17'],
    ['sent after that', 'success'],
    ['without a phone id', '25'],
    ['without a code, by a device named like a part of every object', '2'],
    ['several calling codes', '24'],
    ['a path', '24'],
    ['a number without a phone', '27'],
    ['that number again', '27'],
    ['days later', 'success'],
    ['after a restart, which sets the clock back', 'success'],
  ]);
});

test('strangers neither flood a number nor guess its code, and their guesses are not held against its owner', async () => {
  const owner = openPhone();
  await owner.send();
  const code = await codeOn(owner);
  for (const stranger of [openPhone(), openPhone(), openPhone()]) {
    await stranger.send(owner.own);
    for (const outcome of ['16', '16', '17', '17'])
      expect(outcomeOf(await stranger.verify('?', owner.own))).toBe(outcome);
  }
  expect(outcomeOf(await owner.verify(code))).toBe('success');

  let devices = 0;
  /** Asks for codes as one invented device after the other. */
  const flood = async (phone: Phone, address: string | null, times: number): Promise<string> => {
    const said: string[] = [];
    for (let time = 0; time < times; time++) {
      const cipher = createRequestCipher(`invented ${++devices}`, server.secrets.cipherKey, clock.now());
      const sent = { ...phone.own, cipher };
      said.push(outcomeOf(await answerCall('sendCodeOnCall', sent, { uid: null, address }, server.services)));
    }
    return said.join(' ');
  };
  expect(await flood(owner, null, 8)).toBe(`${'success '.repeat(6)}26 26`);
  clock.turned += 25 * 3600_000;
  expect(await flood(owner, '192.0.2.1', 7)).toBe(`${'success '.repeat(5)}26 26`);
  expect(await flood(owner, '192.0.2.2', 1)).toBe('success');

  for (let number = 0; number < 3; number++) await flood(openPhone(), '2001:db8::1', 10);
  expect(await flood(openPhone(), '2001:db8::2:1', 1)).toBe('26');
  expect(await flood(openPhone(), '2001:db8:1::1', 1)).toBe('success');
  expect(await flood(openPhone(), null, 1)).toBe('success');
});

test('a number that the phone offers needs no code only where it is known to be in that phone', async () => {
  const phone = openPhone();
  const other = openPhone();
  const typed = `0${phone.own.mobileNumber}`;
  const own = await phone.ask('registerPreVerifiedUser', { mobileNumber: typed, name: typed });
  expect(own.result).toEqual({ uid: expect.any(String), existingUser: false });
  expect(outcomeOf(await other.ask('registerPreVerifiedUser', { mobileNumber: phone.own.mobileNumber }))).toBe('28');
  // Until there is a name, the sign-up goes on where it broke off.
  expect((await phone.ask('registerPreVerifiedUser')).result).toEqual({ ...own.result, alarms: {} });
});

test('whoever did not hear that the code was right may send it again, and nobody else', async () => {
  const phone = openPhone();
  await phone.send();
  const code = await codeOn(phone);
  const { result } = await phone.verify(code);
  expect((await phone.verify(code)).result).toEqual({ ...result, alarms: {} });
  expect(outcomeOf(await phone.verify(code, { phoneId: 'another' }))).toBe('17');

  const next = openPhone();
  const { mobileNumber } = phone.own;
  await next.send({ mobileNumber });
  expect((await next.verify(await codeOn(phone), { mobileNumber })).result?.uid).toBe(result?.uid);
  await next.client.signIn(String(result?.uid), next.own.phoneId);
  expect(outcomeOf(await phone.verify(code))).toBe('17');
});

test('codes come by a call where text messages do not arrive, in the language of the account', async () => {
  const phone = openPhone('62');
  const uid = await phone.client.signUp();
  await phone.client.write(`userInfos/${uid}/deviceLocale`, 'xa-DE');
  addTranslation('xa', { verificationCall: 'Hier ist Quorel: {{spokenCode}}.' });
  await phone.send();
  const text = expect.stringMatching(/^Hier ist Quorel: \d, \d, \d, \d\.$/);
  expect(await messageTo(phone)).toMatchObject({ by: 'call', text });
  const reply = await phone.ask('getBlacklistedCountryCodesForCodeOnCall');
  expect(reply).toEqual({ status: 'success', blacklistedCountryCodesForCodeOnCall: expect.stringMatching(/^\["\d+"/) });
});

test('whoever signs up gets code and refusals in the language of the phone', async () => {
  const phone = openPhone();
  addTranslation('xb', {
    verificationTextMessage: 'Quorel: {{code}}',
    verificationCall: 'Hallo',
    codeWrong: 'Falsch.',
  });
  await phone.send({ locale: 'xb-AT' });
  expect(await messageTo(phone)).toMatchObject({ by: 'sms', text: expect.stringMatching(/^Quorel: \d{4}$/) });
  expect((await phone.verify('wrong', { locale: 'xb-AT' })).error).toBe('Falsch.');
  clock.turned += 3600_000;
  await phone.ask('sendCodeOnCall', { locale: 'xb-AT' });
  expect(await messageTo(phone)).toMatchObject({ by: 'call', text: 'Hallo' });
});

test('a new name reaches those who know the user, a new number only the contacts among them', async () => {
  const [anna, ben] = [openPhone(), openPhone()];
  const [annaId, benId] = await Promise.all([anna.client.signUp(), ben.client.signUp()]);
  const connection = { name: 'A', mobileNumber: '1', countryCode: '49' };
  const { db } = server.services;
  const ofAnna = { [benId]: connection, eve: connection, gone: connection };
  await db
    .ref('connections')
    .set({ [benId]: { [annaId]: connection }, eve: { [annaId]: connection }, [annaId]: ofAnna });
  await db.ref(`userInfos/${annaId}/contacts/${benId}`).set({ id: benId });
  await db.ref(`users/${annaId}`).update({ mobileNumber: '2', countryCode: '43' });
  await anna.client.write(`users/${annaId}/name`, 'Anna');
  expect(outcomeOf(await anna.ask('updateConnections', { uid: benId, name: 'X' }))).toBe('success');
  const known = {
    [benId]: { [annaId]: { name: 'Anna', mobileNumber: '2', countryCode: '43' } },
    eve: { [annaId]: { name: 'Anna', mobileNumber: '', countryCode: '' } },
    [annaId]: ofAnna,
  };
  expect((await db.ref('connections').get()).val()).toEqual(known);
});

test('old releases are asked to update, and news are told once', async () => {
  const { client, ask } = openPhone();
  const isSupported = async (version: string) => (await ask('isUserRunningMinimumVersion', { version })).result;
  expect(await isSupported('8.4.0')).toEqual({ userIsRunningMinimumVersion: true });
  expect(await isSupported('8.3.12')).toEqual({ userIsRunningMinimumVersion: false });
  const uid = await client.signUp();
  expect((await ask('generateAuthenticationToken', { uid, version: '8.3.12' })).error).toBe('Unsupported Version');

  const askForNews = () => ask('getWhatsNewBetweenReleases', { currentRelease: '8.4.0', uid });
  const nothingNew = { status: 'success', whatsNewArrStr: '[]', latestRelease: '8.4.0' };
  expect(await askForNews()).toEqual(nothingNew);
  await server.services.db.ref(`accounts/${uid}/release`).set('8.3.12');
  expect(await askForNews()).toMatchObject({ whatsNewArrStr: expect.stringMatching(/^\["/) });
  expect(await askForNews()).toEqual(nothingNew);

  const releases = ['8.10.0', '8.9.0', '8.4.0'].map((version) => ({ version, date: '', notes: [version] }));
  expect(newsBetween('8.4.0', '8.10.0', releases)).toEqual(['8.10.0', '8.9.0']);
  expect(newsBetween('8.4.0', '8.9.0', releases)).toEqual(['8.9.0']);
});

/** Signed in on that phone, without a number. */
const begin = (phone: Phone): Promise<string> => phone.client.signUp();

const alarmOf = (creator: string, id: string, more: object = {}) => ({
  [`alarms/${id}`]: {
    ...{ id, name: id, creator, creatorName: '', creatorMobileNumber: '', date: 1, status: true, type: 'Personal' },
    ...{ repeatType: '', repeat: '', lastUpdatedAt: 1 },
    ...more,
  },
  [`userInfos/${creator}/alarms/${id}`]: 1,
});
const person = (id: string, order: number, responseStatus = 'Accept') => ({
  [id]: { id, name: '', mobileNumber: '', order, responseStatus },
});
const answered = (uid: string, key: string) => ({ [uid]: { [key]: { timestamp: 1, response: 'Done' } } });

test('a user who began without a number joins the account that has it, and the old id stands nowhere', async () => {
  const { db } = server.services;
  const [old, phone, friend] = [openPhone(), openPhone(), openPhone()];
  await old.send();
  const owner = (await old.verify(await codeOn(old))).result?.uid ?? '';
  const [uid, ben] = [await begin(phone), await begin(friend)];
  const bytes = new Blob([new Uint8Array([1])], { type: 'image/png' });
  await uploadBytes(storageRef(phone.client.storage, `images/${uid}/avatarFullImage.jpg`), bytes);
  const day = '2026-12-24 08:00';
  await db.ref().update({
    ...alarmOf(uid, 'own', { backups: { contacts: { ...person(owner, 1), ...person(ben, 2) } } }),
    ...alarmOf(uid, 'copy', { parentLink: { url: 'u', alarmId: 'shared', creatorName: 'Ben', creatorId: ben } }),
    ...alarmOf(uid, 'secondCopy', { parentLink: { url: 'u', alarmId: 'popular', creatorName: 'Ben', creatorId: ben } }),
    ...alarmOf(ben, 'shared', { link: { url: 'u', subscribers: { [uid]: 'copy' } } }),
    ...alarmOf(ben, 'popular', { link: { url: 'u', subscribers: { [uid]: 'secondCopy', [owner]: 'firstCopy' } } }),
    ...alarmOf(ben, 'both', {
      backups: { contacts: { ...person(owner, 1, 'Decline'), ...person(ben, 2), ...person(uid, 3) } },
    }),
    ...alarmOf(ben, 'left'),
    ...alarmOf(owner, 'buddy', { type: 'Recipient', recipient: { id: uid, name: '', mobileNumber: '' } }),
    [`alarmActions/own/alarmAcknowledgements/${day}`]: answered(uid, 'x'),
    [`alarmActions/both/alarmAcknowledgements/${day}`]: { ...answered(uid, 'x'), ...answered(owner, 'y') },
    [`alarmActions/left/alarmAcknowledgements/${day}`]: answered(uid, 'x'),
    'conversations/alarms/both/m': { id: 'm', text: 'Hello', createdAt: 1, userId: uid },
    [`conversations/unseenMessages/both/${uid}`]: 2,
    [`userInfos/${uid}/backupForAlarms`]: { both: 1, buddy: 1 },
    [`userInfos/${uid}/checklists/mine`]: true,
    'checklists/mine': { id: 'mine', creator: uid, name: 'Mine', isDefault: true },
    [`userInfos/${owner}/checklists/theirs`]: true,
    'checklists/theirs': { id: 'theirs', creator: owner, name: 'Theirs', isDefault: true },
    [`userInfos/${uid}/alarmCategories`]: {
      w1: { id: 'w1', name: 'Work', color: 'orange', alarmIds: { own: true } },
      z: { id: 'z', name: 'Zoo', color: 'blue' },
    },
    [`userInfos/${owner}/alarmCategories/w2`]: { id: 'w2', name: 'Work', color: 'orange', alarmIds: { buddy: true } },
    [`userInfos/${ben}/groups/g`]: { id: 'g', creator: uid, members: { [uid]: { id: uid }, [ben]: { id: ben } } },
    [`userInfos/${uid}/groups/g`]: { id: 'g', creator: uid, members: { [uid]: { id: uid }, [ben]: { id: ben } } },
    [`userInfos/${uid}/contacts/${ben}`]: { id: ben, name: 'Ben', mobileNumber: '', source: 'quorel' },
    [`connections/${ben}/${uid}`]: { name: 'Guest', mobileNumber: '', countryCode: '' },
    [`connections/${uid}/${ben}`]: { name: 'Ben', mobileNumber: '', countryCode: '' },
    [`userSettings/${uid}/volume`]: 5,
  });

  const { mobileNumber } = old.own;
  expect((await phone.send({ mobileNumber })).result).toEqual({ requestId: expect.any(String) });
  const code = await codeOn(old);
  const add = () => phone.ask('verifyCodeForExistingUser', { mobileNumber, code });
  expect(await add()).toEqual({ status: 'success', existingUserId: owner });
  expect(JSON.stringify(server.database.root)).not.toContain(uid);
  await expect(getBytes(storageRef(friend.client.storage, `images/${uid}/avatarFullImage.jpg`))).rejects.toThrow();

  const readAt = async (path: string): Promise<unknown> => (await db.ref(path).get()).val();
  expect(await readAt(`userInfos/${owner}`)).toMatchObject({
    alarms: { own: 1, copy: 1, secondCopy: 1, buddy: 1 },
    backupForAlarms: { both: 1 },
    checklists: { mine: true, theirs: true },
    alarmCategories: { w2: { id: 'w2', alarmIds: { own: true, buddy: true } }, z: { name: 'Zoo' } },
    groups: { g: { creator: owner, members: { [owner]: { id: owner } } } },
  });
  expect(Object.keys((await readAt(`userInfos/${owner}/backupForAlarms`)) ?? {})).toEqual(['both']);
  expect(await readAt('alarms')).toMatchObject({
    own: { creator: owner, backups: { contacts: person(ben, 1) }, lastUpdatedAt: expect.any(Number) },
    copy: { parentLink: { alarmId: 'shared' } },
    shared: { link: { subscribers: { [owner]: 'copy' } } },
    popular: { link: { subscribers: { [owner]: 'firstCopy' } } },
    both: { backups: { contacts: { ...person(ben, 1), ...person(owner, 2) } } },
    buddy: { type: 'Personal' },
  });
  expect(await readAt(`alarms/own/backups/contacts/${owner}`)).toBe(null);
  expect(await readAt('alarms/secondCopy/parentLink')).toBe(null);
  expect(await readAt('alarms/buddy/recipient')).toBe(null);
  expect(await readAt('alarmActions')).toMatchObject({
    own: { alarmAcknowledgements: { [day]: answered(owner, 'x') } },
    both: { alarmAcknowledgements: { [day]: { [owner]: { x: { response: 'Done' }, y: { response: 'Done' } } } } },
  });
  expect([await readAt('checklists/mine/isDefault'), await readAt('checklists/theirs/isDefault')]).toEqual([
    null,
    true,
  ]);
  expect(await readAt(`connections/${ben}`)).toEqual({ [owner]: expect.objectContaining({ mobileNumber }) });

  // The answer was lost: the phone asks again, and by now nobody is signed in there.
  await phone.client.auth.signOut();
  expect(await add()).toEqual({ status: 'success', existingUserId: owner });
  expect(outcomeOf(await friend.ask('verifyCodeForExistingUser', { mobileNumber, code }))).toBe('17');
  await phone.client.signIn(owner, phone.own.phoneId);
  await expect(old.client.signIn(owner, old.own.phoneId)).rejects.toThrow('Device Changed');
});

const long = 'x'.repeat(740);

test.each<[what: string, place: (uid: string) => string, value: (uid: string) => unknown]>([
  [
    'an alarm that follows nobody there can be',
    () => 'alarms/odd/parentLink',
    () => ({ url: 'u', alarmId: 'a', creatorName: '', creatorId: long + long }),
  ],
  ['a follower whose id is too long', () => 'alarms/odd/link', () => ({ url: 'u', subscribers: { [long]: 'a' } })],
  [
    'an answer under such an id',
    (uid) => `alarmActions/odd/alarmAcknowledgements/2026/${uid}/${long}`,
    () => ({ timestamp: 1, response: 'Done' }),
  ],
  [
    'a message with an id that is none',
    () => 'conversations/alarms/odd/constructor',
    (uid) => ({ id: 'constructor', text: uid, createdAt: 1, userId: 'eve' }),
  ],
])('no stranger keeps an account from being joined or deleted by %s', async (_, place, value) => {
  const [old, phone] = [openPhone(), openPhone()];
  const owner = (await old.ask('registerPreVerifiedUser')).result?.uid ?? '';
  const uid = await begin(phone);
  const index = { [`userInfos/${uid}/backupForAlarms/odd`]: 1 };
  const { database, services } = server;
  await services.db.ref().update({ ...alarmOf('eve', 'odd', { backups: { contacts: person(uid, 1) } }), ...index });
  database.write([], { [place(uid)]: value(uid) }, { uid: 'eve', token: {} }); // past the client, which would refuse it

  const { mobileNumber } = old.own;
  numbers.set(phone.client.deviceUid, `+49${mobileNumber}`);
  expect(await phone.ask('registerPreVerifiedExistingUser', { mobileNumber })).toMatchObject({ existingUserId: owner });
  await phone.client.signIn(owner, phone.own.phoneId);
  await phone.ask('deleteAccount');
  expect((await services.db.ref(`users/${owner}`).get()).exists()).toBe(false);
});

test('a number is given only to its owner, and only to an account without one', async () => {
  const [phone, other] = [openPhone(), openPhone()];
  const uid = await begin(phone);
  const add = async (data: object = {}, by = 'registerPreVerifiedExistingUser', from = phone): Promise<string> =>
    outcomeOf(await from.ask(by, data));
  expect(await add({ mobileNumber: other.own.mobileNumber })).toBe('28');
  expect(await add({}, 'verifyCodeForExistingUser')).toBe('17');
  expect(await add({ fromUid: 'somebody' })).toBe('4');
  expect(await add({ phoneId: 'a/b' })).toBe('25');
  expect(await add({}, 'registerPreVerifiedExistingUser', other)).toBe('3');

  expect(await phone.ask('registerPreVerifiedExistingUser')).toEqual({ status: 'success' });
  expect(await phone.ask('registerPreVerifiedExistingUser')).toEqual({ status: 'success' });
  const { mobileNumber, phoneId } = phone.own;
  expect((await server.services.db.ref(`users/${uid}`).get()).val()).toMatchObject({
    mobileNumber,
    phoneId: hashPhoneId(phoneId),
  });
  expect(await add({ phoneId: 'another' })).toBe('31');
  await phone.client.signIn(uid, phoneId);
  await other.send({ mobileNumber });
  expect((await other.verify(await codeOn(phone), { mobileNumber })).result).toMatchObject({ uid, existingUser: true });
});

test('whoever deletes an account deletes the own one, whatever the request says, with its pictures', async () => {
  const [anna, ben] = [openPhone(), openPhone()];
  const [uid, benId] = [await begin(anna), await begin(ben)];
  const { db } = server.services;
  const upload = async ({ client }: Phone, name: string): Promise<string> => {
    const bytes = new Blob([new Uint8Array([1])], { type: 'image/png' });
    await uploadBytes(storageRef(client.storage, name), bytes);
    return `http://localhost/v0/b/bucket/o/${encodeURIComponent(name)}?alt=media`;
  };
  await db.ref().update({ ...alarmOf(uid, 'photographed'), ...alarmOf(benId, 'admired') });
  const [own, admired] = ['images/photographed/alarmPhotoFullImage.jpg', 'images/admired/alarmPhotoFullImage.jpg'];
  const address = await upload(anna, own);
  const parentLink = { url: 'u', alarmId: 'admired', creatorName: 'Ben', creatorId: benId };
  await db.ref().update({
    'alarms/photographed/alarmPhotoUrl': address,
    'alarms/admired/alarmPhotoUrl': await upload(ben, admired),
    ...alarmOf(uid, 'copy', { parentLink, alarmPhotoUrl: await upload(ben, admired) }),
    ...alarmOf(benId, 'follower', {
      alarmPhotoUrl: address,
      parentLink: { ...parentLink, alarmId: 'photographed', creatorId: uid },
    }),
    [`connections/${uid}/${benId}`]: { name: 'Ben', mobileNumber: '', countryCode: '' },
  });
  const [avatar = '', hisAvatar = ''] = [uid, benId].map((id) => `images/${id}/avatarFullImage.jpg`);
  await upload(anna, avatar);
  await db.ref().update(alarmOf(uid, benId, { alarmPhotoUrl: await upload(ben, hisAvatar) })); // as if it were her alarm's

  // Ben removes an alarm in which Anna takes part, just before it is changed.
  await db
    .ref()
    .update(alarmOf(benId, 'removed', { backups: { contacts: { ...person(uid, 1), ...person('eve', 2) } } }));
  const { removePicture } = server.services;
  server.services.removePicture = async (name) => {
    await ben.client.write('alarms/removed', null);
    await removePicture(name);
  };
  expect(await anna.ask('deleteAccount', { uid: benId, phoneId: null })).toEqual({ status: 'success' });
  const isThere = (name: string) =>
    getBytes(storageRef(ben.client.storage, name)).then(
      () => true,
      () => false,
    );
  expect(await Promise.all([own, avatar, admired, hisAvatar].map(isThere))).toEqual([false, false, true, true]);
  expect((await db.ref(`users/${uid}`).get()).exists()).toBe(false);
  expect((await db.ref('alarms/removed').get()).val()).toBe(null);
  const follower = (await db.ref('alarms/follower').get()).val();
  expect([follower.creator, follower.alarmPhotoUrl, follower.parentLink]).toEqual([benId, undefined, undefined]);
});
