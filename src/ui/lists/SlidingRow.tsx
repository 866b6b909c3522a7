import { useEffect, useEffectEvent, useMemo, useState, type ReactNode } from 'react';
import { Animated, Easing, PanResponder, StyleSheet, View } from 'react-native';
import { useIsStill } from '../motion';
import { DRAWN_SIDEWAYS, isSideways } from '../sideways';
import { useSlidingRows } from './SlidingRows';

/** Released further from the edge, a row opens. */
const FAR = 100;

/** Drawn back further, an open row closes. */
const BACK = 20;

/** So far a row gives way to show that it slides, and so long after it has come. */
const HINT = 40;
const HINT_AFTER = 500;

const always = (): boolean => true;

type SlidingRowProps = {
  children: ReactNode;
  /** Lies behind the row at its right end, as long as it is uncovered. */
  panel: ReactNode;
  /** So far the row slides. More than 100. */
  panelWidth: number;
  /** Asked when the row is to leave its place. */
  canSlide?: () => boolean;
  /** The owner says where the row rests. */
  isOpen: boolean;
  /** It was slid open, also once more. */
  onOpen: () => void;
  onClose: () => void;
};

/** A row that slides to the left under the finger and uncovers what lies behind it. */
export function SlidingRow({
  children,
  panel,
  panelWidth,
  canSlide = always,
  isOpen,
  onOpen,
  onClose,
}: SlidingRowProps) {
  const rows = useSlidingRows();
  const [position] = useState(() => new Animated.Value(0));
  const [place, setPlace] = useState<'covers' | 'hints' | 'followsFinger' | 'settles'>('covers');
  const rest = isOpen ? -panelWidth : 0;
  const isStill = useIsStill();
  if (isOpen && place === 'covers') {
    setPlace('settles');
  }

  const isToHint = useEffectEvent(() => !isStill && rows !== undefined && canSlide() && rows.takeHint());
  useEffect(() => {
    if (isToHint()) {
      const timer = setTimeout(() => setPlace((now) => (now === 'covers' ? 'hints' : now)), HINT_AFTER);
      return () => clearTimeout(timer);
    }
  }, []);

  useEffect(() => {
    if (place !== 'hints' && place !== 'settles') {
      return;
    }
    const slide = (toValue: number) =>
      Animated.timing(position, {
        toValue,
        duration: isStill ? 0 : 200,
        easing: Easing.out(Easing.ease),
        useNativeDriver: false,
      });
    const way = place === 'hints' ? [slide(-HINT), slide(rest)] : [slide(rest)];
    Animated.sequence(way).start(({ finished }) => {
      if (finished && rest === 0) {
        setPlace('covers');
      }
    });
  }, [position, place, rest, isStill]);

  useEffect(() => {
    if (place === 'followsFinger') {
      rows?.tellDragged(true);
      return () => rows?.tellDragged(false);
    }
  }, [rows, place]);

  const responder = useMemo(() => {
    const follow = (dx: number): number => Math.min(Math.max(rest + dx, -panelWidth), 0);
    const release = (dx: number): void => {
      setPlace('settles');
      if (follow(dx) < (rest === 0 ? -FAR : rest + BACK)) {
        rows?.tellOpened(onClose);
        onOpen();
      } else {
        onClose();
      }
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (event, gesture) => isSideways(event, gesture) && canSlide(),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => setPlace('followsFinger'),
      onPanResponderMove: (_event, { dx }) => position.setValue(follow(dx)),
      onPanResponderRelease: (_event, { dx }) => release(dx),
      onPanResponderTerminate: () => setPlace('settles'),
    });
  }, [rows, position, rest, panelWidth, canSlide, onOpen, onClose]);

  return (
    <View style={styles.row}>
      {place !== 'covers' && <View style={[styles.panel, { width: panelWidth }]}>{panel}</View>}
      <Animated.View {...responder.panHandlers} style={[DRAWN_SIDEWAYS, { transform: [{ translateX: position }] }]}>
        {/* A mouse that lets go of the row after a drag has not tapped what stands in it. */}
        <View style={{ pointerEvents: place === 'followsFinger' ? 'none' : 'auto' }}>{children}</View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  panel: { position: 'absolute', top: 0, right: 0, bottom: 0 },
});
