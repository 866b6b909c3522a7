import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { getReason } from '../../cloud/getReason';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { ProgressStates } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import type { Dispatch } from '../../state/store';
import { changeNumberWithCode } from '../../sync/account/changeNumber';
import { showAlert } from '../../ui/dialogs/alerts';
import { popToRoot, type ScreenProps } from '../../ui/navigation/stack';
import { dismissProgress, showProgress } from '../../ui/progress';
import { AbstractEnterUserVerificationCode } from './AbstractEnterUserVerificationCode';
import { useEnd } from './useEnd';

/** The second step for a user who has a new phone number. */
export function UpdatePhoneNumberVerificationScreen({
  navigation,
  route,
}: ScreenProps<'UpdatePhoneNumberVerificationScreen'>) {
  const { username, ...request } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const [isChanged, setIsChanged] = useState(false);
  useEnd(isChanged, () => popToRoot(navigation));

  const verify = async (code: string, requestId: string): Promise<void> => {
    const changed = dispatch(changeNumberWithCode(request, { requestId, code, username }));
    void logEvent(UserAnalyticsEvents.CLICK_CONTINUE_AFTER_ENTERING_VERIFICATION_CODE);
    await changed;
    dismissProgress();
    showAlert(I18n.t('phoneNumberUpdated'), I18n.t('phoneNumberUpdatedMessage'));
    setIsChanged(true);
    void logEvent(UserAnalyticsEvents.UPDATED_PHONE_NUMBER);
  };

  const showFailure = (error: unknown) => {
    void logEvent(UserAnalyticsEvents.UNABLE_TO_VERIFY_CODE);
    const reason = getReason(error).replace(/[.。]$/, ''); // the sentence goes on
    showProgress(ProgressStates.ERROR, I18n.t('unableToUpdatePhoneNumber', { error: reason }), true);
  };

  return (
    <AbstractEnterUserVerificationCode
      navigation={navigation}
      request={request}
      check={{ verify, showFailure }}
      helpText={I18n.t('didntGetCodeUpdatePhoneNumber')}
    />
  );
}
