import { randomUUID } from 'node:crypto';
import { deleteApp, initializeApp } from 'firebase-admin/app';
import { getDatabase } from 'firebase-admin/database';
import { everyHour } from './everyHour.ts';
import { mendRecords } from './handlers/mendRecords.ts';
import { removeWhatIsDeleted } from './handlers/alarms/removeDeletedAlarms.ts';
import type { Mail, Services } from './services.ts';
import type { Secrets } from './signIn/secrets.ts';
import type { Tokens } from './signIn/tokens.ts';

/** The phones that this backend plays, as far as its operations reach them. */
export interface PlayedPhones {
  push(deviceToken: string, data: Record<string, string>): boolean;
  sms(number: string, text: string): boolean;
  call(number: string, text: string): boolean;
  hasNumber(number: string): boolean;
  numberOf(deviceUid: string): string | undefined;
}

/** As long as a text message or a call takes: the app that asked for a code listens only once it has its answer. */
const ON_ITS_WAY = 1000;

/**
 * The official admin client on the local database, so that operations are written once. `address`: host and port of the
 * server. `name`: the database name under which it takes this client for the backend itself.
 */
export function connectServices(options: {
  address: string;
  name: string;
  readRaw: Services['readRaw'];
  secrets: Secrets;
  tokens: Tokens;
  endSignIns: (uid: string) => void;
  phones: PlayedPhones | undefined;
  removePicture: (path: string) => void;
  mail: (mail: Mail) => void;
}): Services & { close(): Promise<void> } {
  const { address, name, readRaw, secrets, tokens, endSignIns, phones, removePicture, mail } = options;
  const app = initializeApp({ databaseURL: `http://${address}?ns=${name}` }, randomUUID());
  const underway = new Set<NodeJS.Timeout>();
  const arriveLater = (number: string, deliver: () => void): boolean => {
    if (!phones?.hasNumber(number)) return false;
    const timer = setTimeout(() => {
      underway.delete(timer);
      deliver();
    }, ON_ITS_WAY);
    underway.add(timer);
    return true;
  };
  const services: Services = {
    db: getDatabase(app),
    readRaw,
    cipherKey: secrets.cipherKey,
    appSecret: secrets.appSecret,
    website: null,
    customToken: async (uid, claims) => tokens.custom(uid, claims),
    endSignIns: async (uid) => endSignIns(uid),
    push: async (deviceToken, data) => phones?.push(deviceToken, data) ?? false,
    sms: async (number, text) => arriveLater(number, () => phones?.sms(number, text)),
    call: async (number, text) => arriveLater(number, () => phones?.call(number, text)),
    async mail(sent) {
      mail(sent);
      return true;
    },
    numberOf: async (deviceUid) => phones?.numberOf(deviceUid),
    removePicture: async (path) => removePicture(path),
  };
  const endWork = everyHour(async () => {
    await removeWhatIsDeleted(services);
    await mendRecords(services);
  });
  return {
    ...services,
    close() {
      endWork();
      for (const timer of underway) clearTimeout(timer);
      return deleteApp(app);
    },
  };
}
