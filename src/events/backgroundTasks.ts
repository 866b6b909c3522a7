import { hasForm, type Guard } from '../core/guards';
import { keepPush } from './lastPush';

const isAnything: Guard<unknown> = (value): value is unknown => value !== undefined;
const hasNotification = hasForm({ notification: isAnything });

/** A push has reached the phone while the app was not in front. */
export async function handleRemoteNotification(input: unknown): Promise<void> {
  if (hasNotification(input)) {
    await keepPush(input.notification);
  }
}
