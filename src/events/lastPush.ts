import { readPush } from '../model/checks/push';
import { StorageManager } from '../platform/StorageManager';

/** Remembers what came last, whether the app is open or not. */
export async function keepPush(push: unknown): Promise<void> {
  const message = readPush(push)?.message;
  if (message) {
    await StorageManager.storeData({ lastPush: message });
  }
}

/** Its text; null when none has come yet. */
export async function readLastPush(): Promise<string | null> {
  return (await StorageManager.retrieveData(['lastPush'])).lastPush;
}
