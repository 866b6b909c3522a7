import { useInsertionEffect } from 'react';

/** The field whose keyboard was dismissed last, which nothing has taken the place of since. */
let left: EventTarget | null = null;
document.addEventListener('focusout', ({ target, relatedTarget }) => {
  left = relatedTarget ? null : target;
});
for (const event of ['focusin', 'click']) {
  document.addEventListener(event, () => (left = null), true);
}

/** Whoever uses the keyboard goes on where a dialog or an overlay interrupted. */
export function useFocusReturn(isOpen: boolean): void {
  // Before anything in the dialog takes the focus, which other effects would come too late for.
  useInsertionEffect(() => {
    const { activeElement, body } = document;
    const opener = activeElement === body ? left : activeElement;
    if (!isOpen || !(opener instanceof HTMLElement)) {
      return undefined;
    }
    return () => {
      setTimeout(() => {
        if (document.activeElement === document.body) {
          opener.focus();
        }
      });
    };
  }, [isOpen]);
}
