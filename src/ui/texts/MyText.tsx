import { Text, type TextProps } from 'react-native';
import { useColorTheme } from '../theme';
import { fontFamily } from './font';
import { scaleFont } from './scaleFont';

export type MyTextProps = TextProps;

/** Texts follow the phone's font size up to this and grow no further. */
export const MAX_FONT_SCALE = 1.3;

/** The text that all others are built on. */
export function MyText({ style, maxFontSizeMultiplier, ...props }: MyTextProps) {
  const { textColor } = useColorTheme();
  const cap = maxFontSizeMultiplier ?? MAX_FONT_SCALE;
  const base = { color: textColor, fontSize: 16, fontFamily };
  return <Text maxFontSizeMultiplier={cap} {...props} style={scaleFont([base, style], cap)} />;
}

export function PText({ style, ...props }: MyTextProps) {
  return <MyText {...props} style={[{ fontSize: 14 }, style]} />;
}

export function LabelText({ style, ...props }: MyTextProps) {
  const { darkTint } = useColorTheme();
  return <MyText {...props} style={[{ fontSize: 14, color: darkTint }, style]} />;
}

export function SecondaryText({ style, ...props }: MyTextProps) {
  const { darkTint } = useColorTheme();
  return <MyText {...props} style={[{ fontSize: 12, color: darkTint, fontStyle: 'italic' }, style]} />;
}

export function MediumText({ style, ...props }: MyTextProps) {
  return <MyText {...props} style={[{ fontSize: 18 }, style]} />;
}

export function BigText({ style, ...props }: MyTextProps) {
  return <MyText {...props} style={[{ fontSize: 24 }, style]} />;
}
