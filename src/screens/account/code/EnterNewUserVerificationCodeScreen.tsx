import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { logEvent } from '../../../cloud/FirebaseProxy';
import { getReason } from '../../../cloud/getReason';
import { UserAnalyticsEvents, type AnalyticsEvent } from '../../../core/constants/analytics';
import { I18n } from '../../../core/I18n';
import type { Dispatch } from '../../../state/store';
import { registerWithCode } from '../../../sync/account/registration';
import type { TellUser } from '../../../sync/line/withProgress';
import { showAlert } from '../../../ui/dialogs/alerts';
import type { ScreenProps } from '../../../ui/navigation/stack';
import { AbstractEnterUserVerificationCode } from './AbstractEnterUserVerificationCode';
import { startWithoutNumber, welcomeRegisteredUser } from '../number/newUser';

/** From this failure on the user is asked whether to go on without a number. */
const FAILURES_BEFORE_WAY_OUT = 2;

/** The second step of signing up with a phone number, or of coming back to an account that has one. */
export function EnterNewUserVerificationCodeScreen({
  navigation,
  route,
}: ScreenProps<'EnterNewUserVerificationCodeScreen'>) {
  const { onSuccessfulRegistration, ...request } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const numTimesIncorrectCodeEntered = useRef(0);

  const skipRegistration = (event: AnalyticsEvent) => {
    void startWithoutNumber(dispatch, navigation, onSuccessfulRegistration);
    void logEvent(event);
  };

  const startAutoSkipRegistration = () => {
    const skip = () => skipRegistration(UserAnalyticsEvents.SKIP_REGISTRATION_AFTER_HAVING_TROUBLE_REGISTERING);
    showAlert(undefined, I18n.t('havingTroubleRegisteringMessage'), [
      { text: I18n.t('no') },
      { text: I18n.t('yes'), onPress: skip },
    ]);
    void logEvent(UserAnalyticsEvents.HAVING_TROUBLE_REGISTERING_MESSAGE_SHOWN);
  };

  const showFailure = (error: unknown, tell: TellUser) => {
    void logEvent(UserAnalyticsEvents.UNABLE_TO_VERIFY_CODE);
    numTimesIncorrectCodeEntered.current += 1;
    if (numTimesIncorrectCodeEntered.current < FAILURES_BEFORE_WAY_OUT) {
      tell(I18n.t('unableToVerifyCode', { error: getReason(error) }));
    } else {
      startAutoSkipRegistration();
    }
  };

  const verify = async (code: string, requestId: string) => {
    const registered = dispatch(registerWithCode(request, requestId, code));
    void logEvent(UserAnalyticsEvents.CLICK_CONTINUE_AFTER_ENTERING_VERIFICATION_CODE);
    const account = await registered;
    return () => welcomeRegisteredUser(account, navigation, onSuccessfulRegistration);
  };

  return (
    <AbstractEnterUserVerificationCode
      navigation={navigation}
      request={request}
      check={{ verify, showFailure }}
      helpText={I18n.t('didntGetCodeNewUser')}
      wayOut={{
        label: I18n.t('registerLater'),
        onPress: () => skipRegistration(UserAnalyticsEvents.SKIP_REGISTRATION_FROM_VERIFY_CODE_SCREEN),
      }}
    />
  );
}
