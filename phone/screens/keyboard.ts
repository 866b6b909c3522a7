/** Takes room from the app as a phone's keyboard does, and types. A real phone has its own. */
import { find, make } from './elements.ts';

const LETTERS = ['qwertyuiop', 'asdfghjkl', '⇧zxcvbnm⌫', '@. ,⏎'];
const DIGITS = ['123', '456', '789', '⌫0⏎'];
const NAMES: Record<string, string> = { '⇧': 'Shift', '⌫': 'Delete', '⏎': 'Enter', ' ': 'Space' };

/** It has bars and keys of its own, so the page leaves them out. */
export const realPhone = matchMedia('(max-device-width: 430px)');

export type Keyboard = ReturnType<typeof makeKeyboard>;

export function makeKeyboard(changed: () => void) {
  const board = find('#keyboard');
  let field: HTMLElement | null = null;
  let isShifted = false;

  const press = (key: string): void => {
    const page = field?.ownerDocument;
    if (key === '⇧') isShifted = !isShifted;
    else if (key === '⌫') page?.execCommand('delete');
    else if (key === '⏎') pressEnter();
    else page?.execCommand('insertText', false, isShifted ? key.toUpperCase() : key);
    if (key !== '⇧') isShifted = false;
    board.classList.toggle('shifted', isShifted);
  };
  const pressEnter = (): void => {
    if (!field) return;
    const isOneLine = field.tagName === 'INPUT';
    const view = field.ownerDocument.defaultView ?? window;
    const event = new view.KeyboardEvent('keydown', { key: 'Enter', code: 'Enter', bubbles: true, cancelable: true });
    if (field.dispatchEvent(event) && !isOneLine) field.ownerDocument.execCommand('insertText', false, '\n');
  };

  const draw = (rows: string[]): void => {
    const keyOf = (key: string): HTMLElement => {
      const size = key === ' ' ? '.space' : NAMES[key] ? '.wide' : '';
      return make(
        `button${size}` as 'button',
        { type: 'button', ariaLabel: NAMES[key] ?? key, onclick: () => press(key) },
        key,
      );
    };
    board.replaceChildren(...rows.map((row) => make('div', {}, ...[...row].map(keyOf))));
  };

  // The field in the app keeps the focus.
  board.addEventListener('mousedown', (event) => event.preventDefault());

  return {
    isOpen: (): boolean => !board.hidden,
    show(focused: HTMLElement | null): void {
      field = focused;
      const wanted = focused !== null && !realPhone.matches;
      if (wanted) {
        const isNumber = /tel|numeric|decimal/.test(`${focused.inputMode} ${focused.getAttribute('type')}`);
        draw(isNumber ? DIGITS : LETTERS);
        board.classList.toggle('digits', isNumber);
      }
      if (board.hidden !== wanted) return;
      board.hidden = !wanted;
      changed();
    },
    close: (): void => field?.blur(),
  };
}
