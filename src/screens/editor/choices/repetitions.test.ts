import { expect, test } from 'vitest';
import { getWindowToEdit } from './repetitions';

test.each([
  ['everyNHours', '8:0:20:0:2:every_mon', '8:0:20:0:120:every_mon'],
  ['hoursAndMinutes', '8:0:18:0:150:', '8:0:18:0:150:'],
  ['months', '3', ''],
] as const)('%s "%s" is edited as "%s"', (repeatType, repeat, expected) => {
  expect(getWindowToEdit({ repeatType, repeat })).toBe(expected);
});
