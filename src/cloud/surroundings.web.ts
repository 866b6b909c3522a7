import { browserLocalPersistence, indexedDBLocalPersistence, type Persistence } from 'firebase/auth';
import { goOffline, goOnline, onValue, ref, type Database } from 'firebase/database';
import type { BackendAddress } from './surroundings';

const RETRY_INTERVAL = 5_000;

export const authPersistence: Persistence[] = [indexedDBLocalPersistence, browserLocalPersistence];

/** Whoever served this page is the backend, too. */
export function getBackendAddress(): BackendAddress {
  return { host: location.hostname, port: Number(location.port) || 80 };
}

/** In a hidden window the client waits up to five minutes before it connects again, and news would come late. */
export function keepConnected(database: Database): void {
  let isConnected = false;
  onValue(ref(database, '.info/connected'), (snapshot) => {
    isConnected = snapshot.val() === true;
  });
  setInterval(() => {
    if (!isConnected && document.hidden) {
      goOffline(database);
      goOnline(database);
    }
  }, RETRY_INTERVAL);
}
