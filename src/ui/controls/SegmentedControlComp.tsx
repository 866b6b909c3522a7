import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../../core/colorThemes';
import { phone } from '../../core/phone';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { Touchable } from './Touchable';

type SegmentedControlProps = {
  values: readonly string[];
  selectedIndex: number;
  onChange: (value: string, index: number) => void;
  enabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Two or three choices side by side, one of them taken. */
export function SegmentedControlComp({
  values,
  selectedIndex,
  onChange,
  enabled = true,
  style,
}: SegmentedControlProps) {
  const { primary, textColor, lightTint } = useColorTheme();
  const height = Math.floor(40 * phone.fontScale);
  return (
    <View role="tablist" style={[styles.control, { height, backgroundColor: lightTint }, style]}>
      {values.map((value, index) => {
        const isSelected = index === selectedIndex;
        return (
          <Touchable
            key={index}
            role="tab"
            aria-selected={isSelected}
            disabled={!enabled}
            onPress={() => onChange(value, index)}
            style={[
              styles.segment,
              phone.fontScale > 1 && styles.asWideAsText,
              isSelected && { backgroundColor: primary },
            ]}
          >
            <MyText
              numberOfLines={1}
              style={[
                styles.label,
                values.length > 2 && styles.small,
                isSelected ? styles.selected : { color: textColor },
              ]}
            >
              {value}
            </MyText>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  control: { flexDirection: 'row', borderRadius: 5, padding: 2 },
  segment: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 5, paddingHorizontal: 5 },
  asWideAsText: { flexBasis: 'auto' },
  label: { fontSize: 18 },
  small: { fontSize: 15 },
  selected: { color: colors.white, fontWeight: 'bold' },
});
