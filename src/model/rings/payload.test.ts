import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Alarm } from '../records/alarm.ts';
import { getDefaultRingerSettings } from '../alarm/ringerSettings.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { getMyAlarmNotificationInfo, getParticipantAlarmNotificationInfo } from './payload.ts';

beforeEach(() => setWorld('2026-06-10T07:00+02:00', 'ben'));
afterEach(() => vi.restoreAllMocks());

const OCCURRENCE = Date.parse('2026-06-10T08:00+02:00');
const MINUTE = 60_000;

test('a ring tells the phone whose it is, for which occurrence, and how it sounds for this user', () => {
  const own = { ringerSettings: { volume: 30, criticalAlertsVolume: 0 }, preReminderDuration: 10 * MINUTE };
  const alarm = createTestAlarm({
    backupContacts: [createTestParticipant('ben', { order: 2, ...own })],
    ringerSettings: { ...getDefaultRingerSettings(), volume: 90, vibrate: false },
    preReminderDuration: 5 * MINUTE,
    endDate: OCCURRENCE + 1000 * MINUTE,
  });
  expect(getParticipantAlarmNotificationInfo(alarm, OCCURRENCE + 30 * MINUTE, 'Mum')).toMatchObject({
    type: 'backupAlarm',
    alarmCreationMode: 'normalAlarm',
    date: alarm.date,
    alarmDate: OCCURRENCE + 30 * MINUTE,
    occurrenceDate: OCCURRENCE,
    alarmEndDate: OCCURRENCE + 1000 * MINUTE,
    cascadingAlarmInterval: 15 * MINUTE,
    volume: 30,
    vibrate: 'true',
    criticalAlertsVolume: 80,
    preReminderDuration: 10 * MINUTE,
    creatorName: 'Mum',
  });
  setWorld('2026-06-10T07:00+02:00', 'anna');
  const mine = getMyAlarmNotificationInfo(alarm, OCCURRENCE);
  expect(mine).toMatchObject({ type: 'alarm', occurrenceDate: OCCURRENCE, volume: 90, vibrate: 'false' });
  expect(mine).toMatchObject({ preReminderDuration: 5 * MINUTE });
  expect(mine).not.toHaveProperty('creatorName');
});

const buddy: Partial<Alarm> = { type: 'Recipient', recipient: createTestParticipant('ben') };

test.each<[string, Partial<Alarm>, mine: number | string, bens: number]>([
  ['30 minutes', { ...buddy, recipientAlarmInterval: '30mins' }, 30 * MINUTE, 30 * MINUTE],
  ['none stored', { ...buddy, recipientAlarmInterval: null }, 15 * MINUTE, 15 * MINUTE],
  ['no reminder', { ...buddy, recipientAlarmInterval: 'noReminder' }, 'noReminder', 0],
  ['no buddy', {}, 0, 0],
])('the interval of a buddy alarm: %s', (_, changes, mine, bens) => {
  const alarm = createTestAlarm(changes);
  expect(getMyAlarmNotificationInfo(alarm, OCCURRENCE).recipientAlarmInterval).toBe(mine);
  expect(getParticipantAlarmNotificationInfo(alarm, OCCURRENCE).recipientAlarmInterval).toBe(bens);
});

test.each<[Partial<Alarm>, mine: string, bens: string]>([
  [{ type: 'Personal' }, "It's time.", "It's time to remind Mum."],
  [{ type: 'Group' }, "It's time to confirm your participation.", "It's time to confirm your participation."],
  [buddy, "It's time to remind Ben.", "It's time - by Mum."],
  [
    { type: 'Group', creationMode: 'instantAlarm' },
    "It's time to confirm your participation.",
    'Your immediate attention is requested.',
  ],
])('%j says what is to be done', (changes, mine, bens) => {
  const alarm = createTestAlarm(changes);
  expect(getMyAlarmNotificationInfo(alarm, OCCURRENCE).shortAlarmAlert).toBe(mine);
  const info = getParticipantAlarmNotificationInfo(alarm, OCCURRENCE, 'Mum');
  expect(info.shortAlarmAlert).toBe(bens);
  expect(info.alarmAlert).toContain('Medicine');
});
