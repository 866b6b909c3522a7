import type { RootState } from '../rootReducer.ts';

export const ownAlarmsSelector = (state: RootState) => state.alarms.alarms;

/** Alarms of others in which the user takes part. */
export const participantAlarmsSelector = (state: RootState) => state.backupAlarms.alarms;
