import { afterEach, expect, test, vi } from 'vitest';
import type { Alarm } from '../records/alarm.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { getPhoneDay, getStartOfDay } from '../time/days.ts';
import { formatDate } from '../time/texts.ts';
import { getAlarmsInRangeForAgendaView } from './calendar.ts';
import { findAlarmsByDay } from './month.ts';
import { getNewAlarmDate } from './newAlarmDate.ts';

afterEach(() => vi.restoreAllMocks());

const alarm = (
  id: string,
  date: string,
  repeatType: Alarm['repeatType'],
  repeat: string,
  changes: Partial<Alarm> = {},
) => createTestAlarm({ id, date: Date.parse(date), repeatType, repeat, creator: 'anna', endDate: 0, ...changes });

/** The user is the second to ring, half an hour after Anna: some of these rings belong to the next day. */
const inTurn = { creator: 'eva', backupContacts: [createTestParticipant('anna', { order: 2 })] };

const alarms = [
  alarm('once', '2026-03-29T02:30+01:00', '', ''),
  alarm('daily', '2026-03-01T00:00+01:00', 'days', '1'),
  alarm('late', '2026-03-01T23:45+01:00', 'days', '2', inTurn),
  alarm('weekly', '2026-03-02T08:00+01:00', 'daysOfWeek', 'every_mon,every_sun'),
  alarm('half-hourly', '2026-03-05T10:10+01:00', 'everyMHoursNMinutes', '0:30'),
  alarm('ended', '2026-02-01T09:00+01:00', 'days', '1', { endDate: Date.parse('2026-03-10T12:00+01:00') }),
  alarm('to come', '2026-04-01T09:00+02:00', 'days', '1'),
];

test.each(['Europe/Berlin', 'America/New_York', 'Pacific/Auckland'])(
  'each day of a month in which the clocks change has the alarms that ring then in %s, the earliest first',
  (timezone) => {
    setWorld('2026-03-15T12:00+01:00', 'anna', timezone);
    const [firstDay, lastDay] = [
      getPhoneDay(Date.parse('2026-03-01T12:00Z')),
      getPhoneDay(Date.parse('2026-03-31T12:00Z')),
    ];
    const found = findAlarmsByDay(alarms, firstDay, lastDay);
    for (let day = firstDay; day <= lastDay; day += 1) {
      const rings = getAlarmsInRangeForAgendaView(alarms, getStartOfDay(day), getStartOfDay(day + 1) - 1);
      const ids = rings.sort((a, b) => a.date - b.date).map(({ id }) => id);
      expect([day, (found.get(day) ?? []).map(({ id }) => id)]).toEqual([day, [...new Set(ids)]]);
    }
    expect([...found.values()].flat().length).toBeGreaterThan(80);
  },
);

test.each([
  ['14:20', 3, '13 15:00'],
  ['14:20', 0, '10 15:00'],
  ['14:40', -1, '10 15:30'],
  ['23:50', 1, '12 00:30'],
])('at %s a new alarm for a day %i days away starts from %s', (time, distance, expected) => {
  setWorld(`2026-06-10T${time}+02:00`);
  const today = getPhoneDay(Date.parse('2026-06-10T12:00Z'));
  expect(formatDate('D HH:mm', getNewAlarmDate(today + distance))).toBe(expected);
});
