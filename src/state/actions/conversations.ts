import type { ConversationMessage } from '../../model/records/conversation.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { action } from './action.ts';

/** `hasEarlier`: the first one only tells that there are older ones. */
export const addMessagesToAlarmConversation = (alarmId: string, messages: ConversationMessage[], hasEarlier: boolean) =>
  action(ActionTypes.ADD_MESSAGES_TO_ALARM_CONVERSATION, { alarmId, messages, hasEarlier });
export const addNewMessageToAlarmConversation = (alarmId: string, message: ConversationMessage) =>
  action(ActionTypes.ADD_NEW_MESSAGE_TO_ALARM_CONVERSATION, { alarmId, message });
export const removeMessageFromAlarmConversation = (alarmId: string, messageId: string) =>
  action(ActionTypes.REMOVE_MESSAGE_FROM_ALARM_CONVERSATION, { alarmId, messageId });
export const setIsLoadingEarlierMessagesForAlarm = (alarmId: string, isLoadingEarlier: boolean) =>
  action(ActionTypes.SET_IS_LOADING_EARLIER_MESSAGES_FOR_ALARM, { alarmId, isLoadingEarlier });
export const updateUnseenMessagesForAlarm = (alarmId: string, unseenMessages: number) =>
  action(ActionTypes.SET_UNSEEN_MESSAGES_FOR_ALARM, { alarmId, unseenMessages });
export const updateCurrentlyTypingUsersForAlarm = (alarmId: string, currentlyTypingUsers: string[]) =>
  action(ActionTypes.UPDATE_CURRENTLY_TYPING_USERS_FOR_ALARM, { alarmId, currentlyTypingUsers });

export const updatePendingConversationMessageForAlarm = (alarmId: string, pendingMessage: string) =>
  action(ActionTypes.UPDATE_PENDING_CONVERSATION_MESSAGE_FOR_ALARM, { alarmId, pendingMessage });
export const updatePendingFeedback = (feedback: string) => action(ActionTypes.UPDATE_PENDING_FEEDBACK, { feedback });
export const updatePendingProblem = (problem: string) => action(ActionTypes.UPDATE_PENDING_PROBLEM, { problem });
