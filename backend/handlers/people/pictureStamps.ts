/**
 * Each user has a list of all whose pictures the app shows, with a stamp for each. So a phone asks only for those that have
 * changed, and not for a thousand at each start.
 */
import type { Database } from 'firebase-admin/database';
import { readAvatarImages } from '../../../src/model/checks/images.ts';
import { childPath, connectionsPath, userInfoFieldPath } from '../../../src/model/paths.ts';
import { getPictureStamp } from '../../../src/model/pictureStamp.ts';
import type { DatabaseUpdate } from '../../../src/model/writes/databaseUpdate.ts';
import { childOf, getAt, type Value } from '../../database/tree.ts';
import { success, type Operation } from '../operation.ts';
import { inTurns, read, readKeys } from '../read.ts';

/** In whose lists somebody stands. */
const readersPath = (uid: string): string => `pictureReaders/${uid}`;
const listPath = (uid: string): string => userInfoFieldPath(uid, 'pictureStamps');

const readStamp = async (db: Database, uid: string): Promise<number> =>
  getPictureStamp(readAvatarImages(await read(db, userInfoFieldPath(uid, 'images'))) ?? {});

/** The readers' lists say when the pictures of these people were changed. */
async function tell(db: Database, people: string[], readers: string[]): Promise<void> {
  let left = people;
  while (left.length > 0) {
    const stamps = new Map(await inTurns(left, async (uid) => [uid, await readStamp(db, uid)] as const));
    const listFor = (reader: string) => [...stamps].map(([uid, stamp]) => [childPath(listPath(reader), uid), stamp]);
    await db.ref().update(Object.fromEntries(readers.flatMap(listFor)));
    const isNew = await inTurns(left, async (uid) => (await readStamp(db, uid)) !== stamps.get(uid));
    left = left.filter((_, place) => isNew[place]); // of two changes in a row, the first may be told last
  }
}

/**
 * What is to be called for each change of somebody's picture. Of those that come meanwhile the last alone is told: with a
 * thousand in a row, one user would hold up everybody.
 */
export function tellOfPictures(db: Database): (uid: string) => Promise<void> {
  /** Whose picture is being told of, and whether it has changed since. */
  const underway = new Map<string, boolean>();
  return async (uid) => {
    if (underway.has(uid)) return void underway.set(uid, true);
    try {
      do {
        underway.set(uid, false);
        await tell(db, [uid], await readKeys(db, readersPath(uid)));
      } while (underway.get(uid));
    } finally {
      underway.delete(uid);
    }
  };
}

/** Whose pictures were changed just before a local backend ended. */
export function findUntoldPictures(root: Value): string[] {
  const infoOf = (uid: string, field: string): Value => getAt(root, ['userInfos', uid, field]);
  return Object.entries(getAt(root, ['pictureReaders']) ?? {}).flatMap(([uid, readers]) => {
    const stamp = getPictureStamp(readAvatarImages(infoOf(uid, 'images')) ?? {});
    const isTold = (reader: string) => childOf(infoOf(reader, 'pictureStamps'), uid) === stamp;
    return Object.keys(readers).every(isTold) ? [] : [uid];
  });
}

/** The phone looks through all whom it knows at each piece of news. */
const TOLD_AT_ONCE = 500;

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
    for (let first = 0; first < missing.length; first += TOLD_AT_ONCE)
      await tell(db, missing.slice(first, first + TOLD_AT_ONCE), [uid]);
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
