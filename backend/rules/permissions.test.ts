import * as fs from 'node:fs';
import * as path from 'node:path';
import { expect, test } from 'vitest';
import { normalise, split } from '../tree.ts';
import { Rules, type Auth } from './rules.ts';

const file = fs.readFileSync(path.join(import.meta.dirname, '../../database.rules.json'), 'utf8');
const quorel = new Rules(file);

/** Anna's alarms: a personal one with Ben, one with the group of Anna and Ben, one for Ben, one that Cleo may join. */
const root = normalise(
  {
    users: { anna: { name: 'Anna', phoneId: 'x' }, ben: { name: 'Ben' }, cleo: { name: 'Cleo' } },
    userInfos: {
      anna: { groups: { family: { id: 'family', members: { anna: { role: 'admin' }, ben: { order: 1 } } } } },
      ben: {
        blockedContacts: { cleo: true },
        groups: { family: { id: 'family', members: { anna: { role: 'admin' }, ben: { order: 1 } } } },
      },
      cleo: { removedFromGroups: { family: { id: 'family' } } },
    },
    alarms: {
      personal: {
        id: 'personal',
        creator: 'anna',
        link: { url: 'x' },
        backups: { contacts: { ben: { order: 1 }, dora: { order: 2 } } },
      },
      grouped: { id: 'grouped', creator: 'anna', backups: { group: { family: { members: { anna: { order: 1 } } } } } },
      buddy: { id: 'buddy', creator: 'anna', recipient: { id: 'ben', name: 'Ben' } },
      open: { id: 'open', creator: 'anna', joinLink: 'x', backups: { contacts: { ben: { order: 1 } } } },
    },
    groupInfos: { family: { backupForAlarms: { grouped: 1 } } },
    conversations: { unseenMessages: { personal: { ben: 3 } } },
    checklists: { shopping: { id: 'shopping', creator: 'anna' } },
  },
  null,
  0,
);

const as = (uid: string | null): Auth | null => (uid === null ? null : { uid, token: {} });

function mayWrite(uid: string | null, values: Record<string, unknown>): boolean {
  const writes = Object.entries(values).map(([to, value]) => ({ path: split(to), value: normalise(value, null, 0) }));
  return quorel.canWrite(root, writes, as(uid), 0);
}

const alarm = (creator: string) => ({ id: 'new', creator });
const message = (userId: string) => ({ id: 'm', text: 'Hi', createdAt: 1, userId });
const followed = '{"type":"subscribedAlarmEdited","data":{}}';

test.each<[string, string | null, Record<string, unknown>]>([
  ['own name', 'anna', { 'users/anna/name': 'Anne' }],
  ['own settings', 'anna', { 'userSettings/anna': { volume: 5 } }],
  [
    'a new alarm with its entries in the lists of others',
    'anna',
    {
      'alarms/new': alarm('anna'),
      'userInfos/anna/alarms/new': 1,
      'userInfos/ben/backupForAlarms/new': 1,
      'groupInfos/family/backupForAlarms/new': 1,
    },
  ],
  [
    'an alarm and all about it removed',
    'anna',
    {
      'alarms/personal': null,
      'alarmActions/personal': null,
      'conversations/alarms/personal': null,
      'conversations/unseenMessages/personal': null,
      'conversations/currentlyTyping/personal': null,
      'userInfos/ben/backupForAlarms/personal': null,
    },
  ],
  [
    'a participant declines',
    'ben',
    {
      'alarms/personal/backups/contacts/ben/responseStatus': 'Decline',
      'alarms/personal/backups/contacts/ben/order': 2,
      'alarms/personal/backups/contacts/dora/order': 1,
      'alarms/personal/lastUpdatedAt': 1,
    },
  ],
  [
    'a new member joins the alarm of the group',
    'ben',
    { 'alarms/grouped/backups/group/family/members/ben/state': 'active' },
  ],
  ['the buddy is done', 'ben', { 'alarms/buddy/status': false, 'alarms/buddy/recipient/responseStatus': 'Accept' }],
  [
    'someone joins through the link',
    'cleo',
    { 'alarms/open/backups/contacts/cleo': { id: 'cleo' }, 'userInfos/cleo/backupForAlarms/open': 1 },
  ],
  [
    'someone follows a shared alarm',
    'cleo',
    { 'alarms/personal/link/subscribers/cleo': 'copy', 'alarms/personal/lastUpdatedAt': 1 },
  ],
  ['an answer', 'ben', { 'alarmActions/personal/alarmAcknowledgements/2026-01-01 10:00/ben/a': { response: 'Skip' } }],
  [
    'the creator answers for a member',
    'anna',
    { 'alarmActions/grouped/alarmAcknowledgements/x/ben/a': { response: 'Confirm' } },
  ],
  [
    'a chat message, counted',
    'ben',
    { 'conversations/alarms/personal/m': message('ben'), 'conversations/unseenMessages/personal/anna': 1 },
  ],
  [
    'an admin says who may alert whom',
    'anna',
    { 'userInfos/ben/groups/family/members/anna/state': 'inactive', 'userInfos/ben/groups/family/lastUpdatedAt': 1 },
  ],
  ['a new checklist', 'ben', { 'checklists/new': { id: 'new', creator: 'ben' }, 'userInfos/ben/checklists/new': true }],
  ['followers are told, also who has blocked the sender', 'cleo', { 'userInfos/ben/alerts/a': followed }],
])('lets in: %s', (_, uid, values) => expect(mayWrite(uid, values)).toBe(true));

test.each<[string, string | null, Record<string, unknown>]>([
  ['nobody', null, { 'userSettings/anna': 1 }],
  ["another user's name", 'ben', { 'users/anna/name': 'x' }],
  ['own phone id', 'anna', { 'users/anna/phoneId': 'x' }],
  ['membership of a group', 'cleo', { 'userInfos/cleo/groups/family': { id: 'family' } }],
  [
    'a single field of a group that one is not in',
    'cleo',
    { 'userInfos/cleo/groups/family/members/cleo/state': 'active' },
  ],
  ["an alarm in another's name", 'ben', { 'alarms/new': alarm('anna') }],
  ["another user's alarm", 'ben', { 'alarms/personal/name': 'x' }],
  ["another user's checklist", 'ben', { 'checklists/shopping': { id: 'shopping', creator: 'ben' } }],
  ['an alarm given away', 'anna', { 'alarms/personal/creator': 'ben' }],
  ['a removed alarm back as one field', 'ben', { 'alarms/removed/lastUpdatedAt': 1 }],
  [
    'an allowed change with one that is not',
    'ben',
    { 'alarms/personal/lastUpdatedAt': 1, 'alarms/personal/name': 'x' },
  ],
  ["another participant's answer", 'ben', { 'alarms/personal/backups/contacts/dora/responseStatus': 'Accept' }],
  ['an alarm switched off by a participant', 'ben', { 'alarms/personal/status': false }],
  ['joining without a link', 'cleo', { 'alarms/personal/backups/contacts/cleo': { id: 'cleo' } }],
  [
    'an alarm for a group that one has left',
    'cleo',
    { 'alarms/new': alarm('cleo'), 'groupInfos/family/backupForAlarms/new': 1 },
  ],
  ["an entry in another's list without an alarm", 'cleo', { 'userInfos/ben/backupForAlarms/new': 1 }],
  ["a message in another's name", 'ben', { 'conversations/alarms/personal/m': message('anna') }],
  ["another's counter set back", 'anna', { 'conversations/unseenMessages/personal/ben': 2 }],
  ['a notice of another kind', 'anna', { 'userInfos/ben/alerts/a': '{"type":"leftGroup"}' }],
  ['what only the backend knows', 'anna', { 'accounts/anna/deviceUid': 'x' }],
])('keeps out: %s', (_, uid, values) => expect(mayWrite(uid, values)).toBe(false));

test('hides the new phone id from the phone that an account has left', () => {
  const moved = normalise({ users: { anna: { phoneId: 'new' } }, accounts: { anna: { signInsSince: 100 } } }, null, 0);
  const signedInAt = (time: number): Auth => ({ uid: 'anna', token: { auth_time: time } });
  const opens = [99, 100].map((time) => quorel.canRead(moved, ['users', 'anna'], signedInAt(time), 0));
  expect(opens).toEqual([false, true]);
});

test('opens to each reader what is theirs', () => {
  const places = [
    'users/anna',
    'userInfos/anna',
    'userInfos/anna/images',
    'userSettings/anna',
    'connections/anna',
    'checklists/shopping',
    'accounts/anna',
    'alarms',
    'alarms/personal',
    'alarmActions/personal',
    'conversations/alarms/personal',
    'conversations/alarms',
    'groupInfos/family/backupForAlarms',
    'userInfos/anna/groups/family/members/ben/state',
  ];
  const open = (uid: string | null) => places.filter((place) => quorel.canRead(root, split(place), as(uid), 0));
  const known = ['alarms/personal', 'alarmActions/personal', 'conversations/alarms/personal'];
  const family = 'groupInfos/family/backupForAlarms';
  const state = 'userInfos/anna/groups/family/members/ben/state';
  expect(open(null)).toEqual([]);
  expect(open('anna')).toEqual([...places.slice(0, 6), ...known, family, state]);
  expect(open('ben')).toEqual(['userInfos/anna/images', ...known, family, state]);
  expect(open('cleo')).toEqual(['userInfos/anna/images', ...known, family]);
});
