import { remove, update } from 'firebase/database';
import { databaseRef, updateDatabase } from '../../cloud/database';
import { isRecord } from '../../core/guards';
import { alarmCategoryPath, alarmInCategoryPath, userInfoFieldPath, userSettingsPath } from '../../model/paths';
import type { News, PendingActionName, PendingActionOf } from '../../model/records/pendingAction';
import type { AsyncAction } from '../../state/store';
import { changeTimezone } from '../alarms/changeTimezone';
import * as ownRingingWriters from '../alarms/ownRingingWriters';
import { readNow } from '../alarms/read';
import * as snoozeWriters from '../alarms/snoozeWriters';
import { tellOthers } from '../alarms/tellOthers';
import * as alarmWriters from '../alarms/writers';
import { answerWriters } from '../answers/writers';
import { addMessage } from '../chat/writers';
import * as checklistWriters from '../checklists/writers';
import { getUserId } from '../line/currentUser';
import { settingWriters } from '../user/writers';

/**
 * Settles when the backend has answered. Gives what others are to hear of the change, once it is written: that is sent
 * by itself, and the change never again.
 */
export type Writer<Name extends PendingActionName> = (
  entry: PendingActionOf<Name>,
) => AsyncAction<Promise<News | void>>;

/** How each kind of change is written. One whose answer was lost is written again: twice must do no harm. */
export const writers: { [Name in PendingActionName]: Writer<Name> } = {
  ...alarmWriters,
  ...snoozeWriters,
  ...ownRingingWriters,
  ...answerWriters,
  ...settingWriters,
  ...checklistWriters,
  changeTimezone,
  tellOthers,
  addMessage,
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
  updateGlobalAlarmRingerSetings:
    ({ ringerSettings }) =>
    () =>
      update(databaseRef(userSettingsPath(getUserId())), ringerSettings),
};
