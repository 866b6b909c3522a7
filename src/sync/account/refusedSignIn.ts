import { Errors } from '../../core/constants/account';
import { GlobalConfig } from '../../core/GlobalConfig';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import type { TextKey } from '../../i18n/en';
import type { AsyncAction } from '../../state/store';
import { NavigationUtils } from '../../ui/NavigationUtils';
import { endSession } from './account';
import { waitForNumberRequest } from './numberRequest';
import { explainNumber, finishNumberRequest } from './addNumber';
import { getRefusal } from './signIn';

/** The backend's words for an account that this phone has lost, and what the user is told. */
const losses = new Map<string, TextKey>([
  [Errors.DEVICE_CHANGED, 'appInstalledUsingSameNumberOnDifferentPhone'],
  [Errors.INVALID_UID, 'invalidUid'],
  [Errors.ACCOUNT_DELETED, 'accountDeleted'],
]);

/** The account may have gone into another one without the phone hearing of it. As long as nobody answers, who knows. */
const hasMovedOn = (): AsyncAction<Promise<boolean>> => async (dispatch) => {
  try {
    const outcome = await dispatch(finishNumberRequest());
    if (outcome) {
      explainNumber(outcome);
    }
    return outcome !== undefined;
  } catch (error) {
    logError(error, 'Unable to find out what has become of the account');
    return true;
  }
};

export type RefusalHandlers = {
  /** The phone is as new: the app starts again with its first screen. */
  onSessionEnded(): void;
  /** The backend no longer works with this release. */
  onUnsupportedVersion(): void;
};

/** Acts on the refusals of a sign-in that will not pass by themselves. `uid`: who was to be signed in. */
export const handleKnownAuthenticationFailures =
  (uid: string, failure: unknown, handlers: RefusalHandlers): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const reason = getRefusal(failure);
    await waitForNumberRequest();
    if (GlobalConfig.uid !== uid) {
      return; // another refusal came first, or the phone has changed to another account
    }
    if (reason === Errors.UNSUPPORTED_VERSION) {
      handlers.onUnsupportedVersion();
      return;
    }
    const text = losses.get(reason);
    if (!text) {
      logError(failure, 'Unable to handle authentication failure');
      return;
    }
    if ((await dispatch(hasMovedOn())) || GlobalConfig.uid !== uid) {
      return;
    }
    NavigationUtils.showAlert('', I18n.t(text));
    try {
      await dispatch(endSession());
    } catch (error) {
      logError(error, 'Unable to clear the phone of a lost account');
    }
    handlers.onSessionEnded();
  };
