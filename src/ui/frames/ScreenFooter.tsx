import { StyleSheet, View, type TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '../controls/Touchable';
import { PText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { usePageFoot } from './pageFoot';

type ScreenFooterProps = {
  footerText: string;
  footerLinkText?: string;
  onFooterLinkClick?: () => void;
  textAlign?: TextStyle['textAlign'];
  showLinkInNewLine?: boolean;
  /** For a footer with something else below it. */
  dontUseSafeAreaInsets?: boolean;
  /** Keeps its text clear of the round button. */
  isBelowFab?: boolean;
};

/** A line about the list above it, with a link where there is something to do. */
export function ScreenFooter({
  footerText,
  footerLinkText,
  onFooterLinkClick,
  textAlign = 'center',
  showLinkInNewLine = false,
  dontUseSafeAreaInsets = false,
  isBelowFab = false,
}: ScreenFooterProps) {
  const { primary, lightPrimary } = useColorTheme();
  const { bottom } = useSafeAreaInsets();
  const foot = usePageFoot();
  // The link follows on the last line.
  const [, above = '', lastLine = ''] = /^(?:(.*)\n)?(.*)$/s.exec(footerText) ?? [];
  const paddingBottom = dontUseSafeAreaInsets ? 5 : bottom + 5;
  return (
    <View
      {...(!dontUseSafeAreaInsets && foot)}
      style={[
        styles.footer,
        { backgroundColor: lightPrimary, paddingBottom },
        textAlign === 'center' && styles.centred,
        showLinkInNewLine && styles.column,
        isBelowFab && styles.belowFab,
      ]}
    >
      {!!above && <PText style={[styles.above, { textAlign }]}>{above}</PText>}
      <PText style={{ textAlign }}>{lastLine}</PText>
      {!!footerLinkText && (
        <Touchable onPress={onFooterLinkClick} style={styles.link}>
          <PText style={{ color: primary }}>{footerLinkText}</PText>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5, padding: 5 },
  above: { width: '100%' },
  centred: { justifyContent: 'center' },
  column: { flexDirection: 'column' },
  belowFab: { paddingRight: 83 },
  link: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
