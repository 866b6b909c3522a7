import { StyleSheet, View } from 'react-native';
import { colors } from '../../../core/colorThemes';
import { RepeatAllDays } from '../../../core/constants/alarm';
import { phone } from '../../../core/phone';
import { getDayName } from '../../../model/repeat/dayNames';
import { Touchable } from '../../../ui/controls/Touchable';
import { MyText } from '../../../ui/texts/MyText';
import { useColorTheme } from '../../../ui/theme';

const LETTERS = {
  every_sun: 'S',
  every_mon: 'M',
  every_tue: 'T',
  every_wed: 'W',
  every_thu: 'T',
  every_fri: 'F',
  every_sat: 'S',
};

type DaysOfWeekPickerProps = { selectedDays: readonly string[]; onSelectDay: (day: string) => void };

/** The seven weekdays in one row. Its owner decides what a tap does. */
export function DaysOfWeekPicker({ selectedDays, onSelectDay }: DaysOfWeekPickerProps) {
  const { primary, mediumTint } = useColorTheme();
  const height = Math.floor(30 * phone.fontScale);
  return (
    <View style={styles.row}>
      {RepeatAllDays.map((day) => {
        const isChosen = selectedDays.includes(day);
        const badge = {
          width: height,
          height,
          borderRadius: height / 2,
          backgroundColor: isChosen ? primary : mediumTint,
        };
        return (
          <Touchable
            key={day}
            role="checkbox"
            aria-label={getDayName(day)}
            aria-checked={isChosen}
            onPress={() => onSelectDay(day)}
            style={[styles.badge, badge]}
          >
            <MyText style={{ color: colors.white, fontWeight: isChosen ? 'bold' : 'normal' }}>{LETTERS[day]}</MyText>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 10 },
  badge: { minWidth: 30, flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
});
