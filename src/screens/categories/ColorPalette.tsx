import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ALARM_CATEGORY_COLORS } from '../../core/constants/alarm';
import { getColorForAlarmCategory } from '../../core/colorThemes';
import { I18n } from '../../core/I18n';
import type { AlarmCategoryColor } from '../../model/records/category';
import type { RootState } from '../../state/rootReducer';
import { Touchable } from '../../ui/controls/Touchable';
import { LabelText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

const COLORS = [...ALARM_CATEGORY_COLORS, 'bloodOrange'] as const;

type ColorPaletteProps = {
  selectedColor: AlarmCategoryColor;
  onChange: (color: AlarmCategoryColor) => void;
  label?: string;
};

/** The colours that a category can have. */
export function ColorPalette({ selectedColor, onChange, label }: ColorPaletteProps) {
  const { darkTint } = useColorTheme();
  const scheme = useSelector(({ userSettings }: RootState) => userSettings.colorScheme);
  return (
    <View role="radiogroup" aria-label={I18n.t('color')} style={styles.palette}>
      {label && <LabelText style={{ paddingLeft: 5 }}>{label}</LabelText>}
      <View style={styles.grid}>
        {COLORS.map((id) => (
          <Touchable
            key={id}
            role="radio"
            aria-label={I18n.t(id)}
            aria-checked={id === selectedColor}
            onPress={() => onChange(id)}
            style={styles.cell}
          >
            <View
              style={[
                styles.swatch,
                { backgroundColor: getColorForAlarmCategory(scheme, id) },
                id === selectedColor && { borderWidth: 3, borderColor: darkTint },
              ]}
            />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  palette: { alignSelf: 'stretch', paddingVertical: 10 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '20%', height: 48, alignItems: 'center', justifyContent: 'center' },
  swatch: { width: 32, height: 32, borderRadius: 16 },
});
