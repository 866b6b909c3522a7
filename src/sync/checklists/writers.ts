import { updateDatabase } from '../../cloud/database';
import { getObjectWithId } from '../../core/Utils';
import { goBack } from '../../model/checklist/before';
import { createChecklist } from '../../model/checklist/storedForm';
import { checklistPath } from '../../model/paths';
import {
  createFirebaseObjectForAddChecklist,
  createFirebaseObjectForDeleteChecklist,
  createFirebaseObjectForEditChecklist,
} from '../../model/writes/checklists';
import { readNow } from '../alarms/loading/read';
import type { Writer } from '../queue/writer';

/** Enough to paint what a tap has changed. */
const FRAME = 50;

const addChecklist: Writer<'addChecklist'> =
  ({ checklist, isSent }) =>
  async () => {
    const isThere = isSent && (await readNow(checklistPath(checklist.id))) !== null;
    if (!isThere) {
      await updateDatabase(createFirebaseObjectForAddChecklist(checklist));
    }
  };

/** A change that waits since before an update of the app is written as the whole list. */
const editChecklist: Writer<'editChecklist'> =
  ({ checklistId, before }) =>
  async (_dispatch, getState) => {
    await new Promise((resolve) => setTimeout(resolve, FRAME)); // comparing a long list would hold up its ticked box
    const current = createChecklist(await readNow(checklistPath(checklistId)));
    const checklist = getObjectWithId(getState().alarms.checklists, checklistId);
    if (checklist) {
      await updateDatabase(
        before
          ? createFirebaseObjectForEditChecklist(checklist, goBack(checklist, before), current)
          : createFirebaseObjectForAddChecklist(checklist),
      );
    }
  };

const removeChecklist: Writer<'removeChecklist'> =
  ({ checklistId }) =>
  () =>
    updateDatabase(createFirebaseObjectForDeleteChecklist(checklistId));

export const checklistWriters = { addChecklist, editChecklist, removeChecklist };
