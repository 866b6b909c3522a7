import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { limits } from '../../core/limits';
import { isInactive, isInactiveSince } from '../../model/alarm/inactive';
import type { Alarm } from '../../model/records/alarm';
import { session } from '../../model/session';
import { getTimeAMonthAgo, getTimeDaysAgo } from '../../model/time/days';
import { StorageManager } from '../../platform/storage/StorageManager';
import type { AsyncAction } from '../../state/store';
import { ContextMenu } from '../../ui/ContextMenu';
import { showNews } from '../../ui/dialogs/alerts';
import { whenOnline } from '../account/NetworkUtils';
import { deleteAllAlarms } from './changes';

const getIds = (alarms: readonly Alarm[]) => alarms.map(({ id }) => id);

/** What was switched on while the question stood open stays. */
const deleteInactive =
  (counted: readonly Alarm[], source: Parameters<typeof deleteAllAlarms>[1]): AsyncAction =>
  (dispatch, getState) => {
    const ids = new Set(getIds(counted));
    const alarms = getState().alarms.alarms.filter((alarm) => ids.has(alarm.id) && isInactive(alarm));
    dispatch(deleteAllAlarms(getIds(alarms), source));
  };

/** Offers to delete the user's inactive alarms, by their age: all, or those that a list holds. */
export const deletePastAlarms =
  (listed?: readonly Alarm[]): AsyncAction =>
  (dispatch, getState) => {
    const ids = listed && new Set(getIds(listed));
    const alarms = getState().alarms.alarms.filter(({ id }) => ids?.has(id) ?? true);
    const choices = [
      [I18n.t('aWeek'), alarms.filter((alarm) => isInactiveSince(alarm, getTimeDaysAgo(7)))],
      [I18n.t('aMonth'), alarms.filter((alarm) => isInactiveSince(alarm, getTimeAMonthAgo()))],
      [I18n.t('allInactiveAlarms'), alarms.filter(isInactive)],
    ] as const;
    const entries = choices.map(([option, old]) => ({
      text: I18n.t('deletePastAlarmsOption', { option, count: old.length }),
      onPress: () => dispatch(deleteInactive(old, 'deletePastAlarms')),
    }));
    ContextMenu.show(entries, I18n.t('deletePastAlarmsTitle'));
  };

/** For whoever needs room: offers it once the backend can be reached, or says why not. */
export const deletePastAlarmsOnline =
  (listed?: readonly Alarm[]): AsyncAction =>
  (dispatch) =>
    void dispatch(whenOnline('cantDeletePastAlarmsInBulk', () => dispatch(deletePastAlarms(listed))));

const LONG_INACTIVE_DAYS = 60;
const MANY = 10;

/** Suggests from time to time to delete what has long been off. */
export const removeOldInactiveAlarms = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const { ageOutInactiveAlarmsTimestamp: last } = await StorageManager.retrieveData(['ageOutInactiveAlarmsTimestamp']);
  if (last && Math.abs(session.now() - Number(last)) < limits.ageOutInactiveAlarmsInterval) {
    return;
  }
  const old = getState().alarms.alarms.filter((alarm) => isInactiveSince(alarm, getTimeDaysAgo(LONG_INACTIVE_DAYS)));
  if (old.length > MANY) {
    showNews({
      title: I18n.t('deleteInactiveAlarms'),
      message: I18n.t('ageOutInactiveAlarmsMessage', { count: old.length }),
      buttons: [
        { text: I18n.t('no') },
        { text: I18n.t('yes'), onPress: () => dispatch(deleteInactive(old, 'ageOutInativeAlarms')) },
      ],
    });
    void logEvent(UserAnalyticsEvents.SHOW_DELETE_INACTIVE_ALARMS);
  }
  await StorageManager.storeData({ ageOutInactiveAlarmsTimestamp: String(session.now()) });
};
