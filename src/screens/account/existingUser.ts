/** What the two steps have in common in which a signed-in user registers a phone number. */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import type { RootState } from '../../state/rootReducer';
import type { Dispatch } from '../../state/store';
import { withConnectAndAuthentication } from '../../sync/account/NetworkUtils';

/** Runs actions once the backend knows the user, and else says that there is no going on. */
export function useSignedIn(): (action: () => unknown) => void {
  const dispatch = useDispatch<Dispatch>();
  const { isConnected, authenticatedWithFirebase } = useSelector(({ appState }: RootState) => appState);
  return (action) => {
    const message = I18n.t('cantContinueWithRegistrationWhenOffline');
    const title = I18n.t('error');
    void withConnectAndAuthentication(action, isConnected, authenticatedWithFirebase, title, message, dispatch);
  };
}

/** The steps are over as soon as the user has a number, also if the answer was lost and the app has found out later. */
export function useEndWithNumber(onEnd: () => void): void {
  const hasNumber = useSelector(({ userInfo }: RootState) => userInfo.mobileNumber !== '');
  const isOnTop = useIsFocused();
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (hasNumber && isOnTop) {
      end();
    }
  }, [hasNumber, isOnTop]);
}
