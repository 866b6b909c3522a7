import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../../core/colorThemes';
import { AlertDurations, AlertPositions } from '../../core/constants/options';
import { GlobalConfig } from '../../core/GlobalConfig';
import { on } from '../../platform/phone';
import { Touchable } from '../controls/Touchable';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { noticeBars } from './noticeBars';
import type { ActionBarOptions } from './options';
import { TopLayer } from './TopLayer';

function Bar({ notice }: { notice: ActionBarOptions }) {
  const { message, messageStyle, actions, duration, position } = notice;
  const { primary } = useColorTheme();
  const insets = useSafeAreaInsets();
  const isAtTop = position === AlertPositions.TOP;
  const edge = isAtTop ? { top: 0, paddingTop: insets.top } : { bottom: insets.bottom };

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
    <Pressable role="status" accessible={false} tabIndex={-1} onPress={close} style={[styles.bar, edge]}>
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

/** A notice at the edge of the window, with links to act on it. It goes by itself, and the page below can be used. */
export function NoticeBar() {
  const notice = noticeBars.useItems().at(-1);
  return (
    notice && (
      <TopLayer>
        <Bar key={noticeBars.getKey(notice)} notice={notice} />
      </TopLayer>
    )
  );
}

const styles = StyleSheet.create({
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
