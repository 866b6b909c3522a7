import { afterEach, expect, test, vi } from 'vitest';
import { setAppUpdateAvailable } from '../state/actions/appState';
import { configureStore } from '../state/store';
import { createMemoryStorage } from '../state/testing/memoryStorage';
import { followAppUpdates } from './appUpdates';

const world = vi.hoisted(() => ({
  update: { isNeeded: false, isFlexible: false },
  stored: {} as Record<string, string>,
  starts: 0,
  tell: (_update: unknown) => {},
}));
vi.mock('../platform/device', () => ({ device: { getBuildNumber: () => 840 } }));
vi.mock('../platform/phone', () => ({
  modules: {
    AppUpdateModule: {
      checkForUpdate: async () => world.update,
      startFlexibleUpdate: async () => (world.starts += 1),
    },
  },
  on: (_event: string, listener: typeof world.tell) => {
    world.tell = listener;
    return () => (world.tell = () => {});
  },
}));
vi.mock('../platform/StorageManager', () => ({
  StorageManager: {
    retrieveData: async () => world.stored,
    storeData: async (texts: object) => Object.assign(world.stored, texts),
  },
}));

afterEach(() => Object.assign(world, { update: { isNeeded: false, isFlexible: false }, stored: {}, starts: 0 }));

const open = () => configureStore({ storage: createMemoryStorage() }).store;

test('an update is loaded where the store allows that, and waits to be installed', async () => {
  const store = open();
  world.update = { isNeeded: true, isFlexible: true };
  const stop = store.dispatch(followAppUpdates());
  await vi.waitFor(() => expect(world.starts).toBe(1));
  world.tell({ versionCode: 'new' });
  world.tell({ versionCode: 850 });
  await vi.waitFor(() => expect(store.getState().appState.appUpdateAvailable).toBe(true));
  expect(JSON.parse(world.stored.pendingAppUpdate ?? '')).toMatchObject({ versionCode: 850 });
  stop();
});

test.each([
  [840, false],
  [841, true],
])('of build 840, an update to build %i waits still: %s', async (versionCode, isWaiting) => {
  const store = open();
  store.dispatch(setAppUpdateAvailable(true));
  world.stored.pendingAppUpdate = JSON.stringify({ timestamp: 1, versionCode });
  store.dispatch(followAppUpdates());
  await new Promise((resolve) => setTimeout(resolve));
  expect(store.getState().appState.appUpdateAvailable).toBe(isWaiting);
  expect(world.starts).toBe(0);
});
