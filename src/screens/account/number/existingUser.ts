/** What the two steps have in common in which a signed-in user registers a phone number. */
import { useDispatch, useSelector } from 'react-redux';
import { syncContacts } from '../../../device/ContactUtils';
import type { RootState } from '../../../state/rootReducer';
import type { Dispatch } from '../../../state/store';
import { whenOnline } from '../../../sync/account/NetworkUtils';
import { useEnd } from '../useEnd';

/** Runs actions once the backend knows the user, and else says that there is no going on. */
export function useSignedIn(): (action: () => unknown) => void {
  const dispatch = useDispatch<Dispatch>();
  return (action) => void dispatch(whenOnline('error', action, { message: 'cantContinueWithRegistrationWhenOffline' }));
}

/** The steps are over as soon as the user has a number, also if the answer was lost and the app has found out later. */
export function useEndWithNumber(onEnd: () => void): void {
  const hasNumber = useSelector(({ userInfo }: RootState) => Boolean(userInfo.mobileNumber));
  const dispatch = useDispatch<Dispatch>();
  useEnd(hasNumber, () => {
    onEnd();
    dispatch(syncContacts());
  });
}
