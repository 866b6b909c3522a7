import { expect, test } from 'vitest';
import { codeFilled, findCode, spreadCode, typeDigit } from './verificationCode';

type NextBox = number | null | undefined;

test.each<[what: string, before: string, box: number, text: string, after: string, nextBox: NextBox]>([
  ['the first digit', '    ', 0, '7', '7   ', 1],
  ['the third', '12  ', 2, '3', '123 ', 3],
  ['the last', '123 ', 3, '4', '1234', null],
  ['an emptied box', '1234', 1, '', '1 34', undefined],
  ['a pasted code', '9   ', 0, '1234', '1234', 3],
  ['a second digit in the first box', '1   ', 0, '12', '1   ', undefined],
  ['a pasted word', '1   ', 0, 'code', '1   ', undefined],
])('%s', (_what, before, box, text, after, nextBox) => {
  const digitsOf = (code: string) => spreadCode(code).map((digit) => digit.trim());
  const [first = '', second = '', third = '', fourth = ''] = digitsOf(before);
  const typed = typeDigit([first, second, third, fourth], box, text);
  expect(typed).toEqual({ digits: digitsOf(after), ...(nextBox !== undefined && { nextBox }) });
  expect(codeFilled(typed.digits)).toBe(!after.includes(' '));
});

test.each([
  ['Your Quorel code is 3499. Do not share it.', '3499'],
  ['Quorel: 123456', '1234'],
  ['Quorel wishes you a good day', null],
  ['Your parcel 3499 is here', undefined],
])('"%s" holds %s', (message, code) => {
  expect(findCode(message)).toBe(code);
});
