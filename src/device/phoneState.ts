import { Permissions } from '../core/constants/options';
import { phone } from '../core/phone';
import { device } from '../platform/device';
import { permissions } from '../platform/permissions';
import { modules } from '../platform/phone';
import { plannedNotifications } from '../platform/notifications/plannedNotifications';
import type { Action } from '../state/Action';
import * as appState from '../state/actions/appState';
import type { AsyncAction } from '../state/store';

/** Older Android versions have nothing to ask for. */
export const FIRST_WITH_BATTERY_OPTIMIZATION = 30;

/** Asks the phone what the app may do. Each answer reaches the store as it comes; without one, what was known stays. */
export const readPhoneState = (): AsyncAction => (dispatch) => {
  const learn = <Answer>(question: Promise<Answer>, keep: (answer: Answer) => Action): void => {
    question.then((answer) => dispatch(keep(answer))).catch(() => {});
  };
  learn(permissions.check(Permissions.CONTACTS), appState.setContactsPermissionStatus);
  const { DeviceState } = modules;
  if (phone.os === 'ios') {
    const mayNotify = permissions.check('POST_NOTIFICATIONS').then((status) => status === 'granted');
    learn(mayNotify, appState.setNotificationsEnabled);
    learn(plannedNotifications.mayBeCritical(), appState.setCriticalAlertsEnabled);
    learn(DeviceState.isBackgroundRefreshEnabled(), appState.setBackgroundAppRefreshEnabled);
    return;
  }
  learn(DeviceState.areNotificationsEnabled(), appState.setNotificationsEnabled);
  learn(DeviceState.isAlarmNotificationChannelPopupEnabled(), appState.setAlarmNotificationChannelPopupEnabled);
  learn(DeviceState.isLockScreenNotificationEnabled(), appState.setAlarmLockScreenNotificationEnabled);
  if (device.getSystemVersion() >= FIRST_WITH_BATTERY_OPTIMIZATION) {
    learn(DeviceState.isIgnoringBatteryOptimizations(), appState.setBatteryOptimizationDisabled);
  }
  learn(DeviceState.canScheduleExactAlarm(), appState.setScheduleExactAlarmsEnabled);
};
