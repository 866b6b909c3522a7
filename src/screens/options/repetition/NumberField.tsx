import { StyleSheet } from 'react-native';
import { ThemedTextInput, type ThemedTextInputProps } from '../../../ui/forms/ThemedTextInput';
import { HAIRLINE } from '../../../ui/hairline';
import { useColorTheme } from '../../../ui/theme';

type NumberFieldProps = {
  label: string;
  value: string;
  onType: (text: string) => void;
  autoFocus?: boolean;
  ref?: ThemedTextInputProps['ref'];
};

export function NumberField({ label, value, onType, autoFocus, ref }: NumberFieldProps) {
  const { darkTint, textColor } = useColorTheme();
  return (
    <ThemedTextInput
      ref={ref}
      aria-label={label}
      value={value}
      onChangeText={onType}
      autoFocus={autoFocus}
      autoCorrect={false}
      keyboardType="numeric"
      // A tap in the field is not one beside it.
      onStartShouldSetResponder={() => true}
      style={[styles.field, value.length > 3 && styles.wide, { borderColor: darkTint, color: textColor }]}
    />
  );
}

const styles = StyleSheet.create({
  field: { width: 40, height: 40, padding: 0, borderWidth: HAIRLINE, borderRadius: 5, textAlign: 'center' },
  wide: { width: 65 },
});
