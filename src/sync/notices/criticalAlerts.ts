import { GlobalConfig } from '../../core/GlobalConfig';
import { I18n } from '../../core/I18n';
import { phone } from '../../core/phone';
import { readPhoneState } from '../../device/phoneState';
import { plannedNotifications } from '../../platform/notifications/plannedNotifications';
import { StorageManager } from '../../platform/storage/StorageManager';
import { ringerSettingsSelector } from '../../state/selectors/settings';
import type { AsyncAction } from '../../state/store';
import { waitForAlarms } from '../../ui/dialogs/alarmCover';
import { showNews } from '../../ui/dialogs/alerts';
import { finishRequestingPermissionsAndAddTask } from '../../ui/phone/permissionRequests';
import { updateGlobalAlarmRingerSettings } from '../user/ringerSettings';

/** Settles once the user has answered. */
const askForAll = (): AsyncAction<Promise<void>> => (dispatch, getState) => {
  const { defaultCriticalAlertsVolume: criticalAlertsVolume } = GlobalConfig;
  const set = (criticalAlerts: boolean) => () =>
    dispatch(
      updateGlobalAlarmRingerSettings({
        ...ringerSettingsSelector(getState()),
        criticalAlerts,
        criticalAlertsVolume,
      }),
    );
  return new Promise((onClosed) =>
    showNews({
      title: I18n.t('criticalAlertsMessageTitle'),
      message: I18n.t('criticalAlertsMessageDescription'),
      buttons: [
        { text: I18n.t('enableCriticalAlertsForAllAlarms'), onPress: set(true) },
        { text: I18n.t('selectivelyEnableCriticalAlerts'), onPress: set(false) },
      ],
      onClosed,
    }),
  );
};

/** Whether alarms ring although the iPhone is muted: the app asks once, then the phone itself. Other questions wait. */
export const introduceCriticalAlerts = (): AsyncAction<Promise<void>> => async (dispatch) => {
  if (phone.os !== 'ios') {
    return;
  }
  const { uid } = GlobalConfig;
  const done = await finishRequestingPermissionsAndAddTask();
  try {
    const { seenCriticalAlertsMessage } = await StorageManager.retrieveData(['seenCriticalAlertsMessage']);
    await waitForAlarms();
    if (GlobalConfig.uid !== uid) {
      return;
    }
    if (seenCriticalAlertsMessage !== 'true') {
      await StorageManager.storeData({ seenCriticalAlertsMessage: 'true' });
      await dispatch(askForAll());
    }
    await plannedNotifications.askToBeCritical();
    dispatch(readPhoneState());
  } finally {
    done();
  }
};
