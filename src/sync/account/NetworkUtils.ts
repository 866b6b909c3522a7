/** The gate before everything that needs the backend. The two flags are `state.appState`'s, as the caller read them. */
import { ProgressStates } from '../../core/constants/options';
import { network } from '../../platform/network';
import type { AsyncAction, Dispatch } from '../../state/store';
import { NavigationUtils } from '../../ui/NavigationUtils';
import { handlePendingActions } from '../queue/outbox';
import { isConnectedAndAuthenticated } from './reach';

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
    const canUseBackend = await isConnectedAndAuthenticated(isConnected, isAuthenticated, dispatch, (step) =>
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
  if (!isConnected || !isAuthenticated) {
    void isConnectedAndAuthenticated(isConnected, isAuthenticated, dispatch).then((canUseBackend) =>
      canUseBackend ? dispatch(handlePendingActions()) : undefined,
    );
  }
  action(...args);
}

/** The same for what is dispatched. */
export const changeNow =
  (change: AsyncAction<unknown>): AsyncAction =>
  (dispatch, getState) => {
    const { isConnected, authenticatedWithFirebase } = getState().appState;
    withConnectAndAuthenticationOptional(() => dispatch(change), isConnected, authenticatedWithFirebase, dispatch);
  };
