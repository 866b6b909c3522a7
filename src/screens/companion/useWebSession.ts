import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { WebSession } from '../../model/webSession';
import type { RootState } from '../../state/rootReducer';
import { followWebSession } from '../../sync/account/webCompanion';
import { push, type OwnNavigation } from '../../ui/navigation/stack';

/**
 * The session to show. Once it has ended elsewhere the scanner opens, but never above what the user has before them by
 * then. `isPaused`: the user ends it here.
 */
export function useWebSession(first: WebSession, isPaused: boolean, navigation: OwnNavigation): WebSession {
  const [session, setSession] = useState(first);
  const [isActive, setIsActive] = useState(true);
  const isInSight = useIsFocused();
  /** A sign-in that ends takes the listener away. */
  const isSignedIn = useSelector((state: RootState) => state.appState.authenticatedWithFirebase);
  useEffect(
    () =>
      isSignedIn && !isPaused
        ? followWebSession((isThere, known) => {
            setIsActive(isThere);
            setSession((shown) => known ?? shown);
          })
        : undefined,
    [isSignedIn, isPaused],
  );

  const hasScanner = useRef(false);
  useEffect(() => {
    if (isActive) {
      hasScanner.current = false;
    } else if (!hasScanner.current) {
      if (isInSight) {
        push(navigation, 'QrCodeScanScreen');
      }
      hasScanner.current = navigation.getState().routes.at(-1)?.name === 'QrCodeScanScreen';
    }
  }, [isActive, isInSight, navigation]);
  return session;
}
