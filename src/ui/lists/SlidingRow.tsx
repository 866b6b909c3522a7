import { useEffect, useMemo, useState, type ReactNode } from 'react';
import { Animated, Easing, PanResponder, StyleSheet, View } from 'react-native';
import { pressedByDelete } from '../keyPresses';
import { useIsStill } from '../motion';
import { DRAWN_SIDEWAYS, isSideways } from '../sideways';

/** Released further from the edge, a row opens. */
const FAR = 100;

type SlidingRowProps = {
  children: ReactNode;
  /** Lies behind the row at its right end. */
  panel: ReactNode;
  /** So far the row slides. More than 100. */
  panelWidth: number;
  /** The owner says where the row rests. */
  isOpen: boolean;
  /** It was slid open, also once more, or the Delete key was pressed in it. */
  onOpen: () => void;
  onClose: () => void;
};

/** A row that slides to the left under the finger and uncovers what lies behind it. */
export function SlidingRow({ children, panel, panelWidth, isOpen, onOpen, onClose }: SlidingRowProps) {
  const [position] = useState(() => new Animated.Value(0));
  const [isDragged, setIsDragged] = useState(false);
  const rest = isOpen ? -panelWidth : 0;
  const duration = useIsStill() ? 0 : 200;

  useEffect(() => {
    if (!isDragged) {
      const easing = Easing.out(Easing.ease);
      Animated.timing(position, { toValue: rest, duration, easing, useNativeDriver: false }).start();
    }
  }, [position, isDragged, rest, duration]);

  const responder = useMemo(() => {
    const place = (dx: number): number => Math.min(Math.max(rest + dx, -panelWidth), 0);
    const release = (dx: number): void => {
      setIsDragged(false);
      if (place(dx) < -FAR) {
        onOpen();
      } else {
        onClose();
      }
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: isSideways,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => setIsDragged(true),
      onPanResponderMove: (_event, { dx }) => position.setValue(place(dx)),
      onPanResponderRelease: (_event, { dx }) => release(dx),
      onPanResponderTerminate: () => setIsDragged(false),
    });
  }, [position, rest, panelWidth, onOpen, onClose]);

  // Else its colour would shine through at the row's edges.
  const uncovered = position.interpolate({ inputRange: [-1, 0], outputRange: [1, 0], extrapolate: 'clamp' });
  return (
    <View {...pressedByDelete(onOpen)} style={styles.row}>
      <Animated.View aria-hidden style={[styles.panel, { width: panelWidth, opacity: uncovered }]}>
        {panel}
      </Animated.View>
      <Animated.View {...responder.panHandlers} style={[DRAWN_SIDEWAYS, { transform: [{ translateX: position }] }]}>
        {/* A mouse that lets go of the row after a drag has not tapped what stands in it. */}
        <View style={{ pointerEvents: isDragged ? 'none' : 'auto' }}>{children}</View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  panel: { position: 'absolute', top: 0, right: 0, bottom: 0 },
});
