import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButton } from '../../ui/controls/ActionButton';
import { AppCanvas } from '../../ui/frames/AppCanvas';
import { ScreenContainer } from '../../ui/frames/ScreenContainer';
import { useColorTheme } from '../../ui/theme';

/** The ground of the pages on which people sign up. Buttons act at once while the keyboard is up. */
export function SignUpPage({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScreenContainer>
      <AppCanvas>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={[{ flexGrow: 1, paddingTop: 5, paddingBottom: bottom + 10 }, style]}
        >
          {children}
        </ScrollView>
      </AppCanvas>
    </ScreenContainer>
  );
}

/** Holds what belongs together. */
export function Tile({ children }: { children: ReactNode }) {
  const { textBackgroundColor, tileShadowColor } = useColorTheme();
  const shadow = `0 1px 2px ${tileShadowColor}59`;
  return <View style={[styles.tile, { backgroundColor: textBackgroundColor, boxShadow: shadow }]}>{children}</View>;
}

/** The one way on from a page. */
export function WideButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <ActionButton
      label={label}
      onPress={onPress}
      outline={false}
      containerStyle={styles.wideButton}
      labelStyle={styles.wideLabel}
    />
  );
}

const styles = StyleSheet.create({
  tile: { marginVertical: 5, marginHorizontal: 10, padding: 10, borderRadius: 10 },
  wideButton: { alignItems: 'stretch', margin: 10 },
  wideLabel: { fontSize: 18, paddingVertical: 9 },
});
