import { GlobalConfig } from '../../core/GlobalConfig';
import type { Stop } from '../../platform/services';

/** For operations, which only get `dispatch` and `getState`. */
export function subscribeToStore(listener: () => void): Stop {
  return GlobalConfig.store?.subscribe(listener) ?? (() => {});
}
