import { useDispatch, useSelector, useStore } from 'react-redux';
import { USER_VERIFICATION_PURPOSES } from '../../core/constants/account';
import { ProgressStates } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import type { RootState } from '../../state/rootReducer';
import type { Dispatch } from '../../state/store';
import { isOnline } from '../../sync/line/isOnline';
import { addOfferedNumber, explainNumber } from '../../sync/account/addNumber';
import { navigate, type ScreenProps } from '../../ui/navigation/stack';
import { dismissProgress, showProgress } from '../../ui/progress';
import { AbstractEnterUserInfo } from './AbstractEnterUserInfo';
import type { EnteredNumber } from '../../widgets/phoneNumber/enteredNumber';
import { useEndWithNumber, useSignedIn } from './existingUser';
import { ErrorCodes, getErrorCode } from './failures';

/** The first step for a user who began without a phone number and registers one. */
export function EnterExistingUserInfoScreen({ navigation, route }: ScreenProps<'EnterExistingUserInfoScreen'>) {
  const { onDismiss, entryPoint } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const { getState } = useStore<RootState>();
  const username = useSelector(({ userInfo }: RootState) => userInfo.name);
  const whenSignedIn = useSignedIn();
  useEndWithNumber(() => onDismiss(navigation));

  const registerPreVerifiedUser = async (number: EnteredNumber): Promise<boolean> => {
    showProgress(ProgressStates.IN_PROGRESS, I18n.t('creatingUserProfile'));
    try {
      const outcome = await dispatch(addOfferedNumber(number));
      dismissProgress();
      explainNumber(outcome);
    } catch (error) {
      if (getErrorCode(error) === ErrorCodes.NUMBER_NOT_PROVEN) {
        return false;
      }
      logError(error, 'Unable to register pre-verified user');
      showProgress(ProgressStates.ERROR, I18n.t('unableToRegisterPreVerifiedUser'), true);
    }
    return true;
  };

  return (
    <AbstractEnterUserInfo
      purpose={USER_VERIFICATION_PURPOSES.USER_REGISTRATION}
      isOnline={async () => isOnline(getState())}
      onEnterUserInfo={whenSignedIn}
      goToEnterVerificationCodeScreen={(request) =>
        navigate(navigation, 'EnterExistingUserVerificationCodeScreen', {
          ...request,
          onDismiss,
          username,
          ...(entryPoint && { entryPoint }),
        })
      }
      registerPreVerifiedUser={registerPreVerifiedUser}
    />
  );
}
