import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { logError } from '../../core/LogUtils';
import { detectCountry } from './detectCountry';
import { startWithFirstCode, type EnteredNumber } from './enteredNumber';

type Stage = 'initializing' | 'offline' | 'ready';

/** The number that the user enters, which starts in the country where the phone is. */
export function useEnteredNumber(isOnline: () => Promise<boolean>) {
  const [number, setNumber] = useState(() => startWithFirstCode('US'));
  const [stage, setStage] = useState<Stage>('initializing');
  const isChosen = useRef(false);

  /** What the user chose or typed, which a late answer to the look-up leaves alone. */
  const chooseNumber = (chosen: EnteredNumber) => {
    isChosen.current = true;
    setNumber(chosen);
    setStage('ready');
  };

  const checkConnectionAndCountry = async (): Promise<void> => {
    if (!(await isOnline())) {
      setStage((current) => (current === 'ready' ? current : 'offline'));
      return;
    }
    try {
      const detected = startWithFirstCode(await detectCountry());
      if (!isChosen.current) {
        setNumber(detected);
      }
    } catch (error) {
      logError(error, 'Unable to detect country');
    }
    setStage('ready');
  };

  const tryAgain = () => {
    setStage('initializing');
    void checkConnectionAndCountry();
  };

  const start = useEffectEvent(checkConnectionAndCountry);
  useEffect(() => void start(), []);

  return { number, chooseNumber, stage, tryAgain };
}
