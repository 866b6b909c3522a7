import { ACCEPT_ALARM, AlarmTypes, type REJECT_ALARM } from '../../core/constants/alarm';
import { requestMissingPermissions } from '../../device/PermissionManager';
import type { Alarm } from '../../model/records/alarm';
import type { AsyncAction } from '../../state/store';
import type { NavigationHandle } from '../../ui/navigation/stack';
import { setBackupResponseStatusForAlarm, setRecipientResponseStatusForAlarm } from './participation';

export type Response = typeof ACCEPT_ALARM | typeof REJECT_ALARM;

/** The user takes part in somebody else's alarm, which then has to ring here, or does not. */
export const respondToAlarmNow =
  ({ id, type }: Alarm, response: Response, navigation: NavigationHandle): AsyncAction =>
  (dispatch) => {
    const keep = type === AlarmTypes.RECIPIENT ? setRecipientResponseStatusForAlarm : setBackupResponseStatusForAlarm;
    dispatch(keep(id, response));
    if (response === ACCEPT_ALARM) {
      void dispatch(requestMissingPermissions(navigation));
    }
  };
