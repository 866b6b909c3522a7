import { deleteApp, getApps } from 'firebase/app';
import { inMemoryPersistence } from 'firebase/auth';
import { vi } from 'vitest';
import { createMemoryStorage } from '../../state/testing/memoryStorage';

type Backend = { port: number; secrets: { appSecret: string; cipherKey: string } };

/** Loads the app as on a phone of its own: what it asks of the phone is played here, the backend is a real one. */
export async function openPhone({ port, secrets }: Backend) {
  const storage = createMemoryStorage();
  const alerts: string[] = [];
  const progress: string[] = [];
  const alarmClockCalls: string[] = [];

  vi.resetModules();
  await Promise.all(getApps().map(deleteApp));
  vi.doMock('../../cloud/surroundings', () => ({
    authPersistence: [inMemoryPersistence],
    getBackendAddress: () => ({ host: 'localhost', port }),
    keepConnected: () => {},
  }));
  vi.doMock('../../platform/StorageManager', () => ({ StorageManager: storage }));
  vi.doMock('../../platform/device', () => ({ device: { getMaker: () => 'Maker', getPackageId: () => 'app' } }));
  const alarmClock = new Proxy({}, { get: (_, name) => () => alarmClockCalls.push(String(name)) });
  vi.doMock('../../platform/phone', () => ({ modules: { AlarmManagerModule: alarmClock } }));
  vi.doMock('../../platform/network', () => ({
    network: { isConnected: async () => true, onChange: () => () => {} },
  }));
  vi.doMock('../../ui/NavigationUtils', () => ({
    NavigationUtils: {
      showProgress: (state: string) => progress.push(state),
      dismissProgress: () => progress.push('hidden'),
      showAlert: (_title: string, message: string) => alerts.push(message),
    },
  }));

  const { phone } = await import('../../core/phone');
  Object.assign(phone.build, secrets);
  const { GlobalConfig } = await import('../../core/GlobalConfig');
  GlobalConfig.deviceUid = 'this phone';
  const { configureStore } = await import('../../state/store');
  const { store, persistor } = configureStore({ storage, cancelRings: () => {} });
  Object.assign(GlobalConfig, { store, persistor });
  await persistor.restored;
  const { auth } = await import('../../cloud/FirebaseProxy');

  return { store, persistor, storage, alerts, progress, alarmClockCalls, GlobalConfig, auth: auth() };
}

/** Later tests load the app anew. */
export async function closePhone(): Promise<void> {
  await Promise.all(getApps().map(deleteApp));
  for (const name of ['cloud/surroundings', 'ui/NavigationUtils']) {
    vi.doUnmock(`../../${name}`);
  }
  for (const name of ['StorageManager', 'device', 'phone', 'network']) {
    vi.doUnmock(`../../platform/${name}`);
  }
  vi.resetModules();
}
