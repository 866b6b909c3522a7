import { getDelay } from '../../model/rings/request';
import type { NotificationRequest } from '../../platform/services';

const MOST_KEPT = 64;

/**
 * The notifications of an iPhone, which outlive the app. They come by the clock: a test that turns it finds among `shown`
 * what has rung meanwhile.
 */
export function createIPhone() {
  let planned: NotificationRequest[] = [];
  let shown: NotificationRequest[] = [];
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
  const dueAt = (request: NotificationRequest): number => request.fireDate + getDelay(request, state.timezone);
  const ringDue = (): void => {
    const isDue = (request: NotificationRequest) => dueAt(request) <= Date.now();
    shown = [...shown, ...planned.filter(isDue)];
    planned = planned.filter((request) => !isDue(request));
  };
  /** What is still to come, soonest first. */
  const getPending = (): NotificationRequest[] => {
    ringDue();
    return planned;
  };

  const service = {
    setCategories: async (categories: Record<string, object[]>) => void Object.assign(state.categories, categories),
    getPending: async () => structuredClone(getPending()),
    async add(request: NotificationRequest) {
      state.calls.push(`add ${request.id}`);
      const others = getPending().filter(({ id }) => id !== request.id);
      planned = [...others, structuredClone(request)].sort((a, b) => dueAt(a) - dueAt(b)).slice(0, MOST_KEPT);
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
    getShown(): NotificationRequest[] {
      ringDue();
      return shown;
    },
    service,
  });
}

export type IPhone = ReturnType<typeof createIPhone>;
