/** What an iPhone keeps in place of an alarm clock: notifications for later, which it shows with the app open or not. */
import { getDelay } from '../../src/model/rings/plannedNotification.ts';
import type { NotificationButton, NotificationRequest } from '../../src/platform/services.ts';
import type { Memory } from '../memory.ts';
import { LATEST_RING } from '../alarms/rings.ts';

type Surroundings = {
  memory: Memory;
  now(): number;
  timezone(): string;
  /** `isLate`: the phone was switched off at its time. */
  show(request: NotificationRequest, isLate: boolean): void;
};

export type Requests = ReturnType<typeof openRequests>;

const MOST = 64;

export function openRequests({ memory, now, timezone, show }: Surroundings) {
  const dueAt = (request: NotificationRequest): number => request.fireDate + getDelay(request, timezone());
  let held = memory.read<NotificationRequest[]>('requests', []);
  const keep = (requests: NotificationRequest[]): void => {
    held = requests.toSorted((one, other) => dueAt(one) - dueAt(other)).slice(0, MOST);
    memory.write('requests', held);
  };

  const showDue = (): void => {
    const time = now();
    const due = held.filter((request) => dueAt(request) <= time);
    if (due.length === 0) return;
    keep(held.filter((request) => !due.includes(request))); // first: after a reload in between none shows twice
    for (const request of due) {
      try {
        show(request, time - dueAt(request) >= LATEST_RING);
      } catch (error) {
        console.error(`The phone failed at the notification "${request.title}".`, error); // the others show all the same
      }
    }
  };

  // What is due shows before anything changes: the app takes it for past already.
  return {
    showDue,
    add(request: NotificationRequest): void {
      if (typeof request.id !== 'string' || !Number.isFinite(request.fireDate)) {
        throw new Error('A request needs the text id and the time fireDate.');
      }
      showDue();
      const fireDate = Math.max(request.fireDate, now()); // a time already past means now
      keep([...held.filter(({ id }) => id !== request.id), { ...request, fireDate }]);
      showDue();
    },
    remove(ids: string[]): void {
      showDue();
      keep(held.filter(({ id }) => !ids.includes(id)));
    },
    all(): readonly NotificationRequest[] {
      showDue();
      return held;
    },
    next: (): number => Math.min(...held.map(dueAt)),
    setCategories: (categories: Record<string, NotificationButton[]>): void => memory.write('categories', categories),
    buttonsOf: (category: string): NotificationButton[] =>
      memory.read<Record<string, NotificationButton[]>>('categories', {})[category] ?? [],
  };
}
