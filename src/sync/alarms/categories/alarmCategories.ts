import { newKey } from '../../../cloud/database';
import { logEvent } from '../../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../../core/constants/analytics';
import { GlobalConfig } from '../../../core/GlobalConfig';
import { isRecord } from '../../../core/guards';
import { userInfoFieldPath } from '../../../model/paths';
import type { AlarmCategory, StoredAlarmCategory } from '../../../model/records/category';
import type { Stop } from '../../../platform/services';
import {
  addAddAlarmToAlarmCategorySoftPendingAction,
  addCreateAlarmCategorySoftPendingAction,
  addDeleteAlarmCategorySoftPendingAction,
  addRemoveAlarmFromAlarmCategorySoftPendingAction,
  addUpdateAlarmCategorySoftPendingAction,
} from '../../../state/actions/pendingActions';
import {
  addAlarmToAlarmCategoryLocally,
  createAlarmCategoryLocally,
  deleteAlarmCategoryLocally,
  hideAlarmCategoryLocally,
  removeAlarmFromAlarmCategoryLocally,
  setAlarmCategories,
  unhideAlarmCategoryLocally,
  updateAlarmCategoryLocally,
} from '../../../state/actions/userInfo';
import type { AsyncAction } from '../../../state/store';
import { getUserId } from '../../line/currentUser';
import { followValue } from '../../line/listeners';
import { send } from '../../queue/outbox';
import { postponeReads } from '../../queue/postponed';

/** Gives the new category with its id, before the backend has it. */
export const createAlarmCategory =
  (fields: Pick<AlarmCategory, 'name' | 'color' | 'source'>): AsyncAction<Promise<AlarmCategory>> =>
  async (dispatch) => {
    const category: AlarmCategory = { id: newKey(), ...fields };
    dispatch(createAlarmCategoryLocally(category.id, category));
    dispatch(send(addCreateAlarmCategorySoftPendingAction(category.id, category)));
    void logEvent(UserAnalyticsEvents.CREATE_ALARM_CATEGORY, { [UserAnalyticsEventParameters.SOURCE]: fields.source });
    return category;
  };

export const updateAlarmCategory =
  (categoryId: string, changes: Partial<Pick<AlarmCategory, 'name' | 'color'>>): AsyncAction =>
  (dispatch) => {
    dispatch(updateAlarmCategoryLocally(categoryId, changes));
    dispatch(send(addUpdateAlarmCategorySoftPendingAction(categoryId, changes)));
    void logEvent(UserAnalyticsEvents.UPDATE_ALARM_CATEGORY);
  };

export const deleteAlarmCategory =
  (categoryId: string): AsyncAction =>
  (dispatch) => {
    dispatch(deleteAlarmCategoryLocally(categoryId));
    dispatch(send(addDeleteAlarmCategorySoftPendingAction(categoryId)));
    void logEvent(UserAnalyticsEvents.DELETE_ALARM_CATEGORY);
  };

/** Its alarms then belong to none. */
export const hideAlarmCategory =
  (categoryId: string): AsyncAction =>
  (dispatch) => {
    dispatch(hideAlarmCategoryLocally(categoryId));
    dispatch(send(addUpdateAlarmCategorySoftPendingAction(categoryId, { disabled: true, alarmIds: null })));
    void logEvent(UserAnalyticsEvents.HIDE_ALARM_CATEGORY);
  };

export const unhideAlarmCategory =
  (categoryId: string): AsyncAction =>
  (dispatch) => {
    dispatch(unhideAlarmCategoryLocally(categoryId));
    dispatch(send(addUpdateAlarmCategorySoftPendingAction(categoryId, { disabled: null })));
    void logEvent(UserAnalyticsEvents.UNHIDE_ALARM_CATEGORY);
  };

export const addAlarmToAlarmCategory =
  (categoryId: string, alarmId: string): AsyncAction =>
  (dispatch) => {
    dispatch(addAlarmToAlarmCategoryLocally(categoryId, alarmId));
    dispatch(send(addAddAlarmToAlarmCategorySoftPendingAction(categoryId, alarmId)));
    void logEvent(UserAnalyticsEvents.ADD_ALARM_TO_ALARM_CATEGORY);
  };

export const removeAlarmFromAlarmCategory =
  (categoryId: string, alarmId: string): AsyncAction =>
  (dispatch) => {
    dispatch(removeAlarmFromAlarmCategoryLocally(categoryId, alarmId));
    dispatch(send(addRemoveAlarmFromAlarmCategorySoftPendingAction(categoryId, alarmId)));
    void logEvent(UserAnalyticsEvents.REMOVE_ALARM_FROM_ALARM_CATEGORY);
  };

/** The categories that every user starts with. */
export const createSystemDefinedAlarmCategories = (): AsyncAction => (dispatch) => {
  GlobalConfig.systemAlarmCategories.forEach((fields) => void dispatch(createAlarmCategory(fields)));
};

/** Also keeps what is left of a category that another phone has deleted: whoever lists categories passes over it. */
const isStoredCategory = (value: unknown): value is StoredAlarmCategory => isRecord(value);

function createCategory(stored: StoredAlarmCategory): AlarmCategory {
  return { ...stored, alarmIds: Object.keys(stored.alarmIds ?? {}) };
}

/** Keeps the user's categories in the store. News waits while changes made here wait: it does not hold them yet. */
export const loadAlarmCategories = (): AsyncAction<Stop> => (dispatch, getState) => {
  const isChangedHere = () => getState().pendingActions.softPendingActions.some((entry) => 'alarmCategoryId' in entry);
  let read: unknown;
  const update = (): void => {
    if (isChangedHere()) {
      postponed.add('all');
    } else if (isRecord(read)) {
      const stored = Object.entries(read).filter((entry): entry is [string, StoredAlarmCategory] =>
        isStoredCategory(entry[1]),
      );
      dispatch(setAlarmCategories(Object.fromEntries(stored.map(([id, category]) => [id, createCategory(category)]))));
    } else {
      dispatch(createSystemDefinedAlarmCategories());
    }
  };
  const postponed = postponeReads(isChangedHere, update);
  followValue(userInfoFieldPath(getUserId(), 'alarmCategories'), (value) => {
    read = value;
    update();
  });
  return postponed.stop;
};
