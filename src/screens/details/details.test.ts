import { afterEach, expect, test, vi } from 'vitest';
import { getStanding } from '../../model/answers/standing';
import type { Alarm, AlarmParticipant } from '../../model/records/alarm';
import type { OccurrenceResponse } from '../../model/records/alarmActions';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { setWorld } from '../../model/testing/world';
import type { AlarmDetails } from '../../state/selectors/alarms/alarmDetails';
import { getDateAndTime, getRinging, getSubject, type Field } from './cards/fields';
import { getFooterText } from './answers/footer';
import { getMenuEntries } from './menu';
import { listPeople } from './cards/people';
import { describeForReport } from './report';

afterEach(() => vi.restoreAllMocks());

const know = (id: string, changes: Partial<AlarmParticipant> = {}) => ({
  ...createTestParticipant(id, changes),
  known: true,
});

/** Anna's, each day at 8:00; Ben is asked half an hour later. */
const personal: AlarmDetails = {
  ...createTestAlarm(),
  backupGroup: null,
  backupContacts: [know('ben', { order: 2 })],
  recipient: null,
};
const group: AlarmDetails = { ...personal, type: 'Group' };
/** Ben rings at 7:30. */
const buddy: AlarmDetails = {
  ...personal,
  type: 'Recipient',
  backupContacts: [],
  recipient: know('ben'),
  recipientAlarmInterval: '30mins',
};

const occurrence = Date.parse('2026-06-10T08:00+02:00');
type Answer = [time: string, userId: string, response: OccurrenceResponse];

function look(userId: string, time: string, alarm: AlarmDetails, ...given: Answer[]) {
  setWorld(`2026-06-10T${time}+02:00`, userId);
  const answers = Object.fromEntries(
    given.map(([at, id, response]) => [
      id,
      [{ timestamp: Date.parse(`2026-06-10T${at}+02:00`), response, rescheduleAlarm: true }],
    ]),
  );
  const acknowledgements = { [alarm.id]: { '2026-06-10 08:00': answers } };
  const standing = getStanding({ alarm, occurrence, acknowledgements });
  return { alarm, isOwn: userId === alarm.creator, standing, answers };
}

const show = (fields: Field[]) => fields.map(({ label, text }) => `${label}: ${text}`);

test.each<[what: string, userId: string, alarm: AlarmDetails, fields: string[]]>([
  ['own', 'anna', personal, ['date: Wed, Jun 10, 2026', 'time: 8:00 AM', 'title: Medicine']],
  [
    "somebody else's, at the own time",
    'ben',
    personal,
    ['date: Wed, Jun 10, 2026', 'time: 8:30 AM', 'title: Medicine'],
  ],
  [
    'own for a buddy',
    'anna',
    buddy,
    [
      'date: Wed, Jun 10, 2026',
      'timeForBuddy: 7:30 AM',
      'timeForYou: 8:00 AM (30 minutes after buddy)',
      'title: Medicine',
    ],
  ],
  [
    'own for a buddy, without a reminder',
    'anna',
    { ...buddy, recipientAlarmInterval: 'noReminder' },
    ['date: Wed, Jun 10, 2026', 'timeForBuddy: 8:00 AM', "timeForYou: Don't remind me", 'title: Medicine'],
  ],
  ['as a buddy', 'ben', buddy, ['date: Wed, Jun 10, 2026', 'time: 7:30 AM', 'title: Medicine']],
  [
    'own, pinned to a zone',
    'anna',
    { ...personal, timezoneSetting: 'explicit', creatorTimezone: 'Asia/Tokyo' },
    ['date: Wed, Jun 10, 2026', 'time: 3:00 PM JST', 'title: Medicine'],
  ],
  [
    "somebody else's, pinned to a zone",
    'ben',
    { ...group, timezoneSetting: 'explicit', creatorTimezone: 'Asia/Tokyo' },
    ['date: Wed, Jun 10, 2026', 'time: 8:00 AM', 'title: Medicine'],
  ],
])('what happens when: %s', (_, userId, alarm, fields) => {
  const shown = look(userId, '07:00', alarm);
  expect(show([...getDateAndTime(shown), ...getSubject(shown)])).toEqual(fields);
});

const endDate = Date.parse('2026-07-01T08:00+02:00');

test.each<[what: string, userId: string, alarm: AlarmDetails, labels: string]>([
  ['own', 'anna', personal, 'repeat soundAndVibration preReminder'],
  ['own with an end', 'anna', { ...personal, endDate }, 'repeat endDate soundAndVibration preReminder'],
  ['own, once', 'anna', { ...personal, endDate, repeatType: '' }, 'repeat soundAndVibration preReminder'],
  ['own for a buddy', 'anna', buddy, 'repeat soundAndVibration'],
  ['own instant', 'anna', { ...group, creationMode: 'instantAlarm' }, ''],
  ['personal', 'ben', personal, 'repeat soundAndVibration'],
  ['as a buddy', 'ben', buddy, 'repeat soundAndVibration preReminder'],
])('how it rings: %s', (_, userId, alarm, labels) => {
  const fields = getRinging(look(userId, '07:00', alarm));
  expect(fields.map(({ label }) => label).join(' ')).toBe(labels);
});

test.each<[footer: string, userId: string, time: string, alarm: AlarmDetails, ...answers: Answer[]]>([
  ['', 'anna', '07:00', personal],
  [
    'This alarm expired 5 minutes ago. Tap "Done" to complete the alarm and notify participants.',
    'anna',
    '08:05',
    personal,
  ],
  ['You marked the alarm "Done" 5 minutes ago.', 'anna', '07:05', personal, ['07:00', 'anna', 'Done']],
  ['', 'anna', '08:05', { ...personal, status: false }],
  ['This alarm expired 5 minutes ago. Please remind Anna.', 'ben', '08:35', personal],
  ['', 'ben', '08:05', personal, ['07:00', 'anna', 'Skip']],
  ['You confirmed this alarm 1 hour ago.', 'ben', '08:30', group, ['07:30', 'ben', 'Confirm']],
  ['', 'ben', '08:30', { ...group, responseStatus: 'Decline' }],
  ['Ben marked the alarm "Done" 5 minutes ago.', 'anna', '07:45', buddy, ['07:40', 'ben', 'Done']],
  ['', 'anna', '07:45', buddy, ['07:40', 'anna', 'Skip']],
  ['1 pending', 'anna', '08:30', { ...group, creationMode: 'instantAlarm' }],
])('the footer "%s" for %s at %s', (footer, userId, time, alarm, ...answers) => {
  expect(getFooterText(look(userId, time, alarm, ...answers))).toBe(footer);
});

const once = { repeatType: '', repeat: '' } as const;

test.each<[what: string, isOwn: boolean, alarm: Partial<Alarm>, entries: string]>([
  [
    'own',
    true,
    {},
    'duplicateAlarm deleteAlarmQuickAction disableAlarm setAlarmCategory viewAlarmHistory saveToCalendar shareAlarm reportAProblem',
  ],
  [
    'own, once, off',
    true,
    { ...once, status: false },
    'duplicateAlarm deleteAlarmQuickAction setAlarmCategory saveToCalendar shareAlarm reportAProblem',
  ],
  [
    'own, for a group',
    true,
    { ...once, type: 'Group' },
    'duplicateAlarm deleteAlarmQuickAction disableAlarm setAlarmCategory saveToCalendar reportAProblem',
  ],
  ['own instant', true, { creationMode: 'instantAlarm' }, 'deleteAlarmQuickAction reportAProblem'],
  [
    "somebody else's",
    false,
    {},
    'setAlarmCategory viewAlarmHistory saveToCalendar reportAProblem acceptAlarm rejectAlarm',
  ],
  [
    'accepted',
    false,
    { ...once, responseStatus: 'Accept' },
    'setAlarmCategory saveToCalendar reportAProblem rejectAlarm',
  ],
  [
    'declined',
    false,
    { ...once, responseStatus: 'Decline' },
    'setAlarmCategory saveToCalendar reportAProblem acceptAlarm',
  ],
  ["somebody else's instant", false, { creationMode: 'instantAlarm' }, 'reportAProblem'],
])('the menu: %s', (_, isOwn, changes, entries) => {
  expect(getMenuEntries({ alarm: createTestAlarm(changes), isOwn, isCategorized: false }).join(' ')).toBe(entries);
});

test('people stand in the order in which they matter', () => {
  const members = [
    know('second', { order: 2 }),
    know('out', { order: 2, state: 'inactive' }),
    know('third', { order: 3, state: 'active' }),
    know('first', { order: 1, state: 'active' }),
  ];
  const alarm = { ...group, backupGroup: { id: 'g', name: 'Band', members } };
  expect(listPeople({ alarm }).map(({ id }) => id)).toEqual(['anna', 'first', 'second', 'third', 'out']);
  expect(listPeople({ alarm: buddy }).map(({ id }) => id)).toEqual(['anna', 'ben']);
});

test('a problem report names nobody, and lets nobody follow or join', () => {
  const link = { url: 'secret' };
  const alarm = createTestAlarm({
    notes: 'secret',
    alarmPhotoUrl: 'secret',
    link,
    joinLink: link,
    parentLink: { ...link, alarmId: 'secret', creatorName: 'secret', creatorId: 'secret' },
    recipient: createTestParticipant('ben'),
  });
  expect(describeForReport(alarm)).not.toMatch(/secret|Medicine|Anna|Ben|\+49/);
  expect(describeForReport(alarm)).toContain('"repeatType":"days"');
});
