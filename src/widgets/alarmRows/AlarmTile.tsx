import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../core/colorThemes';
import type { ACCEPT_ALARM, REJECT_ALARM } from '../../core/constants/alarm';
import { I18n } from '../../core/I18n';
import { ChatIcon } from '../../ui/controls/ChatIcon';
import { MySwitch } from '../../ui/controls/MySwitch';
import { usePressedTile } from '../../ui/controls/pressedTile';
import { Touchable } from '../../ui/controls/Touchable';
import { Icon } from '../../ui/icons/Icon';
import { MyText, SecondaryText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { BackupAvatarList } from './BackupAvatarList';
import { CategoryBand } from './CategoryBand';
import { ParticipantResponseSwitch } from './ParticipantResponseSwitch';
import { TimeAndDate } from './TimeAndDate';
import type { ShownRow } from './useRowState';
import { useTileStyle } from './useTileStyle';

/** They get the alarm's id from whoever gives them, and must stay the same: a row with other handlers is drawn anew. */
export type RowHandlers = {
  onPress: () => void;
  onLongPress: () => void;
  onSwitch: (isOn: boolean) => void;
  onRespond: (response: typeof ACCEPT_ALARM | typeof REJECT_ALARM) => void;
  onOpenChat: () => void;
};

type AlarmTileProps = {
  row: ShownRow;
  handlers: RowHandlers;
  showAlarmDate: boolean;
  showAckStatus: boolean;
};

function useTone(tone: ShownRow['tone']): string {
  const { textColor, darkTint } = useColorTheme();
  return { usual: textColor, off: darkTint, expired: colors.red }[tone];
}

/** One line: snoozed until when, or the answer given. It keeps its place, unless a question stands there. */
function StatusLine({ snoozedUntil, answer, control }: Pick<ShownRow, 'snoozedUntil' | 'answer' | 'control'>) {
  const { darkTint } = useColorTheme();
  return control === 'question' && !snoozedUntil && !answer ? null : (
    <View style={styles.status}>
      <SecondaryText>{snoozedUntil ? I18n.t('snoozing', { timeString: snoozedUntil }) : answer}</SecondaryText>
      {snoozedUntil && <Icon name="ic_snooze_summary" size={15} color={darkTint} />}
    </View>
  );
}

function Control({ row, handlers }: Pick<AlarmTileProps, 'row' | 'handlers'>) {
  const { control, name, isActive } = row;
  if (control === 'question') {
    return <ParticipantResponseSwitch isActive={isActive} onRespond={handlers.onRespond} />;
  }
  return control && <MySwitch aria-label={name} value={control === 'on'} onValueChange={handlers.onSwitch} />;
}

/** Draws what it is given, and nothing else. */
export const AlarmTile = memo(function AlarmTile({ row, handlers, showAlarmDate, showAckStatus }: AlarmTileProps) {
  const tileStyle = useTileStyle(styles.tile);
  const color = useTone(row.tone);
  const { name, time, date, repetition, note, people, isActive, hasChat, unseenMessages } = row;
  return (
    <Touchable
      role="link"
      onPress={handlers.onPress}
      onLongPress={handlers.onLongPress}
      pressedColor={usePressedTile()}
      style={tileStyle}
    >
      <CategoryBand category={row.category} />
      <View style={styles.main}>
        <MyText numberOfLines={1} style={[styles.name, { color }]}>
          {name}
        </MyText>
        <TimeAndDate time={time} date={showAlarmDate && date} color={color} />
        {repetition !== undefined && (
          <MyText numberOfLines={1} style={{ color }}>
            {repetition}
          </MyText>
        )}
        {note !== undefined && <SecondaryText>{note}</SecondaryText>}
        {people && <BackupAvatarList {...people} faded={!isActive} />}
      </View>
      <View style={styles.side}>
        <Control row={row} handlers={handlers} />
        {hasChat && (
          <Touchable aria-label={I18n.t('alarmConversation')} onPress={handlers.onOpenChat}>
            <ChatIcon status={isActive} unseenMessages={unseenMessages} />
          </Touchable>
        )}
        <StatusLine {...row} answer={showAckStatus ? row.answer : undefined} />
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  tile: { gap: 10, paddingVertical: 10, paddingRight: 15, paddingLeft: 20 },
  main: { flex: 1 },
  name: { fontWeight: '500' },
  side: { alignItems: 'flex-end', justifyContent: 'space-between', minWidth: 56 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 3, minHeight: 15 },
});
