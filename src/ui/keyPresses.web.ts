import type { KeyboardEvent, MouseEvent } from 'react';

type Key = KeyboardEvent<HTMLElement>;

/** For texts to tap, which a browser leaves out. */
export const pressedByEnter = {
  tabIndex: 0,
  onKeyDown({ key, currentTarget }: Key): void {
    if (key === 'Enter') {
      currentTarget.click();
    }
  },
} as const;

/** For rows, switches, tabs, boxes to tick and whatever else is no button. Buttons do it by themselves. */
export const pressedByKeys = {
  onKeyDown(event: Key): void {
    const { key, repeat, target, currentTarget } = event;
    const role = currentTarget.getAttribute('role') ?? '';
    // Held a moment too long, Enter would press the row to which a dialog has just led back.
    const isPressed = role === 'link' ? key === 'Enter' && !repeat : key === ' ' && role !== 'button';
    if (isPressed && target === currentTarget) {
      event.preventDefault(); // the list would scroll
      currentTarget.click();
    }
  },
};

/** Until the answer is called, Enter and Space press nothing, wherever the focus is. */
export function holdPresses(): () => void {
  const hold = (event: globalThis.KeyboardEvent): void => {
    if (event.key === 'Enter' || event.key === ' ') {
      event.preventDefault();
      event.stopPropagation();
    }
  };
  document.addEventListener('keydown', hold, true);
  return () => document.removeEventListener('keydown', hold, true);
}

/** The menu key and the other button of a mouse do what a long press does. */
export const pressedByMenuKey = (onLongPress: ((event: never) => void) | null | undefined) =>
  onLongPress && {
    onContextMenu(event: MouseEvent<HTMLElement, PointerEvent>): void {
      // A finger raises it beside its long press.
      if (!event.defaultPrevented && event.nativeEvent.pointerType !== 'touch') {
        event.preventDefault();
        onLongPress(event as never);
      }
    },
  };

const steps: Record<string, 1 | -1> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

/** For sliders. */
export const steppedByArrows = (step: (by: 1 | -1) => void) => ({
  tabIndex: 0 as const,
  onKeyDown(event: Key): void {
    const by = steps[event.key];
    if (by) {
      event.preventDefault(); // the page would scroll
      step(by);
    }
  },
});

/** For a table of which one place is chosen, `width` in a row: Tab stops there once, and the focus goes along. */
export const movedByArrows = (move: (by: number) => void, width: number) => ({
  onKeyDown(event: Key): void {
    const { key, currentTarget } = event;
    const by = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -width, ArrowDown: width }[key];
    if (by) {
      event.preventDefault(); // the page would scroll
      move(by);
      // Once it is drawn, and before the next key: the place that had the focus may have gone with its month.
      queueMicrotask(() => currentTarget.querySelector<HTMLElement>('[tabindex="0"]')?.focus());
    }
  },
});

/** For a place in such a table. Phones have no arrows, and Android would let a switch or a voice press this one only. */
export const reachedByTab = (isStop: boolean) => ({ tabIndex: isStop ? 0 : -1 }) as const;

/** For rows that can be deleted: whatever has the focus in one. */
export const pressedByDelete = (onDelete: () => void) => ({
  onKeyDown({ key }: Key): void {
    if (key === 'Delete') {
      onDelete();
    }
  },
});
