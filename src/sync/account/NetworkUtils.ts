/** The gate before what needs the backend's answer. All else goes through the queue, and waits for nothing. */
import { ProgressStates } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import type { TextKey } from '../../i18n/en';
import { network } from '../../platform/network';
import type { AsyncAction } from '../../state/store';
import { showAlert } from '../../ui/dialogs/alerts';
import { dismissProgress, showProgress } from '../../ui/progress';
import { isOnline } from '../line/isOnline';
import { reachBackend } from './reach';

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

type Options = {
  /** What the user is told below the title. */
  message?: TextKey;
  /** Looks for the line in any case: as long as the home screen does not stand, nobody watches it. */
  isFresh?: boolean;
};

/**
 * Does the work once the backend can be used, and gives its result. The user waits for it, or is told that it cannot be
 * done.
 */
export const whenOnline =
  <Result>(
    title: TextKey,
    work: () => Result | Promise<Result>,
    { message = 'deviceOffline', isFresh = false }: Options = {},
  ): AsyncAction<Promise<Result | undefined>> =>
  async (dispatch, getState) => {
    if (isFresh || !isOnline(getState())) {
      const tell = (step: string) => showProgress(ProgressStates.IN_PROGRESS, step);
      const canUseBackend = await dispatch(reachBackend({ isFresh, tell }));
      dismissProgress();
      if (!canUseBackend) {
        showAlert(I18n.t(title), I18n.t(message));
        return undefined;
      }
    }
    return await work();
  };
