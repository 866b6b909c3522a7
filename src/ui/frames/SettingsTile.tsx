import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '../../core/I18n';
import type { TextKey } from '../../i18n/en';
import { HorizontalLine } from '../controls/lines';
import { Touchable } from '../controls/Touchable';
import { Icon, type LineIconName } from '../icons/Icon';
import { MyText, PText, SecondaryText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { Tile } from './TilePage';

type SettingsRowProps = {
  icon?: LineIconName;
  iconSize?: number;
  label: TextKey;
  explanation?: TextKey;
  /** What is chosen at present. */
  value?: string;
  opensPage?: boolean;
  /** Without it the row only tells something. */
  onPress?: () => void;
  /** Follows the label. */
  children?: ReactNode;
  /** A button of its own at the right end. */
  action?: ReactNode;
};

export function SettingsRow({
  icon,
  iconSize = 24,
  label,
  explanation,
  value,
  opensPage = false,
  onPress,
  children,
  action,
}: SettingsRowProps) {
  const { darkTint } = useColorTheme();
  const content = (
    <>
      {icon && <Icon name={icon} size={iconSize} />}
      <View style={styles.texts}>
        <View style={styles.labelled}>
          <MyText style={styles.label}>{I18n.t(label)}</MyText>
          {children}
        </View>
        {explanation && <SecondaryText>{I18n.t(explanation)}</SecondaryText>}
      </View>
      {action}
      {value && <PText style={{ color: darkTint }}>{value}</PText>}
      {opensPage && <Icon name="ic_chevron" size={18} color={darkTint} />}
    </>
  );
  if (!onPress) {
    return <View style={styles.row}>{content}</View>;
  }
  // A button within the row would have its own name read out with the row's.
  const ownName = children ? ({ role: 'link', 'aria-label': I18n.t(label) } as const) : undefined;
  return (
    <Touchable {...ownName} onPress={onPress} style={styles.row}>
      {content}
    </Touchable>
  );
}

type SettingsTileProps = {
  children: ReactNode;
  /** From the tile's edge. The lines between the rows start there, too. */
  textStart?: number;
};

/** Holds the rows that belong together. */
export function SettingsTile({ children, textStart = 49 }: SettingsTileProps) {
  return (
    <Tile style={styles.tile}>
      {Children.map(Children.toArray(children), (row, index) => (
        <>
          {index > 0 && <HorizontalLine style={{ marginLeft: textStart }} />}
          {row}
        </>
      ))}
    </Tile>
  );
}

const styles = StyleSheet.create({
  tile: { padding: 0 },
  row: { minHeight: 49, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  texts: { flex: 1, paddingVertical: 10, gap: 3 },
  labelled: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flexShrink: 1 },
});
