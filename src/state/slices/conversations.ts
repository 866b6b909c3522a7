import type { AlarmConversation, ConversationMessage, Conversations } from '../../model/records/conversation.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { isSameList } from '../isSameList.ts';
import { rememberForEach } from '../selectors/rememberForEach.ts';
import { createReducer } from './createReducer.ts';
import { removeAll, withChanges } from './records.ts';

const initialState: Conversations = { alarms: {} };

/** Lays the changes over the alarm's chat, which need not be known yet. */
const change = (state: Conversations, alarmId: string, changes: AlarmConversation): Conversations =>
  withChanges(state, {
    alarms: withChanges(state.alarms, { [alarmId]: withChanges(state.alarms[alarmId] ?? {}, changes) }),
  });

type Page = { alarmId: string; messages: ConversationMessage[]; hasEarlier: boolean };

function addPage(state: Conversations, { alarmId, messages: received, hasEarlier }: Page): Conversations {
  const { messages: held = [], loadEarlier = false } = state.alarms[alarmId] ?? {};
  const findHeld = (message: ConversationMessage | undefined) => held.findIndex(({ id }) => id === message?.id);
  const page = (hasEarlier ? received.slice(1) : received)
    .map((message) => withChanges(held[findHeld(message)] ?? message, message))
    .reverse();

  // What is held stays as far as the page reaches it, on both sides: else all between would never be shown.
  const newest = findHeld(received.at(-1));
  const oldest = findHeld(received[0]);
  const newer = held.slice(0, Math.max(newest, 0));
  const older = oldest < 0 ? [] : held.slice(hasEarlier ? oldest : oldest + 1);
  const messages = received.length > 0 ? [...newer, ...page, ...older] : held;
  return change(state, alarmId, {
    loadEarlier: hasEarlier && (oldest < 0 || loadEarlier),
    messages: isSameList(messages, held) ? held : messages,
  });
}

export const conversations = createReducer(initialState, {
  [ActionTypes.ADD_MESSAGES_TO_ALARM_CONVERSATION]: (state, { payload }) => addPage(state, payload),
  [ActionTypes.ADD_NEW_MESSAGE_TO_ALARM_CONVERSATION]: (state, { payload: { alarmId, message } }) => {
    const { messages = [], loadEarlier = false } = state.alarms[alarmId] ?? {};
    const newer = messages.filter(({ id }) => id > message.id);
    const older = messages.slice(newer.length);
    const comesWithEarlier = loadEarlier && older.length === 0;
    return comesWithEarlier || older[0]?.id === message.id
      ? state
      : change(state, alarmId, { messages: [...newer, message, ...older] });
  },
  [ActionTypes.REMOVE_MESSAGE_FROM_ALARM_CONVERSATION]: (state, { payload: { alarmId, messageId } }) => {
    const messages = state.alarms[alarmId]?.messages;
    return messages ? change(state, alarmId, { messages: removeAll(messages, [messageId]) }) : state;
  },
  [ActionTypes.SET_IS_LOADING_EARLIER_MESSAGES_FOR_ALARM]: (state, { payload: { alarmId, isLoadingEarlier } }) =>
    state.alarms[alarmId] ? change(state, alarmId, { isLoadingEarlier }) : state,
  [ActionTypes.SET_UNSEEN_MESSAGES_FOR_ALARM]: (state, { payload: { alarmId, unseenMessages } }) =>
    change(state, alarmId, { unseenMessages }),
  [ActionTypes.UPDATE_CURRENTLY_TYPING_USERS_FOR_ALARM]: (state, { payload: { alarmId, currentlyTypingUsers } }) =>
    change(state, alarmId, { currentlyTypingUsers }),
});

/** So many messages of each chat are on the phone when there is no line, and fewer where they are long. */
const NUM_STORED = 100;
/** With names and numbers: of one chat, and of all together. */
const LETTERS_STORED = 30_000;
const ALL_LETTERS_STORED = 400_000;

const takeNewest = rememberForEach((messages: ConversationMessage[], mostLetters: number): ConversationMessage[] => {
  let letters = 0;
  const end = messages.findIndex((message, place) => {
    letters += JSON.stringify(message).length;
    return place === NUM_STORED || letters > mostLetters;
  });
  return end < 0 ? messages : messages.slice(0, end);
});

function shorten({ messages, loadEarlier, unseenMessages }: AlarmConversation, mostLetters: number): AlarmConversation {
  const newest = messages && takeNewest(messages, mostLetters);
  return { messages: newest, loadEarlier: newest === messages ? loadEarlier : true, unseenMessages };
}

/** What the phone stores of the chats: not all of the long ones, and nothing of what is going on at the moment. */
export function shortenConversations({ alarms }: Conversations): Conversations {
  const entries = Object.entries(alarms);
  const mostLetters = Math.min(LETTERS_STORED, Math.floor(ALL_LETTERS_STORED / entries.length));
  return { alarms: Object.fromEntries(entries.map(([id, conversation]) => [id, shorten(conversation, mostLetters)])) };
}
