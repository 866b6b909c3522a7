import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

const FIRST_LOOK = 1000;

/** Whether the page has only just come up: a tap may still be meant for what was there before. */
export function useIsNew(): boolean {
  const isInSight = useIsFocused();
  const [isSeen, setIsSeen] = useState(false);
  useEffect(() => {
    if (!isInSight) {
      return undefined;
    }
    const timer = setTimeout(() => setIsSeen(true), FIRST_LOOK);
    return () => {
      clearTimeout(timer);
      setIsSeen(false);
    };
  }, [isInSight]);
  return !isSeen;
}
