/** Alarms that others share: read for whoever waits for them, and taken over anew once they have changed. */
import { getReason, Refusal } from '../../../cloud/getReason';
import { AlertTypes } from '../../../core/constants/notification';
import { AlertDurations } from '../../../core/constants/options';
import { I18n } from '../../../core/I18n';
import { logError } from '../../../core/LogUtils';
import { getAlarmStatusForOccurrence } from '../../../model/alarm/status';
import { refreshCopy } from '../../../model/links/followedCopy';
import type { Alarm } from '../../../model/records/alarm';
import { findOwnAlarm } from '../../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../../state/store';
import { showTransientAlert } from '../../../ui/dialogs/toastList';
import { reachBackend } from '../../account/reach';
import { answerSoon } from '../../line/line';
import { subscribeToStore } from '../../line/subscribeToStore';
import { editAlarm, removeNoticesAbout } from '../changes';
import { readAsStranger } from '../loading/read';
import { reportMissingAlarm } from '../report';

/** Until then nobody knows which alarms the user has. */
export const waitForExistingAlarms = (): AsyncAction<Promise<void>> => (_dispatch, getState) => {
  const loaded = new Promise<void>((resolve) => {
    const stop = subscribeToStore(() => check());
    const check = (): void => {
      if (getState().alarms.existingAlarmsLoaded) {
        stop();
        resolve();
      }
    };
    check();
  });
  return answerSoon(loaded);
};

/** As the backend holds it now; nothing when it is gone. Fails when the backend can't be reached. */
export const readSharedAlarm =
  (alarmId: string): AsyncAction<Promise<Alarm | undefined>> =>
  async (dispatch) => {
    if (!(await dispatch(reachBackend()))) {
      throw new Refusal(I18n.t('deviceOffline'));
    }
    return answerSoon(readAsStranger(alarmId));
  };

/** The follower wants the changes of a shared alarm. As long as it can't be read, the notice of them stays. */
export const updateSubscriberAlarm =
  (alarmId: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const findCopy = () => findOwnAlarm(getState(), alarmId);
    const parentId = findCopy()?.parentLink?.alarmId;
    let shared: Alarm | undefined;
    try {
      shared = parentId ? await dispatch(readSharedAlarm(parentId)) : undefined;
    } catch (error) {
      logError(error, 'Unable to read a followed alarm');
      showTransientAlert({ message: getReason(error), duration: AlertDurations.LONG });
      return;
    }
    dispatch(removeNoticesAbout(alarmId, AlertTypes.SUBSCRIBED_ALARM_EDITED));
    const copy = findCopy();
    if (!copy) {
      showTransientAlert({ message: I18n.t('alarmDoesntExist') });
      reportMissingAlarm('updateSubscriberAlarm');
    } else if (!copy.parentLink) {
      logError(new Error('Parent alarm id not available'), "Can't update subscribed alarm", { alarmId });
    } else if (shared) {
      const switches = getState().alarmActions.alarmStatusChanges[alarmId];
      const isSwitchedOff = !getAlarmStatusForOccurrence(switches, Infinity);
      dispatch(editAlarm(refreshCopy(copy, shared, isSwitchedOff), false));
    }
  };
