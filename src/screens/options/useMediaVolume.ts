import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { borrowMediaVolume } from '../../device/mediaVolume';
import { isInFront, on } from '../../platform/phone';
import type { OwnNavigation } from '../../ui/navigation/stack';
import { hasRingPage } from '../../ui/routes/ringRoute';

/** While the page is open, the phone plays at the volume that it shows, in percent. Gives what changes that at once. */
export function useMediaVolume(percent: number): (percent: number) => void {
  const navigation = useNavigation<OwnNavigation>();
  const isFocused = useIsFocused();
  // In the background the phone may ring by itself.
  const [volume] = useState(() => borrowMediaVolume(() => hasRingPage(navigation) || !isInFront()));
  const set = useCallback((value: number) => volume.set(value / 100), [volume]);
  const setShown = useEffectEvent(() => set(percent));

  useEffect(() => {
    if (isFocused) {
      setShown(); // anew after an alarm that rang above the page
    }
  }, [isFocused]);
  useEffect(() => {
    const stopListening = on('appState', (state) => {
      if (state === 'active') {
        setShown();
      } else if (!hasRingPage(navigation)) {
        volume.putBack();
      }
    });
    return () => {
      stopListening();
      volume.putBack();
    };
  }, [navigation, volume]);
  return set;
}
