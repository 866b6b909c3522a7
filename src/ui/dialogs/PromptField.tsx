import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ThemedTextInput } from '../forms/ThemedTextInput';
import { useColorTheme } from '../theme';
import type { PromptOptions } from './options';

type PromptFieldProps = {
  options: PromptOptions;
  initialText: string;
  label?: string;
  onChange: (text: string) => void;
  onSubmit: () => void;
};

export function PromptField({ options, initialText, label, onChange, onSubmit }: PromptFieldProps) {
  const { textColor, primary } = useColorTheme();
  const [text, setText] = useState(initialText);
  return (
    <ThemedTextInput
      autoFocus
      aria-label={label}
      value={text}
      placeholder={options.placeholder}
      keyboardType={options.type}
      secureTextEntry={options.textType === 'secure-text'}
      onSubmitEditing={onSubmit}
      style={[styles.field, { color: textColor, borderColor: primary }]}
      onChangeText={(changed) => {
        setText(changed);
        onChange(changed);
      }}
    />
  );
}

const styles = StyleSheet.create({
  field: { height: 48, marginHorizontal: 20, marginBottom: 15, borderBottomWidth: 2 },
});
