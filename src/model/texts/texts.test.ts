import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import type { AlarmType } from '../records/alarm.ts';
import type { AlarmAcknowledgement, OccurrenceResponse } from '../records/alarmActions.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import {
  getAlarmAcknowledString,
  getCreatorSummaryForInstantAlarm,
  getOccurrenceStatusSummaryString,
} from './answers.ts';
import { getAlarmDetailsFooterText, getBackupAlarmDetailsFooterText } from './footers.ts';

beforeEach(() => setWorld('2026-06-10T09:00+02:00'));
afterEach(() => vi.restoreAllMocks());

function answer(response: OccurrenceResponse, time = '2026-06-10T07:00+02:00'): AlarmAcknowledgement {
  return { timestamp: Date.parse(time), response, rescheduleAlarm: true };
}

test.each<[AlarmType, OccurrenceResponse, string]>([
  ['Group', 'Confirm', 'Confirmed'],
  ['Recipient', 'Skip', 'Skipped'],
  ['Personal', 'PersonalAlarmUnskip', ''],
])('the answer to a %s alarm, %s, reads "%s"', (type, response, expected) => {
  expect(getAlarmAcknowledString(type, answer(response))).toBe(expected);
});

describe('the status line of an occurrence', () => {
  const personal = createTestAlarm();
  const buddy = createTestAlarm({ type: 'Recipient', recipient: createTestParticipant('ben') });
  const sameDay = answer('Done', '2026-06-09T23:50+02:00');
  const nextDay = answer('Done', '2026-06-10T00:10+02:00');

  test.each([
    ['anna', personal, sameDay, 'Marked done at 11:50 PM'],
    ['anna', personal, nextDay, 'Marked done at 12:10 AM on 10 Jun 2026'],
    ['ben', personal, sameDay, 'Marked done by Anna at 11:50 PM'],
    ['anna', buddy, true, "Ben didn't respond"],
    ['ben', buddy, undefined, 'Not responded'],
    ['ben', buddy, answer('RecipientAlarmUnskip'), 'Not responded'],
    ['anna', buddy, false, 'Disabled for this occurrence'],
    ['anna', createTestAlarm({ type: 'Group' }), answer('Decline', '2026-06-09T08:00+02:00'), 'Declined at 8:00 AM'],
  ])('for %s', (userId, alarm, occurrenceStatus, expected) => {
    setWorld('2026-06-10T09:00+02:00', userId);
    const occurrenceTime = Date.parse('2026-06-09T08:00+02:00');
    expect(getOccurrenceStatusSummaryString({ alarm, occurrenceStatus, occurrenceTime })).toBe(expected);
  });
});

test.each<[Record<string, OccurrenceResponse[]>, string, string]>([
  [{ ben: ['Confirm'], cleo: ['Confirm', 'Decline'] }, 'ben cleo dora emil', '1 confirmed, 1 declined, 2 pending'],
  [{ ben: ['Confirm'], cleo: ['Confirm'] }, 'ben cleo', 'Everyone has confirmed'],
  [{ ben: ['Decline'], cleo: ['Decline'] }, 'ben cleo', 'Everyone has declined'],
  [{ anna: ['Confirm'], ben: ['Confirm'] }, 'ben cleo', '1 confirmed, 1 pending'],
  [{ anna: ['Decline'], ben: ['Confirm'] }, 'ben', 'Everyone has confirmed'],
  [{ anna: ['Confirm'] }, '', ''],
])('answers %j read to their creator, who asked "%s": "%s"', (responses, asked, expected) => {
  const given = Object.entries(responses).map(([id, ofUser]) => [id, ofUser.map((response) => answer(response))]);
  const participants = asked.split(' ').flatMap((id) => (id ? { id } : []));
  expect(getCreatorSummaryForInstantAlarm(Object.fromEntries(given), participants)).toBe(expected);
});

describe('the footer', () => {
  const ringDate = Date.parse('2026-06-10T08:55+02:00');
  const creator = { alarmStatus: true, myAlarmDate: ringDate, participants: [], recipient: { name: 'Ben' } };
  const participant = { backupAlarmEffectiveDate: ringDate, creator: { name: 'Anna' } };
  const expired = 'This alarm expired 5 minutes ago.';
  const done = '"Done" 2 hours ago.';

  test.each<[AlarmType, boolean, OccurrenceResponse | undefined, string, string]>([
    ['Personal', true, undefined, `${expired} Tap "Done" to complete the alarm.`, `${expired} Please remind Anna.`],
    ['Personal', true, 'Skip', `${expired} You have skipped the alarm.`, ''],
    ['Personal', false, 'Done', `You marked the alarm ${done}`, `Anna marked the alarm ${done}`],
    ['Group', false, 'Confirm', 'You confirmed this alarm 2 hours ago.', 'You confirmed this alarm 2 hours ago.'],
    ['Group', true, 'Decline', `${expired} You declined this alarm.`, `${expired} You declined this alarm.`],
    [
      'Recipient',
      true,
      undefined,
      `${expired} Please remind Ben.`,
      `${expired} Tap "Done" to complete the alarm and notify Anna.`,
    ],
    ['Recipient', false, 'Skip', '', 'You skipped this alarm 2 hours ago.'],
    ['Recipient', false, undefined, '', ''],
  ])('of a %s alarm, expired %j, answered %s', (alarmType, alarmExpired, response, forCreator, forParticipant) => {
    const facts = { alarmType, alarmExpired, alarmAcknowledgement: response && answer(response) };
    expect(getAlarmDetailsFooterText({ ...creator, ...facts })).toBe(forCreator);
    expect(getBackupAlarmDetailsFooterText({ ...participant, ...facts })).toBe(forParticipant);
  });

  test('is empty for a disabled alarm and for a participant who declined', () => {
    const facts = { alarmType: 'Group', alarmExpired: true } as const;
    expect(getAlarmDetailsFooterText({ ...creator, ...facts, alarmStatus: false })).toBe('');
    expect(getBackupAlarmDetailsFooterText({ ...participant, ...facts, responseStatus: 'Decline' })).toBe('');
  });

  test('of an instant alarm sums up the answers', () => {
    const facts = { alarmType: 'Group', alarmExpired: true, creationMode: 'instantAlarm' } as const;
    const participants = [{ id: 'ben' }, { id: 'cleo' }];
    const alarmAcknowledgements = { anna: [answer('Confirm')], ben: [answer('Confirm')] };
    expect(getAlarmDetailsFooterText({ ...creator, ...facts, participants, alarmAcknowledgements })).toBe(
      '1 confirmed, 1 pending',
    );
  });
});
