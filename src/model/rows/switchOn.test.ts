import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Alarm } from '../records/alarm.ts';
import { createTestAlarm } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { findDateToSwitchOn } from './switchOn.ts';

beforeEach(() => setWorld('2026-06-10T09:00+02:00'));
afterEach(() => vi.restoreAllMocks());

const at = (time: string) => Date.parse(`2026-06-${time}+02:00`);
const once = { repeatType: '', repeat: '' } as const;

test.each<[string, Partial<Alarm>, string, boolean]>([
  ['is still to come', { ...once, date: at('12T08:00') }, '12T08:00', false],
  ['rang once, later in the day', { ...once, date: at('01T10:00') }, '10T10:00', true],
  ['rang once, earlier in the day', { ...once, date: at('01T08:00') }, '11T08:00', true],
  ['repeats', { date: at('01T08:00'), repeat: '5' }, '11T08:00', true],
  ['has ended', { date: at('01T08:00'), repeat: '3', endDate: at('05T08:00') }, '13T08:00', true],
])('an alarm that %s goes on', (_, alarm, date, isMoved) => {
  expect(findDateToSwitchOn(createTestAlarm(alarm))).toEqual({ date: at(date), isMoved });
});
