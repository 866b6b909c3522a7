import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Alarm } from '../records/alarm.ts';
import { session } from '../session.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { sortIntoSections } from './sections.ts';

beforeEach(() => setWorld('2026-06-10T09:00:30+02:00', 'ben'));
afterEach(() => vi.restoreAllMocks());

const at = (time: string) => Date.parse(`2026-06-${time}+02:00`);
const own: Partial<Alarm> = { alarmCategory: 'myAlarm', creator: 'ben' };
const ofAnna: Partial<Alarm> = {
  alarmCategory: 'participantAlarm',
  responseStatus: 'Accept',
  backupContacts: [createTestParticipant('ben', { order: 2 })],
};
const show = (changes: Partial<Alarm>, time?: string) => ({
  alarm: createTestAlarm(changes),
  occurrence: time === undefined ? undefined : at(time),
});

test.each<[string, Partial<Alarm>, string | undefined, string]>([
  ['that rings in this minute', own, '10T09:00', 'expired'],
  ['that rings in the next minute', own, '10T09:01', 'upcoming'],
  ['due in exactly a day', own, '11T09:00', 'upcoming'],
  ['due a minute after that', own, '11T09:01', 'later'],
  ['that is off', { ...own, status: false }, '10T10:00', 'inactive'],
  ['that has no time', own, undefined, 'inactive'],
  ['whose creator missed it, 30 minutes before the user rings', ofAnna, '10T08:31', 'upcoming'],
  ['that has come to the user', ofAnna, '10T08:30', 'expired'],
  ['that the user declined', { ...ofAnna, responseStatus: 'Decline' }, '10T10:00', 'inactive'],
  ['that waits for an answer', { ...ofAnna, responseStatus: 'Not Responded' }, '10T10:00', 'upcoming'],
])('an alarm %s', (_, alarm, time, title) => {
  const sections = sortIntoSections([show(alarm, time)], session.now(), 5);
  expect(sections.find(({ alarms }) => alarms.length > 0)?.title).toBe(title);
});

/** Named by their times, latest first as lists hold them. */
function describe(times: string[], countOff: number, maxInactive: number) {
  const alarms = [
    ...times.map((time) => show({ ...own, name: time }, time)),
    ...Array.from({ length: countOff }, (_, place) =>
      show({ ...own, name: `off ${place}`, status: false }, '09T09:00'),
    ),
  ];
  return sortIntoSections(alarms, session.now(), maxInactive).map(({ title, alarms: found, hiddenCount }) => [
    title,
    ...found.map(({ alarm }) => alarm.name),
    ...(hiddenCount ? [hiddenCount] : []),
  ]);
}

test('what is ahead runs from the next one on, what has passed from the last one back', () => {
  const times = ['13T08:00', '12T08:00', '10T12:00', '10T11:00', '10T08:00', '10T07:00'];
  expect(describe(times, 2, 5)).toEqual([
    ['expired', '10T08:00', '10T07:00'],
    ['upcoming', '10T11:00', '10T12:00'],
    ['later', '12T08:00', '13T08:00'],
    ['inactive', 'off 0', 'off 1'],
  ]);
});

test('"Upcoming" stands empty only while nothing has expired either', () => {
  expect(describe(['12T08:00'], 0, 5)).toEqual([['upcoming'], ['later', '12T08:00']]);
  expect(describe(['10T08:00'], 0, 5)).toEqual([['expired', '10T08:00']]);
});

test.each([
  [5, 5, []],
  [6, 5, [1]],
  [12, 10, [2]],
])('of %i inactive alarms %i are shown, and the others counted', (count, max, hidden) => {
  const [, inactive = []] = describe([], count, max);
  expect(inactive.slice(1 + Math.min(count, max))).toEqual(hidden);
});
