import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '../../core/I18n';
import { Separator } from '../../ui/controls/lines';
import { OptionRow, SwitchRow } from '../../ui/controls/OptionRow';
import { ScrollPage } from '../../ui/frames/ScrollPage';
import { useEditPage } from '../../ui/frames/useEditPage';
import type { ScreenProps } from '../../ui/navigation/stack';
import { allowCriticalAlerts } from '../../ui/phone/criticalAlerts';
import { MyText } from '../../ui/texts/MyText';
import { VolumeSlider } from './VolumeSlider';

/** Whether alarms ring on an iPhone that is muted, and how loud. */
export function CriticalAlertsConfigurationScreen({ route }: ScreenProps<'CriticalAlertsConfigurationScreen'>) {
  const { onSave, ...given } = route.params;
  const [enabled, setEnabled] = useState(given.enabled);
  const [volume, setVolume] = useState(given.volume);

  useEditPage({
    isChanged: enabled !== given.enabled || volume !== given.volume,
    onSave: () => onSave({ enabled, volume }),
    saveLabel: 'next',
  });

  const change = async (isOn: boolean) => setEnabled(isOn && (await allowCriticalAlerts()));
  return (
    <ScrollPage>
      <MyText style={styles.state}>{I18n.t(enabled ? 'criticalAlertsEnabled' : 'criticalAlertsDisabled')}</MyText>
      <Separator />
      <SwitchRow label={I18n.t('criticalAlerts')} value={enabled} onChange={(isOn) => void change(isOn)} />
      {enabled && (
        <OptionRow label={I18n.t('volume')}>
          <VolumeSlider value={volume} lowest={10} step={10} onChange={setVolume} />
        </OptionRow>
      )}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({ state: { padding: 15 } });
