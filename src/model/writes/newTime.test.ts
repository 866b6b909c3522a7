import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Alarm } from '../records/alarm.ts';
import { createTestAlarm } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { getFormattedDateAsStringInTimezone } from '../time/texts.ts';
import { beginAnew } from './newTime.ts';

beforeEach(() => setWorld('2026-06-10T09:45+02:00'));
afterEach(() => vi.restoreAllMocks());

const at = (time: string, offset = '+02:00') => Date.parse(`2026-${time}${offset}`);
const once = { repeatType: '', repeat: '' } as const;
const buddy = { type: 'Recipient', recipientAlarmInterval: '30mins' } as const;
const tokyo = { creatorTimezone: 'Asia/Tokyo', timezoneSetting: 'explicit' } as const;
const hourly = { repeatType: 'everyNHours', repeat: '8:0:20:0:2:every_wed' } as const;
/** The buddy rings on Tuesdays, 23:50. */
const overMidnight = { ...buddy, repeatType: 'daysOfWeek', repeat: 'every_wed', date: at('06-03T00:20') } as const;

test.each<[what: string, Partial<Alarm>, dateString: string]>([
  ['is still to come', { ...once, date: at('06-12T08:00') }, '2026-06-12 08:00'],
  ['rang once, later in the day', { ...once, date: at('06-01T10:00') }, '2026-06-10 10:00'],
  ['rang once, earlier in the day', { ...once, date: at('06-01T08:00') }, '2026-06-11 08:00'],
  ['rings at 10:00, its buddy at 9:30', { ...once, ...buddy, date: at('06-10T10:00') }, '2026-06-11 10:00'],
  ['does so daily', { ...buddy, date: at('06-01T10:00') }, '2026-06-11 10:00'],
  ['repeats', { repeat: '5' }, '2026-06-11 08:00'],
  ['repeats within the day', { ...hourly, date: at('06-03T08:00') }, '2026-06-10 10:00'],
  ['rings its buddy on the day before', overMidnight, '2026-06-17 00:20'],
  // In winter 8:00 in Tokyo is midnight in Berlin.
  ['rang once in Tokyo', { ...once, ...tokyo, date: at('01-05T08:00', '+09:00') }, '2026-06-11 08:00'],
  ['repeats in Tokyo', { ...tokyo, date: at('01-05T08:00', '+09:00') }, '2026-06-11 08:00'],
])('an alarm that %s begins anew', (_, changes, dateString) => {
  const alarm = createTestAlarm({ dateString: '2026-06-12 08:00', ...changes });
  const begun = beginAnew(alarm);
  expect(begun.dateString).toBe(dateString);
  expect(getFormattedDateAsStringInTimezone(begun.date, begun.creatorTimezone ?? '')).toBe(dateString);
});

test.each<[string, Partial<Alarm>, end: number]>([
  ['stays', { endDate: at('06-30T23:59') }, at('06-30T23:59')],
  ['goes if it has passed', { endDate: at('06-05T23:59') }, 0],
  [
    'stays for a last ring whose creator is reminded after it',
    { ...overMidnight, endDate: at('06-16T23:59') },
    at('06-16T23:59'),
  ],
  ['was that of an earlier rule', { ...once, endDate: at('06-30T23:59') }, 0],
])('the end of an alarm that begins anew %s', (_, changes, end) => {
  expect(beginAnew(createTestAlarm(changes)).endDate).toBe(end);
});

test('a night in which the clocks skip its time does not move an alarm for good', () => {
  setWorld('2026-03-28T12:00+01:00');
  const alarm = createTestAlarm({ date: at('03-01T02:30', '+01:00') });
  expect(beginAnew(alarm)).toBe(alarm);
  const date = at('03-29T03:30');
  expect(beginAnew({ ...alarm, ...once })).toMatchObject({ date, firstAlarmDate: date });
});
