import { expect, test, vi } from 'vitest';
import { Tokens } from './tokens.ts';

test('of what happens within one millisecond, only sign-ins before the end are void', () => {
  let since = 0;
  const tokens = new Tokens('quorel', 'key', () => since);
  const time = vi.spyOn(Date, 'now').mockReturnValue(Date.now());
  const before = tokens.signIn(tokens.custom('anna'));
  const unused = tokens.custom('anna');
  since = tokens.now();
  const after = tokens.signIn(tokens.custom('anna'));
  time.mockRestore();
  expect([before, after].map((session) => tokens.user(session?.idToken ?? '')?.uid)).toEqual([undefined, 'anna']);
  expect([before, after].map((session) => tokens.refresh(session?.refreshToken ?? '')?.uid)).toEqual([
    undefined,
    'anna',
  ]);
  expect(tokens.signIn(unused)).toBeNull();
});
