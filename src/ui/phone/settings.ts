import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import { modules } from '../../platform/phone';
import { showAlert } from '../dialogs/alerts';
import { showTransientAlert } from '../dialogs/toastList';

/** The phone answers whether it could open the page. */
async function openSettingsPage(open: () => Promise<boolean>, failure: string): Promise<void> {
  let isOpen = false;
  try {
    isOpen = await open();
  } catch (error) {
    logError(error, failure);
  }
  if (!isOpen) {
    showTransientAlert({ message: failure });
  }
}

export function openAppSettings(): Promise<void> {
  return openSettingsPage(() => modules.DeviceState.openAppSettings(), 'Unable to open app settings now');
}

export function openNotificationSettings(): Promise<void> {
  return openSettingsPage(
    () => modules.DeviceState.openNotificationSettings(),
    'Unable to open notifications settings now',
  );
}

/** Where the user decides how the notices of alarms look and sound. */
export function openNotificationChannelSettings(): Promise<void> {
  return openSettingsPage(
    () => modules.DeviceState.openNotificationChannelSettings(),
    'Unable to open notification channel settings now',
  );
}

/** Settles once it has closed. */
export function showNotificationsDisabledAlert(): Promise<void> {
  const isIos = phone.os === 'ios';
  const message = isIos
    ? I18n.t('alarmWillNotRingDueToNotificationsDisabledIos')
    : I18n.t('alarmWillNotRingDueToNotificationsDisabledAndroid');
  return new Promise((resolve) => {
    const open = () => resolve(isIos ? openNotificationSettings() : openAppSettings());
    const buttons = [
      { text: I18n.t(isIos ? 'openSettings' : 'enableNotification'), onPress: open },
      { text: I18n.t('close'), onPress: resolve },
    ];
    showAlert(I18n.t('warning'), message, buttons, false);
  });
}
