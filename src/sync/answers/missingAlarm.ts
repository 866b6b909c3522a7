import { AlertDurations } from '../../core/constants/options';
import { logError } from '../../core/LogUtils';
import { waitForTime } from '../../core/Utils';
import { isAlarmDeleted } from '../../model/alarm/status';
import type { Alarm } from '../../model/records/alarm';
import { findStoredAlarm } from '../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../state/store';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { lookAtAlarm } from '../alarms/loading/look';
import { readAlarm } from '../alarms/loading/read';
import { reportMissingAlarm } from '../alarms/report';

/** So long does whoever has answered wait to hear that there is nothing to answer. */
const LOOK_UP_LIMIT = 5000;

/** The alarm may have reached the backend, and not yet this phone; or it is off, and others' alarms leave the store then. */
const lookUp =
  (alarmId: string): AsyncAction<Promise<Alarm | undefined>> =>
  async (dispatch, getState) => {
    await dispatch(lookAtAlarm(alarmId));
    return findStoredAlarm(getState(), alarmId) ?? readAlarm(alarmId);
  };

/** Nothing if the alarm is gone, or the backend would have to be asked and does not answer. */
export const findMissingAlarm =
  (alarmId: string): AsyncAction<Promise<Alarm | undefined>> =>
  async (dispatch) => {
    try {
      const alarm = await Promise.race([dispatch(lookUp(alarmId)), waitForTime(LOOK_UP_LIMIT)]);
      return alarm && !isAlarmDeleted(alarm) ? alarm : undefined;
    } catch (error) {
      logError(error, 'Unable to look an alarm up');
      return undefined;
    }
  };

export function tellThatNothingWasAnswered(message: string, source: string): void {
  showTransientAlert({ message, duration: AlertDurations.LONG });
  reportMissingAlarm(source);
}
