import { useRef, useState, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '../../core/colorThemes';
import { Touchable } from '../controls/Touchable';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';

const ENTRY_HEIGHT = 50;

type ChoiceListProps = {
  labels: readonly string[];
  onChoose: (index: number) => void;
  /** Marks one entry, -1 for none. Without it the entries are actions and have no marks. */
  chosen?: number;
  /** One entry that warns. */
  red?: number;
};

/** The entries of a dialog, one under the other. */
export function ChoiceList({ labels, onChoose, chosen: chosenAtFirst, red }: ChoiceListProps) {
  const { lightTint, primary, darkTint } = useColorTheme();
  const [chosen, setChosen] = useState(chosenAtFirst);
  const hasMarks = chosenAtFirst !== undefined;
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const showChosen = () => list.current?.scrollTo({ y: ((chosenAtFirst ?? 0) - 2) * ENTRY_HEIGHT, animated: false });
  return (
    <ScrollView ref={list} role={hasMarks ? 'radiogroup' : 'menu'} style={styles.list} onLayout={showChosen}>
      {labels.map((label, index) => (
        <Touchable
          key={index}
          role={hasMarks ? 'radio' : 'menuitem'}
          aria-checked={hasMarks ? index === chosen : undefined}
          pressedColor={lightTint}
          style={styles.entry}
          onPress={() => {
            setChosen(hasMarks ? index : undefined);
            onChoose(index);
          }}
        >
          {hasMarks && (
            <View style={[styles.mark, { borderColor: index === chosen ? primary : darkTint }]}>
              {index === chosen && <View style={[styles.dot, { backgroundColor: primary }]} />}
            </View>
          )}
          <MyText style={[styles.label, index === red && { color: colors.red }]}>{label}</MyText>
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  entry: { minHeight: ENTRY_HEIGHT, paddingHorizontal: 20, flexDirection: 'row', alignItems: 'center', gap: 15 },
  label: { flexShrink: 1, paddingVertical: 5 },
  mark: { width: 20, height: 20, borderRadius: 10, borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
