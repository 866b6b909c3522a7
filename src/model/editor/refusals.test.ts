import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Alarm } from '../records/alarm.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import type { AlarmForm } from './form.ts';
import { fillForm } from './fillForm.ts';
import { findQuestion } from './question.ts';
import { findRefusals } from './refusals.ts';

beforeEach(() => setWorld('2026-06-11T12:00+02:00'));
afterEach(() => vi.restoreAllMocks());

const at = (time: string) => Date.parse(`2026-${time}+02:00`);
const ben = createTestParticipant('ben');
const once = (time: string): Partial<Alarm> => ({ repeatType: '', repeat: '', date: at(time) });
const everyHour = { repeatType: 'everyNHours', repeat: '8:0:20:0:1:every_mon' } as const;
const forBuddy = { type: 'Recipient', recipient: ben } as const;
const inTenMinutes = once('06-11T12:10');

test.each<[string, Partial<Alarm>, string[]]>([
  [
    'one time in the past, whatever its end',
    { ...once('06-11T11:59'), endDate: at('06-01T00:00') },
    ['specifyTimeInFutureForAlarm'],
  ],
  ['a buddy time in the past', { ...forBuddy, ...once('06-11T12:10') }, ['specifyTimeInFutureForAlarm']],
  ['a repetition since long ago', { date: at('01-01T08:00') }, []],
  ['an end before the next ring', { endDate: at('06-12T07:59') }, ['noOccurrenceForThisAlarmAsPerEndDate']],
  ['an end at the next ring', { endDate: at('06-12T08:00') }, []],
  [
    'a pre-reminder in the past',
    { ...inTenMinutes, preReminderDuration: 1_800_000 },
    ['specifyTimeInFutureForPreReminder'],
  ],
  [
    'alerts as far apart as the rings',
    { ...everyHour, cascadingAlarmInterval: '1hr', backupContacts: [ben] },
    ['cascadingAlarmIntervalGreaterThanRepetitionInterval'],
  ],
  ['the same with nobody to alert', { ...everyHour, cascadingAlarmInterval: '1hr' }, []],
  ['alerts closer than the rings', { ...everyHour, cascadingAlarmInterval: '30mins', backupContacts: [ben] }, []],
  [
    'a reminder no earlier than the next ring, of nobody',
    {
      ...forBuddy,
      repeatType: 'hoursAndMinutes',
      repeat: '8:0:20:0:15:every_mon',
      recipientAlarmInterval: '15mins',
      recipient: null,
    },
    ['selectRecipientForRecipientAlarm', 'recipientAlarmIntervalGreaterThanRepetitionInterval'],
  ],
  [
    'a group alarm for nobody',
    { type: 'Group', ...once('06-11T11:00') },
    ['specifyTimeInFutureForAlarm', 'selectAtLeastOneParticipantForGroupAlarm'],
  ],
])('%s: refused for %j', (_, changes, refusals) => {
  expect(findRefusals(createTestAlarm(changes))).toEqual(refusals);
});

test('an alarm that keeps its time is not refused for its pre-reminder', () => {
  const stored = createTestAlarm({ ...inTenMinutes, preReminderDuration: 1_800_000 });
  expect(findRefusals({ ...stored, name: 'Walk' }, stored)).toEqual([]);
});

test.each<[string, Partial<AlarmForm>, string | undefined]>([
  ['monthly on the 31st', { repeatType: 'monthly', date: at('07-31T08:00') }, 'have at least 31 days'],
  ['monthly on the 28th', { repeatType: 'monthly', date: at('07-28T08:00') }, undefined],
  [
    'every second month on the 29th',
    { repeatType: 'months', repeat: '2', date: at('07-29T08:00') },
    'at least 29 days',
  ],
  ['on the last day', { repeatType: 'months', repeat: 'lastDayOfMonth', date: at('07-31T08:00') }, undefined],
  ['on fifth Fridays', { repeatType: 'months', repeat: 'dayOfWeekInMonth:5:friday' }, 'have 5 Fridays'],
  [
    'on fourth Fridays',
    { repeatType: 'months', repeat: 'dayOfWeekInMonth:4:friday', date: at('07-31T08:00') },
    undefined,
  ],
  [
    'every second year on 29 February',
    { repeatType: 'years', repeat: '2', date: Date.parse('2028-02-29T08:00Z') },
    'leap years',
  ],
  ['yearly on 29 July', { repeatType: 'yearly', date: at('07-29T08:00') }, undefined],
  ['daily on the 31st', { date: at('07-31T08:00') }, undefined],
])('an alarm that rings %s asks: %s', (_, changes, message) => {
  const question = findQuestion({ ...fillForm(createTestAlarm()), ...changes });
  expect(question?.message ?? '').toMatch(message ?? /^$/);
  expect(question === undefined).toBe(message === undefined);
});
