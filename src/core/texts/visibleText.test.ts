import { expect, test } from 'vitest';
import { hasVisibleText } from './visibleText.ts';

test.each([
  ['blanks', ' \t\n\u00a0\u3000', false],
  ['zero-width characters', '\u200b\u200d\u2060\ufeff', false],
  ['controls and directions', '\u0007\u0085\u061c\u202e', false],
  ['variation selectors', '\ufe0f\u{e0100}', false],
  ['Hangul fillers', '\u115f\u1160\u3164\uffa0', false],
  ['a Braille blank', '\u2800', false],
  ['half a character', '\ud83d', false],
  ['a letter among them', '\u200bÖ\u200b', true],
  ['a script with joiners', 'मी\u200dरा', true],
  ['a symbol', '❤️', true],
])('%s', (_, text, isVisible) => {
  expect(hasVisibleText(text)).toBe(isVisible);
});
