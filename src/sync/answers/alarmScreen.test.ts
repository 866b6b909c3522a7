import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { Denied } from '../../../backend/database/database';
import type { Alarm } from '../../model/records/alarm';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import {
  closeBackend,
  openPhone,
  startBackend,
  type TestBackend,
  type TestPhone,
  idOf,
  openUser,
} from '../testing/phone';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

let backend: TestBackend;
let anna: TestPhone;
let ben: TestPhone;

async function openReachableUser(name: string): Promise<TestPhone> {
  const phone = await openUser(backend, name);
  await vi.waitUntil(async () => await read(`userInfos/${idOf(phone)}/deviceInfo/deviceToken`));
  return phone;
}

beforeAll(async () => {
  backend = await startBackend();
  anna = await openReachableUser('Anna');
  ben = await openReachableUser('Ben');
});
afterAll(() => closeBackend(backend));

const read = async (place: string): Promise<unknown> => (await backend.services.db.ref(place).get()).val();
const waitFor = (check: () => unknown) => vi.waitFor(check);
const queueOf = ({ store }: TestPhone) => store.getState().pendingActions;
const waitUntilSent = (phone: TestPhone) =>
  waitFor(() => expect(queueOf(phone)).toEqual({ pendingActions: [], softPendingActions: [] }));
const inMinutes = (count: number): number => (Math.floor(Date.now() / MINUTE) + count) * MINUTE;
const ringOf = ({ alarmClock }: TestPhone, { id }: Alarm) => alarmClock.rings.get(id)?.fireDate;
const snoozeOf = ({ alarmClock }: TestPhone, { id }: Alarm) => alarmClock.snoozes.get(id)?.fireDate;
const countAnswersTo = async ({ id }: Alarm): Promise<number> =>
  Object.values((await read(`alarmActions/${id}/alarmAcknowledgements`)) ?? {})
    .flatMap((byUser: object) => Object.values(byUser))
    .flatMap((answers: object) => Object.keys(answers)).length;

let made = 0;
/** Anna's, every day since yesterday, and rang for both of them today; Ben's turn is five minutes after hers. */
async function addAlarm(changes: Partial<Alarm> = {}): Promise<Alarm> {
  const alarm = createTestAlarm({
    id: `-alarm${(made += 1)}`,
    date: inMinutes(-10 - 24 * 60),
    historyStartDate: inMinutes(-20 - 24 * 60),
    creator: idOf(anna),
    cascadingAlarmInterval: '5mins',
    backupContacts: [createTestParticipant(idOf(ben), { order: 1, responseStatus: 'Accept' })],
    ...changes,
  });
  anna.store.dispatch(anna.sync.addAlarm(alarm));
  await waitFor(() => expect(ben.store.getState().backupAlarms.alarms.some(({ id }) => id === alarm.id)).toBe(true));
  await waitUntilSent(anna);
  return alarm;
}

const snoozes = {
  creator: {
    own: () => anna,
    other: () => ben,
    place: () => '',
    fields: ['lastSnoozeByCreatorOn', 'lastSnoozeByCreatorFor'],
  },
  participant: {
    own: () => ben,
    other: () => anna,
    place: () => `/backups/contacts/${idOf(ben)}`,
    fields: ['lastSnoozeOn', 'lastSnoozeFor'],
  },
};

test.each([
  ['creator', false],
  ['creator', true],
  ['participant', false],
  ['participant', true],
] as const)('the %s snoozes, and stops it again; offline: %s', async (role, isOffline) => {
  const { own, other, place, fields } = snoozes[role];
  const { store, sync, setLine } = own();
  const alarm = await addAlarm();
  const readSnooze = () => Promise.all(fields.map((field) => read(`alarms/${alarm.id}${place()}/${field}`)));
  const change = async (act: () => void) => {
    setLine(!isOffline);
    act();
    setLine(true);
    await waitUntilSent(own());
  };
  const ring = ringOf(other(), alarm);
  const start = inMinutes(0);
  const snooze = (length: number) =>
    role === 'creator' ? sync.snoozeCreatorAlarm(alarm.id, length) : sync.snoozeParticipantAlarm(alarm.id, length);
  await change(() => store.dispatch(snooze(HOUR)));
  expect([start, start + MINUTE]).toContain((snoozeOf(own(), alarm) ?? 0) - HOUR);
  expect(await readSnooze()).toEqual([(snoozeOf(own(), alarm) ?? 0) - HOUR, HOUR]);
  expect([ringOf(other(), alarm), snoozeOf(other(), alarm)]).toEqual([ring, undefined]);

  await change(() => {
    store.dispatch(snooze(2 * HOUR));
    store.dispatch(
      role === 'creator' ? sync.stopSnoozeForCreatorAlarm(alarm.id) : sync.stopSnoozeForParticipantAlarm(alarm.id),
    );
  });
  expect(snoozeOf(own(), alarm)).toBeUndefined();
  expect(await readSnooze()).toEqual([null, null]);
});

test('a snooze goes on where the creator has taken its user from a group among the contacts meanwhile', async () => {
  const us = { groupId: '-us', name: 'Us', members: [{ id: idOf(ben), name: 'Ben', mobileNumber: '' }] };
  await anna.store.dispatch(anna.sync.addNewGroup(us));
  const bens = createTestParticipant(idOf(ben), { order: 1, responseStatus: 'Accept' });
  const inGroup = { backupGroup: { id: us.groupId, name: us.name, members: [bens] }, backupContacts: [] };
  const alarm = await addAlarm(inGroup);
  ben.leaveHome();
  anna.store.dispatch(anna.sync.editAlarm({ ...alarm, backupGroup: null, backupContacts: [bens] }));
  await waitUntilSent(anna);
  ben.store.dispatch(ben.sync.snoozeParticipantAlarm(alarm.id, HOUR));
  await waitUntilSent(ben);
  expect(await read(`alarms/${alarm.id}/backups/contacts/${idOf(ben)}/lastSnoozeFor`)).toBe(HOUR);
  expect(snoozeOf(ben, alarm)).toBeDefined();
  await ben.openHome();
});

test.each(['creator', 'participant'] as const)(
  'a snooze that the backend refuses the %s rings again all the same, until it is stopped',
  async (role) => {
    const { own } = snoozes[role];
    const { store, sync } = own();
    const alarm = await addAlarm();
    const judge = backend.database.judge.bind(backend.database);
    const refusals = vi.spyOn(backend.database, 'judge').mockImplementation((base, values, ...rest) => {
      if (/lastSnooze\w*On/.test(Object.keys(values).join())) {
        throw new Denied('No');
      }
      return judge(base, values, ...rest);
    });
    const { snoozeCreatorAlarm, snoozeParticipantAlarm, stopSnoozeForCreatorAlarm, stopSnoozeForParticipantAlarm } =
      sync;
    store.dispatch((role === 'creator' ? snoozeCreatorAlarm : snoozeParticipantAlarm)(alarm.id, HOUR));
    const snoozed = snoozeOf(own(), alarm);
    await waitUntilSent(own());
    expect(refusals).toHaveBeenCalled();
    await backend.services.db.ref(`alarms/${alarm.id}`).update({ name: 'Pills', lastUpdatedAt: Date.now() });
    const findAlarm = ({ alarms, backupAlarms } = store.getState()) =>
      [...alarms.alarms, ...backupAlarms.alarms].find(({ id }) => id === alarm.id);
    await waitFor(() => expect(findAlarm()?.name).toBe('Pills'));
    expect([typeof snoozed, snoozeOf(own(), alarm)]).toEqual(['number', snoozed]);

    store.dispatch((role === 'creator' ? stopSnoozeForCreatorAlarm : stopSnoozeForParticipantAlarm)(alarm.id));
    await waitUntilSent(own());
    refusals.mockRestore();
    expect(snoozeOf(own(), alarm)).toBeUndefined();
  },
);

test('what is edited after a snooze, before that was sent, does not ring for it', async () => {
  const alarm = await addAlarm();
  anna.setLine(false);
  anna.store.dispatch(anna.sync.snoozeCreatorAlarm(alarm.id, HOUR));
  const snoozed = anna.store.getState().alarms.alarms.find(({ id }) => id === alarm.id);
  anna.store.dispatch(anna.sync.editAlarm({ ...alarm, ...snoozed, name: 'Pills' }));
  anna.setLine(true);
  await waitUntilSent(anna);
  expect(await read(`alarms/${alarm.id}`)).not.toHaveProperty('lastSnoozeByCreatorOn');
  expect(snoozeOf(anna, alarm)).toBeUndefined();
});

test.each([
  ['open', () => {}],
  ['closed', () => ben.leaveHome()],
])(
  '"Done" on the alarm screen of one phone stops the other, and its snooze, until it is taken back: app %s',
  async (_, leave) => {
    const once = await addAlarm({ repeatType: '', repeat: '', date: inMinutes(-6) });
    const daily = await addAlarm();
    for (const { id } of [once, daily]) {
      ben.store.dispatch(ben.sync.snoozeParticipantAlarm(id, HOUR));
      ben.alarmClock.sounding.add(id);
    }
    await waitUntilSent(ben);
    leave();
    anna.leaveHome();
    for (const { id: alarmId } of [once, daily]) {
      await anna.handleAlarmAction({
        alarm: { eventType: 'alarmDoneEvent', alarmType: 'Personal', type: 'alarm', alarmId },
      });
    }
    expect(queueOf(anna)).toEqual({ pendingActions: [], softPendingActions: [] }); // the phone closes the app now
    const snoozed = () => [snoozeOf(ben, once), snoozeOf(ben, daily)];
    await waitFor(() => expect([...ben.alarmClock.sounding, ...snoozed()]).toEqual([undefined, undefined]));
    expect(ringOf(ben, daily)).toBe(daily.date + 2 * 24 * HOUR + 5 * MINUTE);

    await anna.openHome();
    for (const { id } of [once, daily]) {
      await anna.store.dispatch(anna.sync.markPersonalAlarmAsUndone(id));
    }
    await waitFor(() => expect(snoozed()).not.toContain(undefined));
    await ben.openHome();
  },
);

test('an answer that the phone tells late, and twice, counts for the ring that it was given to', async () => {
  const alarm = await addAlarm();
  const today = alarm.date + 24 * HOUR;
  const answeredAt = today + 1234;
  anna.leaveHome();
  anna.untold.answers = { [`${alarm.id}:${today}`]: answeredAt, gone: 1, '-other:x': 2 };
  await anna.openHome();
  anna.untold.answers = {};
  const event = { eventType: 'alarmDoneEvent', alarmType: 'Personal', type: 'alarm', alarmId: alarm.id };
  await anna.handleAlarmAction({ alarm: event });
  await anna.handleAlarmAction({ alarm: { ...event, occurrenceDate: today } });
  expect(await countAnswersTo(alarm)).toBe(1);
  await anna.handleAlarmAction({ alarm: { ...event, occurrenceDate: alarm.date } }); // snoozed for a whole day
  expect(await countAnswersTo(alarm)).toBe(2);
  expect(ringOf(anna, alarm)).toBe(today + 24 * HOUR);
});

test('snoozes that only the phone knows of reach the backend as they were made', async () => {
  const [first, second] = [await addAlarm(), await addAlarm()];
  const start = Date.now() - 5 * MINUTE;
  anna.leaveHome();
  anna.untold.snoozes = { [first.id]: start, [second.id]: `${start}:${HOUR}`, '-gone': start };
  await anna.openHome();
  anna.untold.snoozes = {};
  for (const [{ id }, length] of [
    [first, 10 * MINUTE],
    [second, HOUR],
  ] as const) {
    const snooze = { lastSnoozeByCreatorOn: start, lastSnoozeByCreatorFor: length };
    await waitFor(async () => expect(await read(`alarms/${id}`)).toMatchObject(snooze));
  }
  await anna.handleAlarmAction({
    alarm: {
      eventType: 'snoozeAlarmEvent',
      alarmType: 'Personal',
      type: 'alarm',
      alarmId: second.id,
      snoozeDate: start + 1,
    },
  });
  expect(await read(`alarms/${second.id}`)).toMatchObject({
    lastSnoozeByCreatorOn: start + 1,
    lastSnoozeByCreatorFor: 10 * MINUTE,
  });
  expect(await read('alarms/-gone')).toBeNull();
});

test('the buttons of an invitation answer it on a phone that has to start the app for it', async () => {
  const alarm = await addAlarm({ date: inMinutes(60) });
  await ben.persistor.written();
  await ben.close();
  ben = await openPhone(backend, { ...ben.storage.texts, uid: idOf(ben) });
  const press = (action: string, alarmId = alarm.id) =>
    ben.handleNotificationAction({ notification: { action, alarmId, alarmType: 'Personal' } });
  const readResponse = () => read(`alarms/${alarm.id}/backups/contacts/${idOf(ben)}/responseStatus`);
  await press('Decline');
  expect(await readResponse()).toBe('Decline');
  expect(ringOf(ben, alarm)).toBeUndefined();
  await press('Accept');
  expect(await readResponse()).toBe('Accept');
  expect(ringOf(ben, alarm)).toBe(alarm.date + 5 * MINUTE);
  await press('Reply');
  await press('Decline', '../../users');
  expect(await readResponse()).toBe('Accept');
  await press('거절'); // it was shown when the phone spoke Korean
  expect(await readResponse()).toBe('Decline');
});

test('an own alarm that is over and answered is switched off after half a day, unless it was moved or still snoozed', async () => {
  const date = inMinutes(-13 * 60);
  const over = { repeatType: '', repeat: '', date } as const;
  const add = async (id: string, lastSnoozeFor = 10 * MINUTE): Promise<Alarm> => {
    const snoozing = createTestParticipant(idOf(ben), { lastSnoozeOn: date + MINUTE, lastSnoozeFor });
    const alarm = createTestAlarm({ ...over, id, creator: idOf(anna), backupContacts: [snoozing] });
    anna.store.dispatch(anna.sync.addAlarm(alarm));
    anna.store.dispatch(anna.sync.setPastAlarmOccurrenceResponse(alarm, date, date, 'Done'));
    await waitUntilSent(anna);
    return alarm;
  };
  const [passed, moved, snoozed] = [await add('-passed'), await add('-moved'), await add('-snoozed', 24 * HOUR)];
  anna.leaveHome();
  const later = inMinutes(60);
  await backend.services.db.ref(`alarms/${moved.id}`).update({ date: later, lastUpdatedAt: Date.now() });
  await anna.openHome();
  await waitFor(async () => expect(await read(`alarms/${passed.id}/status`)).toBe(false));
  expect(await read(`alarms/${moved.id}/status`)).toBe(true);
  expect(await read(`alarms/${snoozed.id}/status`)).toBe(true);
  expect(ringOf(anna, moved)).toBe(later);
});
