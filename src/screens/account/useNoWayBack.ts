import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useBackKey } from '../../ui/backKey';

type Navigation = { setOptions(options: { gestureEnabled: boolean }): void };

/** Keeps the user on the screen while it is on top: neither the phone's back key nor a swipe leaves it. */
export function useNoWayBack(navigation: Navigation, isHeld = true): void {
  const isOnTop = useIsFocused();
  useBackKey(isHeld && isOnTop, () => {});
  useEffect(() => navigation.setOptions({ gestureEnabled: !isHeld }), [navigation, isHeld]);
}
