import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { makeAlarmManager } from '../../phone/alarms/alarmManager';
import { openPreferences } from '../../phone/alarms/alarmPreferences';
import type { Memory } from '../../phone/memory';
import { openRinging } from '../../phone/alarms/ringing';
import { openRings } from '../../phone/alarms/rings';
import { GlobalConfig } from '../core/GlobalConfig';
import { setAllRings } from '../device/rings/followRings';
import { getDefaultRingerSettings } from '../model/alarm/ringerSettings';
import { createAlarm, createAlarmObject } from '../model/alarm/storedForm';
import type { Alarm } from '../model/records/alarm';
import { createTestAlarm, createTestParticipant } from '../model/testing/alarms';
import { session } from '../model/session';
import { setWorld } from '../model/testing/world';
import type { AlarmManagerModule, RingRequest } from '../platform/modules';
import type { SliceAction } from '../state/Action';
import { addAlarmAcknowledgementAction } from '../state/actions/alarmActions';
import { updateAlarms } from '../state/actions/alarms';
import { addContacts } from '../state/actions/contacts';
import { addBackupAlarm } from '../state/actions/participantAlarms';
import { batchActions } from '../state/actions/root';
import { addBlockedContacts } from '../state/actions/userInfo';
import { setRingParticipantAlarmsByDefault } from '../state/actions/userSettings';
import { configureStore } from '../state/store';
import { createMemoryStorage } from '../state/testing/memoryStorage';
import { editAlarm } from '../sync/alarms/changes';
import { followInstantAlarms } from '../sync/alarms/loading/delivered';
import { snoozeParticipantAlarm } from '../sync/alarms/snoozes/snooze';
import { handleAlarmAction } from './answerTasks';

// Ben's app and his phone, as the browser plays it, with one clock and without a line.

const MINUTE = 60_000;
/** What each test has of its own. */
const phone = vi.hoisted(() => {
  const current = { clock: {}, storage: {} };
  const forward = (name: keyof typeof current) => new Proxy({}, { get: (_, key) => Reflect.get(current[name], key) });
  return { current, clock: forward('clock'), storage: forward('storage') };
});
vi.mock('../platform/network', () => ({ network: { isConnected: async () => false } }));
vi.mock('../platform/phone', () => ({ modules: { AlarmManagerModule: phone.clock }, isInFront: () => false }));
vi.mock('../platform/storage/StorageManager', () => ({ StorageManager: phone.storage }));

let time: number;
let rings: ReturnType<typeof openRings>;
let ringing: ReturnType<typeof openRinging>;
let heard: string[];
let told: Promise<unknown>[];
let app: ReturnType<typeof configureStore>;
let storage: ReturnType<typeof createMemoryStorage>;

const at = (text: string) => Date.parse(`2026-06-${text.replace(' ', 'T')}+02:00`);
const show = (date: number) => new Date(date + 120 * MINUTE).toISOString().slice(8, 16).replace('T', ' ');

/** Also after the phone had closed it. */
async function openApp(): Promise<void> {
  app = configureStore({ storage });
  Object.assign(GlobalConfig, app);
  followInstantAlarms(app.store);
  await setAllRings(app);
}

async function begin(): Promise<void> {
  setWorld('2026-06-10T07:00+02:00', 'ben');
  time = at('10 07:00');
  vi.spyOn(session, 'now').mockImplementation(() => time);
  const texts = new Map<string, string>();
  const memory: Memory = {
    read: (name, absent) => JSON.parse(texts.get(name) ?? JSON.stringify(absent)),
    write: (name, value) => void texts.set(name, JSON.stringify(value)),
  };
  [heard, told] = [[], []];
  const now = () => time;
  const ring = (request: RingRequest, snoozes?: number) => {
    const [day = '', clock = ''] = show(time).split(' ');
    heard.push(...(heard.includes(day) ? [clock] : [day, clock]));
    ringing.start(request, snoozes);
  };
  rings = openRings({ memory, now, ring, miss() {}, preRemind() {} });
  ringing = openRinging({
    ...{ memory, now, rings, complete: (request) => request, show() {}, miss() {} },
    async tellApp(alarm) {
      told.push(handleAlarmAction({ alarm }));
    },
  });
  const preferences = openPreferences(memory);
  phone.current.clock = makeAlarmManager({
    rings,
    ringing,
    preferences,
    ring,
    drawWidget() {},
  }) satisfies AlarmManagerModule;
  phone.current.storage = storage = createMemoryStorage();
  GlobalConfig.uid = 'ben';
  await openApp();
}

beforeEach(begin);
afterEach(() => {
  GlobalConfig.uid = undefined;
  vi.restoreAllMocks();
});

/** The phone rings, and falls silent, whenever it is time to. */
async function turnTo(text: string): Promise<void> {
  const end = at(text);
  while (time < end) {
    time = Math.min(end, rings.next(), ringing.next());
    rings.ringDue();
    ringing.endOverdue();
    await Promise.all(told.splice(0));
  }
}

const find = () => app.store.getState().backupAlarms.alarms.find(({ id }) => id === 'alarm-1');
const ben = createTestParticipant('ben', { order: 1, responseStatus: 'Accept' });
const own = () => find()?.backupContacts.find(({ id }) => id === 'ben') ?? ben;
const cleo = createTestParticipant('cleo', { order: 2, responseStatus: 'Accept' });
const quiet = { ...getDefaultRingerSettings(), autoSnooze: false };

/** Anna has changed her alarm. Of the rest the backend knows what Ben's phone has written. */
function change(changes: Partial<Alarm>): void {
  const stored = find();
  const record = stored && createAlarm(createAlarmObject(stored));
  const alarm = record ?? createTestAlarm({ backupContacts: [ben, cleo], responseStatus: 'Accept' });
  app.store.dispatch(addBackupAlarm('alarm-1', { ...alarm, ...changes }));
}
/** Anna says "Done". */
const settle = (occurrence: string) => () =>
  app.store.dispatch(addAlarmAcknowledgementAction(createTestAlarm(), at(occurrence), 'anna', time, 'Done'));

type Events = { [time: string]: () => unknown };

/** What Ben hears. Where the app is closed, each event starts it anew. */
async function live(events: Events, end: string, isClosed: boolean): Promise<string> {
  for (const [when, act] of Object.entries(events).toSorted()) {
    await turnTo(when);
    if (isClosed) {
      await app.persistor.written();
      await openApp();
    }
    await act();
  }
  await turnTo(end);
  return heard.join(' ');
}

const ALL = '08:15 08:26 08:37 08:48';

describe.each([
  ['open', false],
  ['closed', true],
])('app %s:', (_state, isClosed) => {
  test.each<[what: string, Events, heard: string]>([
    ['as often as set', {}, `10 ${ALL} 11 ${ALL}`],
    ['the alarm gets another name', { '10 08:30': () => change({ name: 'Pills' }) }, `10 ${ALL} 11 ${ALL}`],
    ['is answered', { '10 08:30': settle('10 08:00') }, `10 08:15 08:26 11 ${ALL}`],
    [
      'is moved',
      { '10 08:30': () => change({ date: at('10 09:00') }) },
      '10 08:15 08:26 09:15 09:26 09:37 09:48 11 09:15 09:26 09:37 09:48',
    ],
  ])('automatic snoozes over two days: %s', async (_, events, expected) => {
    change({});
    expect(await live(events, '12 07:00', isClosed)).toBe(expected);
  });

  test.each<[what: string, Events, heard: string]>([
    ['the next hour ends them', {}, '10 08:15 08:46 09:15 09:46 10:15 10:46 11:17'],
    ['as an answer does', { '10 09:16': settle('10 09:00') }, '10 08:15 08:46 09:15 10:15 10:46 11:17'],
    ['but none to an earlier hour', { '10 09:50': settle('10 08:00') }, '10 08:15 08:46 09:15 09:46 10:15 10:46 11:17'],
  ])('automatic snoozes of an hourly alarm, 30 minutes apart: %s', async (_, events, expected) => {
    const ringerSettings = { ...getDefaultRingerSettings(), autoSnoozeDuration: 30 * MINUTE, autoSnoozeCount: 2 };
    change({
      repeatType: 'everyNHours',
      repeat: '8:0:10:0:1:every_wed',
      backupContacts: [{ ...ben, ringerSettings }],
    });
    expect(await live(events, '10 12:00', isClosed)).toBe(expected);
  });

  test('automatic snoozes over two days: the own alarm is edited', async () => {
    const alarm = createTestAlarm({ creator: 'ben' });
    app.store.dispatch(updateAlarms([alarm]));
    const edit = () => app.store.dispatch(editAlarm({ ...alarm, name: 'Pills' }));
    const expected = '10 08:00 08:11 11 08:00 08:11 08:22 08:33';
    expect(await live({ '10 08:15': edit }, '12 07:00', isClosed)).toBe(expected);
  });

  const moveDown = () =>
    change({
      backupContacts: [
        { ...own(), order: 2 },
        { ...cleo, order: 1 },
      ],
    });
  const widen = () => change({ cascadingAlarmInterval: '1hr' });
  const today = settle('10 08:00');
  const yesterday = settle('09 08:00');

  test.each<[what: string, Events, heard: string]>([
    ['rings again', {}, '10 08:15 08:25'],
    ['not after its answer', { '10 08:22': today }, '10 08:15'],
    ['rings again from another place', { '10 08:10': yesterday, '10 08:20': moveDown }, '10 08:15 08:25'],
    ['not after its answer, from another place', { '10 08:20': moveDown, '10 08:22': today }, '10 08:15'],
    ['rings again after another interval', { '10 08:10': yesterday, '10 08:20': widen }, '10 08:15 08:25'],
    ['not after its answer, after another interval', { '10 08:20': widen, '10 08:22': today }, '10 08:15'],
    ['rings again if that came before the ring', { '10 08:05': yesterday, '10 08:10': widen }, '10 08:15 08:25'],
    ['not after its answer, if that came before the ring', { '10 08:10': widen, '10 08:22': today }, '10 08:15'],
    ['is over once the alarm was moved', { '10 08:20': () => change({ date: at('10 08:09') }) }, '10 08:15 08:24'],
  ])('what was snoozed by hand: %s', async (_, events, expected) => {
    const snoozes = {
      onAlarmScreen: () => ringing.answer('snooze'),
      /** On the page of the ring, which knows what it is about. */
      inApp() {
        ringing.stop('alarm-1');
        app.store.dispatch(snoozeParticipantAlarm('alarm-1', 10 * MINUTE, at('10 08:00')));
      },
    };
    for (const snooze of Object.values(snoozes)) {
      await begin();
      change({ backupContacts: [{ ...ben, ringerSettings: quiet }, cleo] });
      expect(await live({ ...events, '10 08:15': snooze }, '10 12:00', isClosed)).toBe(expected);
    }
  });
});

const instant: Partial<Alarm> = {
  ...{ type: 'Group', creationMode: 'instantAlarm', repeatType: '', repeat: '', date: at('10 08:00') },
  ...{ responseStatus: 'Not Responded', backupContacts: [{ ...ben, ringerSettings: quiet }] },
};

test.each<[what: string, SliceAction[], changes: Partial<Alarm>, heard: string]>([
  ['rings when it arrives', [], {}, '10 08:02'],
  ['also a day late', [], { date: at('09 08:00') }, '10 08:02'],
  ['also from a clock that is ahead', [], { date: at('10 08:05') }, '10 08:02'],
  ['not if it was delivered to another phone', [], { backupContacts: [{ ...ben, deliveredOn: 1 }] }, ''],
  ['not from somebody blocked', [addBlockedContacts(['anna'])], {}, ''],
  ['not if nothing unanswered shall ring', [setRingParticipantAlarmsByDefault(false)], {}, ''],
  ['not if declined', [], { responseStatus: 'Decline' }, ''],
  ['not for inactive members', [], { state: 'inactive' }, ''],
])('an instant alarm %s, and never again', async (_, before, changes, expected) => {
  before.forEach((action) => app.store.dispatch(action));
  app.store.dispatch(addContacts([{ id: 'anna', name: 'Mum', mobileNumber: '1', source: 'quorel' }]));
  const arrive = () => app.store.dispatch(addBackupAlarm('alarm-1', createTestAlarm({ ...instant, ...changes })));
  await turnTo('10 08:02');
  arrive();
  expect(heard.join(' ')).toBe(expected);
  expect(ringing.all().map(({ ring }) => ring.creatorName)).toEqual(expected ? ['Mum'] : []);
  expect(find()?.backupContacts[0]?.deliveredOn).toBeTruthy();
  arrive(); // with a read that began before
  app.store.dispatch(setRingParticipantAlarmsByDefault(true));
  app.store.dispatch(addBlockedContacts([]));
  await app.persistor.written();
  await openApp();
  await turnTo('10 12:00');
  expect(heard.join(' ')).toBe(expected);
});

test('instant alarms that arrive together ring one after the other, and one that is snoozed rings again', async () => {
  await turnTo('10 08:00');
  const alarms = ['alarm-1', 'alarm-2'].map((id) => addBackupAlarm(id, createTestAlarm({ ...instant, id })));
  app.store.dispatch(batchActions(...alarms));
  expect(ringing.all().map(({ ring }) => ring.alarmId)).toEqual(['alarm-1', 'alarm-2']);
  ringing.stop('alarm-1');
  app.store.dispatch(snoozeParticipantAlarm('alarm-1', 10 * MINUTE));
  await turnTo('10 08:30');
  expect(heard.join(' ')).toBe('10 08:00 08:00 08:10');
});
