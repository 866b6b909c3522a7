import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/controls/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { MyText, SecondaryText } from '../../../ui/texts/MyText';
import { useColorTheme } from '../../../ui/theme';

/** What a panel of fields gets to show one repetition and to change it. */
export type PanelProps = {
  repeat: string;
  /** The alarm's date, from which it repeats. */
  date: number;
  onChange: (repeat: string) => void;
};

type BlockProps = {
  isChosen: boolean;
  /** Shown below the row. */
  details?: ReactNode;
};

type PanelBlockProps = BlockProps & {
  children: ReactNode;
  /** A tap anywhere in the block, but not in one of its fields. */
  onPressBeside: () => void;
};

function Mark() {
  const { darkTint } = useColorTheme();
  return <Icon name="ic_done" size={15} color={darkTint} />;
}

/** One way to repeat, in a row of fields. It is no button: a screen reader would not find the fields in one. */
export function PanelBlock({ isChosen, details, children, onPressBeside }: PanelBlockProps) {
  const { screenBackgroundColor, listItemSelectedColor } = useColorTheme();
  return (
    <View
      onStartShouldSetResponder={() => true}
      onResponderRelease={onPressBeside}
      style={{ backgroundColor: isChosen ? listItemSelectedColor : screenBackgroundColor }}
    >
      <View style={styles.row}>
        <View style={styles.fields}>{children}</View>
        {isChosen && <Mark />}
      </View>
      {details && <View style={styles.details}>{details}</View>}
    </View>
  );
}

type ChoiceProps = BlockProps & { label: string; onPress: () => void };

/** One way to repeat that a tap chooses. */
export function Choice({ label, isChosen, details, onPress }: ChoiceProps) {
  const { screenBackgroundColor, listItemSelectedColor } = useColorTheme();
  const choose = () => {
    Keyboard.dismiss();
    onPress();
  };
  return (
    <View style={{ backgroundColor: isChosen ? listItemSelectedColor : screenBackgroundColor }}>
      <Touchable role="radio" aria-checked={isChosen} onPress={choose} style={styles.row}>
        <MyText style={styles.label}>{label}</MyText>
        {isChosen && <Mark />}
      </Touchable>
      {details && <View style={styles.details}>{details}</View>}
    </View>
  );
}

export const Preview = ({ children }: { children: string }) => (
  <SecondaryText style={styles.preview}>{children}</SecondaryText>
);

const styles = StyleSheet.create({
  row: { minHeight: 49, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  /** In a second line where one is too short. */
  fields: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5, paddingVertical: 5 },
  label: { flex: 1, paddingVertical: 5 },
  details: { paddingHorizontal: 15, paddingBottom: 15, gap: 5 },
  preview: { fontSize: 16, lineHeight: 22 },
});
