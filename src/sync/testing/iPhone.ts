import { openPlannedNotifications } from '../../../phone/iphone/plannedNotifications';
import type { PlannedNotification, PlannedNotificationService } from '../../platform/services';

/**
 * The notifications of an iPhone, which outlive the app. They come by the clock: a test that turns it finds among `shown`
 * what has rung meanwhile.
 */
export function createIPhone() {
  let shown: PlannedNotification[] = [];
  const state = {
    /** Where the phone is. */
    timezone: new Intl.DateTimeFormat().resolvedOptions().timeZone,
    badge: 0,
    /** Whether the app may show notifications, without which nothing rings. */
    mayRing: true,
    /** What the app has asked for, by function and id. */
    calls: [] as string[],
  };
  const planned = openPlannedNotifications({
    memory: { read: (_name, absent) => absent, write() {} },
    now: () => Date.now(),
    timezone: () => state.timezone,
    show: (notification) => void shown.push(notification),
  });

  const service: PlannedNotificationService = {
    setCategories: async (categories) => planned.setCategories(categories),
    getPending: async () => structuredClone([...planned.all()]),
    async add(notification) {
      state.calls.push(`add ${notification.id}`);
      planned.add(structuredClone(notification));
    },
    async remove(ids) {
      state.calls.push(...ids.map((id) => `remove ${id}`));
      planned.remove(ids);
    },
    getShown: async () => shown.map(({ id, data }) => ({ id, data })),
    async removeShown(ids) {
      shown = shown.filter(({ id }) => !ids.includes(id));
    },
    getBadge: async () => state.badge,
    async setBadge(count) {
      state.badge = count;
    },
    mayBeCritical: async () => true,
    askToBeCritical: async () => true,
  };

  return Object.assign(state, {
    dueAt: planned.dueAt,
    /** What is still to come, soonest first. */
    getPending: planned.all,
    /** What has rung and still lies there, earliest first. */
    getShown(): PlannedNotification[] {
      planned.showDue();
      return shown;
    },
    service,
  });
}

export type IPhone = ReturnType<typeof createIPhone>;
