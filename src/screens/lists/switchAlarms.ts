import { ACCEPT_ALARM, REJECT_ALARM } from '../../core/constants/alarm';
import { I18n } from '../../core/I18n';
import { requestMissingPermissions } from '../../device/PermissionManager';
import { getWholeOccurrenceAfter } from '../../model/rings/beginning';
import { ringsAround } from '../../model/rings/rings';
import { session } from '../../model/session';
import { isOwnAlarm, type ListedAlarm } from '../../state/selectors/alarms/listedAlarm';
import type { AsyncAction } from '../../state/store';
import { updateAlarmStatus } from '../../sync/alarms/status';
import { setResponse } from '../../sync/answers/respondNow';
import { changeMany } from '../../sync/queue/outbox';
import { showAlert } from '../../ui/dialogs/alerts';
import type { NavigationHandle } from '../../ui/navigation/stack';

const switchAll =
  (alarms: ListedAlarm[], isOn: boolean): AsyncAction =>
  (dispatch) => {
    const change = (alarm: ListedAlarm) =>
      isOwnAlarm(alarm)
        ? dispatch(updateAlarmStatus(alarm.id, isOn))
        : void dispatch(setResponse(alarm, isOn ? ACCEPT_ALARM : REJECT_ALARM));
    dispatch(changeMany(() => alarms.forEach(change)));
  };

/** An own alarm has to come for everybody, somebody else's for the user. */
function isToCome(alarm: ListedAlarm): boolean {
  const next = isOwnAlarm(alarm)
    ? getWholeOccurrenceAfter(alarm, session.now())
    : ringsAround(alarm, session.userId(), session.now()).next;
  return next !== undefined;
}

/** Those without an occurrence to come stay off. */
export const enableAlarms =
  (alarms: ListedAlarm[], navigation: NavigationHandle): AsyncAction =>
  (dispatch) => {
    const coming = alarms.filter(isToCome);
    const { length: count } = coming;
    dispatch(switchAll(coming, true));
    const text = count < alarms.length ? 'enabledAndNotEnabledAlarmsCount' : 'enabledAlarmsCount';
    showAlert(undefined, I18n.t(text, { count }));
    if (count > 0) {
      void dispatch(requestMissingPermissions(navigation));
    }
  };

export const disableAlarms =
  (alarms: ListedAlarm[]): AsyncAction =>
  (dispatch) => {
    dispatch(switchAll(alarms, false));
    showAlert(undefined, I18n.t('disabledAlarmsCount', { count: alarms.length }));
  };
