import {
  endBefore,
  limitToLast,
  orderByChild,
  orderByKey,
  push,
  query,
  ref,
  startAt,
  update,
  type DatabaseReference,
  type Query,
} from 'firebase/database';
import { database } from './firebase';
import { expectAnswer } from './keepTrying';

/** Takes the paths of `model/paths`. */
export function databaseRef(path: string): DatabaseReference {
  return ref(database, path);
}

/** Only the children from a key on, in the order of their keys. `end`: the first key that is left out again. */
export function childrenFrom(path: string, firstKey: string, end?: string): Query {
  const constraints = end === undefined ? [] : [endBefore(end)];
  return query(databaseRef(path), orderByKey(), startAt(firstKey), ...constraints);
}

/** Only the child whose field is the highest. The rules of the database name an index for it. */
export const lastChild = (path: string, field: string): Query =>
  query(databaseRef(path), orderByChild(field), limitToLast(1));

/** An id for a new record, made before it is written, so that the store can hold the record at once. */
export function newKey(): string {
  const { key } = push(ref(database));
  if (!key) {
    throw new Error('The database made no key');
  }
  return key;
}

/** The client refuses a whole write for one field that is there but undefined, as optional ones often are. */
function withoutUndefined(value: object): object {
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, field]) => field !== undefined)
      .map(([name, field]) => [name, typeof field === 'object' && field ? withoutUndefined(field) : field]),
  );
}

/** Writes all places at once or none. Null removes a place. */
export function updateDatabase(changes: Record<string, unknown>): Promise<void> {
  const written = update(ref(database), withoutUndefined(changes));
  expectAnswer(written);
  return written;
}
