import { AlertTypes, NotificationTypes } from '../core/constants/notification';
import { updateAlarmListWidget } from '../device/rings/AlarmManager';
import { readPush } from '../model/checks/push';
import type { ReceivedPush } from '../model/records/push';
import { addDueLooks } from '../state/actions/alarms';
import type { AsyncAction } from '../state/store';
import { reachBackend } from '../sync/account/reach';
import { doubtSignIn } from '../sync/account/signIn';
import { lookAtDueAlarms, takeFromPush } from '../sync/alarms/loading/look';

/** Which alarms a push makes the phone look at. */
const findAlarmIds =
  ({ type, alarmId, creatorId, groupId }: ReceivedPush): AsyncAction<string[]> =>
  (_dispatch, getState) => {
    const { alarms, backupAlarms } = getState();
    const all = [...alarms.alarms, ...backupAlarms.alarms];
    if (type === AlertTypes.CREATOR_TIMEZONE_CHANGED) {
      return all.filter(({ creator }) => creator === creatorId).map(({ id }) => id);
    }
    if (groupId) {
      return all.filter(({ backupGroup }) => backupGroup?.id === groupId).map(({ id }) => id);
    }
    return alarmId ? [alarmId] : [];
  };

/**
 * What a push says is only a reason to look at an alarm: it may come late, twice or from anybody. The same whether the
 * app is open or not. As long as the backend does not answer all stays as it is, and the look is due.
 */
export const handlePush =
  (content: unknown, connect?: () => Promise<boolean>): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const push = readPush(content);
    if (!push) {
      return;
    }
    if (push.type === NotificationTypes.ACCOUNT_LOST) {
      await dispatch(doubtSignIn()); // the earlier sign-in may hold for another hour
    }
    dispatch(addDueLooks(dispatch(findAlarmIds(push))));
    if (push.alarm) {
      dispatch(takeFromPush(push.alarm));
    }
    if (await (connect ? connect() : dispatch(reachBackend()))) {
      await dispatch(lookAtDueAlarms());
      updateAlarmListWidget();
    }
  };
