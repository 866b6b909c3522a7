import { expect, test } from 'vitest';
import { tuneOf } from './sound.ts';

const RAW = 'android.resource://app.quorel/raw';

test('a ringtone sounds the same in the app and on the alarm screen', () => {
  expect(tuneOf('summer_soft.mp3')).toEqual(tuneOf(`${RAW}/summer_soft`));
  expect(tuneOf('melody')).not.toEqual(tuneOf('summer_soft'));
});

test('the random ringtone is another one each time, as the preference for all alarms too', () => {
  const tunes = Array.from({ length: 40 }, () => tuneOf(`${RAW}/random`).join());
  expect(new Set(tunes).size).toBeGreaterThan(2);
});

test('silence is silent', () => {
  expect([tuneOf('silent.caf'), tuneOf('no_sound.mp3')]).toEqual([[], []]);
});
