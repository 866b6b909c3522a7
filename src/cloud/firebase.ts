import { initializeApp } from 'firebase/app';
import { connectAuthEmulator, initializeAuth } from 'firebase/auth';
import { connectDatabaseEmulator, forceWebSockets, getDatabase } from 'firebase/database';
import { connectFunctionsEmulator, getFunctions } from 'firebase/functions';
import { connectStorageEmulator, getStorage } from 'firebase/storage';
import { phone } from '../core/phone';
import { followSharedTime } from './sharedTime';
import { appName, authPersistence, getBackendAddress, keepConnected } from './surroundings';

/** The client would try for ten minutes to send a picture, and the user can do nothing else meanwhile. */
const PICTURE_RETRY_LIMIT = 30_000;

/** What the client wants to know of a project when our own backend plays it. */
const LOCAL_PROJECT = { apiKey: 'local', appId: 'local', projectId: 'quorel', storageBucket: 'quorel.appspot.com' };

// After one failed attempt the client would fall back to long polling and never return from it.
forceWebSockets();

export const isLocalBackend = !phone.build.firebase;
export const firebaseApp = initializeApp(phone.build.firebase ?? LOCAL_PROJECT, appName);
export const firebaseAuth = initializeAuth(firebaseApp, { persistence: authPersistence });
export const database = getDatabase(firebaseApp);
export const cloudFunctions = getFunctions(firebaseApp);
export const fileStorage = getStorage(firebaseApp);
fileStorage.maxUploadRetryTime = PICTURE_RETRY_LIMIT;
fileStorage.maxOperationRetryTime = PICTURE_RETRY_LIMIT;

if (isLocalBackend) {
  const { host, port } = getBackendAddress();
  connectAuthEmulator(firebaseAuth, `http://${host}:${port}`, { disableWarnings: true });
  connectDatabaseEmulator(database, host, port);
  connectFunctionsEmulator(cloudFunctions, host, port);
  connectStorageEmulator(fileStorage, host, port);
}

keepConnected(database);

/** From the first line on the phone knows the backend's time. */
export const firstLine = followSharedTime(database);
