import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { changeParticipants, getActivePeople } from '../alarm/participants.ts';
import type { Alarm, AlarmParticipant } from '../records/alarm.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { createAlarm, createAlarmObject } from '../alarm/storedForm.ts';
import { createFirebaseObjectForEditAlarm } from './editAlarm.ts';
import { askAgain } from './answers.ts';
import { beginAnew } from './newTime.ts';
import type { DatabaseUpdate } from './databaseUpdate.ts';

const at = (time: string) => Date.parse(`2026-06-${time}+02:00`);
const change = { time: at('10T18:00'), key: 'key' };

beforeEach(() => setWorld('2026-06-11T12:00+02:00')); // the edit has waited for most of a day
afterEach(() => vi.restoreAllMocks());

const ben = createTestParticipant('ben', { order: 1, responseStatus: 'Accept', seenOn: 1, deliveredOn: 1 });
const cleo = createTestParticipant('cleo', { order: 2, responseStatus: 'Not Responded' });
const dora = createTestParticipant('dora', { order: 3, responseStatus: 'Not Responded' });
const previous = createTestAlarm({ backupContacts: [ben, cleo, dora] });
const nineOClock = { date: at('11T09:00'), dateString: '2026-06-11 09:00' };

/** The record as it is after a write. */
function apply(alarm: Alarm, update: DatabaseUpdate): Alarm {
  const tree = { alarms: { [alarm.id]: structuredClone(createAlarmObject(alarm)) } };
  for (const [path, value] of Object.entries(update).filter(([path]) => path.startsWith('alarms/'))) {
    const names = path.split('/');
    const last = names.pop() ?? '';
    const place = names.reduce<object>((branch, name) => {
      if (!Reflect.get(branch, name)) Reflect.set(branch, name, {});
      return Reflect.get(branch, name);
    }, tree);
    if (value === null) Reflect.deleteProperty(place, last);
    else Reflect.set(place, last, value);
  }
  const result = createAlarm(tree.alarms[alarm.id]);
  if (!result) throw new Error('The write destroys the record');
  return result;
}

function edit(changes: Partial<Alarm>, current = previous, before = previous) {
  const updates = createFirebaseObjectForEditAlarm({ ...before, ...changes }, before, current, true, change);
  return { ...updates, result: apply(current, updates.own) };
}

const answersOf = ({ backupContacts }: Alarm) =>
  backupContacts.map(({ id, responseStatus }) => `${id} ${responseStatus}`);
const placesOf = ({ backupContacts }: Alarm) => backupContacts.map(({ id, order }) => `${id} ${order}`).join();

test('a new name is written alone, and nobody is asked again', () => {
  // The editor starts from the day of the next occurrence.
  const { own } = edit({ name: 'Walk', date: at('11T08:00'), dateString: '2026-06-11 08:00' });
  expect(own).toEqual({
    'alarms/alarm-1/name': 'Walk',
    'alarms/alarm-1/groupId': null,
    'alarms/alarm-1/lastUpdatedAt': at('11T12:00'),
    'userInfos/anna/alarms/alarm-1': previous.date,
    'userInfos/ben/backupForAlarms/alarm-1': previous.date,
    'userInfos/cleo/backupForAlarms/alarm-1': previous.date,
    'userInfos/dora/backupForAlarms/alarm-1': previous.date,
  });
});

describe('what others did while the edit was waiting', () => {
  const mark = { lastSnoozeOn: 5, lastSnoozeFor: 6, preReminderDuration: 7 };
  const meanwhile: Alarm = {
    ...previous,
    notes: 'From the other phone',
    backupContacts: [
      { ...ben, responseStatus: 'Decline', order: 3 },
      { ...cleo, responseStatus: 'Accept', seenOn: 2, ...mark, order: 1 },
      { ...dora, order: 2 },
    ],
  };

  test.each<[string, Partial<Alarm>, string[]]>([
    ['stays if the time does', { name: 'Walk' }, ['ben Decline', 'cleo Accept', 'dora Not Responded']],
    ['was said of the old time', nineOClock, ['ben Decline', 'cleo Not Responded', 'dora Not Responded']],
    [
      'was said of the old interval',
      { cascadingAlarmInterval: '30mins' },
      ['ben Decline', 'cleo Not Responded', 'dora Not Responded'],
    ],
  ])('%s', (_, changes, answers) => {
    const { result } = edit(changes, meanwhile);
    expect(answersOf(result)).toEqual(answers);
    expect(result).toMatchObject({ ...changes, notes: 'From the other phone' });
    expect(result.backupContacts[1]).toMatchObject(mark);
  });

  test('keeps who declined at the end when others are taken out, put in or put in another order', () => {
    const emil = createTestParticipant('emil', { order: 3 });
    expect(placesOf(edit({ name: 'Walk' }, meanwhile).result)).toBe('ben 3,cleo 1,dora 2');
    const people = [ben, { ...dora, order: 2 }, emil];
    const { own, result } = edit({ backupContacts: people }, meanwhile);
    expect(placesOf(result)).toBe('ben 3,dora 1,emil 2');
    expect(own).toMatchObject({
      'userInfos/cleo/backupForAlarms/alarm-1': null,
      'userInfos/emil/backupForAlarms/alarm-1': previous.date,
    });
  });

  test('keeps who joined, and lets nobody back in who left', () => {
    const fred = createTestParticipant('fred', { order: 1, responseStatus: 'Accept' });
    const { result } = edit({ backupContacts: [ben, cleo] }, { ...previous, backupContacts: [ben, dora, fred] });
    expect(answersOf(result)).toEqual(['ben Accept', 'fred Accept']);
  });

  test('leaves whoever has gone from the group silent, also in another place', () => {
    const inGroup = (...members: AlarmParticipant[]): Alarm => ({
      ...previous,
      ...{ backupContacts: [], backupGroup: { id: 'family', name: 'Family', members } },
    });
    const { backupGroup } = inGroup({ ...ben, order: 2 }, { ...cleo, order: 1 });
    const gone = inGroup({ ...ben, order: 2, state: 'inactive' }, { ...cleo, order: 1 });
    const { result } = edit({ backupGroup }, gone, inGroup(ben, cleo));
    expect(getActivePeople(result)).toMatchObject([{ id: 'cleo', order: 1 }]);
  });

  test('does not keep an alarm silent that got a new time', () => {
    const done = { ...previous, status: false };
    expect(edit(nineOClock, done)).toMatchObject({
      result: { status: true },
      others: [{ 'alarmActions/alarm-1/alarmStatusChanges/key': { timestamp: change.time, status: true } }],
    });
    expect(edit({ name: 'Walk' }, done).result.status).toBe(false);
    expect(edit({ name: 'Walk' }, previous, done).others).toEqual([]); // whoever switched it on, this edit did not
  });
});

test.each<[string, Partial<Alarm>, boolean]>([
  ['another time', nineOClock, true],
  ['another rule', { repeat: '2' }, true],
  ['another end', { endDate: at('30T23:59') }, false],
  ['another name', { name: 'Walk' }, false],
])('%s deletes the answers to occurrences: %j', (_, changes, isDeleted) => {
  expect('alarmActions/alarm-1' in edit(changes).own).toBe(isDeleted);
});

test('an edit that is sent twice leaves alone what was answered in between', () => {
  const { result } = edit(nineOClock);
  const accepted = { ...result, backupContacts: [{ ...ben, seenOn: 9 }, cleo, dora] };
  const again = edit(nineOClock, accepted);
  expect(again.own).not.toHaveProperty(['alarmActions/alarm-1']);
  expect(again.result).toEqual(accepted);
});

test.each([
  ['knows that it was off', false],
  ['has not heard of it', true],
])('an alarm that begins anew asks everybody again, once, if the backend %s', (_, status) => {
  setWorld('2026-06-10T18:00+02:00');
  const declined: Alarm = { ...previous, backupContacts: [ben, { ...cleo, responseStatus: 'Decline' }] };
  const off = { ...declined, status: false };
  const on = changeParticipants({ ...beginAnew(off), status: true }, askAgain);
  const { own, result } = edit(on, { ...declined, status }, off);
  expect(result).toMatchObject({ status: true, date: at('11T08:00'), dateString: '2026-06-11 08:00' });
  expect(answersOf(result)).toEqual(['ben Not Responded', 'cleo Not Responded']);
  expect(result.backupContacts[0]?.seenOn).toBeUndefined();
  expect(own).not.toHaveProperty(['alarmActions/alarm-1']); // its history goes on

  const answered = { ...result, backupContacts: [ben, cleo] };
  expect(edit(on, answered, off).result.backupContacts).toEqual([ben, cleo]);
  expect(edit(on, { ...answered, status: false }, off).result.backupContacts).toEqual([ben, cleo]);
});

test('a group in place of contacts is found by its members, and by the rules', () => {
  const family = { id: 'family', name: 'Family', members: [ben, createTestParticipant('emil', { order: 2 })] };
  const { own, others, result } = edit({ backupGroup: family, backupContacts: [] });
  expect(result.backupGroup?.members.map(({ responseStatus }) => responseStatus)).toEqual(['Accept', 'Not Responded']);
  expect(own).toMatchObject({ 'alarms/alarm-1/groupId': 'family', 'userInfos/ben/backupForAlarms/alarm-1': null });
  expect(others).toEqual([{ 'groupInfos/family/backupForAlarms/alarm-1': previous.date }]);
});

test('a buddy is asked again about another time, also after declining', () => {
  const buddy: Alarm = {
    ...createTestAlarm({ type: 'Recipient', cascadingAlarmInterval: null, recipientAlarmInterval: '15mins' }),
    recipient: { ...ben, responseStatus: 'Decline' },
  };
  expect(edit({ name: 'Walk' }, buddy, buddy).result.recipient?.responseStatus).toBe('Decline');
  expect(edit(nineOClock, buddy, buddy).result.recipient?.responseStatus).toBe('Not Responded');
});

test('an edited copy of a shared alarm stops following it, and what was shared of it is told', () => {
  const parentLink = { url: 'https://link', alarmId: 'parent', creatorName: 'Ben', creatorId: 'ben' };
  const copy = { ...createTestAlarm({ parentLink, link: { url: 'https://own', subscribers: { emil: 'copy-1' } } }) };
  const { result, others } = edit({ name: 'Walk' }, copy, copy);
  expect(result.parentLink).toBeUndefined();
  expect(others.map((update) => Object.keys(update))).toEqual([
    ['alarms/parent/link/subscribers/anna', 'alarms/parent/lastUpdatedAt'],
    ['userInfos/emil/alerts/alarm-1'],
  ]);
});
