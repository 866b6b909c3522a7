import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { toasts, type Toast } from './toastList';

const FADING = 150;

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

export function ToastTile({ toast }: { toast: Toast }) {
  const { textColor, textBackgroundColor } = useColorTheme();
  const opacity = useFading(toast.duration);
  return (
    <Animated.View style={[styles.place, { opacity }]}>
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

const styles = StyleSheet.create({
  place: { alignSelf: 'center', marginHorizontal: 20, marginBottom: 10 },
  toast: { paddingVertical: 12, paddingHorizontal: 18, borderRadius: 10 },
  text: { textAlign: 'center' },
});
