import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Leaves steps that are over as soon as nothing lies on top of them, such as an alarm that rings. */
export function useEnd(isOver: boolean, onEnd: () => void): void {
  const isOnTop = useIsFocused();
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (isOver && isOnTop) {
      end();
    }
  }, [isOver, isOnTop]);
}
