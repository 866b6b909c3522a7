import { updateDatabase } from '../cloud/database';
import { logError } from '../core/LogUtils';
import type { Checklist } from '../model/records/checklist';
import { createFirebaseObjectForAddChecklist, createFirebaseObjectForEditChecklist } from '../model/writes/checklists';
import type { DatabaseUpdate } from '../model/writes/databaseUpdate';
import { addLocalChecklist, updateLocalChecklist } from '../state/actions/alarms';
import { addAddChecklistPendingAction, addEditChecklistPendingAction } from '../state/actions/pendingActions';
import type { AsyncAction } from '../state/store';
import { isOnline } from './isOnline';

async function write(changes: DatabaseUpdate): Promise<void> {
  try {
    await updateDatabase(changes);
  } catch (error) {
    logError(error, 'Unable to write a checklist');
  }
}

export const addChecklist =
  (checklist: Checklist): AsyncAction =>
  (dispatch, getState) => {
    dispatch(addLocalChecklist(checklist, false));
    if (isOnline(getState())) {
      void write(createFirebaseObjectForAddChecklist(checklist));
    } else {
      dispatch(addAddChecklistPendingAction(checklist));
    }
  };

/** Any change of a list or its items: `checklist` is all of it. */
export const updateChecklist =
  (checklist: Checklist): AsyncAction =>
  (dispatch, getState) => {
    dispatch(updateLocalChecklist(checklist));
    if (isOnline(getState())) {
      void write(createFirebaseObjectForEditChecklist(checklist));
    } else {
      dispatch(addEditChecklistPendingAction(checklist));
    }
  };
