import { Text, type StyleProp, type TextStyle } from 'react-native';
import { pressedByEnter } from '../keyPresses';
import { openAddress, openUrl } from '../navigation/links';
import { useColorTheme } from '../theme';
import { EMAIL_ADDRESS, findParts, PHONE_NUMBER, WEB_ADDRESS, type TextRule } from './findParts';
import { MyText, type MyTextProps } from './MyText';

export type StyledRule = TextRule & { style?: StyleProp<TextStyle> };

export const WEB_ADDRESS_RULE: TextRule = { pattern: WEB_ADDRESS, onPress: openUrl };

/** Web addresses, phone numbers and mail addresses, each opening what belongs to it. */
export const CONTACT_RULES: readonly TextRule[] = [
  WEB_ADDRESS_RULE,
  { pattern: EMAIL_ADDRESS, onPress: (address) => openAddress(`mailto:${address}`) },
  { pattern: PHONE_NUMBER, onPress: (number) => openAddress(`tel:${number.replace(/[^\d+]/g, '')}`) },
];

type ParsedTextProps = MyTextProps & { children: string; rules: readonly StyledRule[] };

/** A text whose parts that a rule picks out look like links, and act like them where the rule says so. */
export function ParsedText({ children, rules, ...props }: ParsedTextProps) {
  const { primary } = useColorTheme();
  const styleOf = (rule: StyledRule) => rule.style ?? { color: primary };
  return (
    <MyText selectable selectionColor={primary} {...props}>
      {findParts(children, rules).map(({ text, rule }, index) =>
        rule ? (
          <Text
            key={index}
            {...(rule.onPress && { role: 'link', ...pressedByEnter })}
            style={styleOf(rule)}
            onPress={rule.onPress && (() => rule.onPress?.(text))}
          >
            {text}
          </Text>
        ) : (
          text
        ),
      )}
    </MyText>
  );
}
