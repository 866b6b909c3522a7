import type { ProgressState } from '../../model/records/progress.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { action } from './action.ts';

export const setProgress = (state: ProgressState, message: string, closeable = false) =>
  action(ActionTypes.SET_PROGRESS, { state, message, closeable });
export const resetProgress = () => ({ type: ActionTypes.RESET_PROGRESS });
