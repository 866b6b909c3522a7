import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { CODE, newNumber, openAgain, receiveCode, signUpWith } from '../testing/numbers';
import { closeBackend, idOf, openPhone, startBackend, type TestBackend, type TestPhone } from '../testing/phone';
import type { PhoneNumber } from './numberRequest';

const HOUR = 3_600_000;

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
});
afterEach(() => vi.unstubAllGlobals());
afterAll(() => closeBackend(backend));

const alarmsOf = ({ store }: TestPhone) => store.getState().alarms.alarms.map(({ id }) => id);
const stands = (uid: string): boolean => JSON.stringify(backend.database.root).includes(uid);

function addAlarm(phone: TestPhone): void {
  const alarm = createTestAlarm({ id: crypto.randomUUID(), date: Date.now() + HOUR, creator: idOf(phone) });
  phone.store.dispatch(phone.sync.addAlarm(alarm));
}

async function addAlarms(phone: TestPhone, count: number): Promise<void> {
  await phone.storage.storeData({ uid: idOf(phone) });
  await phone.openHome();
  for (let index = 0; index < count; index++) {
    addAlarm(phone);
  }
}

/** With two alarms. */
async function openGuest(): Promise<TestPhone> {
  const phone = await openPhone(backend);
  await phone.store.dispatch(phone.sync.continueWithoutRegistration());
  await addAlarms(phone, 2);
  return phone;
}

/** With three alarms. */
async function openOwner(of: PhoneNumber): Promise<TestPhone> {
  const phone = await openPhone(backend);
  await signUpWith(backend, phone, of);
  await addAlarms(phone, 3);
  await vi.waitUntil(() => phone.store.getState().pendingActions.pendingActions.length === 0);
  return phone;
}

const restart = (phone: TestPhone): Promise<TestPhone> => openAgain(backend, phone);

const enterCode = (phone: TestPhone, to: PhoneNumber, code = CODE) =>
  phone.store.dispatch(phone.sync.addNumberWithCode(to, { requestId: 'request', code, username: '' }));

async function expectAlarms(phone: TestPhone, count: number): Promise<void> {
  await vi.waitFor(() => expect(alarmsOf(phone)).toHaveLength(count));
  await vi.waitFor(() => expect([...phone.alarmClock.rings.keys()].toSorted()).toEqual(alarmsOf(phone).toSorted()));
}

test('two alarms without a number and three with it are five, also after a restart', async () => {
  const to = newNumber();
  const owner = await openOwner(to);
  const phone = await openGuest();
  const before = idOf(phone);
  await receiveCode(backend, phone, to);
  await expect(enterCode(phone, to, '4321')).rejects.toMatchObject({ errorCode: '16' });
  await expectAlarms(phone, 2);

  for (const each of [owner, phone]) {
    each.alarmClock.sounding.add(alarmsOf(each)[0] ?? '');
  }
  expect(await enterCode(phone, to)).toBe('merged');
  await expectAlarms(phone, 5);
  expect(stands(before)).toBe(false);
  await vi.waitUntil(() => owner.alerts.some((text) => text.includes('different device')));
  expect(owner.alarmClock.rings.size).toBe(0);
  expect([owner, phone].map(({ alarmClock }) => alarmClock.sounding.size)).toEqual([0, 1]);

  const again = await restart(phone);
  await expectAlarms(again, 5);
  await vi.waitUntil(() => again.store.getState().appState.authenticatedWithFirebase);
  expect(again.store.getState().userInfo.mobileNumber).toBe(to.mobileNumber);
  expect(again.alerts).toEqual([]);
});

type Lost = 'request' | 'answer' | 'answer at a gateway';

/** The next request for a number is lost on its way to the backend, or its answer. Nobody answers until told to. */
function loseLine(lost: Lost): () => void {
  const { fetch } = globalThis;
  let state: 'open' | 'lost' | 'back' = 'open';
  vi.stubGlobal('fetch', async (...call: Parameters<typeof fetch>) => {
    const isRequest = String(call[0]).endsWith('ExistingUserHttps');
    if (state === 'back' || (state === 'open' && !isRequest)) {
      return fetch(...call);
    }
    if (state === 'open' && lost !== 'request') {
      await fetch(...call);
    }
    const isFirst = state === 'open';
    state = 'lost';
    if (isFirst && lost === 'answer at a gateway') {
      return new Response('Bad Gateway', { status: 502 });
    }
    throw new TypeError('Failed to fetch');
  });
  return () => {
    state = 'back';
  };
}

const signIn = async (phone: TestPhone): Promise<TestPhone> => {
  phone.leaveHome();
  await phone.openHome(); // as when the line has come back
  return phone;
};
const enterAgain = async (phone: TestPhone, to: PhoneNumber): Promise<TestPhone> => {
  await signIn(phone);
  await vi.waitUntil(() => phone.store.getState().appState.authenticatedWithFirebase);
  await enterCode(phone, to);
  return phone;
};

test.each<[lost: Lost, had: 'an account' | 'none', then: string, goOn: typeof enterAgain]>([
  ['request', 'an account', 'the code is entered again', enterAgain],
  ['request', 'none', 'the code is entered again', enterAgain],
  ['answer', 'an account', 'the phone signs in', signIn],
  ['answer', 'none', 'the phone signs in', signIn],
  ['answer', 'an account', 'the app starts anew', restart],
  ['answer', 'none', 'the app starts anew', restart],
  ['answer at a gateway', 'an account', 'the phone signs in', signIn],
])('%s lost, the number had %s, %s', async (lost, had, _then, goOn) => {
  const to = newNumber();
  if (had === 'an account') {
    await openOwner(to);
  }
  const phone = await openGuest();
  const before = idOf(phone);
  await receiveCode(backend, phone, to);
  const findLine = loseLine(lost);
  await expect(enterCode(phone, to)).rejects.toThrow();
  addAlarm(phone);
  await expectAlarms(phone, 3);

  findLine();
  const later = await goOn(phone, to);
  const count = had === 'none' ? 3 : 6;
  await expectAlarms(later, count);
  await vi.waitUntil(() => later.store.getState().userInfo.mobileNumber === to.mobileNumber);
  expect(later.alerts.join()).not.toContain('different device');
  await vi.waitFor(() => expect(stands(before)).toBe(had === 'none'));
  await vi.waitUntil(() => later.store.getState().pendingActions.pendingActions.length === 0);
  const last = await restart(later);
  await vi.waitUntil(() => last.store.getState().appState.authenticatedWithFirebase);
  await expectAlarms(last, count);
});

/** Holds calls back before they are sent, until the test lets them go. */
function holdCalls(name: string): () => void {
  const { fetch } = globalThis;
  const { promise, resolve } = Promise.withResolvers<void>();
  vi.stubGlobal('fetch', async (...call: Parameters<typeof fetch>) => {
    if (String(call[0]).endsWith(`/${name}Https`)) {
      await promise;
    }
    return fetch(...call);
  });
  return resolve;
}

test.each([
  ['an account', 5],
  ['none', 2],
])('a sign-in under way in the old name leaves the phone alone: the number had %s', async (had, count) => {
  const to = newNumber();
  if (had === 'an account') {
    await openOwner(to);
  }
  const phone = await openGuest();
  const { handleKnownAuthenticationFailures } = await import('./refusedSignIn'); // of the phone opened last
  await receiveCode(backend, phone, to);
  const letGo = holdCalls('generateAuthenticationToken');
  const uid = idOf(phone);
  const started = phone.store
    .dispatch(phone.sync.signIn())
    .catch((error: unknown) =>
      phone.store.dispatch(
        handleKnownAuthenticationFailures(uid, error, { onSessionEnded() {}, onUnsupportedVersion() {} }),
      ),
    );
  const entered = enterCode(phone, to);
  await vi.waitUntil(
    async () => (await backend.services.db.ref(`users/${uid}/phoneId`).get()).exists() || !stands(uid),
  );
  letGo();
  await Promise.all([started, entered]);
  expect(phone.alerts).toEqual([]);
  await expectAlarms(phone, count);
});

test('until the new account can be reached the phone rings by what it knew', async () => {
  const to = newNumber();
  const owner = await openOwner(to);
  const friend = await openGuest();
  const phone = await openGuest();
  const [done] = alarmsOf(phone);
  const shared = createTestAlarm({
    id: crypto.randomUUID(),
    date: Date.now() + HOUR,
    creator: idOf(friend),
    backupContacts: [createTestParticipant(idOf(phone), { order: 1 })],
  });
  friend.store.dispatch(friend.sync.addAlarm(shared));
  await phone.store.dispatch(phone.sync.markAlarmAsAcknowledged(done ?? ''));
  await vi.waitUntil(() => phone.alarmClock.rings.has(shared.id));
  const dates = () => [...phone.alarmClock.rings.values()].map(({ fireDate }) => fireDate).toSorted();
  const before = dates();
  await receiveCode(backend, phone, to);
  const letGo = holdCalls('generateAuthenticationToken');
  const entered = enterCode(phone, to);
  await vi.waitUntil(() => idOf(phone) === idOf(owner));
  await vi.waitFor(() => expect(dates()).toEqual(before));
  letGo();
  await entered;
});
