import { useRef } from 'react';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { ProgressStates } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { withConnect } from '../../sync/account/NetworkUtils';
import { showAlert } from '../../ui/dialogs/alerts';
import { showProgress } from '../../ui/progress';

export type CodeCheck = {
  /** Has the backend check the code, and goes on from there. */
  verify: (code: string, requestId: string) => Promise<void>;
  showFailure: (error: unknown) => void;
  /** Runs the check once the backend can be used, and else tells the user that it cannot. */
  whenReady?: (run: () => Promise<void>) => void;
};

const whenConnected = (run: () => Promise<void>) =>
  void withConnect(run, () => {
    showAlert(I18n.t('error'), I18n.t('cantContinueWithRegistrationWhenOffline'));
    void logEvent(UserAnalyticsEvents.ERROR_VERIFYING_CODE_DUE_TO_NO_CONNECTION);
  });

/** One check at a time: a code may be typed while the phone reads it from the message. */
export function useCodeCheck(
  { verify, showFailure, whenReady = whenConnected }: CodeCheck,
  onFailed: (error: unknown) => void,
): (code: string, requestId: string) => void {
  const isVerifying = useRef(false);

  const run = async (code: string, requestId: string): Promise<void> => {
    if (isVerifying.current) {
      return;
    }
    isVerifying.current = true;
    showProgress(ProgressStates.IN_PROGRESS, I18n.t('verifyingCode'));
    try {
      await verify(code, requestId);
    } catch (error) {
      logError(error, 'Unable to verify code');
      showFailure(error);
      void logEvent(UserAnalyticsEvents.ERROR_VERIFYING_CODE);
      onFailed(error);
    }
    isVerifying.current = false;
  };
  return (code, requestId) => whenReady(() => run(code, requestId));
}
