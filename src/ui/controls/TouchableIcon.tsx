import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../../core/colorThemes';
import { Icon, type IconName } from '../icons/Icon';
import { useColorTheme } from '../theme';
import { Touchable } from './Touchable';

type TouchableIconProps = {
  name: IconName;
  /** Read out in place of the icon. */
  label?: string;
  size?: number;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
};

/** A white icon on a grey disc. */
export function TouchableIcon({ name, label, size = 15, onPress, containerStyle, iconStyle }: TouchableIconProps) {
  const { mediumTint } = useColorTheme();
  const diameter = size + 6;
  const disc = [
    styles.disc,
    { width: diameter, height: diameter, borderRadius: diameter / 2, backgroundColor: mediumTint },
    containerStyle,
  ];
  const icon = <Icon name={name} size={size} color={colors.white} style={iconStyle} />;
  return onPress ? (
    <Touchable aria-label={label} onPress={onPress} style={disc}>
      {icon}
    </Touchable>
  ) : (
    <View style={disc}>{icon}</View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
});
