import type { Database } from 'firebase/database';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

const goOnline = vi.fn();

// The tests before and after this one share the modules, and need the real client.
beforeEach(() => {
  vi.resetModules();
  vi.doMock('firebase/database', () => ({ ref: () => {}, onValue: () => {}, goOffline: () => {}, goOnline }));
});
afterEach(() => {
  vi.doUnmock('firebase/database');
  vi.resetModules();
  vi.restoreAllMocks();
  vi.useRealTimers();
});

test.each([
  { window: 'one in sight', interval: 10, attempts: [10, 30, 70, 130, 190] },
  { window: 'a hidden one, whose timers come once a minute', interval: 60, attempts: [60, 120, 180] },
])('a slow line gets more time with each attempt, up to a minute: $window', async ({ interval, attempts }) => {
  const { keepTrying } = await import('./keepTrying');
  vi.useFakeTimers();
  const start = Date.now();
  const begun: number[] = [];
  goOnline.mockImplementation(() => void begun.push((Date.now() - start) / 1000));
  const setTimer = vi.spyOn(globalThis, 'setInterval');
  keepTrying({} as Database);
  const look = setTimer.mock.calls[0]?.[0] as () => void;
  vi.clearAllTimers();
  for (let time = interval; time <= 200; time += interval) {
    vi.setSystemTime(start + time * 1000);
    look();
  }
  expect(begun).toEqual(attempts);
});
