import { getOccurrenceAfter, type RepeatingAlarm } from './occurrences.ts';
import { session } from '../session.ts';

/** Whether an alarm is worth having. Of a rule without an end whose second ring lies beyond the calendar nothing is right. */
export function willRing(alarm: RepeatingAlarm): boolean {
  const next = getOccurrenceAfter(alarm, session.now());
  const isEndless = alarm.repeatType !== '' && !alarm.endDate;
  return next !== undefined && (!isEndless || getOccurrenceAfter(alarm, next) !== undefined);
}
