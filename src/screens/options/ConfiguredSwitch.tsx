import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '../../core/I18n';
import { MySwitch } from '../../ui/controls/MySwitch';
import { OptionRow } from '../../ui/controls/OptionRow';
import { Touchable } from '../../ui/controls/Touchable';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

type ConfiguredSwitchProps = {
  label: string;
  value: boolean;
  /** What is set behind the row, while it is on. */
  summary: string;
  /** What it means to leave it off. */
  warning?: string;
  onSwitch: (isOn: boolean) => void;
  onOpen: () => void;
  /** Stands before the switch. */
  children?: ReactNode;
};

/** Switches a setting on and off, and opens the rest of it. */
export function ConfiguredSwitch({
  label,
  value,
  summary,
  warning,
  onSwitch,
  onOpen,
  children,
}: ConfiguredSwitchProps) {
  const { darkTint, primary, warningTextColor } = useColorTheme();
  return (
    <OptionRow>
      <Touchable onPress={onOpen} style={styles.texts}>
        <MyText>{label}</MyText>
        {value && (
          <MyText style={{ color: darkTint }}>
            {summary} <MyText style={{ color: primary }}>{I18n.t('changeParanthesis')}</MyText>
          </MyText>
        )}
        {!value && warning && <MyText style={{ color: warningTextColor }}>{warning}</MyText>}
      </Touchable>
      {children}
      <MySwitch aria-label={label} value={value} onValueChange={onSwitch} />
    </OptionRow>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1, minHeight: 48, justifyContent: 'center', paddingVertical: 5 } });
