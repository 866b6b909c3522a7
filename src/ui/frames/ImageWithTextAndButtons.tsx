import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '../../core/colorThemes';
import { Touchable } from '../controls/Touchable';
import { Icon, type IconName } from '../icons/Icon';
import { MediumText, MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { usePageFoot } from './pageFoot';
import { ScreenContainer } from './ScreenContainer';

type PageButton = { text: string; onPress: () => void; color?: string };

export type ImageWithTextAndButtonsProps = {
  textLines: readonly string[];
  imageSource: IconName;
  /** One button stands filled in the middle, those of a list as texts at the right. */
  bottomButtons?: PageButton | readonly PageButton[];
};

const WINDOW_WIDTH = Dimensions.get('window').width;

function isList(buttons: PageButton | readonly PageButton[]): buttons is readonly PageButton[] {
  return Array.isArray(buttons);
}

function BottomButtonRightAligned({ text, onPress, color }: PageButton) {
  const { primary } = useColorTheme();
  return (
    <Touchable onPress={onPress}>
      <MediumText style={[styles.rightLabel, { color: color ?? primary }]}>{text}</MediumText>
    </Touchable>
  );
}

function BottomButtonCentered({ text, onPress, color }: PageButton) {
  const { primary } = useColorTheme();
  const shownColor = color ?? primary;
  return (
    <Touchable onPress={onPress} style={[styles.centered, { backgroundColor: shownColor, borderColor: shownColor }]}>
      <MediumText style={styles.centeredLabel}>{text}</MediumText>
    </Touchable>
  );
}

/** A page with nothing to list yet: a picture, what it is about, and the ways on. */
export function ImageWithTextAndButtons({ textLines, imageSource, bottomButtons }: ImageWithTextAndButtonsProps) {
  const foot = usePageFoot();
  return (
    <ScreenContainer>
      <Icon name={imageSource} width={WINDOW_WIDTH} height="100%" style={styles.picture} />
      <ScrollView style={styles.texts}>
        {textLines.map((line, place) => (
          <MyText key={place} style={styles.line}>
            {line}
          </MyText>
        ))}
      </ScrollView>
      {bottomButtons && (
        <View {...foot} style={styles.buttons}>
          {isList(bottomButtons) ? (
            bottomButtons.map((button, place) => <BottomButtonRightAligned key={place} {...button} />)
          ) : (
            <BottomButtonCentered {...bottomButtons} />
          )}
        </View>
      )}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1, alignSelf: 'center', maxWidth: '100%' },
  texts: { flex: 1 },
  line: { padding: 10 },
  buttons: { marginBottom: 5 },
  rightLabel: { textAlign: 'right', padding: 10 },
  centered: { margin: 10, borderRadius: 5, borderWidth: 1 },
  centeredLabel: { color: colors.white, fontWeight: 'bold', textAlign: 'center', padding: 10 },
});
