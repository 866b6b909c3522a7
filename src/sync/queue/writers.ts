import { remove, set, update } from 'firebase/database';
import { databaseRef, updateDatabase } from '../../cloud/database';
import { alarmCategoryPath, alarmInCategoryPath, userSettingsPath } from '../../model/paths';
import type { News, PendingActionName, PendingActionOf } from '../../model/records/pendingAction';
import {
  createFirebaseObjectForAddChecklist,
  createFirebaseObjectForDeleteChecklist,
  createFirebaseObjectForEditChecklist,
} from '../../model/writes/checklists';
import type { AsyncAction } from '../../state/store';
import { changeTimezone } from '../alarms/changeTimezone';
import * as ownRingingWriters from '../alarms/ownRingingWriters';
import * as snoozeWriters from '../alarms/snoozeWriters';
import { tellOthers } from '../alarms/tellOthers';
import * as alarmWriters from '../alarms/writers';
import { answerWriters } from '../answers/writers';
import { addMessage } from '../chat/writeMessage';
import { getUserId } from '../line/currentUser';
import { settingWriters } from '../user/settingWriters';

/**
 * Settles when the backend has answered. Gives what others are to hear of the change, once it is written: that is sent
 * by itself, and the change never again.
 */
export type Writer<Name extends PendingActionName> = (
  entry: PendingActionOf<Name>,
) => AsyncAction<Promise<News | void>>;

/** Enough to paint what a tap has changed. */
const FRAME = 50;

/** How each kind of change is written. One whose answer was lost is written again: twice must do no harm. */
export const writers: { [Name in PendingActionName]: Writer<Name> } = {
  ...alarmWriters,
  ...snoozeWriters,
  ...ownRingingWriters,
  ...answerWriters,
  ...settingWriters,
  changeTimezone,
  tellOthers,
  addMessage,
  addChecklist:
    ({ checklist }) =>
    () =>
      updateDatabase(createFirebaseObjectForAddChecklist(checklist)),
  editChecklist:
    ({ checklist }) =>
    async () => {
      await new Promise((resolve) => setTimeout(resolve, FRAME)); // writing a long list would hold up its ticked box
      await updateDatabase(createFirebaseObjectForEditChecklist(checklist));
    },
  removeChecklist:
    ({ checklistId }) =>
    () =>
      updateDatabase(createFirebaseObjectForDeleteChecklist(checklistId)),
  createAlarmCategory:
    ({ alarmCategoryId, alarmCategory }) =>
    () =>
      set(databaseRef(alarmCategoryPath(getUserId(), alarmCategoryId)), alarmCategory),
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
    () =>
      set(databaseRef(alarmInCategoryPath(getUserId(), alarmCategoryId, alarmId)), true),
  removeAlarmFromAlarmCategory:
    ({ alarmCategoryId, alarmId }) =>
    () =>
      remove(databaseRef(alarmInCategoryPath(getUserId(), alarmCategoryId, alarmId))),
  updateGlobalAlarmRingerSetings:
    ({ ringerSettings }) =>
    () =>
      update(databaseRef(userSettingsPath(getUserId())), ringerSettings),
};
