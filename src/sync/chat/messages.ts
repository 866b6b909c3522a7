import { endAt, limitToLast, orderByKey, query, type Query, type QueryConstraint } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { addFirebaseRefValueChanged } from '../../cloud/FirebaseManager';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { isRecord, isText, orElse, readForm } from '../../core/guards';
import { limits } from '../../core/limits';
import { logError } from '../../core/LogUtils';
import { waitForTime } from '../../core/Utils';
import { isTime } from '../../model/checks/times';
import { conversationPath } from '../../model/paths';
import type { ConversationMessage } from '../../model/records/conversation';
import { addMessagesToAlarmConversation, setIsLoadingEarlierMessagesForAlarm } from '../../state/actions/conversations';
import { addAddMessageSoftPendingAction } from '../../state/actions/pendingActions';
import type { AsyncAction } from '../../state/store';
import { readNow } from '../alarms/read';
import { waitForAnswer } from '../line/line';
import { send } from '../queue/outbox';

/** So long does a page keep its reader waiting. */
const PAGE_LIMIT = 5000;

const readMessage = readForm<Omit<ConversationMessage, 'id'>>({
  text: isText,
  createdAt: isTime,
  userId: isText,
  username: orElse(isText, ''),
  mobileNumber: orElse(isText, ''),
});

/** Stands for one that cannot be read, and is not shown: without it a page would seem to be the last. */
const UNREADABLE = { text: '', createdAt: 0, userId: '', username: '', mobileNumber: '' };

const readPage = (page: unknown): ConversationMessage[] =>
  Object.entries(isRecord(page) ? page : {}).map(([id, message]) => ({ ...(readMessage(message) ?? UNREADABLE), id }));

/** One message more than is shown: it tells whether there are older ones. */
const pageOf = (alarmId: string, ...end: QueryConstraint[]): Query =>
  query(
    databaseRef(conversationPath(alarmId)),
    orderByKey(),
    ...end,
    limitToLast(limits.numConversationMessagesToLoadInOneRequest + 1),
  );

/** Writes into the chat. The message shows at once, and leaves the chat again if the backend refuses it. */
export const addMessageToAlarmConversation =
  (alarmId: string, { text }: { text: string }): AsyncAction =>
  (dispatch) => {
    dispatch(send(addAddMessageSoftPendingAction(alarmId, text)));
    void logEvent(UserAnalyticsEvents.SEND_MESSAGE_ON_CHAT);
  };

/**
 * From now on the store has the newest messages, also after a line that was lost. Settles once they are there, or do not
 * come for now.
 */
export const loadLatestConversationMessagesForAlarm =
  (alarmId: string): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    addFirebaseRefValueChanged('Conversation', pageOf(alarmId), (page) =>
      dispatch(addMessagesToAlarmConversation(alarmId, readPage(page.val()))),
    );
    await Promise.race([waitForAnswer(), waitForTime(PAGE_LIMIT)]);
  };

/** Settles in any case, and may be asked again. */
export const loadEarlierConversationMessagesForAlarm =
  (alarmId: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const findOldest = () => getState().conversations.alarms[alarmId]?.messages?.at(-1)?.id;
    const oldest = findOldest();
    if (!oldest) {
      return;
    }
    dispatch(setIsLoadingEarlierMessagesForAlarm(alarmId, true));
    try {
      const page = await Promise.race([readNow(pageOf(alarmId, endAt(oldest))), waitForTime(PAGE_LIMIT)]);
      // Meanwhile the newest page may have taken the place of all that was held.
      if (page !== undefined && findOldest() === oldest) {
        dispatch(addMessagesToAlarmConversation(alarmId, readPage(page)));
      }
    } catch (error) {
      logError(error, 'Unable to read earlier messages of a chat');
    }
    dispatch(setIsLoadingEarlierMessagesForAlarm(alarmId, false));
  };
