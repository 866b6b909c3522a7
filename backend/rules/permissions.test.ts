import * as fs from 'node:fs';
import * as path from 'node:path';
import { expect, test } from 'vitest';
import type { AlarmParticipant, StoredAlarm } from '../../src/model/records/alarm.ts';
import type { RingerSettings } from '../../src/model/records/ringer.ts';
import { normalise, split } from '../database/tree.ts';
import { Rules, type Auth } from './rules.ts';

const file = fs.readFileSync(path.join(import.meta.dirname, '../../database.rules.json'), 'utf8');
const quorel = new Rules(file);

/** Anna's alarms: a personal one with Ben that Emil follows, two with the group of Anna and Ben, one for Ben, one that Cleo may join. */
const root = normalise(
  {
    users: { anna: { name: 'Anna', phoneId: 'x' }, ben: { name: 'Ben' }, cleo: { name: 'Cleo' } },
    userInfos: {
      anna: {
        userTips: { groups: { event: 'saveAlarm', status: 'sent' } },
        groups: { family: { id: 'family', members: { anna: { role: 'admin' }, ben: { order: 1 } } } },
      },
      ben: {
        blockedContacts: { cleo: true },
        groups: { family: { id: 'family', members: { anna: { role: 'admin' }, ben: { order: 1 } } } },
      },
      cleo: { removedFromGroups: { family: { id: 'family' } } },
      dora: { groups: { family: { id: 'family' } } },
    },
    alarms: {
      personal: {
        id: 'personal',
        creator: 'anna',
        link: { url: 'x', subscribers: { emil: 'copy' } },
        backups: { contacts: { ben: { order: 1 }, dora: { order: 2 } } },
      },
      grouped: {
        id: 'grouped',
        creator: 'anna',
        groupId: 'family',
        backups: { group: { family: { members: { anna: { order: 1 }, ben: { order: 2 } } } } },
      },
      oldGrouped: { id: 'oldGrouped', creator: 'anna', backups: { group: { family: { name: 'Family' } } } },
      former: {
        id: 'former',
        creator: 'cleo',
        groupId: 'family',
        backups: { group: { family: { members: { ben: { order: 1 }, dora: { order: 2, state: 'inactive' } } } } },
      },
      buddy: { id: 'buddy', creator: 'anna', recipient: { id: 'ben', name: 'Ben' } },
      deleted: {
        ...{ id: 'deleted', creator: 'anna', isDeleted: true, link: { subscribers: { emil: 'copy' } } },
        backups: { contacts: { ben: { order: 1 } } },
      },
      open: {
        ...{ id: 'open', creator: 'anna', joinLink: 'x', takenOut: { emil: true } },
        backups: { contacts: { ben: { order: 1 } } },
      },
    },
    groupInfos: { family: { backupForAlarms: { grouped: 1 } } },
    conversations: {
      alarms: { personal: { old: { id: 'old', text: 'Hi', createdAt: 1, userId: 'anna' } } },
      unseenMessages: { personal: { ben: 3 } },
      currentlyTyping: { personal: { cleo: true } },
    },
    checklists: { shopping: { id: 'shopping', creator: 'anna' } },
    tasks: { addContact: { waiting: { fromUid: 'anna', name: 'Ben' } } },
    links: { known: { dynamicLink: 'x', deepLink: 'y', relativeTimezone: true } },
    taskResults: { done: { fromUid: 'anna', status: 'success' } },
    accounts: { gone: { deletedAt: 1 } },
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
const forFamily = (creator: string, state: string) => ({
  ...alarm(creator),
  backups: { group: { family: { name: 'Family', members: { ben: { id: 'ben', state } } } } },
});
const message = (userId: string) => ({ id: 'm', text: 'Hi', createdAt: 1, userId });
const followed = '{"type":"subscribedAlarmEdited","data":{}}';
const answersTo = (alarmId: string) => `alarmActions/${alarmId}/alarmAcknowledgements/2026-01-01 10:00`;
const answer = { timestamp: 1, response: 'Skip' };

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
      'alarms/personal/backups/contacts/ben/seenOn': 1,
      'alarms/personal/lastUpdatedAt': 1,
    },
  ],
  [
    'a new member joins the alarm of the group',
    'dora',
    {
      'alarms/grouped/backups/group/family/members/dora': { id: 'dora', state: 'active', responseStatus: 'Accept' },
      'alarms/grouped/lastUpdatedAt': 1,
      'userInfos/dora/backupForAlarms/grouped': 1,
    },
  ],
  [
    'the buddy is done',
    'ben',
    {
      [`${answersTo('buddy')}/ben/a`]: answer,
      'alarms/buddy/status': false,
      'alarms/buddy/recipient/responseStatus': 'Accept',
      'alarms/buddy/lastUpdatedAt': 1,
    },
  ],
  [
    'an older alarm moved to another zone by its creator, who has left its group since',
    'cleo',
    { 'alarms/former/date': 1, 'alarms/former/backups/group/family/members/ben/responseStatus': 'Not Responded' },
  ],
  ['a follower goes whose alarm has no link any more', 'emil', { 'alarms/deleted/link/subscribers/emil': null }],
  ['the buddy takes it back', 'ben', { [`${answersTo('buddy')}/ben/b`]: answer, 'alarms/buddy/status': true }],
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
  [
    'an alarm is shared',
    'anna',
    {
      'alarms/open/link/url': 'x',
      'alarms/open/link/relativeTimezone': false,
      'alarms/open/lastUpdatedAt': 1,
      'links/new': { dynamicLink: 'x', deepLink: 'y', relativeTimezone: false },
    },
  ],
  ['the same link once more', 'anna', { 'links/known': { dynamicLink: 'x', deepLink: 'y', relativeTimezone: true } }],
  ['an answer', 'ben', { [`${answersTo('personal')}/ben/a`]: answer }],
  [
    'a member confirms, and so accepts the alarm',
    'ben',
    {
      [`${answersTo('grouped')}/ben/a`]: { ...answer, response: 'Confirm', rescheduleAlarm: true },
      'alarms/grouped/backups/group/family/members/ben/responseStatus': 'Accept',
      'alarms/grouped/lastUpdatedAt': 1,
    },
  ],
  ['the creator answers for a member', 'anna', { [`${answersTo('grouped')}/ben/a`]: answer }],
  [
    'whoever knows it answers an old alarm that does not name its group',
    'cleo',
    { [`${answersTo('oldGrouped')}/cleo/a`]: answer, 'alarms/oldGrouped/lastUpdatedAt': 1 },
  ],
  [
    'the creator switches an alarm on, and clears what was answered in advance',
    'anna',
    {
      'alarms/personal/status': true,
      'alarmActions/personal/alarmStatusChanges/a': { timestamp: 1, status: true },
      [`${answersTo('personal')}/ben`]: null,
    },
  ],
  [
    'who accepts an alarm takes back what was declined in advance',
    'ben',
    {
      'alarms/grouped/backups/group/family/members/ben/responseStatus': 'Accept',
      [`${answersTo('grouped')}/ben`]: null,
    },
  ],
  [
    'an alarm deleted for now',
    'anna',
    {
      'recentlyDeletedAlarms/personal': { id: 'personal', creator: 'anna', alarmDeletedTimestamp: 1 },
      'userInfos/anna/recentlyDeletedAlarms/personal': 1,
      'alarms/personal/isDeleted': true,
      'userInfos/ben/backupForAlarms/personal': null,
    },
  ],
  [
    'an alarm made before its creator heard of having to leave the group',
    'cleo',
    { 'alarms/new': forFamily('cleo', 'inactive') },
  ],
  ['a follower stops', 'emil', { 'alarms/personal/link/subscribers/emil': null, 'alarms/personal/lastUpdatedAt': 1 }],
  [
    'a chat message, counted',
    'ben',
    { 'conversations/alarms/personal/m': message('ben'), 'conversations/unseenMessages/personal/anna': 1 },
  ],
  ['the same message once more', 'anna', { 'conversations/alarms/personal/old': { ...message('anna'), id: 'old' } }],
  ["a message to the group's alarm", 'ben', { 'conversations/alarms/grouped/m': message('ben') }],
  ['a message to the buddy, by the buddy', 'ben', { 'conversations/alarms/buddy/m': message('ben') }],
  ['messages that were seen', 'ben', { 'conversations/unseenMessages/personal/ben': null }],
  ['a typing mark', 'ben', { 'conversations/currentlyTyping/personal/ben': true }],
  ['a typing mark removed by whom the alarm has left', 'cleo', { 'conversations/currentlyTyping/personal/cleo': null }],
  [
    'an admin says who may alert whom',
    'anna',
    { 'userInfos/ben/groups/family/members/anna/state': 'inactive', 'userInfos/ben/groups/family/lastUpdatedAt': 1 },
  ],
  [
    'a member says whom the own alarms alert, and in which turn',
    'ben',
    {
      'userInfos/ben/groups/family/members/anna/state': 'inactive',
      'userInfos/ben/groups/family/members/anna/order': 2,
      'userInfos/ben/groups/family/lastUpdatedAt': 1,
    },
  ],
  ['a new checklist', 'ben', { 'checklists/new': { id: 'new', creator: 'ben' }, 'userInfos/ben/checklists/new': true }],
  ['followers are told', 'anna', { 'userInfos/emil/alerts/personal': followed }],
  [
    'a tip that was shown, and when',
    'anna',
    { 'userInfos/anna/userTips/groups/status': 'shown', 'userInfos/anna/lastUserTipShownAt': 1 },
  ],
  ['a task for the backend', 'ben', { 'tasks/addContact/new': { fromUid: 'ben', name: 'Cleo', deviceUid: 'x' } }],
  ['the same task once more', 'anna', { 'tasks/addContact/waiting': { fromUid: 'anna', name: 'Ben' } }],
  ['a result removed by whom it is for', 'anna', { 'taskResults/done': null }],
  ['a notice is removed by its reader', 'emil', { 'userInfos/emil/alerts/personal': null }],
  [
    'the browser beside the phone',
    'anna',
    { 'userInfos/anna/activeSessionId': 's', 'userInfos/anna/sessions/s': { browser: 'x', lastActive: 1 } },
  ],
])('lets in: %s', (_, uid, values) => expect(mayWrite(uid, values)).toBe(true));

test.each<[string, string | null, Record<string, unknown>]>([
  ['nobody', null, { 'userSettings/anna': 1 }],
  ["another user's name", 'ben', { 'users/anna/name': 'x' }],
  ['own phone id', 'anna', { 'users/anna/phoneId': 'x' }],
  ["another user's browser", 'ben', { 'userInfos/anna/activeSessionId': 's' }],
  ['an answer to a browser', 'anna', { 'quorelOnWebHandshake/s': 'x', 'quorelOnWebAnswers/s': 1 }],
  ['a new alarm of a deleted account', 'gone', { 'alarms/new': alarm('gone') }],
  ['a contact of the own making', 'anna', { 'userInfos/anna/contacts/ben': { id: 'ben', name: 'Ben' } }],
  ['membership of a group', 'cleo', { 'userInfos/cleo/groups/family': { id: 'family' } }],
  [
    'a single field of a group that one is not in',
    'cleo',
    { 'userInfos/cleo/groups/family/members/cleo/state': 'active' },
  ],
  ['the mark of a group that one is not in', 'cleo', { 'userInfos/cleo/groups/family/lastUpdatedAt': 1 }],
  ['a member who would not be alerted', 'ben', { 'userInfos/anna/groups/family/members/ben/state': 'inactive' }],
  ["an admin's book in a member's copy", 'anna', { 'userInfos/ben/groups/family/members/ben/state': 'x'.repeat(101) }],
  ["a member's mark on another's copy", 'ben', { 'userInfos/anna/groups/family/lastUpdatedAt': 1 }],
  ["a stranger in a member's copy", 'cleo', { 'userInfos/anna/groups/family/members/ben/state': 'inactive' }],
  ["an admin's order for another's alarms", 'anna', { 'userInfos/ben/groups/family/members/anna/order': 2 }],
  ['a role of the own making', 'ben', { 'userInfos/ben/groups/family/members/ben/role': 'admin' }],
  ['a member put in by an admin', 'anna', { 'userInfos/ben/groups/family/members/cleo/state': 'active' }],
  ["an alarm in another's name", 'ben', { 'alarms/new': alarm('anna') }],
  ["another user's alarm", 'ben', { 'alarms/personal/name': 'x' }],
  ["an alarm that gives itself out for another's", 'ben', { 'alarms/new': { id: 'personal', creator: 'ben' } }],
  ["another user's checklist", 'ben', { 'checklists/shopping': { id: 'shopping', creator: 'ben' } }],
  ['an alarm that would wake a group from outside', 'cleo', { 'alarms/new': forFamily('cleo', 'active') }],
  [
    'the same for somebody whom an alarm from before wakes no more',
    'cleo',
    { 'alarms/former/backups/group/family/members/dora/state': 'active' },
  ],
  ['an alarm given away', 'anna', { 'alarms/personal/creator': 'ben' }],
  ['a removed alarm back as one field', 'ben', { 'alarms/removed/lastUpdatedAt': 1 }],
  [
    'an allowed change with one that is not',
    'ben',
    { 'alarms/personal/lastUpdatedAt': 1, 'alarms/personal/name': 'x' },
  ],
  ["another participant's answer", 'ben', { 'alarms/personal/backups/contacts/dora/responseStatus': 'Accept' }],
  ['an alarm switched off by a participant', 'ben', { 'alarms/personal/status': false }],
  ['an alarm switched on by a participant', 'ben', { 'alarms/personal/status': true }],
  ['an answer in the name of another', 'ben', { [`${answersTo('personal')}/dora/a`]: answer }],
  ["an entry under another's name", 'ben', { 'alarms/personal/backups/contacts/ben/id': 'dora' }],
  ["another participant's place", 'ben', { 'alarms/personal/backups/contacts/dora/order': 1 }],
  ["a stranger's mark on an alarm", 'cleo', { 'alarms/personal/lastUpdatedAt': 1 }],
  ['an alarm switched on by a stranger', 'cleo', { 'alarms/personal/status': true }],
  ["a stranger's answer", 'cleo', { [`${answersTo('personal')}/cleo/a`]: answer }],
  ['an answer after leaving the group', 'cleo', { [`${answersTo('grouped')}/cleo/a`]: answer }],
  ["the creator's answers cleared", 'ben', { [`${answersTo('personal')}/anna`]: null }],
  ["another participant's answers cleared", 'ben', { [`${answersTo('personal')}/dora`]: null }],
  ["everybody's answers cleared", 'ben', { [answersTo('personal')]: null }],
  ['joining without a link', 'cleo', { 'alarms/personal/backups/contacts/cleo': { id: 'cleo' } }],
  ['joining again after the creator took one out', 'emil', { 'alarms/open/backups/contacts/emil': { id: 'emil' } }],
  ['joining with an entry that names nobody', 'cleo', { 'alarms/open/backups/contacts/cleo': { state: 'active' } }],
  ['the same in a group', 'dora', { 'alarms/grouped/backups/group/family/members/dora/state': 'active' }],
  ['somebody else who is to join', 'cleo', { 'alarms/open/backups/contacts/emil': { id: 'emil' } }],
  [
    'joining the alarm of a group from outside',
    'cleo',
    { 'alarms/grouped/backups/group/family/members/cleo': { id: 'cleo' } },
  ],
  ['following an alarm that nobody shares', 'cleo', { 'alarms/open/link/subscribers/cleo': 'copy' }],
  ['a follower in the name of another', 'cleo', { 'alarms/personal/link/subscribers/dora': 'copy' }],
  [
    'an alarm for a group that one has left',
    'cleo',
    { 'alarms/new': alarm('cleo'), 'groupInfos/family/backupForAlarms/new': 1 },
  ],
  ["an entry in another's list without an alarm", 'cleo', { 'userInfos/ben/backupForAlarms/new': 1 }],
  ['more than a date in such a list', 'anna', { 'userInfos/ben/backupForAlarms/personal': 'x' }],
  ['the same for a group', 'anna', { 'groupInfos/family/backupForAlarms/grouped': 'x' }],
  ["a message in another's name", 'ben', { 'conversations/alarms/personal/m': message('anna') }],
  ["a message over another's", 'ben', { 'conversations/alarms/personal/old': { ...message('ben'), id: 'old' } }],
  ['a message under another key', 'ben', { 'conversations/alarms/personal/n': message('ben') }],
  ['more than a message', 'ben', { 'conversations/alarms/personal/m': { ...message('ben'), more: 'x' } }],
  ["a follower's message", 'emil', { 'conversations/alarms/personal/m': message('emil') }],
  ['a message after leaving the group', 'cleo', { 'conversations/alarms/grouped/m': message('cleo') }],
  ['a message to a deleted alarm', 'ben', { 'conversations/alarms/deleted/m': message('ben') }],
  ['a message to no alarm', 'ben', { 'conversations/alarms/none/m': message('ben') }],
  ["a stranger's count", 'cleo', { 'conversations/unseenMessages/personal/ben': 4 }],
  ["another's counter set back", 'anna', { 'conversations/unseenMessages/personal/ben': 2 }],
  ["another's counter cleared", 'dora', { 'conversations/unseenMessages/personal/ben': null }],
  ['a count that nobody could add to', 'anna', { 'conversations/unseenMessages/personal/ben': 1e300 }],
  ["a stranger's typing mark", 'cleo', { 'conversations/currentlyTyping/personal/cleo': true }],
  ["another's typing mark", 'anna', { 'conversations/currentlyTyping/personal/ben': true }],
  ['a notice of another kind', 'anna', { 'userInfos/emil/alerts/personal': '{"type":"leftGroup"}' }],
  ['a notice to somebody who follows nothing', 'anna', { 'userInfos/ben/alerts/personal': followed }],
  ["a notice of another's alarm", 'cleo', { 'userInfos/emil/alerts/personal': followed }],
  ['a tip of the own making', 'anna', { 'userInfos/anna/userTips/new/status': 'sent' }],
  ["another's alarm shared", 'ben', { 'alarms/open/link/url': 'x' }],
  ["another link in a shared alarm's place", 'emil', { 'alarms/personal/link/url': 'y' }],
  ['a link that stands for nothing', 'anna', { 'links/new': { dynamicLink: 'x' } }],
  ['a link that leads elsewhere from now on', 'anna', { 'links/known/deepLink': 'z' }],
  ['a link removed', 'anna', { 'links/known': null }],
  ['more than a link', 'anna', { 'links/new': { dynamicLink: 'x', deepLink: 'y', more: 'z' } }],
  ["the backend's own list of links", 'anna', { 'shortLinks/a': { link: 'x' } }],
  ["a task in another's name", 'ben', { 'tasks/addContact/new': { fromUid: 'anna', name: 'Cleo' } }],
  ['a task without a name', null, { 'tasks/addContact/new': { name: 'Cleo' } }],
  ["another's task changed", 'ben', { 'tasks/addContact/waiting': { fromUid: 'ben', name: 'Cleo' } }],
  ['a task of another kind', 'ben', { 'tasks/elsewhere/new': { fromUid: 'ben' } }],
  ["another's result removed", 'ben', { 'taskResults/done': null }],
  ['a result of the own making', 'ben', { 'taskResults/new': { fromUid: 'ben' } }],
  ['what only the backend knows', 'anna', { 'accounts/anna/deviceUid': 'x' }],
  // At this key the client of whoever reads it fails, and hears of nothing else there.
  ['an alarm that stops the phones of others', 'ben', { 'alarms/hasOwnProperty': { creator: 'ben' } }],
  ['an answer that does', 'ben', { 'alarmActions/personal/alarmAcknowledgements/hasOwnProperty/ben/a': answer }],
  ['a field that does', 'anna', { 'alarms/personal/hasOwnProperty': 1 }],
  ['an alarm below whose id nobody can write', 'ben', { [`alarms/${'x'.repeat(700)}`]: { creator: 'ben' } }],
  [
    'a participant whom nobody can take out',
    'anna',
    { [`alarms/personal/backups/contacts/${'x'.repeat(700)}`]: { order: 3 } },
  ],
  ['a picture that does', 'ben', { 'userInfos/ben/images/hasOwnProperty': 1 }],
  ["a member's picture that does", 'ben', { 'groups/family/images/hasOwnProperty': 1 }],
])('keeps out: %s', (_, uid, values) => expect(mayWrite(uid, values)).toBe(false));

test.each<[string, string, unknown]>([
  ['a name', 'users/anna/name', ''],
  ['an email', 'users/anna/email', ''],
  ['a setting', 'userSettings/anna/timeFormat', ''],
  ['part of a setting', 'userSettings/anna/alarmRingtone', { label: '' }],
  ['a category', 'userInfos/anna/alarmCategories/c', { name: '' }],
  ['a zone', 'userInfos/anna/timezone', ''],
  ['a push token', 'userInfos/anna/deviceInfo', { deviceToken: '' }],
  ["a picture's address", 'userInfos/anna/images', { avatarFullImageUrl: '' }],
  ["a group's picture", 'groups/family/images', { avatarFullImageUrl: '' }],
  ['notes', 'alarms/personal/notes', ''],
  ["a participant's name", 'alarms/personal/backups/contacts/ben', { name: '' }],
  ["a member's name", 'alarms/grouped/backups/group/family/members/ben', { name: '' }],
  ["a follower's copy", 'alarms/personal/link/subscribers/anna', ''],
  ["a buddy's name", 'alarms/buddy/recipient', { id: 'ben', name: '' }],
  ['the name of a sound', 'alarms/personal/ringerSettings', { alarmRingtone: { label: '' } }],
  ['a chat message', 'conversations/alarms/personal/m', { ...message('anna'), text: '' }],
  ['a thing to buy', 'checklists/shopping/items/a', { name: '' }],
])('takes %s of any usual length', (_, place, form) => {
  const filled = (text: string): unknown => JSON.parse(JSON.stringify(form).replace('""', JSON.stringify(text)));
  const taken = ['x'.repeat(80), 'x'.repeat(200_000)].map((text) => mayWrite('anna', { [place]: filled(text) }));
  expect(taken).toEqual([true, false]);
});

const ringerSettings: Required<RingerSettings> = {
  alarmRingtone: { label: 'Birds', value: 'birds', type: 'music', duration: 1 },
  ...{ vibrate: true, volume: 1, ringtoneDuration: 1, autoSnooze: true, autoSnoozeDuration: 1, autoSnoozeCount: -1 },
  ...{ ringOnVibrate: true, announceAlarmName: true, criticalAlerts: true, criticalAlertsVolume: 1 },
};
const images = {
  avatarThumbnailUrl: 'x',
  avatarFullImageUrl: 'x',
  avatarThumbnailUpdatedOn: 1,
  avatarFullImageUpdatedOn: 1,
};
const participant: Required<AlarmParticipant> = {
  ...{ id: 'ben', name: 'Ben', mobileNumber: '1', order: 1, responseStatus: 'Accept', seenOn: 1, deliveredOn: 1 },
  ...{ state: 'active', blocked: false, lastSnoozeOn: 1, lastSnoozeFor: 1, preReminderDuration: 1, role: 'admin' },
  ...{ hadAccepted: true, source: 'quorel', images, ringerSettings },
};
/** All that an alarm may hold: a new field must be let in, too. */
const wholeAlarm: Required<StoredAlarm> = {
  ...{ id: 'new', name: 'Tea', date: 1, dateString: 'x', status: true, creator: 'anna', creatorName: 'Anna' },
  ...{ creatorMobileNumber: '1', creatorTimezoneOffset: 0, creatorTimezone: 'x', timezoneSetting: 'explicit' },
  ...{
    notes: 'x',
    alarmPhotoUrl: 'x',
    type: 'Group',
    cascadingAlarmInterval: '15mins',
    recipientAlarmInterval: '15mins',
  },
  ...{ lastUpdatedAt: 1, historyStartDate: 1, release: 'x', creationMode: 'normalAlarm', endDate: 1, repeatType: '' },
  ...{ repeat: '', source: 'duplicatedFromWeb', firstAlarmDate: 1, preReminderDuration: 1, joinLink: 'x' },
  ...{
    isDeleted: true,
    alarmDeletedTimestamp: 1,
    lastSnoozeByCreatorOn: 1,
    lastSnoozeByCreatorFor: 1,
    groupId: 'family',
  },
  link: { url: 'x', relativeTimezone: true, subscribers: { ben: 'copy' }, deletedByCreator: true },
  parentLink: { url: 'x', alarmId: 'x', creatorName: 'x', creatorId: 'x' },
  enterpriseAlertIncident: { enterpriseAccountId: 'x', alertId: 'x', incidentId: 'x' },
  backups: { group: { family: { name: 'Us', members: { ben: participant } } }, contacts: { ben: participant } },
  recipient: participant,
  ringerSettings,
};

test('takes all that an alarm may hold, and nothing more inside it or its answers', () => {
  expect(mayWrite('anna', { 'alarms/new': wholeAlarm })).toBe(true);
  const ben = 'alarms/personal/backups/contacts/ben';
  const places = [
    ...[`${ben}/ringerSettings`, 'alarms/personal/ringerSettings', 'alarms/personal/ringerSettings/alarmRingtone'],
    ...[`${ben}/images`, ben, 'alarms/personal/link', 'alarms/personal/parentLink', 'alarms/personal/backups'],
    ...['alarms/personal', 'alarms/personal/status', 'alarms/personal/lastUpdatedAt'],
    ...['alarms/buddy/recipient', 'alarmActions/personal/alarmStatusChanges/a'],
    `${answersTo('personal')}/anna/a`,
  ];
  const known = { timestamp: 1, response: 'Done', status: true };
  const more = places.filter((place) => mayWrite('anna', { [`${place}/more`]: { x: 'x' } }));
  const asText = places.slice(0, 8).filter((place) => mayWrite('anna', { [place]: 'x' }));
  const inAnswer = places.slice(-2).filter((place) => mayWrite('anna', { [place]: { ...known, more: 'x' } }));
  expect([more, asText, inAnswer]).toEqual([[], [], []]);
});

test.each(['alarms', 'backupForAlarms', 'recentlyDeletedAlarms', 'checklists', 'alarmCategories', 'blockedContacts'])(
  'keeps texts out of the list %s',
  (list) => {
    const texts = [{ [`userInfos/anna/${list}`]: 'x' }, { [`userInfos/anna/${list}/a`]: 'x' }];
    expect(texts.map((values) => mayWrite('anna', values))).toEqual([false, false]);
  },
);

test('keeps the user, and the pushes, from the phone that an account has left', () => {
  const moved = normalise({ users: { anna: { phoneId: 'new' } }, accounts: { anna: { signInsSince: 100 } } }, null, 0);
  const signedInAt = (time: number): Auth => ({ uid: 'anna', token: { auth_time: time } });
  const opens = [99, 100].map((time) => quorel.canRead(moved, ['users', 'anna'], signedInAt(time), 0));
  const phone = { path: ['userInfos', 'anna', 'deviceInfo'], value: normalise({ deviceToken: 'x' }, null, 0) };
  const takes = [99, 100].map((time) => quorel.canWrite(moved, [phone], signedInAt(time), 0));
  expect([opens, takes]).toEqual([
    [false, true],
    [false, true],
  ]);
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
    'conversations/currentlyTyping/personal',
    'conversations/unseenMessages/personal/ben',
    'conversations/alarms/grouped',
    'conversations/alarms/new',
    'conversations/alarms',
    'groupInfos/family/backupForAlarms',
    'userInfos/anna/groups/family/members/ben/state',
    'tasks/addContact/waiting',
    'taskResults/done',
    'taskResults/coming',
    'links/known',
  ];
  const open = (uid: string | null) => places.filter((place) => quorel.canRead(root, split(place), as(uid), 0));
  const actions = 'alarmActions/personal';
  const known = ['alarms/personal', actions];
  const chats = [
    ...['conversations/alarms/personal', 'conversations/currentlyTyping/personal'],
    ...['conversations/unseenMessages/personal/ben', 'conversations/alarms/grouped'],
  ];
  const newChat = 'conversations/alarms/new';
  const family = 'groupInfos/family/backupForAlarms';
  const state = 'userInfos/anna/groups/family/members/ben/state';
  expect(open(null)).toEqual([]);
  const coming = 'taskResults/coming';
  expect(open('anna')).toEqual([
    ...places.slice(0, 6),
    ...known,
    ...chats,
    newChat,
    family,
    state,
    'taskResults/done',
    coming,
  ]);
  expect(open('ben')).toEqual(['userInfos/anna/images', ...known, ...chats, newChat, family, state, coming]);
  expect(open('cleo')).toEqual(['userInfos/anna/images', actions, newChat, coming]);
});

test.each([
  ['personal', ['anna', 'ben', 'dora']], // Emil, who follows it, knows no telephone numbers by that
  ['grouped', ['anna', 'ben', 'dora']],
  ['buddy', ['anna', 'ben']],
  ['open', ['anna', 'ben']],
  ['new', ['anna', 'ben', 'cleo', 'dora', 'emil']], // its creator listens before it is sent
])('the record of the alarm "%s" is open to %s', (alarmId, people) => {
  const everybody = ['anna', 'ben', 'cleo', 'dora', 'emil', null];
  expect(everybody.filter((uid) => quorel.canRead(root, ['alarms', alarmId], as(uid), 0))).toEqual(people);
});
