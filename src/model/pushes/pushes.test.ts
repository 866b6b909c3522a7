import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Alarm, AlarmParticipant } from '../records/alarm.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { disableAlarmIfOver } from '../writes/newTime.ts';
import {
  getPushesForDeleteAlarm,
  getPushesForNewAlarm,
  getPushesForRestoreAlarm,
  getPushesForStatus,
} from './alarmPushes.ts';
import { getPushesForAnswer } from './answerPushes.ts';
import { getPushesForEditAlarm } from './editPushes.ts';
import { findReaders, getPushesForMessage } from './messagePushes.ts';
import type { Push } from './push.ts';

const at = (time: string) => Date.parse(`2026-06-${time}+02:00`);

beforeEach(() => setWorld('2026-06-10T12:00+02:00'));
afterEach(() => vi.restoreAllMocks());

const ben = createTestParticipant('ben', { order: 1 });
const cleo = createTestParticipant('cleo', { order: 2 });
const dora = createTestParticipant('dora', { order: 3, responseStatus: 'Decline' });
const daily = createTestAlarm({ backupContacts: [ben, cleo] });
const shared = createTestAlarm({ link: { url: 'https://link', subscribers: { emil: 'copy-1' } } });
const once: Partial<Alarm> = { repeatType: '', repeat: '' };

const listPushes = (pushes: Push[]) => pushes.map(({ uid, notificationKey }) => `${uid} ${notificationKey}`);

test('each participant hears of a new alarm with the own time, and can answer it', () => {
  const [, second] = getPushesForNewAlarm(daily);
  expect(second).toEqual({
    uid: 'cleo',
    notificationKey: 'AddedAsBackupNotification',
    userInfo: {
      type: 'backupAlarmAdded',
      alarmId: 'alarm-1',
      alarmType: 'Personal',
      alarmName: 'Medicine',
      alarmCreatorName: 'Anna',
      alarmDate: String(at('01T08:30')),
      alarmCreationMode: 'normalAlarm',
      actionKeys: '["Accept","Decline"]',
    },
  });
  expect(getPushesForNewAlarm({ ...daily, status: false })).toEqual([]);
  const [instant] = getPushesForNewAlarm({ ...daily, creationMode: 'instantAlarm' });
  expect(instant?.userInfo).not.toHaveProperty('actionKeys');
});

test.each<[string, Partial<Alarm>, string[]]>([
  [
    'people and name',
    {
      name: 'Walk',
      backupContacts: [
        { ...cleo, order: 1 },
        { ...dora, order: 2 },
      ],
    },
    [
      'dora AddedAsBackupNotification',
      'ben RemovedAsBackupNotification',
      'cleo AlarmTimeChangedNotification',
      'cleo AlarmNameChangedNotification',
    ],
  ],
  ['notes', { notes: 'With water' }, ['ben AlarmNotesChangedNotification', 'cleo AlarmNotesChangedNotification']],
  ['time', { date: at('11T09:00') }, ['ben AlarmTimeChangedNotification', 'cleo AlarmTimeChangedNotification']],
  ['rule alone', { repeat: '2' }, ['ben AlarmRingsChangedNotification', 'cleo AlarmRingsChangedNotification']],
  [
    'end alone',
    { endDate: at('20T23:59') },
    ['ben AlarmRingsChangedNotification', 'cleo AlarmRingsChangedNotification'],
  ],
  [
    'who is alerted',
    { backupContacts: [ben, { ...cleo, order: 3, state: 'inactive' }] },
    ['cleo AlarmRingsChangedNotification'],
  ],
  ['nothing but the day from which the editor starts', { date: at('11T08:00') }, []],
  [
    'contacts to a group',
    { backupContacts: [], backupGroup: { id: 'family', name: 'Family', members: [ben] } },
    ['ben AddedAsBackupNotification', 'cleo RemovedAsBackupNotification'],
  ],
])('an edit tells who it concerns, in order: %s', (_, changes, expected) => {
  expect(listPushes(getPushesForEditAlarm({ ...daily, ...changes }, daily))).toEqual(expected);
});

test('an alarm that is switched on by an edit reaches closed phones, without a word of another time', () => {
  const begun = { ...daily, date: at('01T11:55') }; // Ben's turn would be at 12:10
  for (const [on, off] of [
    [daily, daily],
    [{ ...begun, date: at('11T11:55') }, begun],
  ] as const) {
    expect(listPushes(getPushesForEditAlarm(on, { ...off, status: false }))).toEqual([
      'ben AlarmRingsChangedNotification',
      'cleo AlarmRingsChangedNotification',
    ]);
  }
});

test.each<[string, Partial<Alarm>, boolean]>([
  ['its last participant is still to ring', { date: at('10T11:45') }, true],
  ['its last participant has rung', { date: at('10T11:15') }, false],
  ['it repeats', { date: at('10T11:15'), repeatType: 'days', repeat: '1' }, true],
  ['it rings when it arrives', { date: at('10T11:15'), creationMode: 'instantAlarm' }, true],
  ['it was over from the start', { date: at('10T08:00') }, true],
])('an alarm that waited for an hour is on or off: %s', (_, changes, status) => {
  const alarm = { ...daily, ...once, ...changes };
  expect(disableAlarmIfOver(alarm, at('10T11:00')).status).toBe(status);
});

test('phones stop ringing at the old time of an alarm whose new time has passed on the way', () => {
  const previous = { ...daily, ...once, date: at('12T08:00'), backupContacts: [ben, cleo, dora] };
  const edited = disableAlarmIfOver({ ...previous, date: at('10T11:15'), backupContacts: [ben] }, at('10T11:00'));
  expect(listPushes(getPushesForEditAlarm(edited, previous))).toEqual([
    'ben ParticipantAlarmDisabled',
    'cleo ParticipantAlarmDisabled',
  ]);
});

test('another buddy is told as such', () => {
  const buddy = createTestAlarm({ type: 'Recipient', recipient: ben, recipientAlarmInterval: '15mins' });
  expect(listPushes(getPushesForEditAlarm({ ...buddy, recipient: cleo }, buddy))).toEqual([
    'cleo AddedAsRecipientNotification',
    'ben RemovedAsRecipientNotification',
  ]);
});

test('who has declined hears no more of the alarm', () => {
  const alarm = { ...daily, backupContacts: [cleo, ben, dora] };
  expect(listPushes(getPushesForStatus(alarm, false))).toEqual([
    'cleo ParticipantAlarmDisabled',
    'ben ParticipantAlarmDisabled',
  ]);
  expect(listPushes(getPushesForRestoreAlarm(alarm))).toHaveLength(2);
  expect(listPushes(getPushesForDeleteAlarm(alarm))).toHaveLength(2);
});

test('a member whom the alarm does not alert hears of nothing but a change of that', () => {
  const withMembers = (...members: AlarmParticipant[]): Alarm =>
    createTestAlarm({ type: 'Group', backupGroup: { id: 'family', name: 'Family', members } });
  const party = withMembers(ben, { ...cleo, state: 'inactive' });
  const answer = { occurrenceTime: at('10T08:00'), timestamp: at('10T08:00'), response: 'Confirm' as const };
  const all = [
    getPushesForNewAlarm(party),
    getPushesForRestoreAlarm(party),
    getPushesForStatus(party, false),
    getPushesForDeleteAlarm(party),
    getPushesForAnswer({ name: 'markCreatorResponseForGroupAlarm', alarm: party, ...answer }, party),
    getPushesForEditAlarm({ ...party, name: 'Party for Cleo', notes: 'Hush', date: at('11T09:00') }, party),
    getPushesForEditAlarm(party, { ...party, backupGroup: null }),
    getPushesForEditAlarm(withMembers(dora), party),
  ];
  expect(all.map((pushes) => pushes.some(({ uid }) => uid === 'ben'))).not.toContain(false);
  expect(listPushes(all.flat().filter(({ uid }) => uid === 'cleo'))).toEqual([]);
  const told = ['cleo AlarmRingsChangedNotification'];
  expect(listPushes(getPushesForEditAlarm({ ...withMembers(ben, cleo), name: party.name }, party))).toEqual(told);
  expect(listPushes(getPushesForEditAlarm(party, withMembers(ben, cleo)))).toEqual(told);
});

test('followers hear of every change and of the end, others only if the alarm would have rung', () => {
  expect(listPushes(getPushesForEditAlarm({ ...shared, name: 'Walk' }, shared))).toEqual([
    'emil SubscribedAlarmEditedNotification',
  ]);
  const past = { ...shared, ...once, backupContacts: [ben] };
  expect(listPushes(getPushesForDeleteAlarm({ ...past, status: false }))).toEqual([
    'emil SubscribedAlarmDeletedNotification',
  ]);
  expect(getPushesForDeleteAlarm(past, true)).toEqual([]);
  expect(listPushes(getPushesForDeleteAlarm({ ...past, date: at('10T11:50') }, true))[0]).toBe(
    'ben ParticipantAlarmDeleted',
  );
});

const createMany = (count: number) =>
  Array.from({ length: count }, (_, place) => createTestParticipant(`user-${place}`));

test.each<[what: string, writer: string, people: AlarmParticipant[], heardBy: number, countedFor: number]>([
  ['the creator of a large alarm', 'anna', createMany(25), 25, 25],
  ['one of 20 participants', 'user-1', createMany(20), 20, 20],
  ['one of 21', 'user-1', createMany(21), 1, 21],
  [
    'somebody in an alarm that leaves one out and whose creator another has blocked',
    'user-1',
    [...createMany(2), { ...ben, state: 'inactive' }, { ...cleo, blocked: true }, dora],
    3,
    3,
  ],
])('what is written in a chat by %s', (_, writer, backupContacts, heardBy, countedFor) => {
  setWorld('2026-06-10T12:00+02:00', writer);
  const alarm = createTestAlarm({ backupContacts });
  const readers = findReaders(alarm);
  const receivers = getPushesForMessage(alarm, 'Hi').map(({ uid }) => uid);
  expect([receivers.length, readers.length]).toEqual([heardBy, countedFor]);
  expect([...readers, ...receivers]).not.toContain(writer);
  expect(receivers.includes('anna')).toBe(writer !== 'anna');
});
