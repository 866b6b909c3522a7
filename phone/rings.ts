/** The phone's alarm clock: what it holds, and what is due. It works with the app closed. */
import type { RingRequest } from '../src/platform/modules.ts';
import type { Memory } from './memory.ts';
import { nextRing } from './nextRing.ts';

/** Each alarm has one of both. */
export type Slot = 'main' | 'snooze';

export type HeldRing = {
  ring: RingRequest;
  slot: Slot;
  /** When this phone's own alarm screen snoozed it; absent if the app did. */
  snoozedAt?: number;
  preReminded?: boolean;
};

export type DueListeners = {
  ring(ring: RingRequest): void;
  /** The phone slept through it. */
  miss(ring: RingRequest): void;
  preRemind(ring: RingRequest): void;
};

export type Rings = ReturnType<typeof openRings>;

/** A phone that wakes up later than this does not ring any more: it says what it missed. */
export const LATEST_RING = 10 * 60_000;

export function openRings({ memory, now }: { memory: Memory; now(): number }) {
  let held = memory.read<HeldRing[]>('rings', []);
  let muted = memory.read('muted', false);

  const keep = (rings: HeldRing[]): void => {
    held = rings;
    memory.write('rings', held);
  };
  const isDue = ({ ring }: HeldRing): boolean => ring.fireDate <= now();
  const isIn = ({ ring, slot }: HeldRing, alarmId: string, slots: Slot[]): boolean =>
    ring.alarmId === alarmId && slots.includes(slot);
  const preReminderOf = ({ ring, slot, preReminded }: HeldRing): number =>
    slot === 'main' && !preReminded && ring.preReminderDuration > 0
      ? ring.fireDate - ring.preReminderDuration
      : Infinity;

  /** The next ring after one that was slept through may itself be due, but only if it can still ring. */
  const following = ({ ring, slot }: HeldRing, rest: HeldRing[]): HeldRing[] => {
    const isSetAnew = rest.some((entry) => isIn(entry, ring.alarmId, [slot]));
    const next = slot === 'main' && !isSetAnew ? nextRing(ring, now() - LATEST_RING) : undefined;
    return next ? [{ ring: next, slot }] : [];
  };

  return {
    /** Replaces what the slot held, but for what is due this moment: that still rings. A time already past does not. */
    put(ring: RingRequest, slot: Slot, snoozedAt?: number): void {
      if (typeof ring.alarmId !== 'string' || !Number.isFinite(ring.fireDate)) {
        throw new Error('A ring needs the text alarmId and the time fireDate.');
      }
      const rest = held.filter((entry) => isDue(entry) || !isIn(entry, ring.alarmId, [slot]));
      if (ring.fireDate <= now()) return keep(rest);
      const entry: HeldRing = { ring, slot, snoozedAt };
      keep([...rest, { ...entry, preReminded: preReminderOf(entry) <= now() }]);
    },
    drop(alarmId: string, ...slots: Slot[]): void {
      keep(held.filter((entry) => !isIn(entry, alarmId, slots)));
    },
    dropAll(): void {
      keep([]);
    },
    all: (): readonly HeldRing[] => [...held].sort((a, b) => a.ring.fireDate - b.ring.fireDate),
    /** Muted alarms pass silently; repeating ones go on to their next time. */
    mute(on: boolean): void {
      muted = on;
      memory.write('muted', on);
    },
    isMuted: (): boolean => muted,
    /** When something is due next. */
    next: (): number => Math.min(...held.flatMap((entry) => [entry.ring.fireDate, preReminderOf(entry)])),

    /** Hands over all that is due, earliest first. */
    handOver(listeners: DueListeners): void {
      const due = held.filter(isDue).sort((a, b) => a.ring.fireDate - b.ring.fireDate);
      const reminders = held.filter((entry) => !due.includes(entry) && preReminderOf(entry) <= now());
      if (due.length + reminders.length === 0) return;
      const rest = held.filter((entry) => !due.includes(entry));
      // Kept before anything rings, so that a reload in between does not ring twice.
      keep([
        ...rest.map((entry) => (reminders.includes(entry) ? { ...entry, preReminded: true } : entry)),
        ...due.flatMap((entry) => following(entry, rest)),
      ]);
      if (muted) return;
      for (const { ring } of reminders) listeners.preRemind(ring);
      for (const { ring } of due) {
        if (now() - ring.fireDate < LATEST_RING) listeners.ring(ring);
        else listeners.miss(ring);
      }
    },
  };
}
