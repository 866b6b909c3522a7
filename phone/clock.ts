/** The phone's time and its beat. */
export type Clock = {
  now(): number;
  /** How far the time of all phones and the backend is ahead of the computer's. */
  turned: number;
  stop(): void;
};

export function startClock(turned: number, beat: () => void): Clock {
  // A worker gives the beat: a hidden page's own timers wait up to a minute.
  const script = new Blob(['setInterval(() => postMessage(0), 1000)'], { type: 'text/javascript' });
  const worker = new Worker(URL.createObjectURL(script));
  worker.onmessage = beat;
  // After sleep, or after the browser froze the page, nothing waits for the next beat.
  for (const event of ['visibilitychange', 'resume']) document.addEventListener(event, beat);
  const clock: Clock = {
    turned,
    now: () => Date.now() + clock.turned,
    stop() {
      worker.terminate();
      for (const event of ['visibilitychange', 'resume']) document.removeEventListener(event, beat);
    },
  };
  return clock;
}
