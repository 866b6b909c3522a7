import { StyleSheet } from 'react-native';
import { colors } from '../../core/colorThemes';
import { I18n } from '../../core/I18n';
import { Touchable } from '../../ui/controls/Touchable';
import { Icon } from '../../ui/icons/Icon';
import { OptionRow } from '../../ui/controls/OptionRow';
import { VolumeSlider, type VolumeSliderProps } from './VolumeSlider';

type VolumeRowProps = VolumeSliderProps & { isPlaying: boolean; onPlayOrStop: () => void };

/** How loud, with the ringtone to try it out. */
export function VolumeRow({ isPlaying, onPlayOrStop, ...slider }: VolumeRowProps) {
  return (
    <OptionRow label={I18n.t('volume')}>
      {slider.value === 0 && <Icon name="ic_volume_off" label={I18n.t('silent')} color={colors.red} />}
      <VolumeSlider {...slider} />
      <Touchable
        aria-label={I18n.t(isPlaying ? 'stopRingtone' : 'playRingtone')}
        onPress={onPlayOrStop}
        style={styles.button}
      >
        <Icon name={isPlaying ? 'ic_pause' : 'ic_play'} color={isPlaying ? colors.orange : colors.green} />
      </Touchable>
    </OptionRow>
  );
}

const styles = StyleSheet.create({
  button: { width: 48, height: 48, marginRight: -12, alignItems: 'center', justifyContent: 'center' },
});
