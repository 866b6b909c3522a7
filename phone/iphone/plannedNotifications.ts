/** What an iPhone keeps in place of an alarm clock: notifications for later, which it shows with the app open or not. */
import { getDelay } from '../../src/model/rings/plannedNotification.ts';
import type { NotificationButton, PlannedNotification } from '../../src/platform/services.ts';
import { LATEST_RING } from '../alarms/rings.ts';
import type { Memory } from '../memory.ts';

type Surroundings = {
  memory: Memory;
  now(): number;
  timezone(): string;
  /** `isLate`: the phone was switched off at its time. */
  show(notification: PlannedNotification, isLate: boolean): void;
};

const MOST = 64;

/** Phones have kept them under this name. */
const NAME = 'requests';

export function openPlannedNotifications({ memory, now, timezone, show }: Surroundings) {
  /** When it comes, wherever the phone is by then. */
  const dueAt = (notification: PlannedNotification): number =>
    notification.fireDate + getDelay(notification, timezone());
  let held = memory.read<PlannedNotification[]>(NAME, []);
  const keep = (notifications: PlannedNotification[]): void => {
    held = notifications.toSorted((one, other) => dueAt(one) - dueAt(other)).slice(0, MOST);
    memory.write(NAME, held);
  };

  const showDue = (): void => {
    const time = now();
    const due = held.filter((notification) => dueAt(notification) <= time);
    if (due.length === 0) return;
    keep(held.filter((notification) => !due.includes(notification))); // first: after a reload in between none shows twice
    for (const notification of due) {
      try {
        show(notification, time - dueAt(notification) >= LATEST_RING);
      } catch (error) {
        console.error(`The phone failed at the notification "${notification.title}".`, error); // the others show all the same
      }
    }
  };

  // What is due shows before anything changes: the app takes it for past already.
  return {
    dueAt,
    showDue,
    add(notification: PlannedNotification): void {
      if (typeof notification.id !== 'string' || !Number.isFinite(notification.fireDate)) {
        throw new Error('A notification needs the text id and the time fireDate.');
      }
      showDue();
      const time = now();
      const isPast = notification.fireDate < time; // it comes at once, whatever the clocks showed then
      const added = isPast ? { ...notification, fireDate: time, clockTime: undefined } : notification;
      keep([...held.filter(({ id }) => id !== notification.id), added]);
      showDue();
    },
    remove(ids: string[]): void {
      showDue();
      keep(held.filter(({ id }) => !ids.includes(id)));
    },
    all(): readonly PlannedNotification[] {
      showDue();
      return held;
    },
    next: (): number => Math.min(...held.map(dueAt)),
    setCategories: (categories: Record<string, NotificationButton[]>): void => memory.write('categories', categories),
    buttonsOf: (category: string): NotificationButton[] =>
      memory.read<Record<string, NotificationButton[]>>('categories', {})[category] ?? [],
  };
}
