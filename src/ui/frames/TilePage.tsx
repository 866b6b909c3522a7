import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useColorTheme } from '../theme';
import { AppCanvas } from './AppCanvas';
import { ScreenContainer } from './ScreenContainer';

/** A form whose fields stand in tiles. Buttons act at once while the keyboard is up. */
export function TilePage({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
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
export function Tile({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { textBackgroundColor, tileShadowColor } = useColorTheme();
  const shadow = `0 1px 2px ${tileShadowColor}59`;
  return (
    <View style={[styles.tile, { backgroundColor: textBackgroundColor, boxShadow: shadow }, style]}>{children}</View>
  );
}

const styles = StyleSheet.create({
  tile: { marginVertical: 5, marginHorizontal: 10, padding: 10, borderRadius: 10 },
});
