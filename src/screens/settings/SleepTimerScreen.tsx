import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { playSleepMusic } from '../../device/sleepMusic';
import { SegmentedControlComp } from '../../ui/controls/SegmentedControlComp';
import { OverlayPanel } from '../../ui/frames/OverlayPanel';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { DurationPanel } from '../../widgets/duration/DurationPanel';
import { keepSleepMusic, sleepSounds } from './sleepSounds';

/** For how long to play which sound. It goes on once the panel has closed. */
export function SleepTimerScreen({ navigation, route }: ScreenProps<'SleepTimerScreen'>) {
  const [musicIndex, setMusicIndex] = useState(route.params.musicIndex);
  const title = I18n.t('sleepTimerTitle');
  const close = () => removeRoute(navigation, route.key);
  const play = (duration: number) => {
    playSleepMusic({ type: 'inbuilt', value: sleepSounds[musicIndex]?.value ?? '' }, duration);
    void logEvent(UserAnalyticsEvents.START_SLEEP_TIMER);
    void keepSleepMusic({ duration, musicIndex });
    close();
  };
  return (
    <OverlayPanel label={title} onEscape={close}>
      <DurationPanel
        title={title}
        initialDuration={route.params.duration}
        saveTitle={I18n.t('play')}
        onSaveDuration={play}
        onCancel={close}
        below={
          <SegmentedControlComp
            values={sleepSounds.map(({ label }) => label)}
            selectedIndex={musicIndex}
            onChange={(_, index) => setMusicIndex(index)}
            style={styles.sounds}
          />
        }
      />
    </OverlayPanel>
  );
}

const styles = StyleSheet.create({ sounds: { marginBottom: 10 } });
