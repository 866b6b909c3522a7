import { getObjectWithId } from '../../core/Utils.ts';
import { getChecklistName } from '../../model/checklist/tasks.ts';
import type { Checklist } from '../../model/records/checklist.ts';
import type { RootState } from '../rootReducer.ts';
import { createSelector } from './createSelector.ts';
import { sortByName } from './sortByName.ts';

const checklistsSelector = (state: RootState) => state.alarms.checklists;

export const makeChecklistSelector = () =>
  createSelector(
    [checklistsSelector, (_state, { checklistId }: { checklistId: string }) => checklistId],
    getObjectWithId,
  );

/** Two phones may each have made one before they heard of each other. The first stays it on all of them. */
export const defaultChecklistSelector = createSelector([checklistsSelector], (checklists) =>
  checklists
    .filter(({ isDefault }) => isDefault)
    .reduce<Checklist | undefined>((first, each) => (first && first.id < each.id ? first : each), undefined),
);

/** All others by name. */
export const otherChecklistsSelector = createSelector(
  [checklistsSelector, defaultChecklistSelector],
  (checklists, defaultChecklist) => {
    const named = checklists.map((checklist) => ({ name: getChecklistName(checklist), checklist }));
    return sortByName(named.filter(({ checklist }) => checklist !== defaultChecklist)).map(
      ({ checklist }) => checklist,
    );
  },
);
