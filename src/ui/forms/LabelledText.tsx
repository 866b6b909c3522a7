import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { LabelText, MyText, SecondaryText } from '../texts/MyText';
import { CONTACT_RULES, ParsedText, type TextRule } from '../texts/ParsedText';
import { useColorTheme } from '../theme';
import { FieldFrame } from './FieldFrame';

type ReadOnlyProps = {
  label: string;
  text: string;
  /** A note below the text. */
  subText?: string;
  style?: StyleProp<ViewStyle>;
};

type LabelledTextProps = ReadOnlyProps & {
  numberOfLines?: number;
  onPress?: () => void;
  textStyle?: StyleProp<TextStyle>;
};

/** A row of details whose text can be selected and copied. */
export function LabelledText({ label, text, subText, numberOfLines, onPress, textStyle, style }: LabelledTextProps) {
  const { primary } = useColorTheme();
  return (
    <FieldFrame style={style}>
      <LabelText>{label}</LabelText>
      <MyText
        selectable
        selectionColor={primary}
        numberOfLines={numberOfLines}
        ellipsizeMode="tail"
        onPress={onPress}
        style={[{ paddingTop: 5 }, textStyle]}
      >
        {text}
      </MyText>
      {!!subText && <SecondaryText>{subText}</SecondaryText>}
    </FieldFrame>
  );
}

type LabelledParsedTextProps = ReadOnlyProps & {
  /** Whether web addresses, phone numbers and mail addresses can be tapped. */
  parseDefault?: boolean;
  parse?: readonly TextRule[];
};

/** The same with parts that stand out or can be tapped. */
export function LabelledParsedText({
  label,
  text,
  subText,
  parseDefault = true,
  parse = [],
  style,
}: LabelledParsedTextProps) {
  const rules = parseDefault ? [...CONTACT_RULES, ...parse] : parse;
  return (
    <FieldFrame style={style}>
      <LabelText>{label}</LabelText>
      <ParsedText rules={rules} style={{ paddingTop: 5 }}>
        {text}
      </ParsedText>
      {!!subText && <SecondaryText>{subText}</SecondaryText>}
    </FieldFrame>
  );
}
