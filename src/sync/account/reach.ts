import { auth } from '../../cloud/FirebaseProxy';
import { I18n } from '../../core/I18n';
import type { AsyncAction } from '../../state/store';
import { checkLine } from '../line/line';
import { signIn } from './signIn';

type Look = {
  /** Looks for the line also where the store knows of one: it may have died unnoticed. */
  isFresh?: boolean;
  /** Gets a text for each step. */
  tell?: (step: string) => void;
};

/** Whether the backend can be used, after trying what is missing. */
export const reachBackend =
  ({ isFresh = false, tell }: Look = {}): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      if (isFresh || !getState().appState.isConnected) {
        tell?.(I18n.t('checkingConnection'));
        if (!(await dispatch(checkLine()))) {
          return false;
        }
      }
      // While the home screen does not stand, the store does not hear of a sign-in that the backend has ended.
      if (!getState().appState.authenticatedWithFirebase || !auth().currentUser) {
        tell?.(I18n.t('authenticatingWithServer'));
        await dispatch(signIn());
      }
      return true;
    } catch {
      return false;
    }
  };
