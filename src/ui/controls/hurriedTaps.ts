import { useId } from 'react';
import type { GestureResponderEvent, NativeTouchEvent } from 'react-native';
import { openDialogs } from '../dialogs/openDialogs';
import { isWorking } from '../progress';

const SECOND_TAP_WITHIN = 400;
const SAME_PLACE = 20;

/** The last tap that counted. Each tap on the same place prolongs it. */
const last = { control: '', x: 0, y: 0, at: 0 };

/** A key presses at no place, and is always meant. */
function isMeant(control: string, place?: NativeTouchEvent): boolean {
  const { pageX: x = 0, pageY: y = 0 } = place ?? {};
  const at = performance.now();
  const isSecond = x > 0 && Math.hypot(x - last.x, y - last.y) < SAME_PLACE && at - last.at < SECOND_TAP_WITHIN;
  last.at = at;
  if (isSecond && control !== last.control) {
    return false;
  }
  Object.assign(last, { control, x, y });
  return !isWorking() || openDialogs.getItems().length > 0;
}

/**
 * Whoever taps twice means one tap. The second must not press what the first has brought under the finger, nor begin
 * anew the work whose panel is still on its way.
 */
export function useMeantPress(onPress: ((event: GestureResponderEvent) => void) | null | undefined) {
  const control = useId();
  return (event: GestureResponderEvent): void => {
    if (isMeant(control, event.nativeEvent)) {
      onPress?.(event);
    }
  };
}
