/// <reference types="vite/types/importMeta.d.ts" />
import { describe, expect, test } from 'vitest';
import { en, type Translation } from './en.ts';
import { languages } from './languages.ts';
import type { Settled } from './testing/Settled.ts';
import type { TextTable } from './TextTable.ts';

/** Names of people and of other makers' services. */
const NAMES = [
  'firstTimeManagementQuoteAuthor',
  'secondTimeManagementQuoteAuthor',
  'thirdTimeManagementQuoteAuthor',
  'fourthTimeManagementQuoteAuthor',
  'fifthTimeManagementQuoteAuthor',
  'sixthTimeManagementQuoteAuthor',
  'likeUsOnFacebook',
  'followUsOnTwitter',
  'followUsOnInstagram',
  'youtube',
  'medium',
];

/** Buttons that stand side by side. A phone hands back the label of the one that was pressed. */
const CHOICES = [
  ['Accept', 'Decline'],
  ['Confirm', 'Decline'],
  ['Done', 'Skip'],
] as const;

/** All texts of a table, each form of a counted one by itself. */
const textsOf = (table: TextTable): Map<string, string> =>
  new Map(
    Object.entries(table).flatMap(([key, entry = '']): [string, string][] =>
      typeof entry === 'string'
        ? [[key, entry]]
        : Object.entries(entry).map(([form, text]): [string, string] => [`${key}.${form}`, text]),
    ),
  );

const english = textsOf(en);
const settled = import.meta.glob<{ settled: Settled }>('./testing/*.ts', { eager: true });

/** Values with the addresses that begin with them, in any order, and line breaks in theirs. */
const fixedParts = (text = '') => ({
  values: (text.match(/\{\{\w+\}\}(\/[\w-]+)?/g) ?? []).toSorted(),
  breaks: text.match(/\n[\n ]*/g)?.map((found) => found.split('\n').length) ?? [],
  beginsWithBreak: text.startsWith('\n'),
});
const hasWords = (text: string): boolean => /\p{L}/u.test(text.replaceAll(/\{\{\w+\}\}/g, ''));

const tables = await Promise.all(
  Object.entries(languages).map(async ([tag, load]) => ({
    tag,
    table: await load(),
    agreed: settled[`./testing/${tag}.ts`]?.settled,
  })),
);

describe.each(tables)('$tag', ({ tag, table, agreed }) => {
  const texts = textsOf(table);

  test('every text has the values, addresses and line breaks of the English one', () => {
    const parts = [...texts].map(([name, text]) => [name, fixedParts(text)]);
    expect(parts).toEqual([...texts.keys()].map((name) => [name, fixedParts(english.get(name))]));
  });

  test('English shows only where it is settled', () => {
    const same = [...texts]
      .filter(([name, text]) => text === english.get(name) && hasWords(text))
      .map(([name]) => name);
    expect(same.toSorted()).toEqual([...NAMES, ...(agreed?.sameAsEnglish ?? [])].toSorted());
    const missing = Object.keys(en).filter((key) => !Object.hasOwn(table, key));
    expect(missing).toHaveLength(['es', 'ja', 'fr'].includes(tag) ? 6 : 0);
  });

  test('what has been agreed on stays', () => {
    expect(agreed).toBeDefined();
    expect(table).toMatchObject(agreed?.texts ?? {});
  });

  test.each(CHOICES)('"%s" and "%s" are told apart', (one, other) => {
    expect(table[one]).not.toBe(table[other]);
  });

  test('the consent of a newcomer holds the names of both texts, which become links', () => {
    const { agreeToTermsOfServiceAndPrivacyPolicy: consent, termsOfService = '', privacyPolicy = '' } = table;
    expect(consent).toContain(termsOfService);
    expect(consent).toContain(privacyPolicy);
  });
});

test('a forgotten text or form fails the compile', () => {
  // @ts-expect-error no text but one
  const short: Translation = { ok: 'OK' };
  // @ts-expect-error the other form is missing
  const halves: Pick<Translation, 'nTimes'> = { nTimes: { one: '' } };
  // @ts-expect-error English has no form for none
  const forms: Pick<Translation, 'nTimes'> = { nTimes: { zero: '', one: '', other: '' } };
  expect([short, halves, forms]).toHaveLength(3);
});
