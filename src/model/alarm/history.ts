import { MSEC_IN_DAY } from '../../core/constants/alarm.ts';
import { debug } from '../../core/debug.ts';
import { I18n } from '../../core/I18n.ts';
import { logError } from '../../core/LogUtils.ts';
import type { Alarm } from '../records/alarm.ts';
import type { AlarmAcknowledgement } from '../records/alarmActions.ts';
import { getOccurrencesBetween } from '../rings/occurrences.ts';
import { session } from '../session.ts';
import { getDateFromFormattedDateString } from '../time/texts.ts';
import {
  findLatestAcknowledgement,
  findResponsibleUser,
  getAlarmAcknowledgementStatusForOccurrenceForAlarm,
  type Acknowledgements,
} from './acknowledgements.ts';
import { getCurrentDateForAlarm } from './currentOccurrence.ts';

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

/** The page that ends at `end`. The first ends at the current occurrence, every further one where the last began. */
export function getHistoryWindow(alarm: Alarm, end: number): HistoryWindow {
  const start = end - computeLoadAlarmPreviousOccurrencesBucketDurationFromRepetition(alarm);
  return { start: Math.max(start, alarm.historyStartDate ?? start), end };
}

/** An alarm that does not know when its history began has none yet. */
function isInHistory(alarm: Alarm, { start, end }: HistoryWindow, occurrence: number): boolean {
  return occurrence >= start && occurrence < end && occurrence > (alarm.historyStartDate ?? session.now());
}

/** Past occurrences, oldest first, without the current one. */
export function getPreviousOccurrencesOfAlarmBetweenTime(
  alarm: Alarm,
  start: number,
  end: number,
  acknowledgements: Acknowledgements,
): number[] {
  debug.log(`Finding previous occurrences between time ${start} ${end}`);
  if (alarm.repeatType === '') {
    return [];
  }
  const current = getCurrentDateForAlarm(alarm, acknowledgements);
  const fromFirst = { ...alarm, date: alarm.firstAlarmDate || alarm.date };
  return getOccurrencesBetween(fromFirst, start, end).filter(
    (occurrence) => occurrence !== current && isInHistory(alarm, { start, end }, occurrence),
  );
}

export function findMissedOccurrencesOfAlarmBetweenTime(
  alarm: Alarm,
  start: number,
  end: number,
  acknowledgements: Acknowledgements,
): number[] {
  return getPreviousOccurrencesOfAlarmBetweenTime(alarm, start, end, acknowledgements).filter(
    (occurrence) => !getAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, occurrence, acknowledgements),
  );
}

/** The responsible user's "Done" and "Confirm" answers to occurrences of a window. */
export function findAlarmAcknowledgementsBetweenTime(
  alarm: Alarm,
  start: number,
  end: number,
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
    return isDone && occurrence !== undefined && isInHistory(alarm, { start, end }, occurrence) ? [latest] : [];
  });
}

/** The window that the summary line speaks of; nothing while the alarm has no history. */
export function getSummaryWindow(alarm: Alarm, acknowledgements: Acknowledgements): HistoryWindow | undefined {
  const end = getCurrentDateForAlarm(alarm, acknowledgements);
  const isYetToStart = (alarm.firstAlarmDate ?? 0) > session.now();
  return end === undefined || isYetToStart ? undefined : getHistoryWindow(alarm, end);
}

/** How many of the last `count` occurrences were missed, when `answered` of them were not. */
export function describeMissedOccurrences(count: number, answered: number): string {
  return I18n.t('nMissedOccurrencesOfAlarmInLastNDays', {
    missedAlarmOccurrences: Math.max(0, count - answered),
    count,
  });
}
