import type { Database } from 'firebase-admin/database';
import { clock } from '../clock.ts';

const DAY = 24 * 3600_000;

// A time from the future is from before the turned clock was set back: it must not stay in the way for days.
export const isWithin = (span: number, time: number, now: number): boolean => Math.abs(now - time) < span;

export const ofLastDay = (times: number[] | null | undefined, now: number): number[] =>
  (times ?? []).filter((time) => isWithin(DAY, time, now));

/** Counts one more at that place. False when there were `most` of them within a day. */
export async function countForDay(db: Database, path: string, most: number): Promise<boolean> {
  const { committed } = await db.ref(path).transaction((stored: number[] | null) => {
    const now = clock.now();
    const times = ofLastDay(stored, now);
    return times.length < most ? [...times, now] : undefined;
  });
  return committed;
}

type Sum = { since: number; amount: number };

/** Counts that many more at that place. False when they would be more than `most` within a day. */
export async function addForDay(db: Database, path: string, amount: number, most: number): Promise<boolean> {
  const { committed } = await db.ref(path).transaction((stored: Sum | null) => {
    const now = clock.now();
    const sum = stored && isWithin(DAY, stored.since, now) ? stored : { since: now, amount: 0 };
    return sum.amount + amount <= most ? { ...sum, amount: sum.amount + amount } : undefined;
  });
  return committed;
}
