import type { Alarm } from '../records/alarm.ts';
import { session } from '../session.ts';

/** A copy of the alarm with the changes, stamped as changed now. */
export function updateAlarm(alarm: Alarm, changes: Partial<Alarm>): Alarm {
  return { ...alarm, ...changes, lastUpdatedAt: session.sharedNow() };
}
