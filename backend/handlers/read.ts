/** How operations read the database, and change a place by what it holds. */
import type { Database } from 'firebase-admin/database';
import { isKey, userInfoFieldPath } from '../../src/model/paths.ts';
import { createDifference } from '../../src/model/writes/difference.ts';
import { isBranch } from '../database/tree.ts';
import { localeOf } from './operation.ts';

/** Null when the place holds nothing. What it holds is for the caller to check. */
export async function read(db: Database, path: string): Promise<unknown> {
  return (await db.ref(path).get()).val();
}

/** The official client writes no path with more keys, or of more than 767 bytes: one more for each key with half an emoji. */
const MOST_KEYS = 32;
const LONGEST_PATH = 767 - MOST_KEYS;

export const isTooLong = (path: string, value: unknown): boolean =>
  Buffer.byteLength(path) > LONGEST_PATH ||
  path.split('/').length > MOST_KEYS ||
  (isBranch(value) && Object.entries(value).some(([key, child]) => isTooLong(`${path}/${key}`, child)));

/**
 * The place holds what `convert` makes of it. The first attempt starts from nothing, and everybody else would read what
 * it makes of that, had it not been told to keep it to itself: an alarm would be gone for a moment. An error, a number
 * that is none, or a path that is too long, would stop the client in the middle of its work, and no transaction of anybody
 * would ever end again.
 */
export async function change(db: Database, path: string, convert: (before: unknown) => unknown) {
  let failure: unknown;
  let hasLongPath = false;
  const make = (before: unknown): unknown => {
    failure = undefined;
    try {
      const after = convert(before);
      return after === undefined ? undefined : JSON.parse(JSON.stringify(after));
    } catch (error) {
      failure = error;
      return undefined;
    }
  };
  const attempt = (before: unknown): unknown => {
    const after = make(before);
    hasLongPath = isTooLong(path, after);
    return hasLongPath ? undefined : after;
  };
  try {
    const result = await db.ref(path).transaction(attempt, undefined, false);
    if (failure !== undefined) throw failure;
    if (!hasLongPath) return result;
  } catch (error) {
    if (!(error instanceof Error && error.message === 'maxretry')) throw error;
  }
  // Somebody writes there without end, or has written what the client can't, perhaps to keep out what others change: then
  // the changed fields alone are written.
  const before = await read(db, path);
  const after = make(before);
  if (!isBranch(before) || !isBranch(after)) throw new Error(`${path} could not be changed.`);
  await db.ref().update(createDifference(path, before, after));
  return { committed: true, snapshot: await db.ref(path).get() };
}

/** The ids in a list. */
export const readKeys = async (db: Database, path: string): Promise<string[]> =>
  Object.keys((await read(db, path)) ?? {}).filter(isKey);

const AT_ONCE = 5;

/** For what may be a long list. All wait in one line, so that others' requests must get their turn in between. */
export async function inTurns<Item, Result>(
  items: readonly Item[],
  work: (item: Item) => Promise<Result>,
): Promise<Result[]> {
  const results: Result[] = [];
  for (let first = 0; first < items.length; first += AT_ONCE) {
    results.push(...(await Promise.all(items.slice(first, first + AT_ONCE).map(work))));
    await new Promise(setImmediate); // what asked for nothing has let nobody in
  }
  return results;
}

/** The language in which a user is spoken to, with its texts. */
export const readLocale = async (db: Database, uid: string): Promise<string> =>
  localeOf({ locale: await read(db, userInfoFieldPath(uid, 'deviceLocale')) });
