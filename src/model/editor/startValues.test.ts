import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Alarm } from '../records/alarm.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { copyAlarm } from './copyAlarm.ts';
import { makeAlarm } from './makeAlarm.ts';
import { createReminder } from './quickReminder.ts';

const MINUTE = 60_000;
const creator = { name: 'Anna', formattedMobileNumberWithCC: '' };

beforeEach(() => setWorld('2026-06-10T10:00:20+02:00'));
afterEach(() => void vi.restoreAllMocks());

test.each<[minutes: number, typed: string, name: string, date: string]>([
  [5, '', '5 min reminder', '2026-06-10T10:06+02:00'],
  [45, 'Tea', 'Tea', '2026-06-10T10:46+02:00'],
  [120, '', '2 hour reminder', '2026-06-10T12:01+02:00'],
  [90, '', '1 hour 30 min reminder', '2026-06-10T11:31+02:00'],
  [23 * 60 + 59, '  ', 'Personal Reminder', '2026-06-11T10:00+02:00'],
])('a quick reminder in %i minutes, called "%s"', (minutes, typed, name, date) => {
  const reminder = { name, date: Date.parse(date), creationMode: 'quickAlarm', repeatType: '' };
  expect(makeAlarm(createReminder(minutes * MINUTE, typed), creator)).toMatchObject(reminder);
});

const copy = (changes: Partial<Alarm>) => makeAlarm(copyAlarm(createTestAlarm(changes), 'home'), creator);

test('a copy takes over the people alone, in their order, and is on', () => {
  const ofParticipant = { responseStatus: 'Accept', lastSnoozeOn: 1, blocked: true, preReminderDuration: 1 } as const;
  const [ben, cleo] = [createTestParticipant('ben'), createTestParticipant('cleo')];
  const alarm = copy({
    status: false,
    link: { url: 'x' },
    creationMode: 'quickAlarm',
    backupContacts: [
      { ...ben, ...ofParticipant, order: 3 },
      { ...cleo, order: 1 },
    ],
  });
  const asked = { responseStatus: 'Not Responded', seenOn: null, deliveredOn: null };
  expect(alarm.backupContacts).toEqual([
    { ...cleo, ...asked, order: 1, state: undefined },
    { ...ben, ...asked, order: 2, state: undefined },
  ]);
  expect(alarm).toMatchObject({ status: true, source: 'duplicated', creationMode: 'normalAlarm' });
  expect(alarm).not.toHaveProperty('link');
  expect(alarm.id).not.toBe('alarm-1');
});

test("a copy is shown from when the original began, at the buddy's time and on the buddy's days", () => {
  const date = Date.parse('2026-06-01T00:05+02:00'); // the buddy rings on Sunday, 23:50
  const weekly = { repeatType: 'daysOfWeek', repeat: 'every_mon', date } as const;
  const buddy = {
    type: 'Recipient',
    recipientAlarmInterval: '15mins',
    recipient: createTestParticipant('ben'),
  } as const;
  const form = copyAlarm(createTestAlarm({ ...weekly, ...buddy }), '');
  expect(form).toMatchObject({ date: date - 15 * MINUTE, repeat: 'every_sun', alarmCategoryId: 'uncategorized' });
  const nextDate = Date.parse('2026-06-15T00:05+02:00');
  expect(makeAlarm(form, creator)).toMatchObject({ date: nextDate, repeat: 'every_mon' });
});

test('a copy keeps the clock time of its zone', () => {
  const tokyo = { creatorTimezone: 'Asia/Tokyo', timezoneSetting: 'explicit' } as const;
  const date = Date.parse('2026-06-01T08:00+09:00');
  expect(copyAlarm(createTestAlarm({ ...tokyo, date }), '').date).toBe(Date.parse('2026-06-01T08:00+02:00'));
  expect(copy({ ...tokyo, date })).toMatchObject({ ...tokyo, date: Date.parse('2026-06-11T08:00+09:00') });
});
