import { phone } from './phone.ts';

/** Notes for developers. A production build writes none. */
export const debug = {
  log(...values: unknown[]): void {
    if (!phone.production) {
      console.log(...values);
    }
  },
  error(...values: unknown[]): void {
    if (!phone.production) {
      console.error(...values);
    }
  },
};

/**
 * Nothing that the app or a library writes may end up in the log of somebody's phone. Only these five: libraries
 * rely on the rest of the console being there.
 */
export function silenceConsole(target: Pick<Console, 'log' | 'info' | 'warn' | 'error' | 'assert'> = console): void {
  const silent = () => false;
  target.log = silent;
  target.info = silent;
  target.warn = silent;
  target.error = silent;
  target.assert = silent;
}
