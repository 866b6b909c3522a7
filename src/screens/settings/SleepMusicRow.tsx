import { colors } from '../../core/colorThemes';
import { I18n } from '../../core/I18n';
import { stopSleepMusic, useIsSleepMusicOn } from '../../device/sleepMusic';
import { InfoButton } from '../../ui/controls/InfoButton';
import { Touchable } from '../../ui/controls/Touchable';
import { showAlert } from '../../ui/dialogs/alerts';
import { showTooltip } from '../../ui/dialogs/tooltip';
import { SettingsRow } from '../../ui/frames/SettingsTile';
import { Icon } from '../../ui/icons/Icon';
import { push, type OwnNavigation } from '../../ui/navigation/stack';
import { readSleepMusic } from './sleepSounds';

const stopAfter = (question: 'restartSleepTimer' | 'stopSleepTimer', goOn?: () => void): void => {
  const stop = () => {
    stopSleepMusic();
    goOn?.();
  };
  showAlert(I18n.t('ongoingSleepTimer'), I18n.t(question), [
    { text: I18n.t('no') },
    { text: I18n.t('yes'), onPress: stop },
  ]);
};

/** Sounds to fall asleep by, and whether one plays. */
export function SleepMusicRow({ stack }: { stack: OwnNavigation }) {
  const isOn = useIsSleepMusicOn();
  const choose = async () => push(stack, 'SleepTimerScreen', await readSleepMusic());
  const open = () => void choose();
  return (
    <SettingsRow
      icon="ic_music"
      label="sleepTimer"
      {...(isOn && { explanation: 'ongoingSleepTimer' })}
      opensPage
      onPress={() => (isOn ? stopAfter('restartSleepTimer', open) : open())}
      action={
        isOn && (
          <Touchable aria-label={I18n.t('stopSleepMusic')} onPress={() => stopAfter('stopSleepTimer')}>
            <Icon name="ic_pause" color={colors.red} />
          </Touchable>
        )
      }
    >
      <InfoButton
        label={I18n.t('sleepTimer')}
        onPress={() => showTooltip(stack, I18n.t('sleepTimer'), I18n.t('sleepMusicTooltip'))}
      />
    </SettingsRow>
  );
}
