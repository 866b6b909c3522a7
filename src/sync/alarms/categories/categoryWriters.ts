import { remove, update } from 'firebase/database';
import { databaseRef, updateDatabase } from '../../../cloud/database';
import { isRecord } from '../../../core/guards';
import { alarmCategoryPath, alarmInCategoryPath, userInfoFieldPath } from '../../../model/paths';
import { getUserId } from '../../line/currentUser';
import type { Writers } from '../../queue/writer';
import { readNow } from '../loading/read';

type CategoryChange =
  | 'createAlarmCategory'
  | 'updateAlarmCategory'
  | 'deleteAlarmCategory'
  | 'addAlarmToAlarmCategory'
  | 'removeAlarmFromAlarmCategory';

export const categoryWriters: Writers<CategoryChange> = {
  createAlarmCategory:
    ({ alarmCategoryId, alarmCategory }) =>
    () =>
      update(databaseRef(alarmCategoryPath(getUserId(), alarmCategoryId)), alarmCategory),
  updateAlarmCategory:
    ({ alarmCategoryId, alarmCategory }) =>
    () =>
      update(databaseRef(alarmCategoryPath(getUserId(), alarmCategoryId)), alarmCategory),
  deleteAlarmCategory:
    ({ alarmCategoryId }) =>
    () =>
      remove(databaseRef(alarmCategoryPath(getUserId(), alarmCategoryId))),
  addAlarmToAlarmCategory:
    ({ alarmCategoryId, alarmId }) =>
    async () => {
      const uid = getUserId();
      const categories = await readNow(userInfoFieldPath(uid, 'alarmCategories'));
      const ids = isRecord(categories) ? Object.keys(categories) : [];
      if (ids.includes(alarmCategoryId)) {
        // The user's other client may have put it into another one meanwhile.
        const places = ids.map((id) => [alarmInCategoryPath(uid, id, alarmId), id === alarmCategoryId || null]);
        await updateDatabase(Object.fromEntries(places));
      }
    },
  removeAlarmFromAlarmCategory:
    ({ alarmCategoryId, alarmId }) =>
    () =>
      remove(databaseRef(alarmInCategoryPath(getUserId(), alarmCategoryId, alarmId))),
};
