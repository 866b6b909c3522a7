import { ACCEPT_ALARM, AlarmTypes, type REJECT_ALARM } from '../../core/constants/alarm';
import { requestMissingPermissions } from '../../device/PermissionManager';
import type { Alarm } from '../../model/records/alarm';
import type { AsyncAction } from '../../state/store';
import type { NavigationHandle } from '../../ui/navigation/stack';
import { setBackupResponseStatusForAlarm, setRecipientResponseStatusForAlarm } from './participation';

export type Response = typeof ACCEPT_ALARM | typeof REJECT_ALARM;

/** The user takes part in somebody else's alarm, or does not. */
export function setResponse({ id, type }: Alarm, response: Response): AsyncAction<Promise<void>> {
  const keep = type === AlarmTypes.RECIPIENT ? setRecipientResponseStatusForAlarm : setBackupResponseStatusForAlarm;
  return keep(id, response);
}

/** The same, and the alarm then has to ring here. */
export const respondToAlarmNow =
  (alarm: Alarm, response: Response, navigation: NavigationHandle): AsyncAction =>
  (dispatch) => {
    void dispatch(setResponse(alarm, response));
    if (response === ACCEPT_ALARM) {
      void dispatch(requestMissingPermissions(navigation));
    }
  };
