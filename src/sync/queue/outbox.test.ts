import { signOut } from 'firebase/auth';
import { goOffline, goOnline } from 'firebase/database';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createAlarmObject } from '../../model/alarm/storedForm';
import type { Checklist } from '../../model/records/checklist';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { updateAlarms } from '../../state/actions/alarms';
import { setAuthenticatedWithFirebase, setConnectionStatus } from '../../state/actions/appState';
import { addBackupAlarm } from '../../state/actions/participantAlarms';
import {
  addDeleteAlarmCategorySoftPendingAction,
  addUpdateAlarmCategorySoftPendingAction,
} from '../../state/actions/pendingActions';
import { hurryTime } from '../testing/fastTime';
import {
  closeBackend,
  closePhones,
  idOf,
  openPhone,
  startBackend,
  type TestBackend,
  type TestPhone,
} from '../testing/phone';

let backend: TestBackend;
beforeEach(async () => {
  backend = await startBackend();
});
afterEach(async () => {
  await closePhones();
  await closeBackend(backend);
});

async function connect(phone: TestPhone): Promise<void> {
  phone.store.dispatch(setConnectionStatus(true));
  await phone.store.dispatch(phone.sync.authenticateUser());
}

async function openNewUser(): Promise<TestPhone> {
  const phone = await openPhone(backend);
  await phone.store.dispatch(phone.sync.continueWithoutRegistration());
  await connect(phone);
  return phone;
}

const read = async (place: string): Promise<unknown> => (await backend.services.db.ref(place).get()).val();
const queueOf = ({ store }: TestPhone) => store.getState().pendingActions.pendingActions;
const inAnHour = () => Date.now() + 3_600_000;
const listOf = ({ GlobalConfig: { uid = '' } }: TestPhone, id: string, name: string): Checklist => ({
  id,
  name,
  creator: uid,
  items: [],
  lastUpdatedAt: 1,
  showCompletedItems: true,
});

test('a change made after the line died unnoticed outlives the app', async () => {
  const phone = await openNewUser();
  await backend.close();
  phone.store.dispatch(phone.sync.addChecklist(listOf(phone, '-l', 'Shopping')));
  await phone.persistor.written();
  const uid = phone.GlobalConfig.uid ?? '';
  await phone.close();

  backend = await startBackend(backend);
  const again = await openPhone(backend, { ...phone.storage.texts, uid });
  expect(queueOf(again)).toMatchObject([{ name: 'addChecklist', isSent: true }]);
  await connect(again);
  await again.store.dispatch(again.sync.handlePendingActions());
  expect(await read('checklists/-l/name')).toBe('Shopping');
  expect(queueOf(again)).toEqual([]);
});

test('an opened app follows others while its queue takes minutes, and keeps what waits there', async () => {
  const phone = await openNewUser();
  const { store, sync, storage } = phone;
  const alarm = createTestAlarm({ id: '-a', creator: idOf(phone), date: inAnHour() });
  store.dispatch(sync.addAlarm(alarm));
  await vi.waitUntil(() => queueOf(phone).length === 0);
  phone.setNetwork(false);
  store.dispatch(sync.addChecklist(listOf(phone, '-l', 'Shopping')));
  const { storeData } = storage;
  storage.storeData = (texts) => (JSON.stringify(texts).includes('isSent') ? new Promise(() => {}) : storeData(texts));
  await backend.services.db.ref('alarms/-a').update({ name: 'Pills', lastUpdatedAt: Date.now() });

  phone.setNetwork(true);
  const slowDown = hurryTime();
  await phone.openHome();
  await vi.waitUntil(() => store.getState().alarms.alarms[0]?.name === 'Pills').finally(slowDown);
  expect(queueOf(phone)).toMatchObject([{ name: 'addChecklist' }]);
  expect(store.getState().alarms.checklists).toMatchObject([{ name: 'Shopping' }]);
});

test('a line counts as alive only when the backend answers', async () => {
  const { store, sync, database } = await openNewUser();
  goOffline(database);
  await expect(store.dispatch(sync.checkLine())).resolves.toBe(true); // it was opened again
  await backend.close();
  const { setTimeout: wait } = globalThis;
  const hurry = vi.spyOn(globalThis, 'setTimeout');
  hurry.mockImplementation((call, time, ...rest) => wait(call, Number(time) / 100, ...rest));
  await expect(store.dispatch(sync.checkLine())).resolves.toBe(false);
  hurry.mockRestore();
  backend = await startBackend(backend);
});

test('what follows a change under way is sent after it, and the queue waits for the user to be signed in', async () => {
  const phone = await openNewUser();
  const { store, sync, database } = phone;
  const edit = (name: string) => store.dispatch(sync.renameChecklist('-l', name));
  store.dispatch(sync.addChecklist(listOf(phone, '-l', 'first')));
  await vi.waitUntil(() => queueOf(phone).length === 0);

  goOffline(database); // the store does not know yet
  edit('second');
  expect(queueOf(phone)).toMatchObject([{ isSent: true }]); // at once: it waits for no drawing, and storage writes once
  edit('third');
  edit('fourth');
  expect(queueOf(phone)).toMatchObject([{ before: { name: 'first' } }, { before: { name: 'second' } }]);
  goOnline(database);
  await store.dispatch(sync.handlePendingActions());
  expect(await read('checklists/-l/name')).toBe('fourth');

  phone.setNetwork(false);
  edit('offline');
  expect(queueOf(phone)).toMatchObject([{ name: 'editChecklist' }]);
  await store.dispatch(sync.handlePendingActions());
  expect(queueOf(phone)).toHaveLength(1);
});

test('a change finds out that there is a line again and signs its user in, while others follow in haste', async () => {
  const phone = await openNewUser();
  const { store, sync, network, database } = phone;
  const add = (id: string) => store.dispatch(sync.addChecklist(listOf(phone, id, 'Next')));
  phone.setNetwork(false);
  await signOut(phone.auth);
  store.dispatch(setAuthenticatedWithFirebase(false));
  goOffline(database);
  add('-first');
  network.isConnected = async () => true; // the store does not know yet
  let count = 0;
  const isFirstSent = () => !queueOf(phone).some((entry) => 'checklist' in entry && entry.checklist.id === '-first');
  await vi.waitUntil(
    () => {
      add(`-l${(count += 1)}`);
      return isFirstSent();
    },
    { interval: 2 },
  );
  await vi.waitUntil(() => queueOf(phone).length === 0);
  expect(Object.keys((await read('checklists')) ?? {})).toHaveLength(count + 1);
});

test('a category changed or deleted offline is so for all phones afterwards', async () => {
  const phone = await openNewUser();
  const { store, sync } = phone;
  const create = (name: string) => store.dispatch(sync.createAlarmCategory({ name, color: 'blue', source: 'user' }));
  const sport = await create('Sport');
  const old = await create('Old');
  const hidden = await create('Hidden');
  store.dispatch(sync.addAlarmToAlarmCategory(sport.id, '-a'));
  store.dispatch(sync.addAlarmToAlarmCategory(hidden.id, '-b'));
  await store.dispatch(sync.handlePendingActions());
  phone.setNetwork(false);
  store.dispatch(sync.send(addUpdateAlarmCategorySoftPendingAction(sport.id, { name: 'Yoga' })));
  store.dispatch(sync.send(addUpdateAlarmCategorySoftPendingAction(hidden.id, { disabled: true, alarmIds: null })));
  store.dispatch(sync.send(addDeleteAlarmCategorySoftPendingAction(old.id)));
  phone.setNetwork(true);
  await store.dispatch(sync.handlePendingActions());
  expect(await read(`userInfos/${idOf(phone)}/alarmCategories`)).toEqual({
    [sport.id]: { ...sport, name: 'Yoga', alarmIds: { '-a': true } },
    [hidden.id]: { ...hidden, disabled: true },
  });
});

test('a change that the backend refuses leaves the queue, the user reads of it, and those behind it are sent', async () => {
  const phone = await openNewUser();
  const { store, sync } = phone;
  phone.setNetwork(false);
  store.dispatch(sync.addChecklist({ ...listOf(phone, '-theirs', 'No'), creator: 'ben' }));
  store.dispatch(sync.addChecklist(listOf(phone, '-own', 'Yes')));
  phone.setNetwork(true);
  await store.dispatch(sync.handlePendingActions());
  expect(await read('checklists')).toMatchObject({ '-own': { name: 'Yes' } });
  expect(await read('checklists/-theirs')).toBeNull();
  expect(queueOf(phone)).toEqual([]);
  expect(phone.alerts).toEqual([expect.stringContaining('"No" was not accepted')]);
});

test('a change is tried again before it counts as refused, and leaves only once the phone has noted that it may arrive', async () => {
  const phone = await openNewUser();
  const { store, sync, storage } = phone;
  const place = backend.services.db.ref('checklists/-l');
  await place.set({ id: '-l', creator: 'ben' });
  const user = phone.auth.currentUser ?? expect.fail();
  const getIdToken = user.getIdToken.bind(user);
  const checks = vi.spyOn(user, 'getIdToken').mockImplementation(async (isFresh) => {
    if (isFresh) {
      await place.remove(); // as if the first attempt had met a sign-in that was void
    }
    return getIdToken();
  });
  const { storeData } = storage;
  const { promise: isFree, resolve: freeStorage } = Promise.withResolvers<void>();
  storage.storeData = (texts) => isFree.then(() => storeData(texts));
  store.dispatch(sync.addChecklist(listOf(phone, '-l', 'Kept')));
  await sync.waitForAnswer();
  expect(checks).not.toHaveBeenCalledWith(true);
  freeStorage();
  await store.dispatch(sync.handlePendingActions());
  expect(await read('checklists/-l/name')).toBe('Kept');
  expect(phone.alerts).toEqual([]);
});

test('a sign-in that is void at this moment costs no change', async () => {
  const phone = await openNewUser();
  const { store, sync, GlobalConfig } = phone;
  await backend.services.endSignIns(GlobalConfig.uid ?? '');
  store.dispatch(sync.addChecklist(listOf(phone, '-l', 'Kept')));
  await store.dispatch(sync.handlePendingActions());
  expect(queueOf(phone)).toHaveLength(1);
  await store.dispatch(sync.signIn());
  await store.dispatch(sync.handlePendingActions());
  expect(await read('checklists/-l/name')).toBe('Kept');
});

test('what was under way when the user changed is not written for the next one', async () => {
  const phone = await openNewUser();
  const { store, sync, database, GlobalConfig } = phone;
  const earlier = GlobalConfig.uid ?? '';
  goOffline(database); // the store does not know yet
  await store.dispatch(sync.createAlarmCategory({ name: 'Secret', color: 'blue', source: 'user' }));
  store.dispatch(sync.addChecklist(listOf(phone, '-l', 'Secret')));
  await vi.waitUntil(() => store.getState().pendingActions.softPendingActions[0]?.isSent);
  const sending = store.dispatch(sync.handlePendingActions());
  await store.dispatch(sync.continueWithoutRegistration());
  expect(GlobalConfig.uid).not.toBe(earlier);
  await connect(phone);
  goOnline(database);
  await store.dispatch(sync.addChecklist(listOf(phone, '-m', 'Own')));
  await vi.waitUntil(async () => (await read('checklists/-m')) !== null);
  await sending;
  expect(JSON.stringify(await read('/'))).not.toContain('Secret');
});

test('an answer that was under way when the user changed is not given for the next one, who takes part as well', async () => {
  const phone = await openNewUser();
  const { store, sync, database } = phone;
  const shareWith = (...people: string[]) =>
    createTestAlarm({
      id: '-a',
      type: 'Group',
      creator: 'ben',
      date: inAnHour(),
      backupContacts: people.map((id, place) => createTestParticipant(id, { order: place + 1 })),
    });
  const earlier = idOf(phone);
  store.dispatch(addBackupAlarm('-a', shareWith(earlier)));
  goOffline(database); // the store does not know yet
  await store.dispatch(sync.markParticipantResponseForSimultaneousAlarm('-a', 'Confirm', true));
  await vi.waitUntil(() => store.getState().pendingActions.softPendingActions[0]?.isSent);
  const sending = store.dispatch(sync.handlePendingActions());
  await store.dispatch(sync.continueWithoutRegistration());
  await backend.services.db.ref('alarms/-a').set(createAlarmObject(shareWith(earlier, idOf(phone))));
  goOnline(database);
  await connect(phone);
  await sending;
  expect(await read('alarmActions')).toBeNull();
});

test('settings changed offline are not undone by older ones of the backend, also if the line breaks meanwhile', async () => {
  const phone = await openNewUser();
  const { store, sync, database, GlobalConfig } = phone;
  const place = `userSettings/${GlobalConfig.uid}`;
  await backend.services.db.ref(place).set({ volume: 80 });
  phone.setNetwork(false);
  store.dispatch(sync.addChecklist(listOf(phone, '-l', 'First')));
  const { updateGlobalAlarmRingerSettings } = await import('../user/ringerSettings');
  store.dispatch(updateGlobalAlarmRingerSettings({ ...store.getState().userSettings, volume: 20 }));
  const stop = store.subscribeToEach(() => {
    if (queueOf(phone).length === 0) {
      stop();
      goOffline(database);
      setTimeout(() => goOnline(database));
    }
  });
  phone.network.isConnected = async () => true;
  await phone.openHome();
  await vi.waitUntil(() => store.getState().userInfo.joinDate > 0);
  expect([store.getState().userSettings.volume, await read(`${place}/volume`)]).toEqual([20, 20]);
});

test.each<[string, (phone: TestPhone, ids: string[]) => void, changed: object]>([
  [
    'deletions',
    ({ store, sync }, ids) => store.dispatch(sync.deleteAllAlarms(ids, 'deletePastAlarms')),
    { isDeleted: true },
  ],
  [
    'alarms switched off at once',
    ({ store, sync }, ids) =>
      store.dispatch(sync.changeMany(() => ids.forEach((id) => store.dispatch(sync.updateAlarmStatus(id, false))))),
    { status: false },
  ],
])('an answer overtakes 300 %s', async (_, changeAll, changed) => {
  const phone = await openNewUser();
  const { store, sync } = phone;
  const creator = idOf(phone);
  const old = Array.from({ length: 301 }, (_each, place) => createTestAlarm({ id: `-old${place}`, creator }));
  await backend.services.db
    .ref('alarms')
    .set(Object.fromEntries(old.map((alarm) => [alarm.id, createAlarmObject(alarm)])));
  store.dispatch(updateAlarms(old));
  changeAll(
    phone,
    old.slice(1).map(({ id }) => id),
  );
  await vi.waitUntil(() => queueOf(phone).length < 300);
  void store.dispatch(sync.markAlarmAsAcknowledged('-old0'));
  await vi.waitUntil(async () => (await read('alarmActions/-old0')) !== null);
  expect(queueOf(phone).length).toBeGreaterThan(200);
  await store.dispatch(sync.handlePendingActions());
  expect(queueOf(phone)).toEqual([]);
  expect(await read('alarms/-old300')).toMatchObject(changed);
  expect(phone.alerts).toEqual([]);
});

test('as long as nobody can be told of a change, all else leaves the phone, and each is told later, once', async () => {
  const phone = await openNewUser();
  const { store, sync } = phone;
  const { fetch } = globalThis;
  const { promise: noAnswer, reject: loseAnswer } = Promise.withResolvers<Response>();
  const lost = new TypeError('fetch failed');
  let attempts = 0;
  const told: string[] = [];
  const calls = vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    attempts += Number(String(address).includes('addConnections'));
    if (String(address).includes('sendPushNotification')) {
      told.push(JSON.parse(String(options?.body)).data.uid);
      return told.length === 1 ? Promise.reject(lost) : fetch(address, options);
    }
    return attempts === 1 ? noAnswer : fetch(address, options);
  });
  const backupContacts = ['ben', 'cleo'].map((id, place) => createTestParticipant(id, { order: place + 1 }));
  store.dispatch(sync.addAlarm(createTestAlarm({ id: '-a', creator: idOf(phone), backupContacts, date: inAnHour() })));
  await vi.waitUntil(() => attempts === 1);
  store.dispatch(sync.addChecklist(listOf(phone, '-l', 'Next')));
  await store.dispatch(sync.handlePendingActions());
  expect(await read('checklists/-l/name')).toBe('Next');
  expect(queueOf(phone)).toMatchObject([{ name: 'tellOthers' }]);
  loseAnswer(lost);
  await vi.waitUntil(async () => {
    await store.dispatch(sync.handlePendingActions());
    return queueOf(phone).length === 0;
  });
  calls.mockRestore();
  expect(told).toEqual(['ben', 'cleo', 'ben']);
});
