import { afterEach, expect, test, vi } from 'vitest';
import { isKey } from './paths.ts';
import { createPushKey } from './pushKey.ts';
import { session } from './session.ts';

afterEach(() => vi.restoreAllMocks());

test('keys sort in the order in which they were made, also within a millisecond and if the clock is set back', () => {
  const now = vi.spyOn(session, 'now');
  let drawn = 0;
  // Every twelfth chance, the last digit of a key, is the highest: the next key carries over.
  vi.spyOn(session, 'random').mockImplementation(() => (++drawn % 12 === 0 ? 0.999 : 0.5));
  const start = 1_781_000_000_000;
  const keys = [start, start, start, start + 1, start + 100_000, start].map((time) => {
    now.mockReturnValue(time);
    return createPushKey();
  });
  expect(keys.every((key) => isKey(key) && key.length === 20)).toBe(true);
  expect(new Set(keys).size).toBe(6);
  expect([...keys].sort()).toEqual(keys);
});
