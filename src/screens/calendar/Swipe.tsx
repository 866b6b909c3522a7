import { useMemo, useState, type ReactNode } from 'react';
import { Animated, Easing, PanResponder, View } from 'react-native';
import { useIsStill } from '../../ui/motion';
import { DRAWN_SIDEWAYS, isSideways } from '../../ui/sideways';

/** Released further from its place, the content turns. */
const FAR = 40;

type SwipeProps = {
  children: ReactNode;
  /** Gets 1 for the next content, which comes from the right, and -1 for the one before. */
  onTurn: (step: number) => void;
};

/** Follows the finger to the side. What comes next slides in from where the finger has drawn it. */
export function Swipe({ children, onTurn }: SwipeProps) {
  const [position] = useState(() => new Animated.Value(0));
  const isStill = useIsStill();
  const responder = useMemo(() => {
    const place = (dx: number) => position.setValue(isStill ? 0 : dx);
    const settle = () =>
      Animated.timing(position, {
        toValue: 0,
        duration: isStill ? 0 : 200,
        easing: Easing.out(Easing.ease),
        useNativeDriver: false,
      }).start();
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: isSideways,
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_event, { dx }) => place(dx),
      onPanResponderRelease: (_event, { dx }) => {
        if (Math.abs(dx) > FAR) {
          onTurn(-Math.sign(dx));
          place(-dx);
        }
        settle();
      },
      onPanResponderTerminate: settle,
    });
  }, [position, isStill, onTurn]);
  return (
    <View {...responder.panHandlers} style={[DRAWN_SIDEWAYS, { overflow: 'hidden' }]}>
      <Animated.View style={{ transform: [{ translateX: position }] }}>{children}</Animated.View>
    </View>
  );
}
