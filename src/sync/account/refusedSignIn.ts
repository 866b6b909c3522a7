import { EARLIER_PHONE, Errors } from '../../core/constants/account';
import { GlobalConfig } from '../../core/GlobalConfig';
import { hasForm, isOneOf } from '../../core/guards';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import type { TextKey } from '../../i18n/en';
import type { PendingActions } from '../../model/records/pendingAction';
import { notices } from '../../platform/notifications/notices';
import { isInFront } from '../../platform/phone';
import type { Stop } from '../../platform/services';
import type { AsyncAction } from '../../state/store';
import { showAlert } from '../../ui/dialogs/alerts';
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

const isOutdated = hasForm({ errorCode: isOneOf([EARLIER_PHONE]) });

/** What the phone tells the backend by itself. */
const UNNOTICED = ['markAlarmAsDelivered', 'markAlarmAsSeen'];

/** Alarms that were made, changed or answered here, of which the account's next phone knows nothing. */
function findUnsent({ pendingActions, softPendingActions }: PendingActions): string[] {
  const names = [...pendingActions, ...softPendingActions].flatMap((entry) => {
    if ('editedAlarm' in entry) {
      return entry.editedAlarm.name;
    }
    return 'alarm' in entry && !UNNOTICED.includes(entry.name) ? entry.alarm.name : [];
  });
  return [...new Set(names)];
}

const explainLoss =
  (reason: string, text: TextKey): AsyncAction<string> =>
  (_dispatch, getState) => {
    const unsent = reason === Errors.DEVICE_CHANGED ? findUnsent(getState().pendingActions) : [];
    const parts = [I18n.t(text)];
    if (unsent.length > 0) {
      parts.push(I18n.t('changesNeverArrived', { alarmNames: unsent.join('\n') }));
    }
    return parts.join('\n\n');
  };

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

/** The home screen's, as long as it stands. */
let atHome: RefusalHandlers | undefined;

/** Whoever hears of a refusal meanwhile, the home screen goes with the account. */
export function followRefusals(handlers: RefusalHandlers): Stop {
  atHome = handlers;
  return () => {
    atHome = atHome === handlers ? undefined : atHome;
  };
}

/** Whom this run of the app has asked whether to begin anew. */
let asked: string | undefined;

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
    if (isOutdated(failure)) {
      return; // no other phone would wake its user
    }
    const leave = async (): Promise<void> => {
      try {
        await dispatch(endSession());
      } catch (error) {
        logError(error, 'Unable to clear the phone of a lost account');
      }
      handlers.onSessionEnded();
    };
    const explanation = dispatch(explainLoss(reason, text));
    if (reason === Errors.INVALID_UID) {
      // A deleted account stays known: this backend has lost it, and only the user may silence what is left of it.
      if (isInFront() && asked !== uid) {
        asked = uid;
        const onPress = () => {
          showAlert('', explanation);
          void leave();
        };
        showAlert('', I18n.t('unknownAccount'), [{ text: I18n.t('cancel') }, { text: I18n.t('ok'), onPress }]);
      }
      return;
    }
    showAlert('', explanation);
    if (!isInFront()) {
      notices.show(explanation).catch((error: unknown) => logError(error, 'Unable to say that the account is lost'));
    }
    await leave();
  };

/** The same for a task in the background, mostly without any screen. There a line that died is nothing to speak of. */
export const handleRefusalInBackground =
  (uid: string, failure: unknown): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    if (getRefusal(failure)) {
      const handlers = atHome ?? { onSessionEnded() {}, onUnsupportedVersion() {} };
      await dispatch(handleKnownAuthenticationFailures(uid, failure, handlers));
    }
  };
