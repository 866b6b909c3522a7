import { afterEach, expect, test, vi } from 'vitest';
import { startFirstLoad } from './firstLoad';

afterEach(() => void vi.useRealTimers());

test('on a slow line the alarms that have come wait no more than seconds for the others', () => {
  vi.useFakeTimers();
  const told: string[] = [];
  const load = startFirstLoad(
    () => told.push('end'),
    () => told.push('complete'),
  );
  load.expect('own', 'others');
  load.arrived('own');
  expect(told).toEqual([]);
  vi.advanceTimersByTime(6000);
  expect(told).toEqual(['end']);
  load.arrived('others');
  load.arrived('others');
  expect(told).toEqual(['end', 'complete']);
});
