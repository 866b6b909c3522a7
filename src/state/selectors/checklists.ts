import { getObjectWithId } from '../../core/Utils.ts';
import type { RootState } from '../rootReducer.ts';
import { createSelector } from './createSelector.ts';
import { sortByName } from './sortByName.ts';

const checklistsSelector = (state: RootState) => state.alarms.checklists;

export const makeChecklistSelector = () =>
  createSelector(
    [checklistsSelector, (_state, { checklistId }: { checklistId: string }) => checklistId],
    getObjectWithId,
  );

/** The user's default checklist, with all others by name as its `checklists`. */
export const defaultChecklistSelector = createSelector([checklistsSelector], (checklists) => {
  const defaultChecklist = checklists.find(({ isDefault }) => isDefault);
  const others = checklists.filter(({ isDefault }) => !isDefault);
  return defaultChecklist && { ...defaultChecklist, checklists: sortByName(others) };
});
