import type { Alarm } from '../../model/records/alarm.ts';

/** Rows compare these marks to know that their alarm has passed, or is to be drawn again. */
export const flipMark =
  (mark: 'lastExpiredAt' | 'lastSeenAt', now: number) =>
  (alarm: Alarm): Alarm => ({
    ...alarm,
    [mark]: alarm[mark] ? null : now,
  });
