import { useDispatch, useSelector, useStore } from 'react-redux';
import { USER_VERIFICATION_PURPOSES } from '../../../core/constants/account';
import type { RootState } from '../../../state/rootReducer';
import type { Dispatch } from '../../../state/store';
import { isOnline } from '../../../sync/line/isOnline';
import { addOfferedNumber, explainNumber } from '../../../sync/account/addNumber';
import { navigate, type ScreenProps } from '../../../ui/navigation/stack';
import { AbstractEnterUserInfo } from './AbstractEnterUserInfo';
import type { EnteredNumber } from '../../../widgets/phoneNumber/enteredNumber';
import { useEndWithNumber, useSignedIn } from './existingUser';
import { takeOfferedNumber } from './takeOfferedNumber';

/** The first step for a user who began without a phone number and registers one. */
export function EnterExistingUserInfoScreen({ navigation, route }: ScreenProps<'EnterExistingUserInfoScreen'>) {
  const { onDismiss, entryPoint } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const { getState } = useStore<RootState>();
  const username = useSelector(({ userInfo }: RootState) => userInfo.name);
  const whenSignedIn = useSignedIn();
  useEndWithNumber(() => onDismiss(navigation));

  const registerPreVerifiedUser = (number: EnteredNumber) =>
    takeOfferedNumber(() => dispatch(addOfferedNumber(number)), explainNumber);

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
