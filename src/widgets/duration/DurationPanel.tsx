import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MSEC_IN_DAY, MSEC_IN_HOUR, MSEC_IN_MINUTE } from '../../core/constants/alarm';
import { I18n } from '../../core/I18n';
import { getDurationAsString as describeDuration } from '../../model/time/durations';
import { ActionButton } from '../../ui/controls/ActionButton';
import { Touchable } from '../../ui/controls/Touchable';
import { InSameRoom } from '../../ui/frames/InSameRoom';
import { PanelButtons } from '../../ui/frames/PanelButtons';
import { Icon } from '../../ui/icons/Icon';
import type { ChooseDurationParams } from '../../ui/routes/routeParams';
import { BigText, LabelText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

type DurationPanelProps = ChooseDurationParams & {
  saveTitle?: string;
  onCancel: () => void;
  /** What else belongs to a duration. */
  children?: (duration: number) => ReactNode;
  /** Stands there whatever the duration is. */
  below?: ReactNode;
};

const addMinutes = (count: number) => ({ label: I18n.t('minsInterval', { count }), value: count * MSEC_IN_MINUTE });

const defaultIntervals = [
  [addMinutes(1), addMinutes(15)],
  [addMinutes(5), addMinutes(30)],
  [addMinutes(10), { label: I18n.t('hoursInterval', { count: 1 }), value: MSEC_IN_HOUR }],
];

const Hint = ({ children }: { children: string | undefined }) =>
  children ? <LabelText style={styles.hint}>{children}</LabelText> : null;

/** Adds up a duration from the buttons that are tapped. */
export function DurationPanel({
  title,
  initialDuration = 0,
  intervals = defaultIntervals,
  isValidDuration,
  handleInvalidDurationSelection,
  getDurationAsString = (duration) => describeDuration(duration, I18n.t('minutes', { count: 0 })),
  getDisplayTextForDuration,
  additionalHelperText,
  saveTitle = I18n.t('save'),
  onSaveDuration,
  onCancel,
  children,
  below,
}: DurationPanelProps) {
  const { primary, mediumTint } = useColorTheme();
  const [duration, setDuration] = useState(initialDuration);

  const add = (value: number) => {
    const sum = duration + value;
    if (isValidDuration ? isValidDuration(sum) : sum < MSEC_IN_DAY) {
      setDuration(sum);
    } else {
      handleInvalidDurationSelection?.(duration);
    }
  };
  const described = duration || MSEC_IN_MINUTE;
  // Given by column, and read out by row: from the shortest to the longest.
  const rows = (intervals[0] ?? []).map((_, row) => intervals.flatMap((column) => column[row] ?? []));

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll}>
        {!!title && <BigText style={styles.title}>{title}</BigText>}
        <View style={styles.row}>
          <BigText role="status" numberOfLines={1} adjustsFontSizeToFit style={styles.duration}>
            {getDurationAsString(duration)}
          </BigText>
          <Touchable aria-label={I18n.t('resetDuration')} onPress={() => setDuration(0)} style={styles.reset}>
            <Icon name="ic_restore" color={duration ? primary : mediumTint} />
          </Touchable>
        </View>
        <View style={styles.tiles}>
          {rows.map((tiles, index) => (
            <View key={index} style={[styles.row, styles.tileRow]}>
              {tiles.map(({ label, value }) => (
                <ActionButton
                  key={value}
                  label={label}
                  onPress={() => add(value)}
                  containerStyle={styles.tile}
                  labelStyle={styles.tileLabel}
                />
              ))}
            </View>
          ))}
        </View>
        <InSameRoom isSecond={duration > 0}>
          <Hint>{I18n.t('chooseDuration')}</Hint>
          <>
            <Hint>{getDisplayTextForDuration?.(described)}</Hint>
            <Hint>{additionalHelperText?.(described)}</Hint>
            {children?.(described)}
          </>
        </InSameRoom>
        {below}
      </ScrollView>
      <PanelButtons
        label={saveTitle}
        disabled={!(isValidDuration ? isValidDuration(duration) : duration)}
        onPress={() => onSaveDuration(duration)}
        onCancel={onCancel}
      />
    </>
  );
}

const styles = StyleSheet.create({
  scroll: { alignSelf: 'stretch', flexGrow: 0 },
  title: { padding: 10 },
  tiles: { gap: 10, paddingVertical: 10 },
  tileRow: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center' },
  duration: { flex: 1, marginLeft: 48, paddingVertical: 10, fontWeight: 'bold', textAlign: 'center' },
  reset: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  tile: { flex: 1, alignItems: 'stretch' },
  tileLabel: { paddingHorizontal: 0 },
  hint: { textAlign: 'center', paddingHorizontal: 10, paddingBottom: 10 },
});
