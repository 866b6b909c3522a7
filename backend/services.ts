import type { Database } from 'firebase-admin/database';

export interface Mail {
  /** One address. */
  to: string;
  replyTo?: string;
  subject: string;
  text: string;
  /** A text file that comes with it. */
  file?: { name: string; text: string };
}

/** What the backend's operations may use. Local server and real project each bring their own. */
export interface Services {
  /** As the backend itself, which no rules bind. */
  db: Database;
  /** The children of a place, past the official client, which fails at some keys. */
  readRaw(place: string): AsyncIterable<[key: string, value: unknown]>;
  /** Key of the credential that travels with every call. */
  cipherKey: string;
  /** Names a build of the app, never a person. */
  appSecret: string;
  /** Where short links may lead. Null where only this computer's people can make them: then anywhere. */
  website: string | null;
  /** A token with which the app signs this user in. `browser`: not on the phone, but beside it. */
  customToken(uid: string, claims?: { browser: true }): Promise<string>;
  /** Signs the user out wherever they are signed in so far. */
  endSignIns(uid: string): Promise<void>;
  /** `data.message` is the visible text. False when no phone can be reached by that token. */
  push(deviceToken: string, data: Record<string, string>): Promise<boolean>;
  /** `number`: in international form, "+12015550101". False when the message cannot be sent there. */
  sms(number: string, text: string): Promise<boolean>;
  /** Speaks the text to whoever answers. False when the number cannot be called. */
  call(number: string, text: string): Promise<boolean>;
  /** False when the provider does not take it. */
  mail(mail: Mail): Promise<boolean>;
  /** The number that is known to be in that device, if anybody can know it. */
  numberOf(deviceUid: string): Promise<string | undefined>;
  /** One that is not there is no fault. */
  removePicture(path: string): Promise<void>;
}
