import { auth } from '../../cloud/FirebaseProxy';
import { isUnanswered } from '../../cloud/unanswered';
import { I18n } from '../../core/I18n';
import type { AsyncAction } from '../../state/store';
import { checkLine } from '../line/line';
import { authenticateUser, signIn } from './signIn';

type Look = {
  /**
   * Looks also where the store knows of a line and a sign-in. Either may have ended unnoticed: while the home screen does
   * not stand, nobody watches them.
   */
  isFresh?: boolean;
  /** Has the backend say whose phone this is, though a sign-in of an earlier run still holds. */
  isSure?: boolean;
  /** Gets a text for each step. */
  tell?: (step: string) => void;
  /** Gets why the backend refused. */
  onFailure?: (failure: unknown) => void;
  /** Whoever has time says here, once another attempt makes sense, whether to make it. */
  askAgain?: () => Promise<boolean>;
};

/** Whether the backend can be used, after trying what is missing. */
export const reachBackend =
  ({ isFresh = false, isSure = false, tell, onFailure, askAgain = async () => false }: Look = {}): AsyncAction<
    Promise<boolean>
  > =>
  async (dispatch, getState) => {
    do {
      try {
        let isConnected = !isFresh && getState().appState.isConnected;
        if (!isConnected) {
          tell?.(I18n.t('checkingConnection'));
          isConnected = await dispatch(checkLine());
        }
        if (isConnected) {
          if (isSure) {
            await dispatch(signIn());
          } else if (!getState().appState.authenticatedWithFirebase || (isFresh && !auth().currentUser)) {
            tell?.(I18n.t('authenticatingWithServer'));
            await dispatch(authenticateUser());
          }
          return true;
        }
      } catch (failure) {
        if (!isUnanswered(failure)) {
          onFailure?.(failure);
          return false;
        }
      }
    } while (await askAgain());
    return false;
  };
