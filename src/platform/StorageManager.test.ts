import { expect, test, vi } from 'vitest';
import { accountStorageKeys } from '../core/storageKeys';
import { StorageManager } from './StorageManager';

const stored = vi.hoisted(() => new Map<string, string>());
vi.mock('@react-native-async-storage/async-storage', () => ({
  default: {
    multiSet: async (pairs: [string, string][]) => {
      if (pairs.length === 0) throw new Error('Only browsers take an empty list');
      pairs.forEach(([key, text]) => stored.set(key, text));
    },
    // Some engines leave out what they do not hold.
    multiGet: async (keys: string[]) => keys.filter((key) => stored.has(key)).map((key) => [key, stored.get(key)]),
    multiRemove: async (keys: string[]) => keys.forEach((key) => stored.delete(key)),
    getAllKeys: async () => [...stored.keys()],
  },
}));

test('every key asked for is answered, and what belongs to an account can go by itself', async () => {
  await StorageManager.storeData({ uid: 'anna', username: 'Anna', phoneId: 'p', release: '8.4.0' });
  expect(await StorageManager.retrieveData(['uid', 'colorScheme'])).toEqual({ uid: 'anna', colorScheme: null });
  await StorageManager.removeDataIfPresent(accountStorageKeys);
  expect(await StorageManager.getAllDataKeys()).toEqual(['uid', 'release']);
});

test('whoever has nothing to store yet may say so', async () => {
  const before = await StorageManager.getAllDataKeys();
  await StorageManager.storeData({ phoneId: undefined });
  expect(await StorageManager.getAllDataKeys()).toEqual(before);
});
