import { logEvent } from '../../cloud/FirebaseProxy';
import { getReason } from '../../cloud/getReason';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { isUnanswered } from '../../cloud/unanswered';
import { Errors, TICKET_TYPES } from '../../core/constants/account';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { ProgressStates } from '../../core/constants/options';
import { GlobalConfig } from '../../core/GlobalConfig';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import type { AsyncAction } from '../../state/store';
import { dismissProgress, showProgress } from '../../ui/progress';
import { getUserId } from '../line/currentUser';
import { handleKnownAuthenticationFailures } from './refusedSignIn';
import { doubtSignIn, getRefusal, signIn } from './signIn';
import { createSupportTicket } from './tickets';

/** Asks anew who the phone's user is. */
const isGone = (): AsyncAction<Promise<boolean>> => async (dispatch) => {
  try {
    await dispatch(doubtSignIn());
    await dispatch(signIn());
    return false;
  } catch (refusal) {
    return getRefusal(refusal) === Errors.ACCOUNT_DELETED;
  }
};

const deleteAtBackend =
  (reason: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(createSupportTicket(TICKET_TYPES.ACCOUNT_DELETION, getState().userInfo.email, reason));
    const { phoneId = null } = GlobalConfig;
    try {
      await addHttpsCloudTask('deleteAccount', { uid: getUserId(), phoneId });
    } catch (error) {
      const isOnlyAnswerLost = isUnanswered(error) && (await dispatch(isGone()));
      if (!isOnlyAnswerLost) {
        throw error;
      }
    }
  };

/**
 * Deletes the account, after telling the makers why. The backend ends the sign-in before it answers, so that the phone
 * may have been cleared by then; else it is cleared here, and `onSessionEnded` called. Gives false when the account is still there, of which the user has
 * been told.
 */
export const deleteAccount =
  (reason: string, onSessionEnded: () => void): AsyncAction<Promise<boolean>> =>
  async (dispatch) => {
    const uid = getUserId();
    showProgress(ProgressStates.IN_PROGRESS, I18n.t('deletingAccount'));
    void logEvent(UserAnalyticsEvents.DELETE_ACCOUNT);
    try {
      await dispatch(deleteAtBackend(reason));
    } catch (error) {
      if (GlobalConfig.uid === uid) {
        logError(error, 'Unable to delete account');
        const message = I18n.t('unableToDeleteAccount', { error: getReason(error) });
        showProgress(ProgressStates.ERROR, message, true);
        return false;
      }
    }
    dismissProgress();
    const handlers = { onSessionEnded, onUnsupportedVersion() {} };
    await dispatch(handleKnownAuthenticationFailures(uid, { error: Errors.ACCOUNT_DELETED }, handlers));
    return true;
  };
