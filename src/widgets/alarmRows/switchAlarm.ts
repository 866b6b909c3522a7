import { AlarmTypes, REJECT_ALARM } from '../../core/constants/alarm';
import { I18n } from '../../core/I18n';
import { requestMissingPermissions } from '../../device/PermissionManager';
import { getPeople } from '../../model/alarm/participants';
import { isOut } from '../../model/answers/places';
import type { Alarm } from '../../model/records/alarm';
import { getDateAsString } from '../../model/time/texts';
import { beginAnew } from '../../model/writes/newTime';
import { findOwnAlarm, findParticipantAlarm } from '../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../state/store';
import { updateAlarmStatus } from '../../sync/alarms/status';
import { respondToAlarmNow, type Response } from '../../sync/answers/respondNow';
import { showAlert } from '../../ui/dialogs/alerts';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { pop, push, type NavigationHandle } from '../../ui/navigation/stack';

function offerToChangeEnd(navigation: NavigationHandle, alarmId: string, endDate: number): void {
  const edit = () => push(navigation, 'EditAlarmScreen', { alarmId, onClose: () => pop(navigation) });
  showAlert(undefined, I18n.t('alarmEndDateSetOnAlarm', { endDateString: getDateAsString(endDate) }), [
    { text: I18n.t('ok') },
    { text: I18n.t('change'), onPress: edit },
  ]);
}

const switchOn =
  (alarm: Alarm, navigation: NavigationHandle, onSwitched?: () => void): AsyncAction =>
  (dispatch) => {
    const { endDate } = beginAnew(alarm);
    dispatch(updateAlarmStatus(alarm.id, true));
    onSwitched?.();
    // What an alarm that rings once has kept of an earlier rule is no end. The alarm's own page has shown it.
    if (alarm.repeatType && endDate && !onSwitched) {
      offerToChangeEnd(navigation, alarm.id, endDate);
      return;
    }
    if (alarm.repeatType && alarm.endDate && !endDate) {
      showTransientAlert({ message: I18n.t('noAlarmDateSetForAlarm') });
    }
    void dispatch(requestMissingPermissions(navigation));
  };

const askToSwitchOff =
  (alarm: Alarm, onSwitched?: () => void): AsyncAction =>
  (dispatch) => {
    const switchOff = () => {
      dispatch(updateAlarmStatus(alarm.id, false));
      onSwitched?.();
    };
    const isWanted = !getPeople(alarm).every(isOut);
    const question: [title: string | undefined, message: string | undefined] =
      alarm.type === AlarmTypes.SIMULTANEOUS && isWanted
        ? [undefined, I18n.t('confirmDisableGroupAlarm')]
        : [I18n.t('confirmDisableAlarm'), undefined];
    showAlert(...question, [{ text: I18n.t('no') }, { text: I18n.t('yes'), onPress: switchOff }]);
  };

/** The switch of an own alarm was turned. */
export const switchOwnAlarm =
  (alarmId: string, isOn: boolean, navigation: NavigationHandle, onSwitched?: () => void): AsyncAction =>
  (dispatch, getState) => {
    const alarm = findOwnAlarm(getState(), alarmId);
    if (alarm) {
      dispatch(isOn ? switchOn(alarm, navigation, onSwitched) : askToSwitchOff(alarm, onSwitched));
    }
  };

/** The user takes part in somebody else's alarm, or does not, once that is confirmed. */
export const respondToAlarm =
  (alarmId: string, response: Response, navigation: NavigationHandle): AsyncAction =>
  (dispatch, getState) => {
    const alarm = findParticipantAlarm(getState(), alarmId);
    if (!alarm || alarm.responseStatus === response) {
      return;
    }
    showAlert(I18n.t(response === REJECT_ALARM ? 'confirmRejectAlarm' : 'confirmAcceptAlarm'), '', [
      { text: I18n.t('no') },
      { text: I18n.t('yes'), onPress: () => dispatch(respondToAlarmNow(alarm, response, navigation)) },
    ]);
  };
