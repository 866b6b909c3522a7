import { Text, type TextProps } from 'react-native';
import { MAX_FONT_SCALE } from '../../core/phone';
import { pressedByEnter } from '../keyPresses';
import { useColorTheme } from '../theme';
import { fontFamily } from './font';
import { scaleFont } from './scaleFont';

export type MyTextProps = TextProps;

/** The text that all others are built on. */
export function MyText({ style: ownStyle, maxFontSizeMultiplier, ...props }: MyTextProps) {
  const { textColor } = useColorTheme();
  const cap = maxFontSizeMultiplier ?? MAX_FONT_SCALE;
  const base = { color: textColor, fontSize: 16, fontFamily };
  const link = props.onPress && ({ role: 'link', ...pressedByEnter } as const);
  const style = scaleFont([base, ownStyle], cap);
  // A browser would select whatever a finger or the mouse is drawn across.
  return <Text selectable={false} maxFontSizeMultiplier={cap} {...link} {...props} style={style} />;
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
