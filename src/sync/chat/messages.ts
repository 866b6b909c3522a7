import { endAt, limitToLast, orderByKey, query, startAt, type Query, type QueryConstraint } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { addFirebaseRefValueChanged, unbindFirebaseEventHandlerForValueChanged } from '../../cloud/FirebaseManager';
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
import { readNow } from '../alarms/loading/read';
import { waitForAnswer } from '../line/line';
import { send } from '../queue/outbox';

/** So long does a page keep its reader waiting. */
const PAGE_LIMIT = 5000;

const PAGE_SIZE = limits.numConversationMessagesToLoadInOneRequest;
/** So many are followed at most: whoever was away for weeks is not to read thousands. */
const FOLLOWED_SIZE = 100;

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

/** The newest of a range, and one message more: it tells whether there are older ones. */
const newestOf = (alarmId: string, size: number, ...range: QueryConstraint[]): Query =>
  query(databaseRef(conversationPath(alarmId)), orderByKey(), ...range, limitToLast(size + 1));

/** Writes into the chat. The message shows at once, and leaves the chat again if the backend refuses it. */
export const addMessageToAlarmConversation =
  (alarmId: string, { text }: { text: string }): AsyncAction =>
  (dispatch) => {
    dispatch(send(addAddMessageSoftPendingAction(alarmId, text)));
    void logEvent(UserAnalyticsEvents.SEND_MESSAGE_ON_CHAT);
  };

/** What is listened to: one range of each chat. */
const followed = new Map<string, Query>();

/**
 * The newest page comes first. Once it is held, all is followed from the oldest message on: one that was written without
 * a line arrives late, and its place is between others.
 */
const follow =
  (alarmId: string): AsyncAction =>
  (dispatch, getState) => {
    const { messages, loadEarlier } = getState().conversations.alarms[alarmId] ?? {};
    const isNew = loadEarlier === undefined;
    const oldest = loadEarlier ? messages?.at(-1) : undefined;
    const size = isNew ? PAGE_SIZE : FOLLOWED_SIZE;
    const range = newestOf(alarmId, size, ...(oldest ? [startAt(oldest.id)] : []));

    const former = followed.get(alarmId);
    if (former) {
      unbindFirebaseEventHandlerForValueChanged('Conversation', former);
    }
    followed.set(alarmId, range);
    addFirebaseRefValueChanged('Conversation', range, (snapshot) => {
      const page = readPage(snapshot.val());
      dispatch(addMessagesToAlarmConversation(alarmId, page, oldest !== undefined || page.length > size));
      if (isNew) {
        dispatch(follow(alarmId));
      }
    });
  };

/** A sign-in that ends takes all listeners away, also that of a chat which is open. */
export const followChatsAgain = (): AsyncAction => (dispatch) => {
  for (const alarmId of followed.keys()) {
    dispatch(follow(alarmId));
  }
};

/**
 * From now on the store has the newest messages, also after a line that was lost. Settles once they are there, or do not
 * come for now.
 */
export const loadLatestConversationMessagesForAlarm =
  (alarmId: string): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    dispatch(follow(alarmId));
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
      const answer = await Promise.race([
        readNow(newestOf(alarmId, PAGE_SIZE, endAt(oldest))),
        waitForTime(PAGE_LIMIT),
      ]);
      // Meanwhile the newest page may have taken the place of all that was held.
      if (answer !== undefined && findOldest() === oldest) {
        const page = readPage(answer);
        dispatch(addMessagesToAlarmConversation(alarmId, page, page.length > PAGE_SIZE));
        dispatch(follow(alarmId));
      }
    } catch (error) {
      logError(error, 'Unable to read earlier messages of a chat');
    }
    dispatch(setIsLoadingEarlierMessagesForAlarm(alarmId, false));
  };
