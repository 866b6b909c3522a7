import { afterEach, expect, test, vi } from 'vitest';
import { setUserName } from './actions/userInfo.ts';
import { configureStore } from './store.ts';
import { createMemoryStorage } from './testing/memoryStorage.ts';

afterEach(() => void vi.useRealTimers());

const every = (interval: number, count: number) => Array.from({ length: count }, (_, place) => place * interval);

test.each([
  { changes: 'one', at: [0], calls: [200] },
  { changes: 'five, 40 ms apart', at: every(40, 5), calls: [360] },
  { changes: 'ten, 50 ms apart', at: every(50, 10), calls: [500] },
  { changes: 'one every 100 ms', at: every(100, 13), calls: [500, 1000, 1400] },
  { changes: 'two bursts', at: [0, 100, 1000], calls: [300, 1200] },
])('subscribers are called once for a burst: $changes', ({ at, calls }) => {
  vi.useFakeTimers({ now: 0 });
  const { store } = configureStore({ storage: createMemoryStorage() });
  const seen: number[] = [];
  store.subscribe(() => seen.push(Date.now()));
  for (let time = 0; time <= 2000; time += 10) {
    vi.setSystemTime(time);
    if (at.includes(time)) {
      store.dispatch(setUserName(`Anna ${time}`));
      expect(store.getState().userInfo.name).toBe(`Anna ${time}`);
    }
    vi.advanceTimersByTime(10);
  }
  expect(seen).toEqual(calls);
});
