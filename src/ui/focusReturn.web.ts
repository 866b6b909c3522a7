import { useInsertionEffect } from 'react';

/** The window of dialogs holds the focus until it has faded away. */
const FADED_AFTER = 350;

/** Whoever uses the keyboard goes on where a dialog or an overlay interrupted. */
export function useFocusReturn(isOpen: boolean): void {
  // Before anything in the dialog takes the focus, which other effects would come too late for.
  useInsertionEffect(() => {
    const opener = document.activeElement;
    if (!isOpen || !(opener instanceof HTMLElement)) {
      return undefined;
    }
    return () => {
      setTimeout(() => {
        if (document.activeElement === document.body) {
          opener.focus();
        }
      }, FADED_AFTER);
    };
  }, [isOpen]);
}
