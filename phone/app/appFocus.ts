/** Phones side by side share one keyboard: a dialog that comes up on one must not take it from the other. */
import type { AppWindow } from './appTime.ts';

export function setFocus({ HTMLElement }: AppWindow): void {
  const { focus } = HTMLElement.prototype;
  const isAlone = parent === window;
  HTMLElement.prototype.focus = function (options) {
    if (isAlone || document.hasFocus() || document.hidden) focus.call(this, options);
  };
}
