import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { logEvent } from '../../../cloud/FirebaseProxy';
import { getReason } from '../../../cloud/getReason';
import { UserAnalyticsEvents } from '../../../core/constants/analytics';
import { I18n } from '../../../core/I18n';
import type { Dispatch } from '../../../state/store';
import { changeNumberWithCode } from '../../../sync/account/changeNumber';
import type { TellUser } from '../../../sync/line/withProgress';
import { showAlert } from '../../../ui/dialogs/alerts';
import { popToRoot, type ScreenProps } from '../../../ui/navigation/stack';
import { AbstractEnterUserVerificationCode } from './AbstractEnterUserVerificationCode';
import { useEnd } from '../useEnd';

/** The second step for a user who has a new phone number. */
export function UpdatePhoneNumberVerificationScreen({
  navigation,
  route,
}: ScreenProps<'UpdatePhoneNumberVerificationScreen'>) {
  const { username, ...request } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const [isChanged, setIsChanged] = useState(false);
  useEnd(isChanged, () => popToRoot(navigation));

  const verify = async (code: string, requestId: string) => {
    const changed = dispatch(changeNumberWithCode(request, { requestId, code, username }));
    void logEvent(UserAnalyticsEvents.CLICK_CONTINUE_AFTER_ENTERING_VERIFICATION_CODE);
    await changed;
    return () => {
      showAlert(I18n.t('phoneNumberUpdated'), I18n.t('phoneNumberUpdatedMessage'));
      setIsChanged(true);
      void logEvent(UserAnalyticsEvents.UPDATED_PHONE_NUMBER);
    };
  };

  const showFailure = (error: unknown, tell: TellUser) => {
    void logEvent(UserAnalyticsEvents.UNABLE_TO_VERIFY_CODE);
    const reason = getReason(error).replace(/[.。]$/, ''); // the sentence goes on
    tell(I18n.t('unableToUpdatePhoneNumber', { error: reason }));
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
