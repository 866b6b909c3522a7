import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Alarm } from '../records/alarm.ts';
import { createTestAlarm } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { copySharedAlarm, isOutdated, refreshCopy } from './followedCopy.ts';

/** Anna shares from Berlin, Ben follows in New York, where it is 3:00. */
beforeEach(() => setWorld('2026-06-10T09:00+02:00', 'ben', 'America/New_York'));
afterEach(() => void vi.restoreAllMocks());

const berlin = (time: string) => Date.parse(`2026-${time}+02:00`);
const newYork = (time: string) => Date.parse(`2026-${time}-04:00`);
const link = { url: 'https://link' };
const relative = { link: { ...link, relativeTimezone: true } };
const creator = { name: 'Ben', formattedMobileNumberWithCC: '1' };
const createShared = (changes: Partial<Alarm>) =>
  createTestAlarm({ link, dateString: '2026-06-01 08:00', cascadingAlarmInterval: '30mins', ...changes });
const copy = (changes: Partial<Alarm>) => copySharedAlarm(createShared(changes), link, creator);
const once = (date: number, dateString: string): Partial<Alarm> => ({ date, dateString, repeatType: '', repeat: '' });

const pinned = { creatorTimezone: 'Europe/Berlin', timezoneSetting: 'explicit' };
const following = { creatorTimezone: 'America/New_York', timezoneSetting: 'device', creatorTimezoneOffset: 240 };

test.each<[what: string, shared: Partial<Alarm>, expected: object | undefined]>([
  [
    'repeats, at the same moments',
    { endDate: berlin('07-01T20:00') },
    { ...pinned, date: berlin('06-11T08:00'), dateString: '2026-06-11 08:00', endDate: berlin('07-01T20:00') },
  ],
  [
    'repeats, at the same clock times up to its last ring',
    { ...relative, endDate: berlin('07-01T08:00') },
    { ...following, date: newYork('06-10T08:00'), dateString: '2026-06-10 08:00', endDate: newYork('07-01T08:00') },
  ],
  [
    'rings once, at the same moment',
    once(berlin('06-12T08:00'), '2026-06-12 08:00'),
    { ...following, date: berlin('06-12T08:00'), dateString: '2026-06-12 02:00' },
  ],
  [
    'rings once, at the same clock time, which is over in Berlin',
    { ...relative, ...once(berlin('06-10T08:00'), '2026-06-10 08:00') },
    { ...following, date: newYork('06-10T08:00'), dateString: '2026-06-10 08:00' },
  ],
  [
    'began when the clocks here left its time out',
    { ...relative, date: Date.parse('2026-03-08T02:30+01:00'), dateString: '2026-03-08 02:30' },
    { ...following, date: newYork('06-11T02:30'), dateString: '2026-06-11 02:30' },
  ],
  ['comes from the same zone', { creatorTimezone: 'America/New_York' }, following],
  ['is over', once(berlin('06-10T08:59'), '2026-06-10 08:59'), undefined],
  ['has ended', { endDate: berlin('06-10T08:30') }, undefined],
])('a copy of an alarm that %s', (_, shared, expected) => {
  const made = copy(shared);
  expect(made && { ...made, isFirst: made.firstAlarmDate === made.date }).toEqual(
    expected && expect.objectContaining({ ...expected, isFirst: true }),
  );
  expect(made && isOutdated(made, createShared(shared))).toBe(expected && false);
});

test('a copy that would be over where its follower is is none', () => {
  setWorld('2026-06-10T09:00+02:00', 'ben', 'Asia/Tokyo');
  expect(copy({ ...relative, ...once(berlin('06-10T10:00'), '2026-06-10 10:00') })).toBeUndefined();
});

test('a copy belongs to its follower, and says whose alarm it follows', () => {
  expect(
    copy({ notes: 'Pills', alarmPhotoUrl: 'https://photo', preReminderDuration: 60_000, status: false }),
  ).toMatchObject({
    ...{ name: 'Medicine', notes: 'Pills', alarmPhotoUrl: 'https://photo', preReminderDuration: 60_000, status: true },
    ...{ creator: 'ben', creatorName: 'Ben', type: 'Personal', source: 'createdByDeepLink', backupContacts: [] },
    parentLink: { url: 'https://link', alarmId: 'alarm-1', creatorName: 'Anna', creatorId: 'anna' },
  });
});

const moved = once(berlin('06-13T08:00'), '2026-06-13 08:00');

test.each<
  [what: string, own: Partial<Alarm>, shared: Partial<Alarm>, isSwitchedOff: boolean, expected: Partial<Alarm>]
>([
  ['done with, at its new time', { status: false }, moved, false, { status: true, dateString: '2026-06-13 02:00' }],
  ['switched off, at its new time', { status: false }, moved, true, { status: false, dateString: '2026-06-13 02:00' }],
  [
    'done with in advance, under its new name',
    { status: false },
    { name: 'Tea' },
    false,
    { status: false, name: 'Tea' },
  ],
  ['done with, moved to the past', { status: false }, once(berlin('06-10T08:00'), ''), false, { status: false }],
  [
    'with a photo and notes, without them',
    { notes: 'x', alarmPhotoUrl: 'x' },
    {},
    false,
    { notes: '', alarmPhotoUrl: '' },
  ],
])('a copy that rings once is refreshed: %s', (_, own, shared, isSwitchedOff, expected) => {
  const before = once(berlin('06-12T08:00'), '2026-06-12 08:00');
  const made = copy(before) ?? createTestAlarm();
  const now = createTestAlarm({ link, ...before, ...shared });
  expect(refreshCopy({ ...made, ...own }, now, isSwitchedOff)).toMatchObject({
    parentLink: made.parentLink,
    ...expected,
  });
});

test('a refresh goes by the zones of that moment, and leaves a missed ring where the time is the same', () => {
  const made = copy({}) ?? createTestAlarm();
  setWorld('2026-06-12T09:00+02:00', 'ben', 'America/New_York');
  const shared = createTestAlarm({ link, name: 'Tea' });
  expect(refreshCopy(made, shared, false)).toMatchObject({ ...pinned, name: 'Tea', date: berlin('06-11T08:00') });

  setWorld('2026-06-12T09:00+02:00', 'ben', 'Europe/Berlin');
  expect(refreshCopy(made, shared, false)).toMatchObject({ timezoneSetting: 'device', date: berlin('06-13T08:00') });
});
