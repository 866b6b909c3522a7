import type { AlarmConversation, ConversationMessage } from '../../model/records/conversation.ts';
import { createMessage } from '../../model/writes/message.ts';
import type { RootState } from '../rootReducer.ts';
import { createSelector } from './createSelector.ts';
import { peopleSelector } from './people.ts';
import { rememberForEach } from './rememberForEach.ts';
import { sortByName } from './sortByName.ts';

/** A message as the chat view takes it. */
export type ChatViewMessage = {
  _id: string;
  text: string;
  createdAt: Date;
  user: { _id: string; name: string };
};

export type ChatViewConversation = Omit<AlarmConversation, 'messages' | 'currentlyTypingUsers'> & {
  messages: ChatViewMessage[];
  /** Names. */
  currentlyTypingUsers: string[];
};

const NO_CONVERSATION: AlarmConversation = {};

const createChatViewMessage = rememberForEach(
  ({ id, text, createdAt, userId }: ConversationMessage, name: string): ChatViewMessage => ({
    _id: id,
    text,
    createdAt: new Date(createdAt),
    user: { _id: userId, name },
  }),
);

const conversationSelector = (state: RootState, { alarmId }: { alarmId: string }) =>
  state.conversations.alarms[alarmId] ?? NO_CONVERSATION;

const createWaitingMessage = rememberForEach(createMessage);

/** What the user has written and the backend does not have yet. */
const makeWaitingMessagesSelector = () =>
  createSelector(
    [
      (state) => state.pendingActions.softPendingActions,
      (state) => state.userInfo.formattedMobileNumberWithCC,
      (_state, { alarmId }: { alarmId: string }) => alarmId,
    ],
    (queue, mobileNumber, alarmId) =>
      queue.flatMap((entry) =>
        entry.name === 'addMessage' && entry.alarmId === alarmId ? [createWaitingMessage(entry, mobileNumber)] : [],
      ),
  );

/** The chat of an alarm, newest message first. Senders who are no contacts have a "~" before their own name. */
export const makeAlarmConversationSelector = () =>
  createSelector(
    [conversationSelector, makeWaitingMessagesSelector(), peopleSelector],
    (conversation, waiting, people): ChatViewConversation => {
      const { messages = [], currentlyTypingUsers = [] } = conversation;
      const isNew = (message: ConversationMessage) => !messages.some(({ id }) => id === message.id);
      const chatViewMessages = [...waiting.filter(isNew), ...messages]
        .filter(({ text }) => text) // some cannot be read
        .map((message) =>
          createChatViewMessage(message, people.contacts.get(message.userId)?.name ?? `~${message.username}`),
        );
      const typing = currentlyTypingUsers.flatMap((id) => people.contacts.get(id) ?? people.connections.get(id) ?? []);
      return {
        ...conversation,
        messages: chatViewMessages.sort((a, b) => b.createdAt.getTime() - a.createdAt.getTime()),
        currentlyTypingUsers: sortByName<{ name: string }>(typing).map(({ name }) => name),
      };
    },
  );
