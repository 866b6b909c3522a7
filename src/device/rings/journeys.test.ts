import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import type { Alarm } from '../../model/records/alarm';
import { getNextRingFromPayload } from '../../model/rings/nextFromPayload';
import type { RingRequest } from '../../platform/modules';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { getFormattedDateAsStringInTimezone } from '../../model/time/texts';
import { getInstant, getWallTime } from '../../model/time/zones';
import { createIPhone } from '../../sync/testing/iPhone';
import { closeBackend, idOf, openUser, startBackend, type TestBackend, type TestPhone } from '../../sync/testing/phone';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const HOME = 'Europe/Berlin';

const places: Record<string, string> = {
  London: 'Europe/London',
  Azores: 'Atlantic/Azores',
  'New York': 'America/New_York',
  'Los Angeles': 'America/Los_Angeles',
  Istanbul: 'Europe/Istanbul',
  Delhi: 'Asia/Kolkata',
  Tokyo: 'Asia/Tokyo',
};
const once = { repeatType: '', repeat: '' } as const;
const every = (repeat: string) => ({ repeatType: 'everyMHoursNMinutes', repeat }) as const;
const kinds: Record<string, Partial<Alarm>> = {
  'In 20 minutes': { ...once, creationMode: 'quickAlarm' },
  Once: once,
  'Every hour': every('1:0'),
  'Every 3 hours': every('3:0'),
  'Every 8 hours': every('8:0'),
  'Every 4 hours from 7 to 23': {
    repeatType: 'everyNHours',
    repeat: '7:0:23:0:4:every_sun,every_mon,every_tue,every_wed,every_thu,every_fri,every_sat',
  },
  'At 8 and 20': {
    repeatType: 'everyNHours',
    repeat: '8:0:20:0:12:every_sun,every_mon,every_tue,every_wed,every_thu,every_fri,every_sat',
  },
  Daily: { repeatType: 'days', repeat: '1' },
  Weekly: { repeatType: 'days', repeat: '7' },
};

let backend: TestBackend;
let anna: TestPhone;
/** Has an iPhone, and has swiped the app away. */
let dana: TestPhone;

beforeAll(async () => {
  vi.useFakeTimers({ toFake: ['Date'], shouldAdvanceTime: true, now: Date.parse('2027-06-01T12:00Z') });
  backend = await startBackend();
  [anna, dana] = [await openUser(backend, 'Anna'), await openUser(backend, 'Dana', createIPhone())];
  for (const phone of [anna, dana]) {
    await phone.travel(HOME);
    phone.leaveHome();
    phone.setNetwork(false);
  }
});
afterAll(async () => {
  vi.useRealTimers();
  await closeBackend(backend);
});
afterEach(async () => {
  for (const { store, sync, travel } of [anna, dana]) {
    store.getState().alarms.alarms.forEach(({ id }) => store.dispatch(sync.deleteAlarm(id)));
    await travel(HOME);
  }
});

/** When the clocks of a zone next show "14:00". */
function findNext(clock: string, zone: string): number {
  const today = Math.floor(getWallTime(Date.now(), zone) / DAY) * DAY;
  const wallTime = today + Date.parse(`1970-01-01T${clock}Z`);
  const time = getInstant(wallTime, zone);
  return time > Date.now() ? time : getInstant(wallTime + DAY, zone);
}

/** "14:00" or "tomorrow 06:00", as the clocks there say. */
function show(time: number, zone: string): string {
  const wallTime = getWallTime(time, zone);
  const days = Math.floor(wallTime / DAY) - Math.floor(getWallTime(Date.now(), zone) / DAY);
  return (['', 'tomorrow '][days] ?? `in ${days} days `) + new Date(wallTime).toISOString().slice(11, 16);
}

function getRingsOnAndroid(alarmId: string, zone: string): string[] {
  const ring = anna.alarmClock.rings.get(alarmId);
  const following = ring?.repeatType && getNextRingFromPayload(ring, ring.fireDate);
  return [ring?.fireDate, following && following.alarmDate].flatMap((time) => (time ? show(time, zone) : []));
}

const getRingsOnIphone = (alarmId: string, zone: string): string[] =>
  dana.notifications
    .getPending()
    .filter(({ id }) => id.startsWith(`${alarmId} `) && id.endsWith(' ring 0'))
    .map((notification) => show(dana.notifications.dueAt(notification), zone))
    .slice(0, 2);

let rows = 0;
test.each([
  ['In 20 minutes, at 14:00', 'London 12:50', '13:00', '13:00'],
  ['In 20 minutes, at 14:00', 'Istanbul 14:50', '15:00', '15:00'],
  ['Once, at 14:00', 'London 12:50', '14:00', '14:00'],
  ['Once, at 00:30', 'London 23:20', 'tomorrow 00:30', 'tomorrow 00:30'],
  // Its clock time has passed there: only a phone that hears of the journey can keep the moment.
  ['Once, at 14:00', 'Tokyo 20:50', '21:00', ''],
  [
    'Daily, at 07:00',
    'done 07:01, New York 05:00',
    'tomorrow 07:00, in 2 days 07:00',
    'tomorrow 07:00, in 2 days 07:00',
  ],
  // The ring that the journey leaves out comes all the same, unless it is settled.
  ['Daily, at 07:00', 'Istanbul 07:50', '08:00, tomorrow 08:00', 'tomorrow 07:00, in 2 days 07:00'],
  [
    'Daily, at 07:00',
    'Istanbul 07:50, done 08:01',
    'tomorrow 07:00, in 2 days 07:00',
    'tomorrow 07:00, in 2 days 07:00',
  ],
  [
    'Daily, at 07:00',
    'done 06:50, Istanbul 07:55',
    'tomorrow 07:00, in 2 days 07:00',
    'tomorrow 07:00, in 2 days 07:00',
  ],
  // Over the date line the next one is near, and the old moment in the night.
  [
    'Daily, at 07:00',
    'done 07:01, Los Angeles 10:00, done 07:01, Tokyo 15:00',
    'tomorrow 07:00, in 2 days 07:00',
    'tomorrow 07:00, in 2 days 07:00',
  ],
  // One that rings every few hours by day would ring all night.
  [
    'Every 4 hours from 7 to 23, at 15:00',
    'done 15:01, Tokyo 23:30',
    'tomorrow 07:00, tomorrow 11:00',
    'tomorrow 07:00, tomorrow 11:00',
  ],
  ['At 8 and 20, at 20:00', 'Istanbul 20:50', '21:00, tomorrow 09:00', 'tomorrow 08:00, tomorrow 20:00'],
  [
    'At 8 and 20, at 08:00',
    'done 08:01, Los Angeles 05:00, done 08:01, Tokyo 09:30',
    '12:00, tomorrow 00:00',
    '20:00, tomorrow 08:00',
  ],
  ['Weekly, at 07:00', 'Tokyo 13:50', '14:00, in 7 days 14:00', 'in 7 days 07:00, in 14 days 07:00'],
  [
    'Daily, at 00:30',
    'done 00:31, London 23:50',
    'in 2 days 00:30, in 3 days 00:30',
    'in 2 days 00:30, in 3 days 00:30',
  ],
  ['Every hour, at 14:00', 'done 14:01, London 13:30', '14:00, 15:00', '14:00, 15:00'],
  ['Every hour, at 14:00', 'done 14:01, Delhi 18:10', '19:00, 20:00', '18:30, 19:30'],
  ['Every 3 hours, at 14:00', 'done 14:01, London 13:20', '17:00, 20:00', '16:00, 19:00'],
  ['Every 3 hours, at 14:00', 'done 14:01, London 13:20, Azores 12:40', '14:00, 17:00', '15:00, 18:00'],
  [
    'Every 8 hours, at 14:00',
    'done 14:01, London 13:20, Azores 12:40',
    '22:00, tomorrow 06:00',
    '20:00, tomorrow 04:00',
  ],
  [
    'Every 8 hours, at 14:00',
    'done 14:01, London 13:20, Azores 12:40, New York 09:00',
    '14:00, 22:00',
    '16:00, tomorrow 00:00',
  ],
  ['Every 8 hours, at 14:00', 'done 14:01, Azores 13:00, New York 13:00', '14:00, 22:00', '16:00, tomorrow 00:00'],
  ['Every 8 hours, at 14:00', 'done 14:01, New York 15:00', '16:00, tomorrow 00:00', '16:00, tomorrow 00:00'],
  [
    'Every 8 hours, at 14:00',
    'done 14:01, New York 15:00, done 16:01',
    '22:00, tomorrow 06:00',
    '22:00, tomorrow 06:00',
  ],
  [
    'Every 8 hours, at 22:00',
    'done 22:01, London 21:30, New York 17:00',
    '22:00, tomorrow 06:00',
    'tomorrow 00:00, tomorrow 08:00',
  ],
  ['Every 8 hours, at 14:00', 'done 14:01, Istanbul 22:50', '23:00, tomorrow 07:00', '23:00, tomorrow 07:00'],
  ['Every 8 hours, at 14:00', 'done 14:01, Tokyo 02:00', '06:00, 14:00', '05:00, 13:00'],
  [
    'Every 8 hours, at 14:00',
    'done 14:01, New York 10:00, done 16:01',
    '22:00, tomorrow 06:00',
    '22:00, tomorrow 06:00',
  ],
  ['Every 8 hours, at 14:00', 'done 14:01, Tokyo 02:00, done 05:01', '14:00, 22:00', '14:00, 22:00'],
  // What is answered late is the ring that came, not the same clock time that is still ahead there.
  ['Every 8 hours, at 14:00', 'New York 09:00, done 09:01', '14:00, 22:00', '14:00, 22:00'],
  [
    'Daily, at 14:00',
    'done 14:01, Tokyo 13:30, New York 01:40, done 01:41',
    '14:00, tomorrow 14:00',
    '14:00, tomorrow 14:00',
  ],
  // The second time Anna means the ring that is ahead. It had come in Tokyo, too, but before she said so.
  [
    'Daily, at 14:00',
    'done 14:01, Tokyo 13:30, New York 01:40, done 01:41, done 01:42, Los Angeles 23:00',
    'in 2 days 14:00, in 3 days 14:00',
    'tomorrow 14:00, in 2 days 14:00',
  ],
])('%s in Berlin; then %s: rings at %s, on a closed iPhone at %s', async (what, journey, onAndroid, onIphone) => {
  const [, kind = '', clock = ''] = /^(.*), at (.*)$/.exec(what) ?? [];
  const id = `-row${(rows += 1)}`;
  vi.setSystemTime(findNext('00:00', HOME));
  vi.setSystemTime(findNext(clock, HOME) - 20 * MINUTE);
  const date = Date.now() + 20 * MINUTE;
  const time = { date, dateString: getFormattedDateAsStringInTimezone(date, HOME), creatorTimezone: HOME };
  for (const { store, sync, GlobalConfig } of [anna, dana]) {
    store.dispatch(sync.addAlarm(createTestAlarm({ id, creator: GlobalConfig.uid ?? '', ...time, ...kinds[kind] })));
  }
  await vi.waitUntil(() => getRingsOnIphone(id, HOME).length > 0);

  let zone = HOME;
  /** What has rung on Android, and waits for an answer. */
  let rung: RingRequest | undefined;
  for (const step of journey.split(', ')) {
    const [, place = '', there = ''] = /^(.*) (.*)$/.exec(step) ?? [];
    zone = places[place] ?? zone;
    vi.setSystemTime(findNext(there, zone));
    const held = anna.alarmClock.rings.get(id);
    rung = held && held.fireDate <= Date.now() ? held : rung;
    if (place === 'done') {
      const alarm = {
        alarmId: id,
        alarmType: 'Personal',
        type: 'alarm',
        occurrenceDate: (rung ?? held)?.occurrenceDate,
      };
      rung = undefined;
      await anna.handleAlarmAction({ alarm: { ...alarm, eventType: 'alarmDoneEvent' } });
      await dana.press('i_am_up_action', dana.notifications.getShown().at(-1) ?? { data: {} });
    } else {
      await anna.travel(zone);
      await dana.travel(zone);
    }
  }
  expect([getRingsOnAndroid(id, zone).join(', '), getRingsOnIphone(id, zone).join(', ')]).toEqual([
    onAndroid,
    onIphone,
  ]);
});

test.each([
  ['Daily', 'snoozed, done, New York', 'no'],
  ['In 20 minutes', 'snoozed, done, New York', 'no'],
  ['Daily', 'snoozed, Tokyo, done', 'no'],
  ['Daily', 'snoozed, New York', 'a'],
  // The answer to the ring before has the clock time that the snoozed one has there.
  ['Every hour', 'done, next ring, snoozed, London', 'a'],
])('%s, at 14:00 in Berlin; then %s: %s snooze is left', async (kind, journey, expected) => {
  const id = `-row${(rows += 1)}`;
  vi.setSystemTime(findNext('13:40', HOME));
  const date = findNext('14:00', HOME);
  const time = { date, dateString: getFormattedDateAsStringInTimezone(date, HOME), creatorTimezone: HOME };
  const { store, sync, alarmClock } = anna;
  store.dispatch(sync.addAlarm(createTestAlarm({ id, creator: idOf(anna), ...time, ...kinds[kind] })));
  vi.setSystemTime(date);
  const steps: Record<string, () => unknown> = {
    snoozed: () => store.dispatch(sync.snoozeCreatorAlarm(id, 20 * MINUTE)),
    done: () => store.dispatch(sync.markAlarmAsAcknowledged(id)),
    'next ring': () => vi.setSystemTime(alarmClock.rings.get(id)?.fireDate ?? NaN),
    ...Object.fromEntries(Object.entries(places).map(([place, zone]) => [place, () => anna.travel(zone)])),
  };
  for (const step of journey.split(', ')) {
    vi.setSystemTime(Date.now() + MINUTE);
    await steps[step]?.();
  }
  expect(alarmClock.snoozes.has(id) ? 'a' : 'no').toBe(expected);
});

test('the answer to a ring that the journey has moved since is filed under its new time', async () => {
  vi.setSystemTime(findNext('06:40', HOME));
  const date = findNext('07:00', HOME);
  const time = { date, dateString: getFormattedDateAsStringInTimezone(date, HOME), creatorTimezone: HOME };
  const creator = anna.GlobalConfig.uid ?? '';
  anna.store.dispatch(anna.sync.addAlarm(createTestAlarm({ id: '-late', creator, ...time, ...kinds.Daily })));
  await anna.travel('Europe/Istanbul');
  vi.setSystemTime(date + MINUTE);
  await anna.travel('Europe/Istanbul');
  const alarm = { alarmId: '-late', alarmType: 'Personal', type: 'alarm', occurrenceDate: date };
  await anna.handleAlarmAction({ alarm: { ...alarm, eventType: 'alarmDoneEvent' } });
  const answers = anna.store.getState().alarmActions.alarmAcknowledgements['-late'];
  expect(Object.keys(answers ?? {})).toEqual([expect.stringMatching(/07:00/)]);
});

test('an alarm goes by the new clocks after the ring for which it has waited, though nobody answers that', async () => {
  const eva = await openUser(backend, 'Eva');
  await eva.travel(HOME);
  vi.setSystemTime(findNext('06:40', HOME));
  const date = findNext('07:00', HOME);
  const time = { date, dateString: getFormattedDateAsStringInTimezone(date, HOME), creatorTimezone: HOME };
  eva.store.dispatch(
    eva.sync.addAlarm(createTestAlarm({ id: '-ignored', creator: idOf(eva), ...time, ...kinds.Daily })),
  );
  await vi.waitUntil(() => eva.store.getState().pendingActions.pendingActions.length === 0);
  eva.leaveHome();
  await eva.travel('Europe/Istanbul');
  const getState = () => [eva.alarmClock.rings.get('-ignored')?.fireDate, eva.runs.areWanted];
  expect(getState()).toEqual([date, true]);
  vi.setSystemTime(date + MINUTE);
  await eva.fetch();
  expect(getState()).toEqual([findNext('07:00', 'Europe/Istanbul'), false]);
});

test.each([
  ['before the answer', 'is to ring'],
  ['with the answer', 'is to ring'],
  ['with the answer', 'has snoozed'],
  ['before the answer', 'has snoozed'],
  ['after the rings', 'has snoozed'],
])('an alarm that moves %s is over for a contact, open or closed, who %s', async (moves, state) => {
  const phones = [await openUser(backend, 'Eva'), await openUser(backend, 'Finn'), await openUser(backend, 'Gina')];
  const [eva, ...contacts] = phones as [TestPhone, TestPhone, TestPhone];
  await Promise.all(phones.map(({ travel }) => travel(HOME)));
  vi.setSystemTime(findNext('06:40', HOME));
  const date = findNext('07:00', HOME);
  const time = { date, dateString: getFormattedDateAsStringInTimezone(date, HOME), creatorTimezone: HOME };
  const id = `-contacts${(rows += 1)}`;
  const backupContacts = contacts.map((phone, index) => createTestParticipant(idOf(phone), { order: index + 1 }));
  eva.store.dispatch(eva.sync.addAlarm(createTestAlarm({ id, creator: idOf(eva), ...time, backupContacts })));
  await vi.waitUntil(() => contacts.every(({ alarmClock }) => alarmClock.rings.has(id)));
  eva.leaveHome();
  contacts[1].leaveHome();
  await eva.travel('Europe/Istanbul');
  vi.setSystemTime(date + (moves === 'after the rings' ? 31 : 5) * MINUTE);
  if (moves !== 'with the answer') {
    await eva.fetch();
    await vi.waitUntil(() => contacts.every(({ pushes }) => pushes.at(-1)?.type === 'creatorTimezoneChanged'));
  }
  if (state === 'has snoozed') {
    vi.setSystemTime(date + 31 * MINUTE);
    contacts.forEach(({ store, sync }) => store.dispatch(sync.snoozeParticipantAlarm(id, 20 * MINUTE, date)));
    await vi.waitUntil(() => contacts.every(({ alarmClock }) => alarmClock.snoozes.has(id)));
  }
  const alarm = { alarmId: id, alarmType: 'Personal', type: 'alarm', occurrenceDate: date };
  await eva.handleAlarmAction({ alarm: { ...alarm, eventType: 'alarmDoneEvent' } });
  const tomorrow = findNext('07:00', 'Europe/Istanbul');
  await vi.waitFor(() =>
    expect(contacts.map(({ alarmClock }) => [alarmClock.rings.get(id)?.fireDate, alarmClock.snoozes.size])).toEqual([
      [tomorrow + 15 * MINUTE, 0],
      [tomorrow + 30 * MINUTE, 0],
    ]),
  );
});
