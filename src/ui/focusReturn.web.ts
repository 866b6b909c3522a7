import { useInsertionEffect } from 'react';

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
      });
    };
  }, [isOpen]);
}
