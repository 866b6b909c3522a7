import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { useIsPhoneDark } from '../phoneAppearance';
import { useColorScheme } from '../theme';

/** The picture behind lists, details and settings. */
export function AppCanvas({ children }: { children?: ReactNode }) {
  const colorScheme = useColorScheme();
  const isPhoneDark = useIsPhoneDark();
  const isDark = colorScheme.startsWith('auto') ? isPhoneDark : colorScheme === 'dark';
  return (
    <View style={styles.canvas}>
      <Icon name={isDark ? 'quorel_bg_dark' : 'quorel_bg'} width="100%" height="100%" cover style={styles.picture} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  canvas: { flex: 1, overflow: 'hidden' },
  picture: { position: 'absolute' },
});
