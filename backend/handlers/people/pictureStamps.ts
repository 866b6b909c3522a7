/**
 * Each user has a list of all whose pictures the app shows, with a stamp for each. So a phone asks only for those that have
 * changed, and not for a thousand at each start.
 */
import type { Database } from 'firebase-admin/database';
import { readAvatarImages } from '../../../src/model/checks/images.ts';
import { childPath, connectionsPath, userInfoFieldPath } from '../../../src/model/paths.ts';
import { getPictureStamp } from '../../../src/model/pictureStamp.ts';
import type { DatabaseUpdate } from '../../../src/model/writes/databaseUpdate.ts';
import { success, type Operation } from '../operation.ts';
import { inTurns, read, readKeys } from '../read.ts';

/** In whose lists somebody stands. */
const readersPath = (uid: string): string => `pictureReaders/${uid}`;
const listPath = (uid: string): string => userInfoFieldPath(uid, 'pictureStamps');

const readStamp = async (db: Database, uid: string): Promise<number> =>
  getPictureStamp(readAvatarImages(await read(db, userInfoFieldPath(uid, 'images'))) ?? {});

async function tell(db: Database, uid: string, readers: string[]): Promise<void> {
  let stamp: number;
  do {
    stamp = await readStamp(db, uid);
    const entries = readers.map((reader) => [childPath(listPath(reader), uid), stamp]);
    await db.ref().update(Object.fromEntries(entries));
  } while (stamp !== (await readStamp(db, uid))); // of two changes in a row, the first may be told last
}

/** For each change of somebody's picture. */
export const tellOfPicture = async (db: Database, uid: string): Promise<void> =>
  tell(db, uid, await readKeys(db, readersPath(uid)));

/** Puts all contacts and connections into the caller's list who are not there yet. */
export const followPictures: Operation = {
  async run(_data, { uid }, { db }) {
    const known = new Set(await readKeys(db, listPath(uid)));
    const shown = [
      ...(await readKeys(db, userInfoFieldPath(uid, 'contacts'))),
      ...(await readKeys(db, connectionsPath(uid))),
    ];
    const missing = [...new Set(shown)].filter((person) => !known.has(person));
    await db.ref().update(Object.fromEntries(missing.map((person) => [childPath(readersPath(person), uid), true])));
    await inTurns(missing, (person) => tell(db, person, [uid]));
    return success();
  },
};

/** Nobody hears of the user's picture any more, and nobody tells the user of others'. */
export async function createPictureRemoval(db: Database, uid: string): Promise<DatabaseUpdate> {
  const shown = await readKeys(db, listPath(uid));
  const readers = await readKeys(db, readersPath(uid));
  const paths = [
    readersPath(uid),
    ...shown.map((person) => childPath(readersPath(person), uid)),
    ...readers.map((reader) => childPath(listPath(reader), uid)),
  ];
  return Object.fromEntries(paths.map((path) => [path, null]));
}
