import { useDispatch } from 'react-redux';
import { logEvent } from '../../../cloud/FirebaseProxy';
import { getReason } from '../../../cloud/getReason';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../../core/constants/analytics';
import { I18n } from '../../../core/I18n';
import type { Dispatch } from '../../../state/store';
import { addNumberWithCode, explainNumber } from '../../../sync/account/addNumber';
import type { TellUser } from '../../../sync/line/withProgress';
import type { ScreenProps } from '../../../ui/navigation/stack';
import { AbstractEnterUserVerificationCode } from './AbstractEnterUserVerificationCode';
import { useEndWithNumber, useSignedIn } from '../number/existingUser';

/** The second step for a user who began without a phone number and registers one. */
export function EnterExistingUserVerificationCodeScreen({
  navigation,
  route,
}: ScreenProps<'EnterExistingUserVerificationCodeScreen'>) {
  const { onDismiss, username, entryPoint, ...request } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const whenReady = useSignedIn();
  useEndWithNumber(() => onDismiss(navigation));

  const verify = async (code: string, requestId: string) => {
    const outcome = await dispatch(addNumberWithCode(request, { requestId, code, username }));
    return () => {
      explainNumber(outcome);
      void logEvent(UserAnalyticsEvents.EXISTING_USER_REGISTRATION, {
        [UserAnalyticsEventParameters.ENTRY_POINT]: entryPoint ?? 'unknown',
      });
    };
  };

  const showFailure = (error: unknown, tell: TellUser) =>
    tell(I18n.t('unableToVerifyCode', { error: getReason(error) }));

  const cancelRegistration = () => {
    onDismiss(navigation);
    void logEvent(UserAnalyticsEvents.SKIP_REGISTRATION_FROM_VERIFY_CODE_SCREEN);
  };

  return (
    <AbstractEnterUserVerificationCode
      navigation={navigation}
      request={request}
      check={{ verify, showFailure, whenReady }}
      helpText={I18n.t('didntGetCodeExistingUser')}
      wayOut={{ label: I18n.t('cancelRegistration'), onPress: cancelRegistration }}
    />
  );
}
