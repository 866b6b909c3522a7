import { afterEach, beforeEach, expect, test } from 'vitest';
import type { Alarm } from '../records/alarm.ts';
import { session } from '../session.ts';
import { getAlarmsInRangeForAgendaView, getEventsForAlarmsInRange } from './calendar.ts';
import { adjustRepetitionStringIfParticipant } from './ownWeekdays.ts';
import {
  createParticipantAlarmRepetitionString,
  createParticipantAlarmRepetitionStringForAlarmSummary,
} from './texts.ts';

const ALL_DAYS = 'every_sun,every_mon,every_tue,every_wed,every_thu,every_fri,every_sat';
const own = { ...session };

beforeEach(() => {
  Object.assign(session, { timezone: () => 'Asia/Kolkata', timeFormat: () => '12Hour', userId: () => 'ben' });
});

afterEach(() => {
  Object.assign(session, own);
});

/** An alarm of Anna in Berlin, in which Ben is the second participant. */
function createAlarm(date: string, changes: Partial<Alarm>): Alarm {
  return {
    id: 'alarm',
    name: 'Water',
    date: Date.parse(date),
    status: true,
    creator: 'anna',
    creatorName: 'Anna',
    creatorMobileNumber: '',
    creatorTimezone: 'Europe/Berlin',
    type: 'Personal',
    cascadingAlarmInterval: '15mins',
    repeatType: '',
    repeat: '',
    lastUpdatedAt: 0,
    backupGroup: null,
    backupContacts: [{ id: 'ben', name: 'Ben', mobileNumber: '', order: 2 }],
    recipient: null,
    ...changes,
  };
}

const monday = Date.parse('2026-01-04T18:30:00Z'); // 0:00 in Kolkata
const DAY = 86_400_000;

function listRings(alarm: Alarm, days: number): string[] {
  return getAlarmsInRangeForAgendaView([alarm], monday, monday + days * DAY).map(
    ({ date, eventDateString }) => `${eventDateString} ${new Date(date).toISOString().slice(11, 16)}`,
  );
}

test('the calendar shows the own rings on the days of this phone, both ends of the range included', () => {
  const atMidnight = createAlarm('2026-01-01T18:30:00Z', { creator: 'ben', repeatType: 'days', repeat: '1' });
  expect(listRings(atMidnight, 2)).toEqual(['2026-01-05 18:30', '2026-01-06 18:30', '2026-01-07 18:30']);

  // Monday 19:15 in Berlin is 23:45 in Kolkata; half an hour later it is Tuesday there.
  const late = createAlarm('2026-01-05T18:15:00Z', { repeatType: 'daysOfWeek', repeat: 'every_mon' });
  expect(listRings(late, 7)).toEqual(['2026-01-06 18:45']);
  expect(adjustRepetitionStringIfParticipant(late)).toBe('every_tue');

  expect(listRings(createAlarm('2026-01-05T18:15:00Z', {}), 7)).toEqual(['2026-01-06 18:45']);
});

test('more than three rings of a day become one event', () => {
  const hourly = (repeat: string) =>
    createAlarm('2026-01-01T08:00:00Z', { creator: 'ben', creatorTimezone: 'UTC', repeatType: 'everyNHours', repeat });
  const often = getEventsForAlarmsInRange([hourly(`8:0:14:0:2:${ALL_DAYS}`)], monday, monday + DAY);
  expect(often).toEqual([
    {
      id: 'alarm',
      title: 'Water',
      tooltip: 'Water - Every 2 hours from 8:00 AM to 2:00 PM',
      allDay: true,
      start: new Date('2026-01-05T14:00:00Z'),
      end: new Date('2026-01-05T14:00:00Z'),
    },
  ]);
  const seldom = getEventsForAlarmsInRange([hourly(`8:0:12:0:2:${ALL_DAYS}`)], monday, monday + DAY);
  expect(seldom.map(({ allDay, eventDateString }) => [allDay, eventDateString])).toEqual(
    Array.from({ length: 3 }, () => [false, '5 Jan 2026']),
  );
});

test.each([
  [
    'a participant, half an hour later in another zone',
    createAlarm('2026-01-05T07:00:00Z', { repeatType: 'everyNHours', repeat: '8:0:12:0:2:every_mon' }),
    'Every 2 hours from 1:00 PM to 5:00 PM every Monday',
    'Every 2 hours till 5:00 PM',
  ],
  [
    'the same, though the alarm began in the middle of a day',
    createAlarm('2026-01-05T11:00:00Z', { repeatType: 'everyNHours', repeat: '8:0:12:0:2:every_mon' }),
    'Every 2 hours from 1:00 PM to 5:00 PM every Monday',
    'Every 2 hours till 5:00 PM',
  ],
  [
    'a buddy, before the creator, on the days written for the buddy',
    createAlarm('2026-01-05T23:15:00Z', {
      type: 'Recipient',
      recipientAlarmInterval: '1hr',
      repeatType: 'hoursAndMinutes',
      repeat: '23:15:23:45:30:every_mon',
    }),
    'Every 30 minutes from 3:45 AM to 4:15 AM every Tuesday',
    'Every 30 minutes till 4:15 AM',
  ],
  [
    'a buddy who rings on the evening before',
    createAlarm('2026-01-05T19:00:00Z', {
      type: 'Recipient',
      recipientAlarmInterval: '1hr',
      creatorTimezone: 'Asia/Kolkata',
      repeatType: 'daysOfWeek',
      repeat: 'every_tue',
    }),
    'Every Monday',
    'Every Monday',
  ],
  [
    'a member of a group, a day later',
    createAlarm('2026-01-05T21:00:00Z', { type: 'Group', repeatType: 'daysOfWeek', repeat: 'every_mon,every_sat' }),
    'Every Sun, Tue',
    'Every Sun, Tue',
  ],
])('what the rule says to %s', (_, alarm, text, summary) => {
  expect(createParticipantAlarmRepetitionString(alarm)).toBe(text);
  expect(createParticipantAlarmRepetitionStringForAlarmSummary(alarm)).toBe(summary);
});

test('a creator reads the rule as written', () => {
  session.userId = () => 'anna';
  const alarm = createAlarm('2026-01-05T21:00:00Z', { repeatType: 'daysOfWeek', repeat: 'every_mon' });
  expect(adjustRepetitionStringIfParticipant(alarm)).toBe('every_mon');
});
