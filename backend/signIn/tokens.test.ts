import { expect, test, vi } from 'vitest';
import { Tokens } from './tokens.ts';

test('of what happens within one millisecond, only sign-ins before the end are void', () => {
  let since = 0;
  const tokens = new Tokens('quorel', 'key', () => since);
  const time = vi.spyOn(Date, 'now').mockReturnValue(Date.now());
  const before = tokens.signIn(tokens.custom('anna'));
  const unused = tokens.custom('anna');
  since = tokens.now('anna');
  const after = tokens.signIn(tokens.custom('anna'));
  time.mockRestore();
  expect([before, after].map((session) => tokens.user(session?.idToken ?? '')?.uid)).toEqual([undefined, 'anna']);
  expect([before, after].map((session) => tokens.refresh(session?.refreshToken ?? '')?.uid)).toEqual([
    undefined,
    'anna',
  ]);
  expect(tokens.signIn(unused)).toBeNull();
});

test('a clock that is put back, and a restart after it, lock nobody out', () => {
  let since = 0;
  const open = () => new Tokens('quorel', 'key', () => since);
  const [now, HOUR] = [Date.now(), 3600_000];
  const time = vi.spyOn(Date, 'now').mockReturnValue(now + 3 * HOUR);
  const tokens = open();
  tokens.custom('ben');
  time.mockReturnValue(now);
  since = tokens.now('anna'); // Anna moves to another phone
  const again = open();
  const session = again.signIn(again.custom('anna'));
  expect(again.user(session?.idToken ?? '')?.uid).toBe('anna');
  time.mockRestore();
});

test('a sign-in says the same however often its token is made anew, and nothing of its user or its time', () => {
  const tokens = new Tokens('quorel', 'key', () => 0);
  const first = tokens.signIn(tokens.custom('anna', { phoneSince: 5, sub: 'ben', exp: 0 }));
  const second = tokens.refresh(first?.refreshToken ?? '');
  const third = tokens.refresh(second?.refreshToken ?? '');
  const said = [first, third].map((session) => tokens.user(session?.idToken ?? ''));
  expect(said).toMatchObject(Array(2).fill({ uid: 'anna', token: { phoneSince: 5 } }));
});
