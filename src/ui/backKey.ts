import { useEffect, useEffectEvent } from 'react';
import { on } from '../platform/phone';

/** Calls the handler when the user presses the phone's back key, which then does nothing else. */
export function useBackKey(isListening: boolean, onBack: () => void): void {
  const handle = useEffectEvent(onBack);
  useEffect(() => {
    if (!isListening) {
      return undefined;
    }
    return on('hardwareBackPress', () => {
      handle();
      return true;
    });
  }, [isListening]);
}
