import { hasForm, isRecord } from '../core/guards';
import { keepPush } from './lastPush';

const hasNotification = hasForm({ notification: isRecord });

/** A push has reached the phone while the app was not in front. */
export async function handleRemoteNotification(input: unknown): Promise<void> {
  if (hasNotification(input)) {
    await keepPush(input.notification);
  }
}
