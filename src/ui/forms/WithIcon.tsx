import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../icons/Icon';
import { useColorTheme } from '../theme';

export type FieldIconProps = { iconSource: IconName; iconColor?: string };

/** Puts a quiet icon before a form row. */
export function WithIcon({ iconSource, iconColor, children }: FieldIconProps & { children: ReactNode }) {
  const { formFieldIcon } = useColorTheme();
  return (
    <View style={styles.row}>
      <Icon name={iconSource} color={iconColor ?? formFieldIcon} style={styles.icon} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { margin: 10 },
});
