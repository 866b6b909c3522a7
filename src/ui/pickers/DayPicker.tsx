import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../core/colorThemes';
import {
  getDayOfMonth,
  getFirstDayOfMonth,
  getLastDayOfMonth,
  getLastWeekdayUpTo,
  getMonth,
} from '../../model/time/calendar';
import { monthNames, shortWeekdays } from '../../model/time/names';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icons/Icon';
import { MyText, SecondaryText } from '../texts/MyText';
import { useColorTheme } from '../theme';

const SUNDAY = 0;

type DayPickerProps = {
  /** Days are counted from 1 January 1970. */
  day: number;
  firstDay: number;
  onChange: (day: number) => void;
};

type DayCellProps = { day: number; isChosen: boolean; isDisabled: boolean; onPress: () => void };

function getDayName(day: number): string {
  const month = getMonth(day);
  return `${getDayOfMonth(day)} ${monthNames[month % 12]} ${Math.floor(month / 12)}`;
}

function DayCell({ day, isChosen, isDisabled, onPress }: DayCellProps) {
  const { primary, mediumTint, textColor } = useColorTheme();
  const color = isDisabled ? mediumTint : textColor;
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      aria-label={getDayName(day)}
      disabled={isDisabled}
      onPress={onPress}
      style={styles.cell}
    >
      <View style={[styles.day, isChosen && { backgroundColor: primary }]}>
        <MyText style={isChosen ? styles.chosen : { color }}>{getDayOfMonth(day)}</MyText>
      </View>
    </Touchable>
  );
}

/** The days of a month, with arrows to the months around it. */
export function DayPicker({ day, firstDay, onChange }: DayPickerProps) {
  const [month, setMonth] = useState(getMonth(day));
  const monthStart = getFirstDayOfMonth(month);
  const monthEnd = getLastDayOfMonth(month);
  const gridStart = getLastWeekdayUpTo(monthStart, SUNDAY);
  const cells = Array.from({ length: monthEnd - gridStart + 1 }, (_, index) => gridStart + index);
  const canGoBack = monthStart > firstDay;
  return (
    <View>
      <View style={styles.header}>
        <Touchable
          aria-label={monthNames[(month + 11) % 12]}
          disabled={!canGoBack}
          onPress={() => setMonth(month - 1)}
          style={[styles.arrow, !canGoBack && styles.noArrow]}
        >
          <Icon name="ic_chevron_left" />
        </Touchable>
        <MyText role="heading" style={styles.month}>{`${monthNames[month % 12]} ${Math.floor(month / 12)}`}</MyText>
        <Touchable aria-label={monthNames[(month + 1) % 12]} onPress={() => setMonth(month + 1)} style={styles.arrow}>
          <Icon name="ic_chevron" />
        </Touchable>
      </View>
      <View role="radiogroup" style={styles.grid}>
        {shortWeekdays.map((name) => (
          <SecondaryText key={name} numberOfLines={1} style={styles.weekday}>
            {name}
          </SecondaryText>
        ))}
        {cells.map((cell) =>
          cell < monthStart ? (
            <View key={cell} style={styles.cell} />
          ) : (
            <DayCell
              key={cell}
              day={cell}
              isChosen={cell === day}
              isDisabled={cell < firstDay}
              onPress={() => onChange(cell)}
            />
          ),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  month: { flex: 1, textAlign: 'center', fontWeight: 'bold' },
  arrow: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  noArrow: { opacity: 0.3 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  weekday: { width: `${100 / 7}%`, textAlign: 'center', fontStyle: 'normal' },
  cell: { width: `${100 / 7}%`, height: 44, alignItems: 'center', justifyContent: 'center' },
  day: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  chosen: { color: colors.white, fontWeight: 'bold' },
});
