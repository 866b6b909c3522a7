import { View, type TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PText } from '../texts/MyText';
import { useColorTheme } from '../theme';

type ScreenFooterProps = {
  footerText: string;
  footerLinkText?: string;
  onFooterLinkClick?: () => void;
  textAlign?: TextStyle['textAlign'];
  showLinkInNewLine?: boolean;
  /** For a footer with something else below it. */
  dontUseSafeAreaInsets?: boolean;
};

/** A line about the list above it, with a link where there is something to do. */
export function ScreenFooter({
  footerText,
  footerLinkText,
  onFooterLinkClick,
  textAlign = 'center',
  showLinkInNewLine = false,
  dontUseSafeAreaInsets = false,
}: ScreenFooterProps) {
  const { primary, lightPrimary } = useColorTheme();
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = dontUseSafeAreaInsets ? 5 : Math.max(bottom, 5);
  return (
    <View style={{ backgroundColor: lightPrimary, padding: 5, paddingBottom }}>
      <PText style={{ textAlign }}>
        {footerText}
        {!!footerLinkText && showLinkInNewLine && '\n'}
        {!!footerLinkText && (
          <PText style={{ color: primary }} onPress={onFooterLinkClick}>
            {` ${footerLinkText}`}
          </PText>
        )}
      </PText>
    </View>
  );
}
