import { get, limitToLast, orderByKey, query, remove, set } from 'firebase/database';
import { databaseRef } from '../cloud/database';
import { unbindFirebaseEventHandlerForValueChanged } from '../cloud/FirebaseManager';
import { isNumber, isText, orElse, readForm } from '../core/guards';
import { logError } from '../core/LogUtils';
import { conversationPath, typingUserPath, typingUsersPath } from '../model/paths';
import type { ConversationMessage } from '../model/records/conversation';
import { addNewMessageToAlarmConversation } from '../state/actions/conversations';
import type { AsyncAction } from '../state/store';
import { getUserId } from './line/currentUser';
import { readChildren } from './line/listeners';

const readMessage = readForm<ConversationMessage>({
  id: isText,
  text: isText,
  createdAt: isNumber,
  userId: isText,
  username: orElse(isText, ''),
  mobileNumber: orElse(isText, ''),
});

export const loadLastConversationMessageForAlarm =
  (alarmId: string): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const newest = query(databaseRef(conversationPath(alarmId)), orderByKey(), limitToLast(1));
    try {
      const [message] = readChildren(await get(newest), readMessage);
      if (message) {
        dispatch(addNewMessageToAlarmConversation(alarmId, message));
      }
    } catch (error) {
      logError(error, 'Unable to read the last message of a chat');
    }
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

export const unloadCurrentlyTypingUsers =
  (alarmId: string): AsyncAction =>
  () => {
    unbindFirebaseEventHandlerForValueChanged('AlarmConversation', databaseRef(typingUsersPath(alarmId)));
  };
