import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { HAIRLINE } from '../hairline';

type SeparatorProps = { color?: string; height?: number };

/** A band between groups of rows. */
export function Separator({ color, height = 20 }: SeparatorProps) {
  const { lightPrimary } = useColorTheme();
  return <View style={{ height, backgroundColor: color ?? lightPrimary }} />;
}

type SeparatorWithTitleProps = { title: string; color?: string; titleColor?: string; style?: StyleProp<TextStyle> };

/** The band above a section. */
export function SeparatorWithTitle({ title, color, titleColor, style }: SeparatorWithTitleProps) {
  const { lightPrimary, darkTint } = useColorTheme();
  return (
    <MyText
      role="heading"
      style={[
        { backgroundColor: color ?? lightPrimary, color: titleColor ?? darkTint, paddingLeft: 10, paddingVertical: 5 },
        style,
      ]}
    >
      {title}
    </MyText>
  );
}

type LineProps = { style?: ViewStyle & { color?: string } };

/** The divider of rows, indented as their texts are. */
export function HorizontalLine({ style: { color, ...style } = {} }: LineProps) {
  const { mediumTint } = useColorTheme();
  return <View style={[{ height: HAIRLINE, backgroundColor: color ?? mediumTint, marginLeft: 10 }, style]} />;
}

export function VerticalLine({ style: { color, ...style } = {} }: LineProps) {
  const { mediumTint } = useColorTheme();
  return <View style={[{ width: HAIRLINE, backgroundColor: color ?? mediumTint }, style]} />;
}
