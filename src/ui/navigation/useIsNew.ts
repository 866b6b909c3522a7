import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useBackKey } from '../backKey';
import { holdPresses } from '../keyPresses';

const FIRST_LOOK = 1000;

/** Whether the page has only just come up: a tap or a key may still be meant for what was there before. */
export function useIsNew(): boolean {
  const isInSight = useIsFocused();
  const [isSeen, setIsSeen] = useState(false);
  useEffect(() => {
    if (!isInSight) {
      return undefined;
    }
    const releasePresses = holdPresses();
    const timer = setTimeout(() => {
      releasePresses();
      setIsSeen(true);
    }, FIRST_LOOK);
    return () => {
      releasePresses();
      clearTimeout(timer);
      setIsSeen(false);
    };
  }, [isInSight]);
  useBackKey(isInSight && !isSeen, () => {});
  return !isSeen;
}
