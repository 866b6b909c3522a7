import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { Alarm } from '../../../model/records/alarm';
import { createTestAlarm, createTestParticipant } from '../../../model/testing/alarms';
import { closeBackend, idOf, openUser, startBackend, type TestBackend, type TestPhone } from '../../testing/phone';

const HOUR = 3_600_000;
const date = Math.floor(Date.now() / HOUR + 3) * HOUR;

let backend: TestBackend;
let anna: TestPhone;
let ben: TestPhone;

beforeAll(async () => {
  backend = await startBackend();
  anna = await openUser(backend, 'Anna');
  ben = await openUser(backend, 'Ben');
});
afterAll(() => closeBackend(backend));

const write = (changes: object) => backend.services.db.ref().update(changes);
const read = async (place: string): Promise<unknown> => (await backend.services.db.ref(place).get()).val();
const ringsOf = (id: string) => [anna, ben].map((phone) => phone.alarmClock.rings.get(id)?.fireDate);
const waitUntilSent = () => vi.waitFor(() => expect(anna.store.getState().pendingActions.pendingActions).toEqual([]));
const getDeleted = () =>
  Object.fromEntries(anna.store.getState().alarms.recentlyDeletedAlarms.map((a) => [a.id, a.name]));

/** Anna's, in which Ben takes part 15 minutes later. */
function create(id: string, changes: Partial<Alarm> = {}): Alarm {
  const backupContacts = [createTestParticipant(idOf(ben), { order: 1, responseStatus: 'Not Responded' })];
  return createTestAlarm({ id, name: id, date, dateString: '', creator: idOf(anna), backupContacts, ...changes });
}

async function add(id: string, changes?: Partial<Alarm>): Promise<void> {
  anna.store.dispatch(anna.sync.addAlarm(create(id, changes)));
  await vi.waitFor(() => expect(ringsOf(id)).toEqual([date, date + HOUR / 4]));
  await waitUntilSent();
}
async function remove(id: string): Promise<void> {
  anna.store.dispatch(anna.sync.deleteAlarm(id));
  await vi.waitFor(() => expect(getDeleted()).toHaveProperty(id));
  await vi.waitFor(() => expect(ringsOf(id)).toEqual([undefined, undefined]));
  await waitUntilSent();
}

test('an alarm restored over a line that has died rings on both phones, once the line is back', async () => {
  await add('-dinner');
  await remove('-dinner');
  anna.setLine(false);
  anna.store.dispatch(anna.sync.restoreAlarm('-dinner'));
  expect(getDeleted()).toEqual({});
  anna.setLine(true);
  await vi.waitFor(() => expect(ringsOf('-dinner')).toEqual([date, date + HOUR / 4]));
  await waitUntilSent();
  expect(await read('alarms/-dinner')).not.toHaveProperty('isDeleted');
});

test('each deleted alarm is read once, and anew when it was back meanwhile', async () => {
  await add('-tea');
  await add('-run');
  await remove('-tea');
  await write({ 'alarms/-tea/name': 'Not read' });
  await remove('-run');
  expect(getDeleted()).toEqual({ '-tea': '-tea', '-run': '-run' });

  anna.setNetwork(false);
  anna.store.dispatch(anna.sync.restoreAlarm('-tea'));
  await new Promise<void>((resolve) => anna.store.subscribe(resolve));
  anna.store.dispatch(anna.sync.deleteAlarm('-tea')); // before the backend knew that it was back
  anna.setNetwork(true);
  await anna.store.dispatch(anna.sync.handlePendingActions());
  await vi.waitFor(() => expect(getDeleted()).toEqual({ '-tea': 'Not read', '-run': '-run' }));
});

test('what became of a deleted alarm elsewhere is not undone by restoring it here', async () => {
  await add('-moved');
  await add('-gone');
  await remove('-moved');
  await remove('-gone');
  anna.setLine(false);
  const own = `userInfos/${idOf(anna)}`;
  await write({
    'alarms/-moved/isDeleted': null,
    'alarms/-moved/date': date + HOUR,
    [`${own}/alarms/-moved`]: date + HOUR,
    [`${own}/recentlyDeletedAlarms/-moved`]: null,
    'alarms/-gone': null,
  });
  anna.alerts.length = 0;
  ['-moved', '-gone'].forEach((id) => anna.store.dispatch(anna.sync.restoreAlarm(id)));
  anna.setLine(true);
  await vi.waitFor(() => expect(ringsOf('-moved')[0]).toBe(date + HOUR));
  await waitUntilSent();
  expect(await read('alarms/-moved/date')).toBe(date + HOUR);
  expect(await read('alarms/-gone')).toBeNull();
  expect(ringsOf('-gone')).toEqual([undefined, undefined]);
  anna.store.dispatch(anna.sync.restoreAlarm('-gone'));
  expect(anna.alerts).toEqual(["Alarm doesn't exist.", "Alarm doesn't exist."]);
});

let made = 0;
test.each<[string, Partial<Alarm>, boolean]>([
  ['rings once', { repeatType: '', repeat: '' }, true],
  ['rings daily', {}, true],
  ['nobody else knows yet', {}, false],
])(
  'without a line an alarm that %s is done with, deleted and restored, and rings again',
  async (_, changes, isKnown) => {
    const id = `-offline ${(made += 1)}`;
    if (isKnown) {
      await add(id, changes);
    }
    anna.setNetwork(false);
    if (!isKnown) {
      anna.store.dispatch(anna.sync.addAlarm(create(id, changes)));
    }
    await anna.store.dispatch(anna.sync.markAlarmAsAcknowledged(id));
    anna.store.dispatch(anna.sync.deleteAlarm(id));
    expect(ringsOf(id)[0]).toBeUndefined();
    anna.store.dispatch(anna.sync.restoreAlarm(id));
    expect(ringsOf(id)[0]).toBe(date);
    anna.setNetwork(true);
    await anna.store.dispatch(anna.sync.handlePendingActions());
    await vi.waitFor(() => expect(ringsOf(id)).toEqual([date, date + HOUR / 4]));
    expect(getDeleted()).not.toHaveProperty(id);
  },
);
