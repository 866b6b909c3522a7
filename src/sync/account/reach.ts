import { I18n } from '../../core/I18n';
import type { Dispatch } from '../../state/store';
import { checkLine } from '../line/line';
import { signIn } from './signIn';

/**
 * Whether the backend can be used, after trying what the flags call for. They are `state.appState`'s, as the caller read
 * them; false asks for a fresh look. `tell` gets a text for each step.
 */
export async function isConnectedAndAuthenticated(
  isConnected: boolean,
  isAuthenticated: boolean,
  dispatch: Dispatch,
  tell?: (step: string) => void,
): Promise<boolean> {
  try {
    if (!isConnected) {
      tell?.(I18n.t('checkingConnection'));
      if (!(await dispatch(checkLine()))) {
        return false;
      }
    }
    if (!isAuthenticated) {
      tell?.(I18n.t('authenticatingWithServer'));
      await dispatch(signIn());
    }
    return true;
  } catch {
    return false;
  }
}
