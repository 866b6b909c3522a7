import { Temporal } from 'temporal-polyfill';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { RepeatAllDays } from '../../core/constants/alarm.ts';
import { getPrevAndNextDatesForAnAlarmWrtDate } from './occurrencesOfRule.ts';

const ALL_DAYS = RepeatAllDays.join(',');
const NEW_YORK = 'America/New_York';
const BERLIN = 'Europe/Berlin';

/** When a zone's clocks show "2026-03-08 02:30". A skipped time moves on, a repeated one is the first. */
function at(text: string, timezone: string): number {
  return Temporal.PlainDateTime.from(text).toZonedDateTime(timezone).epochMilliseconds;
}

function show(instant: number | undefined, timezone: string): string {
  if (instant === undefined) {
    return '-';
  }
  const time = Temporal.Instant.fromEpochMilliseconds(instant).toZonedDateTimeISO(timezone);
  return time.toPlainDateTime().toString({ smallestUnit: 'minute' }).replace('T', ' ');
}

type Row = {
  name: string;
  rule: [repeatType: string, repeat: string];
  date: string;
  zone?: string;
  end?: string;
  at: string;
  prev: string;
  next: string;
};

const rows: Row[] = [
  {
    name: 'a step that leads out of the calendar leaves the first ring alone',
    rule: ['everyMHoursNMinutes', '99999999999:0'],
    date: '2026-01-01 09:00',
    at: '2026-01-05 09:00',
    prev: '2026-01-01 09:00',
    next: '-',
  },
  {
    name: 'the same with hours that no number can hold',
    rule: ['everyMHoursNMinutes', `${'9'.repeat(400)}:0`],
    date: '2026-01-01 09:00',
    at: '2026-01-05 09:00',
    prev: '2026-01-01 09:00',
    next: '-',
  },
  {
    name: 'the same within a day',
    rule: ['everyNHours', `9:0:19:0:99999999999:${ALL_DAYS}`],
    date: '2026-01-01 09:00',
    at: '2026-01-05 10:00',
    prev: '2026-01-05 09:00',
    next: '2026-01-06 09:00',
  },
  {
    name: 'a ring of this very minute is the previous one',
    rule: ['days', '1'],
    date: '2026-01-01 09:00',
    at: '2026-01-05 09:00:30',
    prev: '2026-01-05 09:00',
    next: '2026-01-06 09:00',
  },
  {
    name: 'a ring of the next minute is still to come',
    rule: ['days', '1'],
    date: '2026-01-01 09:00',
    at: '2026-01-05 08:59:59.999',
    prev: '2026-01-04 09:00',
    next: '2026-01-05 09:00',
  },
  {
    name: 'a one-time alarm ignores its end date',
    rule: ['', ''],
    date: '2026-01-05 09:00',
    end: '2026-01-01 00:00',
    at: '2026-01-05 08:59',
    prev: '-',
    next: '2026-01-05 09:00',
  },
  {
    name: 'a one-time alarm has passed from its own minute on',
    rule: ['', ''],
    date: '2026-01-05 09:00',
    at: '2026-01-05 09:00',
    prev: '2026-01-05 09:00',
    next: '-',
  },
  {
    name: 'weekdays begin on the first listed day after the date',
    rule: ['daysOfWeek', 'every_mon,,every_nix,every_wed,'],
    date: '2026-01-01 07:00',
    at: '2025-12-01 00:00',
    prev: '-',
    next: '2026-01-05 07:00',
  },
  {
    name: 'weekdays ring on the whole minute after the first time',
    rule: ['daysOfWeek', 'every_mon'],
    date: '2026-01-05 07:00:30',
    at: '2026-01-12 07:00',
    prev: '2026-01-12 07:00',
    next: '2026-01-19 07:00',
  },
  {
    name: 'weekdays listed in any order',
    rule: ['daysOfWeek', 'every_wed,every_mon'],
    date: '2020-01-01 07:00',
    at: '2026-01-06 12:00',
    prev: '2026-01-05 07:00',
    next: '2026-01-07 07:00',
  },
  {
    name: 'an end date equal to an occurrence keeps it',
    rule: ['weeks', '2'],
    date: '2026-01-05 09:00',
    end: '2026-01-19 09:00',
    at: '2026-01-10 00:00',
    prev: '2026-01-05 09:00',
    next: '2026-01-19 09:00',
  },
  {
    name: 'long after the end date the last occurrence stays the previous one',
    rule: ['daysOfWeek', 'every_mon'],
    date: '2026-01-05 09:00',
    end: '2026-01-18 00:00',
    at: '2026-06-01 00:00',
    prev: '2026-01-12 09:00',
    next: '-',
  },
  {
    name: 'an end date before the first occurrence',
    rule: ['days', '1'],
    date: '2026-01-05 09:00',
    end: '2026-01-04 00:00',
    at: '2026-06-01 00:00',
    prev: '-',
    next: '-',
  },
  {
    name: 'the 31st leaves out shorter months',
    rule: ['monthly', ''],
    date: '2026-01-31 09:00',
    at: '2026-03-31 09:00',
    prev: '2026-03-31 09:00',
    next: '2026-05-31 09:00',
  },
  {
    name: 'every two months from 31 July',
    rule: ['months', '2'],
    date: '2025-07-31 09:00',
    at: '2025-08-01 00:00',
    prev: '2025-07-31 09:00',
    next: '2026-01-31 09:00',
  },
  {
    name: 'a leap day yearly',
    rule: ['yearly', ''],
    date: '2024-02-29 09:00',
    at: '2027-01-01 00:00',
    prev: '2024-02-29 09:00',
    next: '2028-02-29 09:00',
  },
  {
    name: 'a leap day over a century without one',
    rule: ['years', '1'],
    date: '2096-02-29 09:00',
    at: '2097-01-01 00:00',
    prev: '2096-02-29 09:00',
    next: '2104-02-29 09:00',
  },
  {
    name: 'the last day of every month, written in the middle of one',
    rule: ['months', 'lastDayOfMonth'],
    date: '2026-01-10 09:00',
    at: '2026-02-01 00:00',
    prev: '2026-01-31 09:00',
    next: '2026-02-28 09:00',
  },
  {
    name: 'the last day of February',
    rule: ['years', 'lastDayOfMonth:february'],
    date: '2026-02-28 09:00',
    at: '2027-03-01 00:00',
    prev: '2027-02-28 09:00',
    next: '2028-02-29 09:00',
  },
  {
    name: 'a fifth Friday leaves out months without one',
    rule: ['months', 'dayOfWeekInMonth:5:friday'],
    date: '2026-01-30 09:00',
    at: '2026-02-01 00:00',
    prev: '2026-01-30 09:00',
    next: '2026-05-29 09:00',
  },
  {
    name: 'a fifth Friday of February comes once in 28 years',
    rule: ['years', 'dayOfWeekInMonth:5:friday:february'],
    date: '2008-02-29 09:00',
    at: '2026-02-01 00:00',
    prev: '2008-02-29 09:00',
    next: '2036-02-29 09:00',
  },
  {
    name: 'the last Friday of every month',
    rule: ['months', 'lastDayOfWeekInMonth:friday'],
    date: '2026-01-30 09:00',
    at: '2026-03-01 00:00',
    prev: '2026-02-27 09:00',
    next: '2026-03-27 09:00',
  },
  {
    name: 'the last Sunday of March every year',
    rule: ['years', 'lastDayOfWeekInMonth:sunday:march'],
    date: '2026-03-29 09:00',
    at: '2026-03-30 00:00',
    prev: '2026-03-29 09:00',
    next: '2027-03-28 09:00',
  },
  {
    name: 'odd dates ring on the 31st and again on the 1st',
    rule: ['days', `oddNumberedDays:${ALL_DAYS}`],
    date: '2026-01-01 09:00',
    at: '2026-01-31 12:00',
    prev: '2026-01-31 09:00',
    next: '2026-02-01 09:00',
  },
  {
    name: 'even dates on Saturdays',
    rule: ['days', 'evenNumberedDays:every_sat'],
    date: '2026-01-01 09:00',
    at: '2026-01-11 00:00',
    prev: '2026-01-10 09:00',
    next: '2026-01-24 09:00',
  },
  {
    name: 'an hourly window ends with its last step',
    rule: ['everyNHours', '9:0:19:0:2:every_mon,every_wed'],
    date: '2026-01-05 09:00',
    at: '2026-01-05 19:00',
    prev: '2026-01-05 19:00',
    next: '2026-01-07 09:00',
  },
  {
    name: 'a window of minutes never rings past its end',
    rule: ['hoursAndMinutes', `8:0:20:0:150:${ALL_DAYS}`],
    date: '2026-01-05 08:00',
    at: '2026-01-05 18:00',
    prev: '2026-01-05 18:00',
    next: '2026-01-06 08:00',
  },
  {
    name: 'the first day of a window starts with the date, all others with the window',
    rule: ['everyNHours', `9:0:19:0:2:${ALL_DAYS}`],
    date: '2026-01-05 16:30',
    at: '2026-01-05 18:30',
    prev: '2026-01-05 18:30',
    next: '2026-01-06 09:00',
  },
  {
    name: 'a window that starts after its end rings once a day',
    rule: ['everyNHours', `20:0:8:0:1:${ALL_DAYS}`],
    date: '2026-01-05 20:00',
    at: '2026-01-05 21:00',
    prev: '2026-01-05 20:00',
    next: '2026-01-06 20:00',
  },
  {
    name: 'spring: a daily 7:00 stays at 7:00',
    rule: ['daysOfWeek', ALL_DAYS],
    date: '2026-01-01 07:00',
    zone: NEW_YORK,
    at: '2026-03-08 06:00',
    prev: '2026-03-07 07:00',
    next: '2026-03-08 07:00',
  },
  {
    name: 'spring: a skipped 2:30 rings at 3:30 on that day',
    rule: ['days', '1'],
    date: '2026-03-01 02:30',
    zone: NEW_YORK,
    at: '2026-03-08 03:30',
    prev: '2026-03-08 03:30',
    next: '2026-03-09 02:30',
  },
  {
    name: 'spring: a 2:30 alarm rings at 2:30 for the rest of the year',
    rule: ['months', '1'],
    date: '2026-02-08 02:30',
    zone: NEW_YORK,
    at: '2026-04-01 00:00',
    prev: '2026-03-08 03:30',
    next: '2026-04-08 02:30',
  },
  {
    name: 'spring: every four hours round the clock adds absolute time',
    rule: ['everyMHoursNMinutes', '4:0'],
    date: '2026-03-08 00:00',
    zone: NEW_YORK,
    at: '2026-03-08 05:00',
    prev: '2026-03-08 05:00',
    next: '2026-03-08 09:00',
  },
  {
    name: 'spring: the steps of a window move, its start does not',
    rule: ['everyNHours', `0:0:22:0:2:${ALL_DAYS}`],
    date: '2026-01-01 00:00',
    zone: BERLIN,
    at: '2026-03-29 22:59',
    prev: '2026-03-29 21:00',
    next: '2026-03-30 00:00',
  },
  {
    name: 'autumn: a repeated 1:30 rings the first time only',
    rule: ['days', '1'],
    date: '2026-10-01 01:30',
    zone: NEW_YORK,
    at: '2026-11-01 02:00',
    prev: '2026-11-01 01:30',
    next: '2026-11-02 01:30',
  },
  {
    name: 'autumn: the window still ends at its end',
    rule: ['hoursAndMinutes', `0:0:6:0:60:${ALL_DAYS}`],
    date: '2026-10-01 00:00',
    zone: BERLIN,
    at: '2026-10-25 12:00',
    prev: '2026-10-25 06:00',
    next: '2026-10-26 00:00',
  },
  {
    name: 'clocks that skip the hour before midnight move a ring into the next day',
    rule: ['daysOfWeek', 'every_sat'],
    date: '2026-01-03 23:30',
    zone: 'America/Nuuk',
    at: '2026-03-29 00:10',
    prev: '2026-03-21 23:30',
    next: '2026-03-29 00:30',
  },
];

describe.each(['Pacific/Auckland', 'America/Los_Angeles'])('occurrences on a phone in %s', (phoneZone) => {
  afterEach(() => {
    vi.unstubAllEnvs();
  });

  test.each(rows)('$name', ({ rule: [repeatType, repeat], zone = 'UTC', ...row }) => {
    vi.stubEnv('TZ', phoneZone);
    expect(Temporal.Now.timeZoneId()).toBe(phoneZone);

    const endDate = row.end ? at(row.end, zone) : 0;
    const { prevDate, nextDate } = getPrevAndNextDatesForAnAlarmWrtDate(
      at(row.at, zone),
      at(row.date, zone),
      endDate,
      repeatType,
      repeat,
      zone,
    );

    expect([show(prevDate, zone), show(nextDate, zone)]).toEqual([row.prev, row.next]);
  });
});

test.each([
  ['noRepeat', ''],
  ['everyDay', ALL_DAYS],
  ['daysOfWeek', ''],
  ['daysOfWeek', 'every_day'],
  ['days', '0'],
  ['days', 'some'],
  ['days', 'oddNumberedDays:'],
  ['weeks', '-1'],
  ['months', 'dayOfWeekInMonth:6:friday'],
  ['months', 'lastDayOfMonth:january'],
  ['years', ''],
  ['everyNHours', `9:0:19:0:0:${ALL_DAYS}`],
  ['everyNHours', '9:0:19:0:2'],
  ['hoursAndMinutes', 'from nine to five'],
  ['everyMHoursNMinutes', '0:0'],
  ['everyMHoursNMinutes', '1:2:3'],
  ['everyNHours', `-99999999999:0:19:0:2:${ALL_DAYS}`],
  ['everyNHours', `-1:0:19:0:24:${ALL_DAYS}`], // would begin on the day before, and give the same ring for ever
])('the unusable rule %s "%s" has no occurrence', (repeatType, repeat) => {
  const date = at('2026-01-05 09:00', BERLIN);
  for (const reference of [date - 1e10, date, date + 1e10]) {
    expect(getPrevAndNextDatesForAnAlarmWrtDate(reference, date, 0, repeatType, repeat, BERLIN)).toEqual({});
  }
});

test('an unknown zone and unusable times have no occurrence', () => {
  const date = at('2026-01-05 09:00', BERLIN);
  expect(getPrevAndNextDatesForAnAlarmWrtDate(date, date, 0, 'days', '1', 'Europe/Atlantis')).toEqual({});
  expect(getPrevAndNextDatesForAnAlarmWrtDate(date, Number.NaN, 0, 'days', '1', BERLIN)).toEqual({});
  expect(getPrevAndNextDatesForAnAlarmWrtDate(date, date, -Infinity, 'days', '1', BERLIN)).toEqual({});
  expect(getPrevAndNextDatesForAnAlarmWrtDate(1e300, date, 0, 'days', '1', BERLIN)).toEqual({});
  expect(getPrevAndNextDatesForAnAlarmWrtDate(0, date, 0, 'days', '1', BERLIN)).toEqual({});
});
