import { get, ref } from 'firebase/database';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { createTestAlarm } from '../../model/testing/alarms';
import {
  closeBackend,
  closePhones,
  idOf,
  openUser,
  startBackend,
  type TestBackend,
  type TestPhone,
} from '../testing/phone';

let backend: TestBackend;
let phone: TestPhone;

beforeAll(async () => {
  backend = await startBackend();
  phone = await openUser(backend, 'Anna');
});
afterAll(async () => {
  await closePhones();
  await closeBackend(backend);
});

/** As the phone's own client knows it. */
const readHere = async (place: string): Promise<unknown> => (await get(ref(phone.database, place))).val();

test('a category made without a connection stays while another client renames one', async () => {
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

test('an alarm put into a category that another client has deleted can still be deleted', async () => {
  const { store, sync, alerts } = phone;
  const category = await store.dispatch(sync.createAlarmCategory({ name: 'Gym', color: 'teal', source: 'user' }));
  const alarm = createTestAlarm({ id: '-swim', creator: idOf(phone) });
  store.dispatch(sync.addAlarm(alarm));
  await store.dispatch(sync.handlePendingActions());

  phone.setNetwork(false);
  store.dispatch(sync.addAlarmToAlarmCategory(category.id, alarm.id));
  await backend.services.db.ref(`userInfos/${idOf(phone)}/alarmCategories/${category.id}`).remove();
  phone.setNetwork(true);
  await store.dispatch(sync.handlePendingActions());
  await vi.waitFor(() => expect(store.getState().userInfo.alarmCategories[category.id]?.name).toBeUndefined());

  alerts.length = 0;
  store.dispatch(sync.deleteAlarm(alarm.id));
  await store.dispatch(sync.handlePendingActions());
  expect(alerts).not.toContainEqual(expect.stringContaining('not accepted'));
});
