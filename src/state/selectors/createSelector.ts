import { createSelectorCreator, lruMemoize } from 'reselect';
import type { RootState } from '../rootReducer.ts';

/** A list worked out anew that holds the same as before stays the same list, so that no screen draws it again. */
function isSameList(a: unknown, b: unknown): boolean {
  return (
    Array.isArray(a) && Array.isArray(b) && a.length === b.length && a.every((member, place) => member === b[place])
  );
}

/**
 * Remembers the last result of each selector while its inputs are the same. The inputs are asked at every call, also
 * for a state seen before: the time is one of them.
 */
export const createSelector = createSelectorCreator({
  memoize: lruMemoize,
  memoizeOptions: { resultEqualityCheck: isSameList },
  argsMemoize: lruMemoize,
  argsMemoizeOptions: { equalityCheck: () => false },
}).withTypes<RootState>();
