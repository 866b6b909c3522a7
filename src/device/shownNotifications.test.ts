import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import { phone } from '../core/phone';
import { getMyAlarmNotificationInfo } from '../model/rings/payload';
import { createTestAlarm } from '../model/testing/alarms';
import { setWorld } from '../model/testing/world';
import type { SliceAction } from '../state/Action';
import { addAlarmAcknowledgementAction, addAlarmStatusChangeAction } from '../state/actions/alarmActions';
import { removeLocalAlarm, setExistingAlarmsLoaded, updateAlarms } from '../state/actions/alarms';
import { configureStore } from '../state/store';
import { createMemoryStorage } from '../state/testing/memoryStorage';
import { changeBadge, tidyShownNotifications } from './shownNotifications';

const iPhone = vi.hoisted(() => ({ shown: [] as { id: string; data: unknown }[], badge: 0 }));
vi.mock('../platform/notifications/plannedNotifications', () => ({
  plannedNotifications: {
    getShown: async () => iPhone.shown,
    async removeShown(ids: string[]) {
      iPhone.shown = iPhone.shown.filter(({ id }) => !ids.includes(id));
    },
    getBadge: async () => iPhone.badge,
    async setBadge(count: number) {
      iPhone.badge = count;
    },
  },
}));

const at = (time: string) => Date.parse(`2026-06-${time.replace(' ', 'T')}+02:00`);

beforeEach(() => {
  phone.os = 'ios';
  setWorld('2026-06-10T08:25+02:00');
  const ring = (time: string) => getMyAlarmNotificationInfo(createTestAlarm(), at(time));
  iPhone.shown = [
    { id: `yesterday ${at('09 08:00')}`, data: ring('09 08:00') },
    { id: 'soon', data: { ...ring('10 08:00'), isForPreReminder: true } },
    { id: 'ring', data: { ...ring('10 08:00'), isForPreReminder: false } },
    { id: 'again', data: ring('10 08:00') },
    { id: `snooze ${at('10 08:10')}`, data: ring('09 08:00') },
    { id: 'push', data: { type: 'newAlarmMessage', alarmId: 'alarm-1' } },
  ];
});
afterEach(() => {
  phone.os = 'android';
  vi.restoreAllMocks();
});
afterAll(() => void vi.resetModules()); // other tests play the phone in another way

const own = (changes = {}) => updateAlarms([createTestAlarm(changes)]);
const answer = (occurrence: string) =>
  addAlarmAcknowledgementAction(createTestAlarm(), at(occurrence), 'anna', at('10 08:24'), 'Done');
const snoozeAt = (time: string) => own({ lastSnoozeByCreatorOn: at(time), lastSnoozeByCreatorFor: 600_000 });

test.each<[what: string, changes: SliceAction[], closed: string, opened: string]>([
  ['not answered', [], 'soon ring again snooze push', 'ring again snooze'],
  ['answered', [answer('10 08:00')], 'snooze push', 'snooze'],
  ['answered for yesterday', [answer('09 08:00')], 'soon ring again push', 'ring again'],
  ['snoozed', [snoozeAt('10 08:20')], 'snooze push', 'snooze'],
  ['has rung again after its snooze', [snoozeAt('10 08:10')], 'soon ring again snooze push', 'ring again snooze'],
  ['moved', [own({ date: at('10 09:00') })], 'push', ''],
  ['switched off', [own({ status: false }), addAlarmStatusChangeAction('alarm-1', at('10 08:24'), false)], 'push', ''],
  ['deleted', [removeLocalAlarm('alarm-1')], 'push', ''],
])('an alarm that is %s leaves on the phone what still wants an answer', async (_, changes, closed, opened) => {
  const { store } = configureStore({ storage: createMemoryStorage() });
  [setExistingAlarmsLoaded(), own(), ...changes].forEach((change) => store.dispatch(change));
  const getShown = () => iPhone.shown.map(({ id }) => id.split(' ')[0]).join(' ');
  await store.dispatch(tidyShownNotifications());
  expect(getShown()).toBe(closed);
  await store.dispatch(tidyShownNotifications(true));
  expect(getShown()).toBe(opened);
});

test.each([
  ['anna', 6],
  ['', 1],
])(
  'what sounds goes on while the store is empty after an update, as long as somebody is signed in: "%s"',
  async (userId, count) => {
    setWorld('2026-06-10T08:25+02:00', userId);
    await configureStore({ storage: createMemoryStorage() }).store.dispatch(tidyShownNotifications());
    expect(iPhone.shown).toHaveLength(count);
  },
);

test('the badge counts what comes at once, and never less than nothing', async () => {
  iPhone.badge = 0;
  await Promise.all([changeBadge(1), changeBadge(1)]);
  expect(iPhone.badge).toBe(2);
  await Promise.all([changeBadge(-1), changeBadge(-1), changeBadge(-1)]);
  expect(iPhone.badge).toBe(0);
});
