import type { StorageKey, StoreKey } from '../../core/storageKeys.ts';

type Key = StorageKey | StoreKey;

type Stored<Name extends Key> = { [key in Name]: string | null };

/** Storage of a device, as far as the app uses it. */
export type DeviceStorage = {
  multiSet(pairs: [key: string, text: string][]): Promise<void>;
  /** Some leave out what they do not hold. */
  multiGet(keys: readonly string[]): Promise<readonly (readonly [key: string, text: string | null])[]>;
  multiRemove(keys: readonly string[]): Promise<void>;
  getAllKeys(): Promise<readonly string[]>;
};

/** Texts that the phone keeps for the app. Callers turn their values into texts and back. */
export const createTextStorage = (storage: DeviceStorage) => ({
  async storeData(texts: Partial<Record<Key, string>>): Promise<void> {
    const pairs = Object.entries(texts).filter((pair): pair is [string, string] => pair[1] !== undefined);
    if (pairs.length > 0) {
      await storage.multiSet(pairs); // phones refuse an empty list
    }
  },

  /** Holds every key asked for; null where nothing is stored. */
  async retrieveData<Name extends Key>(keys: readonly Name[]): Promise<Stored<Name>> {
    const found = new Map(await storage.multiGet(keys));
    const result: Partial<Stored<Name>> = {};
    for (const key of keys) {
      result[key] = found.get(key) ?? null;
    }
    return result as Stored<Name>;
  },

  async removeData(keys: readonly Key[]): Promise<void> {
    await storage.multiRemove([...keys]);
  },

  async getAllDataKeys(): Promise<readonly string[]> {
    return storage.getAllKeys();
  },

  async removeDataIfPresent(keys: readonly Key[]): Promise<void> {
    const pairs = await storage.multiGet(keys);
    await storage.multiRemove(pairs.filter(([, text]) => text !== null).map(([key]) => key));
  },
});
