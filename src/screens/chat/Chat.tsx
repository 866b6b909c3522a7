import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { session } from '../../model/session';
import type { RootState } from '../../state/rootReducer';
import { makeAlarmConversationSelector, type ChatViewMessage } from '../../state/selectors/chats';
import type { Dispatch } from '../../state/store';
import { enterChat, isCurrentChat } from '../../sync/chat/currentChat';
import { loadLatestConversationMessagesForAlarm } from '../../sync/chat/messages';
import { loadCurrentlyTypingUsers, unloadCurrentlyTypingUsers } from '../../sync/chat/typing';
import { announce } from '../../ui/announce';
import { AboveKeyboard } from '../../ui/frames/AboveKeyboard';
import { useWhileSeen } from '../../ui/navigation/useWhileSeen';
import { SecondaryText } from '../../ui/texts/MyText';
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

/** Reads out what others write while the chat is open. */
function useAnnouncements(alarmId: string, newest: ChatViewMessage | undefined): void {
  const known = useRef(newest?._id);
  useEffect(() => {
    const isNews = newest && newest._id !== known.current && newest.user._id !== session.userId();
    if (isNews && isCurrentChat(alarmId)) {
      announce(`${newest.user.name}: ${newest.text}`);
    }
    known.current = newest?._id;
  }, [alarmId, newest]);
}

type ChatProps = { alarmId: string; isActive: boolean };

export function Chat({ alarmId, isActive }: ChatProps) {
  const dispatch = useDispatch<Dispatch>();
  const [selectChat] = useState(makeAlarmConversationSelector);
  const chat = useSelector((state: RootState) => selectChat(state, { alarmId }));

  useAnnouncements(alarmId, chat.messages[0]);
  useEffect(() => {
    void logEvent(UserAnalyticsEvents.OPEN_CHAT);
    void dispatch(loadLatestConversationMessagesForAlarm(alarmId));
  }, [dispatch, alarmId]);
  useWhileSeen(() => {
    dispatch(loadCurrentlyTypingUsers(alarmId)); // anew after another page of the same chat has ended it
    return dispatch(enterChat(alarmId));
  });
  useEffect(() => () => dispatch(unloadCurrentlyTypingUsers(alarmId)), [dispatch, alarmId]);

  return (
    <AboveKeyboard>
      <MessageList alarmId={alarmId} chat={chat} />
      <Typing names={chat.currentlyTypingUsers} />
      <MessageBar alarmId={alarmId} isActive={isActive} />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  typing: { paddingHorizontal: 15, paddingBottom: 5 },
});
