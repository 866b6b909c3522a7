/** The phone's alarm clock: what it holds, and what is due. It works with the app closed. */
import type { RingRequest } from '../../src/platform/modules.ts';
import type { Memory } from '../memory.ts';
import { firstRing, nextRing } from './nextRing.ts';

/** Each alarm has one of both. */
export type Slot = 'main' | 'snooze';

export type HeldRing = {
  ring: RingRequest;
  slot: Slot;
  /** When this phone's own alarm screen snoozed it; absent if the app did. */
  snoozedAt?: number;
  /** How often it has snoozed by itself since somebody was there; absent if somebody snoozed it. */
  snoozes?: number;
  preReminded?: boolean;
};

type Surroundings = {
  memory: Memory;
  now(): number;
  ring(ring: RingRequest, snoozes?: number): void;
  /** The phone slept through it. */
  miss(ring: RingRequest): void;
  preRemind(ring: RingRequest): void;
};

export type Rings = ReturnType<typeof openRings>;

/** A phone that wakes up later than this does not ring any more: it says what it missed. */
export const LATEST_RING = 10 * 60_000;

export function openRings({ memory, now, ring, miss, preRemind }: Surroundings) {
  const held = new Map<string, HeldRing>();
  const keyOf = (alarmId: string, slot: Slot): string => `${slot} ${alarmId}`;
  /** Each is remembered by itself: a change of one among a thousand is one short text. */
  const nameOf = (key: string): string => `ring ${key}`;
  const hold = (entry: HeldRing): void => {
    const key = keyOf(entry.ring.alarmId, entry.slot);
    held.set(key, entry);
    memory.write(nameOf(key), entry);
  };
  const release = (key: string): boolean => {
    memory.write(nameOf(key), undefined);
    return held.delete(key);
  };
  for (const known of memory.read<(string | HeldRing)[]>('rings', [])) {
    const entry = typeof known === 'string' ? memory.read<HeldRing | null>(nameOf(known), null) : known; // as an older release kept it
    if (entry) hold(entry);
  }
  let muted = memory.read('muted', false);
  /** Nothing is due before that: setting a thousand rings looks through them all only once. */
  let quietUntil = 0;

  const preReminderOf = ({ ring, slot, preReminded }: HeldRing): number =>
    slot === 'main' && !preReminded && ring.preReminderDuration > 0
      ? ring.fireDate - ring.preReminderDuration
      : Infinity;
  const dueAt = (entry: HeldRing): number => Math.min(entry.ring.fireDate, preReminderOf(entry));
  /** When something is due next. */
  const next = (): number => Math.min(...[...held.values()].map(dueAt));
  const keep = (): void => memory.write('rings', [...held.keys()]);

  /** The next ring after one that was slept through may itself be due, but only if it can still ring. */
  const following = ({ ring: last, slot }: HeldRing): HeldRing[] => {
    const next = slot === 'main' ? nextRing(last, now() - LATEST_RING) : undefined;
    return next ? [{ ring: next, slot }] : [];
  };

  /** One alarm that fails must not silence the others. */
  const attempt = (tell: (ring: RingRequest, snoozes?: number) => void, { ring, snoozes }: HeldRing): void => {
    try {
      tell(ring, snoozes);
    } catch (error) {
      console.error(`The phone failed at the alarm "${ring.alarmName}".`, error);
    }
  };

  /** Who slept through one occurrence is woken for the next: what would still have rung for the first is over. */
  const endAutomaticSnooze = ({ ring, slot }: HeldRing): void => {
    const key = keyOf(ring.alarmId, 'snooze');
    const snooze = held.get(key);
    if (slot === 'main' && snooze?.snoozes && snooze.ring.fireDate >= ring.fireDate) release(key);
  };

  /** Rings all that is due, earliest first. */
  const ringDue = (): void => {
    const time = now();
    if (time < quietUntil) return;
    [...held.values()].filter(({ ring }) => ring.fireDate <= time).forEach(endAutomaticSnooze);
    const entries = [...held.values()].filter((entry) => dueAt(entry) <= time);
    const due = entries.filter(({ ring }) => ring.fireDate <= time).sort((a, b) => a.ring.fireDate - b.ring.fireDate);
    const reminders = entries.filter((entry) => !due.includes(entry));
    for (const { ring, slot } of due) release(keyOf(ring.alarmId, slot));
    for (const entry of reminders) hold({ ...entry, preReminded: true });
    due.flatMap(following).forEach(hold);
    quietUntil = next();
    if (entries.length === 0) return;
    keep(); // before anything rings, so that a reload in between does not ring twice
    if (!muted) {
      for (const entry of due) attempt(time - entry.ring.fireDate < LATEST_RING ? ring : miss, entry);
      for (const entry of reminders) attempt(preRemind, entry);
    }
    ringDue(); // what followed may be due, too
  };

  // What is due rings before anything changes: the app takes it for past already when it sets or cancels rings.
  return {
    ringDue,
    /** Replaces what the slot held. A time already past does not ring. */
    put(request: RingRequest, slot: Slot, snooze: Pick<HeldRing, 'snoozedAt' | 'snoozes'> = {}): void {
      const { alarmId, fireDate } = request;
      if (typeof alarmId !== 'string' || !Number.isFinite(fireDate)) {
        throw new Error('A ring needs the text alarmId and the time fireDate.');
      }
      ringDue();
      const entry: HeldRing = { ring: request, slot, ...snooze };
      entry.preReminded = preReminderOf(entry) <= now();
      if (fireDate > now()) {
        hold(entry);
        quietUntil = Math.min(quietUntil, dueAt(entry));
      } else {
        release(keyOf(alarmId, slot));
      }
      keep();
    },
    drop(alarmId: string, ...slots: Slot[]): void {
      ringDue();
      const isHeld = slots.map((slot) => release(keyOf(alarmId, slot))).includes(true);
      if (isHeld) keep();
    },
    dropAll(): void {
      ringDue();
      [...held.keys()].forEach(release);
      keep();
    },
    all: (): readonly HeldRing[] => [...held.values()].sort((a, b) => a.ring.fireDate - b.ring.fireDate),
    /** The clock was set back: repeating alarms ring for the times that lie ahead once more. */
    turnBack(): void {
      for (const { ring, slot } of held.values()) {
        const first = slot === 'main' ? firstRing(ring, now()) : undefined;
        if (first) hold({ ring: first, slot });
      }
      quietUntil = 0;
      keep();
    },
    /** Muted alarms pass silently; repeating ones go on to their next time. */
    mute(on: boolean): void {
      ringDue();
      muted = on;
      memory.write('muted', on);
    },
    isMuted: (): boolean => muted,
    next,
  };
}
