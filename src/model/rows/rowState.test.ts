import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Acknowledgements } from '../alarm/acknowledgements.ts';
import type { Alarm, AlarmParticipant } from '../records/alarm.ts';
import type { OccurrenceResponse } from '../records/alarmActions.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { getShownPeople } from './people.ts';
import { getRowState, type RowState } from './rowState.ts';

beforeEach(() => setWorld('2026-06-10T09:00+02:00', 'ben'));
afterEach(() => vi.restoreAllMocks());

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const at = (time: string) => Date.parse(`2026-06-${time}+02:00`);
const ben = (changes: Partial<AlarmParticipant> = {}) => createTestParticipant('ben', { order: 2, ...changes });
const cleo = createTestParticipant('cleo');

const own: Partial<Alarm> = { alarmCategory: 'myAlarm', creator: 'ben' };
const ofAnna: Partial<Alarm> = {
  alarmCategory: 'participantAlarm',
  responseStatus: 'Accept',
  backupContacts: [ben()],
};
const instant = { creationMode: 'instantAlarm', type: 'Group' } as const;
const snoozed = (length: number) => ({ lastSnoozeByCreatorOn: at('10T08:55'), lastSnoozeByCreatorFor: length });

type Answers = Record<string, OccurrenceResponse>;

/** The row of an alarm whose occurrence at 8:00 has passed without an answer. */
function look(changes: Partial<Alarm>, answers: Answers = {}): RowState {
  const alarm = createTestAlarm(changes);
  const given = Object.entries(answers).map(([userId, response]) => [
    userId,
    [{ timestamp: at('10T08:10'), response, rescheduleAlarm: true }],
  ]);
  const acknowledgements: Acknowledgements = { [alarm.id]: { '2026-06-10 08:00': Object.fromEntries(given) } };
  const hasExpired = alarm.status && given.length === 0;
  return getRowState({ alarm, occurrence: at('10T08:00'), hasExpired, acknowledgements, creatorName: 'Anna' });
}

const nothing = { repetition: undefined, people: undefined, control: undefined };

test.each<[string, Partial<Alarm>, Answers, Partial<RowState>]>([
  ['own alarm', own, {}, { time: '8:00 AM', tone: 'expired', control: 'on', hasChat: false, people: undefined }],
  ['one that was done', own, { ben: 'Done' }, { tone: 'usual', answer: 'Done' }],
  ['one that is off', { ...own, status: false }, {}, { tone: 'off', control: 'off', isActive: false }],
  ['one that is snoozed', { ...own, ...snoozed(HOUR) }, {}, { tone: 'expired', snoozedUntil: '9:55 AM' }],
  ['one snoozed until tomorrow', { ...own, ...snoozed(24 * HOUR) }, {}, { snoozedUntil: 'Jun 11, 8:55 AM' }],
  ['one whose snooze is over', { ...own, ...snoozed(5 * MINUTE) }, {}, { snoozedUntil: undefined }],
  ['one that was snoozed, then done', { ...own, ...snoozed(HOUR) }, { ben: 'Done' }, { snoozedUntil: undefined }],
  ['one with people', { ...own, backupContacts: [cleo] }, {}, { hasChat: true }],
  [
    'buddy alarm without a reminder',
    { ...own, type: 'Recipient', recipient: cleo, recipientAlarmInterval: 'noReminder' },
    {},
    { note: 'You chose not to be alerted for this alarm.' },
  ],

  ["somebody's alarm, at the own time", ofAnna, {}, { time: '8:30 AM', tone: 'expired', control: 'on', hasChat: true }],
  ['one that waits', { ...ofAnna, responseStatus: 'Not Responded' }, {}, { control: 'question', isActive: true }],
  ['one that was declined', { ...ofAnna, responseStatus: 'Decline' }, {}, { tone: 'off', control: 'off' }],
  ['one that its creator switched off', { ...ofAnna, status: false }, {}, { tone: 'off', control: 'on' }],
  [
    'one that is snoozed here',
    { ...ofAnna, backupContacts: [ben({ lastSnoozeOn: at('10T08:55'), lastSnoozeFor: HOUR })] },
    {},
    { snoozedUntil: '9:55 AM' },
  ],
  [
    'one that was snoozed here before it was moved',
    { ...ofAnna, date: at('10T11:00'), backupContacts: [ben({ lastSnoozeOn: at('10T08:55'), lastSnoozeFor: HOUR })] },
    {},
    { snoozedUntil: undefined },
  ],

  [
    'instant alarm that was sent',
    { ...own, ...instant, backupContacts: [cleo, createTestParticipant('dora'), { ...ben(), state: 'inactive' }] },
    { cleo: 'Confirm' },
    { tone: 'usual', note: '1 confirmed, 1 pending', control: undefined, people: undefined, hasChat: true },
  ],
  [
    'instant alarm that came',
    { ...ofAnna, ...instant },
    { ben: 'Confirm' },
    { tone: 'usual', answer: 'Confirmed', control: undefined, repetition: undefined, hasChat: true },
  ],
  [
    'alert of an organisation',
    { ...ofAnna, ...instant, source: 'createdByEnterpriseAlertApi' },
    {},
    { hasChat: false },
  ],
])('the row of %s', (_, alarm, answers, expected) => {
  expect({ ...nothing, ...look(alarm, answers) }).toMatchObject(expected);
});

test.each([
  [0, '', 0],
  [5, 'p5 p4 p3 p2 p1', 0],
  [6, 'p6 p5 p4 p3', 2],
])('of %i people the first stand there by their places, and the others are counted', (count, shown, moreCount) => {
  const members = Array.from({ length: count }, (_, place) =>
    createTestParticipant(`p${place + 1}`, { order: count - place }),
  );
  const sitsOut = createTestParticipant('out', { state: 'inactive' });
  const alarm = createTestAlarm({ backupGroup: { id: 'band', name: 'Band', members: [sitsOut, ...members] } });
  const people = getShownPeople(alarm, 'Anna');
  expect([people.others.map(({ id }) => id).join(' '), people.moreCount]).toEqual([shown, moreCount]);
});
