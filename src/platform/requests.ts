import * as Notifications from 'expo-notifications';
import { modules } from './phone';
import type { NotificationRequest, RequestService } from './services';

/** The whole request travels along, so that it can be told from what the phone should hold by now. */
type Content = { request?: NotificationRequest };

const mayBeCritical = async (answer: Promise<Notifications.NotificationPermissionsStatus>): Promise<boolean> =>
  (await answer).ios?.allowsCriticalAlerts ?? false;

export const requests: RequestService = {
  async setCategories(categories) {
    for (const [category, buttons] of Object.entries(categories)) {
      const actions = buttons.map(({ identifier, title }) => ({
        identifier,
        buttonTitle: title,
        options: { opensAppToForeground: false },
      }));
      await Notifications.setNotificationCategoryAsync(category, actions);
    }
  },
  async getPending() {
    const pending = await Notifications.getAllScheduledNotificationsAsync();
    return pending.flatMap(({ content }) => (content.data as Content | null)?.request ?? []);
  },
  async add(request) {
    if (request.criticalVolume !== undefined) return modules.CriticalAlertModule.addCriticalRequest(request);
    const { id, fireDate, title, subtitle, body, sound, category } = request;
    await Notifications.scheduleNotificationAsync({
      identifier: id,
      content: {
        title,
        subtitle,
        body,
        sound,
        categoryIdentifier: category,
        interruptionLevel: 'timeSensitive',
        data: { request },
      },
      // The phone refuses a time that is over when it gets there.
      trigger:
        fireDate > Date.now() + 2000 ? { type: Notifications.SchedulableTriggerInputTypes.DATE, date: fireDate } : null,
    });
  },
  async remove(ids) {
    await Promise.all(ids.map(Notifications.cancelScheduledNotificationAsync));
  },
  async getShown() {
    const shown = await Notifications.getPresentedNotificationsAsync();
    return shown.map(({ request: { identifier, content } }) => {
      const { request } = (content.data ?? {}) as Content;
      return { id: identifier, data: request?.data };
    });
  },
  async removeShown(ids) {
    await Promise.all(ids.map(Notifications.dismissNotificationAsync));
  },
  getBadge: Notifications.getBadgeCountAsync,
  async setBadge(count) {
    await Notifications.setBadgeCountAsync(count);
  },
  mayBeCritical: () => mayBeCritical(Notifications.getPermissionsAsync()),
  askToBeCritical: () =>
    mayBeCritical(
      Notifications.requestPermissionsAsync({ ios: { allowAlert: true, allowSound: true, allowCriticalAlerts: true } }),
    ),
};
