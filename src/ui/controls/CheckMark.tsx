import { StyleSheet, View } from 'react-native';
import { colors } from '../../core/colorThemes';
import { Icon } from '../icons/Icon';
import { useColorTheme } from '../theme';

/** The box of what can be ticked. Whoever holds it takes the taps, as a "checkbox". */
export function CheckMark({ isChecked }: { isChecked: boolean }) {
  const { primary, darkTint } = useColorTheme();
  const look = isChecked ? { backgroundColor: primary, borderColor: primary } : { borderColor: darkTint };
  return <View style={[styles.mark, look]}>{isChecked && <Icon name="ic_done" size={16} color={colors.white} />}</View>;
}

const styles = StyleSheet.create({
  mark: { width: 20, height: 20, borderWidth: 2, borderRadius: 5, alignItems: 'center', justifyContent: 'center' },
});
