import { set } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { logEvent } from '../../cloud/FirebaseProxy';
import { ALARMS_COUNT_TYPES, UNCATEGORIZED_ALARM_CATEGORY_ID } from '../../core/constants/alarm';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { AlertDurations } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { cancelSnoozeNotification } from '../../device/rings/AlarmManager';
import { ownAlarmsCountPath } from '../../model/paths';
import type { Alarm, AlarmType } from '../../model/records/alarm';
import type { SystemAlert } from '../../model/records/systemAlert';
import { isMoved } from '../../model/rings/underWay';
import { session } from '../../model/session';
import { findAnswersAhead } from '../../model/writes/alarmStatus';
import { StorageManager } from '../../platform/storage/StorageManager';
import { removeAnswersTo } from '../../state/actions/alarmActions';
import { addLocalAlarm, removeLocalAlarm, removeLocalAlarms, updateLocalAlarm } from '../../state/actions/alarms';
import {
  addAddAlarmPendingAction,
  addDeleteAlarmPendingAction,
  addEditAlarmPendingAction,
} from '../../state/actions/pendingActions';
import { batchActions } from '../../state/actions/root';
import { removeSystemAlert } from '../../state/actions/userInfo';
import { alarmCategoriesSelector } from '../../state/selectors/alarms/categories';
import { getAlarmCategoryForAlarm } from '../../state/selectors/alarms/categoryMembership';
import { findOwnAlarm } from '../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../state/store';
import { showAlert } from '../../ui/dialogs/alerts';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { removeAlarmFromAlarmCategory } from './categories/alarmCategories';
import { getUserId } from '../line/currentUser';
import { changeMany, send } from '../queue/outbox';
import { describeRepetition, reportEdit, reportMissingAlarm, reportNewAlarm } from './report';

// What rings follows from the store: nothing is set or cancelled here.

type CountType = (typeof ALARMS_COUNT_TYPES)[keyof typeof ALARMS_COUNT_TYPES];

export const incrementOwnAlarmsCount =
  (alarmType: AlarmType, countType: CountType): AsyncAction =>
  (_dispatch, getState) => {
    const count = getState().userInfo.alarmsCount.ownAlarms?.[alarmType]?.[countType] ?? 0;
    set(databaseRef(ownAlarmsCountPath(getUserId(), alarmType, countType)), count + 1).catch(() => {});
  };

export const addAlarm =
  (alarm: Alarm): AsyncAction =>
  (dispatch) => {
    dispatch(addLocalAlarm(alarm));
    dispatch(send(addAddAlarmPendingAction(alarm)));
    if (alarm.creationMode !== 'instantAlarm') {
      dispatch(incrementOwnAlarmsCount(alarm.type, ALARMS_COUNT_TYPES.NEW));
    }
    reportNewAlarm(alarm);
  };

/** The suggestions that a new user keeps. */
export const createWelcomeAlarms =
  (alarms: Alarm[]): AsyncAction =>
  (dispatch) =>
    alarms.forEach((alarm) => dispatch(addAlarm(alarm)));

/** What the user was told of a followed alarm is dealt with when the own copy changes or goes. `type`: only of this kind. */
export const removeNoticesAbout =
  (alarmId: string, type?: SystemAlert['type']): AsyncAction =>
  (dispatch, getState) => {
    const notices = getState().userInfo.systemAlerts.filter(
      (notice) => notice.subscriberAlarmId === alarmId && (!type || notice.type === type),
    );
    dispatch(batchActions(...notices.map(({ id }) => removeSystemAlert(id))));
  };

/** Answers given in advance to an alarm that was off must not keep it silent. */
export const forgetAnswersAhead =
  (alarm: Alarm, time: number): AsyncAction =>
  (dispatch, getState) => {
    const answers = getState().alarmActions.alarmAcknowledgements[alarm.id];
    const ahead = findAnswersAhead(alarm, answers, time);
    dispatch(batchActions(...ahead.map(({ occurrenceKey, uid }) => removeAnswersTo(alarm.id, occurrenceKey, uid))));
  };

/** `removeSubscription`: a copy of a followed alarm that its owner changes no longer follows. */
export const editAlarm =
  (alarm: Alarm, removeSubscription = true): AsyncAction =>
  (dispatch, getState) => {
    const previous = findOwnAlarm(getState(), alarm.id);
    if (!previous) {
      showTransientAlert({ message: I18n.t('alarmDoesntExist') });
      reportMissingAlarm('editAlarm');
      return;
    }
    if (alarm.status && !previous.status) {
      dispatch(forgetAnswersAhead(alarm, session.sharedNow()));
    }
    // What a copy takes over, a new name perhaps, must not keep it from ringing again.
    const isSnoozeKept = !removeSubscription && alarm.status === previous.status && !isMoved(previous, alarm);
    if (!isSnoozeKept) {
      cancelSnoozeNotification(alarm.id);
    }
    const edited = isSnoozeKept ? alarm : { ...alarm, lastSnoozeByCreatorOn: null, lastSnoozeByCreatorFor: null };
    dispatch(updateLocalAlarm(edited));
    dispatch(send(addEditAlarmPendingAction(edited, previous, removeSubscription)));
    dispatch(incrementOwnAlarmsCount(alarm.type, ALARMS_COUNT_TYPES.EDIT));
    dispatch(removeNoticesAbout(alarm.id));
    reportEdit(alarm);
  };

/** Tells once where deleted alarms are found. */
async function explainDeletion(): Promise<void> {
  const { shownDeleteAlarmAlert } = await StorageManager.retrieveData(['shownDeleteAlarmAlert']);
  if (!shownDeleteAlarmAlert) {
    showAlert(I18n.t('restoreDeletedAlarms'), I18n.t('deleteAlarmAlert'));
    await StorageManager.storeData({ shownDeleteAlarmAlert: 'true' });
  }
}

export const deleteAlarm =
  (alarmId: string): AsyncAction =>
  (dispatch, getState) => {
    const alarm = findOwnAlarm(getState(), alarmId);
    if (!alarm) {
      showTransientAlert({ message: I18n.t('unableToDeleteAlarm'), duration: AlertDurations.LONG });
      reportMissingAlarm('deleteAlarm');
      return;
    }
    const { id: categoryId } = getAlarmCategoryForAlarm(alarmCategoriesSelector(getState()), alarmId);
    dispatch(removeLocalAlarm(alarmId));
    dispatch(send(addDeleteAlarmPendingAction(alarm)));
    if (alarm.parentLink) {
      dispatch(removeNoticesAbout(alarmId));
    }
    if (categoryId !== UNCATEGORIZED_ALARM_CATEGORY_ID) {
      dispatch(removeAlarmFromAlarmCategory(categoryId, alarmId));
    }
    if (alarm.creationMode !== 'quickAlarm') {
      explainDeletion().catch((error: unknown) => logError(error, 'Unable to explain the deletion of an alarm'));
    }
    void logEvent(UserAnalyticsEvents.DELETE_ALARM, describeRepetition(alarm));
  };

type BulkSource = 'ageOutInativeAlarms' | 'deletePastAlarms' | 'deleteAlarmsInCategory';

/** Each alarm is an entry of its own: one that is gone does not keep the others. */
export const deleteAllAlarms =
  (alarmIds: string[], source: BulkSource): AsyncAction =>
  (dispatch, getState) => {
    const unwanted = new Set(alarmIds);
    const alarms = getState().alarms.alarms.filter(({ id }) => unwanted.has(id));
    dispatch(removeLocalAlarms(alarmIds));
    dispatch(changeMany(() => alarms.forEach((alarm) => dispatch(send(addDeleteAlarmPendingAction(alarm))))));
    void logEvent(UserAnalyticsEvents.DELETE_ALL_ALARMS, { [UserAnalyticsEventParameters.SOURCE]: source });
  };

/** Participants' alarms in the category are not the user's to delete. */
export const deleteAlarmsInCategory =
  (_categoryId: string, alarmIds: string[]): AsyncAction =>
  (dispatch, getState) => {
    const own = alarmIds.filter((id) => findOwnAlarm(getState(), id));
    if (own.length > 0) {
      dispatch(deleteAllAlarms(own, 'deleteAlarmsInCategory'));
    }
  };

/** The user's own copy of a followed alarm. */
export const deleteSubscriberAlarm = deleteAlarm;
