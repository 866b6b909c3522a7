import type { StorageKey, StoreKey } from '../core/storageKeys.ts';
import { logError } from '../core/LogUtils.ts';
import { compareTexts } from '../core/Utils.ts';
import { withKnownZone } from '../model/alarm/storedForm.ts';
import { initialState, type RootState } from './rootReducer.ts';
import { repairRestoredAlarms } from './slices/alarms.ts';
import { repairRestoredQueues } from './slices/pendingActions.ts';

type SliceOfOneRun = 'appState' | 'progress' | 'pendingConversationMessages';

export type StoredSlice = Exclude<keyof RootState, SliceOfOneRun>;

/** The part of the store that survives a restart. */
export type StoredState = Pick<RootState, StoredSlice>;

/**
 * Every stored slice has a key of its own. The fields named here are long: each of their records has its own key too,
 * and the slice keeps only the ids, so that one changed alarm is one short text to write.
 *
 * They are written in this order. What waits for the line comes first: nobody else has it when storage is full.
 */
export const longFields = {
  pendingActions: ['pendingActions', 'softPendingActions'],
  alarms: ['alarms', 'recentlyDeletedAlarms', 'checklists'],
  backupAlarms: ['alarms'],
  groups: ['groups'],
  contacts: ['contacts'],
  userInfo: ['systemAlerts'],
  userSettings: [],
  conversations: ['alarms'],
  connections: [],
  alarmActions: ['alarmAcknowledgements', 'alarmStatusChanges'],
} satisfies { [Slice in StoredSlice]: (keyof RootState[Slice])[] };

export const storedSlices = Object.keys(longFields) as StoredSlice[];

/** Device storage, as far as the store uses it. */
export type StoreStorage = {
  storeData(texts: { [key in StorageKey | StoreKey]?: string }): Promise<void>;
  retrieveData<Key extends StorageKey | StoreKey>(keys: readonly Key[]): Promise<{ [key in Key]?: string | null }>;
  removeData(keys: readonly StoreKey[]): Promise<void>;
  getAllDataKeys(): Promise<readonly string[]>;
};

/** What storage holds under each key: a record, or a slice as text. */
export type Entries = Map<StoreKey, unknown>;

const isEntryKey = (key: string): key is StoreKey => key.startsWith('root/');
const isSliceKey = (key: string) => key.split('/').length === 2;

export type Fields = Record<string, unknown>;

export const isRecord = (entry: unknown): entry is Fields => typeof entry === 'object' && entry !== null;

export const isList = (value: unknown): value is { id: string }[] => Array.isArray(value);

const isAlike = <Value>(value: unknown, example: Value): value is Value =>
  example === undefined || (typeof value === typeof example && Array.isArray(value) === Array.isArray(example));

/** Lays the stored fields over the initial ones. What is missing or of another kind keeps its initial value. */
function fillIn<Slice extends object>(initial: Slice, stored: Fields): Slice {
  const restored: Slice = { ...initial, ...stored };
  for (const field in initial) {
    if (restored[field] === null || !isAlike(restored[field], initial[field])) {
      restored[field] = initial[field];
    }
  }
  return restored;
}

/** What waits for the line is to be sent in the order in which it was made: its keys tell. */
function findIds(prefix: string, parsed: Map<string, object>): string[] {
  const found = [...parsed].filter(([key]) => key.startsWith(prefix));
  const orderOf = (record: object) => ('key' in record ? String(record.key) : '');
  return found.sort(([, a], [, b]) => compareTexts(orderOf(a), orderOf(b))).map(([key]) => key.slice(prefix.length));
}

/** Puts records back where their ids stand. Where the ids cannot be read, takes all the records there are. */
function joinSlice(slice: StoredSlice, parsed: Map<string, object>): Fields {
  const fields: Fields = { ...parsed.get(`root/${slice}`) };
  const initial: Fields = initialState[slice];
  for (const field of longFields[slice]) {
    const prefix = `root/${slice}/${field}/`;
    const listed: unknown = fields[field];
    const ids: unknown[] = Array.isArray(listed) ? listed : findIds(prefix, parsed);
    const records = ids.flatMap((id) => {
      const record = isRecord(id) ? id : parsed.get(`${prefix}${String(id)}`); // older releases listed some themselves
      return record ? [[String(id), record] as const] : [];
    });
    fields[field] = isList(initial[field]) ? records.map(([, record]) => record) : Object.fromEntries(records);
  }
  return fields;
}

function parse(text: string): object | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value !== null ? value : undefined;
  } catch {
    return undefined;
  }
}

const AT_ONCE = 500;

/**
 * How Android speaks of a text of more than 2 MB, which it stores but cannot read, and an iPhone of a damaged file. When
 * memory is short Android "could not allocate" a window: then all texts are there, and the next attempt reads them.
 */
const IS_ABOUT_ONE = /(fit into|from) CursorWindow|storage file/;

/**
 * One text that the phone cannot read makes it refuse all that is asked for together with it. Without that one the app
 * goes on. Few at once: the client compares each key with all before it.
 */
async function readTexts(storage: StoreStorage, keys: StoreKey[]): Promise<{ [key in StoreKey]?: string | null }> {
  const texts: { [key in StoreKey]?: string | null } = {};
  for (let start = 0; start < keys.length; start += AT_ONCE) {
    const some = keys.slice(start, start + AT_ONCE);
    try {
      Object.assign(texts, await storage.retrieveData(some));
    } catch (error) {
      if (!IS_ABOUT_ONE.test(String(error))) {
        throw error;
      }
      const half = Math.ceil(some.length / 2);
      if (half < some.length) {
        Object.assign(texts, await readTexts(storage, some.slice(0, half)), await readTexts(storage, some.slice(half)));
      }
    }
  }
  return texts;
}

/** Reads all that is stored. What cannot be read is written anew or removed with the next change. */
export async function readStoredCopy(storage: StoreStorage): Promise<{ held: Entries; state: StoredState }> {
  const keys = (await storage.getAllDataKeys()).filter(isEntryKey);
  const texts = await readTexts(storage, keys);
  const held: Entries = new Map();
  const parsed = new Map<string, object>();
  for (const key of keys) {
    const text = texts[key] ?? '';
    const value = parse(text);
    if (value) {
      parsed.set(key, value);
    }
    held.set(key, value && isSliceKey(key) ? text : value);
  }
  if (parsed.size < keys.length) {
    const slices = new Set(keys.filter((key) => !parsed.has(key)).map((key) => key.split('/')[1]));
    logError(new Error(`Stored state cannot be read: ${[...slices].join(', ')}`));
  }

  const state = { ...initialState };
  storedSlices.forEach((slice) => restoreSlice(state, slice, joinSlice(slice, parsed)));
  const { backupAlarms, alarmActions, conversations } = state;
  const alarms = repairRestoredAlarms(state.alarms);
  const present = new Set(
    [alarms.alarms, alarms.recentlyDeletedAlarms, backupAlarms.alarms].flat().map(({ id }) => id),
  );
  /** Of alarms that are gone nothing is needed any more. */
  const ofPresent = <Value>(byAlarm: Record<string, Value>): Record<string, Value> =>
    Object.fromEntries(Object.entries(byAlarm).filter(([id]) => present.has(id)));
  return {
    held,
    state: {
      ...state,
      alarms: { ...alarms, alarms: alarms.alarms.map(withKnownZone) },
      backupAlarms: { ...backupAlarms, alarms: backupAlarms.alarms.map(withKnownZone) },
      alarmActions: {
        alarmAcknowledgements: ofPresent(alarmActions.alarmAcknowledgements),
        alarmStatusChanges: ofPresent(alarmActions.alarmStatusChanges),
      },
      pendingActions: repairRestoredQueues(state.pendingActions),
      conversations: { alarms: ofPresent(conversations.alarms) },
    },
  };
}

function restoreSlice<Slice extends StoredSlice>(state: StoredState, slice: Slice, stored: Fields): void {
  state[slice] = fillIn<StoredState[Slice]>(initialState[slice], stored);
}

/**
 * Nobody else has them: changes on their way to the backend, and what was chosen on this phone alone. A release that gives
 * them another form has to convert them.
 */
export const ONLY_HERE: readonly string[] = ['root/pendingActions', 'root/userSettings'];

/** Removes the rest: it belongs to an account or a layout that is no more. */
export async function removeStoredCopy(storage: StoreStorage, kept: readonly string[] = []): Promise<void> {
  const isKept = (key: string) => kept.some((slice) => key === slice || key.startsWith(`${slice}/`));
  await storage.removeData((await storage.getAllDataKeys()).filter(isEntryKey).filter((key) => !isKept(key)));
}
