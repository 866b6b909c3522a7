import AsyncStorage from '@react-native-async-storage/async-storage';
import { getReactNativePersistence, type Persistence } from 'firebase/auth';
import type { Database } from 'firebase/database';
import { phone } from '../core/phone';
import { network } from '../platform/network';
import { keepTrying, reconnect } from './keepTrying';

declare module '@firebase/auth' {
  // The package has it on phones, but its types only tell of browsers.
  export function getReactNativePersistence(storage: typeof AsyncStorage): Persistence;
}

export type BackendAddress = { host: string; port: number };

export const authPersistence: Persistence[] = [getReactNativePersistence(AsyncStorage)];

/** Where the backend is when no Firebase project is configured. */
export function getBackendAddress(): BackendAddress {
  const [host, port] = (phone.build.backendAddress || 'localhost').split(':');
  return { host: host ?? '', port: Number(port) || 80 };
}

/** On phones the client does not hear that the network is back. */
export function keepConnected(database: Database): void {
  keepTrying(database);
  network.onChange((isOnline) => {
    if (isOnline) {
      reconnect(database);
    }
  });
}

/** The client's own name for the app; tests run several at once. */
export const appName: string | undefined = undefined;
