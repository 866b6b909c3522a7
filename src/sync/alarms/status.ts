import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { AlertDurations } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import type { Alarm } from '../../model/records/alarm';
import { omit } from '../../model/records/omit';
import { session } from '../../model/session';
import { enableAlarmAtDate, moveAlarmToDate } from '../../model/writes/newTime';
import { addAlarmStatusChangeAction } from '../../state/actions/alarmActions';
import { addLocalAlarm, setRecentlyDeletedAlarms, updateLocalAlarm } from '../../state/actions/alarms';
import { addEnableDisableAlarmPendingAction, addRestoreAlarmPendingAction } from '../../state/actions/pendingActions';
import { batchActions } from '../../state/actions/root';
import type { AsyncAction } from '../../state/store';
import { NavigationUtils } from '../../ui/NavigationUtils';
import { send } from '../queue/outbox';
import { editAlarm, forgetAnswersAhead } from './changes';
import { reportMissingAlarm } from './report';
import { updateTimezoneAndHandleTimezoneChangeIfNeeded } from './timezone';

const findAlarm = (alarms: Alarm[], alarmId: string) => alarms.find(({ id }) => id === alarmId);

function tellThatAlarmIsGone(source: string): void {
  NavigationUtils.showTransientAlert({ message: I18n.t('alarmDoesntExist') });
  reportMissingAlarm(source);
}

/** Switches an own alarm on or off, as it is. */
export const updateAlarmStatus =
  (alarmId: string, status: boolean): AsyncAction =>
  (dispatch, getState) => {
    const alarm = findAlarm(getState().alarms.alarms, alarmId);
    if (!alarm) {
      return;
    }
    const timestamp = session.now();
    if (status) {
      dispatch(forgetAnswersAhead(alarm, timestamp));
    }
    dispatch(
      batchActions(updateLocalAlarm({ ...alarm, status }), addAlarmStatusChangeAction(alarmId, timestamp, status)),
    );
    dispatch(send(addEnableDisableAlarmPendingAction(alarm, timestamp, status)));
    if (!status) {
      const message = I18n.t('disabledAlarm', { name: alarm.name });
      NavigationUtils.showTransientAlert({ message, duration: AlertDurations.LONG });
    }
    void logEvent(status ? UserAnalyticsEvents.ALARM_ENABLED : UserAnalyticsEvents.ALARM_DISABLED);
  };

/** Switches an own alarm on at a new time, for which everybody is asked again. */
export const editTimeAndEnableAlarm =
  (alarmId: string, date: number): AsyncAction =>
  (dispatch, getState) => {
    const alarm = findAlarm(getState().alarms.alarms, alarmId);
    if (alarm) {
      dispatch(editAlarm(enableAlarmAtDate(alarm, date), false));
    } else {
      tellThatAlarmIsGone('editTimeAndEnableAlarm');
    }
  };

const bringBack =
  (alarm: Alarm): AsyncAction =>
  (dispatch, getState) => {
    const stillDeleted = getState().alarms.recentlyDeletedAlarms.filter(({ id }) => id !== alarm.id);
    const restored = { ...omit(alarm, ['isDeleted', 'alarmDeletedTimestamp']), status: true };
    if (!alarm.status) {
      dispatch(forgetAnswersAhead(alarm, session.now()));
    }
    dispatch(batchActions(addLocalAlarm(restored), setRecentlyDeletedAlarms(stillDeleted)));
    dispatch(send(addRestoreAlarmPendingAction(alarm)));
    void dispatch(updateTimezoneAndHandleTimezoneChangeIfNeeded()); // the phone may have travelled without it
  };

export const restoreAlarm =
  (alarmId: string): AsyncAction =>
  (dispatch, getState) => {
    const alarm = findAlarm(getState().alarms.recentlyDeletedAlarms, alarmId);
    if (alarm) {
      dispatch(bringBack(alarm));
    }
  };

/** Participants keep their answers. */
export const editTimeAndRestoreAlarm =
  (alarmId: string, date: number): AsyncAction =>
  (dispatch, getState) => {
    const alarm = findAlarm(getState().alarms.recentlyDeletedAlarms, alarmId);
    if (alarm) {
      dispatch(bringBack(moveAlarmToDate(alarm, date)));
    } else {
      tellThatAlarmIsGone('editTimeAndRestoreAlarm');
    }
  };
