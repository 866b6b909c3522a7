import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { AlarmCreationModes } from '../../core/constants/alarm';
import type { Alarm } from '../../model/records/alarm';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { closeBackend, idOf, openUser, startBackend, type TestBackend, type TestPhone } from '../testing/phone';

const MINUTE = 60_000;
const inMinutes = (count: number): number => (Math.floor(Date.now() / MINUTE) + count) * MINUTE;

let backend: TestBackend;
let anna: TestPhone;
let ben: TestPhone;
let cleo: TestPhone;

/** Cleo's app is closed: only pushes tell her phone what has changed. */
beforeAll(async () => {
  backend = await startBackend();
  anna = await openUser(backend, 'Anna');
  ben = await openUser(backend, 'Ben');
  cleo = await openUser(backend, 'Cleo');
  await vi.waitUntil(async () => (await read(`userInfos/${idOf(cleo)}/deviceInfo/deviceToken`)) !== null);
  cleo.leaveHome();
});
afterAll(() => closeBackend(backend));

const read = async (place: string): Promise<unknown> => (await backend.services.db.ref(place).get()).val();
const ringOf = (phone: TestPhone, { id }: Alarm): number | undefined => phone.alarmClock.rings.get(id)?.fireDate;
const isListed = (phone: TestPhone, { id }: Alarm): boolean =>
  phone.store.getState().backupAlarms.alarms.some((alarm) => alarm.id === id);
const participant = (phone: TestPhone, name: string, order?: number) =>
  createTestParticipant(idOf(phone), { name, responseStatus: 'Not Responded', ...(order && { order }) });

async function addAlarm(creator: TestPhone, id: string, changes: Partial<Alarm>): Promise<Alarm> {
  const times = { date: inMinutes(180), historyStartDate: inMinutes(-10), repeatType: '', repeat: '' } as const;
  const alarm = createTestAlarm({ id, ...times, creator: idOf(creator), creatorName: 'Anna', ...changes });
  creator.store.dispatch(creator.sync.addAlarm(alarm));
  await vi.waitUntil(() => creator.store.getState().pendingActions.pendingActions.length === 0);
  return alarm;
}
const forBoth = () => ({ backupContacts: [participant(ben, 'Ben', 1), participant(cleo, 'Cleo', 2)] });
const after = (alarm: Alarm, minutes: number): number => alarm.date + minutes * MINUTE;

const block = () => ben.store.dispatch(ben.sync.blockContact(idOf(anna), 'Anna'));
const unblock = () => ben.store.dispatch(ben.sync.unblockContact(idOf(anna), 'Anna'));

/** The backend breaks down over the operations that follow blocking. */
async function whileItFails(act: () => Promise<unknown>): Promise<void> {
  const groups = vi.spyOn(backend.services.db, 'ref').mockImplementation(() => {
    throw new Error('The disk is full');
  });
  try {
    await act();
  } finally {
    groups.mockRestore();
  }
}

test('a blocked person is silent at once, and the next in line rings earlier; unblocked, all rings again', async () => {
  const personal = await addAlarm(anna, '-personal', forBoth());
  const group = await addAlarm(anna, '-group', { ...forBoth(), type: 'Group' });
  await vi.waitFor(() => {
    expect([ringOf(ben, personal), ringOf(cleo, personal)]).toEqual([after(personal, 15), after(personal, 30)]);
    expect(ringOf(ben, group)).toBe(group.date);
  });

  await block();
  await vi.waitFor(() => {
    expect([ringOf(ben, personal), ringOf(ben, group)]).toEqual([undefined, undefined]);
    expect([isListed(ben, personal), isListed(ben, group)]).toEqual([false, false]);
    expect(ringOf(cleo, personal)).toBe(after(personal, 15));
  });

  // What she plans meanwhile counts him out as well, and an instant alarm does not ring once he hears her again.
  const later = await addAlarm(anna, '-later', forBoth());
  const instant = await addAlarm(anna, '-instant', {
    ...forBoth(),
    type: 'Group',
    date: Date.now(),
    creationMode: AlarmCreationModes.INSTANT_ALARM,
  });
  await vi.waitFor(() => expect(ringOf(cleo, later)).toBe(after(later, 15)));
  expect(ringOf(ben, later)).toBeUndefined();

  await whileItFails(unblock);
  expect(ben.progress.at(-1)).toBe('error');
  expect(ben.store.getState().userInfo.blockedContacts).toEqual([idOf(anna)]);
  await unblock();
  await vi.waitFor(() => {
    expect([ringOf(ben, personal), ringOf(cleo, personal)]).toEqual([after(personal, 30), after(personal, 15)]);
    expect([ringOf(ben, later), ringOf(ben, group)]).toEqual([after(later, 30), group.date]);
    expect(isListed(ben, instant)).toBe(true);
  });
  expect(ben.alarmClock.calls).not.toContain('ringInstantAlarm');
});

test('blocking counts also when only its first step succeeds', async () => {
  const alarm = await addAlarm(anna, '-half', forBoth());
  await vi.waitFor(() => expect(ringOf(ben, alarm)).toBeDefined());
  await whileItFails(block);
  expect(ben.progress.at(-1)).toBe('error');
  await vi.waitFor(() => expect([ringOf(ben, alarm), isListed(ben, alarm)]).toEqual([undefined, false]));
  await unblock();
  await vi.waitFor(() => expect(ringOf(ben, alarm)).toBe(after(alarm, 15)));
});

test('an alarm that comes back after its creator was unblocked rings again', async () => {
  const alarm = await addAlarm(anna, '-restored', forBoth());
  await vi.waitFor(() => expect(ringOf(ben, alarm)).toBeDefined());
  await block();
  anna.store.dispatch(anna.sync.deleteAlarm(alarm.id));
  await vi.waitFor(async () => expect(await read(`alarms/${alarm.id}/isDeleted`)).toBe(true));
  await unblock();
  anna.store.dispatch(anna.sync.restoreAlarm(alarm.id));
  await vi.waitFor(() => {
    expect([ringOf(ben, alarm), ringOf(cleo, alarm)]).toEqual([after(alarm, 30), after(alarm, 15)]);
  });
});

test('what is planned while its creator is being unblocked rings, too', async () => {
  const alarm = await addAlarm(anna, '-meanwhile', { ...forBoth(), type: 'Group' });
  await block();
  const mark = `alarms/${alarm.id}/backups/contacts/${idOf(ben)}/blocked`;
  const list = backend.services.db.ref(`userInfos/${idOf(ben)}/blockedContacts`);
  // Anna's push was on its way, and finds out too late that it is no longer held back.
  const follow = list.on('value', (blocked) => void (!blocked.exists() && backend.services.db.ref(mark).set(true)));
  await unblock();
  list.off('value', follow);
  expect(await read(mark)).toBeNull();
  await vi.waitFor(() => expect(ringOf(ben, alarm)).toBe(alarm.date));
});

test('a blocked buddy can still tell that an alarm is done', async () => {
  const alarm = await addAlarm(cleo, '-buddy', { type: 'Recipient', recipient: participant(ben, 'Ben') });
  await cleo.store.dispatch(cleo.sync.blockContact(idOf(ben), 'Ben'));
  await vi.waitFor(() => expect(ringOf(ben, alarm)).toBeDefined());
  expect(ringOf(cleo, alarm)).toBe(alarm.date);
  await ben.store.dispatch(ben.sync.markRecipientAlarmAsDone(alarm.id));
  await vi.waitFor(() => expect(ringOf(cleo, alarm)).toBeUndefined());
});
