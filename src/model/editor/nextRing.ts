import type { Alarm } from '../records/alarm.ts';
import { getBuddyInterval } from '../rings/distances.ts';
import { getOccurrenceAfter } from '../rings/occurrences.ts';
import { session } from '../session.ts';
import { getDurationTillDateAsString } from '../time/durations.ts';
import { getTimezoneOfAlarm, showClockTime } from './clockTime.ts';

/** For "Alarm set for ... from now." Nothing if the alarm never rings again. */
export function getDurationTillNextRing(alarm: Alarm): string | undefined {
  const next = getOccurrenceAfter(alarm, session.now());
  return next === undefined ? undefined : getDurationTillDateAsString(next);
}

/** The next ring of a made alarm as its form shows times, for texts beside the form's own. */
export function getShownNextRing(alarm: Alarm): number | undefined {
  const next = getOccurrenceAfter(alarm, session.now());
  return next === undefined ? undefined : showClockTime(next - getBuddyInterval(alarm), getTimezoneOfAlarm(alarm));
}
