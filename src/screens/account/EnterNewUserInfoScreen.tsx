import { useDispatch } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { USER_VERIFICATION_PURPOSES } from '../../core/constants/account';
import { ProgressStates } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { network } from '../../platform/network';
import type { Dispatch } from '../../state/store';
import { openAccount } from '../../sync/account/account';
import { withConnect } from '../../sync/account/NetworkUtils';
import { registerOfferedNumber } from '../../sync/account/registration';
import { signOutUser } from '../../sync/account/signIn';
import { showAlert } from '../../ui/dialogs/alerts';
import { navigate, type ScreenProps } from '../../ui/navigation/stack';
import { dismissProgress, showProgress } from '../../ui/progress';
import { AbstractEnterUserInfo } from './AbstractEnterUserInfo';
import type { EnteredNumber } from '../../widgets/phoneNumber/enteredNumber';
import { ErrorCodes, getErrorCode } from './failures';
import { returnToAccount, welcomeRegisteredUser } from './newUser';
import type { VerifiedAccount } from './sendVerificationCode';

function showFailure(error: unknown): void {
  logError(error, 'Unable to register pre-verified user');
  showProgress(ProgressStates.ERROR, I18n.t('unableToRegisterPreVerifiedUser'), true);
}

/** The first step of signing up with a phone number, or of coming back to an account that has one. */
export function EnterNewUserInfoScreen({ navigation, route }: ScreenProps<'EnterNewUserInfoScreen'>) {
  const { onSuccessfulRegistration } = route.params;
  const dispatch = useDispatch<Dispatch>();

  const actAsNobody = async (action: () => void): Promise<void> => {
    await dispatch(signOutUser()); // a sign-up that was not finished may have left somebody signed in
    action();
  };

  const onEnterUserInfo = (action: () => void) =>
    void withConnect(
      actAsNobody,
      () => {
        showAlert(I18n.t('error'), I18n.t('cantContinueWithRegistrationWhenOffline'));
        void logEvent(UserAnalyticsEvents.ERROR_SENDING_CODE_DUE_TO_NO_CONNECTION);
      },
      action,
    );

  const registerPreVerifiedUser = async (number: EnteredNumber): Promise<boolean> => {
    showProgress(ProgressStates.IN_PROGRESS, I18n.t('creatingUserProfile'));
    try {
      const account = await dispatch(registerOfferedNumber(number));
      dismissProgress();
      welcomeRegisteredUser(account, navigation, onSuccessfulRegistration);
    } catch (error) {
      if (getErrorCode(error) === ErrorCodes.NUMBER_NOT_PROVEN) {
        return false;
      }
      showFailure(error);
    }
    return true;
  };

  const handlePreVerifiedUser = async (number: EnteredNumber, { uid, phoneId }: VerifiedAccount): Promise<void> => {
    try {
      await dispatch(openAccount({ uid, phoneId, number }, { uid }));
    } catch (error) {
      showFailure(error);
      return;
    }
    const news = { title: I18n.t('verificationCompleted'), message: I18n.t('deviceAlreadyRegistered') };
    void returnToAccount(uid, news, onSuccessfulRegistration);
  };

  return (
    <AbstractEnterUserInfo
      purpose={USER_VERIFICATION_PURPOSES.USER_REGISTRATION}
      isOnline={network.isConnected}
      onEnterUserInfo={onEnterUserInfo}
      goToEnterVerificationCodeScreen={(request) =>
        navigate(navigation, 'EnterNewUserVerificationCodeScreen', {
          ...request,
          onSuccessfulRegistration,
        })
      }
      registerPreVerifiedUser={registerPreVerifiedUser}
      handlePreVerifiedUser={handlePreVerifiedUser}
    />
  );
}
