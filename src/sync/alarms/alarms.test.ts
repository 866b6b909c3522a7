import { signOut } from 'firebase/auth';
import { get, ref } from 'firebase/database';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { waitForTime } from '../../core/Utils';
import { createAlarmObject } from '../../model/alarm/storedForm';
import type { Alarm } from '../../model/records/alarm';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { getFormattedDateAsStringInTimezone } from '../../model/time/texts';
import { getInstant, getWallTime } from '../../model/time/zones';
import {
  addChangeTimezonePendingAction,
  addMarkAlarmAsDeliveredSoftPendingAction,
  addUpdateRingOnEarphoneOnlySoftPendingAction,
  markPendingActionAsSent,
} from '../../state/actions/pendingActions';
import { setRingOnEarphoneOnly } from '../../state/actions/userSettings';
import {
  closeBackend,
  openPhone,
  startBackend,
  type TestBackend,
  type TestPhone,
  openUser,
  idOf,
} from '../testing/phone';

const HOUR = 3_600_000;
/** Today or tomorrow at a full hour. */
const inHours = (count: number): number => Math.floor(Date.now() / HOUR + count) * HOUR;

let backend: TestBackend;
let anna: TestPhone;
let ben: TestPhone;

/** Switches a phone on again. */
async function reopen(phone: TestPhone): Promise<TestPhone> {
  const again = await openPhone(backend, { ...phone.storage.texts, uid: idOf(phone) });
  await again.openHome();
  return again;
}

beforeAll(async () => {
  backend = await startBackend();
  anna = await openUser(backend, 'Anna');
  ben = await openUser(backend, 'Ben');
  // Of strangers he would read only so much a day.
  const contact = { id: idOf(anna), name: 'Anna', mobileNumber: '1', source: 'quorel' };
  await write({ [`userInfos/${idOf(ben)}/contacts/${idOf(anna)}`]: contact });
});
afterAll(() => closeBackend(backend));

const read = async (place: string): Promise<unknown> => (await backend.services.db.ref(place).get()).val();
const write = (changes: object) => backend.services.db.ref().update(changes);
const ringOf = (phone: TestPhone, alarmId: string) => phone.alarmClock.rings.get(alarmId)?.fireDate;
const until = (isSo: () => boolean | Promise<boolean>) => vi.waitUntil(isSo);
const waitForRing = (phone: TestPhone, alarmId: string, date: number | undefined) =>
  vi.waitFor(() => expect(ringOf(phone, alarmId)).toBe(date));
const queueOf = ({ store }: TestPhone) => store.getState().pendingActions.pendingActions;
const waitUntilSent = (phone: TestPhone) => vi.waitFor(() => expect(queueOf(phone)).toEqual([]));

let made = 0;
/** Anna's, in which Ben takes part 15 minutes later. */
const createAlarm = (changes: Partial<Alarm> = {}): Alarm =>
  createTestAlarm({
    id: `-alarm${(made += 1)}`,
    date: inHours(3),
    dateString: '',
    historyStartDate: Date.now(),
    creator: idOf(anna),
    backupContacts: [createTestParticipant(idOf(ben), { order: 1, responseStatus: 'Not Responded' })],
    ...changes,
  });
const LATER = 900_000;

const findOwn = (phone: TestPhone, alarmId: string): Alarm => {
  const alarm = phone.store.getState().alarms.alarms.find(({ id }) => id === alarmId);
  if (!alarm) {
    throw new Error(`${alarmId} is not there`);
  }
  return alarm;
};

const edit = (phone: TestPhone, alarmId: string, changes: Partial<Alarm>) =>
  phone.store.dispatch(phone.sync.editAlarm({ ...findOwn(phone, alarmId), ...changes }));

async function addAndWait(changes: Partial<Alarm> = {}): Promise<Alarm> {
  const alarm = createAlarm(changes);
  anna.store.dispatch(anna.sync.addAlarm(alarm));
  await waitForRing(ben, alarm.id, alarm.date + LATER);
  await waitUntilSent(anna);
  return alarm;
}

test.each([
  ['open', () => {}],
  ['closed', () => ben.leaveHome()],
])('whatever is done to an alarm on one phone is heard on the other: %s', async (_, leave) => {
  leave();
  const { id, date } = await addAndWait();
  expect(ringOf(anna, id)).toBe(date);

  const [alarm] = ben.store.getState().backupAlarms.alarms.filter((one) => one.id === id);
  ben.store.dispatch(addMarkAlarmAsDeliveredSoftPendingAction(alarm ?? createAlarm())); // has not been sent yet
  edit(anna, id, { date: date + HOUR });
  await waitForRing(ben, id, date + HOUR + LATER);
  edit(anna, id, { cascadingAlarmInterval: '5mins' });
  await waitForRing(ben, id, date + HOUR + 300_000);

  anna.store.dispatch(anna.sync.updateAlarmStatus(id, false));
  expect(ringOf(anna, id)).toBeUndefined();
  await waitForRing(ben, id, undefined);
  anna.store.dispatch(anna.sync.updateAlarmStatus(id, true));
  await waitForRing(ben, id, date + HOUR + 300_000);

  anna.store.dispatch(anna.sync.deleteAlarm(id));
  await waitForRing(ben, id, undefined);
  await until(() => anna.store.getState().alarms.recentlyDeletedAlarms.some((alarm) => alarm.id === id));
  anna.store.dispatch(anna.sync.restoreAlarm(id));
  await waitForRing(ben, id, date + HOUR + 300_000);
  await waitForRing(anna, id, date + HOUR);

  edit(anna, id, { backupContacts: [] });
  await waitForRing(ben, id, undefined);
  await ben.openHome();
});

test('an alarm goes and comes back with its participant, who reads it only meanwhile, though no push arrives', async () => {
  const { id, date } = await addAndWait();
  const places = [`alarms/${id}/backups`, `userInfos/${idOf(ben)}/backupForAlarms/${id}`];
  const part = Object.fromEntries(await Promise.all(places.map(async (place) => [place, await read(place)])));
  for (const hours of [1, 2]) {
    await write(Object.fromEntries(places.map((place) => [place, null])));
    await waitForRing(ben, id, undefined);
    await expect(get(ref(ben.database, `alarms/${id}`))).rejects.toThrow(/denied/);
    await write(part);
    await until(() => ringOf(ben, id) !== undefined);
    await write({ [`alarms/${id}/date`]: date + hours * HOUR });
    await waitForRing(ben, id, date + hours * HOUR + LATER);
  }
});

test('what happened while a phone was off is so at its next opening, and no other ring is touched', async () => {
  const group = {
    id: '-g',
    name: 'Family',
    creator: idOf(anna),
    lastUpdatedAt: 1,
    members: Object.fromEntries(
      [anna, ben].map((phone, index) => [idOf(phone), { id: idOf(phone), name: 'x', order: index + 1 }]),
    ),
  };
  const members = [createTestParticipant(idOf(ben), { order: 1 })];
  await write({ [`userInfos/${idOf(ben)}/groups/-g`]: group, [`userInfos/${idOf(anna)}/groups/-g`]: group });
  const deleted = await addAndWait();
  const withoutBen = await addAndWait();
  const ofGroup = await addAndWait({ backupContacts: [], backupGroup: { id: '-g', name: 'Family', members } });
  const kept = await addAndWait();
  const sharedReminder = await addAndWait({ creationMode: 'quickAlarm', link: { url: 'https://link' } });
  await ben.persistor.written();
  await ben.close();

  anna.store.dispatch(anna.sync.deleteAlarm(deleted.id));
  anna.store.dispatch(anna.sync.deleteAlarm(sharedReminder.id));
  edit(anna, withoutBen.id, { backupContacts: [] });
  await write({ [`userInfos/${idOf(ben)}/groups/-g`]: null });
  const added = createAlarm();
  anna.store.dispatch(anna.sync.addAlarm(added));
  await waitUntilSent(anna);

  ben = await reopen(ben);
  await waitForRing(ben, added.id, added.date + LATER);
  for (const { id } of [deleted, withoutBen, ofGroup, sharedReminder]) {
    await waitForRing(ben, id, undefined);
  }
  expect(ringOf(ben, kept.id)).toBe(kept.date + LATER);
  expect(anna.store.getState().alarms.alarms.map(({ id }) => id)).not.toContain(sharedReminder.id);

  // Back in the group, also its alarm is back.
  await write({ [`userInfos/${idOf(ben)}/groups/-g`]: group });
  await waitForRing(ben, ofGroup.id, ofGroup.date + LATER);
});

test('a day without a line: every change arrives once and in order, also if the app dies half-way', async () => {
  const edited = await addAndWait();
  const switched = await addAndWait();
  const deleted = await addAndWait();
  anna.setLine(false);
  await until(() => !anna.store.getState().appState.isConnected);
  const { store, sync } = anna;
  const [added, gone] = [createAlarm(), createAlarm()];
  store.dispatch(sync.addAlarm(added));
  edit(anna, added.id, { date: added.date + HOUR });
  store.dispatch(sync.addAlarm(gone));
  store.dispatch(sync.deleteAlarm(gone.id));
  edit(anna, edited.id, { name: 'Tea' });
  store.dispatch(sync.updateAlarmStatus(edited.id, false));
  edit(anna, edited.id, { name: 'Coffee', status: true });
  store.dispatch(sync.updateAlarmStatus(switched.id, false));
  store.dispatch(sync.deleteAlarm(deleted.id));
  store.dispatch(
    sync.addChecklist({ id: '-list', creator: idOf(anna), items: [], lastUpdatedAt: 1, showCompletedItems: true }),
  );
  await anna.persistor.written();

  // The phone dies while its first change is under way.
  const stop = store.subscribeToEach(() => {
    if (queueOf(anna)[0]?.isSent) {
      stop();
      void anna.persistor.written().then(() => (anna.storage.storeData = () => new Promise(() => {})));
    }
  });
  anna.setLine(true);
  await until(async () => (await read(`alarms/${added.id}`)) !== null);
  expect(await read(`alarms/${edited.id}/name`)).toBe(edited.name);
  await anna.close();
  anna = await reopen(anna);
  await waitUntilSent(anna);

  await waitForRing(ben, added.id, added.date + HOUR + LATER);
  await waitForRing(ben, edited.id, edited.date + LATER);
  await waitForRing(ben, switched.id, undefined);
  await waitForRing(ben, deleted.id, undefined);
  expect(await read(`alarms/${edited.id}/name`)).toBe('Coffee');
  expect(await read(`alarms/${gone.id}`)).toBeNull();
  expect(await read('checklists/-list/creator')).toBe(idOf(anna));
  expect(Object.keys((await read(`alarmActions/${switched.id}/alarmStatusChanges`)) ?? {})).toHaveLength(1);
  expect(ringOf(anna, edited.id)).toBe(edited.date);
});

test('a closed phone hears of an edit also if the first attempt ended between its write and its pushes', async () => {
  const { id, date } = await addAndWait();
  ben.leaveHome();
  anna.setLine(false);
  await until(() => !anna.store.getState().appState.isConnected);
  edit(anna, id, { date: date + HOUR });
  queueOf(anna).forEach((entry) => anna.store.dispatch(markPendingActionAsSent(entry.id)));
  await write({ [`alarms/${id}`]: createAlarmObject(findOwn(anna, id)) });
  anna.setLine(true);
  await waitForRing(ben, id, date + HOUR + LATER);
  await ben.openHome();
});

test('an answer given in advance that waits for a line silences nobody once the alarm was switched on anew', async () => {
  const { id, date } = await addAndWait();
  ben.setLine(false);
  await until(() => !ben.store.getState().appState.isConnected);
  await ben.store.dispatch(ben.sync.skipPersonalParticipantAlarm(id, date));
  expect(ringOf(ben, id)).not.toBe(date + LATER);
  anna.store.dispatch(anna.sync.updateAlarmStatus(id, false));
  anna.store.dispatch(anna.sync.updateAlarmStatus(id, true));
  await waitUntilSent(anna);
  ben.setLine(true);
  await waitForRing(ben, id, date + LATER);
});

test.each([
  ['saved on again', [{ status: true }], true],
  ['saved on again and renamed', [{ status: true }, { name: 'Tea' }], true],
  ['renamed', [{ name: 'Tea' }], false],
])('an alarm made without a line, marked done and %s is as it was left', async (_, edits, status) => {
  anna.setLine(false);
  await until(() => !anna.store.getState().appState.isConnected);
  const alarm = createAlarm({ repeatType: '', repeat: '' });
  anna.store.dispatch(anna.sync.addAlarm(alarm));
  await anna.store.dispatch(anna.sync.markAlarmAsAcknowledged(alarm.id));
  edits.forEach((changes) => edit(anna, alarm.id, changes));
  anna.setLine(true);
  await waitUntilSent(anna);
  expect(await read(`alarms/${alarm.id}`)).toMatchObject({ status, ...edits.at(-1) });
  expect(findOwn(anna, alarm.id).status).toBe(status);
  await waitForRing(ben, alarm.id, status ? alarm.date + LATER : undefined);
});

test("somebody else's old alarm that was off when the app was opened rings once it is switched on", async () => {
  const alarm = createAlarm({ date: inHours(3) - 240 * HOUR, status: false });
  anna.store.dispatch(anna.sync.addAlarm(alarm));
  await waitUntilSent(anna);
  await ben.close();
  ben = await reopen(ben);
  expect(ringOf(ben, alarm.id)).toBeUndefined();
  anna.store.dispatch(anna.sync.updateAlarmStatus(alarm.id, true));
  await waitForRing(ben, alarm.id, alarm.date + 240 * HOUR + LATER);
});

test('an alarm that the backend refused stays, and reaches everybody once it is mended', async () => {
  const alarm = createAlarm({ notes: 'x'.repeat(100_001) });
  const { store, sync, alerts } = anna;
  alerts.length = 0;
  const change = async (act: () => void) => {
    act();
    await waitUntilSent(anna);
    expect(ringOf(anna, alarm.id)).toBe(findOwn(anna, alarm.id).status ? alarm.date : undefined);
  };
  await change(() => store.dispatch(sync.addAlarm(alarm)));
  await change(() => store.dispatch(sync.updateAlarmStatus(alarm.id, false)));
  await change(() => edit(anna, alarm.id, { status: true }));
  expect(await read(`alarms/${alarm.id}`)).toBeNull();
  expect(alerts.filter((text) => text.includes('not accepted'))).toHaveLength(3);
  await change(() => edit(anna, alarm.id, { notes: 'Short' }));
  await waitForRing(ben, alarm.id, alarm.date + LATER);
});

test('an alarm whose time passed before it could be sent is off, and closed phones forget the old time', async () => {
  vi.useFakeTimers({ toFake: ['Date'], shouldAdvanceTime: true });
  await anna.travel('Europe/Berlin');
  const once = { repeatType: '', repeat: '' } as const;
  const edited = await addAndWait({ ...once, date: inHours(5) });
  const restored = await addAndWait({ ...once, date: inHours(2) });
  const renamed = createAlarm({ ...once, date: inHours(2), backupContacts: [] });
  const begun = { ...renamed, id: '-begun', status: false };
  [renamed, begun].forEach((alarm) => anna.store.dispatch(anna.sync.addAlarm(alarm)));
  anna.store.dispatch(anna.sync.deleteAlarm(restored.id));
  await until(() => anna.store.getState().alarms.recentlyDeletedAlarms.some(({ id }) => id === restored.id));
  await waitUntilSent(anna);
  ben.leaveHome();
  ben.pushes.length = 0;
  anna.setLine(false);
  await until(() => !anna.store.getState().appState.isConnected);
  const added = createAlarm({ ...once, date: inHours(2) });
  anna.store.dispatch(anna.sync.addAlarm(added));
  edit(anna, edited.id, { date: inHours(2) });
  edit(anna, renamed.id, { name: 'Tea' });
  edit(anna, begun.id, { status: true });
  anna.store.dispatch(anna.sync.restoreAlarm(restored.id));
  vi.setSystemTime(inHours(3));
  anna.setLine(true);
  await waitUntilSent(anna);
  expect(await read(`alarms/${added.id}/status`)).toBe(false);
  expect(await read(`alarms/${restored.id}/status`)).toBe(false);
  expect(await read(`alarms/${begun.id}/status`)).toBe(false);
  expect(await read(`alarms/${renamed.id}`)).toMatchObject({ name: 'Tea', status: true }); // it has rung
  await waitForRing(ben, edited.id, undefined);
  expect(ben.pushes).toMatchObject([{ type: 'participantAlarmDisabled', alarmId: edited.id }]);
  vi.useRealTimers();
  await ben.openHome();
});

test('what participants answered while an edit was held up counts, unless it was for another time', async () => {
  const moved = await addAndWait();
  const renamed = await addAndWait();
  edit(anna, moved.id, { date: moved.date + HOUR });
  edit(anna, renamed.id, { name: 'Tea' });
  anna.setLine(false); // before anything could be sent
  const answerOf = (alarm: Alarm) => `alarms/${alarm.id}/backups/contacts/${idOf(ben)}/responseStatus`;
  const occurrence = getFormattedDateAsStringInTimezone(renamed.date, 'Europe/Berlin');
  const doneInAdvance = `alarmActions/${renamed.id}/alarmAcknowledgements/${occurrence}/${idOf(ben)}/-k`;
  await write({
    [answerOf(renamed)]: 'Accept',
    [answerOf(moved)]: 'Accept',
    [`alarms/${renamed.id}/status`]: false,
    [doneInAdvance]: { timestamp: 1, response: 'Done' },
  });
  anna.setLine(true);
  await until(async () => (await read(`alarms/${renamed.id}/name`)) === 'Tea');
  expect(await read(answerOf(renamed))).toBe('Accept');
  expect(await read(answerOf(moved))).toBe('Not Responded');
  await waitUntilSent(anna);
  expect(await read(doneInAdvance)).not.toBeNull();
});

test("everybody's pre-reminder is their own, and what an edit has set since stays", async () => {
  const alarm = await addAndWait();
  const isSent = ({ store }: TestPhone) => store.getState().pendingActions.softPendingActions.length === 0;
  const remindBefore = ({ store, sync }: TestPhone, duration: number) =>
    store.dispatch(sync.updateAlarmPreReminderDuration(alarm.id, duration));
  anna.setLine(false);
  await until(() => !anna.store.getState().appState.isConnected);
  remindBefore(anna, 60_000);
  edit(anna, alarm.id, { preReminderDuration: 120_000 });
  remindBefore(ben, 600_000);
  expect(ben.alarmClock.rings.get(alarm.id)).toMatchObject({ preReminderDuration: 600_000 });
  await until(() => isSent(ben));
  anna.setLine(true);
  await waitUntilSent(anna);
  await until(() => isSent(anna));
  expect(await read(`alarms/${alarm.id}`)).toMatchObject({
    preReminderDuration: 120_000,
    backups: { contacts: { [idOf(ben)]: { preReminderDuration: 600_000 } } },
  });
  remindBefore(anna, 0);
  await until(async () => (await read(`alarms/${alarm.id}/preReminderDuration`)) === 0);
});

test('how an alarm rings is what creator and participant chose last of each setting, here and in the browser', async () => {
  const { getDefaultRingerSettings } = await import('../../model/alarm/ringerSettings');
  const ringerSettings = getDefaultRingerSettings();
  const alarm = await addAndWait();
  const ofBen = `alarms/${alarm.id}/backups/contacts/${idOf(ben)}/ringerSettings`;
  anna.setLine(false);
  ben.setLine(false);
  edit(anna, alarm.id, { ringerSettings: { ...ringerSettings, volume: 20 } });
  edit(anna, alarm.id, { ringerSettings: { ...ringerSettings, volume: 20, announceAlarmName: true } });
  ben.store.dispatch(ben.sync.updateAlarmRingerSettings(alarm.id, { volume: 30 }));
  ben.store.dispatch(ben.sync.updateAlarmRingerSettings(alarm.id, { autoSnooze: false }));
  await write({
    [`alarms/${alarm.id}/ringerSettings`]: { ...ringerSettings, volume: 70, vibrate: false },
    [ofBen]: { ...ringerSettings, volume: 70, vibrate: false },
  });
  anna.setLine(true);
  ben.setLine(true);
  await until(() => ben.store.getState().pendingActions.softPendingActions.length === 0);
  await waitUntilSent(anna);
  const browser = { ...ringerSettings, vibrate: false };
  expect(await read(ofBen)).toEqual({ ...browser, volume: 30, autoSnooze: false });
  expect(await read(`alarms/${alarm.id}/ringerSettings`)).toEqual({ ...browser, volume: 20, announceAlarmName: true });
});

test('both changes of a sound arrive that an older release has left waiting as one', async () => {
  const alarm = await addAndWait();
  const { store, sync } = ben;
  const isSent = () => store.getState().pendingActions.softPendingActions.length === 0;
  store.dispatch(sync.updateAlarmRingerSettings(alarm.id, { volume: 70 }));
  await until(isSent);
  ben.setLine(false);
  store.dispatch(sync.updateAlarmRingerSettings(alarm.id, { volume: 30 }));
  const between = store.getState().backupAlarms.alarms.find(({ id }) => id === alarm.id);
  store.dispatch(sync.updateAlarmRingerSettings(alarm.id, { autoSnooze: false }));
  const { softPendingActions } = store.getState().pendingActions;
  const left = softPendingActions.map((entry) => ({ ...entry, alarm: between, ringerSettings: {} }));
  store.dispatch(Object({ type: 'SET_PENDING_ACTIONS', payload: { softPendingActions: left } }));
  ben.setLine(true);
  await until(isSent);
  const place = `alarms/${alarm.id}/backups/contacts/${idOf(ben)}/ringerSettings`;
  expect(await read(place)).toMatchObject({ volume: 30, autoSnooze: false });
});

test('an alarm that changes while the phone looks at it is shown as it is now', async () => {
  const members = [createTestParticipant(idOf(ben), { order: 1 })];
  const family = {
    id: '-h',
    name: 'Family',
    creator: idOf(anna),
    lastUpdatedAt: 1,
    members: Object.fromEntries(
      [anna, ben].map((phone, index) => [idOf(phone), { id: idOf(phone), name: 'x', order: index + 1 }]),
    ),
  };
  await write({ [`userInfos/${idOf(ben)}/groups/-h`]: family, [`userInfos/${idOf(anna)}/groups/-h`]: family });
  const { id } = await addAndWait({ backupContacts: [], backupGroup: { id: '-h', name: 'Family', members } });
  for (let round = 0; round < 40; round++) {
    const look = ben.receive({ type: 'backupAlarmNameChanged', alarmId: id });
    await waitForTime(round % 5);
    await write({ [`alarms/${id}/name`]: `Name ${round}`, [`alarms/${id}/lastUpdatedAt`]: round });
    await look;
    const findName = () => ben.store.getState().backupAlarms.alarms.find((alarm) => alarm.id === id)?.name;
    await until(() => findName() === `Name ${round}`);
  }
});

test('pushes that make no sense or come from a stranger change nothing', async () => {
  const { id } = await addAndWait();
  const foreign = createAlarm({ backupContacts: [] });
  anna.store.dispatch(anna.sync.addAlarm(foreign));
  await waitUntilSent(anna);
  const answers = { '2026-12-24 08:00': { [idOf(anna)]: { '-k': { timestamp: 1, response: 'Done' } } } };
  await write({ [`alarmActions/${foreign.id}/alarmAcknowledgements`]: answers });
  const findOthers = (alarmId: string) =>
    ben.store.getState().backupAlarms.alarms.find((alarm) => alarm.id === alarmId);
  const look = () => {
    const { alarms, backupAlarms, alarmActions, pendingActions } = ben.store.getState();
    return { alarms, backupAlarms, alarmActions, pendingActions, rings: new Map(ben.alarmClock.rings) };
  };

  for (const leave of [() => {}, ben.leaveHome]) {
    leave();
    await ben.receive({ type: 'backupAlarmAdded', alarmId: id });
    const isMarked = async () => (await read(`alarms/${id}/lastUpdatedAt`)) === findOthers(id)?.lastUpdatedAt;
    await until(async () => (await isMarked()) && look().pendingActions.softPendingActions.length === 0);
    const before = look(); // with the mark that it was delivered, as the backend has it
    await ben.receive({ type: 'backupAlarmAdded', alarmId: foreign.id });
    await ben.receive({ type: 'backupAlarmAdded', alarmId: '-nowhere' });
    await ben.receive({ type: 'participantAlarmDeleted', alarmId: id });
    await ben.receive({ type: 'backupAlarmRemoved', alarmId: `${id}/backups` });
    await ben.receive({ type: 'creatorTimezoneChanged', creatorId: '' });
    await ben.receive({ type: ['alarmDeleted'], alarmId: id });
    await ben.receive({ alarmId: id });
    expect(look()).toEqual(before);
  }
  await ben.openHome();
});

test('what others changed while an own change waited is there afterwards', async () => {
  const { id } = await addAndWait();
  anna.setNetwork(false); // her changes wait, and those of others arrive
  edit(anna, id, { name: 'Tea' });
  await write({ [`alarms/${id}/notes`]: 'News' });
  await anna.sync.waitForAnswer();
  expect(findOwn(anna, id).notes).toBeUndefined();
  anna.setNetwork(true);
  await anna.store.dispatch(anna.sync.handlePendingActions());
  await vi.waitFor(() => expect(findOwn(anna, id)).toMatchObject({ name: 'Tea', notes: 'News' }));
});

test('an alarm that is over is switched off, unless it was moved where this phone has not heard of it', async () => {
  const over = { date: inHours(-62), endDate: inHours(-13), backupContacts: [] };
  const [moved, ended] = [createAlarm(over), createAlarm(over)];
  const last = getFormattedDateAsStringInTimezone(inHours(-14), 'Europe/Berlin');
  const answers = { [last]: { [idOf(anna)]: { '-k': { timestamp: inHours(-14), response: 'Done' } } } };
  for (const alarm of [moved, ended]) {
    await write({
      [`alarms/${alarm.id}`]: createAlarmObject(alarm),
      [`alarmActions/${alarm.id}/alarmAcknowledgements`]: answers,
      [`userInfos/${idOf(anna)}/alarms/${alarm.id}`]: alarm.date,
    });
    await until(() => alarm.id in anna.store.getState().alarmActions.alarmAcknowledgements);
  }
  anna.leaveHome();
  await write({ [`alarms/${moved.id}/endDate`]: inHours(48) });
  await anna.store.dispatch(anna.sync.syncAlarmsStatus(true));
  expect(await read(`alarms/${moved.id}/status`)).toBe(true);
  expect(await read(`alarms/${ended.id}/status`)).toBe(false);
  await anna.openHome();
});

test('a phone that gets no answer keeps its rings until there is one', async () => {
  const { id, date } = await addAndWait();
  ben.leaveHome();
  await signOut(ben.auth);
  const refusal = vi.spyOn(backend.services, 'customToken').mockRejectedValue(new Error('Nobody signs in'));
  anna.store.dispatch(anna.sync.deleteAlarm(id));
  await waitUntilSent(anna);
  await ben.receive({ type: 'participantAlarmDeleted', alarmId: id });
  expect(ringOf(ben, id)).toBe(date + LATER);
  expect(refusal).toHaveBeenCalled();
  refusal.mockRestore();
  await ben.openHome();
  await waitForRing(ben, id, undefined);
});

test('who accepts an alarm from an old notification hears nothing of it if it is off by now', async () => {
  const { id } = await addAndWait();
  ben.leaveHome();
  const answer = (action: string) =>
    ben.handleNotificationAction({ notification: { action, alarmId: id, alarmType: 'Personal' } });
  await answer('Decline');
  anna.store.dispatch(anna.sync.updateAlarmStatus(id, false));
  await waitUntilSent(anna);
  await answer('Accept');
  expect(ringOf(ben, id)).toBeUndefined();
  await ben.openHome();
});

test('an instant alarm rings once, however often its push comes', async () => {
  ben.leaveHome();
  const alarm = createAlarm({ creationMode: 'instantAlarm', repeatType: '', repeat: '', date: Date.now() });
  anna.store.dispatch(anna.sync.addAlarm(alarm));
  const countRings = () => ben.alarmClock.calls.filter((call) => call === 'ringInstantAlarm').length;
  await until(() => countRings() === 1);
  await Promise.all([1, 2].map(() => ben.receive({ type: 'backupAlarmAdded', alarmId: alarm.id })));
  expect(countRings()).toBe(1);
  await until(async () => (await read(`alarms/${alarm.id}/backups/contacts/${idOf(ben)}/deliveredOn`)) !== null);
  await ben.openHome();
});

test('what a push brings rings without a line, but not against what the user did here, nor an urgent call a day late', async () => {
  const known = await addAndWait();
  ben.setNetwork(false);
  const receive = (alarm: Alarm) =>
    ben.receive({
      type: 'backupAlarmAdded',
      alarmId: alarm.id,
      alarm: JSON.stringify(createAlarmObject({ ...alarm, lastUpdatedAt: Date.now() + HOUR })),
    });
  const fresh = createAlarm();
  await receive(fresh);
  expect(ringOf(ben, fresh.id)).toBeDefined();
  await ben.store.dispatch(ben.sync.setBackupResponseStatusForAlarm(known.id, 'Decline'));
  await receive(known);
  expect(ringOf(ben, known.id)).toBeUndefined();

  const countRings = () => ben.alarmClock.calls.filter((call) => call === 'ringInstantAlarm').length;
  const before = countRings();
  const call = { creationMode: 'instantAlarm', repeatType: '', repeat: '' } as const;
  await receive(createAlarm({ ...call, date: Date.now() - 24 * HOUR }));
  expect(countRings()).toBe(before);
  await receive(createAlarm({ ...call, date: Date.now() }));
  expect(countRings()).toBe(before + 1);
  ben.setNetwork(true);
});

test('a push that reaches the opened app before it is signed in still rings an instant alarm', async () => {
  await ben.persistor.written();
  await ben.close();
  const alarm = createAlarm({ creationMode: 'instantAlarm', repeatType: '', repeat: '', date: Date.now() });
  anna.store.dispatch(anna.sync.addAlarm(alarm));
  await waitUntilSent(anna);
  ben = await reopen(ben);
  expect(ben.store.getState().appState.authenticatedWithFirebase).toBe(false);
  await ben.receive({ type: 'backupAlarmAdded', alarmId: alarm.id });
  await until(() => ben.alarmClock.calls.includes('ringInstantAlarm'));
});

test('an instant alarm rings on an app that was started without a line, and is new on no other phone', async () => {
  let cleo = await openUser(backend, 'Cleo');
  const blockedContacts = `userInfos/${idOf(cleo)}/blockedContacts`;
  const countRings = () => cleo.alarmClock.calls.filter((call) => call === 'ringInstantAlarm').length;
  /** Anna calls her while her phone is off. */
  const call = async (): Promise<Alarm> => {
    await cleo.persistor.written();
    await cleo.close();
    const backupContacts = [createTestParticipant(idOf(cleo), { order: 1 })];
    const instant = { creationMode: 'instantAlarm', repeatType: '', repeat: '', date: Date.now() } as const;
    const alarm = createAlarm({ ...instant, backupContacts });
    anna.store.dispatch(anna.sync.addAlarm(alarm));
    await waitUntilSent(anna);
    return alarm;
  };

  const { id } = await call();
  cleo = await openPhone(backend, { ...cleo.storage.texts, uid: idOf(cleo) });
  cleo.setLine(false);
  const opened = cleo.openHome();
  await until(() => cleo.alarmClock.calls.includes('unmuteAlarms')); // the app is there
  cleo.setLine(true);
  await opened;
  await until(() => countRings() === 1);
  await until(async () => (await read(`alarms/${id}/backups/contacts/${idOf(cleo)}/deliveredOn`)) !== null);

  await write({ [blockedContacts]: { [idOf(anna)]: true } });
  await call();
  const kept = Object.entries(cleo.storage.texts).filter(([name]) => !name.startsWith('root'));
  cleo = await openPhone(backend, { ...Object.fromEntries(kept), uid: idOf(cleo) });
  await cleo.openHome();
  await until(() => cleo.store.getState().userInfo.blockedContacts.length > 0);
  expect(countRings()).toBe(0);
  await cleo.close();
});

/** In Berlin. */
function createTime(date: number): Partial<Alarm> {
  const creatorTimezone = 'Europe/Berlin';
  return { date, dateString: getFormattedDateAsStringInTimezone(date, creatorTimezone), creatorTimezone };
}
/** When the clocks of another zone show what Berlin's show at that time, or so many days later. */
const moveTo = (timezone: string, { date }: Alarm, days = 0): number =>
  getInstant(getWallTime(date, 'Europe/Berlin') + days * 24 * HOUR, timezone);

test('an alarm follows its creator to another time zone, on closed phones too, unless it is pinned to one', async () => {
  const moving = await addAndWait(createTime(inHours(30)));
  const pinned = await addAndWait({ ...createTime(inHours(30)), timezoneSetting: 'explicit' });
  const restored = await addAndWait(createTime(inHours(30)));
  anna.store.dispatch(anna.sync.deleteAlarm(restored.id));
  await until(() => anna.store.getState().alarms.recentlyDeletedAlarms.some(({ id }) => id === restored.id));
  await waitForRing(ben, restored.id, undefined);
  ben.leaveHome();
  ben.pushes.length = 0;
  anna.setNetwork(false); // her changes wait, and those of others arrive
  await anna.travel('Asia/Tokyo'); // in a script that was started elsewhere
  await write({ [`alarms/${moving.id}/notes`]: 'Old', [`alarms/${pinned.id}/notes`]: 'New' });
  await until(() => findOwn(anna, pinned.id).notes === 'New');
  expect(ringOf(anna, moving.id)).toBe(moveTo('Asia/Tokyo', moving));
  anna.setNetwork(true);
  void anna.store.dispatch(anna.sync.handlePendingActions());
  await waitForRing(ben, moving.id, moveTo('Asia/Tokyo', moving) + LATER);
  await waitForRing(anna, moving.id, moveTo('Asia/Tokyo', moving));
  expect(ringOf(ben, pinned.id)).toBe(pinned.date + LATER);
  const change = { timezone: 'Asia/Tokyo', zonesBefore: { [moving.id]: 'Europe/Berlin' } };
  anna.store.dispatch(addChangeTimezonePendingAction(change)); // as if its answer had been lost
  await anna.store.dispatch(anna.sync.handlePendingActions());
  await anna.travel('Asia/Seoul'); // where the clocks show the same
  const hear = () => ben.pushes.filter(({ type }) => type === 'creatorTimezoneChanged').map(({ message }) => message);
  await until(() => hear().length === 3);
  expect(hear()).toEqual([expect.stringContaining('moved'), expect.stringContaining('moved'), '']);
  anna.store.dispatch(anna.sync.restoreAlarm(restored.id));
  await waitForRing(ben, restored.id, moveTo('Asia/Seoul', restored) + LATER);
  await ben.openHome();
});

test('an opened app follows others while a long queue of its own is still on its way', async () => {
  const { id, date } = await addAndWait();
  await until(() => read(`alarms/${id}/backups/contacts/${idOf(ben)}/deliveredOn`).then(Boolean));
  await until(() => ben.store.getState().pendingActions.softPendingActions.length === 0); // nothing waits for this alarm
  ben.leaveHome();
  ben.setNetwork(false);
  const list = { creator: idOf(ben), items: [], lastUpdatedAt: 1, showCompletedItems: true };
  for (let count = 0; count < 40; count += 1) {
    ben.store.dispatch(ben.sync.addChecklist({ ...list, id: `-list${count}` }));
  }
  ben.store.dispatch(setRingOnEarphoneOnly(true));
  ben.store.dispatch(addUpdateRingOnEarphoneOnlySoftPendingAction(true));
  ben.setNetwork(true);
  await write({ [`alarms/${id}/date`]: date + HOUR });
  const { promise: isFree, resolve: goOn } = Promise.withResolvers<boolean>();
  const written = vi.spyOn(ben.persistor, 'written').mockReturnValue(isFree); // none of it gets through
  const opened = ben.openHome();
  await vi.waitUntil(() => ringOf(ben, id) === date + HOUR + LATER);
  expect(queueOf(ben)).not.toEqual([]);
  written.mockRestore();
  goOn(true);
  await opened;
  await vi.waitFor(() => expect(queueOf(ben)).toEqual([]));
  expect(ben.store.getState().userSettings.ringOnEarphoneOnly).toBe(true);
});

test('alarms come along on flights without a line, and afterwards all phones ring by the new clock', async () => {
  vi.useFakeTimers({ toFake: ['Date'], shouldAdvanceTime: true });
  await anna.travel('Europe/Berlin');
  await waitUntilSent(anna);
  const edited = await addAndWait(createTime(inHours(3)));
  const done = await addAndWait(createTime(inHours(4)));
  const doneOnce = await addAndWait({ ...createTime(inHours(4)), repeatType: '', repeat: '' });
  const doneOnTheWay = await addAndWait(createTime(inHours(4)));
  const pinned = await addAndWait({ ...createTime(inHours(5)), timezoneSetting: 'explicit' });
  anna.setLine(false);
  await until(() => !anna.store.getState().appState.isConnected);
  const added = createAlarm({ ...createTime(inHours(1)), repeatType: '', repeat: '' });
  anna.store.dispatch(anna.sync.addAlarm(added));
  edit(anna, edited.id, { name: 'Tea' });
  await anna.store.dispatch(anna.sync.markAlarmAsAcknowledged(done.id));
  await anna.store.dispatch(anna.sync.markAlarmAsAcknowledged(doneOnce.id));
  const answer = `alarms/${edited.id}/backups/contacts/${idOf(ben)}/responseStatus`;
  await write({ [answer]: 'Accept' });

  anna.leaveHome();
  await anna.travel('America/New_York');
  await anna.store.dispatch(anna.sync.markAlarmAsAcknowledged(doneOnTheWay.id));
  await anna.travel('America/Chicago');
  expect(ringOf(anna, edited.id)).toBe(moveTo('America/Chicago', edited));
  expect(ringOf(ben, edited.id)).toBe(edited.date + LATER);
  vi.setSystemTime(inHours(2)); // when the time of the new alarm has passed in Berlin
  anna.setLine(true);
  await anna.openHome();
  await waitUntilSent(anna);
  const rings = [
    [edited, moveTo('America/Chicago', edited)],
    [done, moveTo('America/Chicago', done, 1)],
    [doneOnce, undefined],
    [doneOnTheWay, moveTo('America/Chicago', doneOnTheWay, 1)],
    [added, moveTo('America/Chicago', added)],
    [pinned, pinned.date],
  ] as const;
  for (const [{ id }, date] of rings) {
    await waitForRing(ben, id, date && date + LATER);
    await waitForRing(anna, id, date);
  }
  expect(await read(`alarms/${edited.id}/name`)).toBe('Tea');
  expect(await read(answer)).toBe('Not Responded');
  expect(await read(`alarms/${doneOnce.id}/status`)).toBe(false);
  vi.useRealTimers();
});

test('on a journey no medicine pauses too long, and an alarm whose clock time it leaves out still rings', async () => {
  vi.useFakeTimers({ toFake: ['Date'], shouldAdvanceTime: true });
  await anna.travel('Europe/Berlin');
  await waitUntilSent(anna);
  const isOnce = { repeatType: '', repeat: '' } as const;
  const once = await addAndWait({ ...createTime(inHours(3)), ...isOnce });
  const reminder = await addAndWait({ ...createTime(inHours(3)), ...isOnce, creationMode: 'quickAlarm' });
  await anna.travel('Asia/Tokyo');
  await waitUntilSent(anna);
  await waitForRing(anna, once.id, once.date);
  await waitForRing(ben, once.id, once.date + LATER);
  await waitForRing(ben, reminder.id, reminder.date + LATER);
  await anna.travel('Europe/Berlin');
  await waitUntilSent(anna);

  const daily = await addAndWait(createTime(inHours(1)));
  const medicine = await addAndWait({ ...createTime(inHours(1)), repeatType: 'everyMHoursNMinutes', repeat: '8:0' });
  vi.setSystemTime(medicine.date + 60_000);
  await anna.store.dispatch(anna.sync.markAlarmAsAcknowledged(daily.id));
  await anna.store.dispatch(anna.sync.markAlarmAsAcknowledged(medicine.id));
  await waitForRing(ben, medicine.id, medicine.date + 8 * HOUR + LATER);
  // Each stop takes it a little further, and together they take it more than half a pause.
  for (const [hours, place] of [
    [2, 'Europe/London'],
    [3, 'Atlantic/Azores'],
    [4, 'America/St_Johns'],
  ] as const) {
    vi.setSystemTime(medicine.date + hours * HOUR);
    await anna.travel(place);
  }
  const rings = [
    [reminder, undefined],
    [daily, moveTo('America/St_Johns', daily, 1)],
    [medicine, moveTo('America/St_Johns', medicine)],
  ] as const;
  for (const [{ id }, date] of rings) {
    await waitForRing(anna, id, date);
    await waitForRing(ben, id, date && date + LATER);
  }
  vi.useRealTimers();
});
