import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../../core/colorThemes';
import { getNameInitials } from '../../core/StringUtils';
import { MyText } from '../texts/MyText';

type AvatarWithInitialsProps = {
  name: string;
  /** Diameter. */
  size: number;
  color?: string;
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The initials of a name on a disc. They keep their size, whatever the phone's font size. */
export function AvatarWithInitials({
  name,
  size,
  color = colors.white,
  backgroundColor = colors.transparent,
  containerStyle,
}: AvatarWithInitialsProps) {
  const initials = getNameInitials(name);
  const fontSize = initials.length === 1 ? size / 1.7 : (size - 5) / 2;
  return (
    <View style={containerStyle}>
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
