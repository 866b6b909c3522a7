/** The phone's alarm clock: what it holds, and what is due. It works with the app closed. */
import type { RingRequest } from '../src/platform/modules.ts';
import type { Memory } from './memory.ts';
import { firstRing, nextRing } from './nextRing.ts';

/** Each alarm has one of both. */
export type Slot = 'main' | 'snooze';

export type HeldRing = {
  ring: RingRequest;
  slot: Slot;
  /** When this phone's own alarm screen snoozed it; absent if the app did. */
  snoozedAt?: number;
  preReminded?: boolean;
};

type Surroundings = {
  memory: Memory;
  now(): number;
  ring(ring: RingRequest): void;
  /** The phone slept through it. */
  miss(ring: RingRequest): void;
  preRemind(ring: RingRequest): void;
};

export type Rings = ReturnType<typeof openRings>;

/** A phone that wakes up later than this does not ring any more: it says what it missed. */
export const LATEST_RING = 10 * 60_000;

export function openRings({ memory, now, ring, miss, preRemind }: Surroundings) {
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
  const following = ({ ring: last, slot }: HeldRing): HeldRing[] => {
    const next = slot === 'main' ? nextRing(last, now() - LATEST_RING) : undefined;
    return next ? [{ ring: next, slot }] : [];
  };

  /** One alarm that fails must not silence the others. */
  const attempt = (tell: (ring: RingRequest) => void, request: RingRequest): void => {
    try {
      tell(request);
    } catch (error) {
      console.error(`The phone failed at the alarm "${request.alarmName}".`, error);
    }
  };

  /** Rings all that is due, earliest first. */
  const ringDue = (): void => {
    const due = held.filter(isDue).sort((a, b) => a.ring.fireDate - b.ring.fireDate);
    const reminders = held.filter((entry) => !due.includes(entry) && preReminderOf(entry) <= now());
    if (due.length + reminders.length === 0) return;
    // Kept before anything rings, so that a reload in between does not ring twice.
    keep([
      ...held
        .filter((entry) => !due.includes(entry))
        .map((entry) => (reminders.includes(entry) ? { ...entry, preReminded: true } : entry)),
      ...due.flatMap(following),
    ]);
    if (!muted) {
      for (const entry of due) attempt(now() - entry.ring.fireDate < LATEST_RING ? ring : miss, entry.ring);
      for (const entry of reminders) attempt(preRemind, entry.ring);
    }
    if (held.some(isDue)) ringDue(); // what followed may be due, too
  };

  /** What is due rings first: the app takes it for past already when it sets or cancels rings. */
  const change = (changed: () => HeldRing[]): void => {
    ringDue();
    keep(changed());
  };

  return {
    ringDue,
    /** Replaces what the slot held. A time already past does not ring. */
    put(request: RingRequest, slot: Slot, snoozedAt?: number): void {
      const { alarmId, fireDate } = request;
      if (typeof alarmId !== 'string' || !Number.isFinite(fireDate)) {
        throw new Error('A ring needs the text alarmId and the time fireDate.');
      }
      const entry: HeldRing = { ring: request, slot, snoozedAt };
      const added = fireDate > now() ? [{ ...entry, preReminded: preReminderOf(entry) <= now() }] : [];
      change(() => [...held.filter((other) => !isIn(other, alarmId, [slot])), ...added]);
    },
    drop: (alarmId: string, ...slots: Slot[]): void =>
      change(() => held.filter((entry) => !isIn(entry, alarmId, slots))),
    dropAll: (): void => change(() => []),
    all: (): readonly HeldRing[] => [...held].sort((a, b) => a.ring.fireDate - b.ring.fireDate),
    /** The clock was set back: repeating alarms ring for the times that lie ahead once more. */
    turnBack: (): void =>
      keep(
        held.map((entry) => {
          const first = entry.slot === 'main' ? firstRing(entry.ring, now()) : undefined;
          return first ? { ring: first, slot: 'main' } : entry;
        }),
      ),
    /** Muted alarms pass silently; repeating ones go on to their next time. */
    mute(on: boolean): void {
      ringDue();
      muted = on;
      memory.write('muted', on);
    },
    isMuted: (): boolean => muted,
    /** When something is due next. */
    next: (): number => Math.min(...held.flatMap((entry) => [entry.ring.fireDate, preReminderOf(entry)])),
  };
}
