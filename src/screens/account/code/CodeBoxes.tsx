import { useRef, type ComponentRef } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { I18n } from '../../../core/I18n';
import { ThemedTextInput } from '../../../ui/forms/ThemedTextInput';
import { useColorTheme } from '../../../ui/theme';
import { typeDigit, type CodeDigits } from './verificationCode';

type CodeBoxesProps = { digits: CodeDigits; onChange: (digits: CodeDigits) => void };

/** A box for each digit. The focus goes along with what is typed. */
export function CodeBoxes({ digits, onChange }: CodeBoxesProps) {
  const { textColor, primary, mediumTint } = useColorTheme();
  const boxes = useRef<(ComponentRef<typeof TextInput> | null)[]>([]);

  const change = (box: number, text: string) => {
    const typed = typeDigit(digits, box, text);
    onChange(typed.digits);
    if (typed.nextBox === null) {
      boxes.current[box]?.blur();
    } else if (typed.nextBox !== undefined) {
      boxes.current[typed.nextBox]?.focus();
    }
  };

  return (
    <View style={styles.row}>
      {digits.map((digit, box) => (
        <ThemedTextInput
          key={box}
          ref={(field) => {
            boxes.current[box] = field;
          }}
          aria-label={`${I18n.t('enterVerificationCode')} ${box + 1}`}
          keyboardType="phone-pad"
          autoCorrect={false}
          autoFocus={box === 0}
          autoComplete={box === 0 ? 'one-time-code' : 'off'} // iPhones offer the code above the keyboard
          selectTextOnFocus
          maxLength={box === 0 ? 4 : 1}
          value={digit}
          onChangeText={(text) => change(box, text)}
          style={[styles.box, { color: textColor, borderColor: digit ? primary : mediumTint }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 15, paddingVertical: 15 },
  box: { width: 50, height: 56, padding: 0, borderWidth: 1, borderRadius: 5, textAlign: 'center', fontSize: 24 },
});
