import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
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

type Place = 'covers' | 'hints' | 'followsFinger' | 'settles';

type Row = Required<Pick<SlidingRowProps, 'panelWidth' | 'canSlide' | 'onOpen' | 'onClose'>> & {
  rest: number;
  rows: ReturnType<typeof useSlidingRows>;
};

/** One for as long as the row lives: what it shows may change under the finger. */
function makeResponder(first: Row, position: Animated.Value, setPlace: (place: Place) => void) {
  let row = first;
  const findPosition = (dx: number): number => Math.min(Math.max(row.rest + dx, -row.panelWidth), 0);
  const release = (dx: number): void => {
    const { rest, rows, onOpen, onClose } = row;
    setPlace('settles');
    if (findPosition(dx) < (rest === 0 ? -FAR : rest + BACK)) {
      rows?.tellOpened(onClose);
      onOpen();
    } else {
      onClose();
    }
  };
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (event, gesture) => isSideways(event, gesture) && row.canSlide(),
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: () => setPlace('followsFinger'),
    onPanResponderMove: (_event, { dx }) => position.setValue(findPosition(dx)),
    onPanResponderRelease: (_event, { dx }) => release(dx),
    onPanResponderTerminate: () => setPlace('settles'),
  });
  return { panHandlers, follow: (next: Row) => void (row = next) };
}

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
  const [place, setPlace] = useState<Place>('covers');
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

  const row = { rest, panelWidth, canSlide, onOpen, onClose, rows };
  const [{ panHandlers, follow }] = useState(() => makeResponder(row, position, setPlace));
  useEffect(() => follow(row));

  return (
    <View style={styles.row}>
      {place !== 'covers' && <View style={[styles.panel, { width: panelWidth }]}>{panel}</View>}
      <Animated.View {...panHandlers} style={[DRAWN_SIDEWAYS, { transform: [{ translateX: position }] }]}>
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
