import { expect, test } from 'vitest';
import { getFirstName, getHashCode, getNameInitials, isStringAnEmailId, shorten } from './StringUtils.ts';

test.each([
  ['Anna Bell', 'Anna', 'AB'],
  ['  anna maria bell', 'anna', 'AM'],
  ['Anna', 'Anna', 'A'],
  ['(Anna)  Bell', '(Anna)', 'AB'],
  ['Özlem Öztürk', 'Özlem', 'ÖÖ'],
  ['łukasz Żak', 'łukasz', 'ŁŻ'],
  ['O\u0308zlem', 'O\u0308zlem', 'Ö'],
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
  ['"anna"@example.com,"ben"@example.com', false],
  ['anna..bell@example.com', false],
  ['anna@example', false],
  ['anna bell@example.com', false],
  ['anna@example.c', false],
])('"%s" as an e-mail address', (text, expected) => {
  expect(isStringAnEmailId(text)).toBe(expected);
});

test.each([
  ['Anna', 'Anna'],
  ['Anna Bell', 'Anna...'],
  ['Ann🎸🎸🎸', 'Ann...'],
])('"%s" in 7 characters', (text, expected) => {
  expect(shorten(text, 7)).toBe(expected);
});

test('a hash stays within 32 bits and keeps its sign', () => {
  expect(['', 'a', 'ab', 'Quorel reminds people'].map(getHashCode)).toEqual([0, 97, 3105, expect.any(Number)]);
  expect(getHashCode('polygenelubricants')).toBe(-2147483648);
});
