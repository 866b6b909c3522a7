import { logEvent } from '../../cloud/FirebaseProxy';
import { getReason } from '../../cloud/getReason';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { ProgressStates } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { isStringAnEmailId } from '../../core/texts/StringUtils';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../../sync/line/currentUser';
import { showWhile } from '../../sync/line/withProgress';
import { saveUserEmail } from '../../sync/user/userRecord';
import { showAlert, showPrompt } from '../../ui/dialogs/alerts';

/** The user waits for it on whatever page: the backend answers once the mail is on its way. */
const sendAlarms =
  (email: string): AsyncAction<Promise<void>> =>
  (_dispatch, getState) =>
    showWhile(I18n.t('sendingAccountData'), async (tell) => {
      const uid = getUserId();
      saveUserEmail(uid, email);
      try {
        await addHttpsCloudTask('sendAccountBackup', { uid, email, username: getState().userInfo.name });
      } catch (error) {
        logError(error, 'Unable to export the alarms');
        tell(I18n.t('errorSendingAccountData', { error: getReason(error) }));
        return;
      }
      void logEvent(UserAnalyticsEvents.EXPORT_ALARM_DATA);
      tell(I18n.t('sentAccountData', { email }), ProgressStates.COMPLETE);
    });

/** Asks where a text file with all alarms shall go. `email`: the address that was given last. */
export const exportAlarms =
  (email: string, onGiven: (email: string) => void): AsyncAction =>
  (dispatch) => {
    const confirm = (typed: string): void => {
      const given = typed.trim();
      if (!isStringAnEmailId(given)) {
        showAlert(I18n.t('getAccountData'), I18n.t('specifyValidEmailId'));
        return;
      }
      onGiven(given);
      showAlert(I18n.t('confirm'), I18n.t('getAccountDataConfirmation', { email: given }), [
        { text: I18n.t('change'), onPress: () => dispatch(exportAlarms(given, onGiven)) },
        { text: I18n.t('ok'), onPress: () => void dispatch(sendAlarms(given)) },
      ]);
    };
    showPrompt(
      I18n.t('getAccountData'),
      I18n.t('getAccountDataPrompt'),
      [{ text: I18n.t('cancel') }, { text: I18n.t('ok'), onPress: confirm }],
      { type: 'email-address', defaultValue: email },
    );
  };
