import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { SoundSource } from '../../platform/services';

/** A phone with its speaker, and what it says to the app. */
const phone = vi.hoisted(() => ({
  ringerMode: 2,
  volume: 0.8,
  playing: new Map<number, string>(),
  vibrations: 0,
  said: 0,
  tellAppState: (_state: 'active' | 'background') => {},
}));
vi.mock('../../platform/device', () => ({ device: { getPackageId: () => 'app.quorel' } }));
vi.mock('../../platform/media/sound', () => ({
  sound: {
    async play({ type, value }: SoundSource, { loop }: { loop: boolean }) {
      const id = phone.playing.size + 1;
      phone.playing.set(id, `${type} ${value}${loop ? ', looped' : ''}`);
      return id;
    },
    stop: (id: number) => phone.playing.delete(id),
    vibrate: () => (phone.vibrations += 1),
    stopVibration: () => {},
  },
}));
vi.mock('../../platform/notifications/plannedNotifications', () => ({ plannedNotifications: {} }));
vi.mock('../../platform/phone', () => ({
  now: () => Date.now(),
  on: (_event: string, listener: typeof phone.tellAppState) => {
    phone.tellAppState = listener;
    return () => {};
  },
  modules: {
    AlarmManagerModule: { cancelAlarm() {}, removeAlarmSnoozeCounts() {}, endRing() {} },
    DeviceState: { getRingerMode: async () => phone.ringerMode },
    AudioManager: {
      setMediaVolume: async (volume: number) => (phone.volume = volume),
      checkIfFileExists: async (path: string) => path === '/music/melody.mp3',
      speak: async () => (phone.said += 1),
    },
  },
}));
const { endRing, playNotificationSound, soundBeforeRing, startRingSound } = await import('./ringSound');
const { cancelNotifications } = await import('./AlarmManager');

beforeEach(() => {
  vi.useFakeTimers();
  Object.assign(phone, { ringerMode: 2, vibrations: 0, said: 0 });
});
afterEach(() => {
  ['tablets', 'walk'].forEach(endRing);
  vi.useRealTimers();
});
afterAll(() => void vi.resetModules()); // other tests play the phone in another way

const RAW = 'android.resource://app.quorel/raw';
const ring = {
  alarmId: 'tablets',
  alarmName: 'Tablets',
  ringtonePath: `${RAW}/beeps`,
  ringtoneDuration: 60_000,
  volume: 50,
  vibrate: 'true',
  ringOnVibrate: 'false',
  announceAlarmName: 'true',
} as const;
const pass = (time: number) => vi.advanceTimersByTimeAsync(time);
const heard = () => [...phone.playing.values()];

test.each([
  ['a built-in one', `${RAW}/beeps`, /^inbuilt beeps, looped$/],
  ['any', 'random', /^inbuilt (?!random)\w+, looped$/],
  ['music that is named like a built-in one', '/music/melody.mp3', /^music \/music\/melody.mp3, looped$/],
  ['music that is gone', '/music/gone.mp3', /^inbuilt summer_soft, looped$/],
])('plays the chosen ringtone: %s', async (_, ringtonePath, expected) => {
  startRingSound({ ...ring, ringtonePath });
  await pass(0);
  expect(heard()).toEqual([expect.stringMatching(expected)]);
  expect(phone.volume).toBe(0.5);
});

test.each([
  ['silent', 0, 'false', 0],
  ['silent, but the alarm rings all the same', 0, 'true', 1],
  ['on vibration', 1, 'false', 0],
] as const)('the phone is %s', async (_, ringerMode, ringOnVibrate, tunes) => {
  phone.ringerMode = ringerMode;
  startRingSound({ ...ring, ringOnVibrate });
  await pass(0);
  expect([heard().length, phone.said, phone.vibrations]).toEqual([tunes, tunes, 1]);
});

test('it sounds as long as the alarm is to ring', async () => {
  startRingSound(ring);
  await pass(59_000);
  expect(heard()).toHaveLength(1);
  expect(phone.vibrations).toBeGreaterThan(10);
  await pass(4000);
  expect(heard()).toEqual([]);
});

test.each<[what: string, act: () => unknown, tunes: number]>([
  ['its page closes', () => endRing('tablets'), 0],
  ['the page of another one closes', () => endRing('walk'), 1],
  ['it is settled elsewhere', () => cancelNotifications('tablets'), 0],
  ['another one is settled', () => cancelNotifications('walk'), 1],
  ['the phone takes over', () => phone.tellAppState('background'), 0],
  ['a message arrives', playNotificationSound, 1],
  ['another alarm will ring soon', () => soundBeforeRing({ ...ring, alarmId: 'walk', ringtonePath: 'random' }), 1],
])('a ringing alarm when %s', async (_, act, tunes) => {
  startRingSound(ring);
  await pass(0);
  await act();
  await pass(0);
  expect(heard()).toEqual(Array.from({ length: tunes }, () => 'inbuilt beeps, looped'));
});

test('a notice before the alarm does not silence the alarm itself when it is closed late', async () => {
  const closeNotice = soundBeforeRing(ring);
  await pass(0);
  startRingSound(ring);
  closeNotice?.();
  await pass(0);
  expect(heard()).toHaveLength(1);
});
