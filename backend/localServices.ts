import { randomUUID } from 'node:crypto';
import { deleteApp, initializeApp } from 'firebase-admin/app';
import { getDatabase } from 'firebase-admin/database';
import type { Services } from './services.ts';
import type { Secrets } from './settings.ts';
import type { Tokens } from './tokens.ts';

/**
 * The official admin client on the local database, so that operations are written once. `name`: the database name
 * under which the server takes it for the backend itself.
 */
export function connectServices(options: {
  port: number;
  name: string;
  secrets: Secrets;
  tokens: Tokens;
  push: (deviceToken: string, data: Record<string, string>) => boolean;
}): Services & { close(): Promise<void> } {
  const { port, name, secrets, tokens, push } = options;
  const app = initializeApp({ databaseURL: `http://127.0.0.1:${port}?ns=${name}` }, randomUUID());
  return {
    db: getDatabase(app),
    cipherKey: secrets.cipherKey,
    appSecret: secrets.appSecret,
    customToken: async (uid) => tokens.custom(uid),
    push: async (deviceToken, data) => push(deviceToken, data),
    close: () => deleteApp(app),
  };
}
