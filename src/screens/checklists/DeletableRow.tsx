import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../core/colorThemes';
import { HorizontalLine } from '../../ui/controls/lines';
import { Icon } from '../../ui/icons/Icon';
import { pressedByDelete } from '../../ui/keyPresses';
import { SlidingRow } from '../../ui/lists/SlidingRow';
import { useColorTheme } from '../../ui/theme';
import { askFirst } from './askFirst';

/** The rows of a list stand in one tile. */
export type PlaceInTile = { isFirst: boolean; isLast: boolean };

export function placeInTile<Row extends object>(rows: readonly Row[]): (Row & PlaceInTile)[] {
  return rows.map((row, place) => ({ ...row, isFirst: place === 0, isLast: place === rows.length - 1 }));
}

type DeletableRowProps = PlaceInTile & {
  children: ReactNode;
  question: string;
  onDelete: () => void;
  /** Shows what the question is about. */
  staysOpen?: boolean;
};

/** Slid to the left, it asks whether to delete what it shows. */
export function DeletableRow({ children, question, onDelete, staysOpen = false, isFirst, isLast }: DeletableRowProps) {
  const { textBackgroundColor, tileShadowColor } = useColorTheme();
  const [isOpen, setIsOpen] = useState(false);
  const ask = () => {
    setIsOpen(staysOpen);
    askFirst(question, onDelete, () => setIsOpen(false));
  };
  const ground = { backgroundColor: textBackgroundColor };
  return (
    <View
      {...pressedByDelete(ask)}
      style={[
        styles.tile,
        ground,
        { boxShadow: `0 1px 2px ${tileShadowColor}59` },
        isFirst && styles.first,
        isLast && styles.last,
      ]}
    >
      <SlidingRow
        panel={
          <View style={styles.panel}>
            <Icon name="ic_delete_tall" color={colors.white} />
          </View>
        }
        panelWidth={120}
        isOpen={isOpen}
        onOpen={ask}
        onClose={() => setIsOpen(false)}
      >
        <View style={ground}>
          {!isFirst && <HorizontalLine style={styles.line} />}
          {children}
        </View>
      </SlidingRow>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { marginHorizontal: 10, overflow: 'hidden' },
  first: { marginTop: 10, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  last: { marginBottom: 10, borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.red },
  line: { marginLeft: 15 },
});
