import { remove, set } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { addFirebaseRefValueChanged, unbindFirebaseEventHandlerForValueChanged } from '../../cloud/FirebaseManager';
import { isRecord } from '../../core/guards';
import { typingUserPath, typingUsersPath } from '../../model/paths';
import { updateCurrentlyTypingUsersForAlarm } from '../../state/actions/conversations';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';

const OWNER = 'AlarmConversation';

/** Keeps in the store who is writing, until it is unloaded. */
export const loadCurrentlyTypingUsers =
  (alarmId: string): AsyncAction =>
  (dispatch) => {
    addFirebaseRefValueChanged(OWNER, databaseRef(typingUsersPath(alarmId)), (snapshot) => {
      const marks: unknown = snapshot.val();
      dispatch(updateCurrentlyTypingUsersForAlarm(alarmId, isRecord(marks) ? Object.keys(marks) : []));
    });
  };

export const unloadCurrentlyTypingUsers =
  (alarmId: string): AsyncAction =>
  (dispatch) => {
    unbindFirebaseEventHandlerForValueChanged(OWNER, databaseRef(typingUsersPath(alarmId)));
    dispatch(updateCurrentlyTypingUsersForAlarm(alarmId, []));
  };

/** Tells the others in the chat that the user is writing. */
export const updateUserCurrentlyTyping =
  (alarmId: string): AsyncAction =>
  () => {
    set(databaseRef(typingUserPath(alarmId, getUserId())), true).catch(() => {});
  };

export const resetUserCurrentlyTyping =
  (alarmId: string): AsyncAction =>
  () => {
    remove(databaseRef(typingUserPath(alarmId, getUserId()))).catch(() => {});
  };
