import { expect, test, vi } from 'vitest';
import { addTranslation, inLanguage } from './I18n.ts';
import { phone } from './phone.ts';
import {
  getDeviceStringForAutostartDevice,
  getNumberWithOrdinal,
  getObjectWithId,
  doesPhoneHaveAutostartSetting,
  escapeRegExp,
  getRandomInteger,
  getSetupInstructionsLinkForDevice,
  makeCancelablePromise,
  objArrayMax,
  objArrayMin,
} from './Utils.ts';

test('an ordinal follows the last digit, but for 11 to 13', () => {
  const numbers = [0, 1, 2, 3, 4, 11, 12, 13, 21, 22, 101, 111, 112];
  expect(numbers.map(getNumberWithOrdinal).join(' ')).toBe(
    '0th 1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 101st 111th 112th',
  );
  addTranslation('xa', {});
  expect(inLanguage('xa-DE', () => getNumberWithOrdinal(3))).toBe('3');
  expect(inLanguage('sv-SE', () => getNumberWithOrdinal(3))).toBe('3rd'); // its texts are English
});

test('looking into a list that is absent is reported, into an empty one is not', () => {
  const recordError = vi.spyOn(phone.crashRecorder, 'recordError');
  expect(getObjectWithId([], 'a')).toBeUndefined();
  expect(recordError).not.toHaveBeenCalled();
  expect(getObjectWithId(undefined, 'a')).toBeUndefined();
  expect(recordError).toHaveBeenCalledWith(new Error('Received undefined objects in Utils.getObjectWithId'));
  recordError.mockRestore();
});

test('of equal ones, the later is the greatest and the least', () => {
  const first = { size: 1 };
  const last = { size: 1 };
  expect(objArrayMax([first, last], 'size')).toBe(last);
  expect(objArrayMin([first, last], 'size')).toBe(last);
});

test('a random whole number can be either end', () => {
  const drawn = new Set(Array.from({ length: 200 }, () => getRandomInteger(2, 4)));
  expect([...drawn].toSorted()).toEqual([2, 3, 4]);
});

test('a search text with special characters is found literally', () => {
  const text = 'a.*+?^${}()|[]\\b';
  expect(new RegExp(`^${escapeRegExp(text)}$`).test(text)).toBe(true);
});

test('a cancelled promise fails, whatever the outcome', async () => {
  const kept = makeCancelablePromise(Promise.resolve(1));
  await expect(kept.promise).resolves.toBe(1);
  for (const outcome of [Promise.resolve(1), Promise.reject(new Error('late'))]) {
    const { promise, cancel } = makeCancelablePromise(outcome);
    cancel();
    await expect(promise).rejects.toEqual({ isCanceled: true });
  }
});

test.each([
  ['Xiaomi Redmi 9', true, 'Xiaomi', 'setup-mi'],
  ['xiaomi mi a1', false, 'Xiaomi', 'setup-mi'],
  ['VIVO', true, 'Vivo', 'setup-vivo'],
  ['HUAWEI', true, 'Huawei', 'setup-android'],
  ['Oppo', true, 'Oppo', 'setup-oppo'],
  ['Google', false, 'Android', 'setup-android'],
])('a phone made by %s', (maker, hasAutostartSetting, name, page) => {
  expect(doesPhoneHaveAutostartSetting(maker)).toBe(hasAutostartSetting);
  expect(getDeviceStringForAutostartDevice(maker)).toBe(name);
  expect(getSetupInstructionsLinkForDevice(maker)).toBe(`${phone.build.website}/${page}`);
});
