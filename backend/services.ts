/** What the backend's operations may use. Local server and real project each bring their own. */
import type { Database } from 'firebase-admin/database';

export interface Services {
  /** As the backend itself, which no rules bind. */
  db: Database;
  /** Key of the credential that travels with every call. */
  cipherKey: string;
  /** Names a build of the app, never a person. */
  appSecret: string;
  /** A token with which the app signs this user in. */
  customToken(uid: string): Promise<string>;
  /** `data.message` is the visible text. False when no phone has that token any more. */
  push(deviceToken: string, data: Record<string, string>): Promise<boolean>;
}
