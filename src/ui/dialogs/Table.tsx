import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Touchable } from '../controls/Touchable';
import { Icon, type IconName } from '../icons/Icon';
import type { NavigationHandle } from '../navigation/stack';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';

type TextCell = {
  type: 'string';
  text: string;
  textStyle?: StyleProp<TextStyle>;
  isLink?: boolean;
  onPress?: (text: string, navigation: NavigationHandle) => void;
};
type ImageCell = { type: 'image'; imageSource: IconName; imageStyle?: { width: number; height: number } };

export type TableCell = TextCell | ImageCell;
export type TableData = { rows: readonly { columns: readonly TableCell[] }[] };

type CellProps = { cell: TableCell; isFirst: boolean; navigation: NavigationHandle };

function Cell({ cell, isFirst, navigation }: CellProps) {
  if (cell.type === 'image') {
    return (
      <View style={[styles.cell, styles.centered]}>
        <Icon name={cell.imageSource} {...cell.imageStyle} />
      </View>
    );
  }
  const { text, textStyle, isLink, onPress } = cell;
  const place = isFirst ? styles.firstCell : [styles.cell, styles.centered];
  const content = <MyText style={[styles.text, isFirst && styles.firstText, textStyle]}>{text}</MyText>;
  return isLink ? (
    <Touchable role="link" style={place} onPress={() => onPress?.(text, navigation)}>
      {content}
    </Touchable>
  ) : (
    <View style={place}>{content}</View>
  );
}

/** Rows of texts and pictures, every second one tinted. */
export function Table({ data, navigation }: { data: TableData; navigation: NavigationHandle }) {
  const { lightTint, textBackgroundColor } = useColorTheme();
  return (
    <View style={styles.table}>
      {data.rows.map(({ columns }, row) => (
        <View key={row} style={[styles.row, { backgroundColor: row % 2 === 1 ? lightTint : textBackgroundColor }]}>
          {columns.map((cell, column) => (
            <Cell key={column} cell={cell} isFirst={column === 0} navigation={navigation} />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { padding: 10 },
  row: { flexDirection: 'row', justifyContent: 'space-evenly', marginHorizontal: -10 },
  cell: { flex: 1 },
  centered: { alignItems: 'center', justifyContent: 'center' },
  firstCell: { flex: 1.5, justifyContent: 'center' },
  text: { padding: 10, textAlign: 'center' },
  firstText: { textAlign: 'left' },
});
