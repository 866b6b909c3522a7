import { logEvent } from '../../cloud/FirebaseProxy';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { isUnanswered } from '../../cloud/unanswered';
import { Errors, TICKET_TYPES } from '../../core/constants/account';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { GlobalConfig } from '../../core/GlobalConfig';
import { I18n } from '../../core/I18n';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { withProgress } from '../line/withProgress';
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
    const texts = {
      doing: I18n.t('deletingAccount'),
      failed: (error: string) => I18n.t('unableToDeleteAccount', { error }),
      context: 'Unable to delete account',
    };
    const isDeleted = await withProgress(texts, async () => {
      void logEvent(UserAnalyticsEvents.DELETE_ACCOUNT);
      try {
        await dispatch(deleteAtBackend(reason));
      } catch (error) {
        if (GlobalConfig.uid === uid) {
          throw error;
        }
      }
    });
    if (!isDeleted) {
      return false;
    }
    const handlers = { onSessionEnded, onUnsupportedVersion() {} };
    await dispatch(handleKnownAuthenticationFailures(uid, { error: Errors.ACCOUNT_DELETED }, handlers));
    return true;
  };
