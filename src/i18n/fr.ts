import type { TextTable } from './TextTable.ts';

/** Not translated yet: English shows. */
export const fr: TextTable = {};
