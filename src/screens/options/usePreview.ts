import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { playPreview } from '../../device/rings/ringSound';
import type { AlarmRingtone } from '../../model/records/ringer';
import { on } from '../../platform/phone';
import type { Stop } from '../../platform/services';

/**
 * Lets the user of a page hear a ringtone. It ends when the page is left or covered, when the user is asked whether to
 * leave, and when the app goes to the background. What else sounds, such as an alarm above the page, goes on.
 */
export function usePreview() {
  const navigation = useNavigation();
  const [isPlaying, setIsPlaying] = useState(false);
  const playing = useRef<Stop>(undefined);

  const stop = useCallback(() => {
    playing.current?.();
    playing.current = undefined;
    setIsPlaying(false);
  }, []);

  const play = (ringtone: AlarmRingtone, loop = false): void => {
    stop();
    playing.current = playPreview(ringtone, { loop, onEnd: () => setIsPlaying(false) });
    setIsPlaying(playing.current !== undefined);
  };

  useFocusEffect(useCallback(() => stop, [stop]));
  useEffect(() => navigation.addListener('beforeRemove', stop), [navigation, stop]);
  useEffect(() => on('appState', (state) => state === 'background' && stop()), [stop]);

  return { isPlaying, play, stop };
}
