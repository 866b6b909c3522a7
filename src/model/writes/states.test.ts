import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MSEC_IN_DAY } from '../../core/constants/alarm.ts';
import type { Alarm } from '../records/alarm.ts';
import { session } from '../session.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { createFirebaseObjectForAddAlarm } from './addAlarm.ts';
import { createFirebaseObjectForAlarmStatus } from './alarmStatus.ts';
import { beginAnew } from './newTime.ts';
import { createFirebaseObjectForRestoreAlarm } from './restoreAlarm.ts';
import {
  createFirebaseObjectForNewTimezone,
  describeMoves,
  findAnswersLeftBehind,
  isOtherTime,
  moveAlarmToTimezone,
} from './timezone.ts';

const NOW = '2026-06-10T09:00+02:00';
const now = Date.parse(NOW);
const change = { time: now - 60_000, key: 'key' };

beforeEach(() => setWorld(NOW));
afterEach(() => vi.restoreAllMocks());

const ben = createTestParticipant('ben', { order: 1, responseStatus: 'Accept' });
const cleo = createTestParticipant('cleo', { order: 2, responseStatus: 'Decline' });
const family = { id: 'family', name: 'Family', members: [ben, cleo] };

test('a new alarm with a group is written before the list of the group, and only once', () => {
  const alarm = createTestAlarm({ type: 'Group', backupGroup: family });
  const { own, others } = createFirebaseObjectForAddAlarm(alarm);
  expect(own).toMatchObject({ 'alarms/alarm-1': { groupId: 'family' }, 'userInfos/anna/alarms/alarm-1': alarm.date });
  expect(others[0]).toEqual({ 'groupInfos/family/backupForAlarms/alarm-1': alarm.date });
  expect(createFirebaseObjectForAddAlarm(alarm, true).own).not.toHaveProperty(['alarms/alarm-1']);
});

const answer = (timestamp: number) => [{ timestamp, response: 'Done' as const, rescheduleAlarm: true }];
const answers = {
  '2026-06-10 08:00': { anna: answer(now - 3_000_000) },
  // Cleo's clock was a day ahead.
  '2026-06-10 09:10': { anna: answer(now - 120_000), ben: answer(now), cleo: answer(now + 86_400_000) },
};
const cleared = Object.fromEntries(
  ['anna', 'cleo'].map((uid) => [`alarmActions/alarm-1/alarmAcknowledgements/2026-06-10 09:10/${uid}`, null]),
);

test.each<[string, Partial<Alarm>, boolean, object[]]>([
  ['on, rings though it was marked done early', {}, true, [cleared]],
  ['on after the buddy rang, keeps its answer', { type: 'Recipient', recipientAlarmInterval: '15mins' }, true, []],
  ['off, keeps its answers', {}, false, []],
])('an alarm that is switched %s', (_, changes, status, others) => {
  const statusChange = { timestamp: change.time, status };
  expect(createFirebaseObjectForAlarmStatus(createTestAlarm(changes), statusChange, answers, 'key')).toEqual({
    own: {
      'alarms/alarm-1/status': status,
      'alarms/alarm-1/lastUpdatedAt': now,
      'alarmActions/alarm-1/alarmStatusChanges/key': statusChange,
    },
    others,
  });
});

test('an alarm that is switched on by a phone days behind keeps the answers of the days that are over for everybody', () => {
  vi.spyOn(session, 'clockDifference').mockReturnValue(5 * MSEC_IN_DAY);
  const lastDays = { '2026-06-08 08:00': { anna: answer(now - 2 * MSEC_IN_DAY) }, ...answers };
  const statusChange = { timestamp: change.time, status: true };
  const { others } = createFirebaseObjectForAlarmStatus(createTestAlarm(), statusChange, lastDays, 'key');
  const cleared = new Set(others.flatMap(Object.keys).map((path) => path.split('/')[3]));
  expect([...cleared]).toEqual(['2026-06-10 08:00', '2026-06-10 09:10']);
});

test('an alarm restored at a new time keeps its participants, and that time when its creator travels', () => {
  const parentLink = { url: 'https://link', alarmId: 'parent', creatorName: 'Ben', creatorId: 'ben' };
  const deleted = createTestAlarm({ dateString: '2026-06-01 08:00', status: false, backupContacts: [ben], parentLink });
  const date = Date.parse('2026-06-11T08:00+02:00');
  expect(createFirebaseObjectForRestoreAlarm(beginAnew(deleted), answers, change)).toEqual({
    own: {
      'alarms/alarm-1/date': date,
      'alarms/alarm-1/dateString': '2026-06-11 08:00',
      'alarms/alarm-1/firstAlarmDate': deleted.firstAlarmDate,
      'alarms/alarm-1/endDate': 0,
      'alarms/alarm-1/status': true,
      'alarms/alarm-1/isDeleted': null,
      'alarms/alarm-1/alarmDeletedTimestamp': null,
      'alarms/alarm-1/lastUpdatedAt': now,
      'recentlyDeletedAlarms/alarm-1': null,
      'userInfos/anna/recentlyDeletedAlarms/alarm-1': null,
      'userInfos/anna/alarms/alarm-1': date,
      'userInfos/ben/backupForAlarms/alarm-1': date,
    },
    others: [
      { 'alarmActions/alarm-1/alarmStatusChanges/key': { timestamp: change.time, status: true } },
      cleared,
      { 'alarms/parent/link/subscribers/anna': 'alarm-1', 'alarms/parent/lastUpdatedAt': now },
    ],
  });
});

const summer: Partial<Alarm> = { dateString: '2026-06-01 08:00' };
const winter: Partial<Alarm> = { date: Date.parse('2026-01-05T08:00+01:00'), dateString: '2026-01-05 08:00' };

test.each<[string, string, Partial<Alarm>, boolean | undefined]>([
  ['an hour away', 'Europe/London', summer, true],
  ['with the same time', 'Europe/Paris', summer, false],
  ["whose summer has the offset of Berlin's winter", 'Europe/London', { ...winter, creatorTimezoneOffset: -60 }, true],
  ['with the same time in winter only', 'Africa/Lagos', winter, true],
  ['that it is in already', 'Europe/Berlin', summer, undefined],
  ['while it is pinned to its own', 'Europe/London', { ...summer, timezoneSetting: 'explicit' }, undefined],
  ['without a known wall time', 'Europe/London', {}, undefined],
])('an alarm goes to a zone %s', (_, timezone, changes, isMoved) => {
  const moved = moveAlarmToTimezone(createTestAlarm({ backupContacts: [ben, cleo], ...changes }), timezone);
  expect(moved && isOtherTime(moved)).toBe(isMoved);
  const responses = moved?.after.backupContacts.map(({ responseStatus }) => responseStatus);
  expect(responses).toEqual(moved && [isMoved ? 'Not Responded' : 'Accept', 'Decline']);
});

test.each<[string, string, string, Partial<Alarm>, object]>([
  [
    'begins in winter and ends in summer',
    '2026-02-10T09:00+01:00',
    'Asia/Tokyo',
    {
      dateString: '2026-02-01 23:30',
      date: Date.parse('2026-02-01T23:30+01:00'),
      firstAlarmDate: Date.parse('2025-07-01T23:30+02:00'),
      endDate: Date.parse('2026-04-30T23:30+02:00'),
    },
    {
      date: Date.parse('2026-02-01T23:30+09:00'),
      firstAlarmDate: Date.parse('2025-07-01T23:30+09:00'),
      endDate: Date.parse('2026-04-30T23:30+09:00'),
    },
  ],
  [
    'began when the clocks there left its time out',
    '2026-06-10T09:00+02:00',
    'America/New_York',
    { dateString: '2026-03-08 02:30', date: Date.parse('2026-03-08T02:30+01:00') },
    { date: Date.parse('2026-03-09T02:30-04:00') },
  ],
])('in another zone an alarm keeps its clock times that %s', (_, time, timezone, changes, expected) => {
  setWorld(time);
  expect(moveAlarmToTimezone(createTestAlarm(changes), timezone)?.after).toMatchObject(expected);
});

test.each<[string, string, Partial<Alarm>[], object]>([
  ['far away', 'Asia/Tokyo', [summer, winter], { movedAlarmIds: ['0', '1'], isDstChange: false }],
  ['next door', 'Europe/Paris', [summer], { movedAlarmIds: [] }],
  [
    'without summer time, with alarms that are off or ring every hour',
    'Africa/Lagos',
    [winter, { ...winter, status: false }, { ...winter, repeatType: 'everyMHoursNMinutes', repeat: '1:0' }],
    { movedAlarmIds: ['0'], isDstChange: true, dstStart: false },
  ],
  [
    'in its summer',
    'Europe/Berlin',
    [{ ...winter, creatorTimezone: 'Africa/Lagos' }],
    { isDstChange: true, dstStart: true },
  ],
])('others hear of the alarms that ring at other times in a zone %s', (_, timezone, alarms, expected) => {
  const moves = alarms.map((changes, index) =>
    moveAlarmToTimezone(createTestAlarm({ id: `${index}`, ...changes }), timezone),
  );
  expect(describeMoves(moves.filter((move) => move !== undefined))).toMatchObject(expected);
});

test('whoever has skipped a morning the day before is not woken an hour after it', () => {
  setWorld('2026-06-10T08:30+02:00');
  const moved = moveAlarmToTimezone(createTestAlarm(summer), 'Europe/London');
  const skip = { timestamp: Date.parse('2026-06-09T18:00+02:00'), response: 'Skip', rescheduleAlarm: true } as const;
  const answers = { '2026-06-10 08:00': { anna: [skip] } };
  expect(moved && findAnswersLeftBehind(moved, answers, [], Date.parse('2026-06-10T08:30+02:00'))).toEqual([]);
});

test('in another zone an alarm starts and ends at the same wall times', () => {
  const alarm = createTestAlarm({ ...summer, endDate: Date.parse('2026-06-30T23:59+02:00'), backupContacts: [ben] });
  const date = Date.parse('2026-06-01T08:00-04:00');
  const moved = moveAlarmToTimezone(alarm, 'America/New_York');
  expect(moved && createFirebaseObjectForNewTimezone(moved)).toEqual({
    own: {
      'alarms/alarm-1/date': date,
      'alarms/alarm-1/firstAlarmDate': date,
      'alarms/alarm-1/endDate': Date.parse('2026-06-30T23:59-04:00'),
      'alarms/alarm-1/creatorTimezone': 'America/New_York',
      'alarms/alarm-1/creatorTimezoneOffset': 240,
      'alarms/alarm-1/backups/contacts/ben/responseStatus': 'Not Responded',
      'alarms/alarm-1/backups/contacts/ben/hadAccepted': true,
      'alarms/alarm-1/lastUpdatedAt': now,
      'userInfos/anna/alarms/alarm-1': date,
      'userInfos/ben/backupForAlarms/alarm-1': date,
    },
    others: [],
  });
});
