import { Keyboard } from 'react-native';
import type { Stop } from '../services';

/** Tells whether the keyboard covers the foot of the screen. */
export function onKeyboardChange(listener: (isShown: boolean) => void): Stop {
  const shown = Keyboard.addListener('keyboardDidShow', () => listener(true));
  const hidden = Keyboard.addListener('keyboardDidHide', () => listener(false));
  return () => {
    shown.remove();
    hidden.remove();
  };
}

/** Where in the window the keyboard begins. */
export const getKeyboardTop = (): number => Keyboard.metrics()?.screenY ?? Infinity;
