import type { en, TextKey } from './en.ts';
import type { TextValues } from './TextTable.ts';

type NamesIn<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}` ? Name | NamesIn<Rest> : never;

/** The names that stand in every form of a counted text: the caller does not know which form will show. */
type SharedNames<Form> = (Form extends string ? (names: NamesIn<Form>) => void : never) extends (
  names: infer Names,
) => void
  ? Names
  : never;

type NeededNames<Entry> = Entry extends string ? NamesIn<Entry> : 'count' | SharedNames<Entry[keyof Entry]>;

type NeededValues<Key extends TextKey> = {
  readonly [Name in NeededNames<(typeof en)[Key]> & string]: Name extends 'count' ? number : string | number;
};

/**
 * What a lookup of `Key` takes besides the key: a forgotten value fails the compile.
 * A key that may be any key of the table cannot be checked that way.
 */
export type TextArguments<Key extends TextKey> = TextKey extends Key
  ? [values?: TextValues]
  : [NeededNames<(typeof en)[Key]>] extends [never]
    ? [values?: TextValues]
    : [values: TextValues & NeededValues<Key>];
