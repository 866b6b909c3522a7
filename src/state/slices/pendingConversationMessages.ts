import type { PendingConversationMessages } from '../../model/records/conversation.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { createReducer } from './createReducer.ts';
import { withChanges } from './records.ts';

const initialState: PendingConversationMessages = { alarms: {}, feedback: '', problem: '' };

export const pendingConversationMessages = createReducer(initialState, {
  [ActionTypes.UPDATE_PENDING_CONVERSATION_MESSAGE_FOR_ALARM]: (state, { payload: { alarmId, pendingMessage } }) =>
    withChanges(state, { alarms: withChanges(state.alarms, { [alarmId]: pendingMessage }) }),
  [ActionTypes.UPDATE_PENDING_FEEDBACK]: (state, { payload }) => withChanges(state, payload),
  [ActionTypes.UPDATE_PENDING_PROBLEM]: (state, { payload }) => withChanges(state, payload),
});
