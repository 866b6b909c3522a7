import { isRecord } from '../core/guards';
import { createChecklist } from '../model/checklist/storedForm';
import { checklistPath, isKey, userInfoFieldPath } from '../model/paths';
import type { Checklist } from '../model/records/checklist';
import type { Stop } from '../platform/services';
import { addLocalChecklist, removeLocalChecklist, updateLocalChecklist } from '../state/actions/alarms';
import {
  addAddChecklistPendingAction,
  addEditChecklistPendingAction,
  addRemoveChecklistPendingAction,
} from '../state/actions/pendingActions';
import type { AsyncAction } from '../state/store';
import { getUserId } from './line/currentUser';
import { followValue } from './line/listeners';
import { send } from './queue/outbox';
import { postponeReads } from './queue/postponed';

export const addChecklist =
  (checklist: Checklist): AsyncAction =>
  (dispatch) => {
    dispatch(addLocalChecklist(checklist, false));
    dispatch(send(addAddChecklistPendingAction(checklist)));
  };

/** Any change of a list or its items: `checklist` is all of it. */
export const updateChecklist =
  (checklist: Checklist): AsyncAction =>
  (dispatch) => {
    dispatch(updateLocalChecklist(checklist));
    dispatch(send(addEditChecklistPendingAction(checklist)));
  };

export const removeChecklist =
  (checklistId: string): AsyncAction =>
  (dispatch) => {
    dispatch(removeLocalChecklist(checklistId));
    dispatch(send(addRemoveChecklistPendingAction(checklistId)));
  };

/** Keeps the user's checklists in the store, also those that are in the list no more: they may be gone. */
export const loadChecklists = (): AsyncAction<Stop> => (dispatch, getState) => {
  const isChangedHere = (checklistId: string): boolean =>
    getState().pendingActions.pendingActions.some((entry) =>
      'checklist' in entry
        ? entry.checklist.id === checklistId
        : 'checklistId' in entry && entry.checklistId === checklistId,
    );
  const isOnlyHere = (checklistId: string): boolean =>
    getState().alarms.checklists.some(({ id, persistedOnline }) => id === checklistId && persistedOnline === false);
  /** All that is followed, as it was heard last. */
  const records = new Map<string, unknown>();

  const update = (checklistId: string): void => {
    const record = records.get(checklistId);
    const checklist = createChecklist(record);
    if (isChangedHere(checklistId)) {
      postponed.add(checklistId);
    } else if (checklist) {
      dispatch(addLocalChecklist(checklist, true));
    } else if (record === null && !isOnlyHere(checklistId)) {
      dispatch(removeLocalChecklist(checklistId));
    }
  };
  const postponed = postponeReads(isChangedHere, update);
  const follow = (checklistId: string): void => {
    if (records.has(checklistId)) {
      return;
    }
    records.set(checklistId, undefined);
    followValue(checklistPath(checklistId), (record) => {
      records.set(checklistId, record);
      update(checklistId);
    });
  };

  getState().alarms.checklists.forEach(({ id }) => follow(id));
  followValue(userInfoFieldPath(getUserId(), 'checklists'), (list) => {
    (isRecord(list) ? Object.keys(list) : []).filter(isKey).forEach(follow);
  });
  return postponed.stop;
};
