import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { deleteApp, getApps } from 'firebase/app';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { startServer, type BackendServer } from '../../backend/server';
import { createMemoryStorage } from '../state/testing/memoryStorage';

// One phone with the app's own client and store, on a real backend. The phone's services are played here.
const world = vi.hoisted(() => ({
  port: 0,
  storage: undefined as unknown,
  tellNetwork: (_isConnected: boolean): void => {},
  alerts: [] as unknown[],
}));
vi.mock('../cloud/surroundings', async () => {
  const { inMemoryPersistence } = await import('firebase/auth');
  return {
    authPersistence: [inMemoryPersistence],
    getBackendAddress: () => ({ host: 'localhost', port: world.port }),
    keepConnected: () => {},
  };
});
vi.mock('../platform/StorageManager', () => ({ StorageManager: world.storage }));
vi.mock('../platform/device', () => ({ device: { getMaker: () => 'Maker', getPackageId: () => 'app' } }));
vi.mock('../platform/phone', () => ({ modules: {} }));
vi.mock('../platform/network', () => ({
  network: {
    isConnected: async () => true,
    onChange(listener: (isConnected: boolean) => void) {
      world.tellNetwork = listener;
      return () => {};
    },
  },
}));
vi.mock('../ui/NavigationUtils', () => ({
  NavigationUtils: {
    showProgress: () => {},
    dismissProgress: () => {},
    showAlert: (_title: string, message: string) => world.alerts.push(message),
  },
}));

async function loadApp() {
  const [{ GlobalConfig }, { configureStore }, { phone }] = await Promise.all([
    import('../core/GlobalConfig'),
    import('../state/store'),
    import('../core/phone'),
  ]);
  const sync = {
    ...(await import('./account')),
    ...(await import('./connection')),
    ...(await import('./registration')),
    ...(await import('./signIn')),
    ...(await import('./userName')),
  };
  const { auth } = await import('../cloud/FirebaseProxy');
  return { GlobalConfig, configureStore, phone, sync, auth };
}

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-session-'));
const storage = createMemoryStorage();
world.storage = storage;
let server: BackendServer;
let app: Awaited<ReturnType<typeof loadApp>>;
let store: ReturnType<(typeof app)['configureStore']>['store'];
let stop = (): void => {};
const onSessionEnded = vi.fn<() => void>();

beforeAll(async () => {
  server = await startServer({ folder, port: 0 });
  world.port = server.port;
  vi.resetModules();
  await Promise.all(getApps().map(deleteApp));
  app = await loadApp();
  const { appSecret, cipherKey } = server.secrets;
  Object.assign(app.phone.build, { appSecret, cipherKey });
  Object.assign(app.GlobalConfig, { appSecret, deviceUid: 'phone of anna' });
  const made = app.configureStore({ storage, cancelRings: () => {} });
  store = made.store;
  Object.assign(app.GlobalConfig, made);
  await made.persistor.restored;
});

beforeEach(() => {
  world.alerts.length = 0;
  onSessionEnded.mockClear();
});

afterAll(async () => {
  stop();
  await Promise.all(getApps().map(deleteApp));
  vi.resetModules();
  await server.close();
  fs.rmSync(folder, { recursive: true });
});

const write = (changes: object) => server.services.db.ref().update(changes);
const read = async (place: string): Promise<unknown> => (await server.services.db.ref(place).get()).val();

/** A new user without a number, standing on the home screen. */
async function signUp(name: string): Promise<string> {
  await store.dispatch(app.sync.continueWithoutRegistration());
  const uid = app.GlobalConfig.uid ?? '';
  await store.dispatch(app.sync.updateUserName(uid, name));
  await storage.storeData({ uid });
  stop();
  stop = store.dispatch(app.sync.startConnection({ onSessionEnded, onUnsupportedVersion: () => {} }));
  await vi.waitUntil(() => store.getState().userInfo.joinDate > 0);
  return uid;
}

const contactOf = (uid: string, id: string) => ({
  [`userInfos/${uid}/contacts/${id}`]: { id, name: `Contact of ${uid}`, mobileNumber: '1', source: 'quorel' },
});

test('a name that cannot be written yet is kept until it is', async () => {
  await store.dispatch(app.sync.continueWithoutRegistration());
  const uid = app.GlobalConfig.uid ?? '';
  app.GlobalConfig.deviceUid = 'another phone'; // the backend refuses this one
  await store.dispatch(app.sync.updateUserName(uid, 'Anna'));
  await expect(store.dispatch(app.sync.authenticateUser())).rejects.toMatchObject({ error: 'Device Changed' });
  expect(await read(`users/${uid}/name`)).toBe('');

  app.GlobalConfig.deviceUid = 'phone of anna';
  stop = store.dispatch(app.sync.startConnection({ onSessionEnded, onUnsupportedVersion: () => {} }));
  await vi.waitUntil(async () => (await read(`users/${uid}/name`)) === 'Anna');
  await vi.waitUntil(() => !('unsentUsername' in storage.texts));
  expect(store.getState().userInfo.name).toBe('Anna');
  expect(storage.texts.username).toBe('Anna');
});

test('another account finds nothing of the one before, and its news no longer arrive', async () => {
  const anna = await signUp('Anna');
  await write(contactOf(anna, 'ben'));
  await vi.waitUntil(() => store.getState().contacts.contacts.length === 1);
  await storage.storeData({ numberOfContacts: '7', contactsDataV2: 'numbers of Anna' });

  const carla = 'carla';
  await write({
    [`users/${carla}`]: { name: 'Carla', phoneId: 'installation', mobileNumber: '2015550101', countryCode: '1' },
    [`userInfos/${carla}/joinDate`]: 1,
    ...contactOf(carla, 'dora'),
  });
  const number = { mobileNumber: '2015550101', countryCode: '1' };
  await store.dispatch(app.sync.switchAccount({ uid: carla, phoneId: 'installation', number }));
  expect(app.auth().currentUser?.uid).toBe(carla);
  await vi.waitUntil(() => store.getState().userInfo.name === 'Carla' && store.getState().userInfo.joinDate === 1);
  await write(contactOf(anna, 'late'));
  await vi.waitUntil(() => store.getState().contacts.contacts.length > 0);
  expect(store.getState().contacts.contacts.map(({ id }) => id)).toEqual(['dora']);

  await app.GlobalConfig.persistor?.written();
  expect(JSON.stringify(storage.texts)).not.toMatch(new RegExp(`${anna}|Anna|ben`));
  expect(storage.texts).toMatchObject({ uid: carla, phoneId: 'installation', username: 'Carla' });
  expect(storage.texts).not.toHaveProperty('numberOfContacts');
  expect(store.getState().appState.authenticatedWithFirebase).toBe(true);
});

test('a phone whose number is on another phone now loses the account at once', async () => {
  const uid = await signUp('Anna');
  await vi.waitUntil(() => store.getState().appState.isConnected);
  await write({ [`users/${uid}/phoneId`]: 'installation elsewhere' });
  (await import('firebase/database')).enableLogging((m: string) => process.stderr.write(m + '\n'));
  app.auth().onAuthStateChanged((u) => process.stderr.write('AUTH ' + u?.uid + '\n'));
  await server.services.endSignIns(uid);
  await vi.waitUntil(() => onSessionEnded.mock.calls.length > 0, { timeout: 5000 });
  expect(world.alerts).toEqual([expect.stringContaining('different device')]);
  expect(app.auth().currentUser).toBeNull();
  expect(app.GlobalConfig.uid).toBeUndefined();
  expect(storage.texts).not.toHaveProperty('uid');
  expect(store.getState().userInfo.name).toBe('');
  expect(store.getState().appState.authenticatedWithFirebase).toBe(false);
  expect(onSessionEnded).toHaveBeenCalledOnce();
});
