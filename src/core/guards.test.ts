import { expect, test } from 'vitest';
import { hasForm, isNullable, isNumber, isOneOf, isOptional, isText, orElse, readEntries, readForm } from './guards.ts';

type Item = { id: string; kind: 'task' | 'title'; order: number; note?: string; doneOn?: number | null };

const form = {
  id: isText,
  kind: isOneOf(['task', 'title']),
  order: isNumber,
  note: isOptional(isText),
  doneOn: isNullable(isNumber),
};
const isItem = hasForm<Item>(form);
const readItem = readForm<Item>({ ...form, order: orElse(isNumber, 0) });
const item = { id: 'milk', kind: 'task', order: 1 };

test.each([
  ['whole', item, true, item],
  ['with null where that may be', { ...item, doneOn: null }, true, { ...item, doneOn: null }],
  ['with a malformed optional field', { ...item, note: 7 }, false, item],
  ['with null where that may not be', { ...item, note: null }, false, item],
  ['without what has a substitute', { id: 'milk', kind: 'task' }, false, { ...item, order: 0 }],
  ['of an unknown kind', { ...item, kind: 'song' }, false, null],
  ['without an id', { kind: 'task', order: 1 }, false, null],
  ['no record', 'milk', false, null],
  ['nothing', null, false, null],
])('a record %s', (_, value, isWhole, read) => {
  expect(isItem(value)).toBe(isWhole);
  expect(readItem(value)).toStrictEqual(read);
});

test('reading leaves out what nobody has checked', () => {
  expect(isItem({ ...item, further: 1 })).toBe(true);
  expect(readItem({ ...item, further: 1 })).toStrictEqual(item);
});

test('one malformed entry does not cost the others, and none has a name that every object has', () => {
  const entries: unknown = JSON.parse('{"a":1,"b":"2","constructor":3,"__proto__":4}');
  expect(readEntries((value) => (isNumber(value) ? value : null))(entries)).toStrictEqual({ a: 1 });
});

test('a check that promises more than it looks at does not compile', () => {
  const { note: _, ...withoutNote } = form;
  // @ts-expect-error: a field without a check
  hasForm<Item>(withoutNote);
  // @ts-expect-error: any text for one of two
  hasForm<Item>({ ...form, kind: isText });
  // @ts-expect-error: an optional field that would have to be there
  hasForm<Item>({ ...form, note: isText });
  // @ts-expect-error: no null in this field
  readForm<Item>({ ...form, note: isNullable(isText) });
  // @ts-expect-error: a substitute of another type
  readForm<Item>({ ...form, order: orElse(isText, '') });
  expect(isItem({})).toBe(false);
});
