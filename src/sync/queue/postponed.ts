import type { Stop } from '../../platform/services';
import { subscribeToStore } from '../line/subscribeToStore';

/**
 * What the user did here wins over what is read, until the backend knows of it. Then the record is read `again`, since
 * the backend will not tell it twice.
 */
export function postponeReads(
  isChangedHere: (id: string) => boolean,
  again: (id: string) => void,
): { add(id: string): void; stop: Stop } {
  const postponed = new Set<string>();
  const stop = subscribeToStore(() => {
    for (const id of [...postponed].filter((each) => !isChangedHere(each))) {
      postponed.delete(id);
      again(id);
    }
  });
  return { add: (id) => postponed.add(id), stop };
}
