import type { Progress } from '../../model/records/progress.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { createReducer } from './createReducer.ts';
import { withChanges } from './records.ts';

const initialState: Progress = { state: '', message: '', closeable: false };

export const progress = createReducer(initialState, {
  [ActionTypes.SET_PROGRESS]: (state, { payload }) => withChanges(state, payload),
  [ActionTypes.RESET_PROGRESS]: () => initialState,
});
