import type { KeyboardEvent } from 'react';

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

/** For switches, tabs, boxes to tick and whatever else is no button. Buttons do it by themselves. */
export const pressedBySpace = {
  onKeyDown(event: Key): void {
    const { key, target, currentTarget } = event;
    const role = currentTarget.getAttribute('role') ?? '';
    if (key === ' ' && target === currentTarget && !['button', 'link'].includes(role)) {
      event.preventDefault(); // the list would scroll
      currentTarget.click();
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
