import { vi } from 'vitest';
import type { Stop } from '../../platform/services';

const STEP = 50;

/**
 * Minutes pass in seconds from now on, for every timer and clock here, phones and backend alike. Time waits for work: a busy
 * machine is no slow network.
 */
export function hurryTime(): Stop {
  const { setInterval: repeat, clearInterval: end } = globalThis;
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'] });
  const clock = repeat(() => vi.advanceTimersByTime(STEP), 2);
  return () => {
    end(clock);
    vi.useRealTimers();
  };
}
