import { StyleSheet } from 'react-native';
import { Icon } from '../icons/Icon';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { Touchable } from './Touchable';

type CountRowProps = { label: string; count: number; onPress?: () => void };

/** How many there are of something, and the way to them. */
export function CountRow({ label, count, onPress }: CountRowProps) {
  const { darkTint } = useColorTheme();
  return (
    <Touchable onPress={onPress} disabled={!onPress} style={styles.row}>
      <MyText style={styles.label}>{label}</MyText>
      <MyText style={{ color: darkTint }}>{count}</MyText>
      <Icon name="ic_chevron" size={25} color={darkTint} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 10 },
  label: { flex: 1 },
});
