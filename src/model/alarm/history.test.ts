import { afterEach, expect, test, vi } from 'vitest';
import type { Alarm } from '../records/alarm.ts';
import { session } from '../session.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import type { Acknowledgements } from './acknowledgements.ts';
import { getCurrentDateForAlarm } from './currentOccurrence.ts';
import {
  describeMissedOccurrences,
  findAlarmAcknowledgementsBetweenTime,
  findMissedOccurrencesOfAlarmBetweenTime,
  getHistoryWindow,
  getPreviousOccurrencesOfAlarmBetweenTime,
  getSummaryWindow,
} from './history.ts';

afterEach(() => vi.restoreAllMocks());

/** Pages as the history screen loads them, the newest first. */
function loadPages(alarm: Alarm): number[][] {
  const pages: number[][] = [];
  let end = getCurrentDateForAlarm(alarm, {}) ?? 0;
  while (end > (alarm.historyStartDate ?? 0)) {
    const window = getHistoryWindow(alarm, end);
    pages.push(getPreviousOccurrencesOfAlarmBetweenTime(alarm, window.start, window.end, {}));
    end = window.start;
  }
  return pages;
}

const minute = 60_000;
const hour = 60 * minute;
const day = 24 * hour;

test.each<[string, Partial<Alarm>, number, number]>([
  ['a daily alarm', {}, day, 4],
  ['an alarm every minute', { repeatType: 'everyMHoursNMinutes', repeat: '0:1' }, minute, 4],
  ['a buddy alarm every hour', { repeatType: 'everyMHoursNMinutes', repeat: '1:0', type: 'Recipient' }, hour, 4],
])('every past occurrence of %s is on one page, but for the current one', (_, changes, step, pageCount) => {
  setWorld('2026-09-10T09:00+02:00');
  const recipient = createTestParticipant('ben');
  const alarm = createTestAlarm({ ...changes, recipient, recipientAlarmInterval: '2hr' });
  const pages = loadPages(alarm);
  expect(pages).toHaveLength(pageCount);
  const listed = pages.reverse().flat();
  const expected = [];
  const current = getCurrentDateForAlarm(alarm, {}) ?? 0;
  for (let occurrence = alarm.date; occurrence < current; occurrence += step) {
    expected.push(occurrence);
  }
  expect(listed).toEqual(expected);
});

test('an occurrence at the start of the history is not part of it', () => {
  setWorld('2026-06-04T09:00+02:00');
  const alarm = createTestAlarm({ historyStartDate: Date.parse('2026-06-02T08:00+02:00') });
  expect(loadPages(alarm)).toEqual([[Date.parse('2026-06-03T08:00+02:00')]]);
  expect(loadPages({ ...alarm, historyStartDate: undefined }).flat()).toEqual([]);
  expect(loadPages({ ...alarm, repeatType: '' }).flat()).toEqual([]);
});

test('the summary counts the same occurrences as the pages', () => {
  setWorld('2026-06-06T09:00+02:00', 'anna', 'America/New_York');
  const answered = (response: 'Done' | 'Skip' | 'Undone') => ({
    anna: [{ timestamp: 1, response, rescheduleAlarm: true }],
  });
  const acknowledgements: Acknowledgements = {
    'alarm-1': {
      '2026-05-31 08:00': answered('Done'),
      '2026-06-01 08:00': answered('Done'),
      '2026-06-02 08:00': answered('Skip'),
      '2026-06-03 08:00': answered('Undone'),
      nonsense: answered('Done'),
    },
  };
  const alarm = createTestAlarm();
  const { start, end } = getSummaryWindow(alarm, acknowledgements) ?? { start: 0, end: 0 };
  const occurrences = getPreviousOccurrencesOfAlarmBetweenTime(alarm, start, end, acknowledgements);
  const done = findAlarmAcknowledgementsBetweenTime(alarm, start, end, acknowledgements);
  expect([occurrences.length, done.length]).toEqual([5, 1]);
  expect(findMissedOccurrencesOfAlarmBetweenTime(alarm, start, end, acknowledgements)).toHaveLength(3);
  expect(describeMissedOccurrences(occurrences.length, done.length)).toBe('4 missed out of last 5');
  expect(describeMissedOccurrences(0, 0)).toBe('No alarm history yet');
  expect(getSummaryWindow({ ...alarm, firstAlarmDate: session.now() + day }, {})).toBeUndefined();
});
