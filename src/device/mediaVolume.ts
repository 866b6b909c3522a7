import { logError } from '../core/LogUtils';
import { modules } from '../platform/phone';

/**
 * Lets a page play at the volume that its user tries out. One step follows the other: the phone's own volume is known
 * before it is changed, and put back even if the page closes before the phone has told it. `isInUse`: an alarm rings by
 * the same volume, which then is not for the page to change.
 */
export function borrowMediaVolume(isInUse: () => boolean) {
  const { AudioManager } = modules;
  let own: number | undefined;
  let last = Promise.resolve();
  const next = (step: () => Promise<void>): void => {
    last = last.then(step).catch((error: unknown) => logError(error, 'Unable to change the volume'));
  };
  return {
    /** A fraction from 0 to 1. */
    set: (volume: number): void =>
      next(async () => {
        if (isInUse()) {
          return;
        }
        own ??= await AudioManager.getMediaVolume();
        if (!isInUse()) {
          await AudioManager.setMediaVolume(volume);
        }
      }),
    putBack: (): void =>
      next(async () => {
        if (own !== undefined) {
          const volume = own;
          own = undefined;
          await AudioManager.setMediaVolume(volume);
        }
      }),
  };
}
