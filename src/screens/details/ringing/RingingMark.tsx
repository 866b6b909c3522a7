import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { useIsStill } from '../../../ui/motion';
import { MyText } from '../../../ui/texts/MyText';
import { isDarkScheme, useColorScheme, useColorTheme } from '../../../ui/theme';

/** Runs the animation again and again while it is shown, unless the phone is to keep still. */
function useMotion(create: () => Animated.CompositeAnimation, iterations = -1): void {
  const createLatest = useEffectEvent(create);
  const isStill = useIsStill();
  useEffect(() => {
    if (isStill) {
      return undefined;
    }
    const motion = Animated.loop(createLatest(), { iterations });
    motion.start();
    return () => motion.stop();
  }, [iterations, isStill]);
}

/** As far as the rings reach. */
const HEIGHT = 260;

/** The sign of the app, from which rings go out. It is as large as the room allows. */
export function RingingMark({ room }: { room: number }) {
  const { primary, textColor } = useColorTheme();
  const colorScheme = useColorScheme();
  const haze = `${primary}${isDarkScheme(colorScheme) ? '33' : '1f'}`;
  const [beat] = useState(() => new Animated.Value(0));
  useMotion(() => Animated.timing(beat, { toValue: 1, duration: 1600, easing: Easing.linear, useNativeDriver: false }));
  const swing = (to: number) => beat.interpolate({ inputRange: [0, 0.6, 1], outputRange: [1, to, 1] });
  const height = Math.max(0, Math.min(room, HEIGHT));
  const rings = { boxShadow: `0 0 0 24px ${haze}, 0 0 0 50px ${haze}` };
  return (
    <View style={[styles.room, { height }]}>
      <View style={[styles.mark, { backgroundColor: haze, transform: [{ scale: height / HEIGHT }] }]}>
        <Animated.View style={[styles.rings, rings, { opacity: swing(0.6), transform: [{ scale: swing(1.08) }] }]} />
        <Icon name="quorel_logo" size={88} color={textColor} style={styles.logo} />
      </View>
    </View>
  );
}

/** Beats a few times, so that the eye finds it first. */
export function RingingName({ name }: { name: string }) {
  const [scale] = useState(() => new Animated.Value(1));
  const turnTo = (toValue: number) => Animated.timing(scale, { toValue, duration: 400, useNativeDriver: false });
  useMotion(() => Animated.sequence([turnTo(1.08), turnTo(1)]), 5);
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <MyText role="heading" style={styles.name}>
        {name}
      </MyText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  room: { alignItems: 'center', justifyContent: 'center' },
  mark: { width: 132, height: 132, borderRadius: 66, alignItems: 'center', justifyContent: 'center' },
  rings: { ...StyleSheet.absoluteFill, borderRadius: 66 },
  logo: { marginTop: 6, marginLeft: 6 },
  name: { fontSize: 24, fontWeight: 'bold', textAlign: 'center', marginTop: 10, marginBottom: 4, marginHorizontal: 24 },
});
