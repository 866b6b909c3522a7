import { GlobalConfig } from '../../core/GlobalConfig.ts';
import type { AlarmConversation, ConversationMessage, Conversations } from '../../model/records/conversation.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { createReducer } from './createReducer.ts';
import { withChanges } from './records.ts';

const initialState: Conversations = { alarms: {} };

/** Lays the changes over the alarm's chat, which need not be known yet. */
const change = (state: Conversations, alarmId: string, changes: AlarmConversation): Conversations =>
  withChanges(state, {
    alarms: withChanges(state.alarms, { [alarmId]: withChanges(state.alarms[alarmId] ?? {}, changes) }),
  });

const newestFirst = (messages: ConversationMessage[]) => [...messages].sort((a, b) => b.createdAt - a.createdAt);

/** A page that shares nothing with the messages held takes their place, so that the chat never has a gap. */
function joinMessages(held: ConversationMessage[], page: ConversationMessage[]): ConversationMessage[] {
  const heldIds = new Set(held.map(({ id }) => id));
  const unknown = page.filter(({ id }) => !heldIds.has(id));
  if (unknown.length === 0) {
    return held;
  }
  return unknown.length === page.length ? page : newestFirst([...held, ...unknown]);
}

function addPage(state: Conversations, alarmId: string, received: ConversationMessage[]): Conversations {
  const pageSize = GlobalConfig.numConversationMessagesToLoadInOneRequest;
  // Each request asks for one message more than a page: if it comes, there are older ones.
  const loadEarlier = received.length === pageSize + 1;
  const page = newestFirst(received).slice(0, loadEarlier ? pageSize : undefined);
  const conversation = state.alarms[alarmId];
  if (!conversation) {
    return change(state, alarmId, { loadEarlier, isLoadingEarlier: false, messages: page });
  }
  return change(state, alarmId, { loadEarlier, messages: joinMessages(conversation.messages ?? [], page) });
}

export const conversations = createReducer(initialState, {
  [ActionTypes.ADD_MESSAGES_TO_ALARM_CONVERSATION]: (state, { payload }) =>
    addPage(state, payload.alarmId, payload.messages),
  [ActionTypes.ADD_NEW_MESSAGE_TO_ALARM_CONVERSATION]: (state, { payload: { alarmId, message } }) => {
    const messages = state.alarms[alarmId]?.messages ?? [];
    return messages.some(({ id }) => id === message.id)
      ? state
      : change(state, alarmId, { messages: [message, ...messages] });
  },
  [ActionTypes.SET_IS_LOADING_EARLIER_MESSAGES_FOR_ALARM]: (state, { payload: { alarmId, isLoadingEarlier } }) =>
    state.alarms[alarmId] ? change(state, alarmId, { isLoadingEarlier }) : state,
  [ActionTypes.PROCESS_FIRST_MESSAGE_KEY_FOR_ALARM_CONVERSATION]: (state, { payload }) => {
    const messages = state.alarms[payload.alarmId]?.messages ?? [];
    return messages.some(({ id }) => id === payload.firstMessageKey)
      ? change(state, payload.alarmId, { loadEarlier: false })
      : state;
  },
  [ActionTypes.SET_UNSEEN_MESSAGES_FOR_ALARM]: (state, { payload: { alarmId, unseenMessages } }) =>
    change(state, alarmId, { unseenMessages }),
  [ActionTypes.UPDATE_CURRENTLY_TYPING_USERS_FOR_ALARM]: (state, { payload: { alarmId, currentlyTypingUsers } }) =>
    change(state, alarmId, { currentlyTypingUsers }),
});

/** What was going on when the app was closed is over: a chat must not wait for older messages that nobody loads. */
export function repairRestoredConversations({ alarms }: Conversations): Conversations {
  const settle = (conversation: AlarmConversation): AlarmConversation =>
    conversation.isLoadingEarlier || conversation.currentlyTypingUsers?.length
      ? { ...conversation, isLoadingEarlier: false, currentlyTypingUsers: [] }
      : conversation;
  return { alarms: Object.fromEntries(Object.entries(alarms).map(([id, conversation]) => [id, settle(conversation)])) };
}
