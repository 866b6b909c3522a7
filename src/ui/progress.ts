import { GlobalConfig } from '../core/GlobalConfig';
import type { ProgressState } from '../model/records/progress';
import { resetProgress, setProgress } from '../state/actions/progress';

/** Shows what the user waits for, or how it ended. A later call takes the place of an earlier one. */
export function showProgress(state: ProgressState, message: string, closeable = false): void {
  GlobalConfig.store?.dispatch(setProgress(state, message, closeable));
}

export function dismissProgress(): void {
  GlobalConfig.store?.dispatch(resetProgress());
}

/** Known at once, while the panel comes a moment later. */
export function isWorking(): boolean {
  const progress = GlobalConfig.store?.getState().progress;
  return progress?.state === 'inProgress' && !progress.closeable;
}
