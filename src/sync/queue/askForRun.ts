import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import { readPhoneTimezone } from '../../device/phoneTimezone';
import { moveAlarmToTimezone } from '../../model/writes/timezone';
import { backgroundRun } from '../../platform/start/backgroundRun';
import type { RootState } from '../../state/rootReducer';
import type { AsyncAction } from '../../state/store';

const hasWork = ({ pendingActions, alarms }: RootState): boolean =>
  pendingActions.pendingActions.length > 0 ||
  pendingActions.softPendingActions.length > 0 ||
  Object.keys(alarms.dueLooks).length > 0;

/** After a journey an alarm may wait for its next ring. If nobody answers that, it would ring by the old clocks for ever. */
async function isLeftBehind({ alarms }: RootState): Promise<boolean> {
  const timezone = await readPhoneTimezone();
  return alarms.alarms.some((alarm) => alarm.status && moveAlarmToTimezone(alarm, timezone));
}

/**
 * For an app that may be ended now: others wait for what is left to be sent, and perhaps an alarm is to ring that the
 * phone has not heard of yet. `mayHelp`: a backend that refuses this phone will do so again. An iPhone starts the app from
 * time to time in any case.
 */
export const askForRun =
  (mayHelp = true): AsyncAction<Promise<void>> =>
  async (_dispatch, getState) => {
    if (phone.os === 'ios') {
      return;
    }
    try {
      await backgroundRun.want(mayHelp && (hasWork(getState()) || (await isLeftBehind(getState()))));
    } catch (error) {
      logError(error, 'The phone does not start the app by itself');
    }
  };
