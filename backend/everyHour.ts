/** What the backend does by itself, when its clock says so. */
import { clock } from './clock.ts';

const OFTEN = 1000;
const HOUR = 3600_000;

/** Each hour of the clock, which may be turned days ahead at once. Ends with what is returned. */
export function everyHour(work: () => Promise<void>): () => void {
  let last = -Infinity;
  const timer = setInterval(() => {
    if (Math.abs(clock.now() - last) < HOUR) return;
    last = clock.now();
    work().catch((error: unknown) => console.error('What is due could not be done. It is tried again later.', error));
  }, OFTEN);
  timer.unref();
  return () => clearInterval(timer);
}
