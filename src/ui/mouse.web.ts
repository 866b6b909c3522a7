import type { PointerEvent } from 'react';

/** Less may still become a press. */
const FAR = 5;

/** Where the mouse was pressed, and how far the list had come by then. */
let start = { y: 0, top: 0 };

/** For lists that a mouse draws as a finger does. */
export const drawnByMouse = {
  onPointerDown({ clientY, currentTarget }: PointerEvent<HTMLElement>): void {
    start = { y: clientY, top: currentTarget.scrollTop };
  },
  onPointerMove({ pointerType, pointerId, buttons, clientY, currentTarget }: PointerEvent<HTMLElement>): void {
    const by = start.y - clientY;
    const isDrawn = currentTarget.hasPointerCapture(pointerId) || Math.abs(by) > FAR;
    if (pointerType === 'mouse' && buttons === 1 && isDrawn) {
      currentTarget.setPointerCapture(pointerId); // what it is released on is not pressed
      currentTarget.scrollTop = start.top + by;
    }
  },
};
