/** A counted text. Entries with `zero` and `one` only are switches between two wordings. */
export type CountedText = { readonly zero?: string; readonly one?: string; readonly other?: string };

/** Texts by key. "{{name}}" in a text stands for the value of that name. */
export type TextTable = { readonly [key: string]: string | CountedText | undefined };

export type TextValues = { readonly [name: string]: string | number | undefined };
