import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { useTopDialog } from './alarmCover';
import { openPanels } from './openPanels';
import { toasts, type Toast } from './toastList';
import { TopLayer } from './TopLayer';

const FADING = 150;

const BELOW_HEADER = 60;
/** The highest are the choices of the round button, which lie over the tabs. */
const ABOVE_BUTTONS = 270;
const BELOW_PANELS = 80;

/** Fades in, and out again by the end of its time. */
function useFading(duration: number): Animated.Value {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fadeTo = (toValue: number) => Animated.timing(opacity, { toValue, duration: FADING, useNativeDriver: false });
    const fading = Animated.sequence([fadeTo(0.9), Animated.delay(duration - 2 * FADING), fadeTo(0)]);
    fading.start();
    return () => fading.stop();
  }, [opacity, duration]);
  return opacity;
}

function ToastTile({ toast }: { toast: Toast }) {
  const { textColor, textBackgroundColor } = useColorTheme();
  const opacity = useFading(toast.duration);
  return (
    <Animated.View style={{ opacity }}>
      <Pressable
        role="status"
        tabIndex={-1}
        onPress={() => toasts.remove(toast)}
        style={[styles.toast, { backgroundColor: textColor }]}
      >
        <MyText style={[styles.text, { color: textBackgroundColor }]}>{toast.message}</MyText>
      </Pressable>
    </Animated.View>
  );
}

/** A panel or dialog has its buttons in the middle of the window, and a ringing alarm, which hides them, at its edge. */
function useDistance(): number {
  const { dialog, isCovered } = useTopDialog();
  const hasPanel = openPanels.useItems().length > 0;
  return !isCovered && (dialog || hasPanel) ? BELOW_PANELS : ABOVE_BUTTONS;
}

/** Toasts that come together stand one above the other. */
export function Toasts() {
  const shown = toasts.useItems();
  const distance = useDistance();
  const { top, bottom } = useSafeAreaInsets();
  if (shown.length === 0) {
    return null;
  }
  const isAtTop = (toast: Toast) => toast.isAtTop;
  const tiles = (list: Toast[]) => list.map((toast) => <ToastTile key={toasts.getKey(toast)} toast={toast} />);
  return (
    <TopLayer>
      <View style={[styles.column, { top: top + BELOW_HEADER }]}>{tiles(shown.filter(isAtTop))}</View>
      <View style={[styles.column, { bottom: bottom + distance }]}>
        {tiles(shown.filter((toast) => !isAtTop(toast)))}
      </View>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', left: 20, right: 20, alignItems: 'center', gap: 10, pointerEvents: 'box-none' },
  toast: { paddingVertical: 12, paddingHorizontal: 18, borderRadius: 10 },
  text: { textAlign: 'center' },
});
