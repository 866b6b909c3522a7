import { device } from '../platform/device';
import { modules } from '../platform/phone';
import { requiredPermissionsEnabledSelector } from '../state/selectors/settings';
import type { AsyncAction } from '../state/store';
import { push, type NavigationHandle } from '../ui/navigation/stack';
import { finishRequestingPermissionsAndAddTask } from '../ui/phone/permissionRequests';

/** What an alarm needs to ring on Android; true where it is allowed. */
export type RequiredPermissions = {
  allowNotifications: boolean;
  disableBatteryOptimization: boolean;
  scheduleExactAlarms: boolean;
  showFullScreenIntents: boolean;
};

// Older Android versions have nothing to ask for.
export const FIRST_WITH_BATTERY_OPTIMIZATION = 30;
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

/** Leads the user to what is still missing. Waits for the dialogs before it, and ends when its screen has closed. */
export async function requestRequiredPermissions(navigation: NavigationHandle): Promise<void> {
  const done = await finishRequestingPermissionsAndAddTask();
  try {
    await new Promise<void>((resolve) => push(navigation, 'RequestPermissionsScreen', { resolve }));
  } finally {
    done();
  }
}

/** The same, if anything is missing. */
export const requestMissingPermissions =
  (navigation: NavigationHandle): AsyncAction<Promise<void>> =>
  async (_dispatch, getState) => {
    if (!requiredPermissionsEnabledSelector(getState())) {
      await requestRequiredPermissions(navigation);
    }
  };
