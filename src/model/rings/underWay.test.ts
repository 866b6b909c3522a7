import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Alarm } from '../records/alarm.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { isMoved, ringAfterChange } from './underWay.ts';

beforeEach(() => setWorld('2026-06-10T08:05+02:00', 'ben', 'America/New_York'));
afterEach(() => vi.restoreAllMocks());

const at = (time: string) => Date.parse(`2026-06-${time.replace(' ', 'T')}+02:00`);
/** Day and time in Berlin, "10 08:00". */
const show = (time: number | undefined) =>
  time === undefined ? undefined : new Date(time + 7_200_000).toISOString().slice(8, 16).replace('T', ' ');

const withBen = (order: number, changes: Partial<Alarm> = {}) =>
  createTestAlarm({ backupContacts: [createTestParticipant('ben', { order })], ...changes });
/** As the editor saves it: it begins with its next occurrence. */
const saved = (order: number, changes: Partial<Alarm>) => withBen(order, { date: at('11 08:00'), ...changes });
const oneTime = { repeatType: '', repeat: '' } as const;

const daily = withBen(2);
const once = withBen(2, { ...oneTime, date: at('10 08:00') });
const hourly = withBen(2, { repeatType: 'everyNHours', repeat: '8:0:20:0:2:every_wed' });
/** Saved after 8:00. */
const everyThreeHours = { repeat: '8:0:20:0:3:every_wed', date: at('10 11:00') };
/** Bo rings at 8:00, Anna at 8:30. */
const buddy = createTestAlarm({
  type: 'Recipient',
  recipientAlarmInterval: '30mins',
  date: at('01 08:30'),
  recipient: createTestParticipant('bo'),
});

type Times = [date: string, occurrence: string];
type Given = { before?: Alarm; now?: Alarm; user?: string; answered?: string; remembered?: Times };

const sooner = { date: at('11 08:05'), recipientAlarmInterval: '5mins' } as const;
const inNewYork = { date: Date.parse('2026-06-10T08:00-04:00'), creatorTimezone: 'America/New_York' };

// Unless told otherwise, Ben is the second participant of a daily alarm, and the first one declines.
test.each<[what: string, time: string, Given, ring: string | undefined]>([
  ['before 8:00 Ben moves up', '10 07:59', {}, '10 08:15'],
  ['after 8:00 his ring stays', '10 08:20', {}, '10 08:30'],
  ['as it does when the next one declines', '10 08:05', { remembered: ['10 08:45', '10 08:00'] }, '10 08:45'],
  ['what was remembered yesterday is over', '10 08:20', { remembered: ['09 08:45', '09 08:00'] }, '10 08:30'],
  ['an answered occurrence is over', '10 08:20', { answered: '10 08:00' }, '11 08:15'],
  ['another interval', '10 08:05', { now: saved(2, { cascadingAlarmInterval: '1hr' }) }, '10 08:30'],
  ['another interval after his ring', '10 08:35', { now: withBen(2, { cascadingAlarmInterval: '1hr' }) }, '11 10:00'],
  ['another place after his ring', '10 08:35', { now: withBen(3) }, '11 08:45'],
  [
    'after his ring of one time',
    '10 08:35',
    { before: once, now: withBen(3, { ...oneTime, date: once.date }) },
    undefined,
  ],
  [
    'his ring came before the interval grew, and he moves up',
    '10 08:35',
    {
      before: withBen(2, { cascadingAlarmInterval: '30mins' }),
      now: withBen(1, { cascadingAlarmInterval: '30mins' }),
      remembered: ['10 08:30', '10 08:00'],
    },
    '11 08:30',
  ],
  [
    'his ring is to come, though he has moved up',
    '10 08:20',
    { before: withBen(1), now: withBen(3), remembered: ['10 08:30', '10 08:00'] },
    '10 08:30',
  ],
  ['another rule', '10 08:05', { now: saved(2, { repeat: '3' }) }, '10 08:30'],
  ['another time', '10 08:05', { now: saved(2, { date: at('11 09:00') }) }, '11 09:30'],
  ['another rule within the day', '10 08:05', { before: hourly, now: { ...hourly, ...everyThreeHours } }, '10 08:30'],
  ['only tomorrow: the phone holds one ring', '10 08:05', { now: saved(2, oneTime) }, '11 08:30'],
  ['one time, another day', '10 08:05', { before: once, now: { ...once, date: at('11 08:00') } }, '11 08:30'],
  ['one time, moving up', '10 08:05', { before: once, now: withBen(1, { ...oneTime, date: once.date }) }, '10 08:30'],
  ['the creator has travelled', '10 08:05', { now: saved(2, inNewYork) }, '10 08:30'],
  ['a buddy has rung', '10 08:10', { user: 'anna', before: buddy, now: { ...buddy, ...sooner } }, '10 08:30'],
])('%s', (_, time, { before = daily, now = withBen(1), user, answered, remembered }, expected) => {
  const findCountingAnswer = (occurrence: number) => (answered && occurrence === at(answered) ? {} : undefined);
  const change = { now: { alarm: now, findCountingAnswer }, userId: user ?? 'ben', time: at(time) };
  const { ring, remembered: kept } = ringAfterChange({
    ...change,
    before: { alarm: before, findCountingAnswer: () => undefined },
    remembered: remembered && { date: at(remembered[0]), occurrence: at(remembered[1]) },
  });
  expect(show(ring?.date)).toBe(expected);

  const afterRestart = ringAfterChange({ ...change, remembered: kept });
  expect(afterRestart).toEqual({ ring, remembered: kept });
});

const everySixHours = withBen(2, { repeatType: 'everyMHoursNMinutes', repeat: '6:0' });

test.each<[what: string, before: Alarm, changes: Partial<Alarm>, expected: boolean]>([
  ['another day of one that rings once', once, { date: at('11 08:00') }, true],
  ['the same, as it begins to repeat', once, { date: at('11 08:00'), repeatType: 'days', repeat: '1' }, false],
  ['a flight of its creator', once, inNewYork, false],
  ['a flight that leaves a reminder at its moment', once, { creatorTimezone: 'America/New_York' }, false],
  ['another day of one that begins anew with each change', daily, { date: at('11 08:00') }, false],
  ['another time', daily, { date: at('11 08:01') }, true],
  ['its next ring, as another interval is set', everySixHours, { date: at('10 14:00'), repeat: '5:0' }, false],
  ['a ring between two', everySixHours, { date: at('10 11:00') }, true],
])('whether %s moves an alarm', (_, before, changes, expected) => {
  expect(isMoved(before, { ...before, ...changes })).toBe(expected);
});

test('a change that leaves the ring where it was needs no remembering', () => {
  const findCountingAnswer = () => undefined;
  const before = { alarm: daily, findCountingAnswer };
  const now = { alarm: { ...daily, name: 'Pills' }, findCountingAnswer };
  expect(ringAfterChange({ before, now, userId: 'ben', time: at('10 08:05') }).remembered).toBeUndefined();
});
