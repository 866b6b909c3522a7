import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../core/colorThemes';
import type { Alarm } from '../../model/records/alarm';
import { getRingDistance } from '../../model/rings/rings';
import { session } from '../../model/session';
import { getDateTimeWoYearAsString } from '../../model/time/texts';
import { Touchable } from '../../ui/controls/Touchable';
import { Icon, type IconName } from '../../ui/icons/Icon';
import { MediumText, SecondaryText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { useTileStyle } from '../../widgets/alarmRows/useTileStyle';
import {
  canAnswerPast,
  describeOccurrence,
  getOccurrenceStatus,
  type KnownPast,
  type OccurrenceStatus,
} from './pastOccurrence';

type Sign = { name: IconName; color: string };

const done: Sign = { name: 'ic_check_circle', color: colors.green };
const declined: Sign = { name: 'ic_cross_circle', color: colors.red };
const open: Sign = { name: 'ic_question_circle', color: colors.orange };
const signs: Partial<Record<string, Sign>> = { Done: done, Confirm: done, Skip: declined, Decline: declined };

function StatusSign({ status }: { status: Exclude<OccurrenceStatus, undefined> }) {
  const { mediumTint } = useColorTheme();
  const { name, color } = (typeof status === 'object' && signs[status.response]) || open;
  return <Icon name={name} color={status === false ? mediumTint : color} />;
}

type HistoryRowProps = {
  occurrence: number;
  alarm: Alarm;
  past: KnownPast;
  onPress: (occurrence: number, status: OccurrenceStatus) => void;
};

/** One past occurrence, at the time at which the user's own phone rang. */
export const HistoryRow = memo(function HistoryRow({ occurrence, alarm, past, onPress }: HistoryRowProps) {
  const { primary } = useColorTheme();
  const tileStyle = useTileStyle(styles.tile);
  const status = getOccurrenceStatus(alarm, occurrence, past);
  const time = getDateTimeWoYearAsString(occurrence + getRingDistance(alarm, session.userId()));
  return (
    <View style={tileStyle}>
      <View style={styles.texts}>
        <MediumText>{time}</MediumText>
        <SecondaryText>{describeOccurrence(alarm, occurrence, past)}</SecondaryText>
      </View>
      <Touchable aria-label={time} onPress={() => onPress(occurrence, status)} style={styles.button}>
        {status !== undefined && <StatusSign status={status} />}
        {canAnswerPast(alarm) && <Icon name="ic_more_vert" color={primary} />}
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 10, paddingVertical: 5, paddingLeft: 15, paddingRight: 5 },
  texts: { flex: 1 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    minWidth: 48,
    minHeight: 48,
    paddingHorizontal: 5,
  },
});
