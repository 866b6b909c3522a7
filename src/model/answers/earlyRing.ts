import { AlarmCreationModes, MSEC_IN_HOUR } from '../../core/constants/alarm.ts';
import type { OccurrenceAnswer } from '../records/pendingAction.ts';
import { getRingDistance } from '../rings/rings.ts';
import { session } from '../session.ts';

type Answered = Pick<OccurrenceAnswer, 'alarm' | 'occurrenceTime' | 'timestamp'>;

/**
 * Whether only a wrong clock has brought the ring that was answered, at `answeredAt` by that clock: the alarm is to ring
 * all the same once the clock is put right. Some keep theirs a few minutes ahead, and that of a quick reminder was set by it.
 */
export function isRungEarly({ alarm, occurrenceTime, timestamp }: Answered, answeredAt = Infinity): boolean {
  const ring = occurrenceTime + getRingDistance(alarm, session.userId());
  return ring <= answeredAt && ring > timestamp + MSEC_IN_HOUR && alarm.creationMode !== AlarmCreationModes.QUICK_ALARM;
}
