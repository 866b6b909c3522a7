/** The backend's operations as functions of a real Firebase project. Its settings come from the project's secrets. */
import { initializeApp } from 'firebase-admin/app';
import { getAuth } from 'firebase-admin/auth';
import { getDatabase } from 'firebase-admin/database';
import { getMessaging } from 'firebase-admin/messaging';
import { onCall } from 'firebase-functions/https';
import { accountPath } from './handlers/accounts.ts';
import { answerCall } from './handlers/answerCall.ts';
import { operations } from './handlers/table.ts';
import { messageProvider } from './messageProvider.ts';
import type { Services } from './services.ts';

const SECRETS = ['QUOREL_CIPHER_KEY', 'QUOREL_APP_SECRET'];

function connect(): Services {
  const app = initializeApp();
  return {
    db: getDatabase(app),
    cipherKey: process.env.QUOREL_CIPHER_KEY ?? '',
    appSecret: process.env.QUOREL_APP_SECRET ?? '',
    customToken: (uid) => getAuth(app).createCustomToken(uid),
    endSignIns: async (uid) => {
      // Tokens that are out stay valid for up to an hour: the database's rules compare them with this time.
      await getDatabase(app)
        .ref(`${accountPath(uid)}/signInsSince`)
        .set(Math.floor(Date.now() / 1000));
      await getAuth(app).revokeRefreshTokens(uid).catch(ignoreUnknownUser);
    },
    push: async (token, data) => {
      const aps = {
        alert: data.message ?? '',
        sound: 'default',
        category: data.category ?? '',
        contentAvailable: true,
      };
      try {
        await getMessaging(app).send({ token, data, android: { priority: 'high' }, apns: { payload: { aps } } });
        return true;
      } catch (error) {
        if (hasCode(error, 'messaging/registration-token-not-registered')) return false;
        throw error;
      }
    },
    ...messageProvider,
    numberOf: async () => undefined, // no phone network tells
  };
}

const hasCode = (error: unknown, code: string): boolean =>
  error instanceof Error && 'code' in error && error.code === code;

/** Somebody who has never signed in has nothing to end. */
function ignoreUnknownUser(error: unknown): void {
  if (!hasCode(error, 'auth/user-not-found')) throw error;
}

let services: Services | undefined; // the project's settings are not there yet while its functions are listed

const callable = (name: string) =>
  onCall({ secrets: SECRETS }, ({ data, auth }) => answerCall(name, data, auth?.uid ?? null, (services ??= connect())));

export default Object.fromEntries(Object.keys(operations).map((name) => [`${name}Https`, callable(name)]));
