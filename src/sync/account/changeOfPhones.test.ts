import * as fs from 'node:fs';
import * as path from 'node:path';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { MSEC_IN_DAY } from '../../core/constants/alarm';
import { waitForTime } from '../../core/Utils';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { openBadLine } from '../testing/badLine';
import { createIPhone } from '../testing/iPhone';
import { newNumber, openOwner, signUpWith } from '../testing/numbers';
import {
  closeBackend,
  idOf,
  openPhone,
  openUser,
  startBackend,
  type TestBackend,
  type TestPhone,
} from '../testing/phone';

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => closeBackend(backend));

/** What is said on the new phone's line when it goes dead, and how often by then. */
const steps: [string, string, number][] = [
  ['the code was right', '/verifyCodeHttps', 1],
  ['it may sign in', '/generateAuthenticationTokenHttps', 1],
  ['it signs in', 'accounts:signInWithCustomToken', 1],
  ['the alarms are on their way', '"p":"alarms/', 1],
  ['it holds the rings', '/generateAuthenticationTokenHttps', 2],
  ['it signs in anew', 'accounts:signInWithCustomToken', 2],
];
const SLOW = 30;
const once = { repeatType: '', repeat: '' } as const;

test.each(
  steps.flatMap(([step, words, times]) =>
    [0, SLOW].flatMap((delay) =>
      ['put away', 'killed'].map((what) => ({ step, words, times, what, delay, line: delay ? 'slow' : 'fast' })),
    ),
  ),
)('one phone rings while the account moves: $line line, $what as $step', async ({ words, times, what, delay }) => {
  const number = newNumber();
  const old = await openOwner(backend, number, 'Anna');
  const uid = idOf(old);
  const alarm = createTestAlarm({ id: `-${number.mobileNumber}`, creator: uid, date: Date.now() + 3_600_000 });
  old.store.dispatch(old.sync.addAlarm(alarm));
  await vi.waitUntil(() => old.store.getState().pendingActions.pendingActions.length === 0);
  await vi.waitUntil(async () => (await backend.services.db.ref(`userInfos/${uid}/deviceInfo`).get()).exists());
  if (what === 'killed') {
    old.leaveHome();
  }

  const line = await openBadLine(backend, delay);
  let fresh = await openPhone(line.backend);
  let fewest = Infinity;
  const countRings = () => old.alarmClock.rings.size + fresh.alarmClock.rings.size;
  const watch = setInterval(() => (fewest = Math.min(fewest, countRings())), 1);
  const comeHome = async (): Promise<void> => {
    if (!fresh.GlobalConfig.uid) {
      await signUpWith(backend, fresh, number);
    }
    await fresh.openHome();
  };

  const dead = line.dieAt(words, times);
  void comeHome().catch(() => {});
  await dead;
  await vi.waitUntil(async () => {
    const { nextPhone, phoneId } = (await backend.services.db.ref(`accounts/${uid}`).get()).val();
    return nextPhone || phoneId !== old.GlobalConfig.phoneId;
  });
  await old.store.dispatch(old.sync.checkLine()); // what the backend has to say has arrived
  if (what === 'killed') {
    const { alarmClock, storage } = fresh;
    await fresh.close();
    const again = await openPhone(line.backend, { ...storage.texts });
    alarmClock.rings.forEach((ring) => again.alarmClock.rings.set(ring.alarmId, ring));
    fresh = again;
  } else {
    fresh.leaveHome();
  }
  line.heal();
  await comeHome();

  await vi.waitUntil(() => old.alarmClock.rings.size === 0 && old.auth.currentUser === null);
  clearInterval(watch);
  expect([...old.alerts, ...old.notices][0]).toContain('different device');
  expect([fewest, [...fresh.alarmClock.rings.keys()], fresh.alerts]).toEqual([1, [alarm.id], []]);
});

test.each(['Android', 'iPhone', 'iPhone whose clock is days ahead'])(
  'the old phone rings on until the next one may ring: %s',
  async (kind) => {
    const number = newNumber();
    const old = await openOwner(backend, number, 'Anna');
    const date = Math.floor(Date.now() / 60_000 + 60) * 60_000;
    old.store.dispatch(old.sync.addAlarm(createTestAlarm({ id: `-${kind}`, creator: idOf(old), date, ...once })));
    await vi.waitUntil(() => old.store.getState().pendingActions.pendingActions.length === 0);
    const iPhone = kind.startsWith('iPhone') ? createIPhone() : undefined;
    const isAhead = kind.includes('clock');
    const fresh = await openPhone(backend, undefined, iPhone, isAhead ? 3 * MSEC_IN_DAY : 0);
    fresh.notifications.mayRing = isAhead;
    await signUpWith(backend, fresh, number);
    await fresh.openHome();
    await fresh.sync.whenAlarmsAreSet();
    fresh.store.dispatch(fresh.sync.handleReturn());
    await fresh.store.dispatch(fresh.sync.checkLine());
    expect([old.alarmClock.rings.size, old.alerts, fresh.storage.texts.phoneSince]).toEqual([1, [], undefined]);
    const isToldOfOld = () => fresh.store.getState().appState.isOnEarlierPhone;
    expect(isToldOfOld()).toBe(true);

    const { storeData } = fresh.storage;
    let held: (number | undefined)[] | undefined;
    fresh.storage.storeData = async (texts) => {
      if (texts.phoneSince === '0') {
        held ??= [...fresh.alarmClock.rings.values(), ...fresh.notifications.getPending()].map(
          ({ fireDate }) => fireDate,
        );
      }
      await storeData(texts);
    };
    fresh.notifications.mayRing = true;
    if (isAhead) {
      await fresh.turnClock(0);
    } else {
      void fresh.store.dispatch(fresh.sync.signIn()); // for something else, and it says nothing of the rings
      fresh.store.dispatch(fresh.sync.handleReturn());
    }
    await vi.waitUntil(() => old.alarmClock.rings.size === 0 && !isToldOfOld());
    expect(held?.[0]).toBe(date);
  },
);

test('what its user sets and answers on a next phone that may not ring yet reaches the old one, though it is closed', async () => {
  const number = newNumber();
  const old = await openOwner(backend, number, 'Anna');
  const uid = idOf(old);
  await vi.waitUntil(async () => (await backend.services.db.ref(`userInfos/${uid}/deviceInfo`).get()).exists());
  old.leaveHome();
  const fresh = await openPhone(backend);
  fresh.notifications.mayRing = false;
  await signUpWith(backend, fresh, number);
  await fresh.openHome();
  await vi.waitUntil(() => fresh.store.getState().appState.isOnEarlierPhone);

  const reminder = { creationMode: 'quickAlarm', ...once } as const; // once deleted, nothing is left of it
  const flight = createTestAlarm({ id: '-flight', creator: uid, date: Date.now() + 3_600_000, ...reminder });
  fresh.store.dispatch(fresh.sync.addAlarm(flight));
  await vi.waitUntil(() => old.alarmClock.rings.has('-flight'));
  fresh.store.dispatch(fresh.sync.deleteAlarm(flight.id));
  await vi.waitUntil(() => !old.alarmClock.rings.has('-flight'));

  fresh.setLine(false);
  await vi.waitUntil(() => !fresh.store.getState().appState.isConnected);
  fresh.store.dispatch(fresh.sync.addAlarm({ ...flight, id: '-train' }));
  await fresh.persistor.written();
  await fresh.close();
  const again = await openPhone(backend, fresh.storage.texts);
  await again.fetch(); // it has not heard yet that there is another phone
  await vi.waitUntil(() => old.alarmClock.rings.has('-train'));
});

test('an app that was ended before it could say that it rings says so with its next sign-in', async () => {
  const number = newNumber();
  const old = await openOwner(backend, number, 'Anna');
  const fresh = await openPhone(backend);
  await signUpWith(backend, fresh, number);
  await fresh.store.dispatch(fresh.sync.authenticateUser());
  await fresh.storage.storeData({ phoneSince: '0' });
  await fresh.store.dispatch(fresh.sync.authenticateUser()); // still signed in, as a phone is after a restart
  await vi.waitUntil(() => old.GlobalConfig.uid === undefined);
});

test('alarms that only a group has are on the next phone, too, before the old one falls silent', async () => {
  const number = newNumber();
  const old = await openOwner(backend, number, 'Anna');
  const ben = await openUser(backend, 'Ben');
  const anna = { id: idOf(old), name: 'Anna', mobileNumber: '' };
  await ben.store.dispatch(ben.sync.addNewGroup({ groupId: 'family', name: 'Family', members: [anna] }));
  const backupGroup = { id: 'family', name: 'Family', members: [createTestParticipant(idOf(old), { order: 1 })] };
  const date = Date.now() + 3_600_000;
  ben.store.dispatch(
    ben.sync.addAlarm(createTestAlarm({ id: '-family', type: 'Group', creator: idOf(ben), date, backupGroup })),
  );
  await vi.waitUntil(() => old.alarmClock.rings.size === 1);

  const line = await openBadLine(backend, SLOW);
  const fresh = await openPhone(line.backend);
  await signUpWith(backend, fresh, number);
  const { storeData } = fresh.storage;
  let storedBefore: string[] | undefined;
  fresh.storage.storeData = async (texts) => {
    if (texts.phoneSince === '0') {
      storedBefore ??= Object.keys(fresh.storage.texts);
    }
    await (Object.keys(texts).some((key) => key.startsWith('root/')) && waitForTime(SLOW));
    await storeData(texts);
  };
  void fresh.openHome();
  await vi.waitUntil(() => {
    fresh.store.dispatch(fresh.sync.handleReturn()); // whoever comes back to the app meanwhile changes nothing
    return fresh.alarmClock.rings.size === 1 || old.alarmClock.rings.size === 0;
  });
  expect(old.alarmClock.rings.size).toBe(1);
  await vi.waitUntil(() => old.alarmClock.rings.size === 0);
  expect([...fresh.alarmClock.rings.keys()]).toEqual(['-family']);
  expect(storedBefore).toContain('root/backupAlarms/alarms/-family');
});

test('the old phone rings on as long as the next one has no room to keep its alarms', async () => {
  const number = newNumber();
  const old = await openOwner(backend, number, 'Anna');
  const date = Date.now() + 3_600_000;
  old.store.dispatch(old.sync.addAlarm(createTestAlarm({ id: '-room', creator: idOf(old), date })));
  await vi.waitUntil(() => old.store.getState().pendingActions.pendingActions.length === 0);
  const fresh = await openPhone(backend);
  await signUpWith(backend, fresh, number);
  const { storeData } = fresh.storage;
  fresh.storage.storeData = async (texts) => {
    if (Object.keys(texts).some((key) => key.startsWith('root/alarms'))) {
      throw new Error('full');
    }
    await storeData(texts);
  };
  await fresh.openHome();
  await fresh.sync.whenAlarmsAreSet();
  await vi.waitUntil(() => fresh.store.getState().appState.isStorageFull);
  await fresh.store.dispatch(fresh.sync.checkLine());
  expect([old.alarmClock.rings.size, fresh.storage.texts.phoneSince]).toEqual([1, undefined]);
  fresh.storage.storeData = storeData;
  fresh.store.dispatch(fresh.sync.handleReturn());
  await vi.waitUntil(() => old.alarmClock.rings.size === 0);
});

test('of two phones that ask for the account the later one gets it, and the old one rings until then', async () => {
  const number = newNumber();
  const old = await openOwner(backend, number, 'Anna');
  const uid = idOf(old);
  old.store.dispatch(old.sync.addAlarm(createTestAlarm({ id: '-wanted', creator: uid, date: Date.now() + 3_600_000 })));
  await vi.waitUntil(() => old.store.getState().pendingActions.pendingActions.length === 0);
  const readToken = async () => (await backend.services.db.ref(`userInfos/${uid}/deviceInfo/deviceToken`).get()).val();
  const open = async (mayRing: boolean): Promise<TestPhone> => {
    const phone = await openPhone(backend);
    phone.notifications.mayRing = mayRing;
    await signUpWith(backend, phone, number);
    await phone.openHome();
    await vi.waitUntil(async () => (await readToken()) === phone.GlobalConfig.deviceUid);
    return phone;
  };
  const second = await open(false);
  second.leaveHome();
  const third = await open(false);
  await vi.waitUntil(() => second.GlobalConfig.uid === undefined);
  expect([old.alarmClock.rings.size, second.alarmClock.rings.size, old.alerts]).toEqual([1, 0, []]);

  old.leaveHome();
  const ben = await openUser(backend, 'Ben');
  const backupContacts = [createTestParticipant(uid, { order: 1, responseStatus: 'Accept' })];
  const date = Date.now() + 3_600_000;
  ben.store.dispatch(ben.sync.addAlarm(createTestAlarm({ id: '-his', creator: idOf(ben), date, backupContacts })));
  await vi.waitUntil(() => old.alarmClock.rings.has('-his') && third.alarmClock.rings.has('-his'));

  third.notifications.mayRing = true;
  third.store.dispatch(third.sync.handleReturn());
  await vi.waitUntil(() => old.alarmClock.rings.size === 0);
  expect([third.alarmClock.rings.size, third.alerts]).toEqual([2, []]);
});

test.each(['in front', 'started by the phone, and signed out'])(
  'the phone of today rings on and keeps its account after the backend has gone back to an older copy: %s',
  async (how) => {
    let own = await startBackend();
    const number = newNumber();
    const old = await openOwner(own, number, 'Anna');
    const uid = idOf(old);
    old.store.dispatch(old.sync.addAlarm(createTestAlarm({ id: '-kept', creator: uid, date: Date.now() + 3_600_000 })));
    await vi.waitUntil(() => old.store.getState().pendingActions.pendingActions.length === 0);
    const goOn = async (change: (data: string, copy: string) => void): Promise<void> => {
      await own.close();
      change(path.join(own.folder, 'database'), path.join(own.folder, 'copy'));
      own = await startBackend(own);
    };
    await goOn((data, copy) => fs.cpSync(data, copy, { recursive: true }));

    let fresh = await openPhone(own);
    await signUpWith(own, fresh, number);
    await fresh.openHome();
    await vi.waitUntil(() => old.GlobalConfig.uid === undefined && Number(fresh.storage.texts.phoneSince) > 0);
    if (how !== 'in front') {
      await fresh.persistor.written();
      await fresh.close();
    }
    await goOn((data, copy) => {
      fs.rmSync(data, { recursive: true });
      fs.renameSync(copy, data);
    });
    const readPhoneId = async () => (await own.services.db.ref(`accounts/${uid}/phoneId`).get()).val();
    expect(await readPhoneId()).not.toBe(fresh.storage.texts.phoneId);

    if (how === 'in front') {
      await vi.waitUntil(async () => (await readPhoneId()) === fresh.GlobalConfig.phoneId);
    } else {
      fresh = await openPhone(own, { ...fresh.storage.texts, signIn: undefined });
      await fresh.fetch();
      await fresh.openHome();
    }
    expect([fresh.alerts, fresh.GlobalConfig.uid, [...fresh.alarmClock.rings.keys()]]).toEqual([[], uid, ['-kept']]);
    fresh.leaveHome();
    await closeBackend(own);
  },
);
