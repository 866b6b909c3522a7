import { MSEC_IN_DAY } from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';
import { logError } from '../../core/LogUtils.ts';
import type { Alarm } from '../records/alarm.ts';
import type { AlarmAcknowledgement } from '../records/alarmActions.ts';
import { getOccurrencesBetween, previousAndNext } from '../rings/occurrences.ts';
import { session } from '../session.ts';
import { getDateFromFormattedDateString } from '../time/texts.ts';
import {
  findLatestAcknowledgement,
  findResponsibleUser,
  getAlarmAcknowledgementStatusForOccurrenceForAlarm,
  type Acknowledgements,
} from './acknowledgements.ts';

const DAYS_OF_A_PAGE: Partial<Record<string, number>> = {
  everyNHours: 7,
  hoursAndMinutes: 7,
  weeks: 366,
  monthly: 366,
  months: 366,
  years: 1826,
  yearly: 1826,
};

/** How far back one page of the history goes. */
export function computeLoadAlarmPreviousOccurrencesBucketDurationFromRepetition(alarm: Alarm): number {
  return (DAYS_OF_A_PAGE[alarm.repeatType] ?? 30) * MSEC_IN_DAY;
}

/** From `start` up to, but not including, `end`. */
export type HistoryWindow = { start: number; end: number };

/** An edit may begin the rule anew without a change of when the alarm rings: what came before is history all the same. */
const sinceFirst = (alarm: Alarm): Alarm => ({ ...alarm, date: alarm.firstAlarmDate || alarm.date });

/** An alarm that does not know when its history began has none yet. */
const getBeginOfHistory = ({ historyStartDate }: Alarm): number => historyStartDate ?? session.now();

/**
 * The page that ends at `end`, nothing if no occurrence comes before it. The first ends at the current occurrence, every
 * further one where the last began. An alarm that rings less often than once a page has longer pages.
 */
export function getHistoryWindow(alarm: Alarm, end: number): HistoryWindow | undefined {
  const begin = getBeginOfHistory(alarm);
  const latest = alarm.repeatType === '' ? undefined : previousAndNext(sinceFirst(alarm), end - 1).prevDate;
  if (latest === undefined || latest <= begin) {
    return undefined;
  }
  const length = computeLoadAlarmPreviousOccurrencesBucketDurationFromRepetition(alarm);
  return { start: Math.max(begin, end - Math.ceil((end - latest) / length) * length), end };
}

function isInHistory(alarm: Alarm, { start, end }: HistoryWindow, occurrence: number): boolean {
  return occurrence >= start && occurrence < end && occurrence > getBeginOfHistory(alarm);
}

/** Past occurrences, oldest first. */
export function getPreviousOccurrencesOfAlarmBetweenTime(alarm: Alarm, window: HistoryWindow): number[] {
  if (alarm.repeatType === '') {
    return [];
  }
  return getOccurrencesBetween(sinceFirst(alarm), window.start, window.end).filter((occurrence) =>
    isInHistory(alarm, window, occurrence),
  );
}

export function findMissedOccurrencesOfAlarmBetweenTime(
  alarm: Alarm,
  window: HistoryWindow,
  acknowledgements: Acknowledgements,
): number[] {
  return getPreviousOccurrencesOfAlarmBetweenTime(alarm, window).filter(
    (occurrence) => !getAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, occurrence, acknowledgements),
  );
}

/** The responsible user's "Done" and "Confirm" answers to occurrences of a window. */
export function findAlarmAcknowledgementsBetweenTime(
  alarm: Alarm,
  window: HistoryWindow,
  acknowledgements: Acknowledgements,
): AlarmAcknowledgement[] {
  const responsibleId = findResponsibleUser(alarm);
  if (responsibleId === null) {
    logError(`Unknown alarm type while finding the acknowledgements of an alarm ${alarm.type}`);
    return [];
  }
  const timezone = alarm.creatorTimezone || session.timezone();
  return Object.entries(acknowledgements[alarm.id] ?? {}).flatMap(([occurrenceKey, answers]) => {
    const occurrence = getDateFromFormattedDateString(occurrenceKey, timezone);
    const latest = responsibleId && findLatestAcknowledgement(answers[responsibleId]);
    const isDone = latest && (latest.response === 'Done' || latest.response === 'Confirm');
    return isDone && occurrence !== undefined && isInHistory(alarm, window, occurrence) ? [latest] : [];
  });
}

/** How many of the last `count` occurrences were missed, when `answered` of them were not. */
export function describeMissedOccurrences(count: number, answered: number): string {
  return I18n.t('nMissedOccurrencesOfAlarmInLastNDays', {
    missedAlarmOccurrences: Math.max(0, count - answered),
    count,
  });
}
