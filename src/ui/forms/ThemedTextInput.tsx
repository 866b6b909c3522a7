import type { ComponentProps } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { MAX_FONT_SCALE } from '../../core/phone';
import { fontFamily } from '../texts/font';
import { scaleFont } from '../texts/scaleFont';
import { isDarkScheme, useColorScheme, useColorTheme } from '../theme';

export type ThemedTextInputProps = ComponentProps<typeof TextInput>;

/** The field that all others are built on. */
export function ThemedTextInput({ style, maxFontSizeMultiplier, ...props }: ThemedTextInputProps) {
  const isDark = isDarkScheme(useColorScheme());
  const { primary, darkTint } = useColorTheme();
  const cap = maxFontSizeMultiplier ?? MAX_FONT_SCALE;
  return (
    <TextInput
      keyboardAppearance={isDark ? 'dark' : 'light'}
      maxFontSizeMultiplier={cap}
      cursorColor={primary}
      placeholderTextColor={darkTint}
      {...props}
      style={scaleFont([styles.field, style], cap)}
    />
  );
}

const styles = StyleSheet.create({
  /** The cursor shows where the keyboard goes: no frame around it. */
  field: { fontSize: 16, fontFamily, outlineStyle: 'solid', outlineWidth: 0 },
});
