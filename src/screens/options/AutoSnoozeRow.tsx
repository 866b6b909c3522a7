import { StyleSheet } from 'react-native';
import { I18n } from '../../core/I18n';
import type { RingerSettings } from '../../model/records/ringer';
import { MySwitch } from '../../ui/controls/MySwitch';
import { Touchable } from '../../ui/controls/Touchable';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { OptionRow } from '../../ui/controls/OptionRow';
import { getAutoSnoozeText } from './ringerTexts';

type AutoSnoozeRowProps = {
  settings: RingerSettings;
  isGlobal: boolean;
  onSwitch: (isOn: boolean) => void;
  onOpen: () => void;
};

/** Switches the snoozing on and off, and opens the rest of it. */
export function AutoSnoozeRow({ settings, isGlobal, onSwitch, onOpen }: AutoSnoozeRowProps) {
  const { darkTint, primary } = useColorTheme();
  const label = I18n.t(isGlobal ? 'autoSnooze' : 'autoSnoozePerAlarm');
  return (
    <OptionRow>
      <Touchable onPress={onOpen} style={styles.texts}>
        <MyText>{label}</MyText>
        {settings.autoSnooze && (
          <MyText style={{ color: darkTint }}>
            {getAutoSnoozeText(settings)} <MyText style={{ color: primary }}>{I18n.t('changeParanthesis')}</MyText>
          </MyText>
        )}
      </Touchable>
      <MySwitch aria-label={label} value={settings.autoSnooze} onValueChange={onSwitch} />
    </OptionRow>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1, minHeight: 48, justifyContent: 'center', paddingVertical: 5 } });
