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

/** Names in other scripts than Latin stand there whole, and smaller when they are long. */
function getFontSize(length: number, diameter: number): number {
  const usual = length === 1 ? diameter / 1.7 : (diameter - 5) / 2;
  return length <= 2 ? usual : Math.max(Math.min(usual, (1.6 * diameter) / length), diameter / 5);
}

/** The initials of a name on a disc, for the eye only. They keep their size, whatever the phone's font size. */
export function AvatarWithInitials({
  name,
  size,
  color = colors.white,
  backgroundColor = colors.transparent,
  containerStyle,
}: AvatarWithInitialsProps) {
  const initials = getNameInitials(name);
  const fontSize = getFontSize(initials.length, size);
  return (
    <View aria-hidden style={containerStyle}>
      <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2, backgroundColor }]}>
        <MyText maxFontSizeMultiplier={1} numberOfLines={1} style={[styles.initials, { color, fontSize }]}>
          {initials}
        </MyText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  initials: { fontWeight: 'bold' },
});
