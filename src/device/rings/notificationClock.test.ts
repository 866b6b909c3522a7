import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { waitForTime } from '../../core/Utils';
import { getDefaultRingerSettings } from '../../model/alarm/ringerSettings';
import type { Alarm } from '../../model/records/alarm';
import { session } from '../../model/session';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { getFormattedDateAsStringInTimezone, getTimeAsStringForTimezone } from '../../model/time/texts';
import { keepClockTime } from '../../model/time/zones';
import { updateAlarms } from '../../state/actions/alarms';
import { addBackupAlarm } from '../../state/actions/participantAlarms';
import { setGlobalAlarmRingerSettings } from '../../state/actions/userSettings';
import { createIPhone } from '../../sync/testing/iPhone';
import {
  closeBackend,
  idOf,
  openPhone,
  openUser,
  startBackend,
  type TestBackend,
  type TestPhone,
} from '../../sync/testing/phone';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const HOME = session.timezone();

let backend: TestBackend;
let anna: TestPhone;
/** Has an iPhone. */
let ben: TestPhone;
/** The next full hour but one. */
const soon = Math.floor(Date.now() / HOUR + 2) * HOUR;

beforeAll(async () => {
  backend = await startBackend();
  anna = await openUser(backend, 'Anna');
  ben = await openUser(backend, 'Ben', createIPhone());
});
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], shouldAdvanceTime: true }));
afterEach(() => void vi.useRealTimers());
afterAll(() => closeBackend(backend));

const pendingOf = (alarmId: string) => ben.notifications.getPending().filter(({ data }) => data.alarmId === alarmId);
const timesOf = (alarmId: string) => pendingOf(alarmId).map(({ fireDate }) => fireDate);

const create = (id: string, changes: Partial<Alarm>) =>
  createTestAlarm({ id, date: soon, creatorTimezone: 'Etc/UTC', ...changes });

/** The phone ends the app, and starts it anew for whatever comes next. */
async function closeApp(): Promise<void> {
  await ben.persistor.written();
  await ben.close();
  ben = await openPhone(backend, { ...ben.storage.texts, uid: idOf(ben) }, ben.notifications);
}

test('a daily alarm rings for a week though nobody opens the app', async () => {
  const dateString = getFormattedDateAsStringInTimezone(soon, HOME);
  const creatorTimezone = HOME;
  const alarmRingtone = { label: 'Random', value: 'random', type: 'inbuilt' } as const;
  const ringerSettings = { ...getDefaultRingerSettings(), alarmRingtone };
  const alarm = create('-daily', { creator: idOf(ben), creatorTimezone, dateString, ringerSettings });
  ben.store.dispatch(ben.sync.addAlarm(alarm));
  await vi.waitUntil(() => timesOf('-daily')[0] === soon);
  await closeApp();
  vi.setSystemTime(soon + 6 * DAY + 2 * HOUR); // the clocks may change meanwhile
  const rung = ben.notifications.getShown().filter(({ data, fireDate }) => fireDate === data.alarmDate);
  expect(new Set(rung.map(({ data }) => data.occurrenceDate)).size).toBe(7);

  for (const days of [6, 9]) {
    vi.setSystemTime(soon + days * DAY + 2 * HOUR); // the phone has only paused the app meanwhile
    expect(ben.notifications.getPending().length).toBeLessThan(54);
    await ben.fetch();
    expect(ben.notifications.getPending()).toHaveLength(54);
  }
  await closeApp();
  ben.notifications.calls.length = 0;
  await ben.fetch();
  expect(ben.notifications.calls).toEqual([]);
});

/** Anna's, in which Ben takes part: he comes a quarter of an hour after her. */
function addAnnas(id: string, changes: Partial<Alarm> = {}): void {
  const backupContacts = [createTestParticipant(idOf(ben), { order: 1, responseStatus: 'Accept' })];
  anna.store.dispatch(anna.sync.addAlarm(create(id, { creator: idOf(anna), backupContacts, ...changes })));
}

async function share(id: string, changes?: Partial<Alarm>): Promise<void> {
  addAnnas(id, changes);
  await vi.waitUntil(() => timesOf(id).length > 0);
}

const LATER = 15 * MINUTE;
const once = { repeatType: '', repeat: '' } as const;
const instant = { ...once, creationMode: 'instantAlarm' } as const;

/** Anna changes an alarm, and Ben's closed app is started to look at it. */
async function tellClosedApp(alarmId: string, change: () => unknown = () => {}): Promise<void> {
  await closeApp();
  ben.notifications.calls.length = 0;
  change();
  await vi.waitUntil(() => Object.values(anna.store.getState().pendingActions).flat().length === 0);
  await ben.receive({ type: 'backupAlarmNameChanged', alarmId });
}

test('a closed app that hears of another time leaves all other notifications alone', async () => {
  await ben.openHome();
  await share('-a', once);
  await share('-b', once);
  const [alarm = create('-a', {})] = anna.store.getState().alarms.alarms.filter(({ id }) => id === '-a');
  await tellClosedApp('-a', () => anna.store.dispatch(anna.sync.editAlarm({ ...alarm, date: soon + HOUR })));
  expect(timesOf('-a')).toEqual([0, 10, 20].map((minutes) => soon + HOUR + LATER + minutes * MINUTE));
  expect(ben.notifications.calls).toHaveLength(6);
  expect(ben.notifications.calls.every((call) => call.includes(' -a '))).toBe(true);
});

test('an alarm that nobody answers calls again, whatever else the closed app hears, until somebody does', async () => {
  await ben.openHome();
  await share('-c');
  await share('-d', once);
  vi.setSystemTime(soon + LATER + MINUTE);
  await tellClosedApp('-d');
  const called = [10 * MINUTE, 20 * MINUTE, DAY].map((time) => soon + LATER + time);
  expect(timesOf('-c').slice(0, 3)).toEqual(called);
  ben.store.dispatch(ben.sync.muteAllAlarms(true));
  await vi.waitUntil(() => timesOf('-c').length === 0);
  vi.setSystemTime(soon + LATER + 11 * MINUTE);
  ben.store.dispatch(ben.sync.muteAllAlarms(false));
  await vi.waitFor(() => expect(timesOf('-c').slice(0, 2)).toEqual(called.slice(1)));
  expect(ben.notifications.getShown().filter(({ data }) => data.alarmId === '-c')).toHaveLength(1);

  await tellClosedApp('-c', () => anna.store.dispatch(anna.sync.markAlarmAsAcknowledged('-c')));
  expect(timesOf('-c')[0]).toBe(soon + LATER + DAY);
  expect(timesOf('-d')).toHaveLength(1);
});

test('an app whose store was emptied by its update rings on', async () => {
  const ids = () => ben.notifications.getPending().map(({ id }) => id);
  const before = ids();
  await ben.close();
  ben = await openPhone(backend, { ...ben.storage.texts, reducerVersion: '3.0' }, ben.notifications);
  await ben.fetch();
  expect(ben.store.getState().alarms.alarms).toEqual([]);
  expect(ids()).toEqual(before);
  await ben.openHome();
  await vi.waitUntil(() => ben.store.getState().alarms.alarms.length > 0);
  expect(ids()).toEqual(expect.arrayContaining(before.slice(0, 5)));
});

test('a closed app finds out that it is elsewhere, and is silent as long as the phone is muted', async () => {
  await closeApp();
  await ben.travel('Asia/Kolkata');
  await ben.fetch();
  const [{ fireDate = 0 } = {}] = pendingOf('-daily');
  expect(getTimeAsStringForTimezone(fireDate, 'Asia/Kolkata')).toBe(getTimeAsStringForTimezone(soon, HOME));

  ben.store.dispatch(ben.sync.muteAllAlarms(true));
  await tellClosedApp('-unheard', () => addAnnas('-unheard', instant));
  expect(ben.notifications.getPending()).toEqual([]);
  expect(ben.notifications.calls.filter((call) => call.startsWith('add'))).toEqual([]);
  ben.store.dispatch(ben.sync.muteAllAlarms(false));
  await vi.waitUntil(() => ben.store.getState().appState.iosNumNotificationsScheduled === 54);
  expect(ben.notifications.getPending()).toHaveLength(54);
});

test.each(['America/New_York', 'Asia/Tokyo'])(
  'a swiped-away app rings by the clock in %s, and an answer is for that ring',
  async (place) => {
    const dana = await openUser(backend, 'Dana', createIPhone());
    const dateString = getFormattedDateAsStringInTimezone(soon, HOME);
    const changes = { creator: idOf(dana), creatorTimezone: HOME, dateString };
    dana.store.dispatch(dana.sync.addAlarm(create('-own', changes)));
    await vi.waitUntil(() => dana.notifications.getPending().length === 54);
    await dana.persistor.written();
    await dana.close();
    await dana.travel(place);
    const ringThere = keepClockTime(soon + DAY, HOME, place);
    vi.setSystemTime(ringThere - MINUTE);
    const before = dana.notifications.getShown().length;
    vi.setSystemTime(ringThere + MINUTE);
    const [ring, ...others] = dana.notifications.getShown().slice(before);
    expect([ring?.title, others]).toEqual([create('-own', {}).name, []]);

    const app = await openPhone(backend, { ...dana.storage.texts, uid: idOf(dana) }, dana.notifications);
    await app.press('i_am_up_action', ring ?? { data: {} });
    const { alarmAcknowledgements } = app.store.getState().alarmActions;
    expect(Object.keys(alarmAcknowledgements['-own'] ?? {})).toEqual([
      getFormattedDateAsStringInTimezone(ringThere, place),
    ]);
    expect(app.notifications.getPending()[0]?.fireDate).toBe(keepClockTime(soon + 2 * DAY, HOME, place));
  },
);

test('whoever snoozes or answers on the notification is not called for the ring that has come', async () => {
  await ben.openHome();
  await share('-e', { repeat: '3' });
  await closeApp();
  const [ring] = pendingOf('-e');
  vi.setSystemTime(soon + LATER + MINUTE / 2);
  await ben.press('snooze_alarm', ring ?? { data: {} });
  const called = () => timesOf('-e').map((time) => (time - soon - LATER) / MINUTE);
  expect(called().slice(0, 4)).toEqual([10, 20, 30, 3 * 24 * 60]);
  vi.setSystemTime(soon + LATER + 11 * MINUTE);
  ben.notifications.calls.length = 0;
  await ben.press('personal_participant_alarm_skip_action', ring ?? { data: {} });
  expect(called()[0]).toBe(3 * 24 * 60);
  expect(ben.notifications.calls.slice(0, 2).every((call) => call.startsWith('remove'))).toBe(true);
});

test('whoever closes the page of a ring is not called again, but for a snooze', async () => {
  await ben.openHome();
  await share('-g', once);
  vi.setSystemTime(soon + LATER + MINUTE);
  const { endRing } = await import('./AlarmManager');
  expect(timesOf('-g')).toHaveLength(2);
  endRing('-g');
  await vi.waitUntil(() => timesOf('-g').length === 0);

  ben.store.dispatch(ben.sync.snoozeParticipantAlarm('-g', HOUR));
  await vi.waitUntil(() => timesOf('-g').length === 3);
  ben.store.dispatch(setGlobalAlarmRingerSettings({ volume: 20 }));
  const { whenPlanned } = await import('./notificationClock');
  await whenPlanned();
  expect(timesOf('-g')).toHaveLength(3);
});

test('a long snooze leaves alone what rings meanwhile, also when the app is started in between', async () => {
  await ben.openHome();
  await share('-f');
  vi.setSystemTime(soon + LATER + MINUTE);
  ben.store.dispatch(ben.sync.snoozeParticipantAlarm('-f', DAY + HOUR));
  const called = (...minutes: number[]) => minutes.map((time) => soon + LATER + DAY + time * MINUTE);
  await vi.waitFor(() => expect(timesOf('-f').slice(0, 4)).toEqual(called(0, 10, 20, 61)));
  await vi.waitFor(() => expect(ben.notifications.getShown().filter(({ data }) => data.alarmId === '-f')).toEqual([]));
  await closeApp();
  vi.setSystemTime(soon + LATER + DAY + MINUTE);
  await ben.fetch();
  expect(timesOf('-f').slice(0, 3)).toEqual(called(10, 20, 61));
  ben.store.dispatch(ben.sync.stopSnoozeForParticipantAlarm('-f'));
  await vi.waitFor(() => expect(timesOf('-f').slice(0, 3)).toEqual(called(10, 20, 24 * 60)));
});

test('somebody rings a closed iPhone at once', async () => {
  await ben.openHome();
  const { add } = ben.notifications.service;
  await tellClosedApp('-now', () => {
    vi.spyOn(ben.notifications.service, 'add').mockImplementation(async (notification) => {
      await waitForTime(notification.data.alarmId === '-now' ? 500 : 0);
      await add(notification);
    });
    addAnnas('-now', instant);
  });
  vi.restoreAllMocks();
  expect(timesOf('-now')).toHaveLength(2);
  expect(ben.notifications.getShown().at(-1)?.data).toMatchObject({ alarmId: '-now', type: 'backupAlarm' });
});

test('70 alarms: an app that is ended while they move leaves all but one that the phone can hold, and others still call', async () => {
  const { store, notifications, GlobalConfig } = await openUser(backend, 'Cleo', createIPhone());
  const move = async (start: number, isFirstLost = false): Promise<void> => {
    const times = Array.from({ length: 70 }, (_, place) => start + place * MINUTE);
    store.dispatch(
      updateAlarms(times.map((date, place) => create(`-${place}`, { ...once, date, creator: GlobalConfig.uid ?? '' }))),
    );
    const held = () => notifications.getPending().map(({ fireDate }) => fireDate);
    await vi.waitFor(() => expect(held()).toEqual(times.slice(isFirstLost ? 1 : 0, 64)));
  };
  await move(soon);

  const counts: number[] = [];
  const { add } = notifications.service;
  vi.spyOn(notifications.service, 'add').mockImplementation(async (notification) => {
    counts.push(notifications.getPending().length);
    await add(notification);
  });
  await move(soon + 5 * HOUR);
  expect([counts.length, Math.min(...counts)]).toEqual([64, 63]);

  vi.spyOn(notifications.service, 'add').mockRejectedValueOnce(new Error('Refused'));
  await move(soon + 10 * HOUR, true);

  const backupContacts = [createTestParticipant(GlobalConfig.uid ?? '', { order: 1, responseStatus: 'Accept' })];
  store.dispatch(addBackupAlarm('-call', create('-call', { ...instant, backupContacts })));
  await vi.waitUntil(() => notifications.getShown().some(({ data }) => data.alarmId === '-call'));
  await vi.waitFor(() => expect(new Set(notifications.getPending().map(({ data }) => data.alarmId)).size).toBe(64));
});

test('nothing rings any more once the user has left the phone', async () => {
  await ben.openHome();
  expect(ben.notifications.getPending()).not.toEqual([]);
  await ben.store.dispatch(ben.sync.endSession());
  expect(ben.notifications.getPending()).toEqual([]);
});
