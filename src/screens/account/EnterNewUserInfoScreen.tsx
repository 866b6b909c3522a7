import { useDispatch } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { USER_VERIFICATION_PURPOSES } from '../../core/constants/notification';
import { ProgressStates } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import { newUuid } from '../../core/uuid';
import { network } from '../../platform/network';
import type { Dispatch } from '../../state/store';
import { openAccount } from '../../sync/account';
import { withConnect } from '../../sync/NetworkUtils';
import type { ScreenProps } from '../../ui/navigation/stack';
import { NavigationUtils } from '../../ui/NavigationUtils';
import { AbstractEnterUserInfo } from './AbstractEnterUserInfo';
import type { EnteredNumber } from './enteredNumber';
import { ErrorCodes, getErrorCode } from './failures';
import { welcomeRegisteredUser } from './newUser';
import type { VerifiedAccount } from './sendVerificationCode';

function showFailure(error: unknown): void {
  logError(error, 'Unable to register pre-verified user');
  NavigationUtils.showProgress(ProgressStates.ERROR, I18n.t('unableToRegisterPreVerifiedUser'), true);
}

/** The first step of signing up with a phone number, or of coming back to an account that has one. */
export function EnterNewUserInfoScreen({ navigation, route }: ScreenProps<'EnterNewUserInfoScreen'>) {
  const { onSuccessfulRegistration } = route.params;
  const dispatch = useDispatch<Dispatch>();

  const onEnterUserInfo = (action: () => void) =>
    void withConnect(action, () => {
      NavigationUtils.showAlert(I18n.t('error'), I18n.t('cantContinueWithRegistrationWhenOffline'));
      void logEvent(UserAnalyticsEvents.ERROR_SENDING_CODE_DUE_TO_NO_CONNECTION);
    });

  const registerPreVerifiedUser = async (number: EnteredNumber): Promise<boolean> => {
    const { countryCode, mobileNumber, cca2 } = number;
    const phoneId = newUuid();
    NavigationUtils.showProgress(ProgressStates.IN_PROGRESS, I18n.t('creatingUserProfile'));
    try {
      const { result } = await addHttpsCloudTask('registerPreVerifiedUser', {
        name: mobileNumber,
        countryCode,
        mobileNumber,
        cca2,
        phoneId,
        os: phone.os,
      });
      await dispatch(openAccount({ uid: result.uid, phoneId, number }));
      NavigationUtils.dismissProgress();
      welcomeRegisteredUser(result, navigation, onSuccessfulRegistration);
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
      await dispatch(openAccount({ uid, phoneId, number }));
    } catch (error) {
      showFailure(error);
      return;
    }
    const start = { text: I18n.t('ok'), onPress: () => onSuccessfulRegistration(uid) };
    NavigationUtils.showAlert(I18n.t('verificationCompleted'), I18n.t('deviceAlreadyRegistered'), [start], false);
    void logEvent(UserAnalyticsEvents.USER_REREGISTRATION);
  };

  return (
    <AbstractEnterUserInfo
      purpose={USER_VERIFICATION_PURPOSES.USER_REGISTRATION}
      isOnline={network.isConnected}
      onEnterUserInfo={onEnterUserInfo}
      goToEnterVerificationCodeScreen={(request) =>
        NavigationUtils.navigate(navigation, 'EnterNewUserVerificationCodeScreen', {
          ...request,
          onSuccessfulRegistration,
        })
      }
      registerPreVerifiedUser={registerPreVerifiedUser}
      handlePreVerifiedUser={handlePreVerifiedUser}
    />
  );
}
