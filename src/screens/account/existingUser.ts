/** What the two steps have in common in which a signed-in user registers a phone number. */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { syncContacts } from '../../device/ContactUtils';
import type { RootState } from '../../state/rootReducer';
import type { Dispatch } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';

/** Runs actions once the backend knows the user, and else says that there is no going on. */
export function useSignedIn(): (action: () => unknown) => void {
  const dispatch = useDispatch<Dispatch>();
  return (action) => void dispatch(whenOnline('error', action, { message: 'cantContinueWithRegistrationWhenOffline' }));
}

/** The steps are over as soon as the user has a number, also if the answer was lost and the app has found out later. */
export function useEndWithNumber(onEnd: () => void): void {
  const hasNumber = useSelector(({ userInfo }: RootState) => userInfo.mobileNumber !== '');
  const isOnTop = useIsFocused();
  const dispatch = useDispatch<Dispatch>();
  const end = useEffectEvent(() => {
    onEnd();
    dispatch(syncContacts());
  });
  useEffect(() => {
    if (hasNumber && isOnTop) {
      end();
    }
  }, [hasNumber, isOnTop]);
}
