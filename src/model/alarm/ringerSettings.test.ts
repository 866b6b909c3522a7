import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { RingerSettings } from '../records/ringer.ts';
import { session } from '../session.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import {
  computeRingerSettings,
  getAlarmParticipantRingerSettings,
  getAndroidRingerSettingsLabel,
  getDefaultRingerSettings,
  getIosRingerSettingsLabel,
  getRandomRingtone,
} from './ringerSettings.ts';

const defaults = session.settings();

beforeEach(() => setWorld('2026-06-10T09:00+02:00'));
afterEach(() => vi.restoreAllMocks());

test("the user's choices count, also no and 0, but for a ring that would last no time", () => {
  vi.spyOn(session, 'settings').mockReturnValue({ ...defaults, volume: 0, vibrate: false, ringtoneDuration: 0 });
  const settings = getDefaultRingerSettings();
  expect(settings).toMatchObject({ volume: 0, vibrate: false, ringtoneDuration: 60_000, autoSnooze: true });
  expect(computeRingerSettings()).toEqual(settings);
});

test("a participant's own choices for an alarm lie over the general ones", () => {
  const ben = createTestParticipant('ben', { ringerSettings: { volume: 30 } });
  const alarm = createTestAlarm({ backupContacts: [ben] });
  expect(getAlarmParticipantRingerSettings(alarm)).toEqual(getDefaultRingerSettings());
  setWorld('2026-06-10T09:00+02:00', 'ben');
  expect(getAlarmParticipantRingerSettings(alarm)).toEqual({ ...getDefaultRingerSettings(), volume: 30 });
});

test.each<[Partial<RingerSettings>, string, string]>([
  [{ volume: 0, vibrate: true, criticalAlerts: false }, 'Vibrate', 'Summer Soft'],
  [{ volume: 0, vibrate: false }, 'Silent', 'Critical, 80% volume, Summer Soft'],
  [{ announceAlarmName: true }, '80% volume, Summer Soft, Announce Title', 'Critical, 80% volume, Summer Soft'],
  [
    { alarmRingtone: { label: 'Весёлые ноты', value: 'melody', type: 'inbuilt' }, criticalAlerts: false },
    '80% volume, Melody',
    'Melody',
  ],
  [
    { volume: 50, alarmRingtone: { label: 'The longest song of the whole year', value: 'x', type: 'music' } },
    '50% volume, The longest song of the w...',
    'Critical, 80% volume, The longest son...',
  ],
])('%j is labelled "%s" on Android and "%s" on iOS', (changes, android, ios) => {
  const settings = computeRingerSettings(changes);
  expect([getAndroidRingerSettingsLabel(settings), getIosRingerSettingsLabel(settings)]).toEqual([android, ios]);
});

test('a random ringtone is a sound', () => {
  const random = vi.spyOn(session, 'random');
  const drawn = [0, 0.5, 0.999].map((chance) => {
    random.mockReturnValue(chance);
    return getRandomRingtone().value;
  });
  expect(drawn).toEqual(['beeps', 'melody', 'old_school_ring']);
});
