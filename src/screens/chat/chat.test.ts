import { afterEach, expect, test, vi } from 'vitest';
import { setWorld } from '../../model/testing/world';
import { getRows } from './rows';
import { createTypingMark } from './typingMark';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test.each([
  ['Europe/Berlin', ['22:30 new', '22:45', '23:10 new', '23:20']],
  ['Europe/London', ['22:30 new', '22:45', '23:10', '23:20']],
])('in %s a day begins with its first message', (timezone, expected) => {
  setWorld('2026-01-10T12:00Z', 'anna', timezone);
  const messages = ['23:20', '23:10', '22:45', '22:30'].map((time) => ({
    ...{ _id: time, text: time, user: { _id: 'ben', name: 'Ben' } },
    createdAt: new Date(`2026-01-09T${time}Z`),
  }));
  const rows = getRows(messages);
  expect(rows.map(({ text, isFirstOfDay }) => (isFirstOfDay ? `${text} new` : text))).toEqual(expected);
  // Only the row of which something has changed is drawn again.
  expect(getRows(messages.slice(0, 3)).map((row) => rows.includes(row))).toEqual([false, true, true]);
});

test('who types is marked until 5 s after the last letter, for a minute at most, and not after leaving', () => {
  vi.useFakeTimers();
  const takeOff = vi.fn();
  const mark = createTypingMark(takeOff);
  const typeFor = (seconds: number) => {
    for (let second = 0; second < seconds; second += 1) {
      mark.prolong();
      vi.advanceTimersByTime(1000);
    }
  };
  typeFor(3);
  vi.advanceTimersByTime(3999);
  expect(takeOff).toHaveBeenCalledTimes(0);
  vi.advanceTimersByTime(1);
  expect(takeOff).toHaveBeenCalledTimes(1);

  typeFor(59);
  expect(takeOff).toHaveBeenCalledTimes(1);
  typeFor(2);
  expect(takeOff).toHaveBeenCalledTimes(2);

  mark.flush();
  mark.flush();
  vi.advanceTimersByTime(100_000);
  expect(takeOff).toHaveBeenCalledTimes(3);
});
