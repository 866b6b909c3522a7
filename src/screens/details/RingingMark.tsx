import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/icons/Icon';
import { MyText } from '../../ui/texts/MyText';
import { isDarkScheme, useColorScheme, useColorTheme } from '../../ui/theme';

/** The sign of the app, from which a ring goes out. */
export function RingingMark() {
  const { primary, textColor } = useColorTheme();
  const colorScheme = useColorScheme();
  const haze = `${primary}${isDarkScheme(colorScheme) ? '33' : '1f'}`;
  return (
    <View style={[styles.mark, { backgroundColor: haze, boxShadow: `0 0 0 24px ${haze}, 0 0 0 50px ${haze}` }]}>
      <Icon name="quorel_logo" size={88} color={textColor} style={styles.logo} />
    </View>
  );
}

const BEATS = 5;

/** Beats a few times, so that the eye finds it first. */
export function RingingName({ name }: { name: string }) {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const turnTo = (toValue: number) => Animated.timing(scale, { toValue, duration: 400, useNativeDriver: false });
    const beating = Animated.loop(Animated.sequence([turnTo(1.08), turnTo(1)]), { iterations: BEATS });
    beating.start();
    return () => beating.stop();
  }, [scale]);
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <MyText role="heading" style={styles.name}>
        {name}
      </MyText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  mark: {
    width: 132,
    height: 132,
    marginTop: 62,
    marginBottom: 66,
    borderRadius: 66,
    alignItems: 'center',
    justifyContent: 'center',
  },
  logo: { marginTop: 6, marginLeft: 6 },
  name: { fontSize: 24, fontWeight: 'bold', textAlign: 'center', marginTop: 10, marginBottom: 4, marginHorizontal: 24 },
});
