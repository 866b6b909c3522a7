/** A counted text. Entries with `zero` and `one` only are switches between two wordings. */
export type CountedText = { readonly zero?: string; readonly one?: string; readonly other?: string };

/** Texts by key. "{{name}}" in a text stands for the value of that name. */
export type TextTable = { readonly [key: string]: string | CountedText | undefined };

export type TextValues = { readonly [name: string]: string | number | undefined };

/** Spanish, Japanese and French show these in English. */
type MayBeEnglish =
  | 'percentVolume'
  | 'showFullScreenIntents'
  | 'showFullScreenIntentsDescription'
  | 'showHourlyAlarms'
  | 'showingAlarmsForDate'
  | 'verifyNumberCall';

type SameForms<Entry> = Entry extends string ? string : { readonly [Form in keyof Entry]: string };

/** A file of English texts in another language: the same keys, and counted texts in the same forms. */
export type Translated<English> = {
  readonly [Key in Exclude<keyof English, MayBeEnglish>]: SameForms<English[Key]>;
} & { readonly [Key in Extract<keyof English, MayBeEnglish>]?: SameForms<English[Key]> };
