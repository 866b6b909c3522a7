import { useNavigation } from '@react-navigation/native';
import { I18n } from '../../core/I18n';
import type { RingerSettings } from '../../model/records/ringer';
import { InfoButton } from '../../ui/controls/InfoButton';
import { push, type OwnNavigation } from '../../ui/navigation/stack';
import { allowCriticalAlerts } from '../../ui/phone/criticalAlerts';
import { ConfiguredSwitch } from './ConfiguredSwitch';

type CriticalAlertsRowProps = {
  settings: RingerSettings;
  isGlobal: boolean;
  onChange: (changes: Partial<RingerSettings>) => void;
};

/** How an iPhone rings although it is muted, with help for whoever keeps it silent by a Focus. */
export function CriticalAlertsRow({ settings, isGlobal, onChange }: CriticalAlertsRowProps) {
  const navigation = useNavigation<OwnNavigation>();
  const label = I18n.t('ringOnVibrate');

  const change = async (isOn: boolean) => onChange({ criticalAlerts: isOn && (await allowCriticalAlerts()) });
  const open = () =>
    push(navigation, 'CriticalAlertsConfigurationScreen', {
      enabled: settings.criticalAlerts,
      volume: settings.criticalAlertsVolume,
      onSave: ({ enabled, volume }) => onChange({ criticalAlerts: enabled, criticalAlertsVolume: volume }),
    });
  const explain = () => push(navigation, 'IosFocusModeInstructionsScreen', { screenName: label });

  return (
    <ConfiguredSwitch
      label={label}
      value={settings.criticalAlerts}
      summary={I18n.t('percentVolume', { volume: settings.criticalAlertsVolume })}
      warning={I18n.t(isGlobal ? 'criticalAlertsDisabledShortGlobal' : 'criticalAlertsDisabledShort')}
      onSwitch={(isOn) => void change(isOn)}
      onOpen={open}
    >
      <InfoButton label={label} onPress={explain} />
    </ConfiguredSwitch>
  );
}
