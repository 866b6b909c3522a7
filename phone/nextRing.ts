import { getNextRingFromPayload } from '../src/model/rings/nextFromPayload.ts';
import type { RingRequest } from '../src/platform/modules.ts';

/** The ring that follows a ring of a repeating alarm; none before `earliest`. */
export function nextRing(ring: RingRequest, earliest: number): RingRequest | undefined {
  if (!ring.repeatType) return undefined;
  const next = getNextRingFromPayload(ring, Math.max(earliest, ring.fireDate));
  return next && { ...ring, ...next, fireDate: next.alarmDate };
}
