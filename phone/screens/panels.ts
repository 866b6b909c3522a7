/** Screens of the phone itself, such as its settings: they lie over the app, which is not in front meanwhile. */
import { find, make } from './elements.ts';
import { putAsideFresh } from './shade.ts';

export type Panels = ReturnType<typeof makePanels>;

export function makePanels(changed: () => void) {
  const place = find('#screen');
  let current: { element: HTMLElement; redraw(): void } | undefined;

  const close = (): void => {
    current?.element.remove();
    current = undefined;
    changed();
  };
  return {
    isOpen: (): boolean => current !== undefined,
    /** `content` is asked again whenever the panel is to show something new. */
    open(title: string, content: () => Node[]): void {
      putAsideFresh();
      current?.element.remove();
      const body = make('div.body');
      const heading = make(
        'header',
        {},
        make('button', { type: 'button', ariaLabel: 'Close', onclick: close }, '←'),
        make('h2', {}, title),
      );
      const element = make('section.panel', {}, heading, body);
      element.setAttribute('aria-label', title);
      const controls = (): HTMLElement[] => [...body.querySelectorAll<HTMLElement>('button, input, select')];
      const redraw = (): void => {
        const focused = controls().findIndex((control) => control === document.activeElement);
        body.replaceChildren(...content());
        controls()[focused]?.focus();
      };
      current = { element, redraw };
      current.redraw();
      place.append(element);
      changed();
    },
    redraw: (): void => current?.redraw(),
    close,
  };
}
