import { StyleSheet, View } from 'react-native';
import { colors } from '../../../core/colorThemes';
import { RepeatAllDays } from '../../../core/constants/alarm';
import { I18n } from '../../../core/I18n';
import { phone } from '../../../core/phone';
import { getDayName } from '../../../model/repeat/dayNames';
import { shortWeekdays } from '../../../model/time/names';
import { Touchable } from '../../../ui/controls/Touchable';
import { MyText } from '../../../ui/texts/MyText';
import { useColorTheme } from '../../../ui/theme';

/** In English a letter is enough. Elsewhere several days share theirs, or it is no word. */
const LABELS = I18n.textLanguage() === 'en' ? ['S', 'M', 'T', 'W', 'T', 'F', 'S'] : shortWeekdays;

type DaysOfWeekPickerProps = { selectedDays: readonly string[]; onSelectDay: (day: string) => void };

/** The seven weekdays in one row. Its owner decides what a tap does. */
export function DaysOfWeekPicker({ selectedDays, onSelectDay }: DaysOfWeekPickerProps) {
  const { primary, mediumTint } = useColorTheme();
  const width = Math.floor(30 * phone.fontScale);
  return (
    <View style={styles.row}>
      {RepeatAllDays.map((day, place) => {
        const isChosen = selectedDays.includes(day);
        const label = LABELS[place] ?? '';
        const badge = { width, borderRadius: width / 2, backgroundColor: isChosen ? primary : mediumTint };
        return (
          <Touchable
            key={day}
            role="checkbox"
            aria-label={getDayName(day)}
            aria-checked={isChosen}
            onPress={() => onSelectDay(day)}
            style={[styles.badge, badge]}
          >
            <MyText
              style={{
                color: colors.white,
                fontSize: label.length > 2 ? 12 : 16,
                fontWeight: isChosen ? 'bold' : 'normal',
              }}
            >
              {label}
            </MyText>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 3, paddingVertical: 10 },
  /** Large texts need more than a narrow phone has. */
  badge: { minWidth: 30, flexShrink: 1, aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
});
