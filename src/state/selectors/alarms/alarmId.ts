import type { RootState } from '../../rootReducer.ts';

/** The alarm that a screen asks about. */
export const alarmIdSelector = (_state: RootState, { alarmId }: { alarmId: string }) => alarmId;
