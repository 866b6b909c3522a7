import { useEffect, useEffectEvent, useState } from 'react';
import { now } from '../../../platform/phone';

/** Seconds that are left. The phone's clock counts them, because timers stand still while the user reads a message. */
export function useCountdown(seconds: number, onSecondAfter: () => void): number {
  const [timeLeft, setTimeLeft] = useState(seconds);
  const finish = useEffectEvent(onSecondAfter);
  useEffect(() => {
    const end = now() + seconds * 1000;
    let shown = seconds;
    const timer = setInterval(() => {
      if (shown < 1) {
        clearInterval(timer);
        finish();
        return;
      }
      shown = Math.min(shown - 1, Math.max(0, Math.round((end - now()) / 1000)));
      setTimeLeft(shown);
    }, 1000);
    return () => clearInterval(timer);
  }, [seconds]);
  return timeLeft;
}
