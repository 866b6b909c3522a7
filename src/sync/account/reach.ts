import { auth } from '../../cloud/FirebaseProxy';
import { I18n } from '../../core/I18n';
import type { AsyncAction } from '../../state/store';
import { checkLine } from '../line/line';
import { signIn } from './signIn';

type Look = {
  /**
   * Looks also where the store knows of a line and a sign-in. Either may have ended unnoticed: while the home screen does
   * not stand, nobody watches them.
   */
  isFresh?: boolean;
  /** Gets a text for each step. */
  tell?: (step: string) => void;
  /** Gets why it failed, if it did not end with "no". */
  onFailure?: (failure: unknown) => void;
};

/** Whether the backend can be used, after trying what is missing. */
export const reachBackend =
  ({ isFresh = false, tell, onFailure }: Look = {}): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      if (isFresh || !getState().appState.isConnected) {
        tell?.(I18n.t('checkingConnection'));
        if (!(await dispatch(checkLine()))) {
          return false;
        }
      }
      if (!getState().appState.authenticatedWithFirebase || (isFresh && !auth().currentUser)) {
        tell?.(I18n.t('authenticatingWithServer'));
        await dispatch(signIn());
      }
      return true;
    } catch (failure) {
      onFailure?.(failure);
      return false;
    }
  };
