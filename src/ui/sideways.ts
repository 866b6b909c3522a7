import type { PanResponderGestureState } from 'react-native';

/** Less may still become a tap, or a drag of the whole list. */
export const isSideways = (_event: unknown, { dx, dy }: PanResponderGestureState): boolean =>
  Math.abs(dx) > 10 && Math.abs(dx) > 2 * Math.abs(dy);

/** The style of what is drawn sideways: a browser would take that for its way back. Phones pass over it. */
export const DRAWN_SIDEWAYS = { alignSelf: 'stretch', touchAction: 'pan-y' } as const;
