import { afterEach, expect, test, vi } from 'vitest';
import { makeAlarm } from '../editor/makeAlarm.ts';
import { fillForm } from '../editor/fillForm.ts';
import type { Alarm } from '../records/alarm.ts';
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
} from './history.ts';

afterEach(() => vi.restoreAllMocks());

/** Pages as the history screen loads them, the newest first. */
function loadPages(alarm: Alarm): number[][] {
  const pages: number[][] = [];
  let window = getHistoryWindow(alarm, getCurrentDateForAlarm(alarm, {}) ?? 0);
  while (window) {
    pages.push(getPreviousOccurrencesOfAlarmBetweenTime(alarm, window));
    window = getHistoryWindow(alarm, window.start);
  }
  return pages;
}

/** Rings as before, but is stored as beginning with its next ring. */
function pinToTimezone(stored: Alarm): Alarm {
  const shown = fillForm(stored);
  const creator = { name: 'Anna', formattedMobileNumberWithCC: '' };
  return makeAlarm({ ...shown, timezoneSetting: 'explicit' }, creator, { shown, stored });
}

const minute = 60_000;
const hour = 60 * minute;
const day = 24 * hour;

test.each<[string, Partial<Alarm>, number, number, ((alarm: Alarm) => Alarm)?]>([
  ['a daily alarm', {}, day, 4],
  ['a daily alarm whose zone was made explicit', {}, day, 4, pinToTimezone],
  ['an alarm every 45 days', { repeat: '45' }, 45 * day, 2],
  ['an alarm every minute', { repeatType: 'everyMHoursNMinutes', repeat: '0:1' }, minute, 4],
  ['a buddy alarm every hour', { repeatType: 'everyMHoursNMinutes', repeat: '1:0', type: 'Recipient' }, hour, 4],
])('every past occurrence of %s is on one page, but for the current one', (_, changes, step, pageCount, edit) => {
  setWorld('2026-09-10T09:00+02:00');
  const recipient = createTestParticipant('ben');
  const stored = createTestAlarm({ ...changes, recipient, recipientAlarmInterval: '2hr' });
  const alarm = edit?.(stored) ?? stored;
  const pages = loadPages(alarm);
  expect(pages).toHaveLength(pageCount);
  const listed = pages.reverse().flat();
  const expected = [];
  const current = getCurrentDateForAlarm(alarm, {}) ?? 0;
  for (let occurrence = stored.date; occurrence < current; occurrence += step) {
    expected.push(occurrence);
  }
  expect(listed).toEqual(expected);
});

test('an occurrence at the start of the history is not part of it', () => {
  setWorld('2026-06-04T09:00+02:00');
  const alarm = createTestAlarm({ historyStartDate: Date.parse('2026-06-02T08:00+02:00') });
  expect(loadPages(alarm)).toEqual([[Date.parse('2026-06-03T08:00+02:00')]]);
  expect(loadPages({ ...alarm, historyStartDate: undefined })).toEqual([]);
  expect(loadPages({ ...alarm, repeatType: '' })).toEqual([]);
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
  const window = getHistoryWindow(alarm, getCurrentDateForAlarm(alarm, acknowledgements) ?? 0) ?? { start: 0, end: 0 };
  const occurrences = getPreviousOccurrencesOfAlarmBetweenTime(alarm, window);
  const done = findAlarmAcknowledgementsBetweenTime(alarm, window, acknowledgements);
  expect([occurrences.length, done.length]).toEqual([5, 1]);
  expect(findMissedOccurrencesOfAlarmBetweenTime(alarm, window, acknowledgements)).toHaveLength(3);
  expect(describeMissedOccurrences(occurrences.length, done.length)).toBe('4 missed out of last 5');
  expect(describeMissedOccurrences(0, 0)).toBe('No alarm history yet');
  expect(describeMissedOccurrences(1, 2)).toBe('0 missed out of last 1');
});
