import { beforeEach, expect, test, vi } from 'vitest';
import type { RingRequest } from '../../src/platform/modules.ts';
import { makeAlarmManager } from './alarmManager.ts';
import { openPreferences } from './alarmPreferences.ts';
import type { Memory } from '../memory.ts';
import { openRinging } from './ringing.ts';
import { openRings, type Rings, type Slot } from './rings.ts';

const MINUTE = 60_000;
const SEVEN = Date.UTC(2026, 11, 22, 7);

let time = SEVEN - 60 * MINUTE;
let memory: Memory;
/** What came of the rings, by minutes after seven. */
let heard: string[];
const now = (): number => time;

beforeEach(() => {
  time = SEVEN - 60 * MINUTE;
  heard = [];
  const texts = new Map<string, string>();
  memory = {
    read: (name, absent) => JSON.parse(texts.get(name) ?? JSON.stringify(absent)),
    write: (name, value) => void texts.set(name, JSON.stringify(value)),
  };
});

const request = (change: Partial<RingRequest> = {}): RingRequest => ({
  alarmId: 'tablets',
  alarmName: 'Blood pressure tablets',
  alarmCreationMode: 'normalAlarm',
  type: 'alarm',
  alarmType: 'Personal',
  cascadingAlarmInterval: 0,
  recipientAlarmInterval: 0,
  alarmRingtone: { label: 'Summer', value: 'summer_soft', type: 'inbuilt' },
  vibrate: 'true',
  volume: 80,
  version: 8,
  preReminderDuration: 0,
  ringtoneDuration: MINUTE,
  alarmEndDate: 0,
  autoSnooze: 'false',
  autoSnoozeDuration: 5 * MINUTE,
  autoSnoozeCount: 2,
  ringOnVibrate: 'true',
  announceAlarmName: 'false',
  criticalAlerts: 'false',
  criticalAlertsVolume: 80,
  fireDate: SEVEN,
  alarmDate: SEVEN,
  date: SEVEN,
  occurrenceDate: SEVEN,
  repeat: '',
  repeatType: '',
  creatorTimezone: 'UTC',
  uid: 'anna',
  username: 'Anna',
  ringtonePath: 'summer_soft',
  ...change,
});

const note = (what: string) => (ring: RingRequest) => void heard.push(`${what} ${(ring.fireDate - SEVEN) / MINUTE}`);
const openPhone = () => openRings({ memory, now, ring: note('ring'), miss: note('miss'), preRemind: note('before') });

const passMinutes = (rings: Rings, minutes: number[]): void => {
  for (const minute of minutes) {
    time = SEVEN + minute * MINUTE;
    rings.ringDue();
  }
};

const put = (slot: Slot, change?: Partial<RingRequest>) => (rings: Rings) => rings.put(request(change), slot);
const daily = { repeatType: 'days', repeat: '1' };
const later = (minutes: number): Partial<RingRequest> => ({ fireDate: SEVEN + minutes * MINUTE });

test.each<[string, ((rings: Rings) => void)[], number[], string[]]>([
  ['rings at its minute, once', [put('main')], [-1, 0, 1], ['ring 0']],
  ['a second request replaces the first', [put('main'), put('main', later(5))], [0, 5], ['ring 5']],
  ['both slots are independent', [put('main', later(5)), put('snooze')], [0, 5], ['ring 0', 'ring 5']],
  ['a past time clears the slot and does not ring', [put('main'), put('main', later(-61))], [0], []],
  ['slept through for less than ten minutes', [put('main')], [9], ['ring 0']],
  ['slept through for longer', [put('main')], [10], ['miss 0']],
  [
    'cancelling the main ring leaves the snooze',
    [put('main'), put('snooze'), (rings) => rings.drop('tablets', 'main')],
    [0],
    ['ring 0'],
  ],
  ['cancelling an unknown alarm', [put('main'), (rings) => rings.drop('other', 'main', 'snooze')], [0], ['ring 0']],
  [
    'set anew while due and not rung yet',
    [put('main', daily), () => (time = SEVEN), put('main', { ...daily, ...later(24 * 60) })],
    [0, 24 * 60],
    ['ring 0', `ring ${24 * 60}`],
  ],
  [
    'cancelled while due and not rung yet, as the app takes it for past',
    [put('main', daily), () => (time = SEVEN), (rings) => rings.drop('tablets', 'main')],
    [0, 24 * 60],
    ['ring 0'],
  ],
  ['muted', [put('main'), (rings) => rings.mute(true)], [0, 1], []],
  [
    'a reminder before the ring',
    [put('main', { preReminderDuration: 10 * MINUTE })],
    [-11, -10, -9, 0],
    ['before 0', 'ring 0'],
  ],
  ['a reminder already past is left out', [put('main', { preReminderDuration: 90 * MINUTE })], [-59, 0], ['ring 0']],
])('%s', (_, steps, minutes, expected) => {
  const rings = openPhone();
  for (const step of steps) step(rings);
  passMinutes(openPhone(), minutes); // as after a reload
  expect(heard).toEqual(expected);
});

test('who has moved up after the first ring is told the time of the own ring, and rings sooner from the next day on', () => {
  const alarmDates: number[] = [];
  const rings = openRings({
    memory,
    now,
    ring: (ring) => alarmDates.push(ring.alarmDate),
    miss: note('miss'),
    preRemind: note('before'),
  });
  rings.put(request({ ...daily, ...later(30), alarmDate: SEVEN + 15 * MINUTE }), 'main');
  passMinutes(rings, [30, 24 * 60 + 15]);
  expect(alarmDates.map((date) => (date - SEVEN) / MINUTE)).toEqual([30, 24 * 60 + 15]);
});

test('a ring set for later does not hold up an earlier one', () => {
  const rings = openPhone();
  rings.put(request(), 'main');
  rings.put(request({ alarmId: 'walk', ...later(5) }), 'main');
  passMinutes(rings, [0]);
  expect(heard).toEqual(['ring 0']);
});

test('an alarm that fails to ring does not silence the next', () => {
  const ring = (request: RingRequest): void => {
    note('ring')(request);
    throw new Error('No sound');
  };
  vi.spyOn(console, 'error').mockReturnValue();
  const rings = openRings({ memory, now, ring, miss: ring, preRemind: ring });
  rings.put(request(), 'main');
  rings.put(request(later(1)), 'snooze');
  passMinutes(rings, [1]);
  expect(heard).toEqual(['ring 0', 'ring 1']);
});

test('a repeating alarm goes on while the app is closed, and passes over what the phone slept through', () => {
  const rings = openPhone();
  rings.put(request(daily), 'main');
  const day = 24 * 60;
  passMinutes(rings, [0, day, 4 * day + 5]); // the last can still ring
  expect(heard).toEqual(['ring 0', `ring ${day}`, `miss ${2 * day}`, `ring ${4 * day}`]);
  expect(rings.next()).toBe(SEVEN + 5 * day * MINUTE);
});

test('a clock that is set back leaves out no day of a repeating alarm', () => {
  const rings = openPhone();
  const day = 24 * 60;
  rings.put(request(daily), 'main');
  rings.put(request(later(3 * day)), 'snooze');
  passMinutes(rings, [0, day, 2 * day]);
  time = SEVEN + MINUTE;
  rings.turnBack();
  expect(rings.all().map(({ ring }) => (ring.fireDate - SEVEN) / MINUTE)).toEqual([day, 3 * day]);
});

function ringingPhone(tellApp: () => Promise<unknown> = async () => {}) {
  const rings = openRings({ memory, now, ring: (...ring) => ringing.start(...ring), miss() {}, preRemind() {} });
  const shown: (string | undefined)[] = [];
  const missed: string[] = [];
  const ringing = openRinging({
    memory,
    now,
    rings,
    tellApp,
    complete: (ring) => ring,
    miss: (ring) => void missed.push(ring.alarmId),
    show: (alarm) => void shown.push(alarm?.ring.alarmId),
  });
  return { rings, ringing, shown, missed };
}

/** The minutes in which it begins to ring, and what happens meanwhile. */
function sleepThrough(
  { rings, ringing }: ReturnType<typeof ringingPhone>,
  end: number,
  events = new Map<number, () => void>(),
) {
  const rung: number[] = [];
  for (let minute = 0; minute < end; minute++) {
    time = SEVEN + minute * MINUTE;
    const before = ringing.all()[0]?.ring;
    rings.ringDue();
    const [alarm] = ringing.all();
    if (alarm && alarm.ring !== before) rung.push(minute);
    events.get(minute)?.();
    ringing.endOverdue();
  }
  return rung;
}

test.each([
  ['twice, then stays as missed', 2, [0, 6, 12], ['tablets']],
  ['without end', -1, [0, 6, 12, 18, 24], []],
])('an alarm that nobody answers snoozes as often as it may: %s', (_, autoSnoozeCount, rung, missed) => {
  const phone = ringingPhone();
  phone.rings.put(request({ autoSnooze: 'true', autoSnoozeCount }), 'main');
  expect([sleepThrough(phone, 30), phone.missed]).toEqual([rung, missed]);
});

const HOURLY = {
  repeatType: 'everyNHours',
  repeat: '7:0:23:0:1:every_tue',
  autoSnooze: 'true',
  autoSnoozeDuration: 30 * MINUTE,
} as const;

test.each<[what: string, (phone: ReturnType<typeof ringingPhone>) => Map<number, () => void>, rung: number[]]>([
  ['the next one ends those that are left', () => new Map(), [0, 31, 60, 91, 120, 151]],
  [
    'one that was ended is not missing the next time',
    ({ rings }) => new Map([[40, () => rings.drop('tablets', 'snooze')]]),
    [0, 31, 60, 91, 120, 151],
  ],
  [
    'whoever snoozed by hand hears it all the same',
    ({ ringing }) =>
      new Map([
        [31, () => void ringing.answer('snooze')],
        [60, () => void ringing.answer('done')],
      ]),
    [0, 31, 60, 61, 92, 120, 151],
  ],
])('automatic snoozes belong to their occurrence: %s', (_, plan, expected) => {
  const phone = ringingPhone();
  phone.rings.put(request(HOURLY), 'main');
  expect(sleepThrough(phone, 180, plan(phone))).toEqual(expected);
});

test('somebody was there who closed it: automatic snoozes count from zero', () => {
  const { ringing, missed } = ringingPhone();
  for (let ring = 0; ring < 2; ring++) {
    ringing.start(request({ autoSnooze: 'true', autoSnoozeCount: 1 }));
    time += MINUTE;
    ringing.endOverdue();
    ringing.stop('tablets');
  }
  expect(missed).toEqual([]);
});

test('alarms ring one after the other, each for its full time, and go on after a reload', () => {
  const { ringing, shown, missed } = ringingPhone();
  ringing.start(request());
  ringing.start(request({ alarmId: 'walk' }));
  time += MINUTE;
  ringing.endOverdue();
  expect([shown, missed]).toEqual([['tablets', 'walk'], ['tablets']]);
  expect(
    ringingPhone()
      .ringing.all()
      .map(({ ring }) => ring.alarmId),
  ).toEqual(['walk']);
});

test('an alarm that rang when the phone was switched off is missed, not snoozed, hours later', () => {
  ringingPhone().ringing.start(request({ autoSnooze: 'true' }));
  time += 3 * 60 * MINUTE;
  const { ringing, rings, missed } = ringingPhone();
  ringing.endOverdue();
  expect([missed, rings.all()]).toEqual([['tablets'], []]);
});

test('an answer waits under its occurrence until the app has it', async () => {
  const closed = ringingPhone(() => Promise.reject(new Error('The app was closed.')));
  const occurrenceDate = SEVEN + 15 * MINUTE;
  closed.rings.put(request({ ...later(30), occurrenceDate }), 'snooze');
  closed.ringing.start(request({ occurrenceDate }));
  await expect(closed.ringing.answer('done')).rejects.toThrow('closed');
  expect(closed.rings.all()).toEqual([]);
  expect(ringingPhone().ringing.takeAnswers()).toEqual({ [`tablets:${occurrenceDate}`]: time });

  const { ringing } = ringingPhone();
  ringing.start(request());
  await ringing.answer('done');
  expect(ringing.takeAnswers()).toEqual({});
});

test('an alarm goes silent when it is cancelled, but not for want of a next ring, nor for another one', async () => {
  const { rings, ringing, shown } = ringingPhone();
  const preferences = openPreferences(memory);
  const alarms = makeAlarmManager({ rings, ringing, preferences, ring() {}, drawWidget() {} });
  ringing.start(request());
  ringing.start(request({ alarmId: 'walk' }));
  alarms.scheduleSnoozeAlarm(request({ ...later(30), occurrenceDate: SEVEN - MINUTE }));
  alarms.cancelOnlyAlarm('tablets');
  alarms.cancelAlarm('other');
  expect(shown).toEqual(['tablets']);
  alarms.cancelAlarm('tablets');
  expect(shown).toEqual(['tablets', 'walk']);
  expect(rings.all()).toEqual([]);

  alarms.scheduleSnoozeAlarm(request({ ...later(30), alarmId: 'walk', occurrenceDate: SEVEN - MINUTE }));
  await ringing.answer('done');
  expect(rings.all()).toHaveLength(1); // it was snoozed for an earlier ring
});

test('of a thousand rings only the changed one is written, and those of an older release are taken over', () => {
  const { write } = memory;
  let written = 0;
  memory.write = (name, value) => {
    written += JSON.stringify(value)?.length ?? 0;
    write(name, value);
  };
  const rings = openPhone();
  for (let place = 0; place < 1000; place++) rings.put(request({ alarmId: String(place) }), 'main');
  written = 0;
  rings.put(request({ alarmId: '7', ...later(5) }), 'main');
  expect(written).toBeLessThan(20_000);

  memory.write('rings', openPhone().all());
  openPhone().drop('7', 'main');
  expect(openPhone().all()).toHaveLength(999);
});
