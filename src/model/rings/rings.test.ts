import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { RecipientAlarmIntervals } from '../../core/constants/options.ts';
import type { AlarmParticipant } from '../records/alarm.ts';
import { session } from '../session.ts';
import { getDateFromFormattedDateString, getFormattedDateAsStringInTimezone } from '../time/texts.ts';
import { getParticipantAlarmDate } from './distances.ts';
import { getNextRingFromPayload } from './nextFromPayload.ts';
import { getOccurrencesBetween } from './occurrences.ts';
import { ringsAround, ringToSet, type AlarmWithPeople } from './rings.ts';

const BERLIN = 'Europe/Berlin';
const own = { ...session };

beforeEach(() => {
  session.timezone = () => 'America/New_York'; // never the creator's
});

afterEach(() => {
  Object.assign(session, own);
});

function at(text: string): number {
  return getDateFromFormattedDateString(text, BERLIN) ?? Number.NaN;
}

function show(instant: number | undefined): string | undefined {
  return instant === undefined ? undefined : getFormattedDateAsStringInTimezone(instant, BERLIN);
}

function person(id: string, order?: number): AlarmParticipant {
  return { id, name: id, mobileNumber: '', order };
}

function createAlarm(date: string, changes: Partial<AlarmWithPeople>): AlarmWithPeople {
  return {
    creator: 'anna',
    date: at(date),
    repeatType: 'days',
    repeat: '1',
    creatorTimezone: BERLIN,
    backupContacts: [person('ben', 1), person('cleo', 2)],
    ...changes,
  };
}

const personal = { type: 'Personal', cascadingAlarmInterval: '15mins' } as const;
const group = { type: 'Group' } as const;
const buddy = { type: 'Recipient', recipientAlarmInterval: '30mins' } as const;

// 5 January 2026 is a Monday.
const daily = createAlarm('2026-01-01 08:00', personal);
const overMidnight = createAlarm('2026-01-05 23:50', { ...personal, repeatType: 'daysOfWeek', repeat: 'every_mon' });
const together = createAlarm('2026-01-01 08:00', group);
const forBuddy = createAlarm('2026-01-01 10:00', buddy);
const withoutReminder = { ...forBuddy, recipientAlarmInterval: 'noReminder' as const };
const forBuddyOverMidnight = createAlarm('2026-01-05 00:10', {
  ...buddy,
  repeatType: 'daysOfWeek',
  repeat: 'every_mon',
});
const forBuddyMonthly = createAlarm('2026-02-01 00:10', { ...buddy, repeatType: 'months', repeat: 'lastDayOfMonth' });
// Hours are written for the buddy, who begins at 9:00.
const forBuddyHourly = createAlarm('2026-01-01 09:30', {
  ...buddy,
  repeatType: 'everyNHours',
  repeat: '9:0:13:0:2:every_sun,every_mon,every_tue,every_wed,every_thu,every_fri,every_sat',
});
const ending = createAlarm('2026-01-01 23:50', { ...personal, endDate: at('2026-01-06 23:55') });

describe('who rings when', () => {
  test.each([
    ['the creator of a personal alarm', daily, 'anna', '2026-01-05 08:05', '2026-01-05 08:00', '2026-01-06 08:00'],
    ['a participant whose turn is to come', daily, 'ben', '2026-01-05 08:05', '2026-01-04 08:15', '2026-01-05 08:15'],
    ['the second participant', daily, 'cleo', '2026-01-05 08:30', '2026-01-05 08:30', '2026-01-06 08:30'],
    ['a Monday alarm on Tuesday', overMidnight, 'ben', '2026-01-12 00:10', '2026-01-06 00:05', '2026-01-13 00:05'],
    ['a member of a group', together, 'cleo', '2026-01-05 08:05', '2026-01-05 08:00', '2026-01-06 08:00'],
    ['a buddy, first', forBuddy, 'bo', '2026-01-05 09:45', '2026-01-05 09:30', '2026-01-06 09:30'],
    ['the creator, after the buddy', forBuddy, 'anna', '2026-01-05 09:45', '2026-01-04 10:00', '2026-01-05 10:00'],
    ['a buddy on Sunday', forBuddyOverMidnight, 'bo', '2026-01-10 12:00', '2026-01-04 23:40', '2026-01-11 23:40'],
    ['its creator on Monday', forBuddyOverMidnight, 'anna', '2026-01-10 12:00', '2026-01-05 00:10', '2026-01-12 00:10'],
    ['a buddy at the end of months', forBuddyMonthly, 'bo', '2026-02-10 12:00', '2026-01-31 23:40', '2026-02-28 23:40'],
    ['hours of a buddy', forBuddyHourly, 'bo', '2026-01-03 13:10', '2026-01-03 13:00', '2026-01-04 09:00'],
    ['hours of its creator', forBuddyHourly, 'anna', '2026-01-03 13:10', '2026-01-03 11:30', '2026-01-03 13:30'],
    ['the last day, beyond the end date', ending, 'ben', '2026-01-06 23:59', '2026-01-06 00:05', '2026-01-07 00:05'],
    ['nothing after it', ending, 'ben', '2026-01-07 00:05', '2026-01-07 00:05', undefined],
  ])('%s', (_, alarm, userId, time, expectedLast, expectedNext) => {
    const { last, next } = ringsAround(alarm, userId, at(time));
    expect([show(last?.date), show(next?.date)]).toEqual([expectedLast, expectedNext]);

    // The phone's own alarm clock moves on by itself and must come to the same.
    const interval = alarm.recipientAlarmInterval && RecipientAlarmIntervals[alarm.recipientAlarmInterval].value;
    const payload = {
      alarmType: alarm.type ?? '',
      date: alarm.date,
      alarmDate: last?.date ?? 0,
      occurrenceDate: last?.occurrence ?? 0,
      alarmEndDate: alarm.endDate ?? 0,
      repeatType: alarm.repeatType,
      repeat: alarm.repeat,
      creatorTimezone: BERLIN,
      recipientAlarmInterval: interval ?? 0,
    };
    const moved = getNextRingFromPayload(payload, at(time));
    expect(moved).toEqual(next && { alarmDate: next.date, occurrenceDate: next.occurrence });
  });

  test('a participant rings a fixed time from the occurrence', () => {
    const date = at('2026-01-05 08:00');
    const { type, cascadingAlarmInterval } = personal;
    expect(show(getParticipantAlarmDate({ date, type, cascadingAlarmInterval }, 2))).toBe('2026-01-05 08:30');
    expect(show(getParticipantAlarmDate({ ...buddy, date }, 5))).toBe('2026-01-05 07:30');
    expect(getParticipantAlarmDate({ ...personal, date: undefined }, 2)).toBeUndefined();
  });
});

describe('the ring to set', () => {
  const answered = (response: object, ...times: string[]) => {
    const occurrences = times.map(at);
    return (occurrence: number) => (occurrences.includes(occurrence) ? response : undefined);
  };
  const unanswered = () => undefined;

  test.each([
    ['an open ring', daily, 'ben', unanswered, '2026-01-05 08:15'],
    ['answered before the own turn', daily, 'ben', answered({}, '2026-01-05 08:00'), '2026-01-06 08:15'],
    [
      'answered two days ahead',
      daily,
      'ben',
      answered({ rescheduleAlarm: true }, '2026-01-05 08:00', '2026-01-06 08:00'),
      '2026-01-07 08:15',
    ],
    [
      'answered without moving the alarm',
      daily,
      'ben',
      answered({ rescheduleAlarm: false }, '2026-01-05 08:00'),
      '2026-01-05 08:15',
    ],
    ['a creator who wants no reminder', withoutReminder, 'anna', unanswered, undefined],
    ['that alarm for its buddy', withoutReminder, 'bo', unanswered, '2026-01-05 10:00'],
  ])('%s', (_, alarm, userId, findAnswer, expected) => {
    expect(show(ringToSet(alarm, userId, findAnswer, at('2026-01-05 08:05'))?.date)).toBe(expected);
  });

  test('is never in the past, though the date of the alarm has seconds', () => {
    const alarm = { ...daily, date: daily.date + 30_000 };
    const now = at('2026-01-05 08:00') + 45_000;
    expect(ringToSet(alarm, 'anna', unanswered, now)?.date).toBe(at('2026-01-06 08:00') + 30_000);
  });
});

test('neighbouring windows hold every occurrence once', () => {
  const alarm = createAlarm('2026-01-01 08:00', { repeatType: 'everyMHoursNMinutes', repeat: '0:1' });
  const borders = ['2026-01-05 08:00', '2026-01-05 08:10', '2026-01-05 08:20'].map(at);
  const [start = 0, middle = 0, end = 0] = borders;
  const occurrences = [...getOccurrencesBetween(alarm, start, middle), ...getOccurrencesBetween(alarm, middle, end)];
  expect(occurrences).toEqual(Array.from({ length: 20 }, (__, minute) => start + minute * 60_000));
});
