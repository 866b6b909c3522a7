import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { getObjectWithId } from '../../core/Utils';
import { createPushKey } from '../../model/pushKey';
import type { Checklist, ChecklistItem } from '../../model/records/checklist';
import { session } from '../../model/session';
import { addLocalChecklist, removeLocalChecklist, updateLocalChecklist } from '../../state/actions/alarms';
import {
  addAddChecklistPendingAction,
  addEditChecklistPendingAction,
  addRemoveChecklistPendingAction,
} from '../../state/actions/pendingActions';
import { defaultChecklistSelector } from '../../state/selectors/checklists';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { send } from '../queue/outbox';

const makeChecklist = (fields: Pick<Checklist, 'name' | 'isDefault'>): Checklist => ({
  id: createPushKey(),
  creator: getUserId(),
  ...fields,
  items: [],
  lastUpdatedAt: session.sharedNow(),
  showCompletedItems: true,
});

export const addChecklist =
  (checklist: Checklist): AsyncAction =>
  (dispatch) => {
    dispatch(addLocalChecklist(checklist, false));
    dispatch(send(addAddChecklistPendingAction(checklist)));
  };

/** Gives the id of the new list. */
export const createChecklist = (): AsyncAction<string> => (dispatch) => {
  const checklist = makeChecklist({ name: I18n.t('defaultChecklistName') });
  dispatch(addChecklist(checklist));
  void logEvent(UserAnalyticsEvents.CREATE_CHECKLIST);
  return checklist.id;
};

/** Every user has one list from the start. Whether it is missing is only known once the backend has told of all. */
export const createMissingDefaultChecklist = (): AsyncAction => (dispatch, getState) => {
  if (getState().appState.areChecklistsRead && !defaultChecklistSelector(getState())) {
    dispatch(addChecklist(makeChecklist({ isDefault: true })));
  }
};

/**
 * The backend keeps each list as one record, which is made anew from what the store holds now. A list that was deleted
 * elsewhere stays gone, and so does one of its tasks.
 */
const changeChecklist =
  (checklistId: string, change: (checklist: Checklist) => Partial<Checklist> | undefined): AsyncAction =>
  (dispatch, getState) => {
    const before = getObjectWithId(getState().alarms.checklists, checklistId);
    const changes = before && change(before);
    if (changes) {
      const checklist = { ...before, ...changes };
      dispatch(updateLocalChecklist(checklist));
      dispatch(send(addEditChecklistPendingAction(checklist, before)));
    }
  };

const changeTask = (
  checklistId: string,
  taskId: string,
  change: (task: ChecklistItem) => ChecklistItem[],
): AsyncAction =>
  changeChecklist(
    checklistId,
    ({ items }) =>
      getObjectWithId(items, taskId) && {
        items: items.flatMap((item) => (item.id === taskId ? change(item) : item)),
        lastUpdatedAt: session.sharedNow(),
      },
  );

export const renameChecklist = (checklistId: string, name: string): AsyncAction =>
  changeChecklist(checklistId, () => ({ name, lastUpdatedAt: session.sharedNow() }));

/** Gives the id of the new task. */
export const addTask =
  (checklistId: string, name: string): AsyncAction<string> =>
  (dispatch) => {
    const id = createPushKey();
    dispatch(
      changeChecklist(checklistId, ({ items }) => ({
        items: [{ id, order: items.length, name, checked: false }, ...items],
        lastUpdatedAt: session.sharedNow(),
      })),
    );
    void logEvent(UserAnalyticsEvents.ADD_ITEM_TO_CHECKLIST);
    return id;
  };

export const renameTask = (checklistId: string, taskId: string, name: string): AsyncAction =>
  changeTask(checklistId, taskId, (task) => [{ ...task, name: name.trim() }]);

export const checkTask =
  (checklistId: string, taskId: string, checked: boolean): AsyncAction =>
  (dispatch) => {
    dispatch(changeTask(checklistId, taskId, (task) => [{ ...task, checked }]));
    void logEvent(UserAnalyticsEvents[checked ? 'CHECK_ITEM_IN_CHECKLIST' : 'UNCHECK_ITEM_IN_CHECKLIST']);
  };

export const removeTask =
  (checklistId: string, taskId: string): AsyncAction =>
  (dispatch) => {
    dispatch(changeTask(checklistId, taskId, () => []));
    void logEvent(UserAnalyticsEvents.REMOVE_ITEM_IN_CHECKLIST);
  };

export const showCompletedTasks =
  (checklistId: string, showCompletedItems: boolean): AsyncAction =>
  (dispatch) => {
    dispatch(changeChecklist(checklistId, () => ({ showCompletedItems })));
    const event = showCompletedItems ? 'SHOW_COMPLETED_ITEMS_IN_CHECKLIST' : 'HIDE_COMPLETED_ITEMS_IN_CHECKLIST';
    void logEvent(UserAnalyticsEvents[event]);
  };

export const removeCompletedTasks =
  (checklistId: string): AsyncAction =>
  (dispatch) => {
    dispatch(changeChecklist(checklistId, ({ items }) => ({ items: items.filter(({ checked }) => !checked) })));
    void logEvent(UserAnalyticsEvents.DELETE_COMPLETED_ITEMS_IN_CHECKLIST);
  };

export const resetCompletedTasks =
  (checklistId: string): AsyncAction =>
  (dispatch) => {
    dispatch(
      changeChecklist(checklistId, ({ items }) => ({ items: items.map((item) => ({ ...item, checked: false })) })),
    );
    void logEvent(UserAnalyticsEvents.UNCHECK_ALL_ITEMS_IN_CHECKLIST);
  };

export const removeChecklist =
  (checklistId: string): AsyncAction =>
  (dispatch) => {
    dispatch(removeLocalChecklist(checklistId));
    dispatch(send(addRemoveChecklistPendingAction(checklistId)));
    void logEvent(UserAnalyticsEvents.DELETE_CHECKLIST);
  };
