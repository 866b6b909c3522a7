import { useDispatch } from 'react-redux';
import { UserAnalyticsEvents } from '../../../core/constants/analytics';
import { USER_VERIFICATION_PURPOSES } from '../../../core/constants/account';
import { ProgressStates } from '../../../core/constants/options';
import { I18n } from '../../../core/I18n';
import { logError } from '../../../core/LogUtils';
import { network } from '../../../platform/network';
import type { Dispatch } from '../../../state/store';
import { openAccount } from '../../../sync/account/account';
import { registerOfferedNumber } from '../../../sync/account/registration';
import { signOutUser } from '../../../sync/account/signIn';
import { navigate, type ScreenProps } from '../../../ui/navigation/stack';
import { showProgress } from '../../../ui/progress';
import { AbstractEnterUserInfo } from './AbstractEnterUserInfo';
import type { EnteredNumber } from '../../../widgets/phoneNumber/enteredNumber';
import { goOnIfConnected, returnToAccount, welcomeRegisteredUser } from './newUser';
import type { VerifiedAccount } from '../code/sendVerificationCode';
import { takeOfferedNumber } from './takeOfferedNumber';

/** The first step of signing up with a phone number, or of coming back to an account that has one. */
export function EnterNewUserInfoScreen({ navigation, route }: ScreenProps<'EnterNewUserInfoScreen'>) {
  const { onSuccessfulRegistration } = route.params;
  const dispatch = useDispatch<Dispatch>();

  const onEnterUserInfo = (action: () => void) => {
    const actAsNobody = async () => {
      await dispatch(signOutUser()); // a sign-up that was not finished may have left somebody signed in
      action();
    };
    goOnIfConnected(actAsNobody, UserAnalyticsEvents.ERROR_SENDING_CODE_DUE_TO_NO_CONNECTION);
  };

  const registerPreVerifiedUser = (number: EnteredNumber) =>
    takeOfferedNumber(
      () => dispatch(registerOfferedNumber(number)),
      (account) => welcomeRegisteredUser(account, navigation, onSuccessfulRegistration),
    );

  const handlePreVerifiedUser = async (number: EnteredNumber, { uid, phoneId }: VerifiedAccount): Promise<void> => {
    try {
      await dispatch(openAccount({ uid, phoneId, number }, { uid }));
    } catch (error) {
      logError(error, 'Unable to register pre-verified user');
      showProgress(ProgressStates.ERROR, I18n.t('unableToRegisterPreVerifiedUser'), true);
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
