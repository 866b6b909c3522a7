import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { getReason } from '../../cloud/getReason';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { ProgressStates } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import type { Dispatch } from '../../state/store';
import { changeNumberWithCode } from '../../sync/account/changeNumber';
import { withConnect } from '../../sync/account/NetworkUtils';
import type { ScreenProps } from '../../ui/navigation/stack';
import { NavigationUtils } from '../../ui/NavigationUtils';
import { AbstractEnterUserVerificationCode } from './AbstractEnterUserVerificationCode';
import { getErrorCode } from './failures';
import { useEnd } from './useEnd';

/** The second step for a user who has a new phone number. */
export function UpdatePhoneNumberVerificationScreen({
  navigation,
  route,
}: ScreenProps<'UpdatePhoneNumberVerificationScreen'>) {
  const { username, ...request } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const isVerifying = useRef(false);
  const [isChanged, setIsChanged] = useState(false);
  useEnd(isChanged, () => NavigationUtils.popToRoot(navigation));

  const verify = async (code: string, requestId: string): Promise<void> => {
    NavigationUtils.showProgress(ProgressStates.IN_PROGRESS, I18n.t('verifyingCode'));
    const changed = dispatch(changeNumberWithCode(request, { requestId, code, username }));
    void logEvent(UserAnalyticsEvents.CLICK_CONTINUE_AFTER_ENTERING_VERIFICATION_CODE);
    await changed;
    NavigationUtils.dismissProgress();
    NavigationUtils.showAlert(I18n.t('phoneNumberUpdated'), I18n.t('phoneNumberUpdatedMessage'));
    setIsChanged(true);
    void logEvent(UserAnalyticsEvents.UPDATED_PHONE_NUMBER);
  };

  const showFailure = (error: unknown) => {
    logError(error, 'Unable to verify code');
    void logEvent(UserAnalyticsEvents.UNABLE_TO_VERIFY_CODE);
    const reason = getReason(error).replace(/\.$/, ''); // the sentence goes on
    NavigationUtils.showProgress(ProgressStates.ERROR, I18n.t('unableToUpdatePhoneNumber', { error: reason }), true);
    void logEvent(UserAnalyticsEvents.ERROR_VERIFYING_CODE);
  };

  const onEnterCode = (code: string, requestId: string, onFailed: (errorCode: string | undefined) => void) => {
    const checkCode = async (): Promise<void> => {
      if (isVerifying.current) {
        return; // typed while the phone read it from the message
      }
      isVerifying.current = true;
      try {
        await verify(code, requestId);
      } catch (error) {
        showFailure(error);
        onFailed(getErrorCode(error));
      }
      isVerifying.current = false;
    };
    void withConnect(checkCode, () => {
      NavigationUtils.showAlert(I18n.t('error'), I18n.t('cantContinueWithRegistrationWhenOffline'));
      void logEvent(UserAnalyticsEvents.ERROR_VERIFYING_CODE_DUE_TO_NO_CONNECTION);
    });
  };

  return (
    <AbstractEnterUserVerificationCode
      navigation={navigation}
      request={request}
      onEnterCode={onEnterCode}
      helpText={I18n.t('didntGetCodeUpdatePhoneNumber')}
    />
  );
}
