import { LegendList, type LegendListRef } from '@legendapp/list/react-native';
import { useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import { session } from '../../model/session';
import { getTodayDate } from '../../model/time/days';
import { isTwelveHourFormat } from '../../model/time/localeTexts';
import type { ChatViewConversation } from '../../state/selectors/chats';
import type { Dispatch } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { loadEarlierConversationMessagesForAlarm } from '../../sync/chat/messages';
import { ActionButton } from '../../ui/controls/ActionButton';
import { useColorTheme } from '../../ui/theme';
import { Bubble } from './Bubble';
import { getRows } from './rows';

function Earlier({ alarmId, isLoading }: { alarmId: string; isLoading: boolean }) {
  const { primary } = useColorTheme();
  const dispatch = useDispatch<Dispatch>();
  const load = () => dispatch(loadEarlierConversationMessagesForAlarm(alarmId));
  return (
    <View style={styles.earlier}>
      {isLoading ? (
        <ActivityIndicator color={primary} />
      ) : (
        <ActionButton
          label={I18n.t('loadEarlierMessages')}
          onPress={() => void dispatch(whenOnline('cantLoadEarlierMessages', load))}
        />
      )}
    </View>
  );
}

type MessageListProps = { alarmId: string; chat: ChatViewConversation };

/** Opens at its end, and stays there while messages come in, unless the user reads further up. */
export function MessageList({ alarmId, chat }: MessageListProps) {
  const { messages, loadEarlier = false, isLoadingEarlier = false } = chat;
  // A day may end while the page stands, and the phone may get another clock.
  const clock = useSelector(() => `${getTodayDate()} ${isTwelveHourFormat()}`);
  const list = useRef<LegendListRef>(null);

  const [newest] = messages;
  const justSent = newest && newest.user._id === session.userId() ? newest._id : undefined;
  useEffect(() => {
    if (justSent) {
      void list.current?.scrollToEnd({ animated: false });
    }
  }, [justSent]);

  return (
    <LegendList
      ref={list}
      data={getRows(messages)}
      extraData={clock}
      renderItem={({ item }) => <Bubble {...item} />}
      keyExtractor={({ _id }) => _id}
      ListHeaderComponent={loadEarlier ? <Earlier alarmId={alarmId} isLoading={isLoadingEarlier} /> : undefined}
      alignItemsAtEnd
      initialScrollAtEnd
      maintainScrollAtEnd
      maintainVisibleContentPosition
      recycleItems
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  earlier: { height: 60, justifyContent: 'center' },
});
