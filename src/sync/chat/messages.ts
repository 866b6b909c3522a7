import { endAt, get, limitToLast, orderByKey, query, set, type QueryConstraint } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { addFirebaseRefValueChanged } from '../../cloud/FirebaseManager';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { GlobalConfig } from '../../core/GlobalConfig';
import { isText, orElse, readForm } from '../../core/guards';
import { limits } from '../../core/limits';
import { logError } from '../../core/LogUtils';
import { waitForTime } from '../../core/Utils';
import { isTime } from '../../model/checks/times';
import { conversationMessagePath, conversationPath } from '../../model/paths';
import { createPushKey } from '../../model/pushKey';
import type { ConversationMessage } from '../../model/records/conversation';
import { session } from '../../model/session';
import {
  addMessagesToAlarmConversation,
  addNewMessageToAlarmConversation,
  setIsLoadingEarlierMessagesForAlarm,
} from '../../state/actions/conversations';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { readChildren } from '../line/listeners';

/** So long does a page of messages keep its reader waiting. */
const PAGE_LIMIT = 10_000;

const readMessage = readForm<ConversationMessage>({
  id: isText,
  text: isText,
  createdAt: isTime,
  userId: isText,
  username: orElse(isText, ''),
  mobileNumber: orElse(isText, ''),
});

/** One message more than a page shows: it tells whether there are older ones. */
const pageOf = (alarmId: string, ...end: QueryConstraint[]) =>
  query(
    databaseRef(conversationPath(alarmId)),
    orderByKey(),
    ...end,
    limitToLast(limits.numConversationMessagesToLoadInOneRequest + 1),
  );

/** Writes into the chat. The message shows at once. */
export const addMessageToAlarmConversation =
  (alarmId: string, { text }: { text: string }): AsyncAction =>
  (dispatch, getState) => {
    const message: ConversationMessage = {
      ...{ id: createPushKey(), createdAt: session.now(), text, userId: getUserId() },
      username: GlobalConfig.username ?? '',
      mobileNumber: getState().userInfo.formattedMobileNumberWithCC,
    };
    dispatch(addNewMessageToAlarmConversation(alarmId, message));
    set(databaseRef(conversationMessagePath(alarmId, message.id)), message).catch(() => {});
    void logEvent(UserAnalyticsEvents.SEND_MESSAGE_ON_CHAT);
  };

/** Keeps the newest messages in the store from now on. Settles once they are there, or do not come for now. */
export const loadLatestConversationMessagesForAlarm =
  (alarmId: string): AsyncAction<Promise<void>> =>
  (dispatch) => {
    const firstPage = new Promise<void>((resolve) => {
      addFirebaseRefValueChanged('Conversation', pageOf(alarmId), (snapshot) => {
        dispatch(addMessagesToAlarmConversation(alarmId, readChildren(snapshot, readMessage)));
        resolve();
      });
    });
    return Promise.race([firstPage, waitForTime(PAGE_LIMIT)]);
  };

/** Settles in any case, and may be asked again. */
export const loadEarlierConversationMessagesForAlarm =
  (alarmId: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const oldest = getState().conversations.alarms[alarmId]?.messages?.at(-1);
    if (!oldest) {
      return;
    }
    dispatch(setIsLoadingEarlierMessagesForAlarm(alarmId, true));
    try {
      const page = await Promise.race([get(pageOf(alarmId, endAt(oldest.id))), waitForTime(PAGE_LIMIT)]);
      if (page) {
        dispatch(addMessagesToAlarmConversation(alarmId, readChildren(page, readMessage)));
      }
    } catch (error) {
      logError(error, 'Unable to read earlier messages of a chat');
    }
    dispatch(setIsLoadingEarlierMessagesForAlarm(alarmId, false));
  };
