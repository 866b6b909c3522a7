import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { clock } from '../../backend/clock';
import { MSEC_IN_DAY, MSEC_IN_HOUR, MSEC_IN_MINUTE } from '../core/constants/alarm';
import type { Alarm } from '../model/records/alarm';
import { createTestAlarm, createTestParticipant } from '../model/testing/alarms';
import type { Stop } from '../platform/services';
import { makeAlarmConversationSelector } from '../state/selectors/chats';
import { openBadLine } from './testing/badLine';
import { hurryTime } from './testing/fastTime';
import { closeBackend, idOf, openPhone, openUser, startBackend, type TestPhone } from './testing/phone';

let backend: Awaited<ReturnType<typeof startBackend>>;
let anna: TestPhone;
let ben: TestPhone;
let cleo: TestPhone;
let slowDown: Stop | undefined;

beforeAll(async () => {
  backend = await startBackend();
  anna = await openUser(backend, 'Anna');
  ben = await openUser(backend, 'Ben');
  cleo = await openUser(backend, 'Cleo');
});
afterEach(async () => {
  clock.turned = 0;
  slowDown?.();
  slowDown = undefined;
  vi.useRealTimers();
  await turnClocks([0, 0, 0]);
});
afterAll(() => closeBackend(backend));

/** By so many hours the clocks of Anna, Ben and Cleo are ahead from now on. */
const turnClocks = (hours: number[]) =>
  Promise.all([anna, ben, cleo].map((phone, place) => phone.turnClock((hours[place] ?? 0) * MSEC_IN_HOUR)));

const inDays = (days: number): number => Math.floor(Date.now() / MSEC_IN_MINUTE) * MSEC_IN_MINUTE + days * MSEC_IN_DAY;

/** Anna's, for once. */
async function addAlarm(changes: Partial<Alarm>): Promise<Alarm> {
  const once = { date: inDays(1), repeatType: '', repeat: '' } as const;
  const alarm = createTestAlarm({ id: crypto.randomUUID(), creator: idOf(anna), ...once, ...changes });
  anna.store.dispatch(anna.sync.addAlarm(alarm));
  await vi.waitUntil(() => ben.alarmClock.rings.has(alarm.id));
  return alarm;
}

const readAt = async (path: string): Promise<unknown> => (await backend.services.db.ref(path).get()).val();

test.each([-8760, -1, 1, 8760])('a phone can join whose clock is %d hours ahead', async (hours) => {
  const phone = await openPhone(backend, undefined, undefined, hours * MSEC_IN_HOUR);
  await phone.store.dispatch(phone.sync.continueWithoutRegistration());
  expect(idOf(phone)).not.toBe('');
});

test('phones share the time of the backend, but not what a slow line makes of it', async () => {
  const phone = await openPhone(backend);
  const { session } = await import('../model/session');
  const findDifference = async (seconds: number): Promise<number> => {
    await phone.turnClock(-seconds * 1000);
    return Math.round((session.sharedNow() - session.now()) / 1000);
  };
  expect([await findDifference(-3), await findDifference(3600), await findDifference(3597)]).toEqual([0, 3600, 3600]);
});

test.each([0, 3000])(
  'calls get through once a clock was put right, on a line of %d ms each way, too',
  async (delay) => {
    slowDown = hurryTime();
    const phone = await openPhone((await openBadLine(backend, delay)).backend);
    const { database } = await import('../cloud/firebase');
    const { reconnect } = await import('../cloud/keepTrying');
    clock.turned = -MSEC_IN_HOUR;
    reconnect(database);
    await phone.sync.waitForAnswer();
    clock.turned = 0;
    await phone.store.dispatch(phone.sync.continueWithoutRegistration());
    expect(idOf(phone)).not.toBe('');
  },
);

test('a call gets through though the sign-in has run out by the clock of the backend alone', async () => {
  await openUser(backend, 'Anna');
  const { addHttpsCloudTask } = await import('../cloud/TaskManager');
  const look = vi.spyOn(backend.tokens, 'user').mockReturnValueOnce(null);
  const reply = await addHttpsCloudTask('findDeletedAlarms', { alarmIds: '["-walk"]' });
  look.mockRestore();
  expect(reply.deletedAlarmIds).toEqual(['-walk']);
});

test.each([
  { hours: [[0.1, -1, 48]], what: 'off' },
  { hours: [[-1, 48, -0.1]], what: 'off' },
  { hours: [[48, -0.1, 1]], what: 'off' },
  { hours: [[0.1, -48, -1]], what: 'off' },
  { hours: [[], [0, 48, 1], [-48, -0.1], [48]], what: 'that jump and come back' },
])(
  'an alarm is answered, taken back and switched on again on three phones with clocks $what: $hours.0',
  async (row) => {
    const date = inDays(3);
    const phones = [anna, ben, cleo];
    const findRings = (id: string) =>
      phones.map(({ alarmClock }) => ((alarmClock.rings.get(id)?.fireDate ?? Infinity) - date) / MSEC_IN_MINUTE);
    const walk = async (
      changes: Partial<Alarm>,
      rings: number[],
      answer: (id: string) => void,
      takeBack: typeof answer,
    ) => {
      const { id } = await addAlarm({ date, ...changes });
      const switchOn = () => anna.store.dispatch(anna.sync.updateAlarmStatus(id, true));
      for (const [count, step] of [answer, takeBack, answer, switchOn, answer].entries()) {
        await turnClocks(row.hours[count % row.hours.length] ?? []);
        step(id);
        await vi.waitFor(() => expect(findRings(id)).toEqual(count % 2 ? rings : [Infinity, Infinity, Infinity]));
      }
    };
    const backupContacts = [ben, cleo].map((phone, place) => createTestParticipant(idOf(phone), { order: place + 1 }));
    await walk(
      { backupContacts },
      [0, 15, 30],
      (id) => anna.store.dispatch(anna.sync.markAlarmAsAcknowledged(id)),
      (id) => anna.store.dispatch(anna.sync.markPersonalAlarmAsUndone(id)),
    );
    await walk(
      { type: 'Recipient', recipient: createTestParticipant(idOf(ben)) },
      [0, -15, Infinity],
      (id) => ben.store.dispatch(ben.sync.markRecipientAlarmAsDone(id)),
      (id) => ben.store.dispatch(ben.sync.markRecipientAlarmAsUndone(id)),
    );
  },
);

test('a phone that is behind rings by its own clock, though the time has passed for others', async () => {
  await anna.turnClock(-MSEC_IN_HOUR);
  const alarm = createTestAlarm({ id: crypto.randomUUID(), creator: idOf(anna), date: inDays(0) - MSEC_IN_HOUR / 2 });
  const { store, sync, alarmClock } = anna;
  const expectRing = async (date: number) => {
    await vi.waitUntil(() => Object.values(store.getState().pendingActions).flat().length === 0);
    await sync.waitForAnswer();
    expect(alarmClock.rings.get(alarm.id)?.fireDate).toBe(date);
  };
  store.dispatch(sync.addAlarm(alarm));
  await expectRing(alarm.date);
  await store.dispatch(sync.markAlarmAsAcknowledged(alarm.id));
  await expectRing(alarm.date + MSEC_IN_DAY);
  store.dispatch(sync.updateAlarmStatus(alarm.id, false));
  store.dispatch(sync.updateAlarmStatus(alarm.id, true));
  await expectRing(alarm.date);
});

const once = { repeatType: '', repeat: '' } as const;
const daily = { repeatType: 'days', repeat: '1' } as const;

/** `answered`: before or after the phone has heard how wrong its clock is, or once that was put right. */
test.each([
  { repeat: once, days: 2, answered: 'after' },
  { repeat: once, days: 2, answered: 'before' },
  { repeat: daily, days: 2, answered: 'after' },
  { repeat: daily, days: 2, answered: 'before' },
  { repeat: daily, days: 2, answered: 'late' },
  { repeat: once, days: 0.5, answered: 'after' },
  { repeat: daily, days: 0.5, answered: 'before' },
])(
  'an alarm ($repeat.repeatType) rings when it is time, though a clock rang it $days days early and was answered ($answered)',
  async ({ repeat, days, answered }) => {
    const date = inDays(days);
    const next = repeat.repeat ? date + MSEC_IN_DAY : undefined;
    const backupContacts = [createTestParticipant(idOf(ben), { order: 1 })];
    const { id } = await addAlarm({ date, backupContacts, ...repeat });
    const findRings = () => [anna, ben].map(({ alarmClock }) => alarmClock.rings.get(id)?.fireDate);
    const { store, sync, notifications } = anna;
    anna.leaveHome();
    const turned = anna.turnClock(days * MSEC_IN_DAY + MSEC_IN_MINUTE);
    if (answered !== 'before') {
      await turned;
    }
    if (answered === 'late') {
      await anna.turnClock(0);
    }
    await anna.handleAlarmAction({
      alarm: { eventType: 'alarmDoneEvent', alarmId: id, alarmType: 'Personal', type: 'alarm', occurrenceDate: date },
    });
    if (answered === 'after') {
      expect(findRings()[0]).toBe(next);
    }
    await anna.turnClock(0);
    await anna.travel(notifications.timezone); // the phone tells of its clock as of a journey
    // A clock may stay hours ahead for good: then the others need not be woken.
    const later = (ring = NaN) => ring + 15 * MSEC_IN_MINUTE || undefined;
    await vi.waitFor(() => expect(findRings()).toEqual([date, later(days < 1 ? next : date)]));

    await store.dispatch(sync.skipPersonalAlarm(id, date)); // on purpose
    await vi.waitFor(() => expect(findRings()).toEqual([next, later(next)]));
    await anna.openHome();
  },
);

test('a message stands where it was written, though the clock was days ahead for a moment', async () => {
  const { id } = await addAlarm({ backupContacts: [createTestParticipant(idOf(ben))] });
  const textsOf = ({ store }: TestPhone) =>
    makeAlarmConversationSelector()(store.getState(), { alarmId: id }).messages.map(({ text }) => text);
  const say = ({ store, sync }: TestPhone, text: string) =>
    store.dispatch(sync.addMessageToAlarmConversation(id, { text }));
  await Promise.all(
    [anna, ben].map(({ store, sync }) => store.dispatch(sync.loadLatestConversationMessagesForAlarm(id))),
  );
  const turned = anna.turnClock(2 * MSEC_IN_DAY);
  say(anna, 'Will you come?');
  await turned;
  await anna.turnClock(0);
  await vi.waitFor(() => expect(textsOf(ben)).toEqual(['Will you come?']));
  say(ben, 'Yes');
  await vi.waitFor(() => expect([anna, ben].map(textsOf)).toEqual(Array(2).fill(['Yes', 'Will you come?'])));
});

const findTime = (answers: unknown) => Number(/"timestamp":(\d+)/.exec(JSON.stringify(answers))?.[1]);

/** `kept`: by how many hours the backend was ahead in the phone's last run. */
test.each([
  { hours: -48, kept: 0 },
  { hours: 48, kept: 0 },
  { hours: 48, kept: -48 },
  { hours: 0, kept: -48 }, // the clock was put right since
])(
  'what is done before the first line, on a clock $hours hours ahead, counts from when it was done',
  async ({ hours, kept }) => {
    const buddy = await addAlarm({ date: inDays(3), type: 'Recipient', recipient: createTestParticipant(idOf(ben)) });
    await ben.persistor.written();
    await ben.close();
    await backend.close();
    const texts = { ...ben.storage.texts, uid: idOf(ben), serverTimeOffset: String(kept * MSEC_IN_HOUR) };
    ben = await openPhone(backend, texts, undefined, hours * MSEC_IN_HOUR);
    await ben.store.dispatch(ben.sync.markRecipientAlarmAsDone(buddy.id));
    const stamp = findTime(ben.store.getState().alarmActions.alarmAcknowledgements[buddy.id]);
    expect(Math.abs(stamp - Date.now() - (hours + kept) * MSEC_IN_HOUR)).toBeLessThan(MSEC_IN_MINUTE);
    const own = createTestAlarm({
      ...{ id: crypto.randomUUID(), creator: idOf(ben), repeatType: '', repeat: '' },
      date: inDays(hours / 24) + MSEC_IN_HOUR,
    });
    ben.store.dispatch(ben.sync.addAlarm(own));
    backend = await startBackend(backend);
    await ben.openHome();
    await vi.waitUntil(() => Object.values(ben.store.getState().pendingActions).flat().length === 0);

    const answeredAt = findTime(await readAt(`alarmActions/${buddy.id}`));
    expect(Math.abs(Date.now() - answeredAt)).toBeLessThan(MSEC_IN_MINUTE);
    expect(await readAt(`alarms/${own.id}/status`)).toBe(true);
    expect(ben.alarmClock.rings.get(own.id)?.fireDate).toBe(own.date);
    anna.store.dispatch(anna.sync.updateAlarmStatus(buddy.id, true));
    await vi.waitUntil(() => ben.alarmClock.rings.has(buddy.id));
  },
);

test.each([1, 720])(
  'a daily alarm switched on with a clock %d hours ahead rings the others tomorrow',
  async (hours) => {
    const backupContacts = [createTestParticipant(idOf(ben))];
    const date = inDays(-1) + MSEC_IN_HOUR / 2;
    const alarm = await addAlarm({ date, repeatType: 'days', repeat: '1', backupContacts });
    const today = ben.alarmClock.rings.get(alarm.id)?.fireDate ?? 0;
    anna.store.dispatch(anna.sync.updateAlarmStatus(alarm.id, false));
    await vi.waitUntil(() => !ben.alarmClock.rings.has(alarm.id));
    await anna.turnClock(hours * MSEC_IN_HOUR);
    anna.store.dispatch(anna.sync.updateAlarmStatus(alarm.id, true));
    await vi.waitUntil(() => ben.alarmClock.rings.has(alarm.id));
    expect(ben.alarmClock.rings.get(alarm.id)?.fireDate).toBe(today + MSEC_IN_DAY);
  },
);

test('a clock turned ahead for a while switches off no alarm that everybody still waits for', async () => {
  const alarm = await addAlarm({ type: 'Group', backupContacts: [createTestParticipant(idOf(ben))] });
  await anna.store.dispatch(anna.sync.markCreatorResponseForSimultaneousAlarm(alarm.id, 'Confirm', false));
  await vi.waitUntil(() => anna.store.getState().pendingActions.softPendingActions.length === 0);
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 3 * MSEC_IN_DAY });
  clock.turned = -3 * MSEC_IN_DAY; // the backend's stays right
  await anna.store.dispatch(anna.sync.syncAlarmsStatus(true));
  expect(await readAt(`alarms/${alarm.id}/status`)).toBe(true);
});
