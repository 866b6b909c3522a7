import { signOut } from 'firebase/auth';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { setAuthenticatedWithFirebase } from '../../state/actions/appState';
import { setMuteAlarms } from '../../state/actions/userSettings';
import { closeBackend, openPhone, startBackend, type TestBackend, type TestPhone } from '../testing/phone';

let server: TestBackend;
let phone: TestPhone;
let sync: TestPhone['sync'];
let stop = (): void => {};
const run = { onSessionEnded: vi.fn<() => void>(), onUnsupportedVersion: vi.fn<() => void>() };

beforeAll(async () => {
  server = await startBackend();
  phone = await openPhone(server);
  ({ sync } = phone);
});
beforeEach(() => {
  phone.alerts.length = 0;
  phone.alarmClock.calls.length = 0;
  vi.clearAllMocks();
});
afterAll(async () => {
  stop();
  await closeBackend(server);
});

const write = (changes: object) => server.services.db.ref().update(changes);
const readName = async (uid: string): Promise<unknown> =>
  (await server.services.db.ref(`users/${uid}/name`).get()).val();
const getState = () => phone.store.getState();

async function makeAccount(): Promise<string> {
  await phone.store.dispatch(sync.continueWithoutRegistration());
  return phone.GlobalConfig.uid ?? '';
}

function openHome(): void {
  stop();
  stop = phone.store.dispatch(sync.stayOnline(run));
}

/** A new user without a number, standing on the home screen. */
async function signUp(name: string): Promise<string> {
  const uid = await makeAccount();
  await phone.store.dispatch(sync.updateUserName(uid, name));
  await phone.storage.storeData({ uid });
  openHome();
  await vi.waitUntil(() => getState().userInfo.joinDate > 0);
  return uid;
}

const contactOf = (uid: string, id: string) => ({
  [`userInfos/${uid}/contacts/${id}`]: { id, name: `Contact of ${uid}`, mobileNumber: '1', source: 'quorel' },
});

test('a name that cannot be written yet is kept until it is', async () => {
  const uid = await makeAccount();
  const own = phone.GlobalConfig.deviceUid;
  phone.GlobalConfig.deviceUid = 'another phone'; // the backend refuses this one
  await phone.store.dispatch(sync.updateUserName(uid, 'Anna'));
  await expect(phone.store.dispatch(sync.authenticateUser())).rejects.toMatchObject({ error: 'Device Changed' });
  expect(await readName(uid)).toBe('');

  phone.GlobalConfig.deviceUid = own;
  openHome();
  await vi.waitUntil(async () => (await readName(uid)) === 'Anna');
  await vi.waitUntil(() => !('unsentUsername' in phone.storage.texts));
  expect(getState().userInfo.name).toBe('Anna');
  expect(phone.storage.texts.username).toBe('Anna');
});

test('another account finds nothing of the one before, and its news no longer arrive', async () => {
  const anna = await signUp('Anna');
  await write(contactOf(anna, 'ben'));
  await vi.waitUntil(() => getState().contacts.contacts.length === 1);
  await phone.storage.storeData({ numberOfContacts: '7', contactsDataV2: 'numbers of Anna' });

  phone.store.dispatch(setMuteAlarms(true));
  const number = { mobileNumber: '2015550101', countryCode: '1' };
  await write({
    'users/carla': { name: 'Carla', phoneId: 'installation', ...number },
    'userInfos/carla/joinDate': 1,
    ...contactOf('carla', 'dora'),
  });
  await phone.store.dispatch(sync.switchAccount({ uid: 'carla', phoneId: 'installation', number }));
  expect(phone.auth.currentUser?.uid).toBe('carla');
  await write(contactOf(anna, 'late'));
  await vi.waitUntil(() => getState().userInfo.name === 'Carla' && getState().contacts.contacts.length > 0);
  expect(getState().contacts.contacts.map(({ id }) => id)).toEqual(['dora']);
  expect(getState().appState.authenticatedWithFirebase).toBe(true);
  const deviceToken = server.services.db.ref('userInfos/carla/deviceInfo/deviceToken');
  await vi.waitUntil(async () => (await deviceToken.get()).exists()); // or the closed phone would hear of no alarm
  expect(getState().userSettings.muteAlarms).toBe(false);
  expect(phone.alarmClock.calls).toContain('unmuteAlarms');

  await vi.waitUntil(() => phone.storage.texts.username === 'Carla');
  await phone.persistor.written();
  expect(phone.storage.texts).toMatchObject({ uid: 'carla', phoneId: 'installation' });
  expect(phone.storage.texts).not.toHaveProperty('numberOfContacts');
  expect(JSON.stringify(phone.storage.texts)).not.toMatch(new RegExp(`${anna}|Anna|ben`));

  await phone.store.dispatch(sync.endSession());
  expect(phone.auth.currentUser).toBeNull();
  expect(getState().appState.authenticatedWithFirebase).toBe(false);
});

test('a sign-in that is lost on the way is made again, and news go on arriving', async () => {
  const uid = await signUp('Anna');
  await signOut(phone.auth);
  await vi.waitUntil(() => phone.auth.currentUser?.uid === uid);
  await write(contactOf(uid, 'ben'));
  await vi.waitUntil(() => getState().contacts.contacts.length === 1);
  expect(run.onSessionEnded).not.toHaveBeenCalled();

  phone.store.dispatch(setAuthenticatedWithFirebase(false)); // as after a start, when the sign-in of the last run holds
  await phone.store.dispatch(sync.authenticateUser());
  expect(getState().appState.authenticatedWithFirebase).toBe(true);
});

test('a sign-in that was voided twice in a row is made again, and news go on arriving', async () => {
  const uid = await signUp('Anna');
  const { promise: isLost, resolve } = Promise.withResolvers<void>();
  const stopListening = phone.auth.onAuthStateChanged((user) => user ?? resolve());
  await server.services.endSignIns(uid);
  await isLost;
  stopListening();
  await phone.store.dispatch(sync.checkLine()); // the client would wait before it comes back
  await vi.waitUntil(sync.isAppDataLoaded);
  // The second loss comes before the phone has noted the new sign-in, and looks like its own doing.
  phone.store.dispatch(setAuthenticatedWithFirebase(false));
  await signOut(phone.auth);
  await vi.waitUntil(() => phone.auth.currentUser?.uid === uid);
  await write(contactOf(uid, 'ben'));
  await vi.waitUntil(() => getState().contacts.contacts.length === 1);
});

test('a phone whose account is on another phone now loses it at once', async () => {
  const uid = await signUp('Anna');
  await write({ [`users/${uid}/phoneId`]: 'installation elsewhere' });
  await server.services.endSignIns(uid);
  await vi.waitUntil(() => run.onSessionEnded.mock.calls.length > 0);
  expect(phone.alerts).toEqual([expect.stringContaining('different device')]);
  expect(phone.alarmClock.calls).toContain('cancelAllAlarms');
  expect(phone.auth.currentUser).toBeNull();
  expect(phone.GlobalConfig.uid).toBeUndefined();
  expect(phone.storage.texts).not.toHaveProperty('uid');
  expect(getState().userInfo.name).toBe('');
  expect(getState().appState.authenticatedWithFirebase).toBe(false);
  expect(run.onSessionEnded).toHaveBeenCalledOnce();
});
