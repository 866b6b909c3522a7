/** A phone as far as the backend sees it: the official client, signed in as the app does it. */
import { deleteApp, initializeApp } from 'firebase/app';
import { connectAuthEmulator, inMemoryPersistence, initializeAuth, signInWithCustomToken } from 'firebase/auth';
import * as D from 'firebase/database';
import { connectFirestoreEmulator, getFirestore } from 'firebase/firestore/lite';
import { connectFunctionsEmulator, getFunctions, httpsCallable } from 'firebase/functions';
import { connectStorageEmulator, getStorage } from 'firebase/storage';
import { createRequestCipher } from '../../src/core/ciphers/requestCipher.ts';
import { newUuid } from '../../src/core/ciphers/uuid.ts';
import { clock } from '../clock.ts';
import type { Secrets } from '../signIn/secrets.ts';

export interface Reply {
  status: string;
  error?: string;
  errorCode?: string;
  result?: Record<string, string>;
}

let opened = 0;

type Options = {
  /** Where the database is reached, if not at the backend itself. */
  databasePort?: number;
  /** To speak for a phone that is there already. */
  deviceUid?: string;
};

export function openClient({ port, secrets }: { port: number; secrets: Secrets }, options: Options = {}) {
  const { databasePort = port, deviceUid = `device${++opened}` } = options;
  const databaseURL = `http://localhost:${databasePort}?ns=demo-quorel`;
  const config = { apiKey: 'local', projectId: 'demo-quorel', appId: '1', storageBucket: 'demo-quorel', databaseURL };
  const app = initializeApp(config, newUuid());
  const auth = initializeAuth(app, { persistence: inMemoryPersistence });
  connectAuthEmulator(auth, `http://localhost:${port}`, { disableWarnings: true });
  const functions = getFunctions(app);
  connectFunctionsEmulator(functions, 'localhost', port);
  const storage = getStorage(app);
  connectStorageEmulator(storage, 'localhost', port);
  const documents = getFirestore(app);
  connectFirestoreEmulator(documents, 'localhost', port);
  const database = D.getDatabase(app);

  const call = async (name: string, data: Record<string, unknown>): Promise<Reply> => {
    const cipher = createRequestCipher(deviceUid, secrets.cipherKey, clock.now());
    const callable = httpsCallable<unknown, Reply>(functions, `${name}Https`);
    return (await callable({ cipher, ...data })).data;
  };
  return {
    auth,
    storage,
    documents,
    deviceUid,
    call,
    /** Signs up without a number and signs in. Gives the new user's id. */
    async signUp(): Promise<string> {
      const { result } = await call('createUserWithoutMobileNumber', { os: 'android' });
      const uid = result?.uid ?? '';
      await this.signIn(uid);
      return uid;
    },
    async signIn(uid: string, phoneId: string | null = null): Promise<void> {
      const { appSecret } = secrets;
      const { result, error } = await call('generateAuthenticationToken', { uid, phoneId, appSecret });
      if (!result?.authToken) throw new Error(error);
      await signInWithCustomToken(auth, result.authToken);
    },
    at: (path: string) => D.ref(database, path || undefined),
    read: async (path: string): Promise<unknown> => (await D.get(D.ref(database, path))).val(),
    write: (path: string, value: unknown) => D.set(D.ref(database, path), value),
    update: (values: Record<string, unknown>) => D.update(D.ref(database), values),
    goOffline: () => D.goOffline(database),
    goOnline: () => D.goOnline(database),
    close: () => deleteApp(app),
  };
}

export type Client = ReturnType<typeof openClient>;
