import { afterEach, beforeEach, describe, expect, test, vi, type MockInstance } from 'vitest';
import { MSEC_IN_DAY, MSEC_IN_HOUR } from '../core/constants/alarm.ts';
import { GlobalConfig } from '../core/GlobalConfig.ts';
import { phone } from '../core/phone.ts';
import { getOccurrenceTimeString } from '../model/alarm/occurrenceKey.ts';
import { session } from '../model/session.ts';
import { createTestAlarm } from '../model/testing/alarms.ts';
import { setWorld } from '../model/testing/world.ts';
import { ActionCreators } from './ActionCreators.ts';
import { addAlarmAcknowledgements } from './actions/alarmActions.ts';
import {
  addLocalAlarm,
  removeLocalAlarm,
  softUpdateLocalAlarm,
  updateAlarms,
  updateAlarmsLocally,
} from './actions/alarms.ts';
import { addContacts } from './actions/contacts.ts';
import { addBackupAlarm } from './actions/participantAlarms.ts';
import {
  addMessagesToAlarmConversation,
  setIsLoadingEarlierMessagesForAlarm,
  updateCurrentlyTypingUsersForAlarm,
  updateUnseenMessagesForAlarm,
} from './actions/conversations.ts';
import { addEditAlarmPendingAction, addOccurrenceAnswerSoftPendingAction } from './actions/pendingActions.ts';
import { resetApp } from './actions/root.ts';
import { addSystemAlerts } from './actions/userInfo.ts';
import { setMuteAlarms, setUserSettings } from './actions/userSettings.ts';
import { initialState } from './rootReducer.ts';
import { configureStore } from './store.ts';
import { createMemoryStorage } from './testing/memoryStorage.ts';

const a = createTestAlarm({ id: 'A', preReminderDuration: 0 });
const b = createTestAlarm({ id: 'B', preReminderDuration: 0 });
const answerTo = (alarm: typeof a) =>
  addOccurrenceAnswerSoftPendingAction('markPersonalAlarmDone', {
    alarm: alarm,
    occurrenceTime: 1,
    timestamp: 2,
    response: 'Done',
  });

let recordError: MockInstance;

beforeEach(() => {
  recordError = vi.spyOn(phone.crashRecorder, 'recordError');
});
afterEach(() => vi.restoreAllMocks());

async function openApp(storage = createMemoryStorage()) {
  const { store, persistor } = configureStore({ storage });
  await persistor.restored;
  return { store, persistor, storage };
}

/** An app that held two alarms and an unsent answer when it was closed. */
async function closeApp() {
  const { store, persistor, storage } = await openApp();
  store.dispatch(updateAlarms([a, b]));
  store.dispatch(answerTo(a));
  store.dispatch(setMuteAlarms(true));
  await persistor.written();
  return storage;
}

describe('a restart', () => {
  test('brings back what is stored, and forgets what belongs to one run', async () => {
    const { store, persistor, storage } = await openApp();
    store.dispatch(updateAlarms([b, a]));
    store.dispatch(answerTo(a));
    store.dispatch(addContacts([{ id: 'ben', name: 'Ben', mobileNumber: '1', source: 'quorel' }]));
    store.dispatch(updateUnseenMessagesForAlarm('A', 2));
    store.dispatch(setIsLoadingEarlierMessagesForAlarm('A', true));
    store.dispatch(updateCurrentlyTypingUsersForAlarm('A', ['ben']));
    store.dispatch(ActionCreators.addAlarmAcknowledgementAction(a, a.date, 'anna', 5, 'Done'));
    store.dispatch(ActionCreators.setConnectionStatus(true));
    store.dispatch(ActionCreators.updatePendingFeedback('unsent'));
    store.dispatch(setUserSettings({ volume: 33 }));
    await persistor.written();

    const { appState, progress, pendingConversationMessages } = initialState;
    const conversations = { alarms: { A: { unseenMessages: 2 } } };
    const ofOneRun = { appState, progress, pendingConversationMessages };
    const expected = { ...store.getState(), ...ofOneRun, conversations };
    storage.writes.length = 0;
    const again = await openApp(storage);
    expect(again.store.getState()).toEqual(expected);
    expect(GlobalConfig.volume).toBe(33);
    await again.persistor.written();
    again.store.dispatch(ActionCreators.setConnectionStatus(true));
    await again.persistor.written();
    expect(storage.writes).toEqual([]);
  });

  test('keeps an answer that a background task queued before the stored state was there', async () => {
    const storage = await closeApp();
    const { store, persistor } = configureStore({ storage });
    store.dispatch(answerTo(b));
    store.dispatch(ActionCreators.setConnectionStatus(true));
    await persistor.restored;
    expect(store.getState().pendingActions.softPendingActions).toMatchObject([{ alarm: a }, { alarm: b }]);
    expect(store.getState().appState.isConnected).toBe(true);
    const again = await openApp(storage);
    expect(again.store.getState().pendingActions.softPendingActions).toHaveLength(2);
  });

  test('finds the answer of a task that was over before the stored state was there', async () => {
    const storage = createMemoryStorage({});
    const { store, persistor } = configureStore({ storage });
    store.dispatch(answerTo(a));
    await persistor.written();
    const afterTheTask = createMemoryStorage({ ...storage.texts });
    expect((await openApp(afterTheTask)).store.getState().pendingActions.softPendingActions).toHaveLength(1);
  });

  test('forgets what fills the phone: all of alarms that are gone, and the answers of years', async () => {
    const { store, persistor, storage } = await openApp();
    const gone = createTestAlarm({ id: 'gone' });
    const answer = (alarm: typeof a, days: number) => {
      const occurrence = Date.now() - days * MSEC_IN_DAY;
      store.dispatch(ActionCreators.addAlarmAcknowledgementAction(alarm, occurrence, 'anna', 5, 'Done'));
    };
    store.dispatch(updateAlarms([a, b, gone]));
    for (let days = 0; days < 100; days += 1) {
      answer(a, days);
    }
    answer(b, 300);
    answer(gone, 0);
    store.dispatch(updateUnseenMessagesForAlarm('gone', 2));
    store.dispatch(removeLocalAlarm('gone'));
    await persistor.written();
    const again = await openApp(storage);
    const { alarmAcknowledgements } = again.store.getState().alarmActions;
    const count = (alarmId: string) => Object.keys(alarmAcknowledgements[alarmId] ?? {}).length;
    expect([count('A'), count('B')]).toEqual([36, 1]);
    again.store.dispatch(setMuteAlarms(true));
    await again.persistor.written();
    expect(Object.keys(storage.texts).filter((key) => key.endsWith('/gone'))).toEqual([]);
  });

  test('has the own answers of weeks, though thirty people answer each hour', async () => {
    setWorld('2026-12-24T12:00+01:00');
    const { store, persistor, storage } = await openApp();
    const hourly = createTestAlarm({ id: 'hourly', type: 'Group' });
    const people = ['anna', ...Array.from({ length: 29 }, (_, place) => `person-${place}`)];
    const answers = Array.from({ length: 28 * 24 }, (_, hour) => {
      const timestamp = session.now() - hour * MSEC_IN_HOUR;
      const occurrenceTimeString = getOccurrenceTimeString(timestamp);
      return people.map((uid) => ({ uid, occurrenceTimeString, timestamp, response: 'Confirm' as const }));
    });
    store.dispatch(updateAlarms([hourly]));
    store.dispatch(addAlarmAcknowledgements('hourly', answers.flat()));
    await persistor.written();
    const stored = (await openApp(storage)).store.getState().alarmActions.alarmAcknowledgements.hourly ?? {};
    const counts = Object.values(stored).map((byUser) => Object.keys(byUser).length);
    expect(counts).toEqual([...Array(10).fill(30), ...Array(28 * 24 - 10).fill(1)]);
    expect(Object.values(stored).every(({ anna }) => anna)).toBe(true);
  });

  test.each([
    ['is torn', '{"id":"A",'],
    ['Android took, though it is too long to be read', JSON.stringify({ ...a, notes: 'x'.repeat(2 ** 21) })],
  ])('goes on without a text that %s, says so once, and removes it', async (_what, text) => {
    const storage = await closeApp();
    storage.texts['root/alarms/alarms/A'] = text;
    const { store, persistor } = await openApp(storage);
    expect(store.getState().alarms.alarms).toEqual([b]);
    expect(store.getState().pendingActions.softPendingActions).toHaveLength(1);
    expect(recordError).toHaveBeenCalledTimes(1);

    await persistor.written();
    expect(storage.texts).not.toHaveProperty(['root/alarms/alarms/A']);
    await openApp(storage);
    expect(recordError).toHaveBeenCalledTimes(1);
  });

  test('does not take a phone short of memory for one whose texts cannot be read', async () => {
    const retrieveData = () =>
      Promise.reject(new Error("Could not allocate CursorWindow 'RKStorage' due to error -12."));
    await expect(openApp({ ...(await closeApp()), retrieveData })).rejects.toThrow('allocate');
  });

  test('fills in what an older release did not store', async () => {
    const { id: _id, ...withoutId } = a;
    const { preReminderDuration: _none, ...withoutPreReminder } = b;
    const storage = createMemoryStorage({
      reducerVersion: '4.0',
      'root/alarms': JSON.stringify({ alarms: ['X', 'B'], existingAlarmsLoaded: true }),
      'root/alarms/alarms/X': JSON.stringify(withoutId),
      'root/alarms/alarms/B': JSON.stringify(withoutPreReminder),
      'root/userSettings': JSON.stringify({ volume: 10, vibrate: null, notificationSettings: null }),
      'root/pendingActions': JSON.stringify({ pendingActions: [{ name: 'changeTimezone', id: '1', timezone: 'UTC' }] }),
    });
    const state = (await openApp(storage)).store.getState();
    expect(state.alarms).toEqual({ ...initialState.alarms, alarms: [b], existingAlarmsLoaded: true });
    expect(state.userSettings).toEqual({ ...initialState.userSettings, volume: 10 });
    expect(state.pendingActions).toEqual(initialState.pendingActions);
  });

  test("takes alarms in a zone that this phone doesn't know by their offset, as when they are read anew", async () => {
    const there = { creatorTimezone: 'Europe/Atlantis', creatorTimezoneOffset: 180 };
    const storage = createMemoryStorage({
      reducerVersion: '4.0',
      'root/alarms/alarms/A': JSON.stringify({ ...a, ...there }),
      'root/backupAlarms/alarms/B': JSON.stringify({ ...b, ...there }),
    });
    const { alarms, backupAlarms } = (await openApp(storage)).store.getState();
    const zones = [...alarms.alarms, ...backupAlarms.alarms].map(({ creatorTimezone }) => creatorTimezone);
    expect(zones).toEqual(['Etc/GMT+3', 'Etc/GMT+3']);
  });

  test('takes all the records there are where their list cannot be read', async () => {
    const storage = await closeApp();
    storage.texts['root/alarms'] = '{"alarms":["A",';
    expect((await openApp(storage)).store.getState().alarms.alarms).toEqual([a, b]);
  });

  test('takes what waits in the order in which it was made where that list cannot be read', async () => {
    const { store, persistor, storage } = await openApp();
    [b, a, b, a, b].forEach((alarm) => store.dispatch(answerTo(alarm)));
    await persistor.written();
    const texts = Object.fromEntries(Object.entries(storage.texts).toSorted()); // as a phone lists its keys
    texts['root/pendingActions'] = '{';
    const { pendingActions } = (await openApp(createMemoryStorage(texts))).store.getState();
    expect(pendingActions).toEqual(store.getState().pendingActions);
  });

  test('takes over what an older release kept in one text', async () => {
    const storage = await closeApp();
    const { pendingActions } = (await openApp(storage)).store.getState();
    storage.texts['root/pendingActions'] = JSON.stringify(pendingActions);
    const { store, persistor } = await openApp(storage);
    expect(store.getState().pendingActions).toEqual(pendingActions);
    await persistor.written();
    expect((await openApp(storage)).store.getState().pendingActions).toEqual(pendingActions);
  });

  test('of a list that was changed before an update only the change is written after it', async () => {
    const storage = await closeApp();
    const milk = { id: 't1', order: 1, name: 'Milk', checked: false };
    const previous = {
      id: 'L',
      creator: 'anna',
      name: 'Shop',
      items: [milk],
      lastUpdatedAt: 1,
      showCompletedItems: true,
    };
    const checklist = { ...previous, items: [{ ...milk, checked: true }] };
    const edit = { name: 'editChecklist', id: '1', time: 2, key: 'k' };
    storage.texts['root/pendingActions'] = JSON.stringify({
      pendingActions: [{ ...edit, checklist, prevChecklist: previous }],
    });
    const { items: _all, ...before } = previous;
    expect((await openApp(storage)).store.getState().pendingActions.pendingActions).toEqual([
      { ...edit, checklistId: 'L', before: { ...before, tasks: { t1: { checked: false } } } },
    ]);
  });

  type App = ReturnType<typeof configureStore>;

  test.each([
    { when: 'at the next change', goOn: ({ store }: App) => store.dispatch(ActionCreators.setUserName('Anna')) },
    { when: 'when asked', goOn: ({ persistor }: App) => persistor.restored },
  ])('fails when storage does not answer, writes nothing, and reads again $when', async ({ goOn }) => {
    const storage = await closeApp();
    const before = { ...storage.texts };
    const read = vi.spyOn(storage, 'getAllDataKeys').mockRejectedValue(new Error('locked'));
    const { store, persistor } = configureStore({ storage });
    await expect(persistor.restored).rejects.toThrow('locked');
    store.dispatch(answerTo(b));
    await persistor.written();
    expect(storage.texts).toEqual(before);

    read.mockRestore();
    await goOn({ store, persistor });
    await persistor.written();
    expect(store.getState().alarms.alarms).toEqual([a, b]);
    expect(store.getState().pendingActions.softPendingActions).toHaveLength(2);
  });
});

describe('writing', () => {
  test('one text without room keeps out no others, though Android takes all or none', async () => {
    const { store, persistor, storage } = await openApp();
    store.dispatch(updateAlarms([a, { ...b, notes: 'x'.repeat(2 ** 22) }]));
    store.dispatch(answerTo(a));
    await persistor.written();
    const state = (await openApp(storage)).store.getState();
    expect(state.pendingActions.softPendingActions).toHaveLength(1);
    expect(state.alarms.alarms).toEqual([a]);
  });

  test('a full storage keeps what it holds, and takes the rest once there is room', async () => {
    const { store, persistor, storage } = await openApp(await closeApp());
    const rename = (name: string) => {
      const alarm = { ...a, name };
      store.dispatch(softUpdateLocalAlarm(alarm));
      store.dispatch(addEditAlarmPendingAction(alarm, a, false));
      return persistor.written();
    };
    await rename('First');
    await storage.storeData({ contactsDataV2: 'x'.repeat(2 ** 12) });
    for (let size = 2 ** 21; size > 1; size /= 2) {
      await storage.storeData({ [`other-${size}`]: 'x'.repeat(size) }).catch(() => {});
    }
    await rename('The second name, for which there is no room');
    expect(recordError).toHaveBeenCalledTimes(1);
    const reopened = (await openApp(createMemoryStorage({ ...storage.texts }))).store.getState();
    expect(reopened.alarms.alarms).toMatchObject([{ name: 'First' }, b]);
    expect(reopened.pendingActions).toMatchObject({
      pendingActions: [{ name: 'editAlarm', editedAlarm: { name: 'First' } }],
      softPendingActions: [{ alarm: a }],
    });

    await storage.removeData(['contactsDataV2']);
    store.dispatch(setMuteAlarms(false));
    await persistor.written();
    const { pendingActions } = (await openApp(storage)).store.getState();
    expect(pendingActions).toEqual(store.getState().pendingActions);
  });

  test('others cannot fill the phone with notes and messages: the own changes and all alarms are kept', async () => {
    const { store, persistor, storage } = await openApp();
    const others = Array.from({ length: 120 }, (_, place) =>
      createTestAlarm({ id: `from-ben-${place}`, creator: 'ben', preReminderDuration: 0, notes: 'ä'.repeat(100_000) }),
    );
    const short = createTestAlarm({ id: 'short', creator: 'cleo', preReminderDuration: 0, notes: 'Two tablets' });
    for (const alarm of [...others, short]) {
      store.dispatch(addBackupAlarm(alarm.id, alarm));
      const messages = Array.from({ length: 20 }, (_, place) => ({
        ...{
          id: `m${place}`,
          text: 'ä'.repeat(3_000),
          createdAt: place,
          userId: 'ben',
          username: 'Ben',
          mobileNumber: '',
        },
      }));
      store.dispatch(addMessagesToAlarmConversation(alarm.id, messages, false));
      store.dispatch(answerTo(alarm));
    }
    await persistor.written();
    store.dispatch(updateAlarms([a]));
    await persistor.written();
    expect(recordError).not.toHaveBeenCalled();
    const { alarms, backupAlarms, pendingActions } = (await openApp(storage)).store.getState();
    expect(alarms.alarms).toEqual([a]);
    expect([backupAlarms.alarms, pendingActions.softPendingActions].map(({ length }) => length)).toEqual([121, 121]);
    expect(backupAlarms.alarms).toContainEqual(short);
    store.dispatch(setMuteAlarms(true));
    storage.writes.length = 0;
    await persistor.written();
    expect(storage.writes.flatMap(Object.keys)).toEqual(['root/userSettings']);
  });

  test.each([
    {
      what: 'alarms',
      longest: 100_000,
      write: (id: string, name: string) => addBackupAlarm(id, createTestAlarm({ id, creator: 'eve', name })),
    },
    {
      what: 'notices',
      longest: 4_000,
      write: (id: string, message: string) =>
        addSystemAlerts([{ id, type: 'subscribedAlarmEdited', message, subscriberAlarmId: 'A' }]),
    },
  ])('what others write gives way to the own changes once it fills the phone: $what', async ({ longest, write }) => {
    const { store, persistor, storage } = await openApp();
    const many = Array<number>(6_000_000 / longest).fill(longest);
    const halves = Array.from({ length: 16 }, (_, half) => longest / 2 ** half);
    [...many, ...halves].forEach((length, place) => store.dispatch(write(`eve-${place}`, 'x'.repeat(length))));
    await persistor.written();
    store.dispatch(addLocalAlarm(a));
    store.dispatch(answerTo(a));
    await persistor.written();
    const { alarms, pendingActions, ...others } = (await openApp(storage)).store.getState();
    expect([alarms.alarms.length, pendingActions.softPendingActions.length]).toEqual([1, 1]);
    expect([...others.backupAlarms.alarms, ...others.userInfo.systemAlerts].length).toBeGreaterThan(many.length / 2);
  });

  test('one changed alarm is one text', async () => {
    const { store, persistor, storage } = await openApp(await closeApp());
    storage.writes.length = 0;
    for (const alarm of [b, a]) {
      store.dispatch(ActionCreators.softUpdateLocalAlarm({ ...alarm, name: 'Renamed' }));
      await persistor.written();
    }
    expect(storage.writes.map(Object.keys)).toEqual([['root/alarms/alarms/B'], ['root/alarms/alarms/A']]);
    store.dispatch(updateAlarmsLocally(['A', 'B'], 7));
    await persistor.written();
    expect(storage.writes).toHaveLength(2);
    store.dispatch(removeLocalAlarm('B'));
    await persistor.written();
    expect(Object.keys(storage.texts)).not.toContain('root/alarms/alarms/B');
  });

  test.each([
    { text: 'Hi', kept: 100 },
    { text: 'ä'.repeat(10_000), kept: 2 },
  ])('of a chat only the end, and no typing marks: $kept', async ({ text, kept }) => {
    const { store, persistor, storage } = await openApp();
    store.dispatch(updateAlarms([a]));
    const messages = Array.from({ length: 150 }, (_, place) => ({
      ...{ id: `m${place}`, text, createdAt: place, userId: 'ben', username: 'Ben', mobileNumber: '' },
    }));
    store.dispatch(addMessagesToAlarmConversation('A', messages, false));
    await persistor.written();
    storage.writes.length = 0;
    store.dispatch(updateCurrentlyTypingUsersForAlarm('A', ['ben']));
    await persistor.written();
    expect(storage.writes).toEqual([]);
    const { A } = (await openApp(storage)).store.getState().conversations.alarms;
    expect(A).toEqual({ messages: messages.slice(-kept).reverse(), loadEarlier: true });
  });

  test('a write that breaks off half-way loses no alarm, is reported, and is made good', async () => {
    const { store, persistor, storage } = await openApp(await closeApp());
    const c = createTestAlarm({ id: 'C', preReminderDuration: 0 });
    const storeAll = storage.storeData;
    let isBroken = false;
    storage.storeData = async (texts) => {
      await (isBroken || storeAll(Object.fromEntries(Object.entries(texts).slice(0, 1))));
      isBroken = true;
      throw new Error('full');
    };
    store.dispatch(updateAlarms([{ ...a, name: 'Renamed' }, c]));
    await persistor.written();
    expect(recordError).toHaveBeenCalledTimes(1);
    const afterCrash = await openApp(createMemoryStorage({ ...storage.texts }));
    expect(afterCrash.store.getState().alarms.alarms).toEqual([{ ...a, name: 'Renamed' }, b]);

    storage.storeData = storeAll;
    store.dispatch(setMuteAlarms(false));
    await persistor.written();
    const afterRepair = await openApp(storage);
    expect(afterRepair.store.getState().alarms.alarms).toHaveLength(3);
  });

  test('does not trust a write that failed: it may have happened all the same', async () => {
    const { store, persistor, storage } = await openApp(await closeApp());
    const storeAll = storage.storeData;
    storage.storeData = async (texts) => {
      await storeAll(texts);
      throw new Error('no answer');
    };
    store.dispatch(removeLocalAlarm('B'));
    await persistor.written();
    storage.storeData = storeAll;
    store.dispatch(updateAlarms([b]));
    await persistor.written();
    expect((await openApp(storage)).store.getState().alarms.alarms).toEqual([a, b]);
  });

  test('starts with what waits for the line, in case storage is full', async () => {
    const { store, persistor, storage } = await openApp(await closeApp());
    storage.writes.length = 0;
    store.dispatch(updateAlarms([{ ...a, name: 'Renamed' }]));
    store.dispatch(answerTo(b));
    await persistor.written();
    expect(storage.writes.flatMap(Object.keys)).toEqual([
      expect.stringMatching('root/pendingActions/softPendingActions/'),
      'root/pendingActions',
      'root/alarms/alarms/A',
    ]);
  });
});

describe('a stored state that is to go', () => {
  test.each([undefined, '3.9'])(
    'goes when its layout is %s, but for what only this phone has',
    async (reducerVersion) => {
      const storage = await closeApp();
      const { pendingActions, userSettings } = (await openApp(storage)).store.getState();
      storage.texts.reducerVersion = reducerVersion;
      const { store } = await openApp(storage);
      expect(store.getState()).toEqual({ ...initialState, pendingActions, userSettings });
      expect(storage.texts.reducerVersion).toBe('4.0');
      expect((await openApp(storage)).store.getState()).toEqual(store.getState());
    },
  );

  test('stays when there was no room for the version at the first start', async () => {
    const storage = createMemoryStorage({});
    const storeAll = storage.storeData;
    storage.storeData = () => Promise.reject(new Error('full'));
    const { store, persistor } = await openApp(storage);
    store.dispatch(updateAlarms([a]));
    await persistor.written();
    expect(store.getState().appState.isStorageFull).toBe(true);
    storage.storeData = storeAll;
    store.dispatch(updateAlarms([b]));
    await persistor.written();
    expect(store.getState().appState.isStorageFull).toBe(false);
    expect((await openApp(storage)).store.getState().alarms.alarms).toEqual([a, b]);
  });

  test('stays when the version cannot be read', async () => {
    const storage = await closeApp();
    const readAll = storage.retrieveData;
    storage.retrieveData = async (keys) => {
      storage.retrieveData = readAll;
      throw new Error(`locked: ${keys.length}`);
    };
    expect((await openApp(storage)).store.getState().alarms.alarms).toEqual([a, b]);
  });

  test('takes nothing along that was changed after the purge was asked for', async () => {
    const { store, persistor, storage } = await openApp(await closeApp());
    store.dispatch(resetApp());
    const purged = persistor.purge();
    store.dispatch(addLocalAlarm(b));
    await purged;
    await persistor.written();
    expect((await openApp(storage)).store.getState().alarms.alarms).toMatchObject([{ id: 'B' }]);
  });

  test('does not come back when it is purged while it is being read', async () => {
    const storage = await closeApp();
    const { store, persistor } = configureStore({ storage });
    const { promise: reading, resolve: startPurge } = Promise.withResolvers<void>();
    const readKeys = storage.getAllDataKeys;
    storage.getAllDataKeys = async () => {
      startPurge();
      return readKeys();
    };
    await reading;
    await persistor.purge();
    await persistor.restored;
    expect(store.getState().alarms.alarms).toEqual([]);
    expect((await openApp(storage)).store.getState().alarms.alarms).toEqual([]);
  });
});
