import { hasForm, isText } from '../core/guards';
import { now } from '../platform/phone';
import { StorageManager } from '../platform/StorageManager';

export type LastPush = { type: string; message: string; receivedAt: number };

const isPush = hasForm({ type: isText, message: isText });

/** Remembers what came last, whether the app is open or not. */
export async function keepPush(push: unknown): Promise<void> {
  if (isPush(push)) {
    const { type, message } = push;
    await StorageManager.storeData({ lastPush: JSON.stringify({ type, message, receivedAt: now() }) });
  }
}

export async function readLastPush(): Promise<LastPush | null> {
  const { lastPush } = await StorageManager.retrieveData(['lastPush']);
  return lastPush ? JSON.parse(lastPush) : null;
}
