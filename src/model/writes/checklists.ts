import { createChecklistObj } from '../checklist/storedForm.ts';
import { checklistPath, userChecklistPath } from '../paths.ts';
import type { Checklist } from '../records/checklist.ts';
import { session } from '../session.ts';
import type { DatabaseUpdate } from './databaseUpdate.ts';

export function createFirebaseObjectForAddChecklist(checklist: Checklist): DatabaseUpdate {
  return {
    [checklistPath(checklist.id)]: createChecklistObj(checklist),
    [userChecklistPath(checklist.creator, checklist.id)]: true,
  };
}

/** The whole record is replaced, so that removed tasks are gone. */
export const createFirebaseObjectForEditChecklist = createFirebaseObjectForAddChecklist;

export function createFirebaseObjectForDeleteChecklist(checklistId: string): DatabaseUpdate {
  const userId = session.userId();
  return {
    [checklistPath(checklistId)]: null,
    ...(userId && { [userChecklistPath(userId, checklistId)]: null }),
  };
}
