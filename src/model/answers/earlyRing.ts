import { AlarmCreationModes, MSEC_IN_HOUR } from '../../core/constants/alarm.ts';
import type { OccurrenceAnswer } from '../records/pendingAction.ts';
import { getRingDistance } from '../rings/rings.ts';
import { session } from '../session.ts';

/**
 * An answer to a ring that only a wrong clock has brought, at `answeredAt` by that clock, lets the alarm ring all the same
 * once the clock is put right. Some keep theirs a few minutes ahead, and that of a quick reminder was set by it.
 */
export function letRingIfEarly(
  { alarm, occurrenceTime, timestamp }: OccurrenceAnswer,
  answeredAt: number,
): Pick<OccurrenceAnswer, 'rescheduleAlarm'> {
  const ring = occurrenceTime + getRingDistance(alarm, session.userId());
  const isEarly = ring <= answeredAt && ring > timestamp + MSEC_IN_HOUR;
  return isEarly && alarm.creationMode !== AlarmCreationModes.QUICK_ALARM ? { rescheduleAlarm: false } : {};
}
