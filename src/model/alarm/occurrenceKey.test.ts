import { afterEach, expect, test, vi } from 'vitest';
import type { Alarm } from '../records/alarm.ts';
import { createTestAlarm } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { getFirstKeyThatMatters } from './occurrenceKey.ts';

afterEach(() => {
  vi.restoreAllMocks();
});

const at = (time: string) => Date.parse(`${time}+02:00`);

test.each<[what: string, changes: Partial<Alarm>, firstKey: string]>([
  ['rings daily', {}, '2026-08-01 08:00'],
  ['is to come', { date: at('2027-08-30T08:00') }, '2026-08-01 09:00'],
  ['rang once, years ago', { date: at('2020-08-30T08:00'), repeatType: '' }, '2020-08-29 08:00'],
  // Somebody late in the cascade is still to be woken today: for that phone, last year's is the last.
  ['has just rung for this year', { date: at('2020-08-30T08:00'), repeatType: 'yearly' }, '2025-08-29 08:00'],
])('the answers that matter to an alarm that %s', (_, changes, firstKey) => {
  setWorld('2026-08-30T09:00+02:00');
  expect(getFirstKeyThatMatters(createTestAlarm(changes))).toBe(firstKey);
});
