import { createSelectorCreator, lruMemoize } from 'reselect';
import { isSameList } from '../isSameList.ts';
import type { RootState } from '../rootReducer.ts';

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
