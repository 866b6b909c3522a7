import { onDisconnect, remove, set } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { addFirebaseRefValueChanged, unbindFirebaseEventHandlerForValueChanged } from '../../cloud/FirebaseManager';
import { GlobalConfig } from '../../core/GlobalConfig';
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

/** Tells the others in the chat that the user is writing, as long as this phone can be reached. */
export const updateUserCurrentlyTyping =
  (alarmId: string): AsyncAction =>
  (_dispatch, getState) => {
    const uid = getUserId();
    if (getState().conversations.alarms[alarmId]?.currentlyTypingUsers?.includes(uid)) {
      return; // they know, and each letter would tell them again
    }
    const mark = databaseRef(typingUserPath(alarmId, uid));
    onDisconnect(mark)
      .remove()
      .catch(() => {});
    set(mark, true).catch(() => {});
  };

export const resetUserCurrentlyTyping =
  (alarmId: string): AsyncAction =>
  () => {
    const { uid } = GlobalConfig; // none any more when signing out closes the chat
    if (uid) {
      remove(databaseRef(typingUserPath(alarmId, uid))).catch(() => {});
    }
  };
