import { afterEach, expect, test, vi } from 'vitest';
import { StorageManager } from '../platform/storage/StorageManager';
import { setAppUpdateAvailable } from '../state/actions/appState';
import { configureStore } from '../state/store';
import { createMemoryStorage } from '../state/testing/memoryStorage';
import { followAppUpdates, installAppUpdate } from './appUpdates';

const world = vi.hoisted(() => ({
  update: { isNeeded: false, isFlexible: false },
  starts: 0,
  install: async () => {},
  tell: (_update: unknown) => {},
}));
vi.mock('../platform/device', () => ({ device: { getBuildNumber: () => 840 } }));
vi.mock('../platform/phone', () => ({
  modules: {
    AppUpdateModule: {
      checkForUpdate: async () => world.update,
      startFlexibleUpdate: async () => (world.starts += 1),
      installUpdate: () => world.install(),
    },
  },
  on: (_event: string, listener: typeof world.tell) => {
    world.tell = listener;
    return () => (world.tell = () => {});
  },
}));

afterEach(async () => {
  vi.restoreAllMocks();
  Object.assign(world, { update: { isNeeded: false, isFlexible: false }, starts: 0 });
  await StorageManager.removeData(['pendingAppUpdate']);
});

const open = () => configureStore({ storage: createMemoryStorage() }).store;

test('an update is loaded where the store allows that, and waits to be installed', async () => {
  const store = open();
  world.update = { isNeeded: true, isFlexible: true };
  const stop = store.dispatch(followAppUpdates());
  await vi.waitFor(() => expect(world.starts).toBe(1));
  world.tell({ versionCode: 'new' });
  world.tell({ versionCode: 850 });
  await vi.waitFor(() => expect(store.getState().appState.appUpdateAvailable).toBe(true));
  const { pendingAppUpdate } = await StorageManager.retrieveData(['pendingAppUpdate']);
  expect(JSON.parse(pendingAppUpdate ?? '')).toMatchObject({ versionCode: 850 });
  stop();
});

const keep = (update: unknown) => StorageManager.storeData({ pendingAppUpdate: JSON.stringify(update) });

test.each([
  ['no update', undefined, false],
  ['an update to the build that runs', 840, false],
  ['a newer one', 841, true],
  ['one that cannot be read', 'new', false],
])('%s is offered at the next start, and installed: %s, %s', async (_name, versionCode, isWaiting) => {
  const store = open();
  const isOffered = () => store.getState().appState.appUpdateAvailable;
  const install = vi.spyOn(world, 'install');
  store.dispatch(setAppUpdateAvailable(!isWaiting));
  await keep({ timestamp: 1, versionCode });
  store.dispatch(followAppUpdates());
  await vi.waitFor(() => expect(isOffered()).toBe(isWaiting));
  expect(world.starts).toBe(0);

  store.dispatch(setAppUpdateAvailable(true));
  await store.dispatch(installAppUpdate());
  expect([install.mock.calls.length > 0, isOffered()]).toEqual([isWaiting, false]);
});

test('an update that could not be installed is still offered', async () => {
  const store = open();
  await keep({ versionCode: 850 });
  store.dispatch(setAppUpdateAvailable(true));
  vi.spyOn(world, 'install').mockRejectedValue(new Error('No room'));
  await expect(store.dispatch(installAppUpdate())).rejects.toThrow('No room');
  expect(store.getState().appState.appUpdateAvailable).toBe(true);
});
