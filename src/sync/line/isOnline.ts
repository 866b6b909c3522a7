import type { RootState } from '../../state/rootReducer';

/** Whether a change is written to the backend now. Otherwise it waits in the queue of the store. */
export function isOnline({ appState }: RootState): boolean {
  return appState.isConnected === true && appState.authenticatedWithFirebase;
}
