import { reloadAppAsync } from 'expo';

/** Starts the app's script afresh. What the phone stores stays. */
export const restart = (): Promise<void> => reloadAppAsync();
