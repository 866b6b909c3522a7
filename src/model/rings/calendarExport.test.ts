import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Alarm } from '../records/alarm.ts';
import { createTestAlarm } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { getExportedEvents } from './calendarExport.ts';

beforeEach(() => setWorld('2026-06-10T09:00+02:00'));
afterEach(() => vi.restoreAllMocks());

/** Wednesday. */
const date = Date.parse('2026-06-10T08:00+02:00');

/** "06-10 08:00 weekly 2", in Berlin. */
function show(alarm: Partial<Alarm>): string[] {
  return getExportedEvents(createTestAlarm({ date, ...alarm })).map(({ start, recurrence }) => {
    const time = new Date(start + 7_200_000).toISOString().slice(5, 16).replace('T', ' ');
    return [time, recurrence?.frequency, recurrence?.interval, recurrence?.endDate].filter(Boolean).join(' ');
  });
}

const sevenDays = 'every_sun,every_mon,every_tue,every_wed,every_thu,every_fri,every_sat';

test.each<[repeatType: Alarm['repeatType'], repeat: string, events: string[]]>([
  ['', '', ['06-10 08:00']],
  ['daysOfWeek', sevenDays, ['06-10 08:00 daily']],
  ['daysOfWeek', 'every_mon,every_wed,every_fri', ['06-08 08:00 weekly', '06-10 08:00 weekly', '06-12 08:00 weekly']],
  ['monthly', '', ['06-10 08:00 monthly']],
  ['yearly', '', ['06-10 08:00 yearly']],
  ['days', '3', ['06-10 08:00 daily 3']],
  ['weeks', '2', ['06-10 08:00 weekly 2']],
  ['months', '2', ['06-10 08:00 monthly 2']],
  ['years', '1', ['06-10 08:00 yearly 1']],
  ['days', 'oddNumberedDays', []],
  ['months', 'lastDayOfMonth', []],
  ['months', 'lastDayOfWeekInMonth:5', []],
  ['years', 'dayOfWeekInMonth:1:2', []],
  ['everyMHoursNMinutes', '1:30', []],
  ['everyNHours', '9:0:19:0:2:every_mon', []],
  ['hoursAndMinutes', '9:0:19:0:30:every_mon', []],
  ['daysOfWeek', '', []],
])('an alarm that repeats "%s", "%s" becomes %j', (repeatType, repeat, events) => {
  expect(show({ repeatType, repeat })).toEqual(events);
});

test('an end ends the repetition, and means nothing to an alarm that comes once', () => {
  const endDate = Date.parse('2026-07-01T00:00Z');
  expect(show({ endDate, repeatType: 'days', repeat: '1' })).toEqual(['06-10 08:00 daily 1 2026-07-01T00:00:00.000Z']);
  expect(show({ endDate, repeatType: '', repeat: '' })).toEqual(['06-10 08:00']);
});

test("weekdays are the creator's, and another day here", () => {
  const alarm = { repeatType: 'daysOfWeek', repeat: 'every_tue', creatorTimezone: 'America/Los_Angeles' } as const;
  expect(show(alarm)).toEqual(['06-10 08:00 weekly']);
});
