import { phone } from '../core/phone';
import { device } from '../platform/device';
import { permissions } from '../platform/permissions';
import { modules } from '../platform/phone';
import { requiredPermissionsEnabledSelector } from '../state/selectors/settings';
import type { AsyncAction } from '../state/store';
import { push, type NavigationHandle } from '../ui/navigation/stack';
import { allowCriticalAlerts } from '../ui/phone/criticalAlerts';
import { addPermissionRequest, finishRequestingPermissionsAndAddTask } from '../ui/phone/permissionRequests';
import { showNotificationsDisabledAlert } from '../ui/phone/settings';
import { FIRST_WITH_BATTERY_OPTIMIZATION, readPhoneState } from './phoneState';

/** What an alarm needs to ring on Android; true where it is allowed. */
export type RequiredPermissions = {
  allowNotifications: boolean;
  disableBatteryOptimization: boolean;
  scheduleExactAlarms: boolean;
  showFullScreenIntents: boolean;
};

const FIRST_WITH_FULL_SCREEN_PERMISSION = 34;

export async function checkRequiredPermissions(): Promise<RequiredPermissions> {
  const { DeviceState } = modules;
  const version = device.getSystemVersion();
  const [allowNotifications, disableBatteryOptimization, scheduleExactAlarms, showFullScreenIntents] =
    await Promise.all([
      DeviceState.areNotificationsEnabled(),
      version < FIRST_WITH_BATTERY_OPTIMIZATION || DeviceState.isIgnoringBatteryOptimizations(),
      DeviceState.canScheduleExactAlarm(),
      version < FIRST_WITH_FULL_SCREEN_PERMISSION || DeviceState.canShowFullScreenIntents(),
    ]);
  return { allowNotifications, disableBatteryOptimization, scheduleExactAlarms, showFullScreenIntents };
}

/** Leads an Android user to what is still missing. Waits for the dialogs before it, and ends when its screen has closed. */
export async function requestRequiredPermissions(navigation: NavigationHandle): Promise<void> {
  const done = await finishRequestingPermissionsAndAddTask();
  try {
    await new Promise<void>((resolve) => push(navigation, 'RequestPermissionsScreen', { resolve }));
  } finally {
    done();
  }
}

/** An iPhone asks once. After a refusal the user is told where its settings change that. */
async function requestOnIphone(wantsCritical: boolean): Promise<void> {
  const done = await finishRequestingPermissionsAndAddTask();
  try {
    if ((await permissions.request('POST_NOTIFICATIONS')) !== 'granted') {
      await showNotificationsDisabledAlert();
    } else if (wantsCritical) {
      await allowCriticalAlerts();
    }
  } finally {
    done();
  }
}

/** Until its own question is answered an iPhone rings nothing: it comes before all that the app asks. */
export const askToRing = (): AsyncAction<Promise<void>> => async (dispatch) => {
  if (phone.os === 'ios') {
    const answer = permissions.request('POST_NOTIFICATIONS');
    addPermissionRequest(answer);
    await answer;
    dispatch(readPhoneState());
  }
};

/** Asks for what alarms still lack, if anything. */
export const requestMissingPermissions =
  (navigation: NavigationHandle): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (requiredPermissionsEnabledSelector(getState())) {
      return;
    }
    if (phone.os === 'android') {
      await requestRequiredPermissions(navigation);
    } else {
      await requestOnIphone(getState().userSettings.criticalAlerts);
      dispatch(readPhoneState()); // the app may have stayed in front
    }
  };
