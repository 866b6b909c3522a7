/*
 * Checks how stored repeat texts are read, validated, shifted, previewed and put into words. Most
 * tests are tables or literal strings, so a row shows the exact text a user would see. They share
 * the mutable `session`, which is set to a fixed time, zone and clock format before each test and
 * restored afterwards.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { RepeatAllDays } from '../../core/constants/alarm.ts';
import { session } from '../session.ts';
import { addDayToWeeklyRepetitionString, subtractDayFromHourlyRepetitionString } from './dayShifts.ts';
import {
  checkIfDayOfMonthIsLastDayOfWeekInMonth,
  computeDateForLastDayOfWeekInMonth,
  computeDayOfWeekInMonthForDate,
} from './monthDays.ts';
import {
  createPreviewDataForHourlyRepetition,
  createPreviewDataForHoursAndMinutesRepetition,
  getLastOccurrenceOfHourAndMinutesAlarm,
  getLastOccurrenceOfHourlyAlarm,
  getNextOccurrencesForHoursAndMinutesRepetition,
} from './previews.ts';
import { getRepeatOptionsForEveryMHoursAndNMinutesRepetition } from './repeatStrings.ts';
import {
  computeHoursAndMinutesStringFromMinutes,
  createAlarmRepetitionString,
  createAlarmRepetitionStringForAlarmSummary,
  createEventSummaryForAlarmRepeatingMultipleTimesADay,
} from './texts.ts';
import { validateRepetition } from './validation.ts';

/**
 * Tables use this for a rule on the whole week, which the texts shorten to "every day" or leave
 * out.
 */
const ALL_DAYS = RepeatAllDays.join(',');
const HOUR = 3_600_000;
/**
 * Copied while the module loads, before a test has replaced anything, so `afterEach` can bring the
 * original functions back.
 */
const own = { ...session };

beforeEach(() => {
  // Clocks go forward on this day: neither texts nor what editors store may show it.
  const now = Date.parse('2026-03-29T10:00:00Z');
  // The object is changed in place because the modules under test hold the same `session`. 10:00
  // UTC is noon in Berlin, some hours after the clocks went forward.
  Object.assign(session, { now: () => now, timezone: () => 'Europe/Berlin', timeFormat: () => '12Hour' });
});

afterEach(() => {
  Object.assign(session, own);
});

// An empty side of the colon counts as 0 rather than NaN, and a text with more than two fields
// gives no step at all.
test.each([
  ['5', { hours: 5, minutes: 0 }],
  [':45', { hours: 0, minutes: 45 }],
  ['1:2:3', { hours: 0, minutes: 0 }],
])('steps round the clock "%s"', (text, options) => {
  expect(getRepeatOptionsForEveryMHoursAndNMinutesRepetition(text)).toEqual(options);
});

const NO_DAY = 'Choose at least one day on which the alarm should repeat.';

// An empty message means that the rule is accepted. "lastDayOfMonth:january" passes only for
// years: `readMonthDayRule` wants the bare word for months and otherwise looks for a number, which
// this text lacks.
test.each([
  ['daysOfWeek', ',', NO_DAY],
  ['everyNHours', '9:0:19:0:2:', NO_DAY],
  ['hoursAndMinutes', '9:0:19:0', NO_DAY],
  ['days', 'oddNumberedDays:', NO_DAY],
  ['days', 'evenNumberedDays:every_sat', ''],
  ['days', '0', 'Enter number of days after which the alarm should repeat.'],
  ['weeks', '', 'Enter number of weeks after which the alarm should repeat.'],
  ['months', 'lastDayOfMonth:january', 'Enter number of months after which the alarm should repeat.'],
  ['years', 'lastDayOfMonth:january', ''],
  ['years', 'soon', 'Enter number of years after which the alarm should repeat.'],
  ['months', 'dayOfWeekInMonth:5:friday', ''],
  ['everyMHoursNMinutes', '', ''],
])('the rule %s "%s" is refused with "%s"', (repeatType, repeat, message) => {
  expect(validateRepetition(repeatType, repeat)).toBe(message);
});

test('weekdays shift over the end of the week; numbers lose their padding', () => {
  // Saturday becomes Sunday and Sunday becomes Monday. The result stands in week order rather than
  // input order, and the empty entry and the unknown key drop out.
  expect(addDayToWeeklyRepetitionString('every_sun,every_sat,,every_day')).toBe('every_sun,every_mon');
  // Going back, Sunday becomes Saturday and Monday becomes Sunday; the window and the interval
  // keep their values.
  expect(subtractDayFromHourlyRepetitionString('08:00:20:0:150:every_sun,every_mon')).toBe(
    '8:0:20:0:150:every_sun,every_sat',
  );
});

test('where a date lies in its month', () => {
  const friday = Date.parse('2026-01-30T12:00:00Z');
  // The 30th gives 30 / 7 = 4.3, rounded up to 5.
  expect(computeDayOfWeekInMonthForDate(friday)).toBe(5);
  // 0 asks for Sunday, although the date itself is a Friday: the last Sunday of January 2026 is
  // the 25th.
  expect(computeDateForLastDayOfWeekInMonth(friday, 0)).toBe(25);
  expect(checkIfDayOfMonthIsLastDayOfWeekInMonth(friday)).toBe(true);
  // 23 January is a Friday too, but another one follows on the 30th.
  expect(checkIfDayOfMonthIsLastDayOfWeekInMonth(friday - 7 * 24 * HOUR)).toBe(false);
});

// Covers the wording's special cases: an interval of one drops its number, a single weekday is
// written in full, several are shortened, and weekdays, weekends and the full week have names of
// their own. An unreadable count reads as 0 instead of showing NaN. No repeat type means "Once
// only", while an unknown one gives an empty text.
test.each([
  [undefined, '', 'Once only'],
  ['daysOfWeek', ALL_DAYS, 'Daily'],
  ['daysOfWeek', 'every_sat,every_sun', 'Weekends'],
  ['daysOfWeek', 'every_mon,every_tue,every_wed,every_thu,every_fri', 'Weekdays'],
  ['daysOfWeek', 'every_wed', 'Every Wednesday'],
  ['daysOfWeek', 'every_sun,every_mon', 'Every Sun, Mon'],
  ['everyNHours', `9:0:19:0:2:${ALL_DAYS}`, 'Every 2 hours from 9:00 AM to 7:00 PM every day'],
  ['everyNHours', `9:0:19:0:some:${ALL_DAYS}`, 'Every 0 hours from 9:00 AM to 7:00 PM every day'],
  ['everyNHours', '2:30:19:30:1:every_mon', 'Every hour from 2:30 AM to 7:30 PM every Monday'],
  ['hoursAndMinutes', '8:0:18:0:150:every_mon', 'Every 2 hours 30 minutes from 8:00 AM to 6:00 PM every Monday'],
  ['everyMHoursNMinutes', '0:45', 'Every 45 minutes'],
  ['everyMHoursNMinutes', '2:0', 'Every 2 hours'],
  ['everyMHoursNMinutes', '1:30', 'Every 1 hour 30 minutes'],
  ['days', 'some', 'Every 0 days'],
  ['days', `oddNumberedDays:${ALL_DAYS}`, 'All odd numbered dates'],
  ['days', 'evenNumberedDays:every_mon,every_wed', 'Even numbered dates (Mon, Wed)'],
  ['weeks', '1', 'Every week'],
  ['months', '3', 'Every 3 months'],
  ['months', 'lastDayOfMonth', 'Last day of every month'],
  ['months', 'dayOfWeekInMonth:1:sunday', '1st Sunday of every month'],
  ['months', 'lastDayOfWeekInMonth:friday', 'Last Friday of every month'],
  ['years', 'lastDayOfMonth:february', 'Last day of February every year'],
  ['years', 'dayOfWeekInMonth:4:thursday:november', '4th Thursday of November every year'],
  ['years', 'lastDayOfWeekInMonth:monday:may', 'Last Monday of May every year'],
  ['noRepeat', '', ''],
])('%s "%s" reads "%s"', (repeatType, repeat, text) => {
  expect(createAlarmRepetitionString(repeatType, repeat)).toBe(text);
});

test('summaries and calendar days say less', () => {
  const hours = `9:0:19:0:2:${ALL_DAYS}`;
  // The alarm summary drops the start of the window and the days.
  expect(createAlarmRepetitionStringForAlarmSummary('everyNHours', hours)).toBe('Every 2 hours till 7:00 PM');
  expect(createAlarmRepetitionStringForAlarmSummary('hoursAndMinutes', `8:0:18:0:90:${ALL_DAYS}`)).toBe(
    'Every 1 hour 30 minutes till 6:00 PM',
  );
  // Here only "every year" goes; the month stays, since the day would be unclear without it.
  expect(createAlarmRepetitionStringForAlarmSummary('years', 'dayOfWeekInMonth:4:thursday:november')).toBe(
    '4th Thursday of November',
  );
  // The calendar form keeps both ends of the window and leaves out just the days.
  expect(createEventSummaryForAlarmRepeatingMultipleTimesADay('everyNHours', hours)).toBe(
    'Every 2 hours from 9:00 AM to 7:00 PM',
  );
  // No minutes give an empty text, not "0 minutes".
  expect(computeHoursAndMinutesStringFromMinutes(0)).toBe('');
});

test('the preview of a day holds both ends and names its days in their order', () => {
  const start = Date.parse('2026-03-29T07:00:00Z');
  // 07:00 UTC is 9:00 AM in Berlin, and the end is 2:00 PM. Steps of two hours reach 1:00 PM, and
  // the next would be past the end. The days go in as Friday, Monday and come out in week order.
  expect(createPreviewDataForHourlyRepetition(start, start + 5 * HOUR, 2, ['every_fri', 'every_mon'])).toEqual({
    previewString: '9:00 AM, 11:00 AM, 1:00 PM',
    count: 3,
    alarmTimesInDay: ['9:00 AM', '11:00 AM', '1:00 PM'],
    daysString: 'Mon, Fri',
  });
  // With an interval of 0 the time would never advance, so the preview stops after its first ring.
  expect(createPreviewDataForHoursAndMinutesRepetition(start, start + 5 * HOUR, 0, 0, []).count).toBe(1);
});

// Results are wall-clock times, untouched by the clock change on the test's day. From 0:30 to
// 19:00 are 1110 minutes, which hold nine steps of 120, so the last ring is 30 + 1080 = 1110
// minutes into the day, 18:30. A window that ends before it starts, or has no step, keeps its
// start as the only ring.
test.each([
  ['the end is a step', getLastOccurrenceOfHourlyAlarm, '9:0:19:0:2:', { endHours: 19, endMins: 0 }],
  ['the end lies between steps', getLastOccurrenceOfHourlyAlarm, '0:30:19:0:2:', { endHours: 18, endMins: 30 }],
  ['minutes', getLastOccurrenceOfHourAndMinutesAlarm, '8:0:20:0:150:', { endHours: 18, endMins: 0 }],
  ['start after end', getLastOccurrenceOfHourAndMinutesAlarm, '20:10:8:0:150:', { endHours: 20, endMins: 10 }],
  ['no step', getLastOccurrenceOfHourlyAlarm, '9:0:19:0:0:', { endHours: 9, endMins: 0 }],
])('the last ring of a day: %s', (_, getLastRing, repeat, expected) => {
  expect(getLastRing(repeat)).toEqual(expected);
});

test('the next rings round the clock lie ahead', () => {
  const now = session.now(); // noon
  // The first ring was at 9:00 and three hours have passed, so the ring at noon itself counts as
  // over and the list begins at 1:00 PM. The empty minutes field counts as 0.
  expect(getNextOccurrencesForHoursAndMinutesRepetition(now - 3 * HOUR, '1', '', 2)).toEqual([
    '29 Mar, 1:00 PM',
    '29 Mar, 2:00 PM',
  ]);
  // A first ring that is still ahead opens the list itself, without a step added.
  expect(getNextOccurrencesForHoursAndMinutesRepetition(now + HOUR, 5, 0, 1)).toEqual(['29 Mar, 1:00 PM']);
  expect(getNextOccurrencesForHoursAndMinutesRepetition(now, 0, 0)).toEqual([]);
});
