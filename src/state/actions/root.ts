import type { RootAction, SliceAction } from '../Action.ts';
import { ActionTypes } from '../ActionTypes.ts';

/** Empties the store but for the settings and what this run has learnt of the phone. */
export const resetApp = (): RootAction => ({ type: ActionTypes.RESET_APP });

/** Many changes in one step, with one notice to whoever listens. */
export const batchActions = (...actions: SliceAction[]): RootAction => ({ type: ActionTypes.BATCH_ACTIONS, actions });
