import { hasForm, isText } from '../core/guards';
import { StorageManager } from '../platform/StorageManager';

const isPush = hasForm({ type: isText, message: isText });

/** Remembers what came last, whether the app is open or not. */
export async function keepPush(push: unknown): Promise<void> {
  if (isPush(push)) {
    await StorageManager.storeData({ lastPush: push.message });
  }
}

/** Its text; null when none has come yet. */
export async function readLastPush(): Promise<string | null> {
  return (await StorageManager.retrieveData(['lastPush'])).lastPush;
}
