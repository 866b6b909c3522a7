import { createChecklistObj } from '../checklist/storedForm.ts';
import { checklistPath, userChecklistPath } from '../paths.ts';
import type { Checklist } from '../records/checklist.ts';
import { session } from '../session.ts';
import type { DatabaseUpdate } from './databaseUpdate.ts';
import { createDifference } from './difference.ts';

export function createFirebaseObjectForAddChecklist(checklist: Checklist): DatabaseUpdate {
  return {
    [checklistPath(checklist.id)]: createChecklistObj(checklist),
    [userChecklistPath(checklist.creator, checklist.id)]: true,
  };
}

/**
 * Only what was changed since `previous`: the user's other client may have written to the list, which the backend holds
 * as `current`. A task that is gone by now comes back for a new text, not for a tick. A new one that is there already
 * came with an earlier attempt, and may have been ticked since.
 */
export function createFirebaseObjectForEditChecklist(
  checklist: Checklist,
  previous: Checklist,
  current: Checklist,
): DatabaseUpdate {
  const there = new Set(current.items.map(({ id }) => id));
  const names = new Map(previous.items.map(({ id, name }) => [id, name]));
  const before = previous.items.filter(({ id }) => there.has(id));
  const after = checklist.items.filter(({ id, name }) => (there.has(id) ? names.has(id) : names.get(id) !== name));
  return {
    ...createDifference(
      checklistPath(checklist.id),
      createChecklistObj({ ...previous, items: before }),
      createChecklistObj({ ...checklist, items: after }),
    ),
    [userChecklistPath(checklist.creator, checklist.id)]: true,
  };
}

export function createFirebaseObjectForDeleteChecklist(checklistId: string): DatabaseUpdate {
  const userId = session.userId();
  return {
    [checklistPath(checklistId)]: null,
    ...(userId && { [userChecklistPath(userId, checklistId)]: null }),
  };
}
