import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { GlobalConfig } from '../../core/GlobalConfig';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import { checkTimezone } from '../../device/checkTimezone';
import { setAllRings } from '../../device/rings/followRings';
import { clearShownNotifications } from '../../device/NotificationManager';
import { readPhoneState } from '../../device/phoneState';
import { tidyShownNotifications } from '../../device/shownNotifications';
import { modules } from '../../platform/phone';
import type { AsyncAction } from '../../state/store';
import { removeOldInactiveAlarms } from '../../sync/alarms/inactive';
import { followPhoneTimezone } from '../../sync/alarms/timezone';
import { askForMusic, replaceMissingMusic } from '../../sync/notices/missingMusic';
import { updateLastActiveTime } from '../../sync/user/userRecord';

/** None of the steps waits for another, or fails with it. */
export function attempt(step: Promise<unknown> | undefined): void {
  step?.catch((error: unknown) => logError(error, 'A step of the start has failed'));
}

async function clearNotifications(): Promise<void> {
  if (!(await modules.DeviceState.isScreenLocked())) {
    clearShownNotifications();
  }
}

/** The phone is told of every alarm. */
export function setRingsAnew(): void {
  const { store, persistor } = GlobalConfig;
  attempt(store && persistor && setAllRings({ store, persistor }));
}

/** The app has come to the front: the phone hears what it should ring, and is asked where it is and what it allows. */
export const lookAtPhone = (): AsyncAction => (dispatch) => {
  setRingsAnew();
  attempt(dispatch(followPhoneTimezone()));
  dispatch(readPhoneState());
  attempt(checkTimezone());
  if (phone.os === 'android') {
    attempt(clearNotifications());
    attempt(modules.DeviceState.stopAlarmRingerService());
    attempt(modules.DeviceState.emitPendingAppEvents());
    dispatch(askForMusic());
    attempt(dispatch(replaceMissingMusic()));
  } else {
    attempt(dispatch(tidyShownNotifications(true)));
  }
  void logEvent(UserAnalyticsEvents.OPEN_APP, {
    [UserAnalyticsEventParameters.UID]: GlobalConfig.uid,
    [UserAnalyticsEventParameters.LOCALE]: I18n.currentLocale(),
  });
};

/** What the backend is needed for, at the first sign-in and at each return to the app. */
export const keepHouse = (): AsyncAction => (dispatch) => {
  attempt(dispatch(removeOldInactiveAlarms()));
  dispatch(updateLastActiveTime());
};
