import { Children, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '../../core/I18n';
import type { TextKey } from '../../i18n/en';
import { HorizontalLine } from '../../ui/controls/lines';
import { Touchable } from '../../ui/controls/Touchable';
import { Tile } from '../../ui/frames/TilePage';
import { Icon, type LineIconName } from '../../ui/icons/Icon';
import { MyText, PText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

type SettingsRowProps = {
  icon: LineIconName;
  label: TextKey;
  /** What is chosen at present. */
  value?: string;
  opensPage?: boolean;
  onPress: () => void;
};

export function SettingsRow({ icon, label, value, opensPage = false, onPress }: SettingsRowProps) {
  const { darkTint } = useColorTheme();
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Icon name={icon} />
      <MyText style={styles.label}>{I18n.t(label)}</MyText>
      {value && <PText style={{ color: darkTint }}>{value}</PText>}
      {opensPage && <Icon name="ic_chevron" size={18} color={darkTint} />}
    </Touchable>
  );
}

/** Holds the rows that belong together. */
export function SettingsTile({ children }: { children: ReactNode }) {
  return (
    <Tile style={styles.tile}>
      {Children.map(Children.toArray(children), (row, index) => (
        <>
          {index > 0 && <HorizontalLine style={styles.line} />}
          {row}
        </>
      ))}
    </Tile>
  );
}

const styles = StyleSheet.create({
  tile: { padding: 0 },
  row: { minHeight: 49, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  label: { flex: 1, paddingVertical: 5 },
  line: { marginLeft: 49 },
});
