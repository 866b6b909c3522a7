import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { createAlarmObject } from '../../../model/alarm/storedForm';
import { createTestAlarm } from '../../../model/testing/alarms';
import { closeBackend, idOf, openUser, startBackend, type TestBackend } from '../../testing/phone';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => closeBackend(backend));

const read = (place: string): unknown => backend.database.read(place.split('/'), 'backend');

test('an alarm gets one link for ever, which is handed on without a line, too', async () => {
  const phone = await openUser(backend, 'Anna');
  const { store, sync } = phone;
  const shared = createTestAlarm({ id: '-shared', creator: idOf(phone) });
  const findStored = () => store.getState().alarms.alarms.find(({ id }) => id === shared.id) ?? shared;
  const share = (relativeTimezone: boolean, alarm = findStored()) =>
    store.dispatch(sync.getSharingLink(alarm, relativeTimezone));

  await store.dispatch(sync.handleAllPendingActions()); // else what is still on its way would take the alarm along
  phone.setNetwork(false);
  store.dispatch(sync.addAlarm(shared));
  expect(await share(true)).toBeUndefined();
  expect(phone.alerts.at(-1)).toMatch(/^Device is offline/);
  expect(read('links')).toBeNull();

  phone.setNetwork(true);
  const before = findStored();
  const [url, again] = await Promise.all([share(true), share(false)]); // a hurried second tap
  expect(url).toMatch(/^http:\/\/localhost:\d+\/link\/\w{16}$/);
  expect(again).toBe(url);
  expect(phone.progress).not.toContain('error');
  const deepLink = 'https://quorel.example?command=subscribeToAlarm&alarmId=-shared&relativeTimezone=true';
  expect(Object.values(read('links') ?? {})).toEqual([{ dynamicLink: url, deepLink, relativeTimezone: true }]);
  expect(read('alarms/-shared/link')).toEqual({ url, relativeTimezone: true });
  await vi.waitFor(() => expect(findStored().link?.url).toBe(url));

  expect(await share(false, before)).toBe(url); // from a page that has not heard of it
  phone.setNetwork(false);
  expect(await share(false)).toBe(url);
  const parentLink = { url: 'https://of.ben', alarmId: '-bens', creatorName: 'Ben', creatorId: 'ben' };
  expect(await share(false, createTestAlarm({ parentLink }))).toBe('https://of.ben');
  expect(Object.keys(read('links') ?? {})).toHaveLength(1);
  expect(read('alarms/-shared/link')).toEqual({ url, relativeTimezone: true });
});

test('a link that cannot be made is told, and can be tried again', async () => {
  const phone = await openUser(backend, 'Cleo');
  const { store, sync } = phone;
  const unknown = createTestAlarm({ id: '-gone', creator: idOf(phone) });
  expect(await store.dispatch(sync.getSharingLink(unknown, false))).toBeUndefined();
  expect(phone.progress.at(-1)).toBe('error');

  // Deleted on another phone, of which this one has not heard.
  const deleted = createTestAlarm({ id: '-deleted', creator: idOf(phone), isDeleted: true });
  backend.database.write(['alarms'], { '-deleted': JSON.parse(JSON.stringify(createAlarmObject(deleted))) }, 'backend');
  expect(await store.dispatch(sync.getSharingLink(deleted, false))).toBeUndefined();
  expect(read('alarms/-deleted/link')).toBeNull();
});
