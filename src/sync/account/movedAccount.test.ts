import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { deleteAccount } from '../../../backend/handlers/account/deleteAccount';
import { announcePhone } from '../../../backend/handlers/account/moveAccount';
import { addDueLooks } from '../../state/actions/alarms';
import { createTestAlarm } from '../../model/testing/alarms';
import { closeBackend, idOf, openPhone, openUser, startBackend, type TestBackend } from '../testing/phone';

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => closeBackend(backend));

/**
 * As in a real project, where the tokens that are out stay valid. Only the rules know that they are old, and not even they
 * if the old phone has signed in a moment ago.
 */
async function move(uid: string, phoneId: string, isKnownToRules: boolean): Promise<void> {
  const { services } = backend;
  const since = isKnownToRules ? Date.now() / 1000 : 0;
  services.endSignIns = () => services.db.ref(`accounts/${uid}/signInsSince`).set(since);
  await announcePhone(uid, { phoneId, deviceUid: 'new device', os: 'android' }, services);
}

test.each([
  { when: 'open', isOpen: true, isKnownToRules: true },
  { when: 'open since a moment ago', isOpen: true, isKnownToRules: false },
  { when: 'opened later', isOpen: false, isKnownToRules: true },
])('a phone that has lost its account is told and falls silent: $when', async ({ when, isOpen, isKnownToRules }) => {
  const old = await openUser(backend, 'Anna');
  const uid = idOf(old);
  await old.sync.keepPhoneId('old phone');
  await backend.services.db.ref(`users/${uid}/phoneId`).set('old phone');
  const alarm = createTestAlarm({ id: `-${when.length}`, creator: uid, date: Date.now() + 3_600_000 });
  old.store.dispatch(old.sync.addAlarm(alarm));
  await vi.waitUntil(
    () => old.alarmClock.rings.size === 1 && !old.store.getState().pendingActions.pendingActions.length,
  );
  expect(old.alerts).toEqual([]);

  if (!isOpen) {
    old.leaveHome();
    await backend.services.db.ref(`userInfos/${uid}/deviceInfo`).remove(); // no push reaches it
  }
  await move(uid, 'new phone', isKnownToRules);
  const fresh = await openPhone(backend);
  await fresh.store.dispatch(fresh.sync.switchAccount({ uid, phoneId: 'new phone' }));
  await fresh.openHome();
  await vi.waitUntil(() => fresh.alarmClock.rings.size === 1);
  if (!isOpen) {
    void old.openHome();
  }

  await vi.waitUntil(() => old.alerts.length > 0);
  expect(old.alerts).toEqual([expect.stringContaining('different device')]);
  await vi.waitUntil(() => old.alarmClock.rings.size === 0 && old.auth.currentUser === null);
  fresh.store.dispatch(fresh.sync.addAlarm({ ...alarm, id: `${alarm.id}-later` }));
  await vi.waitUntil(() => fresh.store.getState().pendingActions.pendingActions.length === 0);
  await old.store.dispatch(old.sync.checkLine()); // what is on its way has arrived
  expect(old.store.getState().alarms.alarms).toEqual([]);
  expect(old.GlobalConfig.uid).toBeUndefined();
  expect([fresh.alerts, fresh.alarmClock.rings.size]).toEqual([[], 2]);
});

test.each([
  { when: 'by a push', act: undefined, unsent: ['Made offline'] },
  { when: 'as somebody answers it', act: 'alarmDoneEvent', unsent: ['Made offline', 'Medicine'] },
])('a closed phone that has lost its account falls silent, and says what is lost: $when', async ({ act, unsent }) => {
  let old = await openUser(backend, 'Anna');
  const uid = idOf(old);
  await old.sync.keepPhoneId('old phone');
  await backend.services.db.ref(`users/${uid}/phoneId`).set('old phone');
  await vi.waitUntil(async () => (await backend.services.db.ref(`userInfos/${uid}/deviceInfo`).get()).exists());
  const id = `-closed${unsent.length}`;
  const alarm = createTestAlarm({ id, name: 'Medicine', creator: uid, date: Date.now() + 3_600_000 });
  old.store.dispatch(old.sync.addAlarm(alarm));
  await old.store.dispatch(old.sync.handleAllPendingActions()); // what is under way would take the next along
  old.setNetwork(false);
  old.store.dispatch(old.sync.addAlarm({ ...alarm, id: `${id}-later`, name: 'Made offline' }));
  old.leaveHome();
  expect(old.alarmClock.rings.size).toBe(2);
  if (act) {
    await old.persistor.written();
    await old.close(); // no push reaches it
  }
  await move(uid, 'new phone', act !== undefined);
  const fresh = await openPhone(backend);
  await fresh.store.dispatch(fresh.sync.switchAccount({ uid, phoneId: 'new phone' }));
  await vi.waitUntil(
    async () => (await backend.services.db.ref(`accounts/${uid}/phoneId`).get()).val() === 'new phone',
  );
  old.setNetwork(true);
  if (act) {
    const { rings } = old.alarmClock;
    old = await openPhone(backend, { ...old.storage.texts, uid });
    rings.forEach((ring) => old.alarmClock.rings.set(ring.alarmId, ring));
    await old.handleAlarmAction({ alarm: { eventType: act, alarmId: id, alarmType: 'Personal', type: 'alarm' } });
  }
  await vi.waitUntil(() => old.notices.length > 0 && old.auth.currentUser === null && !old.storage.texts.phoneId);
  expect(old.notices).toEqual([expect.stringMatching(`different device[^]*\n\n${unsent.join('\n')}$`)]);
  expect([old.alarmClock.rings.size, old.GlobalConfig.uid, old.storage.texts.uid]).toEqual([0, undefined, undefined]);
});

test('a phone that was closed while its account was deleted falls silent, too', async () => {
  const phone = await openUser(backend, 'Anna');
  const uid = idOf(phone);
  await vi.waitUntil(async () => (await backend.services.db.ref(`userInfos/${uid}/deviceInfo`).get()).exists());
  phone.store.dispatch(phone.sync.addAlarm(createTestAlarm({ id: '-left', creator: uid })));
  await vi.waitUntil(() => phone.store.getState().pendingActions.pendingActions.length === 0);
  phone.leaveHome();
  await deleteAccount.run({}, { uid, deviceUid: 'phone', address: null, locale: 'en' }, backend.services);
  await vi.waitUntil(() => phone.notices.length > 0 && phone.alarmClock.rings.size === 0);
  expect(phone.notices).toEqual(['Your account has been deleted.']);
});

test.each<[lost: string, isSignedIn: boolean, places: string[], isKnown: boolean]>([
  ['its accounts and sign-ins', false, ['users'], false],
  ['all data', true, ['users', 'accounts', 'userInfos', 'alarms'], false],
  ['what is newer than a copy of its data', true, ['userInfos/alarms', 'alarms'], true],
])('a backend that has lost %s silences no phone by itself', async (lost, isSignedIn, places, isKnown) => {
  let phone = await openUser(backend, 'Anna');
  const uid = idOf(phone);
  const id = `-asleep${lost.length}`;
  phone.store.dispatch(phone.sync.addAlarm(createTestAlarm({ id, creator: uid, date: Date.now() + 3_600_000 })));
  await vi.waitUntil(() => phone.store.getState().pendingActions.pendingActions.length === 0);
  await vi.waitUntil(() => phone.store.getState().alarms.alarms[0]?.persistedOnline !== false);
  phone.store.dispatch(addDueLooks([id]));
  await phone.persistor.written();
  await phone.close();
  const { db } = backend.services;
  for (const place of places) {
    const [root = '', field = ''] = place.split('/');
    await db.ref(root === 'alarms' ? `alarms/${id}` : `${root}/${uid}/${field}`).remove();
  }
  const { rings } = phone.alarmClock;
  phone = await openPhone(backend, { ...phone.storage.texts, uid, ...(!isSignedIn && { signIn: undefined }) });
  rings.forEach((ring) => phone.alarmClock.rings.set(ring.alarmId, ring));
  await phone.fetch();
  void phone.openHome();
  if (isKnown) {
    await vi.waitUntil(async () => (await db.ref(`alarms/${id}/creator`).get()).val() === uid);
  } else {
    await vi.waitUntil(() => phone.alerts.length > 0);
    expect(phone.alerts).toEqual([expect.stringContaining("doesn't know your account")]);
  }
  expect([phone.notices, phone.GlobalConfig.uid, [...phone.alarmClock.rings.keys()]]).toEqual([[], uid, [id]]);
  phone.confirm();
  await vi.waitUntil(() => isKnown || phone.onSessionEnded.mock.calls.length > 0);
  expect(phone.alarmClock.rings.size).toBe(isKnown ? 1 : 0);
});

test('a phone whose new id came with a number, and in an answer that was lost, keeps its account and its rings', async () => {
  const phone = await openUser(backend, 'Anna');
  const uid = idOf(phone);
  const setPhoneId = (phoneId: string) => backend.services.db.ref(`users/${uid}/phoneId`).set(phoneId);
  await phone.sync.keepPhoneId('old id');
  await setPhoneId('old id');
  phone.store.dispatch(phone.sync.addAlarm(createTestAlarm({ id: '-kept', creator: uid })));
  await vi.waitUntil(() => phone.store.getState().pendingActions.pendingActions.length === 0);

  const number = { countryCode: '1', mobileNumber: '2015550101', cca2: 'US' };
  phone.storage.texts.numberRequest = JSON.stringify({ ...number, phoneId: 'new id' });
  await setPhoneId('new id');
  await vi.waitUntil(() => phone.GlobalConfig.phoneId === 'new id' && phone.sync.isAppDataLoaded());
  await phone.store.dispatch(phone.sync.checkLine());
  expect([phone.alerts, phone.alarmClock.rings.size, phone.auth.currentUser?.uid]).toEqual([[], 1, uid]);
});
