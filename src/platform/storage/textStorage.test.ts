import { expect, test } from 'vitest';
import { accountStorageKeys } from '../../core/storageKeys';
import { createPlayedStorage } from './playedStorage';
import { createTextStorage } from './textStorage';

const open = () => createTextStorage(createPlayedStorage({}));

test('every key asked for is answered, and what belongs to an account can go by itself', async () => {
  const storage = open();
  await storage.storeData({ uid: 'anna', username: 'Anna', phoneId: 'p', release: '8.4.0' });
  expect(await storage.retrieveData(['uid', 'colorScheme'])).toEqual({ uid: 'anna', colorScheme: null });
  await storage.removeDataIfPresent(accountStorageKeys);
  expect(await storage.getAllDataKeys()).toEqual(['uid', 'release']);
});

test('whoever has nothing to store yet may say so', async () => {
  const storage = open();
  await storage.storeData({ phoneId: undefined });
  expect(await storage.getAllDataKeys()).toEqual([]);
});
