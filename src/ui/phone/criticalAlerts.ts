import { I18n } from '../../core/I18n';
import { plannedNotifications } from '../../platform/notifications/plannedNotifications';
import { showAlert } from '../dialogs/alerts';
import { openNotificationSettings } from './settings';

const leadToSettings = (): Promise<void> =>
  new Promise((resolve) => {
    const open = () => resolve(openNotificationSettings());
    showAlert(I18n.t('allowCriticalAlerts'), I18n.t('criticalAlertsPermissionDenied'), [
      { text: I18n.t('openSettings'), onPress: open },
      { text: I18n.t('cancel'), onPress: resolve },
    ]);
  });

/** iPhones only: whether alarms may sound while the phone is muted. It asks once; only its settings undo a refusal. */
export async function allowCriticalAlerts(): Promise<boolean> {
  const isAllowed = await plannedNotifications.askToBeCritical();
  if (!isAllowed) {
    await leadToSettings();
  }
  return isAllowed;
}
