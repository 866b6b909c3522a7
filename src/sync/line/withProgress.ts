import { getReason } from '../../cloud/getReason';
import { ProgressStates } from '../../core/constants/options';
import { logError } from '../../core/LogUtils';
import { dismissProgress, showProgress } from '../../ui/progress';

type Texts = {
  /** Shown while the user waits. */
  doing: string;
  /** Shown afterwards, with what the backend says. */
  failed: (error: string) => string;
  /** For the log. */
  context: string;
};

/** Whether the work was done. The user waits for it, and reads why it was not. */
export async function withProgress({ doing, failed, context }: Texts, work: () => Promise<unknown>): Promise<boolean> {
  showProgress(ProgressStates.IN_PROGRESS, doing);
  try {
    await work();
  } catch (error) {
    logError(error, context);
    showProgress(ProgressStates.ERROR, failed(getReason(error)), true);
    return false;
  }
  dismissProgress();
  return true;
}
