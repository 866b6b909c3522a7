import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '../controls/Touchable';
import { useColorTheme } from '../theme';
import { HAIRLINE } from '../hairline';

type FieldFrameProps = {
  children: ReactNode;
  /** Makes the whole row tappable. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** What the rows of forms stand in: some room and a thin line below. */
export function FieldFrame({ children, onPress, style }: FieldFrameProps) {
  const { mediumTint } = useColorTheme();
  const frame = [styles.frame, { borderBottomColor: mediumTint }, style];
  return onPress ? (
    <Touchable onPress={onPress} style={frame}>
      {children}
    </Touchable>
  ) : (
    <View style={frame}>{children}</View>
  );
}

const styles = StyleSheet.create({
  frame: { margin: 5, paddingVertical: 5, borderBottomWidth: HAIRLINE },
});
