import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { computeRingerSettings } from '../alarm/ringerSettings.ts';
import { createChecklist } from '../checklist/storedForm.ts';
import type { Alarm } from '../records/alarm.ts';
import type { Checklist } from '../records/checklist.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { createFirebaseObjectForAddChecklist, createFirebaseObjectForEditChecklist } from './checklists.ts';
import { createFirebaseObjectForDeleteAlarm } from './deleteAlarm.ts';
import { isAlarmEditedForSubscribers } from './followers.ts';
import { createFirebaseObjForUpdatingParticipantAlarmPreReminderDuration } from './participants.ts';

const NOW = '2026-06-10T09:00+02:00';
const now = Date.parse(NOW);

beforeEach(() => setWorld(NOW));
afterEach(() => vi.restoreAllMocks());

const ben = createTestParticipant('ben');
const cleo = createTestParticipant('cleo');
const shared = createTestAlarm({ link: { url: 'https://link', subscribers: { dora: 'copy-1', emil: 'copy-2' } } });

describe('deleting', () => {
  const change = { time: now - 60_000 };
  const parentLink = { url: 'https://link', alarmId: 'parent', creatorName: 'Ben', creatorId: 'ben' };
  const leaveParent = { 'alarms/parent/link/subscribers/anna': null, 'alarms/parent/lastUpdatedAt': now };

  test('an alarm moves it to the recently deleted ones', () => {
    const alarm = createTestAlarm({ backupContacts: [ben, cleo] });
    const alarmDeletedTimestamp = change.time;
    expect(createFirebaseObjectForDeleteAlarm(alarm, change)).toEqual({
      own: {
        'recentlyDeletedAlarms/alarm-1': { id: 'alarm-1', creator: 'anna', alarmDeletedTimestamp },
        'userInfos/anna/recentlyDeletedAlarms/alarm-1': alarm.date,
        'userInfos/anna/alarms/alarm-1': null,
        'alarms/alarm-1/isDeleted': true,
        'alarms/alarm-1/alarmDeletedTimestamp': alarmDeletedTimestamp,
        'userInfos/ben/backupForAlarms/alarm-1': null,
        'userInfos/cleo/backupForAlarms/alarm-1': null,
      },
      others: [],
    });
  });

  test('a quick reminder that follows another alarm leaves no trace, also if that alarm is gone', () => {
    const alarm = createTestAlarm({ creationMode: 'quickAlarm', parentLink });
    expect(createFirebaseObjectForDeleteAlarm(alarm, change)).toEqual({
      own: {
        'alarms/alarm-1': null,
        'userInfos/anna/alarms/alarm-1': null,
        'conversations/alarms/alarm-1': null,
        'conversations/unseenMessages/alarm-1': null,
        'conversations/currentlyTyping/alarm-1': null,
        'alarmActions/alarm-1': null,
      },
      others: [leaveParent],
    });
  });

  test.each(['normalAlarm', 'quickAlarm'] as const)('a shared %s keeps its record and tells every follower', (mode) => {
    const { own, others } = createFirebaseObjectForDeleteAlarm({ ...shared, creationMode: mode }, change);
    expect(own).toMatchObject({ 'alarms/alarm-1/link/deletedByCreator': true });
    expect(own).not.toHaveProperty(['alarms/alarm-1']);
    const notices = others.flatMap((update) => Object.entries(update));
    expect(notices.map(([path, notice]) => [path, JSON.parse(String(notice)).data.subscriberAlarmId])).toEqual([
      ['userInfos/dora/alerts/alarm-1', 'copy-1'],
      ['userInfos/emil/alerts/alarm-1', 'copy-2'],
    ]);
  });
});

test.each<[string, Partial<Alarm>, boolean]>([
  ['another name', { name: 'Walk' }, true],
  ['another date', { date: now }, true],
  ['a later beginning of the same rings', { date: Date.parse('2026-06-11T08:00+02:00') }, false],
  ['a last ring', { endDate: now + 100 * 86_400_000 }, true],
  ['another photo', { alarmPhotoUrl: 'https://photo' }, true],
  ['another sound', { ringerSettings: computeRingerSettings({ volume: 10 }) }, false],
  ['a history that begins anew', { historyStartDate: now }, false],
  ['other people', { backupContacts: [ben], recipient: cleo }, false],
  ['another group', { backupGroup: { id: 'family', name: 'Family', members: [ben] } }, false],
  ['the marks of every saving', { lastUpdatedAt: now, release: '9.0.0', persistedOnline: false }, false],
  ['fields that the database does not keep', { alarmPhotoUrl: null, parentLink: undefined }, false],
])('an edit with %s concerns followers: %j', (_, changes, expected) => {
  expect(isAlarmEditedForSubscribers(shared, { ...shared, ...changes })).toBe(expected);
});

test.each<[string, Partial<Alarm>, string | undefined]>([
  ['group', { backupGroup: { id: 'family', name: 'Family', members: [ben] } }, 'backups/group/family/members/ben'],
  ['contacts', { backupContacts: [ben] }, 'backups/contacts/ben'],
  ['buddy', { type: 'Recipient', recipient: ben }, 'recipient'],
  ['buddy missing', { type: 'Recipient' }, undefined],
])("a participant's own setting is written to the participant's entry: %s", (_, changes, place) => {
  setWorld(NOW, 'ben');
  const update = createFirebaseObjForUpdatingParticipantAlarmPreReminderDuration(createTestAlarm(changes), 300_000);
  expect(update).toEqual({
    'alarms/alarm-1/lastUpdatedAt': now,
    ...(place && { [`alarms/alarm-1/${place}/preReminderDuration`]: 300_000 }),
  });
});

test('a checklist comes back as it was written', () => {
  const items = [{ id: 'milk', order: 0, name: 'Milk', checked: true }];
  const checklist: Checklist = { id: 'list', creator: 'anna', items, lastUpdatedAt: now, showCompletedItems: true };
  const update = createFirebaseObjectForAddChecklist({ ...checklist, persistedOnline: false });
  expect(update['userInfos/anna/checklists/list']).toBe(true);
  expect(createChecklist(update['checklists/list'])).toEqual(checklist);
});

test('of a task that somebody else ticks or removes at this moment only a new text is written, which is a task by itself', () => {
  const task = { id: 'milk', order: 3, name: 'Milk', checked: false };
  const before: Checklist = {
    id: 'list',
    creator: 'anna',
    items: [task],
    lastUpdatedAt: now,
    showCompletedItems: true,
  };
  const update = createFirebaseObjectForEditChecklist({ ...before, items: [{ ...task, name: 'Tea' }] }, before, before);
  expect(update).toEqual({
    'checklists/list/items/milk/id': 'milk',
    'checklists/list/items/milk/order': 3,
    'checklists/list/items/milk/name': 'Tea',
    'userInfos/anna/checklists/list': true,
  });
});

test('the database keeps no tasks of an empty checklist, and nothing of use without an id', () => {
  expect(createChecklist({ id: 'list', creator: 'anna', lastUpdatedAt: now })).toMatchObject({ id: 'list', items: [] });
  expect(createChecklist({ creator: 'anna' })).toBeUndefined();
});
