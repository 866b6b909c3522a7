import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { colors } from '../../core/colorThemes';
import { AlertDurations } from '../../core/constants/options';
import { GlobalConfig } from '../../core/GlobalConfig';
import { on } from '../../platform/phone';
import { Touchable } from '../controls/Touchable';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { noticeBars } from './noticeBars';
import type { ActionBarOptions } from './options';

/** Links to act on what it says. The page below can be used. */
export function NoticeBar({ notice }: { notice: ActionBarOptions }) {
  const { message, messageStyle, actions, duration } = notice;
  const { primary } = useColorTheme();

  const close = () => noticeBars.remove(notice);
  const closeByItself = useEffectEvent(close);
  useEffect(() => {
    GlobalConfig.displayingOverlays += 1;
    const timer = setTimeout(closeByItself, (duration || AlertDurations.SHORT) * 1000);
    const stopListening = on('appState', (state) => state === 'background' && closeByItself());
    return () => {
      clearTimeout(timer);
      stopListening();
      GlobalConfig.displayingOverlays -= 1;
    };
  }, [duration]);

  return (
    <Pressable role="status" accessible={false} tabIndex={-1} onPress={close} style={styles.bar}>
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
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  message: { flex: 1, minWidth: 0, paddingHorizontal: 15, paddingVertical: 10, color: colors.white },
  action: { paddingVertical: 20, paddingHorizontal: 10 },
  actionLabel: { fontWeight: 'bold' },
});
