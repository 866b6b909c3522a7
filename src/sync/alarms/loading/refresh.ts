import { GlobalConfig } from '../../../core/GlobalConfig';
import { setAllRings } from '../../../device/rings/followRings';
import type { AsyncAction } from '../../../state/store';
import { removeLeftovers } from './leftovers';

/**
 * Puts right what this phone rings for. Nothing is taken away first: whoever closes the app at that moment is woken all
 * the same, and so is whoever has a snooze of which only the phone knows.
 */
export const refreshAlarms = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const { store, persistor } = GlobalConfig;
  void dispatch(removeLeftovers()); // as soon as the backend answers
  if (store && persistor) {
    await setAllRings({ store, persistor }, true);
  }
};
