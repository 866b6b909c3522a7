/** The gate before everything that needs the backend. The two flags are `state.appState`'s, as the caller read them. */
import { ProgressStates } from '../core/constants/options';
import { I18n } from '../core/I18n';
import { network } from '../platform/network';
import { setConnectionStatus } from '../state/actions/appState';
import type { Dispatch } from '../state/store';
import { NavigationUtils } from '../ui/NavigationUtils';
import { signIn } from './signIn';

/** Makes up for what the flags lack. False when it cannot. `tell` gets a text for each step. */
async function connect(
  isConnected: boolean,
  isAuthenticated: boolean,
  dispatch: Dispatch,
  tell?: (step: string) => void,
): Promise<boolean> {
  try {
    if (!isConnected) {
      tell?.(I18n.t('checkingConnection'));
      if (!(await network.isConnected())) {
        return false;
      }
      dispatch(setConnectionStatus(true));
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

/** Runs the action if the phone has a network. */
export async function withConnect<Args extends unknown[]>(
  action: (...args: Args) => unknown,
  onOffline: () => void,
  ...args: Args
): Promise<void> {
  if (await network.isConnected()) {
    await action(...args);
  } else {
    onOffline();
  }
}

/** Runs the action once the backend can be used. The user waits for it, or is told that it cannot be done. */
export async function withConnectAndAuthentication<Args extends unknown[]>(
  action: (...args: Args) => unknown,
  isConnected: boolean,
  isAuthenticated: boolean,
  alertTitle: string,
  alertMessage: string,
  dispatch: Dispatch,
  ...args: Args
): Promise<void> {
  if (!isConnected || !isAuthenticated) {
    const canUseBackend = await connect(isConnected, isAuthenticated, dispatch, (step) =>
      NavigationUtils.showProgress(ProgressStates.IN_PROGRESS, step),
    );
    NavigationUtils.dismissProgress();
    if (!canUseBackend) {
      NavigationUtils.showAlert(alertTitle, alertMessage);
      return;
    }
  }
  await action(...args);
}

/** Runs the action at once, and sees to the connection in the background. */
export function withConnectAndAuthenticationOptional<Args extends unknown[]>(
  action: (...args: Args) => unknown,
  isConnected: boolean,
  isAuthenticated: boolean,
  dispatch: Dispatch,
  ...args: Args
): void {
  void connect(isConnected, isAuthenticated, dispatch);
  action(...args);
}

/** Whether the backend can be used, after trying what the flags call for. */
export function isConnectedAndAuthenticated(
  isConnected: boolean,
  isAuthenticated: boolean,
  dispatch: Dispatch,
): Promise<boolean> {
  return connect(isConnected, isAuthenticated, dispatch);
}
