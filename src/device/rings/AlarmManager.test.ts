import { Temporal } from 'temporal-polyfill';
import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import { session } from '../../model/session';
import type { NotificationInfo } from '../../platform/modules';
import * as AlarmManager from './AlarmManager';

const calls = vi.hoisted((): unknown[][] => []);
vi.mock('../../platform/device', () => ({ device: { getPackageId: () => 'app.quorel' } }));
vi.mock('../../platform/notifications/plannedNotifications', () => ({ plannedNotifications: {} }));
vi.mock('../../platform/phone', () => {
  const record =
    (name: string) =>
    (...args: unknown[]) =>
      calls.push([name, ...args]);
  return { modules: { AlarmManagerModule: new Proxy({}, { get: (_, name) => record(String(name)) }) } };
});

beforeEach(() => {
  calls.length = 0;
  Object.assign(GlobalConfig, { uid: 'anna', username: 'Anna' });
});
afterEach(() => {
  Object.assign(GlobalConfig, { uid: undefined, username: undefined, alarmRingtone: undefined });
});
afterAll(() => void vi.resetModules()); // other tests play the phone in another way

const FIRE_DATE = Date.UTC(2026, 11, 23, 7);
const daily = { repeatType: 'days', repeat: '1', creatorTimezone: 'Asia/Tokyo' };
const melody = { label: 'Melody', value: 'melody', type: 'inbuilt' } as const;
const info: NotificationInfo = {
  alarmId: 'a1',
  alarmName: 'Tablets',
  alarmCreationMode: 'normalAlarm',
  type: 'alarm',
  alarmType: 'Personal',
  alarmDate: FIRE_DATE,
  date: FIRE_DATE,
  occurrenceDate: FIRE_DATE,
  cascadingAlarmInterval: 0,
  recipientAlarmInterval: 0,
  alarmRingtone: melody,
  vibrate: 'true',
  volume: 80,
  version: 8,
  preReminderDuration: 0,
  ringtoneDuration: 60_000,
  alarmEndDate: 0,
  autoSnooze: 'false',
  autoSnoozeDuration: 600_000,
  autoSnoozeCount: 3,
  ringOnVibrate: 'true',
  announceAlarmName: 'false',
  criticalAlerts: 'false',
  criticalAlertsVolume: 80,
};
const added = { uid: 'anna', username: 'Anna', ringtonePath: 'android.resource://app.quorel/raw/melody' };
const request = { ...info, ...daily, ...added, fireDate: FIRE_DATE };
const snooze = { ...request, repeatType: '', repeat: '', creatorTimezone: session.timezone() };
/** The creator of this buddy alarm does not want to be reminded; the buddy's own request carries 0. */
const unreminded: NotificationInfo = { ...info, alarmType: 'Recipient', recipientAlarmInterval: 'noReminder' };
const keepSnooze = { cancelSnooze: false };
const cancelled = [
  ['cancelAlarm', 'a1'],
  ['removeAlarmSnoozeCounts', 'a1'],
];

test.each<[what: string, run: () => void, expected: unknown[][]]>([
  [
    'a new ring replaces the main ring and ends a snooze',
    () => AlarmManager.scheduleNotification(FIRE_DATE, daily, info),
    [
      ['cancelSnoozeAlarm', 'a1'],
      ['removeAlarmSnoozeCounts', 'a1'],
      ['scheduleAlarm', request],
    ],
  ],
  [
    'a snooze may go on',
    () => AlarmManager.scheduleNotification(FIRE_DATE, daily, info, keepSnooze),
    [['scheduleAlarm', request]],
  ],
  [
    'an alarm without a further time loses its ring',
    () => AlarmManager.scheduleNotification(undefined, daily, info),
    [
      ['cancelOnlyAlarm', 'a1'],
      ['cancelSnoozeAlarm', 'a1'],
      ['removeAlarmSnoozeCounts', 'a1'],
    ],
  ],
  [
    'and keeps its snooze where told so',
    () => AlarmManager.scheduleNotification(0, daily, info, keepSnooze),
    [['cancelOnlyAlarm', 'a1']],
  ],
  [
    'a snooze rings once and leaves the main ring alone',
    () => AlarmManager.scheduleSnoozeNotification(FIRE_DATE, info),
    [['scheduleSnoozeAlarm', snooze]],
  ],
  [
    'who wants no reminder of a buddy gets none',
    () => AlarmManager.scheduleNotification(FIRE_DATE, daily, unreminded, keepSnooze),
    cancelled,
  ],
  ['nor by a snooze', () => AlarmManager.scheduleSnoozeNotification(FIRE_DATE, unreminded), cancelled],
  [
    'an instant alarm rings at once and cancels nothing',
    () => AlarmManager.ringInstantAlarm(FIRE_DATE, daily, info),
    [['ringInstantAlarm', request]],
  ],
  ['an instant alarm needs a time', () => AlarmManager.ringInstantAlarm(null, daily, info), []],
])('%s', (_what, run, expected) => {
  run();
  expect(calls).toEqual(expected);
});

test('the phone finds every kind of ringtone', () => {
  const music = { label: 'Song', value: '/music/song.mp3', type: 'music' } as const;
  const random = { label: 'Random', value: 'random', type: 'inbuilt' } as const;
  const ringWith = (alarmRingtone?: NotificationInfo['alarmRingtone']) =>
    AlarmManager.ringInstantAlarm(FIRE_DATE, daily, { ...info, alarmRingtone });
  ringWith(music);
  ringWith(random);
  ringWith();
  GlobalConfig.alarmRingtone = melody;
  ringWith();
  AlarmManager.updateRingtonePreferences(music);
  AlarmManager.updateRingtonePreferences(random);
  const paths = calls.map(([, sent]) => (typeof sent === 'string' ? sent : Object(sent).ringtonePath));
  expect(paths).toEqual([
    '/music/song.mp3',
    'random',
    'android.resource://app.quorel/raw/summer_soft',
    'android.resource://app.quorel/raw/melody',
    '/music/song.mp3',
    'android.resource://app.quorel/raw/random',
  ]);
});

test('a phone without updates hears of Kyiv by the name that it knows', async () => {
  const { toZonedDateTimeISO } = Temporal.Instant.prototype;
  const knowKiev = vi.spyOn(Temporal.Instant.prototype, 'toZonedDateTimeISO').mockImplementation(function (
    this: Temporal.Instant,
    zone,
  ) {
    if (zone === 'Europe/Kyiv') throw new RangeError('Unknown zone');
    return toZonedDateTimeISO.call(this, zone);
  });
  vi.resetModules(); // the names that this phone knows are looked up once
  const { scheduleNotification } = await import('./AlarmManager');
  scheduleNotification(FIRE_DATE, { ...daily, creatorTimezone: 'Europe/Kyiv' }, info, keepSnooze);
  expect(calls).toEqual([['scheduleAlarm', expect.objectContaining({ creatorTimezone: 'Europe/Kiev' })]]);
  knowKiev.mockRestore();
});
