import AsyncStorage from '@react-native-async-storage/async-storage';
import type { StorageKey, StoreKey } from '../core/storageKeys';

type Key = StorageKey | StoreKey;

type Stored<Name extends Key> = { [key in Name]: string | null };

/** Texts that the phone keeps for the app, outside the store. Callers turn their values into texts and back. */
export const StorageManager = {
  async storeData(texts: Partial<Record<Key, string>>): Promise<void> {
    const pairs = Object.entries(texts).filter((pair): pair is [string, string] => pair[1] !== undefined);
    if (pairs.length > 0) {
      await AsyncStorage.multiSet(pairs); // phones refuse an empty list
    }
  },

  /** Holds every key asked for; null where nothing is stored. */
  async retrieveData<Name extends Key>(keys: readonly Name[]): Promise<Stored<Name>> {
    const found = new Map(await AsyncStorage.multiGet(keys));
    const result: Partial<Stored<Name>> = {};
    for (const key of keys) {
      result[key] = found.get(key) ?? null;
    }
    return result as Stored<Name>;
  },

  async removeData(keys: readonly Key[]): Promise<void> {
    await AsyncStorage.multiRemove([...keys]);
  },

  async getAllDataKeys(): Promise<readonly string[]> {
    return AsyncStorage.getAllKeys();
  },

  async removeDataIfPresent(keys: readonly Key[]): Promise<void> {
    const pairs = await AsyncStorage.multiGet(keys);
    await AsyncStorage.multiRemove(pairs.filter(([, text]) => text !== null).map(([key]) => key));
  },
};
