import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { createChance } from '../testing/chance.ts';
import { setWorld } from '../testing/world.ts';
import type { HeldRing, Planned, RingInfo } from './plannedNotification.ts';
import { planNotifications } from './notificationPlan.ts';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
/** A Wednesday in summer, at 7:00 in Berlin. */
const NOW = Date.parse('2026-06-10T07:00+02:00');

beforeEach(() => setWorld('2026-06-10T07:00+02:00'));
afterEach(() => vi.restoreAllMocks());

type Changes = Partial<RingInfo> & { repeatType?: string; repeat?: string; isForSnooze?: boolean };

/** Rings so many minutes from now, and daily from then on. */
function createRing(alarmId: string, minutes: number, changes: Changes = {}): HeldRing {
  const { repeatType = 'days', repeat = '1', isForSnooze = false, ...info } = changes;
  const fireDate = NOW + minutes * MINUTE;
  return {
    fireDate,
    ...(isForSnooze ? { repeatType: '', repeat: '' } : { repeatType, repeat }),
    creatorTimezone: 'Europe/Berlin',
    isForSnooze,
    info: {
      alarmId,
      alarmName: `Alarm ${alarmId}`,
      shortAlarmAlert: "It's time.",
      type: 'alarm',
      alarmType: 'Personal',
      date: fireDate,
      alarmDate: fireDate,
      occurrenceDate: fireDate,
      alarmEndDate: 0,
      recipientAlarmInterval: 0,
      preReminderDuration: 0,
      autoSnooze: 'false',
      autoSnoozeDuration: 10 * MINUTE,
      criticalAlerts: 'false',
      criticalAlertsVolume: 80,
      ...info,
    },
  };
}

const once = { repeatType: '', repeat: '' } as const;
const loud = { autoSnooze: 'true', preReminderDuration: 15 * MINUTE } as const;
const createRings = (count: number, changes?: Changes) =>
  Array.from({ length: count }, (_, place) => createRing(`${place}`, 60 + place, changes));

/** Day and time in Berlin, and what comes then. */
function show({ fireDate, body, data }: Planned): string {
  const time = new Date(fireDate + 2 * HOUR).toISOString().slice(8, 16).replace('T', ' ');
  const what = (data.isForSnooze && ' snooze') || (data.isForPreReminder && ' before') || '';
  return time + what + (body && ' last');
}

test.each<[what: string, rings: HeldRing[], count: number, first: string[]]>([
  ['nothing', [], 0, []],
  ['a one-time alarm', [createRing('a', 60, once)], 1, ['10 08:00']],
  [
    'one that calls until somebody answers',
    [createRing('a', 60, { ...once, ...loud, autoSnoozeDuration: 5 * MINUTE })],
    4,
    ['10 07:45 before', '10 08:00', '10 08:05', '10 08:10 last'],
  ],
  ['a pre-reminder whose time has passed', [createRing('a', 10, { ...once, ...loud })], 3, ['10 07:10', '10 07:20']],
  ['a daily alarm', [createRing('a', 60)], 54, ['10 08:00', '11 08:00', '12 08:00']],
  ['a ring that has come', [createRing('a', -60, loud)], 54, ['11 05:45 before', '11 06:00', '11 06:10']],
  ['a one-time alarm that has rung', [createRing('a', -60, once)], 0, []],
  [
    'a running snooze, not without its alarm',
    [createRing('a', 5, { ...loud, isForSnooze: true }), createRing('a', 20)],
    54,
    ['10 07:05 snooze', '10 07:15 snooze', '10 07:20', '11 07:20'],
  ],
  [
    'a snooze that ends when its alarm rings',
    [createRing('a', 5, { isForSnooze: true }), createRing('a', 5)],
    54,
    ['10 07:05', '11 07:05'],
  ],
  [
    'an alarm that rings again before it calls again',
    [createRing('a', 5, { autoSnooze: 'true', repeatType: 'everyMHoursNMinutes', repeat: '0:15' })],
    54,
    ['10 07:05', '10 07:15', '10 07:20', '10 07:35'],
  ],
  ['22 alarms, of which some would go under', createRings(22, loud), 54, []],
  ['60 alarms', createRings(60, loud), 60, ['10 08:00 last', '10 08:01 last']],
  ['500 alarms', createRings(500, loud).reverse(), 64, ['10 08:00 last', '10 08:01 last']],
])('%s', (_, rings, count, first) => {
  const planned = planNotifications(rings, [], NOW).map(show);
  expect(planned).toHaveLength(count);
  expect(planned.slice(0, first.length)).toEqual(first);
});

test.each<[what: string, changes: Changes, beside: string[]]>([
  ['have a pre-reminder', { preReminderDuration: 15 * MINUTE }, ['10 07:45 before', '10 07:46 before']],
  ['nobody answers', { autoSnooze: 'true' }, ['10 08:10', '10 08:11', '10 08:12']],
  ['have both', loud, ['10 07:45 before', '10 07:46 before', '10 07:47 before']],
])('20 alarms that %s also ring tomorrow, and the soonest have all that belongs to them', (_, changes, beside) => {
  const planned = planNotifications(createRings(20, changes), [], NOW);
  const rings = planned.filter(({ fireDate, data }) => fireDate === data.alarmDate).map(show);
  expect(rings.filter((ring) => ring.startsWith('11 '))).toHaveLength(20);
  expect(planned.map(show)).toEqual(expect.arrayContaining(beside));
  expect(planned.filter(({ body }) => body !== '')).toHaveLength(20);
});

test('what rings every 2 hours does not fall silent by the evening because of ten others', () => {
  const medicine = createRing('medicine', 30, { ...loud, repeatType: 'everyMHoursNMinutes', repeat: '2:0' });
  const planned = planNotifications([medicine, ...createRings(10, loud)], [], NOW);
  const rings = planned.filter(({ id }) => /^medicine .* ring 0$/.test(id)).map(show);
  expect(rings.at(-1)).toBe('11 01:30 last');
});

test('no next ring of any alarm is left out for anything else', () => {
  const rules = [once, {}, { repeat: '2' }, { repeatType: 'everyMHoursNMinutes', repeat: '0:25' }];
  // Two calls of a ring that has come are still to be heard.
  const kept = planNotifications([createRing('rung', -5, { ...once, ...loud })], [], NOW - 10 * MINUTE).slice(1);
  for (let count = 0; count <= 100; count += 1) {
    const chance = createChance(count + 1);
    const pick = (most: number) => Math.floor(chance() * most);
    const rings = Array.from({ length: count }, (_, place) => {
      const changes = { ...rules[pick(4)], ...(pick(2) && loud), isForSnooze: pick(5) === 0 };
      return createRing(`${place}`, 1 + pick(4000), changes);
    });
    const planned = planNotifications(rings, kept, NOW);
    const held = planned.map(({ data, fireDate }) => `${data.alarmId} ${fireDate}`);
    const next = rings
      .sort((a, b) => a.fireDate - b.fireDate)
      .map(({ info, fireDate }) => `${info.alarmId} ${fireDate}`);

    expect(held).toEqual(expect.arrayContaining(next.slice(0, 64)));
    expect(held.filter((name) => name.startsWith('rung'))).toHaveLength(Math.min(2, Math.max(0, 64 - count)));
    expect(planned.length).toBeLessThanOrEqual(Math.max(54, Math.min(64, count + 2)));
    expect(new Set(planned.map(({ id }) => id)).size).toBe(planned.length);
  }
});

test('each names its own occurrence, at its distance from the creator, also after the clocks have changed', () => {
  const fireDate = Date.parse('2026-10-23T08:15+02:00');
  const occurrenceDate = fireDate - 15 * MINUTE;
  const ring = createRing('a', 0, { alarmDate: fireDate, occurrenceDate, date: occurrenceDate });
  const planned = planNotifications([{ ...ring, fireDate }], [], NOW).slice(0, 4);
  expect(
    planned.map((notification) => [
      notification.fireDate,
      notification.data.alarmDate,
      notification.data.occurrenceDate,
    ]),
  ).toEqual(
    ['23T08:15+02:00', '24T08:15+02:00', '25T08:15+01:00', '26T08:15+01:00'].map((text) => {
      const date = Date.parse(`2026-10-${text}`);
      return [date, date, date - 15 * MINUTE];
    }),
  );
});

describe('a notification', () => {
  const describeFirst = (changes: Changes) =>
    planNotifications([createRing('a', 60, { ...once, ...changes })], [], NOW)[0];
  const own = { label: '', type: 'inbuilt' } as const;

  test('says what the alarm says, and before it when it will ring', () => {
    expect(describeFirst({})).toMatchObject({ title: 'Alarm a', subtitle: "It's time.", body: '' });
    expect(describeFirst({ preReminderDuration: 15 * MINUTE })).toMatchObject({
      title: 'Alarm a at 8:00 AM',
      subtitle: '15 minutes Pre-Reminder',
      category: '',
    });
  });

  test.each([
    ['alarm', 'Personal', 'i_am_up'],
    ['alarm', 'Recipient', 'recipient_creator_alarm_skip'],
    ['backupAlarm', 'Personal', 'personal_participant_alarm_skip'],
    ['backupAlarm', 'Group', 'yes_no'],
    ['backupAlarm', 'Recipient', 'recipient_alarm_done'],
    ['alarm', 'Unknown', ''],
  ])('of type %s for a %s alarm has its buttons', (type, alarmType, category) => {
    expect(describeFirst({ type, alarmType })?.category).toBe(category);
  });

  test('sounds with what the phone has', () => {
    const soundOf = (changes: Changes) => describeFirst(changes)?.sound;
    expect(soundOf({ alarmRingtone: { ...own, value: 'melody' } })).toBe('melody.caf');
    expect(soundOf({ alarmRingtone: { ...own, type: 'music', value: '/music/song.mp3' } })).toBe('summer_soft.caf');
    const random = { alarmRingtone: { ...own, value: 'random' } };
    const sounds = new Set(planNotifications([createRing('a', 60, random)], [], NOW).map(({ sound }) => sound));
    expect(sounds.size).toBeGreaterThan(5);
    expect(sounds).not.toContain('random.caf');
    expect(soundOf(random)).toBe(soundOf(random));
  });

  test('is heard on a muted phone only if it is critical', () => {
    expect(describeFirst({ criticalAlerts: 'true' })?.criticalVolume).toBe(0.8);
    expect(describeFirst({})).not.toHaveProperty('criticalVolume');
  });
});
