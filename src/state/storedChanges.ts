import type { StoreKey } from '../core/storageKeys.ts';
import { forgetOldAnswers } from './slices/alarmActions.ts';
import { shortenNotes } from './slices/backupAlarms.ts';
import { shortenConversations } from './slices/conversations.ts';
import {
  isList,
  isRecord,
  longFields,
  storedSlices,
  type Entries,
  type Fields,
  type StoredSlice,
  type StoredState,
  type StoreStorage,
} from './storedCopy.ts';

function toRecordsById(records: unknown): [id: string, record: unknown][] {
  return isList(records) ? records.map((record) => [record.id, record]) : Object.entries(records ?? {});
}

/** What the phone stores less of than the store holds. */
const shorten: { [Slice in StoredSlice]?: (state: StoredState) => StoredState[Slice] } = {
  backupAlarms: ({ backupAlarms }) => shortenNotes(backupAlarms),
  conversations: ({ conversations }) => shortenConversations(conversations),
  alarmActions: ({ alarmActions, alarms, backupAlarms }) =>
    forgetOldAnswers(alarmActions, [alarms.alarms, alarms.recentlyDeletedAlarms, backupAlarms.alarms].flat()),
};

function toEntries(slice: StoredSlice, state: StoredState): Entries {
  const entries: Entries = new Map();
  const short: Fields = { ...state[slice], ...shorten[slice]?.(state) };
  for (const field of longFields[slice]) {
    const records = toRecordsById(short[field]);
    records.forEach(([id, record]) => entries.set(`root/${slice}/${field}/${id}`, record));
    short[field] = records.map(([id]) => id);
  }
  // Last, because it names the records: where a write breaks off, what it names is there.
  return entries.set(`root/${slice}`, JSON.stringify(short));
}

/**
 * `lastSeenAt` only has the rows of alarms drawn again, and changes on all of them at each return to the app. It is not
 * worth a write, and goes along with the next real change.
 */
function isWritten(held: unknown, entry: unknown): boolean {
  if (held === entry) {
    return true;
  }
  if (!isRecord(held) || !isRecord(entry)) {
    return false;
  }
  return Object.keys({ ...held, ...entry }).every((field) => field === 'lastSeenAt' || held[field] === entry[field]);
}

const toText = (entry: unknown) => (typeof entry === 'string' ? entry : JSON.stringify(entry));

/** Nobody else has what waits for the line, and its texts mean something only together. */
const isOfQueue = (key: string) => key.startsWith('root/pendingActions');

/** Records that others can make many and long. */
const isOfOthers = (key: string) =>
  /^root\/(backupAlarms\/alarms|conversations\/alarms|groups\/groups|userInfo\/systemAlerts)\//.test(key);

/** Writes what differs from what storage holds. */
export async function writeChanges(storage: StoreStorage, held: Entries, before: StoredState | null, now: StoredState) {
  const changed: Entries = new Map();
  const gone = new Set<StoreKey>();
  for (const slice of storedSlices) {
    if (before?.[slice] === now[slice]) {
      continue;
    }
    const entries = toEntries(slice, now);
    entries.forEach((entry, key) => (isWritten(held.get(key), entry) ? held : changed).set(key, entry));
    for (const key of held.keys()) {
      if (key.startsWith(`root/${slice}/`) && !entries.has(key)) {
        gone.add(key);
      }
    }
  }
  // A write that breaks off may have happened in part: until it has succeeded nobody knows what storage holds there.
  [...changed.keys(), ...gone].forEach((key) => held.set(key, undefined));

  const store = async (keys: StoreKey[]): Promise<void> => {
    if (keys.length > 0) {
      await storage.storeData(Object.fromEntries(keys.map((key) => [key, toText(changed.get(key))])));
      keys.forEach((key) => held.set(key, changed.get(key)));
    }
  };
  const removeGone = async (): Promise<void> => {
    // What waited goes once the list is stored that names it no more.
    const isQueueStored = held.get('root/pendingActions') !== undefined;
    const keys = [...gone].filter((key) => isQueueStored || !isOfQueue(key));
    if (keys.length > 0) {
      await storage.removeData(keys);
      keys.forEach((key) => held.delete(key) && gone.delete(key));
    }
  };
  /** What the user did needs the room more than the longest that others wrote. */
  const storeInstead = async (own: StoreKey[]): Promise<void> => {
    let missing = own.map((key) => toText(changed.get(key))).join('').length;
    const ofOthers = [...held].flatMap(([key, entry]) =>
      entry !== undefined && isOfOthers(key) ? [{ key, length: toText(entry).length }] : [],
    );
    const given: StoreKey[] = [];
    for (const { key, length } of ofOthers.sort((a, b) => b.length - a.length)) {
      if (missing >= 0) {
        given.push(key);
        missing -= length;
      }
    }
    if (missing < 0) {
      await storage.removeData(given);
      given.forEach((key) => held.set(key, undefined));
      await store(own);
    }
  };
  const keys = [...changed.keys()];
  try {
    await store(keys);
  } catch (error) {
    await removeGone(); // makes room
    // Android takes all texts or none: one for which there is no room must not keep out the others.
    for (const some of [keys.filter(isOfQueue), ...keys.filter((key) => !isOfQueue(key)).map((key) => [key])]) {
      await store(some)
        .catch(() => (some.some(isOfOthers) ? undefined : storeInstead(some)))
        .catch(() => undefined);
    }
    throw error;
  } finally {
    await removeGone();
  }
}
