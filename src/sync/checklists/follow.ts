import { isRecord } from '../../core/guards';
import { createChecklist } from '../../model/checklist/storedForm';
import { checklistPath, isKey, userInfoFieldPath } from '../../model/paths';
import type { Stop } from '../../platform/services';
import { addLocalChecklist, removeLocalChecklist } from '../../state/actions/alarms';
import { setChecklistsRead } from '../../state/actions/appState';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { followValue } from '../line/listeners';
import { postponeReads } from '../queue/postponed';

/** Keeps the user's checklists in the store, also those that are in the list no more: they may be gone. */
export const loadChecklists = (): AsyncAction<Stop> => (dispatch, getState) => {
  const isChangedHere = (checklistId: string): boolean =>
    getState().pendingActions.pendingActions.some((entry) =>
      'checklist' in entry
        ? entry.checklist.id === checklistId
        : 'checklistId' in entry && entry.checklistId === checklistId,
    );
  /** All that is followed, as it was heard last. */
  const records = new Map<string, unknown>();
  let isIndexRead = false;
  const tellOnceRead = (): void => {
    if (isIndexRead && [...records.values()].every((record) => record !== undefined)) {
      dispatch(setChecklistsRead(true));
    }
  };

  const update = (checklistId: string): void => {
    const record = records.get(checklistId);
    const checklist = createChecklist(record);
    if (isChangedHere(checklistId)) {
      postponed.add(checklistId);
    } else if (checklist) {
      dispatch(addLocalChecklist(checklist, true));
    } else if (record === null) {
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
      tellOnceRead();
    });
  };

  getState().alarms.checklists.forEach(({ id }) => follow(id));
  followValue(userInfoFieldPath(getUserId(), 'checklists'), (list) => {
    (isRecord(list) ? Object.keys(list) : []).filter(isKey).forEach(follow);
    isIndexRead = true;
    tellOnceRead();
  });
  return () => {
    postponed.stop();
    dispatch(setChecklistsRead(false));
  };
};
