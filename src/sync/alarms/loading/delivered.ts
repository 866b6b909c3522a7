import { AlarmCreationModes } from '../../../core/constants/alarm';
import { ringOthersInstantAlarm } from '../../../device/rings/instantRing';
import { findOwnParticipant } from '../../../model/alarm/participants';
import { updateAlarmParticipant } from '../../../model/alarm/updateAlarmParticipant';
import type { Alarm } from '../../../model/records/alarm';
import { session } from '../../../model/session';
import { softUpdateLocalParticipantAlarm } from '../../../state/actions/participantAlarms';
import { addMarkAlarmAsDeliveredSoftPendingAction } from '../../../state/actions/pendingActions';
import type { AsyncAction, Store } from '../../../state/store';
import { send } from '../../queue/outbox';

/** Somebody's alarm has reached this phone, which its creator sees. Only the first time counts. */
export const markBackupAlarmAsDelivered =
  (alarm: Alarm): AsyncAction =>
  (dispatch) => {
    const own = findOwnParticipant(alarm);
    if (own && !own.deliveredOn) {
      dispatch(
        softUpdateLocalParticipantAlarm(updateAlarmParticipant(alarm, own.id, { deliveredOn: session.sharedNow() })),
      );
      dispatch(send(addMarkAlarmAsDeliveredSoftPendingAction(alarm)));
    }
  };

const isUndelivered = (alarm: Alarm): boolean => {
  const own = findOwnParticipant(alarm);
  return alarm.creationMode === AlarmCreationModes.INSTANT_ALARM && own !== undefined && !own.deliveredOn;
};

/**
 * Somebody's instant alarm rings as soon as the store holds it undelivered, whatever brought it there, and however long
 * the phone was off.
 */
export function followInstantAlarms({ dispatch, getState, subscribeToEach }: Store): void {
  let known: Alarm[] | undefined;
  const rung = new Set<string>();
  subscribeToEach(() => {
    const { alarms } = getState().backupAlarms;
    if (alarms === known || !session.userId()) {
      return;
    }
    known = alarms;
    const alarm = alarms.find(isUndelivered);
    if (!alarm) {
      return;
    }
    if (!rung.has(alarm.id)) {
      rung.add(alarm.id); // a read that was under way may bring it once more as it was before
      ringOthersInstantAlarm(alarm, getState());
    }
    dispatch(markBackupAlarmAsDelivered(alarm)); // with this change comes the turn of the next
  });
}
