import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { logError } from '../../../core/LogUtils';
import { detectCountry } from './detectCountry';
import { startWithFirstCode, type EnteredNumber } from '../../../widgets/phoneNumber/enteredNumber';

type Stage = 'initializing' | 'offline' | 'ready';

/** Where the phone is, if that can be found out. */
async function findCountry(): Promise<string | undefined> {
  try {
    return await detectCountry();
  } catch (error) {
    logError(error, 'Unable to detect country');
    return undefined;
  }
}

/** The number that the user enters, which starts in the country where the phone is. */
export function useEnteredNumber(isOnline: () => Promise<boolean>) {
  const [number, setNumber] = useState(() => startWithFirstCode('US'));
  const [stage, setStage] = useState<Stage>('initializing');
  const isChosen = useRef(false);

  /** What the user chose or typed. A late answer to the look-up leaves it alone. */
  const chooseNumber = (chosen: EnteredNumber) => {
    isChosen.current = true;
    setNumber(chosen);
    setStage('ready');
  };

  const showCountry = (cca2: string | undefined) => {
    if (cca2 && !isChosen.current) {
      setNumber(startWithFirstCode(cca2));
    }
    setStage('ready');
  };

  const checkConnectionAndCountry = () =>
    isOnline().then((online) => {
      if (online) {
        return findCountry().then(showCountry);
      }
      setStage((current) => (current === 'ready' ? current : 'offline'));
      return undefined;
    });

  const tryAgain = () => {
    setStage('initializing');
    void checkConnectionAndCountry();
  };

  const start = useEffectEvent(checkConnectionAndCountry);
  useEffect(() => void start(), []);

  return { number, chooseNumber, stage, tryAgain };
}
