import { expect, test } from 'vitest';
import type { Value } from '../database/tree.ts';
import type { Write } from './data.ts';
import { Rules } from './rules.ts';

const anna = { uid: 'anna', token: {} };
const before: Value = { a: { b: 1 } };

function allows(rules: object, ...writes: Write[]): boolean {
  return new Rules(JSON.stringify({ rules })).canWrite(before, writes, anna, 1000);
}

test.each([
  ["auth.uid == 'anna' && !(now < 1000) || false", true],
  ['newData.val().length + 2 * 3 === 9', true],
  ['newData.val().matches(/^A.c$/i)', true],
  ["newData.val() > 'abb' ? data.exists() : true", false],
  ["newData.hasChildren(['x'])", false],
  ["root.child('a/b').val() === 1 && newData.parent().child('a/b').val() === 1", true],
  ['auth.token.admin.length === 1 || true', false], // what cannot be worked out refuses
  ['auth.uid', false],
])('%s', (rule, allowed) => {
  expect(allows({ c: { '.write': rule } }, { path: ['c'], value: 'abc' })).toBe(allowed);
});

test('judges the state after the whole write', () => {
  const removal = { path: ['a', 'b'], value: null };
  expect(allows({ a: { '.write': '!newData.exists() && newData.val() === null' } }, removal)).toBe(true);
  expect(allows({ a: { '.write': '!newData.exists()' } }, removal, { path: ['a', 'c'], value: 1 })).toBe(false);
});

test('validates all that is written', () => {
  const rules = { '.write': true, $key: { '.validate': "newData.hasChildren(['id'])" } };
  expect(allows(rules, { path: [], value: { k: { x: 1 } } })).toBe(false);
  expect(allows(rules, { path: ['k', 'id'], value: 1 })).toBe(true);
});

test('refuses a file that it cannot read', () => {
  expect(() => allows({ '.write': 'newdata.exists()' })).toThrow('unknown name "newdata"');
  expect(() => allows({ '.write': 'auth != null &&' })).toThrow('value expected');
  expect(() => allows({ '.wirte': true })).toThrow('unknown rule ".wirte"');
});
