import { useMemo, type ReactNode } from 'react';
import { Provider, useStore } from 'react-redux';
import type { Store } from '../../state/store';

const useAppStore = useStore.withTypes<Store>();

/** Screens hear of changes a little later, many at once. What people wait for on an open page must be there at once. */
export function HearingEachChange({ children }: { children: ReactNode }) {
  const store = useAppStore();
  const direct = useMemo(() => ({ ...store, subscribe: store.subscribeToEach }), [store]);
  return <Provider store={direct}>{children}</Provider>;
}
