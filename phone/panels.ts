/** Screens of the phone itself, such as its settings: they lie over the app, which is not in front meanwhile. */
import { find, make } from './elements.ts';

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
      current = { element, redraw: () => body.replaceChildren(...content()) };
      current.redraw();
      place.append(element);
      changed();
    },
    redraw: (): void => current?.redraw(),
    close,
  };
}
