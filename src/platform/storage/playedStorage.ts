import type { DeviceStorage } from './textStorage.ts';

type Texts = { [key: string]: string | undefined };

/** What Android gives an app, in bytes. */
const ROOM = 6 * 1024 ** 2;
/** With more it stores a text, and cannot read it. */
const LONGEST = 2 * 1024 ** 2;

const encoder = new TextEncoder();
const count = (text: string): number => encoder.encode(text).length;

/** Each key stands in an index, too, and of texts that are written again and again a third of the file stays empty. */
const measure = (key: string, text: string | undefined): number =>
  text === undefined ? 0 : 1.5 * (2 * count(key) + count(text));

/** The storage of an Android phone, played with these texts: what that refuses is refused in browsers and tests, too. */
export function createPlayedStorage(texts: Texts): DeviceStorage {
  let size = Object.keys(texts).reduce((sum, key) => sum + measure(key, texts[key]), 0);

  const put = (key: string, text: string | undefined): void => {
    const before = measure(key, texts[key]);
    if (text === undefined) {
      delete texts[key];
    } else {
      texts[key] = text; // a browser may have less room
    }
    size += measure(key, text) - before;
  };

  return {
    async multiSet(pairs) {
      if (pairs.length === 0) {
        throw new Error('Expected array of key-value pairs as first argument to multiSet');
      }
      const sizeBefore = size;
      const before = pairs.map(([key]) => [key, texts[key]] as const);
      try {
        pairs.forEach(([key, text]) => put(key, text));
        if (size > Math.max(ROOM, sizeBefore)) {
          throw new Error('database or disk is full (code 13 SQLITE_FULL)');
        }
      } catch (error) {
        before.toReversed().forEach(([key, text]) => put(key, text));
        throw [error]; // as a list, as phones do
      }
    },

    async multiGet(keys) {
      const pairs = keys.map((key) => [key, texts[key] ?? null] as const);
      if (pairs.some(([key, text]) => text !== null && text.length > LONGEST / 3 && count(key + text) > LONGEST)) {
        throw new Error('Row too big to fit into CursorWindow requiredPos=0, totalRows=1');
      }
      return pairs;
    },

    async multiRemove(keys) {
      keys.forEach((key) => put(key, undefined));
    },

    async getAllKeys() {
      return Object.keys(texts);
    },
  };
}
