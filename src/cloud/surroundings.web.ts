import { browserLocalPersistence, indexedDBLocalPersistence, type Persistence } from 'firebase/auth';
import { keepTrying } from './keepTrying';
import type { BackendAddress } from './surroundings';

export const authPersistence: Persistence[] = [indexedDBLocalPersistence, browserLocalPersistence];

/** Whoever served this page is the backend, too. */
export function getBackendAddress(): BackendAddress {
  return { host: location.hostname, port: Number(location.port) || 80 };
}

export const keepConnected = keepTrying;

/** The client's own name for the app; tests run several at once. */
export const appName: string | undefined = undefined;
