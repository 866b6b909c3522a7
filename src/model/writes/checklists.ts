import { createChecklistObj } from '../checklist/storedForm.ts';
import { checklistPath, userChecklistPath } from '../paths.ts';
import type { Checklist, ChecklistItem } from '../records/checklist.ts';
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
 * came with an earlier attempt, and may have been ticked since. A list that was deleted meanwhile comes back with the new
 * texts alone, and stays gone without any.
 */
export function createFirebaseObjectForEditChecklist(
  checklist: Checklist,
  previous: Checklist,
  current: Checklist | undefined,
): DatabaseUpdate {
  const names = new Map(previous.items.map(({ id, name }) => [id, name]));
  const isRenamed = ({ id, name }: ChecklistItem) => names.get(id) !== name;
  if (!current) {
    const items = checklist.items.filter(isRenamed);
    return items.length > 0 ? createFirebaseObjectForAddChecklist({ ...checklist, items }) : {};
  }
  const there = new Set(current.items.map(({ id }) => id));
  const after = checklist.items.filter((task) => (there.has(task.id) ? names.has(task.id) : isRenamed(task)));
  const renamed = new Set(after.filter(isRenamed).map(({ id }) => id));
  // All but its tick is written with a new text: the task may be removed at this moment, and would come back in parts.
  const before = previous.items
    .filter(({ id }) => there.has(id))
    .map((task) => [task.id, renamed.has(task.id) ? { checked: task.checked } : task]);
  return {
    ...createDifference(
      checklistPath(checklist.id),
      { ...createChecklistObj(previous), items: Object.fromEntries(before) },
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
