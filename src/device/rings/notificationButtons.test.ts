import { afterAll, afterEach, expect, test, vi } from 'vitest';
import { phone } from '../../core/phone';
import type { AlarmType } from '../../model/records/alarm';
import { getMyAlarmNotificationInfo, getParticipantAlarmNotificationInfo } from '../../model/rings/payload';
import { createNotification } from '../../model/rings/plannedNotification';
import { createTestAlarm } from '../../model/testing/alarms';
import type { NotificationButton } from '../../platform/services';
import { setNotificationButtons } from './notificationButtons';

const { setCategories } = vi.hoisted(() => ({
  setCategories: vi.fn(async (_categories: Record<string, NotificationButton[]>) => {}),
}));
vi.mock('../../platform/notifications/plannedNotifications', () => ({ plannedNotifications: { setCategories } }));

afterEach(() => void (phone.os = 'android'));
afterAll(() => void vi.resetModules()); // other tests play the phone in another way

test.each<[AlarmType, own: string, others: string]>([
  ['Personal', 'Done Skip Snooze', 'Skip Snooze'],
  ['Recipient', 'Skip Snooze', 'Done Skip Snooze'],
  ['Group', 'Confirm Decline Snooze', 'Confirm Decline Snooze'],
])('%s alarms: an iPhone offers the creator "%s", and the others "%s"', (type, own, others) => {
  phone.os = 'ios';
  setNotificationButtons();
  const alarm = createTestAlarm({ type });
  const offered = [getMyAlarmNotificationInfo, getParticipantAlarmNotificationInfo].map((getInfo) => {
    const { date: fireDate } = alarm;
    const once = { repeatType: '', repeat: '', creatorTimezone: 'Europe/Berlin', isForSnooze: false };
    const ring = { ...once, fireDate, info: getInfo(alarm, fireDate) };
    const { category } = createNotification({ ring, step: 0, fireDate }, '');
    return setCategories.mock.lastCall?.[0][category]?.map(({ title }) => title).join(' ');
  });
  expect(offered).toEqual([own, others]);
});
