import { useMemo, type ReactNode } from 'react';
import { Provider, useStore } from 'react-redux';
import type { Store } from '../../state/store';

const useAppStore = useStore.withTypes<Store>();

/** All other screens hear of changes a little later, many at once. One's own message must be there with the tap. */
export function HearingEachChange({ children }: { children: ReactNode }) {
  const store = useAppStore();
  const direct = useMemo(() => ({ ...store, subscribe: store.subscribeToEach }), [store]);
  return <Provider store={direct}>{children}</Provider>;
}
