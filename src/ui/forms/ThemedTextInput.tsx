import type { ComponentProps } from 'react';
import { TextInput } from 'react-native';
import { fontFamily } from '../texts/font';
import { MAX_FONT_SCALE } from '../texts/MyText';
import { scaleFont } from '../texts/scaleFont';
import { isDarkScheme, useColorScheme } from '../theme';

export type ThemedTextInputProps = ComponentProps<typeof TextInput>;

/** The field that all others are built on. */
export function ThemedTextInput({ style, maxFontSizeMultiplier, ...props }: ThemedTextInputProps) {
  const isDark = isDarkScheme(useColorScheme());
  const cap = maxFontSizeMultiplier ?? MAX_FONT_SCALE;
  return (
    <TextInput
      keyboardAppearance={isDark ? 'dark' : 'light'}
      maxFontSizeMultiplier={cap}
      {...props}
      style={scaleFont([{ fontSize: 16, fontFamily }, style], cap)}
    />
  );
}
