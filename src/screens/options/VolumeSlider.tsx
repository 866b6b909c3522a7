import { useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { I18n } from '../../core/I18n';
import { steppedByArrows } from '../../ui/keyPresses';
import { useColorTheme } from '../../ui/theme';

const STEP = 20;
const THUMB = 20;

const limit = (percent: number): number => Math.min(Math.max(Math.round(percent / STEP) * STEP, 0), 100);

export type VolumeSliderProps = {
  /** Percent. */
  value: number;
  /** While the finger moves. */
  onMove: (value: number) => void;
  onChange: (value: number) => void;
};

export function VolumeSlider({ value, onMove, onChange }: VolumeSliderProps) {
  const { primary, mediumTint } = useColorTheme();
  const [moved, setMoved] = useState<number>();
  const place = useRef({ left: 0, width: 1 });
  const shown = moved ?? value;

  const move = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    const { left, width } = place.current;
    const next = limit(((pageX - left - THUMB / 2) / (width - THUMB)) * 100);
    if (next !== shown) {
      setMoved(next);
      onMove(next);
    }
  };
  const begin = (event: GestureResponderEvent) => {
    const { pageX, locationX } = event.nativeEvent;
    place.current.left = pageX - locationX;
    move(event);
  };
  const finish = () => {
    setMoved(undefined);
    onChange(shown);
  };
  const step = (by: 1 | -1) => {
    const next = limit(value + by * STEP);
    onMove(next);
    onChange(next);
  };

  const part = `${shown}%` as const;
  return (
    <View
      role="slider"
      aria-label={I18n.t('volume')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={shown}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      {...steppedByArrows(step)}
      onLayout={({ nativeEvent }) => (place.current.width = nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={move}
      onResponderRelease={finish}
      onResponderTerminate={finish}
      style={styles.area}
    >
      <View style={styles.path}>
        <View style={[styles.line, { backgroundColor: mediumTint }]} />
        <View style={[styles.line, { width: part, backgroundColor: primary }]} />
        <View style={[styles.thumb, { left: part, backgroundColor: primary }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { width: '33%', height: 48, justifyContent: 'center', paddingHorizontal: THUMB / 2 },
  path: { height: THUMB, justifyContent: 'center', pointerEvents: 'none' },
  line: { position: 'absolute', width: '100%', height: 4, borderRadius: 2 },
  thumb: { position: 'absolute', width: THUMB, height: THUMB, marginLeft: -THUMB / 2, borderRadius: THUMB / 2 },
});
