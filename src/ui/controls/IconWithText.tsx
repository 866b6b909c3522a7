import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../../core/colorThemes';
import { CommonStyles } from '../CommonStyles';
import { Icon, type IconName } from '../icons/Icon';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { Touchable } from './Touchable';

type IconWithTextProps = {
  imageSource: IconName;
  label: string;
  onPress: () => void;
  size?: number;
  /** Of the column that holds the label. */
  labelStyle?: StyleProp<ViewStyle>;
};

/** A row of a list that does something, such as adding to it. */
export function IconWithText({ imageSource, label, onPress, size = 36, labelStyle }: IconWithTextProps) {
  const { primary } = useColorTheme();
  const disc = { width: size, height: size, borderRadius: Math.trunc(size / 2), backgroundColor: primary };
  return (
    <Touchable onPress={onPress} style={CommonStyles.listItemSummaryContainer}>
      <View style={[styles.disc, disc]}>
        <Icon name={imageSource} size={Math.round(size * 0.65)} color={colors.white} />
      </View>
      <View style={[styles.label, labelStyle]}>
        <MyText numberOfLines={1} style={{ color: primary }}>
          {label}
        </MyText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
  label: { flex: 1, marginLeft: 5, paddingVertical: 10 },
});
