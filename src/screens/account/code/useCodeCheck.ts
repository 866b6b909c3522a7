import { useRef } from 'react';
import { logEvent } from '../../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../../core/constants/analytics';
import { I18n } from '../../../core/I18n';
import { logError } from '../../../core/LogUtils';
import { showWhile, type TellUser } from '../../../sync/line/withProgress';
import { goOnIfConnected } from '../number/newUser';

export type CodeCheck = {
  /** Has the backend check the code, and gives what follows once the user waits no longer. */
  verify: (code: string, requestId: string) => Promise<() => void>;
  showFailure: (error: unknown, tell: TellUser) => void;
  /** Runs the check once the backend can be used, and else tells the user that it cannot. */
  whenReady?: (run: () => Promise<void>) => void;
};

const checkAsNobody = (run: () => Promise<void>) =>
  goOnIfConnected(run, UserAnalyticsEvents.ERROR_VERIFYING_CODE_DUE_TO_NO_CONNECTION);

/** One check at a time: a code may be typed while the phone reads it from the message. */
export function useCodeCheck(
  { verify, showFailure, whenReady = checkAsNobody }: CodeCheck,
  onFailed: (error: unknown) => void,
): (code: string, requestId: string) => void {
  const isVerifying = useRef(false);

  const run = async (code: string, requestId: string): Promise<void> => {
    if (isVerifying.current) {
      return;
    }
    isVerifying.current = true;
    const goOn = await showWhile(I18n.t('verifyingCode'), async (tell) => {
      try {
        return await verify(code, requestId);
      } catch (error) {
        logError(error, 'Unable to verify code');
        showFailure(error, tell);
        void logEvent(UserAnalyticsEvents.ERROR_VERIFYING_CODE);
        return () => onFailed(error);
      }
    });
    isVerifying.current = false;
    goOn();
  };
  return (code, requestId) => whenReady(() => run(code, requestId));
}
