import { afterEach, describe, expect, test, vi } from 'vitest';
import type { Alarm } from '../records/alarm.ts';
import type { OccurrenceResponse } from '../records/alarmActions.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { getAlarmAcknowledgementStatusForOccurrenceForAlarm, type Acknowledgements } from './acknowledgements.ts';
import {
  getCurrentDateForAlarm,
  getNextRingDateForAlarm,
  hasAlarmExpired,
  isCurrentAlarmOccurrenceAcknowledged,
} from './currentOccurrence.ts';

afterEach(() => vi.restoreAllMocks());

const ben = createTestParticipant('ben', { order: 2 });
const personal = createTestAlarm({ backupContacts: [ben] });
const group = createTestAlarm({ type: 'Group', backupContacts: [ben] });
/** Ben rings at 9:30, Anna at 10:00. */
const buddy = createTestAlarm({
  type: 'Recipient',
  date: Date.parse('2026-06-01T10:00+02:00'),
  recipient: ben,
  recipientAlarmInterval: '30mins',
});

type Answer = [occurrence: string, userId: string, response: OccurrenceResponse, rescheduleAlarm?: boolean];

function answers(...given: Answer[]): Acknowledgements {
  const ofAlarm: Acknowledgements[string] = {};
  for (const [index, [occurrence, userId, response, rescheduleAlarm = true]] of given.entries()) {
    const ofOccurrence = (ofAlarm[`2026-06-${occurrence}`] ??= {});
    (ofOccurrence[userId] ??= []).push({ timestamp: index, response, rescheduleAlarm });
  }
  return { 'alarm-1': ofAlarm };
}

/** Day and time in Berlin, "10 08:00". */
function show(time: number | undefined): string | undefined {
  return time === undefined ? undefined : new Date(time + 7_200_000).toISOString().slice(8, 16).replace('T', ' ');
}

function at(time: string): string {
  return `2026-06-${time.replace(' ', 'T')}+02:00`;
}

describe('the current occurrence', () => {
  const done: Answer = ['10 08:00', 'anna', 'Done'];
  const undone: Answer = ['10 08:00', 'anna', 'Undone'];
  const confirmed: Answer = ['10 08:00', 'anna', 'Confirm'];
  const everyTwoHours: Alarm = { ...group, repeatType: 'everyMHoursNMinutes', repeat: '2:0' };
  const oneTime: Alarm = { ...personal, repeatType: '' };

  test.each<[string, Alarm, string, Answer[], string]>([
    ['stays until answered', personal, '10 09:00', [], '10 08:00'],
    ['moves on once done', personal, '10 09:00', [done], '11 08:00'],
    ['stays when done was taken back', personal, '10 09:00', [done, undone], '10 08:00'],
    ['is not moved by a participant', personal, '10 09:00', [['10 08:00', 'ben', 'Skip']], '10 08:00'],
    ['ends with the next one', personal, '11 08:00', [], '11 08:00'],
    ['of a one-time alarm stays when answered', oneTime, '10 09:00', [['01 08:00', 'anna', 'Done']], '01 08:00'],
    ['of a group is held for 12 hours', group, '10 19:59', [confirmed], '10 08:00'],
    ['of a group moves on after that', group, '10 20:00', [confirmed], '11 08:00'],
    ['of a group stays without an answer', group, '10 23:00', [['10 08:00', 'ben', 'Confirm']], '10 08:00'],
    ['of a group is held for half the gap at most', everyTwoHours, '10 09:00', [confirmed], '10 10:00'],
    ['of a buddy alarm begins with the buddy', buddy, '10 09:30', [], '10 10:00'],
    ['of a buddy alarm is the last one before', buddy, '10 09:29', [], '09 10:00'],
    ['of a buddy alarm moves on with the buddy', buddy, '10 09:35', [['10 10:00', 'ben', 'Done']], '11 10:00'],
  ])('%s', (_, alarm, now, given, expected) => {
    setWorld(at(now));
    expect(show(getCurrentDateForAlarm(alarm, answers(...given)))).toBe(expected);
  });

  test('is asked again when time, answers or the rule change', () => {
    setWorld(at('10 09:20'));
    expect(show(getCurrentDateForAlarm(buddy, {}))).toBe('09 10:00');
    setWorld(at('10 09:30'));
    expect(show(getCurrentDateForAlarm(buddy, {}))).toBe('10 10:00');
    const done = answers(['10 10:00', 'ben', 'Done']);
    expect(show(getCurrentDateForAlarm(buddy, done))).toBe('11 10:00');
    expect(show(getCurrentDateForAlarm({ ...buddy, repeat: '2' }, done))).toBe('09 10:00');
    expect(show(getCurrentDateForAlarm({ ...buddy, endDate: Date.parse(at('05 12:00')) }, done))).toBe('05 10:00');
    expect(show(getCurrentDateForAlarm({ ...buddy, recipientAlarmInterval: '0mins' }, done))).toBe('09 10:00');
  });

  test.each([{ repeat: 'nonsense' }, { creatorTimezone: 'Mars/Olympus' }, { repeatType: 'never' as 'days' }])(
    'is none for %j',
    (changes) => {
      setWorld(at('10 09:00'));
      expect(getCurrentDateForAlarm(createTestAlarm(changes), {})).toBeUndefined();
      expect(isCurrentAlarmOccurrenceAcknowledged(createTestAlarm(changes), {})).toBe(false);
    },
  );
});

describe('the answer that counts', () => {
  const skippedByBen: Answer = ['10 08:00', 'ben', 'Skip'];
  const undone: Answer = ['10 08:00', 'anna', 'Undone'];
  const confirmed: Answer = ['10 08:00', 'anna', 'Confirm'];
  const declined: Answer = ['10 08:00', 'ben', 'Decline'];
  const doneByBen: Answer = ['10 08:00', 'ben', 'Done'];
  const doneByAnna: Answer = ['10 08:00', 'anna', 'Done'];
  const skippedByAnna: Answer = ['10 08:00', 'anna', 'Skip'];
  const unskippedByBen: Answer = ['10 08:00', 'ben', 'PersonalParticipantAlarmUnskip'];
  const undoneByBen: Answer = ['10 08:00', 'ben', 'Undone'];

  test.each<[string, Alarm, string, Answer[], string | undefined]>([
    ["a participant's own skip while the creator said nothing", personal, 'ben', [skippedByBen], 'Skip'],
    ["the creator's, as long as it stands", personal, 'ben', [skippedByBen, doneByAnna], 'Done'],
    [
      'again that skip once the creator has taken hers back',
      personal,
      'ben',
      [skippedByBen, doneByAnna, undone],
      'Skip',
    ],
    [
      "the creator's once that skip was taken back",
      personal,
      'ben',
      [skippedByBen, doneByAnna, unskippedByBen],
      'Done',
    ],
    ["nobody's when both were taken back", personal, 'ben', [skippedByBen, undone, unskippedByBen], undefined],
    [
      "a creator's own skip once the buddy has undone it",
      buddy,
      'anna',
      [skippedByAnna, doneByBen, undoneByBen],
      'Skip',
    ],
    ["not the creator's skip for the buddy", buddy, 'ben', [skippedByAnna, doneByBen, undoneByBen], undefined],
    ["everybody's own in a group", group, 'ben', [confirmed, declined], 'Decline'],
    ["the buddy's", buddy, 'anna', [undone, doneByBen], 'Done'],
  ])('is %s', (_, alarm, userId, given, expected) => {
    setWorld(at('10 09:00'), userId);
    const occurrence = Date.parse(at('10 08:00'));
    const answer = getAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, occurrence, answers(...given));
    expect(answer?.response).toBe(expected);
  });
});

const ringingAllTheSame: Answer = ['10 08:00', 'anna', 'Confirm', false];
const withoutReminder: Alarm = { ...buddy, recipientAlarmInterval: 'noReminder' };

test.each<[string, Alarm, string, Answer[], string]>([
  ['the coming occurrence', personal, '10 07:00', [], '10 08:00'],
  ['after one answered in advance', personal, '10 07:00', [['10 08:00', 'anna', 'Done']], '11 08:00'],
  ['also one that should ring all the same', group, '10 07:00', [ringingAllTheSame], '10 08:00'],
  ['for the buddy of a creator without a reminder', withoutReminder, '10 07:00', [], '10 10:00'],
])('the alarm rings next: %s', (_, alarm, now, given, expected) => {
  setWorld(at(now));
  expect(show(getNextRingDateForAlarm(alarm, answers(...given)))).toBe(expected);
});

test('an alarm answered at 2:00 rings again an hour later, when the clocks show 2:00 once more', () => {
  const hourly = createTestAlarm({ repeatType: 'everyMHoursNMinutes', repeat: '1:0' });
  const [first, second] = ['2026-10-25T02:00+02:00', '2026-10-25T02:00+01:00'].map((time) => Date.parse(time));
  const answer = { timestamp: Number(first) + 60_000, response: 'Done' as const, rescheduleAlarm: true };
  const acknowledgements = { 'alarm-1': { '2026-10-25 02:00': { anna: [answer] } } };
  setWorld('2026-10-25T02:01+02:00');
  expect(getNextRingDateForAlarm(hourly, acknowledgements)).toBe(second);
  expect(getCurrentDateForAlarm(hourly, acknowledgements)).toBe(second);
});

/** Rings every hour, for Ben half an hour later. */
const hourly: Alarm = { ...personal, repeatType: 'everyMHoursNMinutes', repeat: '1:0' };
const yesterday: Answer = ['09 08:00', 'anna', 'Done'];
const today: Answer = ['10 08:00', 'anna', 'Done'];
const takenBack: Answer = ['10 08:00', 'anna', 'Undone'];

test.each<[now: string, userId: string, what: string, Alarm, Answer[], boolean]>([
  ['10 08:29', 'ben', 'a ring still ahead', personal, [yesterday], false],
  ['10 08:30', 'ben', 'a ring that has come', personal, [yesterday], true],
  ['10 08:30', 'ben', 'an answer', personal, [today], false],
  ['10 08:30', 'ben', 'an answer taken back', personal, [today, takenBack], true],
  ['10 08:30', 'ben', 'an alarm that is off', { ...personal, status: false }, [], false],
  ['10 09:10', 'ben', 'a ring ahead after one that was missed', hourly, [], false],
  ['10 09:30', 'ben', 'a buddy who was alerted', buddy, [], true],
  ['10 09:40', 'anna', 'a buddy alarm that its creator is not alerted to yet', buddy, [], false],
  ['10 10:00', 'anna', 'a buddy alarm that nobody answered', buddy, [], true],
])('at %s for %s %s has expired or not', (now, userId, _, alarm, given, expected) => {
  setWorld(at(now), userId);
  expect(hasAlarmExpired(alarm, answers(...given))).toBe(expected);
});

test.each([
  ['done', [today], true],
  ['done, which was taken back', [today, takenBack], false],
  ["skipped by a participant, which is not the creator's word", [['10 08:00', 'ben', 'Skip'] satisfies Answer], false],
])('an alarm that rings once is answered or not: %s', (_, given, expected) => {
  setWorld(at('10 21:00'), 'ben');
  const once: Alarm = { ...personal, date: Date.parse(at('10 08:00')), repeatType: '', repeat: '' };
  expect(isCurrentAlarmOccurrenceAcknowledged(once, answers(...given))).toBe(expected);
});
