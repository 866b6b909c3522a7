/** The backend's work as functions of a real Firebase project. Its settings come from the project's secrets. */
import { randomUUID } from 'node:crypto';
import { initializeApp, type App } from 'firebase-admin/app';
import { getAuth } from 'firebase-admin/auth';
import { getDatabase, type Database } from 'firebase-admin/database';
import { getMessaging, type ApnsConfig, type Aps } from 'firebase-admin/messaging';
import { getDownloadURL, getStorage } from 'firebase-admin/storage';
import { requiresAPI, requiresRole, setGlobalOptions } from 'firebase-functions';
import { onCall, onRequest, type CallableRequest } from 'firebase-functions/https';
import { onValueCreated, onValueWritten } from 'firebase-functions/database';
import { onSchedule } from 'firebase-functions/scheduler';
import { onObjectFinalized, type StorageObjectData } from 'firebase-functions/storage';
import { AlarmCreationModes } from '../src/core/constants/alarm.ts';
import { phone } from '../src/core/phone.ts';
import { isKey, userGroupPath } from '../src/model/paths.ts';
import { accountPath } from './handlers/account/accounts.ts';
import { answerCall } from './handlers/answerCall.ts';
import { answerTask } from './handlers/answerTask.ts';
import { mendRecords } from './handlers/mendRecords.ts';
import { tellOfPictures } from './handlers/people/pictureStamps.ts';
import { read } from './handlers/read.ts';
import { removeWhatIsDeleted } from './handlers/alarms/removeDeletedAlarms.ts';
import { makeLinkPage } from './handlers/alarms/shortLinks.ts';
import { operations } from './handlers/table.ts';
import { messageProvider } from './messageProvider.ts';
import { fileName, storeThumbnail, type PictureFiles } from './pictures/thumbnail.ts';
import { compareKeys } from './database/query.ts';
import type { Services } from './services.ts';
import { isBranch } from './database/tree.ts';

const SECRETS = ['QUOREL_CIPHER_KEY', 'QUOREL_APP_SECRET'];

/**
 * Which entry of "x-forwarded-for" is the caller's address, counted from the end: what stands before it, the caller may
 * have written. The README says how to find out whether a project needs another number.
 */
const CALLER_FROM_END = 1;

requiresRole('roles/firebase.sdkAdminServiceAgent'); // database, pictures, pushes and users
// Without these two nobody can sign in: the tokens are signed in the name of the functions' account.
requiresRole('roles/iam.serviceAccountTokenCreator');
requiresAPI('iamcredentials.googleapis.com', 'It signs the tokens with which people sign in.');
// In the name of the same account, database and storage call their functions.
requiresRole('roles/eventarc.eventReceiver');
requiresRole('roles/run.invoker');

setGlobalOptions({ maxInstances: 10 }); // a new project has no room for the 100 that each function may have otherwise

/** Part of the configuration that a project gives its functions, also while they are listed. */
function ofProject(setting: 'databaseURL' | 'storageBucket', holder: string): string {
  const config: unknown = JSON.parse(process.env.FIREBASE_CONFIG ?? '{}');
  const value = isBranch(config) ? config[setting] : undefined;
  if (typeof value === 'string' && value !== '') return value;
  throw new Error(
    `This project has no ${holder}: there is no "${setting}" in its configuration. Create it in the Firebase console, then deploy again.`,
  );
}

/** Android's app shows a push by itself. An iPhone shows what stands here, and wakes the app in any case. */
function forIphone({ message, category, alarmCreationMode }: Record<string, string>): ApnsConfig {
  if (!message) {
    // Apple takes a push that only wakes the app with this priority alone.
    const headers = { 'apns-push-type': 'background', 'apns-priority': '5' };
    return { headers, payload: { aps: { contentAvailable: true } } };
  }
  const aps: Aps = { alert: message, sound: 'default', contentAvailable: true };
  if (category) aps.category = category; // names its buttons
  if (alarmCreationMode === AlarmCreationModes.INSTANT_ALARM) aps['interruption-level'] = 'time-sensitive';
  return { headers: { 'apns-push-type': 'alert', 'apns-priority': '10' }, payload: { aps } };
}

function connect(): Services {
  const app = initializeApp();
  // The bundler writes the settings here, as into the app.
  phone.build.website = process.env.EXPO_PUBLIC_WEBSITE || phone.build.website;
  phone.build.helpDeskEmail = process.env.EXPO_PUBLIC_HELP_DESK_EMAIL || phone.build.helpDeskEmail;
  return {
    db: getDatabase(app),
    readRaw: (place) => readPages(app, place),
    cipherKey: process.env.QUOREL_CIPHER_KEY ?? '',
    appSecret: process.env.QUOREL_APP_SECRET ?? '',
    website: phone.build.website,
    customToken: (uid, claims) => getAuth(app).createCustomToken(uid, claims),
    endSignIns: async (uid) => {
      // Tokens that are out stay valid for up to an hour: the database's rules compare them with this time.
      await getDatabase(app)
        .ref(`${accountPath(uid)}/signInsSince`)
        .set(Math.floor(Date.now() / 1000));
      await getAuth(app).revokeRefreshTokens(uid).catch(ignoreUnknownUser);
    },
    push: async (token, data) => {
      try {
        await getMessaging(app).send({ token, data, android: { priority: 'high' }, apns: forIphone(data) });
        return true;
      } catch (error) {
        if (hasCode(error, 'messaging/registration-token-not-registered')) return false;
        if (!hasCode(error, 'messaging/invalid-argument')) throw error;
        console.error('The service does not take a push for this phone.', error); // a played phone's, after an import
        return false;
      }
    },
    ...messageProvider,
    numberOf: async () => undefined, // no phone network tells
    removePicture: async (path) => {
      await getStorage(app).bucket().file(fileName(path)).delete({ ignoreNotFound: true });
    },
  };
}

const PAGE = 200;

async function* readPages(app: App, place: string): AsyncGenerator<[string, unknown]> {
  const token = await app.options.credential?.getAccessToken();
  const headers = { authorization: `Bearer ${token?.access_token}` };
  const address = `${ofProject('databaseURL', 'Realtime Database')}/${place}.json`;
  let last: string | undefined;
  let isOver = false;
  while (!isOver) {
    const query = new URLSearchParams({ orderBy: '"$key"', limitToFirst: `${PAGE}` });
    if (last !== undefined) query.set('startAt', JSON.stringify(last));
    const response = await fetch(`${address}?${query}`, { headers });
    if (!response.ok) throw new Error(`${place} could not be read: ${response.status}`);
    const page: unknown = await response.json();
    const children = Object.entries(page ?? {}).filter(([key]) => key !== last);
    yield* children;
    isOver = children.length < PAGE - 1;
    last = children.map(([key]) => key).reduce((one, other) => (compareKeys(one, other) > 0 ? one : other), last ?? '');
  }
}

const hasCode = (error: unknown, code: string): boolean =>
  error instanceof Error && 'code' in error && error.code === code;

/** Somebody who has never signed in has nothing to end. */
function ignoreUnknownUser(error: unknown): void {
  if (!hasCode(error, 'auth/user-not-found')) throw error;
}

function filesOfUpload({ name, bucket: bucketName, generation }: StorageObjectData): PictureFiles {
  const bucket = getStorage().bucket(bucketName);
  const uploaded = bucket.file(name, { generation });
  return {
    async read() {
      const [isThere] = await uploaded.exists();
      return isThere ? (await uploaded.download())[0] : null;
    },
    async save(name, jpeg) {
      const file = bucket.file(name);
      const metadata = {
        contentType: 'image/jpeg',
        cacheControl: 'public,max-age=31536000',
        metadata: { firebaseStorageDownloadTokens: randomUUID() }, // without it the file has no address
      };
      await file.save(jpeg, { metadata });
      return getDownloadURL(file);
    },
  };
}

/** The rules of the storage let in whoever knows a group's id. */
async function isByOutsider(db: Database, { name, metadata }: StorageObjectData): Promise<boolean> {
  const [, owner = ''] = name.split('/');
  const uploader = metadata?.uploadedBy;
  return owner.startsWith('-') && !(isKey(uploader) && (await read(db, userGroupPath(uploader, owner))));
}

let connected: Services | undefined;
/** Late, as the project's settings are not there yet while its functions are listed. */
const services = (): Services => (connected ??= connect());

let tellOfPicture: ReturnType<typeof tellOfPictures> | undefined;
let isFirstCall = true;

function addressOf(forwardedFor = ''): string | null {
  const entries = forwardedFor.split(',').map((entry) => entry.trim());
  if (isFirstCall)
    console.log(`"x-forwarded-for" has ${entries.length} entries. Number ${CALLER_FROM_END} from the end is taken.`);
  isFirstCall = false;
  return entries.at(-CALLER_FROM_END) || null;
}

/** Nobody once the sign-in has ended: the token of a browser that was logged out would let it in again for an hour. */
async function userOf(auth: CallableRequest['auth']): Promise<string | null> {
  if (!auth) return null;
  const since = await read(services().db, `${accountPath(auth.uid)}/signInsSince`);
  return typeof since === 'number' && auth.token.auth_time < since ? null : auth.uid;
}

const callable = (name: string) =>
  onCall({ secrets: SECRETS }, async ({ data, auth, rawRequest }) => {
    const address = addressOf(rawRequest.header('x-forwarded-for'));
    const caller = { uid: await userOf(auth), phoneSince: auth?.token.phoneSince, address };
    return answerCall(name, data, caller, services());
  });

const [databaseName] = new URL(ofProject('databaseURL', 'Realtime Database')).hostname.split('.');
const bucket = ofProject('storageBucket', 'Storage');

export default {
  ...Object.fromEntries(Object.keys(operations).map((name) => [`${name}Https`, callable(name)])),
  openLink: onRequest(async ({ path, headers }, response) => {
    const page = await makeLinkPage(path, headers['user-agent'], services());
    response
      .status(page ? 200 : 404)
      .type('html')
      .send(page ?? 'There is no such link.');
  }),
  answerTask: onValueCreated(
    // Without its instance, the function would be far from a database outside the US, and hear nothing of it.
    { ref: '/tasks/{location}/{taskId}', instance: databaseName, secrets: SECRETS },
    ({ params }) => answerTask(params.location, params.taskId, services()),
  ),
  tellOfPicture: onValueWritten({ ref: '/userInfos/{uid}/images', instance: databaseName, retry: true }, ({ params }) =>
    (tellOfPicture ??= tellOfPictures(services().db))(params.uid),
  ),
  storeThumbnail: onObjectFinalized({ bucket, memory: '1GiB' }, async ({ data }) => {
    const { db } = services();
    if (await isByOutsider(db, data)) return;
    await storeThumbnail(data.name, filesOfUpload(data), db);
  }),
  removeDeletedAlarms: onSchedule({ schedule: 'every day 03:00', timeoutSeconds: 30 * 60 }, async () => {
    await removeWhatIsDeleted(services());
    const mended = services().db.ref('recordsMendedAt');
    if ((await mended.get()).exists()) return; // a project pays for all that is read
    await mendRecords(services());
    await mended.set(Date.now());
  }),
};
