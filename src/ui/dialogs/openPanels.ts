import { useEffect } from 'react';
import { createList } from './createList';

/** The panels that lie above a page: toasts keep off their buttons. */
export const openPanels = createList<object>();

export function useOpenPanel(): void {
  useEffect(() => {
    const panel = {};
    openPanels.add(panel);
    return () => void openPanels.remove(panel);
  }, []);
}
