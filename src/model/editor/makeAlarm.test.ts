import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { hasAlarmExpired } from '../alarm/currentOccurrence.ts';
import { createAlarmObject } from '../alarm/storedForm.ts';
import type { Alarm } from '../records/alarm.ts';
import { getOccurrenceAfter } from '../rings/occurrences.ts';
import { session } from '../session.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { formatDate, getDateFromFormattedDateString } from '../time/texts.ts';
import { createDifference } from '../writes/difference.ts';
import { changeTimezone } from './clockTime.ts';
import type { AlarmForm } from './form.ts';
import { makeAlarm } from './makeAlarm.ts';
import { createForm } from './newForm.ts';
import { getDurationTillNextRing } from './nextRing.ts';
import { fillForm } from './fillForm.ts';
import { findRefusals } from './refusals.ts';
import { readTime } from './readTime.ts';

const anna = { name: 'Anna', formattedMobileNumberWithCC: '+49 30 1234567' };
const now = '2026-06-11T12:00+02:00';

beforeEach(() => setWorld(now));
afterEach(() => vi.restoreAllMocks());

const shownAt = (alarm: Alarm) => formatDate('ddd YYYY-MM-DD HH:mm', fillForm(alarm).date);

function edit(stored: Alarm, change: (form: AlarmForm) => Partial<AlarmForm> = () => ({}), opened = stored): Alarm {
  const shown = fillForm(opened);
  return makeAlarm({ ...shown, ...change(shown) }, anna, { shown, stored });
}

const MARKS = ['lastUpdatedAt', 'release', 'creationMode'];

function ringsOf(alarm: Alarm): (number | undefined)[] {
  const first = getOccurrenceAfter(alarm, session.now());
  const second = first && getOccurrenceAfter(alarm, first);
  return [first, second, second && getOccurrenceAfter(alarm, second)];
}

/** The fields that differ when stored, without the marks of every saving. */
function changesOf(before: Alarm, after: Alarm): string[] {
  const changes = createDifference('alarm', createAlarmObject(before), createAlarmObject(after));
  return Object.keys(changes).flatMap((path) => (MARKS.includes(path.slice(6)) ? [] : path.slice(6)));
}

const ben = createTestParticipant('ben', { order: 1, responseStatus: 'Accept', seenOn: 1, deliveredOn: 1 });
const cleo = createTestParticipant('cleo', { order: 2, responseStatus: 'Decline' });
const own = { ringerSettings: { volume: 20 }, preReminderDuration: 60_000 };

const people: Partial<Alarm>[] = [
  { type: 'Personal', backupContacts: [cleo, { ...ben, ...own }] },
  { type: 'Group', cascadingAlarmInterval: null, backupGroup: { id: 'g', name: 'Us', members: [cleo, ben] } },
  { type: 'Recipient', cascadingAlarmInterval: null, recipientAlarmInterval: '15mins', recipient: ben },
  { type: 'Recipient', cascadingAlarmInterval: null, recipientAlarmInterval: 'noReminder', recipient: cleo },
];

// At these times of day the creator of a buddy alarm is reminded on the same day, or on the next.
const times = ['08:00', '00:05'];
const zones = ['Europe/Berlin', 'Asia/Tokyo', 'America/Los_Angeles'];

test.each<[string, Pick<Alarm, 'repeatType' | 'repeat'>, string]>([
  ['once', { repeatType: '', repeat: '' }, '2026-06-20'],
  ['daily', { repeatType: 'days', repeat: '1' }, '2026-06-01'],
  ['on odd days', { repeatType: 'days', repeat: 'oddNumberedDays:every_sat,every_mon' }, '2026-06-01'],
  ['on weekdays', { repeatType: 'daysOfWeek', repeat: 'every_mon,every_thu' }, '2026-06-01'],
  ['every second week', { repeatType: 'weeks', repeat: '2' }, '2026-06-01'],
  ['hourly', { repeatType: 'everyNHours', repeat: '8:0:20:0:3:every_mon,every_fri' }, '2026-06-01'],
  ['every 90 minutes', { repeatType: 'hoursAndMinutes', repeat: '8:0:20:0:90:every_fri' }, '2026-06-01'],
  ['round the clock', { repeatType: 'everyMHoursNMinutes', repeat: '5:30' }, '2026-06-01'],
  ['monthly on the 31st', { repeatType: 'monthly', repeat: '' }, '2026-05-31'],
  ['on the last day', { repeatType: 'months', repeat: 'lastDayOfMonth' }, '2026-05-31'],
  ['on the first Monday', { repeatType: 'months', repeat: 'dayOfWeekInMonth:1:monday' }, '2026-06-01'],
  ['every third month', { repeatType: 'months', repeat: '3' }, '2026-05-31'],
  ['in leap years', { repeatType: 'yearly', repeat: '' }, '2024-02-29'],
  ['on a last Friday', { repeatType: 'years', repeat: 'lastDayOfWeekInMonth:friday:march' }, '2026-03-27'],
  ['never, for want of an interval', { repeatType: 'weeks', repeat: '0' }, '2026-06-01'],
])('an alarm that rings %s is saved as it was, and shown as it rings', (_, repetition, day) => {
  const settings = times.flatMap((time) => people.map((taking) => ({ dateString: `${day} ${time}`, ...taking })));
  for (const creatorTimezone of zones) {
    for (const { dateString, ...taking } of settings) {
      const date = getDateFromFormattedDateString(dateString, creatorTimezone) ?? 0;
      const time = { dateString, date, firstAlarmDate: date, creatorTimezone };
      const pinned = createTestAlarm({ ...repetition, ...taking, ...time, timezoneSetting: 'explicit' });
      for (const phoneTimezone of zones) {
        setWorld(now, 'anna', phoneTimezone);
        const following: Alarm = { ...pinned, timezoneSetting: 'device' };
        expect(changesOf(pinned, edit(pinned))).toEqual([]);
        expect(changesOf(following, edit(following))).toEqual([]);
        expect(ringsOf({ ...pinned, ...readTime(fillForm(pinned)) })).toEqual(ringsOf(pinned));
      }
    }
  }
});

const at = (time: string, timezone = 'Europe/Berlin') => getDateFromFormattedDateString(time, timezone) ?? 0;
const once = (time: string, timezone?: string): Partial<Alarm> => ({
  ...{ repeatType: '', repeat: '', date: at(time, timezone) },
  ...(timezone && { creatorTimezone: timezone, timezoneSetting: 'explicit' }),
});
const hourly = { repeatType: 'everyNHours', repeat: '8:0:20:0:2:every_mon,every_thu' } as const;
const mondayInTokyo: Partial<Alarm> = {
  ...{ repeatType: 'daysOfWeek', repeat: 'every_mon', date: at('2026-06-01 01:00', 'Asia/Tokyo') },
  ...{ creatorTimezone: 'Asia/Tokyo', timezoneSetting: 'explicit' },
};
const forBen: Partial<Alarm> = { type: 'Recipient', recipientAlarmInterval: '15mins', recipient: ben };

test.each<[string, Partial<Alarm>, string]>([
  ['an hourly alarm at the start of its day', hourly, 'Thu 2026-06-11 08:00'],
  ['an alarm of another zone at its own clock time', mondayInTokyo, 'Mon 2026-06-15 01:00'],
  ['a buddy alarm at the time of the buddy', { ...forBen, ...once('2026-06-20 08:15') }, 'Sat 2026-06-20 08:00'],
  ['a ring of 11 hours ago as it was', once('2026-06-11 01:00'), 'Thu 2026-06-11 01:00'],
  ['a ring of 13 hours ago at its next clock time', once('2026-06-10 23:00'), 'Thu 2026-06-11 23:00'],
  // In Tokyo it is 19:00 now.
  ['the same in another zone', once('2026-06-10 18:00', 'Asia/Tokyo'), 'Fri 2026-06-12 18:00'],
])('opens %s', (_, changes, shown) => {
  expect(shownAt(createTestAlarm(changes))).toBe(shown);
});

describe('an edit', () => {
  const alarm = createTestAlarm({
    ...hourly,
    backupContacts: [ben, cleo],
    ...{ joinLink: 'join', enterpriseAlertIncident: { enterpriseAccountId: 'a', alertId: 'b', incidentId: 'c' } },
  });
  const answersOf = ({ backupContacts }: Alarm) =>
    backupContacts.map(({ id, order, responseStatus }) => `${id} ${order} ${responseStatus}`);

  test('of the title changes the title, and loses nothing that others did meanwhile', () => {
    const accepted = { ...cleo, ...own, responseStatus: 'Accept', seenOn: 5 } as const;
    const stored: Alarm = { ...alarm, notes: 'From the other phone', backupContacts: [ben, accepted] };
    const edited = edit(stored, () => ({ name: ' Walk ' }), alarm);
    expect(changesOf(stored, edited)).toEqual(['name']);
    expect(edited.name).toBe('Walk');
  });

  test('of an alarm that rang long ago has it ring at the time shown', () => {
    expect(edit(createTestAlarm(once('2026-06-10 23:00'))).date).toBe(at('2026-06-11 23:00'));
    expect(edit(createTestAlarm(once('2026-06-11 01:00'))).date).toBe(at('2026-06-11 01:00'));
  });

  test('switches the alarm on, makes it a normal one, and ends following', () => {
    const parentLink = { url: 'https://link', alarmId: 'parent', creatorName: 'Ben', creatorId: 'ben' };
    const off: Alarm = { ...alarm, status: false, creationMode: 'quickAlarm', parentLink };
    expect(edit(off)).toMatchObject({ status: true, creationMode: 'normalAlarm', parentLink: null });
  });

  test.each<[string, (form: AlarmForm) => Partial<AlarmForm>, string[]]>([
    ['another time', ({ date }) => ({ date: date + 60_000 }), ['ben 1 Not Responded', 'cleo 2 Decline']],
    [
      'the same clock time elsewhere',
      (form) => changeTimezone(form, 'Asia/Tokyo'),
      ['ben 1 Not Responded', 'cleo 2 Decline'],
    ],
    ['another interval', () => ({ cascadingAlarmInterval: '30mins' }), ['ben 1 Not Responded', 'cleo 2 Decline']],
    ['another end', () => ({ endDate: at('2030-01-01 23:59') }), ['ben 1 Accept', 'cleo 2 Decline']],
    [
      'people behind somebody who declined',
      ({ backupContacts }) => ({ backupContacts: [...backupContacts, createTestParticipant('dora')] }),
      ['ben 1 Accept', 'cleo 3 Decline', 'dora 2 Not Responded'],
    ],
    [
      'another order',
      ({ backupContacts }) => ({ backupContacts: [...backupContacts].reverse() }),
      ['cleo 2 Decline', 'ben 1 Accept'],
    ],
  ])('to %s keeps or resets the answers', (_, change, answers) => {
    expect(answersOf(edit(alarm, change))).toEqual(answers);
  });

  test('asks a buddy again who rings at another time, also if the creator does not', () => {
    const stored = createTestAlarm({ ...forBen, recipient: { ...ben, responseStatus: 'Decline' } });
    const answerAfter = (change: (form: AlarmForm) => Partial<AlarmForm>) =>
      edit(stored, change).recipient?.responseStatus;
    expect(answerAfter(() => ({ name: 'Walk' }))).toBe('Decline');
    expect(answerAfter(({ date }) => ({ date: date - 15 * 60_000, recipientAlarmInterval: '30mins' }))).toBe(
      'Not Responded',
    );
  });

  test('of the end ends the alarm with that day in its own zone', () => {
    const endDate = at('2026-07-06 23:59');
    expect(edit(createTestAlarm(mondayInTokyo), () => ({ endDate })).endDate).toBe(
      at('2026-07-06 23:59', 'Asia/Tokyo'),
    );
  });
});

test('what the editor says of an alarm whose time has begun today is what is saved', () => {
  const today = { ...forBen, date: at('2026-06-11 12:05') }; // the buddy rang at 11:50
  const form = { ...fillForm(createTestAlarm(today)), date: at('2026-06-11 11:50') };
  const saved = [makeAlarm(form, anna), edit(createTestAlarm({ ...today, status: false }))];
  for (const alarm of saved) {
    expect(alarm).toMatchObject({ date: at('2026-06-12 12:05'), dateString: '2026-06-12 12:05' });
    expect(getDurationTillNextRing(alarm)).toBe('1 day 5 minutes');
    expect(hasAlarmExpired(alarm, {})).toBe(false);
  }
  const endDate = at('2026-06-11 23:59');
  const ended = [makeAlarm({ ...form, endDate }, anna), edit(createTestAlarm({ ...today, endDate, status: false }))];
  expect(ended.map((alarm) => findRefusals(alarm))).toEqual([
    ['noOccurrenceForThisAlarmAsPerEndDate'],
    ['noOccurrenceForThisAlarmAsPerEndDate'],
  ]);
});

test('an alarm that no longer repeats has no end', () => {
  const endDate = at('2026-07-01 23:59');
  const alarm = createTestAlarm({ endDate });
  const rings = once('2026-06-20 08:00');
  expect(edit(alarm, () => ({ repeatType: '', repeat: '', date: at('2026-06-20 08:00') })).endDate).toBe(0);
  expect(edit({ ...alarm, ...rings }, () => ({ name: 'Walk' })).endDate).toBe(0);
  expect(fillForm({ ...alarm, ...rings }).endDate).toBe(0);
});

test('a buddy alarm is stored for its creator, who is reminded after midnight', () => {
  const form = { ...createForm('Recipient', { selectedContacts: [ben, cleo] }), date: at('2026-06-15 23:50') };
  const alarm = makeAlarm({ ...form, repeatType: 'daysOfWeek', repeat: 'every_mon' }, anna);
  expect(alarm).toMatchObject({ date: at('2026-06-16 00:05'), dateString: '2026-06-16 00:05', repeat: 'every_tue' });
  expect(alarm.recipient).toMatchObject({ id: 'ben', responseStatus: 'Not Responded', seenOn: null });
  expect(getDurationTillNextRing(alarm)).toBe('4 days 12 hours 5 minutes');
  expect(fillForm(alarm)).toMatchObject({ date: form.date, repeat: 'every_mon' });
});

test.each([
  ['10:29', '2026-06-11 11:00'],
  ['10:30', '2026-06-11 11:30'],
  ['23:40', '2026-06-12 00:30'],
])('a form opened at %s starts from %s', (time, date) => {
  setWorld(`2026-06-11T${time}+02:00`);
  const form = createForm('Group', { selectedContacts: [ben] });
  expect(form).toMatchObject({ date: at(date), backupContacts: [ben], cascadingAlarmInterval: null });
  expect(makeAlarm(form, anna)).toMatchObject({
    name: 'Group Event',
    creator: 'anna',
    historyStartDate: session.now(),
  });
});
