import { Temporal } from 'temporal-polyfill';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { I18n, loadTranslation } from '../../core/I18n.ts';
import { phone } from '../../core/phone.ts';
import { session } from '../session.ts';
import * as days from './days.ts';
import * as durations from './durations.ts';
import * as localeTexts from './localeTexts.ts';
import { nameDate } from './names.ts';
import { getOwnTimezone } from './ownTimezone.ts';
import * as texts from './texts.ts';
import { getAllTimezones, getTimezoneDisplayString, getTimezoneOffsetForTimezone } from './timezones.ts';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const own = { ...session };

function setPhone(now: string, timezone: string, timeFormat = '12Hour'): void {
  Object.assign(session, { now: () => Date.parse(now), timezone: () => timezone, timeFormat: () => timeFormat });
}

beforeEach(() => setPhone('2026-07-15T10:00:00Z', 'Europe/Berlin'));

afterEach(() => {
  Object.assign(session, own);
  vi.restoreAllMocks();
});

const evening = Date.parse('2026-01-05T20:05:09Z'); // 21:05 in Berlin

describe('fixed texts', () => {
  test.each([
    ['12Hour', '5 Jan 2026, 9:05 PM', '9:05 PM', '6 Jan 2026, 1:35 AM IST', '3:05 PM EST'],
    ['24Hour', '5 Jan 2026, 21:05', '21:05', '6 Jan 2026, 1:35 IST', '15:05 EST'],
  ])('by the clock of %s', (timeFormat, dateTime, time, inKolkata, inNewYork) => {
    setPhone('2026-07-15T10:00:00Z', 'Europe/Berlin', timeFormat);
    expect(texts.getDateTimeAsString(evening)).toBe(dateTime);
    expect(texts.getTimeAsString(evening)).toBe(time);
    expect(texts.getDateTimeAsStringWithTimezone(evening, 'Asia/Kolkata')).toBe(inKolkata);
    expect(texts.getTimeAsStringWithTimezone(evening, 'America/New_York')).toBe(inNewYork);
  });

  test('days and keys', () => {
    expect(texts.getDayDateAsString(evening)).toBe('Mon, 5 Jan 2026');
    expect(texts.getDayDateAsStringForTimezone(evening, 'Asia/Kolkata')).toBe('Tue, 6 Jan 2026');
    expect(texts.getFormattedDateAsString(evening)).toBe('2026-01-05 21:05');
    expect(texts.getDayOfWeekForDateAsString(evening)).toBe('Monday');
    expect(texts.getTimeAsString(Date.parse('2026-01-05T23:00:00Z'))).toBe('12:00 AM');
  });

  test.each([
    ['ja-JP', '2026年1月5日 21:05', '2026年1月5日', '21:05', '1月5日 21:05', '15:05 EST', '午前午後'],
    ['de-AT', '5. Jän. 2026, 21:05', '5. Jän. 2026', '21:05', '5. Jän., 21:05', '15:05 EST', 'AMPM'],
    ['en-GB', '5 Jan 2026, 21:05', '5 Jan 2026', '21:05', '5 Jan, 21:05', '15:05 EST', 'AMPM'],
  ])('people read them as they write them in %s', (locale, dateTime, date, time, withoutYear, inNewYork, halves) => {
    setPhone('2026-07-15T10:00:00Z', 'Europe/Berlin', '24Hour');
    vi.spyOn(phone, 'locales', 'get').mockReturnValue([locale]);
    expect(texts.getDateTimeAsString(evening)).toBe(dateTime);
    expect(texts.getDateAsString(evening)).toBe(date);
    expect(texts.getTimeAsString(evening)).toBe(time);
    expect(texts.getDateTimeWoYearAsString(evening)).toBe(withoutYear);
    expect(texts.getTimeAsStringWithTimezone(evening, 'America/New_York')).toBe(inNewYork);
    expect(texts.getFormattedDateAsStringInTimezone(evening, 'Europe/Berlin')).toBe('2026-01-05 21:05');
    expect(localeTexts.getHalvesOfDay().join('')).toBe(halves);
  });

  test.each([
    ['en-GB', 'December 2026', '24 December 2026'],
    ['ja-JP', '2026年12月', '2026年12月24日'],
    ['ko-KR', '2026년 12월', '2026년 12월 24일'],
  ])('months and days of the calendar are named in the order of %s', async (locale, month, day) => {
    vi.spyOn(phone, 'locales', 'get').mockReturnValue([locale]);
    await loadTranslation(locale);
    const names = Array.from({ length: 12 }, () => I18n.t('december'));
    expect([nameDate(2026 * 12 + 11, names), nameDate(2026 * 12 + 11, names, 24)]).toEqual([month, day]);
  });

  test.each([
    ['ja', '午前0:05'],
    ['ja-JP', '午前0:05'],
    ['ko-KR', '오전 12:05'],
  ])('midnight on the twelve-hour clock of %s', (locale, time) => {
    vi.spyOn(phone, 'locales', 'get').mockReturnValue([locale]);
    expect(texts.getTimeAsString(Date.parse('2026-01-05T23:05:00Z'))).toBe(time);
  });

  test('an unknown zone shows the time of the phone, a missing time nothing', () => {
    expect(texts.getTimeAsStringForTimezone(evening, 'Europe/Atlantis')).toBe('9:05 PM');
    expect(texts.getTimeAsString(Number.NaN)).toBe('');
  });

  test.each([
    ['2026-01-05 21:05', 'Europe/Berlin', '2026-01-05T20:05:00.000Z'],
    ['2026-07-05 21:05', 'America/New_York', '2026-07-06T01:05:00.000Z'],
    ['2026-02-30 21:05', 'Europe/Berlin', undefined],
    ['2026-01-05 24:05', 'Europe/Berlin', undefined],
    ['soon', 'Europe/Berlin', undefined],
  ])('%s in %s', (text, timezone, expected) => {
    const instant = texts.getDateFromFormattedDateString(text, timezone);
    expect(instant && new Date(instant).toISOString()).toBe(expected);
  });

  test('the start of a day is read back from its text', () => {
    expect(texts.getDateFromDateString('31 Jan 2026')).toBe(Date.parse('2026-01-30T23:00:00Z'));
    expect(texts.getDateFromDateString('31 Feb 2026')).toBeUndefined();
  });
});

test('texts in the language of the phone', () => {
  vi.spyOn(phone, 'locales', 'get').mockReturnValue(['de-DE']);
  expect(localeTexts.getLocalizedDayDateAsString(evening)).toBe('Mo., 5. Jan. 2026');
  expect(localeTexts.getLocalizedDayDateWithYearForLaterDatesAsString(evening)).toBe('Mo., 5. Jan.');
  expect(localeTexts.getLocalizedDayDateWithYearForLaterDatesAsString(evening - 30 * DAY)).toBe('Sa., 6. Dez. 2025');
  setPhone('2026-07-15T10:00:00Z', 'Europe/Berlin', '24Hour');
  const midnight = Date.parse('2026-07-14T22:00:00Z');
  expect(localeTexts.getLocalizedTimeAsStringWithTimezone(midnight, 'Europe/Berlin')).toBe('00:00 CEST');
});

describe('durations', () => {
  test.each([
    [59_000, 'less than a minute'],
    [90 * MINUTE, '1 hour 30 minutes'],
    [30 * DAY, '30 days'],
    [31 * DAY, '1 month'],
    [365 * DAY, '11 months 30 days'],
    [366 * DAY, '1 year'],
    [800 * DAY + 61 * MINUTE, '2 years 2 months 8 days 1 hour 1 minute'],
  ])('%d ms is %s', (duration, text) => {
    expect(durations.getDurationAsString(duration)).toBe(text);
  });

  test('until a date shows the largest part, whether it lies ahead or behind', () => {
    expect(durations.getShortDurationTillDateAsString(session.now() + 25 * HOUR + MINUTE)).toBe('1 day');
    expect(durations.getShortDurationTillDateAsString(session.now() - 2 * HOUR)).toBe('2 hours');
    expect(durations.getShortDurationTillDateAsString(session.now() + 30_000)).toBe('few seconds');
  });

  test.each([
    [0, 'Unknown'],
    [59_000, '59 sec'],
    [61_000, '1 min 1 sec'],
    [HOUR, '> 1 hour'],
  ])('the length of a sound of %d ms is %s', (duration, text) => {
    expect(durations.getDurationAsMinutesAndSecondsString(duration)).toBe(text);
  });
});

describe('days of the phone', () => {
  test('begin at its own midnight, also when the clocks change', () => {
    setPhone('2026-03-28T23:30:00Z', 'Europe/Berlin'); // 0:30 on the day of the change
    expect(new Date(days.getTodayDate()).toISOString()).toBe('2026-03-28T23:00:00.000Z');
    expect(new Date(days.getTomorrowDate()).toISOString()).toBe('2026-03-29T22:00:00.000Z');
    expect(days.isDateBeforeToday(Date.parse('2026-03-28T22:59:00Z'))).toBe(true);
    expect(days.isDateTomorrow(Date.parse('2026-03-29T22:00:00Z'))).toBe(true);
  });

  test('a month is shown in whole weeks', () => {
    const show = (range: { start: number; end: number }) =>
      [range.start, range.end].map((instant) => texts.getDayDateAsString(instant));
    const inMarch = Date.parse('2026-03-10T12:00:00Z');
    expect(show(days.getCalendarMonthRangeForADate(inMarch))).toEqual(['Sun, 1 Mar 2026', 'Sun, 5 Apr 2026']);
    expect(show(days.getCalendarWeekRangeForADate(inMarch))).toEqual(['Sun, 8 Mar 2026', 'Sun, 15 Mar 2026']);
    expect(days.getDatesForMonth(2028, 1).at(-1)).toBe('Tue Feb 29 2028');
    expect(days.getDatesForMonth(2028, 1)).toHaveLength(29);
  });

  test('steps and minutes', () => {
    const steps = days.getTimeStepsForDay(30 * MINUTE);
    expect([steps.length, steps[0], steps.at(-1)]).toEqual([48, '12:00 AM', '11:30 PM']);
    setPhone('2026-07-15T10:00:00Z', 'Asia/Kolkata'); // half past three
    expect(days.roundToStartOfHour(session.now())).toBe(session.now() - 30 * MINUTE);
    expect(days.getSecondsSincePrevMinsInterval(20)).toBe(10 * MINUTE);
    expect(days.roundUpToNextMin(session.now())).toBe(session.now() + MINUTE);
  });

  test('weekdays of another zone, also over the end of the week', () => {
    const saturday = Date.parse('2026-01-10T20:00:00Z');
    expect(days.differenceInDayFromTimezone(saturday, 'Asia/Kolkata')).toBe(-1);
    setPhone('2026-07-15T10:00:00Z', 'Asia/Kolkata');
    expect(days.differenceInDayFromTimezone(saturday, 'Europe/Berlin')).toBe(1);
    expect(days.differenceInDayFromGmt(saturday)).toBe(-1);
    expect(days.differenceInDayForDates(saturday, saturday - DAY)).toBe(-1);
  });
});

describe('time zones', () => {
  test('are listed from west to east under all their names', () => {
    const zones = getAllTimezones();
    expect(zones[0]).toEqual({ id: 0, value: 'Etc/GMT+12', label: '(GMT-12:00) Etc/GMT+12', abbr: '-12' });
    expect(zones.at(-1)?.label).toMatch(/^\(GMT\+14:00\)/);
    const abbreviations = new Map(zones.map(({ value, abbr }) => [value, abbr]));
    expect(['Asia/Kolkata', 'Asia/Calcutta', 'US/Pacific'].map((name) => abbreviations.get(name))).toEqual([
      'IST',
      'IST',
      'PDT',
    ]);
    expect(abbreviations.size).toBe(zones.length);
    expect(getTimezoneDisplayString('America/New_York')).toBe('(GMT-04:00) America/New York');
  });

  test('a phone without updates tells the time in Kyiv by its older name', async () => {
    const { toZonedDateTimeISO } = Temporal.Instant.prototype;
    const refuseKyiv = function (this: Temporal.Instant, zone: Temporal.TimeZoneLike) {
      if (zone === 'Europe/Kyiv') {
        throw new RangeError('Unknown zone');
      }
      return toZonedDateTimeISO.call(this, zone);
    };
    vi.spyOn(Temporal.Instant.prototype, 'toZonedDateTimeISO').mockImplementation(refuseKyiv);
    vi.resetModules(); // the names that this phone knows are looked up once
    const zones = await import('./zones.ts');
    expect(zones.getPlatformName('Europe/Kyiv')).toBe('Europe/Kiev');
    expect(zones.getOffset(evening, 'Europe/Kyiv')).toBe(2 * HOUR);
  });

  test.each([
    ['Asia/Calcutta', 0, 'Asia/Kolkata'],
    ['Etc/Unknown', 0, 'Etc/UTC'],
    ['Etc/Unknown', -120, 'Etc/GMT-2'],
    ['Etc/Unknown', 570, 'Pacific/Marquesas'],
    ['Etc/Unknown', 1, 'Etc/UTC'],
  ])('a phone in %s, %d minutes west of Greenwich, is in %s', (reported, west, expected) => {
    const now = Object.assign(new Date(evening), { getTimezoneOffset: () => west });
    expect(getOwnTimezone(reported, now)).toBe(expected);
  });

  test('their offsets are positive in the west; without a usable name the phone counts', () => {
    expect(getTimezoneOffsetForTimezone('Asia/Kolkata')).toBe(-330);
    expect(getTimezoneOffsetForTimezone('Etc/GMT')).toBe(0);
    const report = vi.spyOn(phone.crashRecorder, 'recordError');
    expect(getTimezoneOffsetForTimezone('Europe/Atlantis')).toBe(-120);
    expect(getTimezoneOffsetForTimezone(undefined)).toBe(-120);
    expect(report.mock.calls.map(([error]) => error.message)).toEqual([
      'Error while computing offset for timezone string: Europe/Atlantis.',
      'Timezone string is undefined while computing offset.',
    ]);
  });
});
