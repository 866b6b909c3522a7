import { StyleSheet, View } from 'react-native';
import { getColorForAlarmCategory } from '../../core/colorThemes';
import { useColorScheme } from '../../ui/theme';
import type { ShownRow } from './useRowState';

/** At the edge of an alarm's row, in the colour of its category, if it has one. */
export function CategoryBand({ category }: Pick<ShownRow, 'category'>) {
  const scheme = useColorScheme();
  return category && <View style={[styles.band, { backgroundColor: getColorForAlarmCategory(scheme, category) }]} />;
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: 10,
    borderTopLeftRadius: 10,
    borderBottomLeftRadius: 10,
  },
});
