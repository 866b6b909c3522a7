import { StyleSheet, View, type ViewProps } from 'react-native';
import { Touchable } from '../controls/Touchable';
import { useColorTheme } from '../theme';
import { HAIRLINE } from '../hairline';

type FieldFrameProps = ViewProps & {
  /** Makes the whole row a button. */
  onPress?: () => void;
};

/** What the rows of forms stand in: some room and a thin line below. */
export function FieldFrame({ children, onPress, style, ...props }: FieldFrameProps) {
  const { mediumTint } = useColorTheme();
  const frame = [styles.frame, { borderBottomColor: mediumTint }, style];
  return onPress ? (
    <Touchable onPress={onPress} style={frame}>
      {children}
    </Touchable>
  ) : (
    <View {...props} style={frame}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { margin: 5, paddingVertical: 5, borderBottomWidth: HAIRLINE },
});
