import { AlertTypes, NotificationTypes } from '../core/constants/notification';
import { updateAlarmListWidget } from '../device/AlarmManager';
import { triggerInstantNotificationForParticipantAlarm } from '../device/instantRing';
import { readPush } from '../model/checks/push';
import type { ReceivedPush } from '../model/records/push';
import type { AsyncAction } from '../state/store';
import { markBackupAlarmAsDelivered } from '../sync/alarms/delivered';
import { lookAtAlarm } from '../sync/alarms/look';

/** Somebody has put the user into an alarm, or changed it. */
const receiveAlarm =
  (alarmId: string): AsyncAction =>
  (dispatch, getState) => {
    const alarm = getState().backupAlarms.alarms.find(({ id }) => id === alarmId);
    if (!alarm) {
      return; // it does not concern the user any more
    }
    if (alarm.creationMode === 'instantAlarm') {
      triggerInstantNotificationForParticipantAlarm(alarm, getState());
    }
    dispatch(markBackupAlarmAsDelivered(alarm));
  };

/** Which alarms a push makes the phone look at. */
const findAlarmIds =
  ({ type, alarmId, creatorId }: ReceivedPush): AsyncAction<string[]> =>
  (_dispatch, getState) => {
    if (type === AlertTypes.CREATOR_TIMEZONE_CHANGED) {
      return getState()
        .backupAlarms.alarms.filter(({ creator }) => creator === creatorId)
        .map(({ id }) => id);
    }
    return alarmId ? [alarmId] : [];
  };

/**
 * What a push says is only a reason to look at an alarm: it may come late, twice or from anybody. The same whether the
 * app is open or not. Fails when the backend does not answer, and all stays as it is.
 */
export const handlePush =
  (content: unknown): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const push = readPush(content);
    if (!push) {
      return;
    }
    const alarmIds = dispatch(findAlarmIds(push));
    await Promise.all(alarmIds.map((alarmId) => dispatch(lookAtAlarm(alarmId))));
    if (push.type === NotificationTypes.BACKUP_ALARM_ADDED && push.alarmId) {
      dispatch(receiveAlarm(push.alarmId));
    }
    updateAlarmListWidget();
  };
