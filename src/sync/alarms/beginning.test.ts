import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { AlarmForm } from '../../model/editor/form';
import { makeAlarm } from '../../model/editor/makeAlarm';
import { fillForm } from '../../model/editor/fillForm';
import type { Alarm } from '../../model/records/alarm';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { closeBackend, idOf, openUser, startBackend, type TestBackend, type TestPhone } from '../testing/phone';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

let backend: TestBackend;
let anna: TestPhone;
let ben: TestPhone;

beforeAll(async () => {
  backend = await startBackend();
  anna = await openUser(backend, 'Anna');
  ben = await openUser(backend, 'Ben');
});
afterAll(() => closeBackend(backend));

const readDate = async ({ id }: Alarm): Promise<unknown> =>
  (await backend.services.db.ref(`alarms/${id}/date`).get()).val();
const ringOf = (phone: TestPhone, { id }: Alarm) => phone.alarmClock.rings.get(id)?.fireDate;
const waitUntilSent = () => vi.waitFor(() => expect(anna.store.getState().pendingActions.pendingActions).toEqual([]));

/** Each rings for Anna at its date, and for Ben so many minutes later. */
const kinds: [string, Partial<Alarm>, bensDistance: number][] = [
  ['personal', { type: 'Personal', cascadingAlarmInterval: '15mins' }, 15],
  ['group', { type: 'Group' }, 0],
  ['buddy', { type: 'Recipient', recipientAlarmInterval: '15mins' }, -15],
];

/** From now to the first ring of today's occurrence, in minutes. */
const moments = { 'before the first ring': 20, 'between two': -5, 'after the last': -30 };

async function add(alarm: Alarm): Promise<void> {
  anna.store.dispatch(anna.sync.addAlarm(alarm));
  await waitUntilSent();
}

function save(alarm: Alarm, change: (form: AlarmForm) => Partial<AlarmForm> = () => ({})): void {
  const shown = fillForm(alarm);
  const made = makeAlarm({ ...shown, ...change(shown) }, anna.store.getState().userInfo, { shown, stored: alarm });
  anna.store.dispatch(anna.sync.editAlarm(made));
}

/** How Anna has the alarm begin, which is daily and has done so for days. */
const ways: [string, (alarm: Alarm) => Promise<void>][] = [
  [
    'switched on',
    async (alarm) => {
      await add({ ...alarm, status: false });
      anna.store.dispatch(anna.sync.updateAlarmStatus(alarm.id, true));
    },
  ],
  [
    'saved while off',
    async (alarm) => {
      await add({ ...alarm, status: false });
      save({ ...alarm, status: false });
    },
  ],
  [
    'restored',
    async (alarm) => {
      await add(alarm);
      anna.store.dispatch(anna.sync.deleteAlarm(alarm.id));
      await vi.waitUntil(() => anna.store.getState().alarms.recentlyDeletedAlarms.some(({ id }) => id === alarm.id));
      await vi.waitFor(() => expect(ringOf(ben, alarm)).toBeUndefined()); // else he hears of no deletion
      anna.store.dispatch(anna.sync.restoreAlarm(alarm.id));
    },
  ],
  [
    'moved',
    async (alarm) => {
      const later = { ...alarm, date: alarm.date + 60 * MINUTE };
      await add(later);
      save(later, ({ date }) => ({ date: date - 60 * MINUTE }));
    },
  ],
];

const rows = kinds.flatMap(([kind, changes, distance]) =>
  ways.map(([way, begin]) => ({ kind, changes, distance, way, begin })),
);

test.each(rows)('a $kind alarm $way wakes nobody for an occurrence that has begun', async (row) => {
  const { changes, distance, begin } = row;
  const people = [createTestParticipant(idOf(ben), { order: 1, responseStatus: 'Not Responded' })];
  const alarms = Object.entries(moments).map(([moment, minutes]) => {
    const date = (Math.floor(Date.now() / MINUTE) + minutes - Math.min(distance, 0)) * MINUTE;
    const alarm = createTestAlarm({
      ...{ ...changes, id: `-${row.kind} ${row.way} ${moment}`.replaceAll(' ', '-'), creator: idOf(anna) },
      ...{
        date: date - 3 * DAY,
        firstAlarmDate: date - 3 * DAY,
        creatorTimezone: 'Etc/UTC',
        timezoneSetting: 'explicit',
      },
      ...(changes.type === 'Recipient' ? { recipient: people[0] } : { backupContacts: people }),
    });
    return { moment, alarm, date: minutes > 0 ? date : date + DAY };
  });
  for (const { alarm } of alarms) {
    await begin(alarm);
  }
  await waitUntilSent();
  await vi.waitFor(async () => {
    const found = alarms.map(async ({ moment, alarm }) => ({
      moment,
      date: await readDate(alarm),
      rings: [ringOf(anna, alarm), ringOf(ben, alarm)],
    }));
    expect(await Promise.all(found)).toEqual(
      alarms.map(({ moment, date }) => ({ moment, date, rings: [date, date + distance * MINUTE] })),
    );
  });
});
