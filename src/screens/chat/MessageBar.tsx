import { useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import { limits } from '../../core/limits';
import { phone } from '../../core/phone';
import { updatePendingConversationMessageForAlarm } from '../../state/actions/conversations';
import type { RootState } from '../../state/rootReducer';
import type { Dispatch } from '../../state/store';
import { resetUserCurrentlyTyping, updateUserCurrentlyTyping } from '../../sync/chat/typing';
import { Touchable } from '../../ui/controls/Touchable';
import { ThemedTextInput } from '../../ui/forms/ThemedTextInput';
import { usePageFoot } from '../../ui/frames/pageFoot';
import { HAIRLINE } from '../../ui/hairline';
import { Icon } from '../../ui/icons/Icon';
import { useWhileSeen } from '../../ui/navigation/useWhileSeen';
import { useColorTheme } from '../../ui/theme';
import { sendMessage } from './sendMessage';
import { createTypingMark } from './typingMark';

type MessageBarProps = { alarmId: string; isActive: boolean };

/** What is typed lies in the store, where another page of the same chat finds it. */
export function MessageBar({ alarmId, isActive }: MessageBarProps) {
  const { textColor, textBackgroundColor, lightPrimary, primary, darkTint } = useColorTheme();
  const dispatch = useDispatch<Dispatch>();
  const text = useSelector((state: RootState) => state.pendingConversationMessages.alarms[alarmId] ?? '');
  const isConnected = useSelector(({ appState }: RootState) => appState.isConnected);
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const [mark] = useState(() => createTypingMark(() => dispatch(resetUserCurrentlyTyping(alarmId))));
  useWhileSeen(() => mark.flush);

  const change = (typed: string) => {
    dispatch(updatePendingConversationMessageForAlarm(alarmId, typed));
    dispatch(updateUserCurrentlyTyping(alarmId));
    mark.prolong();
  };
  const send = async () => {
    field.current?.focus(); // the button takes it in browsers, and goes; what lies above meanwhile gives it back
    if (await dispatch(sendMessage(alarmId, isActive))) {
      mark.flush();
    }
  };

  const hint = I18n.t(isActive ? 'typeYourMessage' : 'cantPostMessageToPastAlarm');
  return (
    <View {...usePageFoot()} style={styles.bar}>
      <ThemedTextInput
        ref={field}
        aria-label={hint}
        placeholder={hint}
        editable={isActive}
        multiline
        submitBehavior="newline"
        maxLength={limits.maxMessageLength}
        value={text}
        onChangeText={change}
        underlineColorAndroid="transparent"
        style={[styles.field, { color: textColor, backgroundColor: textBackgroundColor, borderColor: lightPrimary }]}
      />
      {text.trim() !== '' && (
        <Touchable aria-label={I18n.t('send')} onPress={() => void send()} style={styles.send}>
          <Icon
            name="ic_send"
            height={phone.os === 'ios' ? 33 : 41}
            color={isConnected && isActive ? primary : darkTint}
          />
        </Touchable>
      )}
    </View>
  );
}

/** As high as its text, up to five lines or so. Phones do it by themselves. */
const GROWING = { minHeight: 41, maxHeight: 120, fieldSizing: 'content' } as const;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: 10, paddingBottom: 5 },
  field: {
    ...GROWING,
    flex: 1,
    minWidth: 0,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderWidth: HAIRLINE,
    borderRadius: 20,
    textAlignVertical: 'top',
  },
  send: { width: 48, alignItems: 'center' },
});
