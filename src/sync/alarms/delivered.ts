import { findOwnParticipant } from '../../model/alarm/participants';
import { updateAlarmParticipant } from '../../model/alarm/updateAlarmParticipant';
import type { Alarm } from '../../model/records/alarm';
import { session } from '../../model/session';
import { softUpdateLocalParticipantAlarm } from '../../state/actions/participantAlarms';
import { addMarkAlarmAsDeliveredSoftPendingAction } from '../../state/actions/pendingActions';
import type { AsyncAction } from '../../state/store';
import { send } from '../queue/outbox';

/** Somebody's alarm has reached this phone, which its creator sees. Only the first time counts. */
export const markBackupAlarmAsDelivered =
  (alarm: Alarm): AsyncAction =>
  (dispatch) => {
    const own = findOwnParticipant(alarm);
    if (own && !own.deliveredOn) {
      dispatch(softUpdateLocalParticipantAlarm(updateAlarmParticipant(alarm, own.id, { deliveredOn: session.now() })));
      dispatch(send(addMarkAlarmAsDeliveredSoftPendingAction(alarm)));
    }
  };
