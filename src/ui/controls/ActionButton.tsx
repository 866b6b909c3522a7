import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { colors } from '../../core/colorThemes';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { Touchable } from './Touchable';

type ActionButtonProps = {
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  color?: string;
  /** A border and no fill; false fills the button with its colour. */
  outline?: boolean;
  outlineBackgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

export function ActionButton({
  label,
  onPress,
  disabled = false,
  color,
  outline = true,
  outlineBackgroundColor,
  containerStyle,
  labelStyle,
}: ActionButtonProps) {
  const { primary, mediumTint } = useColorTheme();
  const shownColor = disabled ? mediumTint : (color ?? primary);
  const look = outline
    ? { borderWidth: 1, borderColor: shownColor, backgroundColor: outlineBackgroundColor }
    : { backgroundColor: shownColor };
  const labelLook = outline ? { color: shownColor } : styles.filledLabel;
  return (
    <View style={[styles.container, containerStyle]}>
      <Touchable disabled={disabled} onPress={onPress} style={[styles.button, look]}>
        <MyText style={[styles.label, labelLook, labelStyle]}>{label}</MyText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  button: { borderRadius: 5 },
  label: { paddingVertical: 9, paddingHorizontal: 18, textAlign: 'center' },
  /** As large as a button with a border. */
  filledLabel: { color: colors.white, fontWeight: 'bold', paddingVertical: 10, paddingHorizontal: 19 },
});
