import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { isInFront, on } from '../../platform/phone';
import type { Stop } from '../../platform/services';

/** Begins whenever the page is in sight and the app in front, and ends at once when either is over. */
export function useWhileSeen(begin: () => Stop): void {
  const isInSight = useIsFocused();
  const beginLatest = useEffectEvent(begin);
  useEffect(() => {
    if (!isInSight) {
      return undefined;
    }
    let end: Stop | undefined;
    const follow = (isSeen: boolean) => {
      end?.();
      end = isSeen ? beginLatest() : undefined;
    };
    follow(isInFront());
    const stopListening = on('appState', (state) => follow(state === 'active'));
    return () => {
      stopListening();
      follow(false);
    };
  }, [isInSight]);
}
