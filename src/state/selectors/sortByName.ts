import { alphabeticallyCompareObjsBasedOnAPropCI } from '../../core/Utils.ts';

const withName = ({ name = '' }: { name?: string }) => ({ name });

/** Without regard to case. */
export const sortByName = <Item extends { name?: string }>(items: Item[]): Item[] =>
  [...items].sort((a, b) => alphabeticallyCompareObjsBasedOnAPropCI(withName(a), withName(b), 'name'));
