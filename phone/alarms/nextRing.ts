import { getNextRingFromPayload } from '../../src/model/rings/nextFromPayload.ts';
import type { RingRequest } from '../../src/platform/modules.ts';

/** The ring that follows a ring of a repeating alarm; none before `earliest`. */
export function nextRing(ring: RingRequest, earliest: number): RingRequest | undefined {
  if (!ring.repeatType) return undefined;
  const next = getNextRingFromPayload(ring, Math.max(earliest, ring.fireDate));
  return next && { ...ring, ...next, fireDate: next.alarmDate };
}

/** The first ring of a repeating alarm after that time, also if it has rung for it before. */
export function firstRing(ring: RingRequest, time: number): RingRequest | undefined {
  const occurrenceDate = time - (ring.alarmDate - ring.occurrenceDate);
  return nextRing({ ...ring, fireDate: time, alarmDate: time, occurrenceDate }, time);
}
