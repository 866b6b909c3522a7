import type { en, TextKey } from '../en.ts';

type Forms<Entry> = Entry extends string ? string : { readonly [Form in keyof Entry]?: string };

/** What is settled for a language, whoever works on its texts. */
export type Settled = {
  /** Core terms and texts that have been agreed on. Of a counted text single forms may stand here. */
  texts: { readonly [Key in TextKey]?: Forms<(typeof en)[Key]> };
  /** Texts that are the same words in English: "chat", or "minutes.one" for a form of a counted text. */
  sameAsEnglish: readonly string[];
};
