/** So long does the first load wait for what has not arrived, before the store gets what has. */
const LIMIT = 5000;

/**
 * Counts what has still to arrive. `onEnd` comes once and does not wait long; `onComplete` waits as long as it takes, and
 * comes again once what was expected later is there.
 */
export function startFirstLoad(onEnd: () => void, onComplete: () => void) {
  const missing = new Set<string>();
  let isOver = false;
  const end = (): void => {
    if (!isOver) {
      isOver = true;
      onEnd();
    }
  };
  const timer = setTimeout(end, LIMIT);
  return {
    isOver: (): boolean => isOver,
    expect: (...names: string[]): void => names.forEach((name) => missing.add(name)),
    arrived(name: string): void {
      if (missing.delete(name) && missing.size === 0) {
        end();
        onComplete();
      }
    },
    stop(): void {
      clearTimeout(timer);
      isOver = true;
    },
  };
}
