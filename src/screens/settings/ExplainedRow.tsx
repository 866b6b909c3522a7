import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '../../core/I18n';
import type { TextKey } from '../../i18n/en';
import { InfoButton } from '../../ui/controls/InfoButton';
import { MySwitch } from '../../ui/controls/MySwitch';
import { OptionRow } from '../../ui/controls/OptionRow';
import { Touchable } from '../../ui/controls/Touchable';
import { showTooltip } from '../../ui/dialogs/tooltip';
import { Icon } from '../../ui/icons/Icon';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

type Explained = { label: TextKey; title?: TextKey; explanation: TextKey };

type ExplainedRowProps = Explained & { value?: string; children: ReactNode };

/** A setting with a button that explains it, and at the right end what changes it. */
function ExplainedRow({ label, title, explanation, value, children }: ExplainedRowProps) {
  const { primary } = useColorTheme();
  const navigation = useNavigation();
  const explain = () => showTooltip(navigation, title ? I18n.t(title) : '', I18n.t(explanation));
  return (
    <OptionRow>
      <View style={styles.texts}>
        <View style={styles.label}>
          <MyText style={styles.name}>{I18n.t(label)}</MyText>
          <InfoButton label={I18n.t(label)} onPress={explain} />
        </View>
        {value && <MyText style={{ color: primary }}>{value}</MyText>}
      </View>
      {children}
    </OptionRow>
  );
}

type ExplainedSwitchProps = Explained & { value: boolean; onChange: (value: boolean) => void };

export function ExplainedSwitch({ value, onChange, ...explained }: ExplainedSwitchProps) {
  return (
    <ExplainedRow {...explained}>
      <MySwitch aria-label={I18n.t(explained.label)} value={value} onValueChange={onChange} />
    </ExplainedRow>
  );
}

type ExplainedChoiceProps = Explained & { value: string; onPress: () => void };

/** Opens the choices for the setting. */
export function ExplainedChoice({ onPress, ...explained }: ExplainedChoiceProps) {
  const { darkTint } = useColorTheme();
  return (
    <Touchable role="link" aria-label={`${I18n.t(explained.label)}: ${explained.value}`} onPress={onPress}>
      <ExplainedRow {...explained}>
        <Icon name="ic_chevron" size={18} color={darkTint} />
      </ExplainedRow>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, paddingVertical: 10, gap: 3 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flexShrink: 1 },
});
