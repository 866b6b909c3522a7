import { StyleSheet, View } from 'react-native';
import { colors } from '../../core/colorThemes';
import { I18n } from '../../core/I18n';
import { session } from '../../model/session';
import {
  getDay,
  getDayOfMonth,
  getFirstDayOfMonth,
  getLastDayOfMonth,
  getLastWeekdayUpTo,
  getMonth,
} from '../../model/time/calendar';
import { monthNames, nameDate, shortWeekdays } from '../../model/time/names';
import { getWallTime } from '../../model/time/zones';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icons/Icon';
import { movedByArrows, reachedByTab } from '../keyPresses';
import { MyText, SecondaryText } from '../texts/MyText';
import { useColorTheme } from '../theme';

const SUNDAY = 0;
const WEEK = [0, 1, 2, 3, 4, 5, 6];

/** The colours of the dots below a day, and the words for those who don't see them. */
type DayMarks = { dots: readonly string[]; spoken: string };

type MonthGridProps = {
  /** Months are counted from January of the year 0, days from 1 January 1970. */
  month: number;
  onMonthChange: (month: number) => void;
  title: string;
  chosenDay: number;
  onChoose: (day: number) => void;
  /** Days before it can't be chosen. */
  firstDay?: number;
  /** Sunday where not given. */
  firstWeekday?: number;
  /** With it the grid has room for dots. */
  getMarks?: (day: number) => DayMarks;
};

type DayCellProps = {
  day: number;
  isChosen: boolean;
  isToday: boolean;
  /** Where Tab stops in the month. */
  isStop: boolean;
  isDisabled: boolean;
  marks: DayMarks | undefined;
  onPress: () => void;
};

const getDayName = (day: number): string => nameDate(getMonth(day), monthNames, getDayOfMonth(day));

function DayCell({ day, isChosen, isToday, isStop, isDisabled, marks, onPress }: DayCellProps) {
  const { primary, mediumTint, textColor } = useColorTheme();
  const color = isDisabled ? mediumTint : textColor;
  const spoken = [getDayName(day), isToday && I18n.t('today'), marks?.spoken].filter(Boolean).join(', ');
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      aria-label={spoken}
      {...reachedByTab(isStop)}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.cell, marks && styles.tall]}
    >
      <View style={[styles.day, isToday && { borderColor: primary }, isChosen && { backgroundColor: primary }]}>
        <MyText style={isChosen ? styles.chosen : { color }}>{getDayOfMonth(day)}</MyText>
      </View>
      {marks && (
        <View style={styles.dots}>
          {marks.dots.map((dot, index) => (
            // Two categories may have the same colour.
            <View key={index} style={styles.place}>
              <View style={[styles.dot, { backgroundColor: dot }]} />
            </View>
          ))}
        </View>
      )}
    </Touchable>
  );
}

/** The days of a month, with arrows to the months around it. */
export function MonthGrid({ month, onMonthChange, title, chosenDay, onChoose, ...props }: MonthGridProps) {
  const { firstDay = -Infinity, firstWeekday = SUNDAY, getMarks } = props;
  const monthStart = getFirstDayOfMonth(month);
  const monthEnd = getLastDayOfMonth(month);
  const gridStart = getLastWeekdayUpTo(monthStart, firstWeekday);
  const cells = Array.from({ length: monthEnd - gridStart + 1 }, (_, index) => gridStart + index);
  const canGoBack = monthStart > firstDay;
  const today = getDay(getWallTime(session.now(), session.timezone()));
  const stop = getMonth(chosenDay) === month ? chosenDay : Math.max(monthStart, firstDay);
  const move = (by: number) => {
    const day = stop + by;
    if (day >= firstDay) {
      onChoose(day);
      onMonthChange(getMonth(day));
    }
  };
  return (
    <View>
      <View style={styles.header}>
        <Touchable
          aria-label={monthNames[(month + 11) % 12]}
          disabled={!canGoBack}
          onPress={() => onMonthChange(month - 1)}
          style={[styles.arrow, !canGoBack && styles.noArrow]}
        >
          <Icon name="ic_chevron_left" />
        </Touchable>
        <MyText role="heading" style={styles.month}>
          {title}
        </MyText>
        <Touchable
          aria-label={monthNames[(month + 1) % 12]}
          onPress={() => onMonthChange(month + 1)}
          style={styles.arrow}
        >
          <Icon name="ic_chevron" />
        </Touchable>
      </View>
      <View role="radiogroup" {...movedByArrows(move, WEEK.length)} style={styles.grid}>
        {WEEK.map((place) => (
          <SecondaryText key={place} numberOfLines={1} style={styles.weekday}>
            {shortWeekdays[(firstWeekday + place) % WEEK.length]}
          </SecondaryText>
        ))}
        {cells.map((cell) =>
          cell < monthStart ? (
            <View key={cell} style={styles.cell} />
          ) : (
            <DayCell
              key={cell}
              day={cell}
              isChosen={cell === chosenDay}
              isToday={cell === today}
              isStop={cell === stop}
              isDisabled={cell < firstDay}
              marks={getMarks?.(cell)}
              onPress={() => onChoose(cell)}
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
  tall: { height: 52 },
  day: {
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: 'transparent',
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { color: colors.white, fontWeight: 'bold' },
  dots: { height: 10, flexDirection: 'row', marginTop: 2, maxWidth: '70%' },
  /** Where there are many, they overlap, but never with those of the next day. */
  place: { width: 10, flexShrink: 1, alignItems: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
