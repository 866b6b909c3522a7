import { get, ref } from 'firebase/database';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { createTestAlarm } from '../../../model/testing/alarms';
import { closeBackend, idOf, openUser, startBackend, type TestBackend, type TestPhone } from '../../testing/phone';

let backend: TestBackend;
let phone: TestPhone;

beforeAll(async () => {
  backend = await startBackend();
  phone = await openUser(backend, 'Anna');
});
afterAll(() => closeBackend(backend));

/** As the phone's own client knows it. */
const readHere = async (place: string): Promise<unknown> => (await get(ref(phone.database, place))).val();

test('a category made without a line stays while another client renames one', async () => {
  const { store, sync } = phone;
  const getCategories = () => Object.values(store.getState().userInfo.alarmCategories);
  const getNames = () => getCategories().map(({ name }) => name);
  await vi.waitFor(() => expect(getNames()).toEqual(['Work', 'Home', 'Birthdays']));
  await vi.waitUntil(() => store.getState().pendingActions.softPendingActions.length === 0);

  phone.setNetwork(false); // the database's line has not noticed yet
  await store.dispatch(sync.createAlarmCategory({ name: 'Choir', color: 'lime', source: 'user' }));
  const place = `userInfos/${idOf(phone)}/alarmCategories/${getCategories()[0]?.id}/name`;
  let isGone = false;
  const stop = store.subscribeToEach(() => (isGone ||= !getNames().includes('Choir')));
  await backend.services.db.ref(place).set('Office');
  await vi.waitUntil(async () => (await readHere(place)) === 'Office');
  phone.setNetwork(true);
  await store.dispatch(sync.handlePendingActions());
  await vi.waitFor(() => expect(getNames()).toEqual(['Office', 'Home', 'Birthdays', 'Choir']));
  stop();
  expect(isGone).toBe(false);
});

const findCategory = (name: string) =>
  Object.values(phone.store.getState().userInfo.alarmCategories).find((category) => category.name === name);
const readStored = async (name: string): Promise<unknown> =>
  (
    await backend.services.db.ref(`userInfos/${idOf(phone)}/alarmCategories/${findCategory(name)?.id}/alarmIds`).get()
  ).val();

test.each([true, false])(
  'an alarm is stored in the last category that was chosen for it, online: %s',
  async (isOnline) => {
    const { store, sync } = phone;
    const alarmId = `-moved${isOnline}`;
    const [home = '', choir = ''] = ['Home', 'Choir'].map((name) => findCategory(name)?.id);
    phone.setNetwork(isOnline);
    store.dispatch(sync.addAlarmToAlarmCategory(home, alarmId));
    store.dispatch(sync.removeAlarmFromAlarmCategory(home, alarmId));
    store.dispatch(sync.addAlarmToAlarmCategory(choir, alarmId));
    phone.setNetwork(true);
    await store.dispatch(sync.handlePendingActions());
    await vi.waitFor(async () => expect(await readStored('Choir')).toHaveProperty(alarmId));
    expect(await readStored('Home')).toBeNull();
    await vi.waitFor(() => expect(findCategory('Choir')?.alarmIds).toContain(alarmId));
  },
);

test('an alarm that was put into two categories at once, here and in the browser, is in the last one alone', async () => {
  const { store, sync } = phone;
  const [home = '', choir = ''] = ['Home', 'Choir'].map((name) => findCategory(name)?.id);
  phone.setNetwork(false);
  store.dispatch(sync.addAlarmToAlarmCategory(home, '-both'));
  await backend.services.db.ref(`userInfos/${idOf(phone)}/alarmCategories/${choir}/alarmIds/-both`).set(true);
  phone.setNetwork(true);
  await store.dispatch(sync.handlePendingActions());
  expect(await readStored('Home')).toHaveProperty('-both');
  expect(await readStored('Choir')).not.toHaveProperty('-both');
});

test('a category deleted elsewhere stays away, and its alarm can be deleted', async () => {
  const { store, sync } = phone;
  const alarm = createTestAlarm({ id: '-solo', creator: idOf(phone) });
  store.dispatch(sync.addAlarm(alarm));
  const id = findCategory('Choir')?.id ?? '';
  phone.setNetwork(false);
  store.dispatch(sync.addAlarmToAlarmCategory(id, alarm.id));
  await backend.services.db.ref(`userInfos/${idOf(phone)}/alarmCategories/${id}`).remove();
  phone.setNetwork(true);
  await store.dispatch(sync.handlePendingActions());
  await vi.waitFor(() => expect(findCategory('Choir')).toBeUndefined());
  store.dispatch(sync.deleteAlarm(alarm.id));
  await store.dispatch(sync.handlePendingActions());
  const { pendingActions, softPendingActions } = store.getState().pendingActions;
  expect([...pendingActions, ...softPendingActions]).toEqual([]);
  expect(phone.alerts.filter((text) => text.includes('not accepted'))).toEqual([]);
});
