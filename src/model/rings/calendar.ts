import type { Alarm } from '../records/alarm.ts';
import { createEventSummaryForAlarmRepeatingMultipleTimesADay } from '../repeat/texts.ts';
import { session } from '../session.ts';
import { formatDate } from '../time/texts.ts';
import { getOccurrencesBetween } from './occurrences.ts';
import { getRingDistance } from './rings.ts';

/* The signed-in user's rings in a range of days, for the calendar. Days are those of this phone. */

/** An alarm at one of its rings. */
export type AgendaOccurrence = Alarm & {
  /** "2026-01-31" */
  eventDateString: string;
};

export type CalendarEvent = {
  id: string;
  title: string;
  tooltip: string;
  allDay: boolean;
  start: Date;
  end: Date;
  /** "31 Jan 2026", on the single events of repeating alarms. */
  eventDateString?: string;
};

/** More rings of one alarm on one day are shown as one event. */
const MOST_EVENTS_IN_DAY = 3;

/** Both ends are included. */
function getOwnRings(alarm: Alarm, start: number, end: number): number[] {
  const distance = getRingDistance(alarm, session.userId());
  const occurrences = getOccurrencesBetween(alarm, start - distance, end - distance + 1);
  return occurrences.map((occurrence) => occurrence + distance);
}

/**
 * The calendar asks again for all alarms when one of them changes. A changed alarm is a new record, so the others'
 * results still hold while phone and user stay the same.
 */
function remember<Result>(
  compute: (alarm: Alarm, start: number, end: number) => Result,
): (alarm: Alarm, start: number, end: number) => Result {
  const resultsByAlarm = new WeakMap<Alarm, Map<string, Result>>();
  return (alarm, start, end) => {
    const results = resultsByAlarm.get(alarm) ?? new Map<string, Result>();
    resultsByAlarm.set(alarm, results);
    const key = [start, end, session.timezone(), session.timeFormat(), session.userId()].join(' ');
    const result = results.get(key) ?? compute(alarm, start, end);
    results.set(key, result);
    return result;
  };
}

export function getAllAlarmOccurencesInRangeForAgendaView(
  alarm: Alarm,
  start: number,
  end: number,
): AgendaOccurrence[] {
  return getOwnRings(alarm, start, end).map((date) => ({
    ...alarm,
    date,
    eventDateString: formatDate('YYYY-MM-DD', date),
  }));
}

function createEvent(alarm: Alarm, ring: number): CalendarEvent {
  const date = new Date(ring);
  return { id: alarm.id, title: alarm.name, tooltip: alarm.name, allDay: false, start: date, end: date };
}

function createEventsOfDay(alarm: Alarm, day: string, rings: number[]): CalendarEvent[] {
  const firstTooMany = rings[MOST_EVENTS_IN_DAY];
  if (firstTooMany === undefined) {
    return rings.map((ring) => ({ ...createEvent(alarm, ring), eventDateString: day }));
  }
  const summary = createEventSummaryForAlarmRepeatingMultipleTimesADay(alarm.repeatType, alarm.repeat);
  return [{ ...createEvent(alarm, firstTooMany), allDay: true, tooltip: `${alarm.name} - ${summary}` }];
}

/** Every kind of calendar view shows the same events. */
export function getEventsForAnAlarmInRange(alarm: Alarm, start: number, end: number, _view?: string): CalendarEvent[] {
  const rings = getOwnRings(alarm, start, end);
  if (!alarm.repeatType) {
    return rings.map((ring) => createEvent(alarm, ring));
  }
  const ringsByDay = new Map<string, number[]>();
  for (const ring of rings) {
    const day = formatDate('D MMM YYYY', ring);
    const ringsOfDay = ringsByDay.get(day);
    if (ringsOfDay) {
      ringsOfDay.push(ring);
    } else {
      ringsByDay.set(day, [ring]);
    }
  }
  return [...ringsByDay].flatMap(([day, ringsOfDay]) => createEventsOfDay(alarm, day, ringsOfDay));
}

const getAgenda = remember(getAllAlarmOccurencesInRangeForAgendaView);
const getEvents = remember(getEventsForAnAlarmInRange);

export function getAlarmsInRangeForAgendaView(
  alarms: readonly Alarm[],
  start: number,
  end: number,
): AgendaOccurrence[] {
  return alarms.flatMap((alarm) => getAgenda(alarm, start, end));
}

export function getEventsForAlarmsInRange(
  alarms: readonly Alarm[],
  start: number,
  end: number,
  _view?: string,
): CalendarEvent[] {
  return alarms.flatMap((alarm) => getEvents(alarm, start, end));
}
