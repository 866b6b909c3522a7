import { Text, type StyleProp, type TextStyle } from 'react-native';
import { findParts, linkRules, type LinkRule } from '../../core/texts/textLinks';
import { pressedByEnter } from '../keyPresses';
import { openAddress } from '../navigation/links';
import { useColorTheme } from '../theme';
import { MyText, type MyTextProps } from './MyText';

export type TextRule = {
  pattern: RegExp;
  /** What a tap on the part does, if anything. */
  onPress?: (part: string) => void;
  style?: StyleProp<TextStyle>;
};

const openLink = ({ pattern, getAddress }: LinkRule): TextRule => ({
  pattern,
  onPress: (text) => void openAddress(getAddress(text)),
});

export const WEB_ADDRESS_RULE = openLink(linkRules.web);

/** Web addresses, phone numbers and mail addresses, each opening what belongs to it. */
export const CONTACT_RULES: readonly TextRule[] = [
  WEB_ADDRESS_RULE,
  openLink(linkRules.mail),
  openLink(linkRules.telephone),
];

type ParsedTextProps = MyTextProps & { children: string; rules: readonly TextRule[] };

/** A text whose parts that a rule picks out look like links, and act like them where the rule says so. */
export function ParsedText({ children, rules, ...props }: ParsedTextProps) {
  const { primary } = useColorTheme();
  const styleOf = (rule: TextRule) => rule.style ?? { color: primary };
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
