import { useEffect, useState } from 'react';
import { isInFront, on } from '../platform/phone';

/** Whether the user sees the app. */
export function useIsInFront(): boolean {
  const [isSeen, setIsSeen] = useState(isInFront);
  useEffect(() => on('appState', (state) => setIsSeen(state === 'active')), []);
  return isSeen;
}
