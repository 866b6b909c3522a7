const QUIET = 200;
const LONGEST_WAIT = 500;

type Subscribe = (listener: () => void) => () => void;

/**
 * Calls the listeners once for a burst of changes: 200 ms after its last one, and while it goes on every 500 ms.
 * Screens draw once for the many small changes of a load.
 */
export function notifyInBursts(subscribeToEach: Subscribe): Subscribe {
  const listeners = new Set<{ call: () => void }>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastChange = -Infinity;
  let waitingSince = -Infinity;

  function notify() {
    waitingSince = Date.now();
    for (const listener of [...listeners]) {
      listener.call();
    }
  }

  subscribeToEach(() => {
    const now = Date.now();
    if (Math.abs(now - lastChange) >= QUIET) {
      waitingSince = now;
    }
    lastChange = now;
    clearTimeout(timer);
    timer = setTimeout(notify, Math.min(QUIET, waitingSince + LONGEST_WAIT - now));
  });

  return (call) => {
    const listener = { call };
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  };
}
