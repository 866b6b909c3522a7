import { en, type TextKey } from '../i18n/en.ts';
import { languages } from '../i18n/languages.ts';
import type { TextArguments } from '../i18n/textArguments.ts';
import type { CountedText, TextTable, TextValues } from '../i18n/TextTable.ts';
import { phone } from './phone.ts';

const DEFAULT_LOCALE = 'en';

const tables = new Map<string, TextTable>([[DEFAULT_LOCALE, en]]);

/** The tables that serve a locale, best first: "es-MX", "es", "en". */
function getTableTags(locale: string): string[] {
  const language = locale.split('-', 1)[0] ?? locale;
  return [...new Set([locale, language, DEFAULT_LOCALE])];
}

export function addTranslation(tag: string, table: TextTable): void {
  tables.set(tag, table);
}

/** Until it is done, a locale's texts are English. */
export async function loadTranslation(locale: string): Promise<void> {
  const tag = getTableTags(locale).find((name) => tables.has(name) || Object.hasOwn(languages, name));
  const load = tag && !tables.has(tag) && languages[tag];
  if (load) {
    addTranslation(tag, await load());
  }
}

function findEntry(locale: string, key: string): string | CountedText | undefined {
  for (const tag of getTableTags(locale)) {
    const table = tables.get(tag);
    if (table && Object.hasOwn(table, key)) {
      return table[key];
    }
  }
  return undefined;
}

function chooseForm(entry: CountedText, count: TextValues[string]): string {
  const forms = [entry.other, entry.one, entry.zero];
  if (count === 0) {
    forms.unshift(entry.zero);
  } else if (count === 1) {
    forms.unshift(entry.one);
  }
  return forms.find((form) => form !== undefined) ?? '';
}

/** The text of any key in the language of `locale`. A key that no table holds shows itself. */
export function getText(locale: string, key: string, values: TextValues = {}): string {
  const entry = findEntry(locale, key);
  if (entry === undefined) {
    return key;
  }
  const text = typeof entry === 'string' ? entry : chooseForm(entry, values.count);
  return text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => String(values[name] ?? ''));
}

/** Whatever `act` looks up before it returns is in the language of `locale`: the backend speaks to many. */
export function inLanguage<Result>(locale: string, act: () => Result): Result {
  const { locales } = phone;
  phone.locales = [locale];
  try {
    return act();
  } finally {
    phone.locales = locales;
  }
}

export const I18n = {
  /** Only the first of the phone's languages counts. */
  currentLocale(): string {
    return phone.locales[0] || DEFAULT_LOCALE;
  },

  /** The language of what `t` gives, which is English where the phone's has no texts. */
  textLanguage(): string {
    return getTableTags(I18n.currentLocale()).find((tag) => tables.has(tag)) ?? DEFAULT_LOCALE;
  },

  /** The text of a key that the compiler knows, also one put together: `notificationsDisabled${variant}`. */
  t<Key extends TextKey>(key: Key, ...[values]: TextArguments<Key>): string {
    return getText(I18n.currentLocale(), key, values);
  },

  /** The text of a key that comes out of data, such as the value of a ringtone. */
  lookUp(key: string, values?: TextValues): string {
    return getText(I18n.currentLocale(), key, values);
  },
};
