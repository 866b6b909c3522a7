import { phone } from '../core/phone';
import { permissions } from '../platform/permissions';
import { modules } from '../platform/phone';

const NOTIFICATIONS = 'POST_NOTIFICATIONS';

/** Asks whether the app may notify. Who refused for good is led to the phone's settings. */
export async function requestPermissions(): Promise<boolean> {
  const known = await permissions.check(NOTIFICATIONS);
  const status = known === 'denied' ? await permissions.request(NOTIFICATIONS) : known;
  if (status === 'blocked') {
    await modules.DeviceState.openNotificationSettings();
  }
  return status === 'granted';
}

/** Android only: an iPhone is tidied up by `shownNotifications.ts`. */
export function clearShownNotifications(): void {
  if (phone.os === 'android') {
    modules.DeviceState.clearAllNotifications().catch(() => {});
  }
}
