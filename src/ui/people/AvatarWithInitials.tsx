import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../../core/colorThemes';
import { getNameInitials } from '../../core/texts/StringUtils';
import { MyText } from '../texts/MyText';

type AvatarWithInitialsProps = {
  name: string;
  /** Diameter. */
  size: number;
  color?: string;
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Signs and emojis: the first of a word says nothing, and of some emojis it is only a part. */
const NO_LETTERS = /[!-/:-@\u2000-\u2bff]|\ufe0f|[\ud83c-\ud83e]./g;

/** Whole names in other scripts than Latin would be cut to scraps that look alike: of them, too, the first letters. */
function getLetters(name: string): string[] {
  const initials = getNameInitials(name.normalize('NFC'));
  const text = initials.replace(NO_LETTERS, '').trim() || initials;
  const letters = [...text];
  return letters.length <= 2 ? letters : text.split(/\s+/, 2).flatMap((word) => [...word].slice(0, 1));
}

/** The initials of a name on a disc, for the eye only. They keep their size, whatever the phone's font size. */
export function AvatarWithInitials({
  name,
  size,
  color = colors.white,
  backgroundColor = colors.transparent,
  containerStyle,
}: AvatarWithInitialsProps) {
  const letters = getLetters(name);
  const fontSize = letters.length === 1 ? size / 1.7 : (size - 5) / 2;
  return (
    <View aria-hidden style={containerStyle}>
      <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2, backgroundColor }]}>
        <MyText maxFontSizeMultiplier={1} numberOfLines={1} style={[styles.initials, { color, fontSize }]}>
          {letters.join('').toUpperCase()}
        </MyText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  initials: { fontWeight: 'bold' },
});
