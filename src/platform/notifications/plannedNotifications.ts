import * as Notifications from 'expo-notifications';
import { logError } from '../../core/LogUtils';
import { packNotification, unpackNotification } from './iphone';
import { modules, now } from '../phone';
import type { PlannedNotification, PlannedNotificationService } from '../services';

const mayBeCritical = async (answer: Promise<Notifications.NotificationPermissionsStatus>): Promise<boolean> =>
  (await answer).ios?.allowsCriticalAlerts ?? false;

/** iOS refuses a notification for a time that is over while it is told of it. */
const SOONEST = 0.1;

function getTrigger({ fireDate, clockTime }: PlannedNotification): Notifications.SchedulableNotificationTriggerInput {
  const seconds = (fireDate - now()) / 1000;
  if (!clockTime || seconds < 1) {
    return { type: Notifications.SchedulableTriggerInputTypes.TIME_INTERVAL, seconds: Math.max(SOONEST, seconds) };
  }
  const [year, month, day, hour, minute, second] = clockTime.split(/\D/).map(Number);
  return { type: Notifications.SchedulableTriggerInputTypes.CALENDAR, year, month, day, hour, minute, second };
}

async function schedule(notification: PlannedNotification): Promise<void> {
  const { id, title, subtitle, body, sound, category, criticalVolume } = notification;
  await Notifications.scheduleNotificationAsync({
    identifier: id,
    content: {
      title,
      subtitle,
      body,
      sound,
      categoryIdentifier: category,
      interruptionLevel: criticalVolume === undefined ? 'timeSensitive' : 'critical',
      data: packNotification(notification),
    },
    trigger: getTrigger(notification),
  });
}

export const plannedNotifications: PlannedNotificationService = {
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
    return pending.flatMap(({ content }) => unpackNotification(content) ?? []);
  },
  async add(notification) {
    if (notification.criticalVolume === undefined) return schedule(notification);
    try {
      await modules.CriticalAlertModule.addCriticalRequest(notification);
    } catch (error) {
      logError(error, 'Unable to set the volume of a critical alert');
      await schedule(notification); // it rings in any case
    }
  },
  async remove(ids) {
    await Promise.all(ids.map((id) => Notifications.cancelScheduledNotificationAsync(id)));
  },
  async getShown() {
    const shown = await Notifications.getPresentedNotificationsAsync();
    return shown.map(({ request }) => ({ id: request.identifier, data: unpackNotification(request.content)?.data }));
  },
  async removeShown(ids) {
    await Promise.all(ids.map((id) => Notifications.dismissNotificationAsync(id)));
  },
  getBadge: Notifications.getBadgeCountAsync,
  async setBadge(count) {
    await Notifications.setBadgeCountAsync(count);
  },
  mayBeCritical: () => mayBeCritical(Notifications.getPermissionsAsync()),
  askToBeCritical: () =>
    mayBeCritical(
      Notifications.requestPermissionsAsync({
        ios: { allowAlert: true, allowBadge: true, allowSound: true, allowCriticalAlerts: true },
      }),
    ),
};
