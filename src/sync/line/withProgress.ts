import { getReason } from '../../cloud/getReason';
import { ProgressStates } from '../../core/constants/options';
import { logError } from '../../core/LogUtils';
import type { ProgressState } from '../../model/records/progress';
import { dismissProgress, showProgress } from '../../ui/progress';

/** Leaves a message in place of what was shown, until the user closes it. */
export type TellUser = (message: string, state?: ProgressState) => void;

/** The user waits for the work, and reads what it tells. */
export async function showWhile<Result>(doing: string, work: (tell: TellUser) => Promise<Result>): Promise<Result> {
  let end = dismissProgress;
  showProgress(ProgressStates.IN_PROGRESS, doing);
  try {
    return await work((message, state = ProgressStates.ERROR) => {
      end = () => showProgress(state, message, true);
    });
  } finally {
    end();
  }
}

type Texts = {
  /** Shown while the user waits. */
  doing: string;
  /** Shown afterwards, with what the backend says. */
  failed: (error: string) => string;
  /** For the log. */
  context: string;
};

/** Whether the work was done. The user waits for it, and reads why it was not. */
export const withProgress = ({ doing, failed, context }: Texts, work: () => Promise<unknown>): Promise<boolean> =>
  showWhile(doing, async (tell) => {
    try {
      await work();
      return true;
    } catch (error) {
      logError(error, context);
      tell(failed(getReason(error)));
      return false;
    }
  });
