import { alphabeticallyCompareObjsBasedOnAPropCS } from '../../core/Utils.ts';

/** Without regard to case. */
export const sortByName = <Item extends { name?: string }>(items: readonly Item[]): Item[] =>
  items
    .map((item) => ({ item, key: item.name?.toLowerCase() ?? '' })) // once for each, and not at every comparison
    .sort((a, b) => alphabeticallyCompareObjsBasedOnAPropCS(a, b, 'key'))
    .map(({ item }) => item);
