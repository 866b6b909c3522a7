import { GlobalConfig } from '../core/GlobalConfig.ts';
import type { Alarm } from '../model/records/alarm.ts';
import { createTestAlarm, createTestParticipant } from '../model/testing/alarms.ts';
import { addAlarmAcknowledgementAction } from './actions/alarmActions.ts';
import { softUpdateLocalAlarm, updateAlarms } from './actions/alarms.ts';
import { addContacts } from './actions/contacts.ts';
import { addMessagesToAlarmConversation } from './actions/conversations.ts';
import { addBackupAlarm } from './actions/participantAlarms.ts';
import { batchActions } from './actions/root.ts';
import { allAlarmsSelector, missedAlarmsSelector } from './selectors/alarms/alarmLists.ts';
import { noticeLists, noticesCountSelector } from './selectors/notices.ts';
import { configureStore, type Store } from './store.ts';
import { createMemoryStorage } from './testing/memoryStorage.ts';
import { playYears } from './testing/years.ts';

const ROUNDS = 50;

function createList<Item>(length: number, create: (place: number) => Item): Item[] {
  return Array.from({ length }, (_, place) => create(place));
}

export function createAlarm(id: string, changes: Partial<Alarm> = {}): Alarm {
  return createTestAlarm({
    id,
    notes: 'Two tablets with a glass of water, not before breakfast.',
    ringerSettings: {
      alarmRingtone: GlobalConfig.defaultAlarmRingtone,
      vibrate: true,
      volume: 80,
      ringtoneDuration: 60_000,
      autoSnooze: true,
      autoSnoozeDuration: 600_000,
      autoSnoozeCount: 3,
      ringOnVibrate: true,
      announceAlarmName: false,
      criticalAlerts: true,
      criticalAlertsVolume: 80,
    },
    backupContacts: ['anna', 'cleo', 'dora'].map((user, place) => createTestParticipant(user, { order: place + 1 })),
    preReminderDuration: 0,
    ...changes,
  });
}

/** Somebody who has used the app for years. */
export function fill({ dispatch }: Store): void {
  const alarms = createList(500, (place) => createAlarm(`own-${place}`));
  const participantAlarms = createList(500, (place) =>
    createAlarm(`other-${place}`, { creator: 'ben', responseStatus: 'Accept' }),
  );
  const contacts = createList(2_000, (place) => ({
    id: `user-${place}`,
    name: `Contact ${place}`,
    mobileNumber: `+49 30 ${1_000_000 + place}`,
    source: 'quorel' as const,
  }));
  const chats = alarms.slice(0, 50).map(({ id }) => {
    const messages = createList(20, (place) => ({
      id: `${id}-${place}`,
      text: 'On my way, ten minutes.',
      createdAt: place,
      userId: 'ben',
      username: 'Ben',
      mobileNumber: '+49 30 7654321',
    }));
    return addMessagesToAlarmConversation(id, messages, false);
  });
  const answers = alarms.map((alarm) => addAlarmAcknowledgementAction(alarm, alarm.date, 'anna', alarm.date, 'Done'));
  const ofOthers = participantAlarms.map((alarm) => addBackupAlarm(alarm.id, alarm));
  dispatch(batchActions(updateAlarms(alarms), addContacts(contacts), ...ofOthers, ...chats, ...answers));
}

export function report(what: string, amount: number, unit: string): void {
  console.log(`${what.padEnd(64)}${amount.toFixed(1).padStart(12)} ${unit}`);
}

const sizeOf = (texts: object) => JSON.stringify(texts).length / 1024;

const lookAtHomeList = ({ getState }: Store) => [allAlarmsSelector(getState()), missedAlarmsSelector(getState())];

/** As the badge, the tab and its cards ask for them. */
const lookAtNotices = ({ getState }: Store) => [
  noticesCountSelector(getState()),
  noticesCountSelector(getState()),
  ...Object.values(noticeLists).map((select) => select(getState()).length),
];

async function openStore(storage: ReturnType<typeof createMemoryStorage>) {
  const opened = configureStore({ storage });
  await opened.persistor.restored;
  return opened;
}

export async function bench(): Promise<void> {
  GlobalConfig.uid = 'anna';
  const storage = createMemoryStorage();
  const first = await openStore(storage);
  fill(first.store);
  await first.persistor.written();

  const beforeRestore = performance.now();
  const { store, persistor } = await openStore(storage);
  report('restoring 500 + 500 alarms, 2,000 contacts and 50 chats', performance.now() - beforeRestore, 'ms');

  const beforeList = performance.now();
  lookAtHomeList(store);
  report('the home list, worked out for the first time', performance.now() - beforeList, 'ms');

  const rename = (place: number, name: string) =>
    store.dispatch(softUpdateLocalAlarm(createAlarm(`own-${place}`, { name })));
  storage.writes.length = 0;
  let time = 0;
  for (let round = 0; round < ROUNDS; round += 1) {
    const beforeChange = performance.now();
    rename(round, `Renamed ${round}`);
    lookAtHomeList(store);
    time += performance.now() - beforeChange;
    await persistor.written();
  }
  report('one changed alarm, until the home list is worked out again', time / ROUNDS, 'ms');
  report('written to the phone for it', sizeOf(storage.writes) / ROUNDS, 'kB');
  report('the whole store on the phone', sizeOf(storage.texts), 'kB');

  const aged = await playYears();
  report('the same after 3 years of 40 answers a day, 1,200 of them unsent', sizeOf(aged), 'kB');
  report('its longest text', Math.max(...Object.values(aged).map(({ length }) => length)) / 1024, 'kB');

  const times = createList(ROUNDS, (round) => {
    rename(round, `Renamed again ${round}`);
    const beforeNotices = performance.now();
    lookAtNotices(store);
    return performance.now() - beforeNotices;
  });
  const median = times.toSorted((a, b) => a - b)[ROUNDS / 2] ?? NaN;
  report('badge, tab and system messages after one changed alarm of 1,000', median, 'ms');
}
