import { useState } from 'react';
import isEqual from 'react-fast-compare';
import { AlertDurations, RingtoneDurations } from '../../core/constants/options';
import { GlobalConfig } from '../../core/GlobalConfig';
import { I18n } from '../../core/I18n';
import { phone } from '../../core/phone';
import { shorten } from '../../core/texts/StringUtils';
import { getRingtoneName } from '../../model/alarm/ringerSettings';
import type { RingerSettings } from '../../model/records/ringer';
import { usePageToast } from '../../ui/dialogs/usePageToast';
import { ScrollPage } from '../../ui/frames/ScrollPage';
import { useEditPage } from '../../ui/frames/useEditPage';
import { push, type ScreenProps } from '../../ui/navigation/stack';
import { OpeningRow, SwitchRow } from '../../ui/controls/OptionRow';
import { showAlert } from '../../ui/dialogs/alerts';
import { showPicker } from '../../ui/pickers/showPickers';
import { ConfiguredSwitch } from './ConfiguredSwitch';
import { CriticalAlertsRow } from './CriticalAlertsRow';
import { getAutoSnoozeText, getRingLengthText } from './ringerTexts';
import { useMediaVolume } from './useMediaVolume';
import { usePreview } from './usePreview';
import { VolumeRow } from './VolumeRow';

/** A shorter ring is over before the alarm's title has been said. */
const SHORTEST_TO_ANNOUNCE = 5000;

/** Whether to go on with settings by which the title is never heard. */
function isMeant({ ringtoneDuration, announceAlarmName }: RingerSettings): Promise<boolean> | true {
  if (ringtoneDuration >= SHORTEST_TO_ANNOUNCE || !announceAlarmName) {
    return true;
  }
  return new Promise((resolve) => {
    const buttons = [
      { text: I18n.t('cancel'), onPress: () => resolve(false) },
      { text: I18n.t('ok'), onPress: () => resolve(true) },
    ];
    showAlert(I18n.t('cantAnnounceAlarmTitle'), I18n.t('ringtoneDurationIsSmall'), buttons, false);
  });
}

/** How one alarm rings, or all that have no settings of their own. iPhones leave less to choose. */
export function SelectRingerSettingsScreen({ navigation, route }: ScreenProps<'SelectRingerSettingsScreen'>) {
  const { ringerSettings, onSaveRingerSettings, isGlobal = false } = route.params;
  const [settings, setSettings] = useState(ringerSettings);
  const change = (changes: Partial<RingerSettings>) => setSettings((now) => ({ ...now, ...changes }));
  const preview = usePreview();
  const tell = usePageToast();
  const setMediaVolume = useMediaVolume(settings.volume);

  useEditPage({
    isChanged: !isEqual(settings, ringerSettings),
    async onSave() {
      preview.stop();
      const isSaved = await isMeant(settings);
      if (isSaved) {
        onSaveRingerSettings(settings);
      }
      return isSaved;
    },
    saveLabel: isGlobal ? 'save' : 'next',
    backKeyDiscards: true,
  });

  const chooseRingtone = () =>
    push(navigation, 'SelectAlarmRingtoneScreen', {
      selectedRingtone: settings.alarmRingtone,
      ringtones: GlobalConfig.ringtones,
      onSaveAlarmRingtone: (alarmRingtone) => change({ alarmRingtone }),
      isGlobal,
    });
  const chooseLength = () => {
    preview.stop();
    showPicker<number>(
      navigation,
      { title: I18n.t('ringtoneDuration'), items: RingtoneDurations, selectedItemValue: settings.ringtoneDuration },
      (ringtoneDuration) => change({ ringtoneDuration }),
    );
  };
  const configureSnooze = () =>
    push(navigation, 'AutoSnoozeConfigurationScreen', {
      enabled: settings.autoSnooze,
      duration: settings.autoSnoozeDuration,
      count: settings.autoSnoozeCount,
      isGlobal,
      onSave: ({ enabled, duration, count }) =>
        change({ autoSnooze: enabled, autoSnoozeDuration: duration, autoSnoozeCount: count }),
    });
  const changeQuietly = (changes: Partial<RingerSettings>) => {
    preview.stop();
    change(changes);
  };
  const announce = (announceAlarmName: boolean) => {
    change({ announceAlarmName });
    if (announceAlarmName) {
      tell({ message: I18n.t('ttsHelperText'), duration: AlertDurations.VERY_LONG });
    }
  };

  const isAndroid = phone.os === 'android';
  return (
    <ScrollPage>
      <OpeningRow
        label={I18n.t('alarmRingtone')}
        value={shorten(getRingtoneName(settings.alarmRingtone), 20)}
        onPress={chooseRingtone}
      />
      {isAndroid && (
        <>
          <OpeningRow
            label={I18n.t('ringtoneDuration')}
            value={getRingLengthText(settings.ringtoneDuration)}
            onPress={chooseLength}
          />
          <VolumeRow
            value={settings.volume}
            onMove={setMediaVolume}
            onChange={(volume) => change({ volume })}
            isPlaying={preview.isPlaying}
            onPlayOrStop={() => (preview.isPlaying ? preview.stop() : preview.play(settings.alarmRingtone, true))}
          />
          <SwitchRow
            label={I18n.t('vibrate')}
            value={settings.vibrate}
            onChange={(vibrate) => changeQuietly({ vibrate })}
          />
        </>
      )}
      <ConfiguredSwitch
        label={I18n.t(isGlobal ? 'autoSnooze' : 'autoSnoozePerAlarm')}
        value={settings.autoSnooze}
        summary={getAutoSnoozeText(settings)}
        onSwitch={(autoSnooze) => changeQuietly({ autoSnooze })}
        onOpen={configureSnooze}
      />
      {isAndroid ? (
        <>
          <SwitchRow
            label={I18n.t('ringOnVibrate')}
            value={settings.ringOnVibrate}
            onChange={(ringOnVibrate) => changeQuietly({ ringOnVibrate })}
          />
          <SwitchRow label={I18n.t('announceAlarmName')} value={settings.announceAlarmName} onChange={announce} />
        </>
      ) : (
        <CriticalAlertsRow settings={settings} isGlobal={isGlobal} onChange={change} />
      )}
    </ScrollPage>
  );
}
