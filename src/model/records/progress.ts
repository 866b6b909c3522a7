import type { ProgressStates } from '../../core/constants/options.ts';
import type { ValueOf } from './valueOf.ts';

export type ProgressState = ValueOf<typeof ProgressStates>;

/** The one progress notice over every screen; it shows while `message` is not empty. */
export type Progress = {
  state: ProgressState | '';
  message: string;
  closeable: boolean;
};
