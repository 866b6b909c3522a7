import { useEffect, useLayoutEffect, useMemo, type KeyboardEvent } from 'react';
import { TEXT_FIELDS } from '../platform/window/textFields';

/** What Tab stops at. */
const STOPS = ':is(button, input, textarea, [tabindex]):not([tabindex="-1"], :disabled)';
const findStops = (place: Element) => [...place.querySelectorAll<HTMLElement>(STOPS)];

/** The stack marks the pages below the one on top. */
const COVERED = '[aria-hidden=true]';

/** Where the focus may go back to: to the first of them that is still to be seen. */
type Way = HTMLElement[];

/** From whatever is open now, the latest last. */
const waysBack: Way[] = [];

/**
 * The element itself, then what had led to it, as from the entry of a menu to the row that the menu belongs to. If all of
 * these are gone, as after the deletion of a row, what stood below.
 */
function findWayTo(element: HTMLElement): Way {
  const stops = findStops(document.body);
  const below = stops.slice(stops.indexOf(element)).slice(1);
  // No other field, or the phone would bring up its keyboard.
  return [element, ...(waysBack.at(-1) ?? []), ...below.filter((stop) => !stop.matches(TEXT_FIELDS))];
}

/** Whether nobody uses the keyboard for anything else, here or in another frame. */
function isFocusFree(): boolean {
  const { activeElement, body } = document;
  return document.hasFocus() && (activeElement === body || Boolean(activeElement?.closest(COVERED)));
}

/** A new page is read out, and the keyboard begins at its title. A panel above a page is read out itself. */
function focusPage(): void {
  const page = [...document.querySelectorAll<HTMLElement>('h1, [role=dialog]')].find(
    (place) => place.textContent && !place.closest(COVERED),
  );
  if (page && isFocusFree()) {
    page.tabIndex = -1;
    page.style.outline = 'none';
    page.focus({ preventScroll: true });
  }
}

function goBack(way: Way): void {
  for (const place of way) {
    if (!isFocusFree()) {
      return;
    }
    if (!place.closest(COVERED)) {
      place.focus();
    }
  }
  focusPage();
}

/** What was used last, also a field whose keyboard was dismissed. Screen readers press without moving the focus. */
let used: HTMLElement | null = null;
for (const event of ['focusin', 'pointerdown', 'click']) {
  const keep = ({ target }: Event) => (used = target instanceof Element ? target.closest<HTMLElement>(STOPS) : null);
  document.addEventListener(event, keep, true);
}

document.addEventListener('focusout', ({ target, relatedTarget }) => {
  if (!relatedTarget && target instanceof HTMLElement) {
    const way = findWayTo(target);
    setTimeout(() => target.isConnected || goBack(way)); // it was taken off the page
  }
});

/**
 * A finger needs no focus. Were it on the row for which a long press opens a menu, it would leave the row while that is
 * touched: this ends the touch, and lifting the finger would then close the menu.
 */
document.addEventListener(
  'touchstart',
  ({ target }) => {
    const { activeElement } = document;
    const isTouched = target instanceof Node && activeElement?.contains(target);
    if (isTouched && activeElement instanceof HTMLElement && !activeElement.matches(TEXT_FIELDS)) {
      activeElement.blur();
    }
  },
  { capture: true, passive: true },
);

/**
 * Whoever uses the keyboard goes on where a page, a dialog or an overlay interrupted. Gives the name of what opened it,
 * for those without a title.
 */
export function useFocusReturn(isOpen: boolean): string | undefined {
  // Asked before anything changes: what opened it may go at the same moment.
  const opener = useMemo(() => {
    const element = used ?? document.activeElement;
    return isOpen && element instanceof HTMLElement && element !== document.body
      ? { name: (element.ariaLabel ?? element.innerText).trim().split('\n')[0], way: findWayTo(element) }
      : undefined;
  }, [isOpen]);
  useLayoutEffect(() => {
    if (!opener) {
      return undefined;
    }
    const { way } = opener;
    waysBack.push(way);
    return () =>
      void setTimeout(() => {
        waysBack.splice(waysBack.indexOf(way), 1); // not before: another dialog may follow at once
        goBack(way);
      });
  }, [opener]);
  return opener?.name;
}

export function usePageFocus(): void {
  useEffect(() => {
    const timer = setTimeout(focusPage); // pages set their title as they open
    return () => clearTimeout(timer);
  }, []);
}

/** For what lies above a page: Tab goes round in it, and Escape closes it. */
export const keepsFocus = (onEscape?: () => void) => ({
  // On its way down: text fields keep what is typed to themselves.
  onKeyDownCapture(event: KeyboardEvent<HTMLElement>): void {
    const { key, shiftKey, target, currentTarget, nativeEvent } = event;
    // Whoever types Japanese takes back with it what is not yet a word.
    if (key === 'Escape' && !nativeEvent.isComposing) {
      onEscape?.();
    }
    if (key !== 'Tab') {
      return;
    }
    const stops = findStops(currentTarget).filter((stop) => stop.checkVisibility());
    const place = stops.findIndex((stop) => stop === target);
    if (shiftKey ? place <= 0 : place === stops.length - 1) {
      event.preventDefault();
      stops.at(shiftKey ? -1 : 0)?.focus();
    }
  },
});
