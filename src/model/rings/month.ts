import type { Alarm } from '../records/alarm.ts';
import { session } from '../session.ts';
import { getStartOfDay } from '../time/days.ts';
import { getOccurrenceAfter } from './occurrences.ts';
import { getRingDistance } from './rings.ts';

/** An alarm's first ring on one of the phone's days. */
type DayRing = { alarm: Alarm; day: number; ring: number };

/** `starts`: when each of the days begins, and the one after them. */
function findFirstRings(alarm: Alarm, firstDay: number, starts: readonly number[]): DayRing[] {
  const distance = getRingDistance(alarm, session.userId());
  const rings: DayRing[] = [];
  let index = 0;
  while (index < starts.length - 1) {
    const occurrence = getOccurrenceAfter(alarm, (starts[index] ?? 0) - distance - 1);
    const ring = occurrence === undefined ? Infinity : occurrence + distance;
    while (index < starts.length - 1 && ring >= (starts[index + 1] ?? 0)) {
      index += 1;
    }
    if (index < starts.length - 1) {
      rings.push({ alarm, day: firstDay + index, ring });
    }
    index += 1;
  }
  return rings;
}

/**
 * Which alarms ring for the user on each day from `firstDay` to `lastDay`, in the order of their first rings. More is not
 * worked out: all rings of a month take a second.
 */
export function findAlarmsByDay(alarms: readonly Alarm[], firstDay: number, lastDay: number): Map<number, Alarm[]> {
  const starts = Array.from({ length: lastDay - firstDay + 2 }, (_, index) => getStartOfDay(firstDay + index));
  const rings = alarms.flatMap((alarm) => findFirstRings(alarm, firstDay, starts));
  const byDay = new Map<number, Alarm[]>();
  for (const { alarm, day } of rings.sort((a, b) => a.ring - b.ring)) {
    const ofDay = byDay.get(day);
    if (ofDay) {
      ofDay.push(alarm);
    } else {
      byDay.set(day, [alarm]);
    }
  }
  return byDay;
}
