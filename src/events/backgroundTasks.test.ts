import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { waitForTime } from '../core/Utils';
import { createTestAlarm, createTestParticipant } from '../model/testing/alarms';
import { openBadLine } from '../sync/testing/badLine';
import { hurryTime } from '../sync/testing/fastTime';
import { addMarkAlarmAsSeenSoftPendingAction } from '../state/actions/pendingActions';
import {
  closeBackend,
  idOf,
  openPhone,
  openUser,
  startBackend,
  type TestBackend,
  type TestPhone,
} from '../sync/testing/phone';

const HOUR = 3_600_000;
/** Ben comes after Anna. */
const LATER = 900_000;

let backend: TestBackend;
let anna: TestPhone;
let ben: TestPhone;
let slowDown = (): void => {};
const tomorrow = Math.floor(Date.now() / HOUR + 24) * HOUR;
const ringOf = (alarmId: string) => ben.alarmClock.rings.get(alarmId)?.fireDate;

beforeAll(async () => {
  backend = await startBackend();
  anna = await openUser(backend, 'Anna');
  ben = await openUser(backend, 'Ben');
});
afterEach(() => slowDown());
afterAll(() => closeBackend(backend));

const entryOf = (alarmId: string) => `alarms/${alarmId}/backups/contacts/${idOf(ben)}`;

/** Anna's, in which Ben takes part. His phone has it, and is in his pocket. */
async function share(id: string): Promise<void> {
  await vi.waitUntil(() => ben.store.getState().appState.authenticatedWithFirebase);
  await ben.store.dispatch(ben.sync.registerPushToken());
  const backupContacts = [createTestParticipant(idOf(ben), { order: 1, responseStatus: 'Accept' })];
  anna.store.dispatch(anna.sync.addAlarm(createTestAlarm({ id, date: tomorrow, creator: idOf(anna), backupContacts })));
  const deliveredOn = backend.services.db.ref(`${entryOf(id)}/deliveredOn`);
  await vi.waitUntil(async () => (await deliveredOn.get()).exists());
  await vi.waitUntil(() => ringOf(id) === tomorrow + LATER);
  ben.leaveHome();
}

/** The push about it comes when the test says so. */
async function moveUnheard(id: string, date: number): Promise<void> {
  await backend.services.db.ref(`alarms/${id}`).update({ date, lastUpdatedAt: Date.now() });
}

/** The phone ends the app, and starts it anew for whatever comes next. */
async function startProcess(way = backend): Promise<void> {
  await ben.persistor.written();
  await ben.close();
  const { texts } = ben.storage;
  texts.signIn = texts.signIn?.replace(/("expirationTime":)\d+/, '$11'); // it lasts an hour
  ben = await openPhone(way, { ...ben.storage.texts, uid: idOf(ben) });
}

test('a push is dealt with before 200 changes are sent that have nothing to do with it', async () => {
  await share('-a');
  const { store, sync } = ben;
  ben.setNetwork(false);
  for (let count = 0; count < 200; count++) {
    const list = { id: `-list${count}`, creator: idOf(ben), items: [], lastUpdatedAt: 1, showCompletedItems: true };
    store.dispatch(sync.addChecklist(list));
  }
  ben.setNetwork(true);
  const [alarm = createTestAlarm()] = store.getState().backupAlarms.alarms;
  store.dispatch(addMarkAlarmAsSeenSoftPendingAction(alarm));
  await moveUnheard('-a', tomorrow + HOUR);

  const waiting = () => store.getState().pendingActions;
  let left: unknown;
  const stop = store.subscribeToEach(() => {
    if (ringOf('-a') === tomorrow + HOUR + LATER) {
      left ??= [waiting().pendingActions.length, waiting().softPendingActions.length];
    }
  });
  await ben.receive({ type: 'backupAlarmNameChanged', alarmId: '-a' });
  stop();
  expect(left).toEqual([200, 0]);
  expect(waiting().pendingActions).toEqual([]);
  await ben.openHome();
});

test('a task ends once the phone has stored what it did, and takes back no setting that was changed offline', async () => {
  await share('-b');
  const { store } = ben;
  const place = `userSettings/${idOf(ben)}`;
  await backend.services.db.ref(place).set({ volume: 80 });
  ben.setNetwork(false);
  const { updateGlobalAlarmRingerSettings } = await import('../sync/user/ringerSettings');
  store.dispatch(updateGlobalAlarmRingerSettings({ ...store.getState().userSettings, volume: 20 }));
  await startProcess();
  const { storeData } = ben.storage;
  ben.storage.storeData = async (texts) => {
    await waitForTime(50);
    await storeData(texts);
  };
  await moveUnheard('-b', tomorrow + 2 * HOUR);
  await ben.receive({ type: 'backupAlarmNameChanged', alarmId: '-b' });
  const stored = { ...ben.storage.texts };
  const readStored = (key: string): unknown => JSON.parse(stored[`root/${key}`] ?? '');
  expect(readStored('backupAlarms/alarms/-b')).toMatchObject({ date: tomorrow + 2 * HOUR });
  expect(readStored('userSettings')).toMatchObject({ volume: 20 });
  expect(readStored('pendingActions')).toEqual({ pendingActions: [], softPendingActions: [] });
  expect((await backend.services.db.ref(place).get()).val()).toMatchObject({ volume: 20 });
  await ben.openHome();
});

test.each<[string, () => Promise<void>]>([
  ['next task', () => ben.receive({ type: 'newAlarmMessage', alarmId: '-another' })],
  ['opened app', () => ben.openHome()],
])('a push that gets no answer before its task must end is dealt with by the %s', async (name, goOn) => {
  const id = `-${name.replace(' ', '-')}`;
  await share(id);
  delete ben.storage.texts.signIn;
  await startProcess();
  await moveUnheard(id, tomorrow + HOUR);
  const { setTimeout: wait, fetch } = globalThis;
  const hurry = vi.spyOn(globalThis, 'setTimeout');
  hurry.mockImplementation((call, time, ...rest) => wait(call, time === 20_000 ? 200 : time, ...rest));
  const calls = vi.spyOn(globalThis, 'fetch');
  calls.mockImplementation((address, options) =>
    String(address).includes('AuthenticationToken') ? new Promise(() => {}) : fetch(address, options),
  );
  await ben.receive({ type: 'backupAlarmNameChanged', alarmId: id });
  hurry.mockRestore();
  calls.mockRestore();
  expect(ringOf(id)).toBeUndefined();

  await startProcess();
  await backend.services.db.ref(`${entryOf(id)}/deliveredOn`).remove(); // as an edit does
  await goOn();
  await vi.waitUntil(() => ringOf(id) === tomorrow + HOUR + LATER);
  await vi.waitUntil(async () => (await backend.services.db.ref(`${entryOf(id)}/deliveredOn`).get()).exists());
  await vi.waitFor(() => expect(ben.store.getState().alarms.dueLooks).toEqual({}));
  await ben.openHome();
});

type BadLine = Awaited<ReturnType<typeof openBadLine>>;

/** Gives when Ben's closed phone rings after a push for which it has only a bad line. */
async function hearOnBadLine(id: string, delay: number, spoil?: (line: BadLine) => void): Promise<number | undefined> {
  await share(id);
  await moveUnheard(id, tomorrow + HOUR);
  const line = await openBadLine(backend, delay);
  await startProcess(line.backend);
  slowDown = hurryTime();
  (await import('../cloud/keepTrying')).keepTrying(ben.database);
  spoil?.(line);
  await waitForTime(2000);
  await ben.receive({ type: 'backupAlarmNameChanged', alarmId: id });
  const ring = ringOf(id);
  slowDown();
  await startProcess();
  await ben.openHome();
  return ring;
}

const deadNetworks: [what: string, begin: number, die: (line: BadLine, time: number) => unknown][] = [
  ['nothing arrives since before it comes', 0, (line, time) => line.cut(time)],
  ['nothing arrives from then on', 2000, (line, time) => line.cut(time)],
  ['nothing arrives once the phone has asked what it is about', 2500, (line, time) => line.cut(time)],
  [
    'the phone has no network from then on',
    2000,
    async (line, time) => {
      const { network } = ben;
      network.isConnected = async () => false;
      await line.lose(time);
      network.isConnected = async () => true;
    },
  ],
];

test.each(deadNetworks.flatMap((row) => [3, 8, 13].map((length) => [length, ...row] as const)))(
  'a closed phone rings for a push around which the network is dead for %i s: %s',
  async (length, what, begin, die) => {
    const spoil = (line: BadLine) => setTimeout(die, begin, line, length * 1000);
    expect(await hearOnBadLine(`-dead ${length} ${what}`, 50, spoil)).toBe(tomorrow + HOUR + LATER);
  },
);

test('a closed phone rings for a push that it has to ask about on a slow line', async () => {
  expect(await hearOnBadLine('-slow', 1000)).toBe(tomorrow + HOUR + LATER);
});

test('a new alarm rings on a closed phone though each way takes 3 s, and an old push changes nothing', async () => {
  await ben.store.dispatch(ben.sync.registerPushToken());
  ben.leaveHome();
  const line = await openBadLine(backend, 3000);
  await startProcess(line.backend);
  const sent = vi.spyOn(backend.services, 'push');
  const backupContacts = [createTestParticipant(idOf(ben), { order: 1 })];
  const alarm = createTestAlarm({ id: '-far', date: tomorrow, creator: idOf(anna), backupContacts });
  anna.store.dispatch(anna.sync.addAlarm(alarm));
  await vi.waitUntil(() => sent.mock.calls.length === 1);
  anna.store.dispatch(anna.sync.editAlarm({ ...alarm, date: tomorrow + HOUR }));
  await vi.waitUntil(() => sent.mock.calls.length === 2);
  const [added = {}, moved = {}] = sent.mock.calls.map(([, push]) => push);
  sent.mockRestore();

  slowDown = hurryTime();
  const rings: unknown[] = [];
  for (const push of [added, moved, moved, added]) {
    const done = ben.receive(push);
    await waitForTime(1000);
    rings.push(ringOf('-far'));
    await done;
  }
  const [first, second] = [tomorrow + LATER, tomorrow + HOUR + LATER];
  expect(rings).toEqual([first, second, second, second]);
  slowDown();
  await startProcess();
  await ben.openHome();
});

test('a closed phone whose sign-in has become void signs in anew, and rings', async () => {
  await share('-void');
  await backend.services.endSignIns(idOf(ben));
  await startProcess();
  await moveUnheard('-void', tomorrow + HOUR);
  await ben.receive({ type: 'backupAlarmNameChanged', alarmId: '-void' });
  expect(ringOf('-void')).toBe(tomorrow + HOUR + LATER);
  await ben.openHome();
});

test('a closed phone rings for a push though the line that it still has from before is dead', async () => {
  await share('-stale');
  const line = await openBadLine(backend);
  await startProcess(line.backend);
  await ben.fetch();
  await moveUnheard('-stale', tomorrow + HOUR);
  line.forgetLines();
  slowDown = hurryTime();
  await ben.receive({ type: 'backupAlarmNameChanged', alarmId: '-stale' });
  expect(ringOf('-stale')).toBe(tomorrow + HOUR + LATER);
  slowDown();
  await ben.openHome();
});

test('who answers without a line wakes nobody else once the phone has one, though nobody opens the app', async () => {
  await startProcess(); // the line of the test before is dead
  await ben.openHome();
  const once = { repeatType: '', repeat: '' } as const;
  const backupContacts = [createTestParticipant(idOf(anna), { order: 1, responseStatus: 'Accept' })];
  const own = createTestAlarm({ id: '-own', date: tomorrow, creator: idOf(ben), backupContacts, ...once });
  ben.store.dispatch(ben.sync.addAlarm(own));
  await vi.waitUntil(() => anna.alarmClock.rings.has('-own'));
  await vi.waitUntil(() => ben.store.getState().pendingActions.pendingActions.length === 0);
  anna.leaveHome();
  ben.leaveHome();
  await startProcess();
  ben.setNetwork(false);
  const alarm = { alarmId: '-own', alarmType: 'Personal', type: 'alarm', occurrenceDate: tomorrow };
  await ben.handleAlarmAction({ alarm: { ...alarm, eventType: 'alarmDoneEvent' } });
  expect([ben.runs.areWanted, anna.alarmClock.rings.has('-own')]).toEqual([true, true]);

  await startProcess();
  await ben.fetch();
  expect(ben.runs.areWanted).toBe(false);
  await vi.waitUntil(() => !anna.alarmClock.rings.has('-own'));
  await Promise.all([anna.openHome(), ben.openHome()]);
});

/** The call gets this instead of an answer, so many times. */
function breakDown(name: string, count: number, ...answer: ConstructorParameters<typeof Response>): void {
  const { fetch } = globalThis;
  vi.stubGlobal('fetch', async (...call: Parameters<typeof fetch>) =>
    String(call[0]).includes(name) && count-- > 0 ? new Response(...answer) : fetch(...call),
  );
}

test('who had declined, and so was not told of a new time, rings at it after taking part again without a line', async () => {
  await share('-back');
  const { store, sync } = ben;
  const respond = (response: 'Accept' | 'Decline') =>
    store.dispatch(sync.setBackupResponseStatusForAlarm('-back', response));
  await respond('Decline');
  await vi.waitUntil(() => store.getState().pendingActions.softPendingActions.length === 0);
  ben.setNetwork(false);
  await respond('Accept');
  expect(ringOf('-back')).toBe(tomorrow + LATER);
  await moveUnheard('-back', tomorrow + 5 * HOUR);
  ben.setNetwork(true);
  await ben.fetch();
  expect(ringOf('-back')).toBe(tomorrow + 5 * HOUR + LATER);
  await ben.openHome();
});

test.each([429, 502])('a backend that is overrun for a moment is asked again: %i', async (status) => {
  ben.leaveHome();
  await startProcess();
  ben.store.dispatch(ben.sync.addAlarm(createTestAlarm({ id: `-${status}`, date: tomorrow, creator: idOf(ben) })));
  breakDown('/generateAuthenticationToken', 2, 'Later', { status });
  await ben.fetch();
  vi.unstubAllGlobals();
  expect(ben.runs.areWanted).toBe(false);
  await ben.openHome();
});

test('the phone is started again where a hotel has kept it from the backend', async () => {
  ben.leaveHome();
  await startProcess();
  ben.store.dispatch(ben.sync.addAlarm(createTestAlarm({ id: '-waits', date: tomorrow, creator: idOf(ben) })));
  breakDown('/generateAuthenticationToken', Infinity, 'Please log in', { status: 403 });
  await ben.fetch();
  vi.unstubAllGlobals();
  expect(ben.runs.areWanted).toBe(true);
  await ben.fetch();
  expect(ben.runs.areWanted).toBe(false);
  await ben.openHome();
});

test('a phone that the backend refuses is not started again and again', async () => {
  await share('-refused');
  const phone = await openPhone(backend, { ...ben.storage.texts, uid: 'deleted' });
  await phone.receive({ type: 'backupAlarmNameChanged', alarmId: '-refused' });
  expect(phone.runs.areWanted).toBe(false);
  await ben.openHome();
});

test('an alarm that somebody asks the closed phone for rings without a line, and is sent later', async () => {
  ben.leaveHome();
  await startProcess();
  ben.setNetwork(false);
  await ben.ask({ type: 'timer', length: 3600, title: 'Bread' });
  await ben.ask({ hour: 25, minute: 0 });
  expect(ben.toasts).toEqual(['Added a timer for 1 hour', "Can't Save Alarm"]);
  const [bread, ...others] = ben.store.getState().alarms.alarms.filter(({ name }) => name === 'Bread');
  expect(others).toEqual([]);
  expect(ringOf(bread?.id ?? '')).toBe(bread?.date);

  await startProcess();
  await ben.ask({ hour: 25, minute: 0 });
  expect((await backend.services.db.ref(`alarms/${bread?.id}/name`).get()).val()).toBe('Bread');
});

test('nobody is signed in: the phone says that it has not added an alarm', async () => {
  const phone = await openPhone(backend);
  await phone.ask({ hour: 7, minute: 0 });
  expect(phone.toasts).toEqual(["Can't Save Alarm"]);
  expect(phone.store.getState().alarms.alarms).toEqual([]);
});

test('pushes of thirty alarms that come at once make the phone look at each about once', async () => {
  const ids = Array.from({ length: 30 }, (_, place) => `-many${place}`);
  await startProcess();
  let changes = 0;
  const stop = ben.store.subscribeToEach(() => (changes += 1));
  await Promise.all(ids.map((alarmId) => ben.receive({ type: 'backupAlarmNameChanged', alarmId })));
  stop();
  expect(changes).toBeLessThan(10 * ids.length);
  await ben.openHome();
});
