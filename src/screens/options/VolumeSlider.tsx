import { useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { I18n } from '../../core/I18n';
import { steppedByArrows } from '../../ui/keyPresses';
import { useColorTheme } from '../../ui/theme';

const THUMB = 20;

export type VolumeSliderProps = {
  /** Percent. */
  value: number;
  lowest?: number;
  step?: number;
  /** While the finger moves. */
  onMove?: (value: number) => void;
  onChange: (value: number) => void;
};

export function VolumeSlider({ value, lowest = 0, step = 20, onMove, onChange }: VolumeSliderProps) {
  const { primary, mediumTint } = useColorTheme();
  const [moved, setMoved] = useState<number>();
  const place = useRef({ left: 0, width: 1 });
  const shown = moved ?? value;
  const limit = (percent: number) => Math.min(Math.max(Math.round(percent / step) * step, lowest), 100);

  const move = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    const { left, width } = place.current;
    const next = limit(lowest + ((pageX - left - THUMB / 2) / (width - THUMB)) * (100 - lowest));
    if (next !== shown) {
      setMoved(next);
      onMove?.(next);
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
  const moveBy = (steps: 1 | -1) => {
    const next = limit(value + steps * step);
    onMove?.(next);
    onChange(next);
  };

  const part = `${(Math.max(shown - lowest, 0) / (100 - lowest)) * 100}%` as const;
  return (
    <View
      role="slider"
      aria-label={I18n.t('volume')}
      aria-valuemin={lowest}
      aria-valuemax={100}
      aria-valuenow={shown}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => moveBy(nativeEvent.actionName === 'increment' ? 1 : -1)}
      {...steppedByArrows(moveBy)}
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
