import {
  getAlarmAcknowledgementStatusForOccurrenceForAlarm,
  type Acknowledgements,
} from '../alarm/acknowledgements.ts';
import { getOccurrenceAfter } from '../rings/occurrences.ts';
import { getOwnRingDate } from '../rings/rings.ts';
import { getTodayDate, getTomorrowDate, isDateToday } from '../time/days.ts';
import type { ShownAlarm } from './sections.ts';

const TITLES = ['pending', 'doneForToday'] as const;

type TodaysAlarm<Listed> = {
  alarm: Listed;
  occurrence: number;
  /** The user's own. */
  ring: number;
  /** It waits for an answer, and rings on another day: among those of today only its date can tell. */
  needsDate: boolean;
};

/** The title is the key of its text. */
type TodaySection<Listed> = { title: (typeof TITLES)[number]; alarms: TodaysAlarm<Listed>[] };

/** The alarms that are due today, each with its current occurrence: what waits, and what is done with until tomorrow. */
export function sortToday<Shown extends ShownAlarm>(
  alarms: readonly Shown[],
  acknowledgements: Acknowledgements,
): TodaySection<Shown['alarm']>[] {
  const today = getTodayDate();
  const tomorrow = getTomorrowDate();
  const found: Record<TodaySection<never>['title'], TodaysAlarm<Shown['alarm']>[]> = { pending: [], doneForToday: [] };
  for (const { alarm, occurrence: current = today } of alarms) {
    const isAnswered = (occurrence: number) =>
      getAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, occurrence, acknowledgements) !== undefined;
    // A group alarm stays for a while on what was answered yesterday, though today's ring is still to come.
    const isOfYesterday = current < today && isAnswered(current);
    const occurrence = (isOfYesterday && getOccurrenceAfter(alarm, today - 1)) || current;
    const ring = getOwnRingDate(alarm, occurrence);
    // Late in a cascade the user rings tomorrow for an alarm of today, and a buddy today for one of tomorrow.
    const isDone = isAnswered(occurrence) || Math.min(occurrence, ring) >= tomorrow;
    found[isDone ? 'doneForToday' : 'pending'].push({
      alarm,
      occurrence,
      ring,
      needsDate: !isDone && !isDateToday(ring),
    });
  }
  return TITLES.map((title) => ({ title, alarms: found[title].sort((a, b) => a.ring - b.ring) })).filter(
    (section) => section.alarms.length > 0,
  );
}
