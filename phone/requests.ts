/** What an iPhone keeps in place of an alarm clock: notifications for later, which it shows with the app open or not. */
import type { NotificationButton, NotificationRequest } from '../src/platform/services.ts';
import type { Memory } from './memory.ts';
import { LATEST_RING } from './rings.ts';

type Surroundings = {
  memory: Memory;
  now(): number;
  /** `isLate`: the phone was switched off at its time. */
  show(request: NotificationRequest, isLate: boolean): void;
};

export type Requests = ReturnType<typeof openRequests>;

const MOST = 64;

export function openRequests({ memory, now, show }: Surroundings) {
  let held = memory.read<NotificationRequest[]>('requests', []);
  const keep = (requests: NotificationRequest[]): void => {
    held = requests.toSorted((one, other) => one.fireDate - other.fireDate).slice(0, MOST);
    memory.write('requests', held);
  };

  const showDue = (): void => {
    const time = now();
    const due = held.filter(({ fireDate }) => fireDate <= time);
    if (due.length === 0) return;
    keep(held.slice(due.length)); // before anything shows, so that a reload in between does not show it twice
    for (const request of due) {
      try {
        show(request, time - request.fireDate >= LATEST_RING);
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
    next: (): number => held[0]?.fireDate ?? Infinity,
    setCategories: (categories: Record<string, NotificationButton[]>): void => memory.write('categories', categories),
    buttonsOf: (category: string): NotificationButton[] =>
      memory.read<Record<string, NotificationButton[]>>('categories', {})[category] ?? [],
  };
}
