import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HorizontalLine } from './lines';
import { MySwitch } from './MySwitch';
import { Touchable } from './Touchable';
import { Icon } from '../icons/Icon';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';

type OptionRowProps = { label?: string; children: ReactNode };

/** A setting by its name, and at the right end what changes it. */
export function OptionRow({ label, children }: OptionRowProps) {
  return (
    <>
      <View style={styles.row}>
        {label && <MyText style={styles.label}>{label}</MyText>}
        {children}
      </View>
      <HorizontalLine />
    </>
  );
}

type OpeningRowProps = { label: string; value: string; onPress: () => void };

/** Opens the choices for the setting. */
export function OpeningRow({ label, value, onPress }: OpeningRowProps) {
  const { darkTint } = useColorTheme();
  return (
    <Touchable onPress={onPress}>
      <OptionRow label={label}>
        <MyText style={{ color: darkTint }}>{value}</MyText>
        <Icon name="ic_chevron" size={18} color={darkTint} />
      </OptionRow>
    </Touchable>
  );
}

type SwitchRowProps = { label: string; value: boolean; onChange: (value: boolean) => void };

export function SwitchRow({ label, value, onChange }: SwitchRowProps) {
  return (
    <OptionRow label={label}>
      <MySwitch aria-label={label} value={value} onValueChange={onChange} />
    </OptionRow>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 49, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  label: { flex: 1, paddingVertical: 5 },
});
