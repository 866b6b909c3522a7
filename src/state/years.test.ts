import { expect, test, vi } from 'vitest';
import { phone } from '../core/phone.ts';
import type { RootState } from './rootReducer.ts';
import { playYears } from './testing/years.ts';

/** Android reads no longer text, and has room for three times as much. */
const LONGEST = 2 * 1024 ** 2;

const latest = ({ alarmActions, conversations }: RootState) => [
  Object.entries(alarmActions.alarmAcknowledgements).map(([id, answers]) => [id, Object.entries(answers).slice(-10)]),
  Object.entries(conversations.alarms).map(([id, { messages }]) => [id, messages?.slice(0, 20)]),
];

test('three years of forty answers a day, the last month without a line: all is kept, and little grows', async () => {
  const recordError = vi.spyOn(phone.crashRecorder, 'recordError');
  const texts = await playYears((before, after) => {
    expect(after.alarms).toEqual(before.alarms);
    expect(after.pendingActions).toEqual(before.pendingActions);
    const isLiving = ([id]: unknown[]) => before.alarms.alarms.some((alarm) => alarm.id === id);
    expect(latest(after)).toEqual(latest(before).map((entries) => entries.filter(isLiving)));
  });
  expect(recordError).not.toHaveBeenCalled();
  recordError.mockRestore();
  expect(Math.max(...Object.values(texts).map(({ length }) => length))).toBeLessThan(LONGEST / 10);
  expect(JSON.stringify(texts).length).toBeLessThan(LONGEST);
});
