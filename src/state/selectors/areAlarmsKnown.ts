import type { RootState } from '../rootReducer.ts';

/** Without a line those on the phone are all there will be for now. */
export const areAlarmsKnown = ({ alarms, appState }: RootState): boolean =>
  alarms.existingAlarmsLoaded || appState.isConnected === false;
