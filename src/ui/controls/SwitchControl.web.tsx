import { StyleSheet, View, type SwitchProps } from 'react-native';
import { colors } from '../../core/colorThemes';
import { Touchable } from './Touchable';

/** A browser has no switch of its own: this one looks like the phone's. */
export function SwitchControl({
  value = false,
  disabled = false,
  onValueChange,
  thumbColor,
  trackColor,
  style,
  ...props
}: SwitchProps) {
  const color = value ? (trackColor?.true ?? colors.green) : trackColor?.false;
  return (
    <Touchable
      role="switch"
      aria-checked={value ?? false}
      aria-label={props['aria-label'] ?? props.accessibilityLabel}
      testID={props.testID}
      disabled={disabled ?? false}
      onPress={() => onValueChange?.(!value)}
      style={[styles.track, { backgroundColor: color ?? undefined }, disabled && styles.disabled, style]}
    >
      <View style={[styles.thumb, value && styles.on, { backgroundColor: thumbColor }]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  track: { width: 44, height: 24, padding: 2, borderRadius: 12 },
  thumb: { width: 20, height: 20, borderRadius: 10, boxShadow: '0 1px 2px #0004' },
  on: { marginLeft: 20 },
  disabled: { opacity: 0.5 },
});
