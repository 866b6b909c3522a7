import type { Alarm } from '../records/alarm.ts';
import { getOccurrenceAfter } from '../rings/occurrences.ts';
import { session } from '../session.ts';
import { getNextOccurrenceOfTime } from '../time/days.ts';

/**
 * Where an own alarm that is switched on goes on. One that has passed moves: one that rings once to the same time of
 * day, one that repeats to its next occurrence, also beyond its end.
 */
export function findDateToSwitchOn(alarm: Alarm): { date: number; isMoved: boolean } {
  const { date, repeatType } = alarm;
  if (session.now() <= date) {
    return { date, isMoved: false };
  }
  const endless = { ...alarm, endDate: session.settings().defaultAlarmEndDate };
  const next = repeatType === '' ? undefined : getOccurrenceAfter(endless, session.now());
  return { date: next ?? getNextOccurrenceOfTime(date), isMoved: true };
}
