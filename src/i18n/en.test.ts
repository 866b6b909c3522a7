/// <reference types="vite/types/importMeta.d.ts" />
import { expect, test } from 'vitest';
import { en } from './en.ts';
import type { TextTable } from './TextTable.ts';

test('every file of the English table is in it, and no key stands in two of them', () => {
  const files = import.meta.glob<Record<string, TextTable>>('./en/*.ts', { eager: true });
  const keys = Object.values(files).flatMap((file) => Object.values(file).flatMap((texts) => Object.keys(texts)));
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
  expect(keys.toSorted()).toEqual(Object.keys(en).toSorted());
});
