import { useDispatch, useSelector, useStore } from 'react-redux';
import { USER_VERIFICATION_PURPOSES } from '../../../core/constants/account';
import type { RootState } from '../../../state/rootReducer';
import type { Dispatch } from '../../../state/store';
import { whenOnline } from '../../../sync/account/NetworkUtils';
import { isOnline } from '../../../sync/line/isOnline';
import { navigate, type ScreenProps } from '../../../ui/navigation/stack';
import { AbstractEnterUserInfo } from './AbstractEnterUserInfo';

/** The first step for a user who has a new phone number. */
export function UpdatePhoneNumberScreen({ navigation }: ScreenProps<'UpdatePhoneNumberScreen'>) {
  const dispatch = useDispatch<Dispatch>();
  const { getState } = useStore<RootState>();
  const username = useSelector(({ userInfo }: RootState) => userInfo.name);
  const message = 'cantContinueWithUpdatingPhoneNumberWhenOffline';

  return (
    <AbstractEnterUserInfo
      purpose={USER_VERIFICATION_PURPOSES.UPDATE_PHONE_NUMBER}
      isOnline={async () => isOnline(getState())}
      onEnterUserInfo={(action) => void dispatch(whenOnline('error', action, { message }))}
      goToEnterVerificationCodeScreen={(request) =>
        navigate(navigation, 'UpdatePhoneNumberVerificationScreen', { ...request, username })
      }
    />
  );
}
