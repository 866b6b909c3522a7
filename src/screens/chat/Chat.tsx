import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import type { RootState } from '../../state/rootReducer';
import { makeAlarmConversationSelector } from '../../state/selectors/chats';
import type { Dispatch } from '../../state/store';
import { enterChat } from '../../sync/chat/currentChat';
import { loadLatestConversationMessagesForAlarm } from '../../sync/chat/messages';
import { loadCurrentlyTypingUsers, unloadCurrentlyTypingUsers } from '../../sync/chat/typing';
import { useIsInFront } from '../../ui/inFront';
import { SecondaryText } from '../../ui/texts/MyText';
import { AboveKeyboard } from './AboveKeyboard';
import { MessageBar } from './MessageBar';
import { MessageList } from './MessageList';

function Typing({ names }: { names: string[] }) {
  const text = I18n.t('currentlyTypingUsers', { currentlyTypingUsers: names.join(', '), count: names.length });
  return (
    <SecondaryText role="status" style={styles.typing}>
      {names.length > 0 ? text : ' ' /* keeps the room: the messages must not jump */}
    </SecondaryText>
  );
}

type ChatProps = { alarmId: string; isActive: boolean };

export function Chat({ alarmId, isActive }: ChatProps) {
  const dispatch = useDispatch<Dispatch>();
  const [selectChat] = useState(makeAlarmConversationSelector);
  const chat = useSelector((state: RootState) => selectChat(state, { alarmId }));
  const isFocused = useIsFocused();
  const isCurrent = useIsInFront() && isFocused;

  useEffect(() => {
    void logEvent(UserAnalyticsEvents.OPEN_CHAT);
    void dispatch(loadLatestConversationMessagesForAlarm(alarmId));
  }, [dispatch, alarmId]);
  useEffect(() => {
    if (!isCurrent) {
      return undefined;
    }
    dispatch(loadCurrentlyTypingUsers(alarmId)); // anew after another page of the same chat has ended it
    return dispatch(enterChat(alarmId));
  }, [dispatch, alarmId, isCurrent]);
  useEffect(() => () => dispatch(unloadCurrentlyTypingUsers(alarmId)), [dispatch, alarmId]);

  return (
    <AboveKeyboard>
      <MessageList alarmId={alarmId} chat={chat} />
      <Typing names={chat.currentlyTypingUsers} />
      <MessageBar alarmId={alarmId} isActive={isActive} isCurrent={isCurrent} />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  typing: { paddingHorizontal: 15, paddingBottom: 5 },
});
