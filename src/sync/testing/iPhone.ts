import { getDelay } from '../../model/rings/plannedNotification';
import type { PlannedNotification } from '../../platform/services';

const MOST_KEPT = 64;

/**
 * The notifications of an iPhone, which outlive the app. They come by the clock: a test that turns it finds among `shown`
 * what has rung meanwhile.
 */
export function createIPhone() {
  let planned: PlannedNotification[] = [];
  let shown: PlannedNotification[] = [];
  const state = {
    /** Where the phone is. */
    timezone: new Intl.DateTimeFormat().resolvedOptions().timeZone,
    badge: 0,
    mayBeCritical: true,
    /** Whether the app may show notifications, without which nothing rings. */
    mayRing: true,
    categories: {} as Record<string, object[]>,
    /** What the app has asked for, by function and id. */
    calls: [] as string[],
  };

  /** When it comes, wherever the phone is by then. */
  const dueAt = (notification: PlannedNotification): number =>
    notification.fireDate + getDelay(notification, state.timezone);
  const ringDue = (): void => {
    const isDue = (notification: PlannedNotification) => dueAt(notification) <= Date.now();
    shown = [...shown, ...planned.filter(isDue)];
    planned = planned.filter((notification) => !isDue(notification));
  };
  /** What is still to come, soonest first. */
  const getPending = (): PlannedNotification[] => {
    ringDue();
    return planned;
  };

  const service = {
    setCategories: async (categories: Record<string, object[]>) => void Object.assign(state.categories, categories),
    getPending: async () => structuredClone(getPending()),
    async add(notification: PlannedNotification) {
      state.calls.push(`add ${notification.id}`);
      const others = getPending().filter(({ id }) => id !== notification.id);
      planned = [...others, structuredClone(notification)].sort((a, b) => dueAt(a) - dueAt(b)).slice(0, MOST_KEPT);
      ringDue();
    },
    async remove(ids: string[]) {
      state.calls.push(...ids.map((id) => `remove ${id}`));
      planned = getPending().filter(({ id }) => !ids.includes(id));
    },
    getShown: async () => shown.map(({ id, data }) => ({ id, data })),
    async removeShown(ids: string[]) {
      shown = shown.filter(({ id }) => !ids.includes(id));
    },
    getBadge: async () => state.badge,
    async setBadge(count: number) {
      state.badge = count;
    },
    mayBeCritical: async () => state.mayBeCritical,
    askToBeCritical: async () => state.mayBeCritical,
  };

  return Object.assign(state, {
    getPending,
    dueAt,
    /** What has rung and still lies there, earliest first. */
    getShown(): PlannedNotification[] {
      ringDue();
      return shown;
    },
    service,
  });
}

export type IPhone = ReturnType<typeof createIPhone>;
