import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { AlertDurations } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { changeParticipants } from '../../model/alarm/participants';
import { omit } from '../../model/records/omit';
import { session } from '../../model/session';
import { askAgain } from '../../model/writes/answers';
import { beginAnew } from '../../model/writes/newTime';
import { addAlarmStatusChangeAction } from '../../state/actions/alarmActions';
import { addLocalAlarm, setRecentlyDeletedAlarms, updateLocalAlarm } from '../../state/actions/alarms';
import { addEnableDisableAlarmPendingAction, addRestoreAlarmPendingAction } from '../../state/actions/pendingActions';
import { batchActions } from '../../state/actions/root';
import { findOwnAlarm } from '../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../state/store';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { send, tellOfChange } from '../queue/outbox';
import { editAlarm, forgetAnswersAhead } from './changes';
import { reportMissingAlarm } from './report';
import { updateTimezoneAndHandleTimezoneChangeIfNeeded } from './timezone';

/**
 * Switches an own alarm on or off. One that has to begin at a new date is an edit, after which everybody is asked again,
 * also who had declined.
 */
export const updateAlarmStatus =
  (alarmId: string, status: boolean): AsyncAction =>
  (dispatch, getState) => {
    const alarm = findOwnAlarm(getState(), alarmId);
    if (!alarm) {
      return;
    }
    const begun = status && !alarm.status ? beginAnew(alarm) : alarm;
    if (begun !== alarm) {
      dispatch(editAlarm(changeParticipants({ ...begun, status }, askAgain), false));
      return;
    }
    const timestamp = session.sharedNow();
    if (status) {
      dispatch(forgetAnswersAhead(alarm, timestamp));
    }
    dispatch(
      batchActions(updateLocalAlarm({ ...alarm, status }), addAlarmStatusChangeAction(alarmId, timestamp, status)),
    );
    dispatch(send(addEnableDisableAlarmPendingAction(alarm, timestamp, status)));
    if (!status) {
      const message = I18n.t('disabledAlarm', { name: alarm.name });
      tellOfChange({ message, duration: AlertDurations.LONG });
    }
    void logEvent(status ? UserAnalyticsEvents.ALARM_ENABLED : UserAnalyticsEvents.ALARM_DISABLED);
  };

/** Brings a deleted alarm back, switched on. Participants keep their answers. */
export const restoreAlarm =
  (alarmId: string): AsyncAction =>
  (dispatch, getState) => {
    const { alarms, pendingActions } = getState();
    const { recentlyDeletedAlarms } = alarms;
    const deleted = recentlyDeletedAlarms.find(({ id }) => id === alarmId);
    if (!deleted) {
      showTransientAlert({ message: I18n.t('alarmDoesntExist') });
      reportMissingAlarm('restoreAlarm');
      return;
    }
    const alarm = beginAnew(deleted);
    const restored = { ...omit(alarm, ['isDeleted', 'alarmDeletedTimestamp']), status: true };
    // With a deletion that waits, the answers before it are never sent.
    const isWaiting = pendingActions.pendingActions.some(
      (entry) => entry.name === 'deleteAlarm' && entry.alarm.id === alarmId,
    );
    if (!alarm.status || isWaiting) {
      dispatch(forgetAnswersAhead(alarm, session.sharedNow()));
    }
    const stillDeleted = recentlyDeletedAlarms.filter(({ id }) => id !== alarmId);
    dispatch(batchActions(addLocalAlarm(restored), setRecentlyDeletedAlarms(stillDeleted)));
    dispatch(send(addRestoreAlarmPendingAction(alarm)));
    void logEvent(UserAnalyticsEvents.ALARM_RESTORED);
    void dispatch(updateTimezoneAndHandleTimezoneChangeIfNeeded()); // the phone may have travelled without it
  };
