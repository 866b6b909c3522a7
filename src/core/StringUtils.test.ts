import { expect, test } from 'vitest';
import { getFirstName, getHashCode, getNameInitials, isStringAnEmailId, telify } from './StringUtils.ts';

test.each([
  ['Anna Bell', 'Anna', 'AB'],
  ['  anna maria bell', 'anna', 'AM'],
  ['Anna', 'Anna', 'A'],
  ['(Anna)  Bell', '(Anna)', 'AB'],
  ['Анна Белл', 'Анна', 'Анна Белл'],
  ['', '', ''],
])('the name "%s"', (name, firstName, initials) => {
  expect(getFirstName(name)).toBe(firstName);
  expect(getNameInitials(name)).toBe(initials);
});

test.each([
  ['anna.bell@mail.example.com', true],
  [' "anna bell"@example.com ', true],
  ['anna@[127.0.0.1]', true],
  ['anna..bell@example.com', false],
  ['anna@example', false],
  ['anna bell@example.com', false],
  ['anna@example.c', false],
])('"%s" as an e-mail address', (text, expected) => {
  expect(isStringAnEmailId(text)).toBe(expected);
});

const link = (number: string) => `<a href="tel:${number}">${number}</a>`;

test.each([
  ['blanks', 'Call 555 123 4567 now', `Call ${link('555 123 4567')} now`],
  ['hyphens, dots and brackets', '+(555)-123.4567', link('+(555)-123.4567')],
  ['two numbers', '5551234567, 5557654321', `${link('5551234567')}, ${link('5557654321')}`],
  ['the letter s is no separator', '555s123s4567', '555s123s4567'],
  ['a number before another link', '5551234567 <a href="x">y</a>', `${link('5551234567')} <a href="x">y</a>`],
])('telephone links: %s', (_, text, expected) => {
  expect(telify(text)).toBe(expected);
  expect(telify(expected)).toBe(expected);
});

test('a hash stays within 32 bits and keeps its sign', () => {
  expect(['', 'a', 'ab', 'Quorel reminds people'].map(getHashCode)).toEqual([0, 97, 3105, expect.any(Number)]);
  expect(getHashCode('polygenelubricants')).toBe(-2147483648);
});
