import { useEffect, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';
import { useIsStill } from '../../../ui/motion';

type SlideInProps = {
  /** Only the first drawing counts. */
  isOn: boolean;
  children: ReactNode;
};

/** Shows that a row has come back to its place. */
export function SlideIn({ isOn, children }: SlideInProps) {
  const [position] = useState(() => new Animated.Value(isOn ? 0 : 1));
  useEffect(() => {
    Animated.timing(position, { toValue: 1, duration: 200, useNativeDriver: false }).start();
  }, [position]);
  const start = useIsStill() ? 0 : -40;
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [start, 0] });
  return <Animated.View style={{ opacity: position, transform: [{ translateX }] }}>{children}</Animated.View>;
}
