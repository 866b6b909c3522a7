import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { clock } from '../../backend/clock';
import { MSEC_IN_DAY, MSEC_IN_HOUR } from '../core/constants/alarm';
import type { Alarm } from '../model/records/alarm';
import { createTestAlarm, createTestParticipant } from '../model/testing/alarms';
import { closeBackend, closePhones, idOf, openPhone, openUser, startBackend, type TestPhone } from './testing/phone';

let backend: Awaited<ReturnType<typeof startBackend>>;
let anna: TestPhone;
let ben: TestPhone;
/** How far each clock is ahead. */
const ahead = { anna: 0, ben: 0 };

async function open(name: 'anna' | 'ben'): Promise<TestPhone> {
  const phone = await openUser(backend, name);
  const { session } = await import('../model/session'); // of this phone
  session.now = () => Date.now() + ahead[name];
  return phone;
}

beforeAll(async () => {
  backend = await startBackend();
  anna = await open('anna');
  ben = await open('ben');
});
afterEach(() => {
  Object.assign(ahead, { anna: 0, ben: 0 });
  clock.turned = 0;
  vi.useRealTimers();
});
afterAll(async () => {
  await closePhones();
  await closeBackend(backend);
});

/** In a day, for both. */
async function addAlarm(changes: Partial<Alarm>): Promise<Alarm> {
  const date = Math.floor(Date.now() / 60_000) * 60_000 + MSEC_IN_DAY;
  const alarm = createTestAlarm({ id: crypto.randomUUID(), creator: idOf(anna), date, repeatType: '', ...changes });
  anna.store.dispatch(anna.sync.addAlarm(alarm));
  await vi.waitUntil(() => ben.alarmClock.rings.has(alarm.id));
  return alarm;
}

const isOn = async ({ id }: Alarm) => (await backend.services.db.ref(`alarms/${id}/status`).get()).val();

test.each([-8760, -1, 1, 8760])('a phone can join whose clock is %d hours ahead', async (hours) => {
  clock.turned = -hours * MSEC_IN_HOUR;
  const phone = await openPhone(backend);
  await phone.store.dispatch(phone.sync.continueWithoutRegistration());
  expect(idOf(phone)).not.toBe('');
});

test('phones share the time of the backend, but not what a slow line makes of it', async () => {
  const phone = await openPhone(backend);
  const { session } = await import('../model/session');
  const { database } = await import('../cloud/firebase');
  const { reconnect } = await import('../cloud/keepTrying');
  const findDifference = async (seconds: number): Promise<number> => {
    clock.turned = seconds * 1000;
    reconnect(database);
    await phone.sync.waitForAnswer();
    return Math.round((session.sharedNow() - Date.now()) / 1000);
  };
  expect([await findDifference(-3), await findDifference(3600), await findDifference(3597)]).toEqual([0, 3600, 3600]);
});

test('calls get through after the clock of the phone was put right, though its line is older', async () => {
  const phone = await openPhone(backend);
  const { database } = await import('../cloud/firebase');
  const { reconnect } = await import('../cloud/keepTrying');
  clock.turned = -MSEC_IN_HOUR;
  reconnect(database);
  await phone.sync.waitForAnswer();
  clock.turned = 0;
  await phone.store.dispatch(phone.sync.continueWithoutRegistration());
  expect(idOf(phone)).not.toBe('');
});

test('what a buddy has done on a phone that is ahead does not keep it silent once the alarm is switched on', async () => {
  const alarm = await addAlarm({ type: 'Recipient', recipient: createTestParticipant(idOf(ben)) });
  ahead.ben = MSEC_IN_HOUR;
  await ben.store.dispatch(ben.sync.markRecipientAlarmAsDone(alarm.id));
  await vi.waitUntil(() => anna.store.getState().alarms.alarms.some(({ id, status }) => id === alarm.id && !status));
  anna.store.dispatch(anna.sync.updateAlarmStatus(alarm.id, true));
  await vi.waitUntil(() => ben.alarmClock.rings.has(alarm.id));
});

test.each([1, 720])(
  'a daily alarm switched on with a clock %d hours ahead rings the others tomorrow',
  async (hours) => {
    const backupContacts = [createTestParticipant(idOf(ben))];
    const date = Math.floor(Date.now() / 60_000) * 60_000 + MSEC_IN_HOUR / 2 - MSEC_IN_DAY;
    const alarm = await addAlarm({ date, repeatType: 'days', repeat: '1', backupContacts });
    const today = ben.alarmClock.rings.get(alarm.id)?.fireDate ?? 0;
    anna.store.dispatch(anna.sync.updateAlarmStatus(alarm.id, false));
    await vi.waitUntil(() => !ben.alarmClock.rings.has(alarm.id));
    ahead.anna = hours * MSEC_IN_HOUR;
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
  expect(await isOn(alarm)).toBe(true);
});
