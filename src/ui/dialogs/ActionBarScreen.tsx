import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../../core/colorThemes';
import { AlertDurations, AlertPositions } from '../../core/constants/options';
import { GlobalConfig } from '../../core/GlobalConfig';
import { on } from '../../platform/phone';
import { Touchable } from '../controls/Touchable';
import { removeRoute, type ScreenProps } from '../navigation/stack';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';

/** A notice at the edge of the window, with links to act on it. It goes by itself. */
export function ActionBarScreen({ navigation, route }: ScreenProps<'ActionBarScreen'>) {
  const { message, messageStyle, actions, duration, position, onClose } = route.params;
  const { primary } = useColorTheme();
  const insets = useSafeAreaInsets();
  const isAtTop = position === AlertPositions.TOP;
  const edge = isAtTop ? { top: 0, paddingTop: insets.top } : { bottom: insets.bottom };

  // Another screen may have opened above the bar: only the bar itself goes.
  const close = () => removeRoute(navigation, route.key);
  const closeByItself = useEffectEvent(close);
  const tellClosed = useEffectEvent(() => onClose?.());

  useEffect(() => {
    GlobalConfig.displayingOverlays += 1;
    const timer = setTimeout(closeByItself, (duration || AlertDurations.SHORT) * 1000);
    const stopListening = on('appState', (state) => state === 'background' && closeByItself());
    return () => {
      clearTimeout(timer);
      stopListening();
      GlobalConfig.displayingOverlays -= 1;
      tellClosed();
    };
  }, [duration]);

  return (
    <View style={styles.window}>
      {/* The bar's route covers the screen below, which must not seem dead. */}
      <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={close} />
      <View role="status" style={[styles.bar, edge]}>
        <MyText style={[styles.message, messageStyle]}>{message}</MyText>
        {actions.map(({ text, onPress }, place) => (
          <Touchable
            key={place}
            style={styles.action}
            onPress={() => {
              close();
              onPress();
            }}
          >
            <MyText style={[styles.actionLabel, { color: primary }]}>{text.toUpperCase()}</MyText>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  message: { flex: 1, minWidth: 0, paddingHorizontal: 15, paddingVertical: 10, color: colors.white },
  action: { paddingVertical: 20, paddingHorizontal: 10 },
  actionLabel: { fontWeight: 'bold' },
});
