import type { Stop } from '../services';
import { TEXT_FIELDS } from './textFields';

/** Browsers have no such event: the phone shows its keys while a text field has the focus. */
export function onKeyboardChange(listener: (isShown: boolean) => void): Stop {
  const tell = ({ type, target }: FocusEvent): void =>
    listener(type === 'focusin' && target instanceof Element && target.matches(TEXT_FIELDS));
  document.addEventListener('focusin', tell);
  document.addEventListener('focusout', tell);
  return () => {
    document.removeEventListener('focusin', tell);
    document.removeEventListener('focusout', tell);
  };
}

/** The phone makes the page smaller. */
export const getKeyboardTop = (): number => Infinity;
