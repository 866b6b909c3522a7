import { afterEach, expect, test, vi } from 'vitest';
import type { PhoneFacts } from './phone.ts';

/** The record as it comes out on another phone: it is built while its modules load. */
async function loadOn(facts: Partial<PhoneFacts>) {
  vi.resetModules();
  const { phone } = await import('./phone.ts');
  Object.assign(phone, facts);
  return (await import('./GlobalConfig.ts')).GlobalConfig;
}

afterEach(() => vi.resetModules());

test.each([
  [1, 18],
  [1.15, 16],
  [2, 14], // texts grow no further than to 1.3
  [0.85, 22],
])('letters %d times as large leave room for %d', async (fontScale, length) => {
  expect((await loadOn({ fontScale })).maxAlarmNameLengthForScreenTitle).toBe(length);
});

test('iPhones have a silent ringtone and other defaults', async () => {
  const android = await loadOn({ os: 'android', dark: true });
  expect(android.ringtones).toHaveLength(13);
  expect(android).toMatchObject({ colorScheme: 'autoDark', defaultRingOnVibrate: true, defaultAutoSnoozeCount: 3 });
  const ios = await loadOn({ os: 'ios' });
  expect(ios.ringtones).toHaveLength(14);
  expect(ios.ringtones.at(-1)).toEqual({ label: 'Silent', value: 'silent', type: 'inbuilt' });
  expect(ios).toMatchObject({ colorScheme: 'autoLight', defaultRingOnVibrate: false, defaultAutoSnoozeCount: 2 });
});

test('a production build never starts as the test account', async () => {
  const { phone } = await import('./phone.ts');
  const build = { ...phone.build, test: true, testUser: 'someone' };
  expect((await loadOn({ build })).test).toBe(true);
  expect((await loadOn({ build, production: true })).test).toBe(false);
});
